import { TAB_BAR_ROOM } from '@/components/shop';
import { PagedList } from '@/components/ui';
import { isOn, sameId } from '@/constants';
import type { ShopProductRecord } from '@/store/shop/types';
import { useProductActions } from '../useProductActions';
import { ProductRow, TILE_GAP } from './ProductTiles';
import type { ProductList } from './useProductList';

type Props = { list: ProductList['list']; emptyText: string; onScroll?: (offset: number) => void };

/** One column of products above the tab bar. */
export function ProductRows({ list, emptyText, onScroll }: Props) {
  const actions = useProductActions();
  const flipHeart = ({ prd_id, wishlist }: ShopProductRecord) =>
    list.patch((row) => (sameId(row.prd_id, prd_id) ? { ...row, wishlist: !isOn(wishlist) } : row));

  return (
    <PagedList
      list={list}
      renderRow={(product) => <ProductRow product={product} actions={actions} onToggled={() => flipHeart(product)} />}
      emptyText={emptyText}
      onScroll={onScroll}
      contentStyle={{ padding: TILE_GAP }}
      endSpace={TAB_BAR_ROOM}
    />
  );
}
