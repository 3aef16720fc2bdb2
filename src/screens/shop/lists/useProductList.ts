import { useState } from 'react';
import { askBasketCount } from '@/components/shop';
import type { Id } from '@/constants';
import { Actions, dispatch, usePagedList } from '@/store';
import type { PriceBandRecord, ProductListRequest, VendorRecord } from '@/store/shop/types';
import { type Filters, NO_FILTERS, rangeErrorOf, withSeller } from './filters';

type Subject = Pick<ProductListRequest, 'cat_id' | 'search'> & {
  sellerId?: Id;
  /** The filter offers every seller, not only those that the products' answer names. */
  offersAllSellers: boolean;
};

export type ProductList = ReturnType<typeof useProductList>;

/** The products of a category, a seller or a search text, with their order and filters. */
export function useProductList({ sellerId, offersAllSellers, ...subject }: Subject) {
  const [applied, setApplied] = useState(withSeller(NO_FILTERS, sellerId));
  const [draft, setDraft] = useState(applied);
  // What the sheet shows takes effect with the next reload, also without "APPLY", unless the sheet would refuse it.
  const next = rangeErrorOf(draft) ? applied : draft;
  const [sellers, setSellers] = useState<VendorRecord[]>([]);
  const [bands, setBands] = useState<PriceBandRecord[]>([]);

  // Another category has other sellers. The order and the other filters stay.
  const [category, setCategory] = useState(subject.cat_id);
  if (category !== subject.cat_id) {
    const kept = withSeller({ ...next, vendors: [] }, sellerId);
    setCategory(subject.cat_id);
    setSellers([]);
    setDraft(kept);
    setApplied(kept);
  }

  const list = usePagedList({
    request: Actions.shopProductListingWatcher,
    query: { 'request-from': 'app', ...applied, ...subject, with_vendors: 1 },
    searchKeys: ['vendors', 'sorting', 'price', 'min_price', 'max_price', 'ratings'],
    pageOf: (reply) => reply.data,
    idOf: (product) => product.prd_id,
    onAnswer({ data }) {
      askBasketCount();
      if (!offersAllSellers && sellers.length === 0) setSellers(data?.vendors ?? []);
    },
  });

  const isApplied = (filters: Filters) => JSON.stringify(filters) === JSON.stringify(applied);

  function apply(change?: Partial<Filters>) {
    const filters = withSeller({ ...next, ...change }, sellerId);
    setDraft(filters);
    if (isApplied(filters)) list.reload();
    else setApplied(filters);
  }

  return {
    list: { ...list, reload: () => apply() },
    draft,
    isTouched: !isApplied(draft),
    change: (change: Partial<Filters>) => setDraft({ ...draft, ...change }),
    apply,
    sellers,
    bands,

    /** Asks for what the filter sheet still lacks. */
    loadChoices() {
      if (offersAllSellers && sellers.length === 0) {
        dispatch(
          Actions.vendorListingWatcher({ limit: -1, sortBy: 'vnd_name', sortOrder: 'ASC' }, ({ data }) =>
            setSellers(data?.elements ?? []),
          ),
        );
      }
      if (bands.length === 0) dispatch(Actions.shopFiltersWatcher({}, ({ data }) => setBands(data?.pricings ?? [])));
    },
  };
}
