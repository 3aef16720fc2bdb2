/*
 * Shows a product list as paged rows and keeps their favourite marks current. The row actions are
 * created once here and shared by the rows.
 */
import { TAB_BAR_ROOM } from '@/components/shop';
import { PagedList } from '@/components/ui';
import { sameId } from '@/constants';
import { useFavouriteChanges, useProductActions } from '../useProductActions';
import { ProductRow, TILE_GAP } from './ProductTiles';
import type { ProductList } from './useProductList';

type Props = { list: ProductList['list']; emptyText: string; onScroll?: (offset: number) => void };

/** One column of products above the tab bar. */
export function ProductRows({ list, emptyText, onScroll }: Props) {
  const actions = useProductActions();
  // A favourite change is patched into the row with the same product id, so no reload is needed.
  // Other rows are returned as the same objects.
  useFavouriteChanges(({ prd_id, wishlist }) =>
    list.patch((row) => (sameId(row.prd_id, prd_id) ? { ...row, wishlist } : row)),
  );

  return (
    <PagedList
      list={list}
      renderRow={(product) => <ProductRow product={product} actions={actions} />}
      emptyText={emptyText}
      onScroll={onScroll}
      contentStyle={{ padding: TILE_GAP }}
      endSpace={TAB_BAR_ROOM}
    />
  );
}
