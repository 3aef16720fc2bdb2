/*
 * Lists products for a category, for a seller, or for the whole shop when the route names neither.
 * The route parameters settle the query, useProductList holds rows and filters, and the search
 * frame wraps the result. A category picked from the search changes this listing in place, while
 * other suggestions open elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { BottomNavigation, useTabBarHiding } from '@/components/shop';
import { CountryGate } from '@/components/accounts/CountryGate';
import { CircleImageView, Label, Screen } from '@/components/ui';
import { Color, sameId, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { ShopSearchSuggestion, VendorRecord } from '@/store/shop/types';
import { openSuggestion } from '../destinations';
import { SearchFrame } from '../search/SearchFrame';
import { useSearchBox } from '../search/useSearchBox';
import { ProductRows } from './ProductRows';
import { ShopTopFilter } from './ShopTopFilter';
import { useProductList } from './useProductList';

/**
 * The key joins category and seller, so category 3 without a seller gives "3 undefined", and a
 * change of either starts a new Listing. suggestedId is left out, so picking a suggestion keeps
 * the mounted one.
 */
export function ProductListing() {
  const { categoryId, currentVendor } = useParams(Routes.PRODUCT_LISTING);
  return (
    <CountryGate feature="shop">
      <Listing key={`${categoryId} ${currentVendor?.vnd_id}`} />
    </CountryGate>
  );
}

function Listing() {
  const { categoryId, currentVendor, suggestedId } = useParams(Routes.PRODUCT_LISTING);
  const search = useSearchBox();
  const tabBar = useTabBarHiding();
  // A suggested category replaces the route's own: categoryId 3 with suggestedId 8 lists 8.
  const cat_id = suggestedId ?? categoryId;
  const products = useProductList({
    cat_id,
    sellerId: currentVendor?.vnd_id,
    offersAllSellers: !cat_id && !currentVendor,
  });
  const { list } = products;

  // The filter choices are requested on each load, but the rows are reloaded only when they are no
  // longer fresh.
  function load() {
    products.loadChoices();
    if (!list.isFresh) list.reload();
  }

  // Picking the category already listed would leave cat_id unchanged, so the reload is asked for
  // directly. Another category is written to the route as suggestedId, which gives the next render
  // a new cat_id. The search is closed first to uncover the rows.
  function pick(suggestion: ShopSearchSuggestion) {
    if (suggestion.type !== 'category') return openSuggestion(suggestion);
    search.close();
    if (sameId(suggestion.item_id, cat_id)) list.reload();
    else tellRoute(Routes.PRODUCT_LISTING, { suggestedId: suggestion.item_id });
  }

  // The loader is also allowed while there are no rows, but not while the search is open. A
  // seller's listing shows the seller's heading in place of the filter bar.
  return (
    <Screen
      load={load}
      showsLoader={!search.isOpen && (list.showsLoader || list.rows.length === 0)}
      footer={<BottomNavigation activeTab="home" isHidden={tabBar.isHidden} />}
    >
      <SearchFrame search={search} onPick={pick}>
        {currentVendor ? <SellerHeading seller={currentVendor} /> : <ShopTopFilter products={products} />}
        <ProductRows list={list} emptyText="No product available!" onScroll={tabBar.onScroll} />
      </SearchFrame>
    </Screen>
  );
}

const SellerHeading = ({ seller }: { seller: VendorRecord }) => (
  <View style={styles.seller}>
    <CircleImageView uri={seller.image_url} size={size(52, 84)} borderedShop borderWidth={1} />
    <Label role="heading" bolder color={Color.DARK_GREY} fontSize={size(19, 30)} style={styles.name}>
      {seller.vnd_name}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  seller: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 20),
    paddingHorizontal: size(16, 28),
    paddingVertical: size(8, 14),
  },
  name: { flex: 1 },
});
