import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProductRequestSheet, useProductRequest } from '@/components/prescriptions';
import { BottomNavigation, TAB_BAR_ROOM } from '@/components/shop';
import { Screen } from '@/components/ui';
import { type Id, isOn, sameId, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useDetail } from '@/store';
import type { ProductReviewRecord, ShopSearchSuggestion } from '@/store/shop/types';
import { openSuggestion } from '../destinations';
import { SearchFrame } from '../search/SearchFrame';
import { useSearchBox } from '../search/useSearchBox';
import { useFavouriteChanges } from '../useProductActions';
import { BuyButtons } from './BuyButtons';
import { Overview } from './Overview';
import { Pictures } from './Pictures';
import { Description, Pricing, Reviews } from './ProductAccordion';
import { AddReviewSheet, AllReviewsSheet, ReportSheet } from './sheets';

/** The page may be opened again for another product, which must not inherit the open sheet of the last. */
export function ProductDetail() {
  const { elementId } = useParams(Routes.PRODUCT_DETAIL);
  return <ProductPage key={elementId} elementId={elementId} />;
}

function ProductPage({ elementId }: { elementId: Id }) {
  const search = useSearchBox();
  // A product that was picked in the search box shows until the page is left.
  const [suggestedId, setSuggestedId] = useState<Id>();
  const [quantity, setQuantity] = useState(1);
  const [sheet, setSheet] = useState<'report' | 'allReviews' | 'addReview'>();
  const [allReviews, setAllReviews] = useState<ProductReviewRecord[]>([]);
  const product_id = suggestedId ?? elementId;
  const detail = useDetail({
    request: Actions.shopProductDetailWatcher,
    payload: { product_id },
    recordOf: ({ data }) => data?.product && data,
  });
  const page = detail.record;
  useFavouriteChanges(({ prd_id, wishlist }) => sameId(prd_id, page?.product.prd_id) && detail.patch({ wishlist }));
  const request = useProductRequest(page?.product);
  const reload = detail.load;
  const closeSheet = () => setSheet(undefined);

  function show(id?: Id) {
    setSuggestedId(id);
    setQuantity(1);
  }

  function load() {
    // What is typed in a sheet belongs to the product on show.
    if (!sheet && !request.isOpen) show(undefined);
    // An application that was sent meanwhile changes what the button offers.
    const isApplying = page?.product.addToCartStatus?.startsWith('prescriber-registration');
    if (!detail.isFresh || isApplying) detail.load();
  }

  function pick(suggestion: ShopSearchSuggestion) {
    if (suggestion.type !== 'product' || isOn(suggestion.is_multiple)) return openSuggestion(suggestion);
    search.close();
    show(suggestion.item_id);
  }

  const seeAllReviews = () =>
    dispatch(
      Actions.shopProductReviewsWatcher({ product_id }, ({ data }) => {
        setAllReviews(data?.elements ?? []);
        setSheet('allReviews');
      }),
    );

  return (
    <Screen
      load={load}
      showsLoader={!search.isOpen && !sheet && !request.isOpen}
      footer={<BottomNavigation activeTab="home" />}
    >
      <SearchFrame search={search} onPick={pick}>
        {!search.isOpen && (
          <ScrollView key={product_id} contentContainerStyle={styles.page}>
            <Pictures page={page} />
            <View style={styles.body}>
              {page && (
                <Overview
                  page={page}
                  quantity={quantity}
                  onQuantity={setQuantity}
                  onReport={() => setSheet('report')}
                />
              )}
              <Pricing bands={page?.product.pricings} />
              <Description text={page?.product.prd_description} />
              {page && (
                <Reviews
                  summary={page.review_details ?? {}}
                  onSeeAll={seeAllReviews}
                  onAdd={() => setSheet('addReview')}
                />
              )}
              <BuyButtons
                product={page?.product}
                quantity={quantity}
                onStatusChanged={reload}
                onAskPrescriber={request.open}
              />
            </View>
          </ScrollView>
        )}
      </SearchFrame>

      {/* What was typed for one product must not be sent for the next. */}
      <View key={product_id}>
        <ReportSheet productId={product_id} visible={sheet === 'report'} onClose={closeSheet} />
        <AddReviewSheet productId={product_id} visible={sheet === 'addReview'} onClose={closeSheet} onAdded={reload} />
        <AllReviewsSheet reviews={allReviews} visible={sheet === 'allReviews'} onClose={closeSheet} />
      </View>
      <ProductRequestSheet request={request} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: TAB_BAR_ROOM },
  body: { gap: size(10, 16), padding: size(16, 32) },
});
