/*
 * Shows shop categories as a two-column grid of picture tiles. The top level and the subcategories
 * share one grid and differ in the parent id they query by and in where a tap leads: a top
 * category opens its subcategories, a subcategory opens a product listing.
 */
import { StyleSheet } from 'react-native';
import { BottomNavigation, ShopPicture, TAB_BAR_ROOM, useTabBarHiding } from '@/components/shop';
import { CountryGate } from '@/components/accounts/CountryGate';
import { Label, PagedList, Ripple, Screen } from '@/components/ui';
import { Color, type Id, Shadow, size } from '@/constants';
import { useParams, useWhileOnTop } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList, useUser } from '@/store';
import { countryAllows } from '@/store/accounts/user';
import type { ShopCategoryRecord } from '@/store/shop/types';
import { openListing, openSubCategories } from './destinations';

export const ShopCategory = () => (
  <CountryGate feature="shop">
    <CategoryGrid onOpen={({ cat_id, cat_name }) => openSubCategories(cat_id, cat_name)} />
  </CountryGate>
);

/**
 * The key remounts the grid when the open route receives another parentId, so rows and paging from
 * the previous parent are not carried over.
 */
export function SubCategory() {
  const { parentId } = useParams(Routes.SUB_CATEGORY);
  return (
    <CategoryGrid key={parentId} parentId={parentId} onOpen={({ cat_id }) => openListing({ categoryId: cat_id })} />
  );
}

function CategoryGrid({ parentId, onOpen }: { parentId?: Id; onOpen: (category: ShopCategoryRecord) => void }) {
  const isShopOpen = countryAllows(useUser(), 'shop');
  const tabBar = useTabBarHiding();
  // A failed request goes back through whileOnTop, because a bare goBack would act on whichever
  // screen is showing when the failure arrives.
  const whileOnTop = useWhileOnTop();
  const list = usePagedList({
    request: Actions.shopCategoryListingWatcher,
    query: { parent_id: parentId, 'request-from': 'app' },
    pageOf: (reply) => reply.data,
    onFailure: whileOnTop(goBack),
  });
  // Where the country has no shop, the list is marked settled and its reload does nothing, so the
  // screen's load sends no request. The hook above still has to run, as hooks may not be called
  // conditionally.
  const shown = isShopOpen ? list : { ...list, status: 'settled' as const, reload() {} };

  return (
    <Screen
      load={shown.reload}
      showsLoader={list.showsLoader}
      footer={<BottomNavigation activeTab="categories" isHidden={tabBar.isHidden} />}
    >
      <PagedList
        list={shown}
        columns={2}
        renderRow={(category) => (
          <Ripple onPress={() => onOpen(category)} style={styles.tile}>
            <ShopPicture uri={category.image_url} style={styles.picture} />
            <Label singleLine bolder align="center" color={Color.WHITE} fontSize={size(14, 22)} style={styles.name}>
              {category.cat_name}
            </Label>
          </Ripple>
        )}
        emptyText="No categories added yet!"
        onScroll={tabBar.onScroll}
        contentStyle={{ padding: GAP }}
        endSpace={TAB_BAR_ROOM}
      />
    </Screen>
  );
}

/**
 * Serves as both tile margin and grid padding. With a GAP of 7, neighbouring tiles stand 14 apart
 * and the outer tiles also stand 14 from the edge.
 */
const GAP = size(7, 14);

const styles = StyleSheet.create({
  tile: { margin: GAP, borderRadius: size(12, 18), backgroundColor: Color.WHITE, boxShadow: Shadow.CARD },
  picture: { height: size(130, 260) },
  name: { padding: size(9, 14), backgroundColor: Color.PRIMARY_SHOP },
});
