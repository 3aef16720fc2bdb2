import { askBasketCount } from '@/components/shop';
import { CountryGate } from '@/components/accounts/CountryGate';
import { PagedList, Screen } from '@/components/ui';
import { sameId } from '@/constants';
import { Actions, usePagedList } from '@/store';
import { useFavouriteChanges, useProductActions } from '../useProductActions';
import { ProductCard, TILE_GAP } from './ProductTiles';

export function ProductWishlist() {
  const actions = useProductActions();
  const list = usePagedList({
    request: Actions.shopProductListingWatcher,
    query: { 'request-from': 'app', 'wishlist-listing': 1 },
    pageOf: (reply) => reply.data,
    idOf: (product) => product.prd_id,
    onAnswer: askBasketCount,
  });

  useFavouriteChanges(({ prd_id }) => list.remove((row) => sameId(row.prd_id, prd_id)));

  return (
    <CountryGate feature="shop">
      <Screen load={list.reload} showsLoader={list.showsLoader}>
        <PagedList
          list={list}
          columns={2}
          renderRow={(product) => <ProductCard product={product} actions={actions} />}
          emptyText="No products added in the favourites!"
          contentStyle={{ padding: TILE_GAP }}
        />
      </Screen>
    </CountryGate>
  );
}
