/*
 * Defines the shop's requests: home page, search, product and category lists, product details,
 * reviews, wishlist, reports and vendors. Reads are loads, of which the latest per asker wins;
 * writes are changes, which are not replaced. The request worker sends them when their watcher is
 * dispatched. The category, pharmacy product and report outcomes are what `productReducer` listens
 * to.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { type Empty, type ListOf, listOf } from '@/services/envelope';
import { setScreenLoaderClear } from '../loader/operations';
import { change, load } from '../operation';
import type {
  CategoryListRequest,
  PharmacyProductListRequest,
  PharmacyProductRecord,
  PriceBandRecord,
  ProductDetailData,
  ProductListAnswer,
  ProductListRequest,
  ProductReviewRecord,
  ReportRequest,
  ReviewRequest,
  ShopCategoryRecord,
  ShopHomeData,
  ShopSearchSuggestion,
  SuggestionRequest,
  VendorListRequest,
  VendorRecord,
  WishlistListRequest,
  WishlistRequest,
} from './types';

export const shopHomeActionWatcher = load<Empty, ShopHomeData>()({
  stem: 'SHOP_HOME',
  path: API_URL.SHOP_HOME,
});
export const { watcher: shopHomeWatcher, success: shopHomeSuccess, error: shopHomeError } = shopHomeActionWatcher;

/**
 * Typing "as" and then "asp" leaves only the later search in force. `afterwards` runs on success
 * alone, after the callback, and sets the whole loader count back, including the shares of other
 * loads still running. Those lose their share in the worker too, so their end does not lower the
 * count again.
 */
export const shopSearchActionWatcher = load<SuggestionRequest, ShopSearchSuggestion[]>()({
  stem: 'SHOP_SEARCH',
  path: API_URL.SHOP_SEARCH,
  afterwards: setScreenLoaderClear,
});
export const {
  watcher: shopSearchWatcher,
  success: shopSearchSuccess,
  error: shopSearchError,
} = shopSearchActionWatcher;

/** Takes either of the two bodies. */
export const shopProductListingActionWatcher = load<
  Partial<ProductListRequest & WishlistListRequest>,
  ProductListAnswer
>()({
  stem: 'SHOP_PRODUCTS_LIST',
  path: API_URL.SHOP_PRODUCTS_LIST,
});
export const {
  watcher: shopProductListingWatcher,
  success: shopProductListingSuccess,
  error: shopProductListingError,
} = shopProductListingActionWatcher;

/**
 * With `loader` false the request takes no share in the loader count, so the screen stays usable
 * while the price bands arrive.
 */
export const shopFilterActionWatcher = load<Empty, { pricings: PriceBandRecord[] }>()({
  stem: 'SHOP_FILTER',
  path: API_URL.SHOP_FILTER,
  loader: false,
});
/**
 * The watcher's name is plural here, unlike the success and error creators.
 */
export const {
  watcher: shopFiltersWatcher,
  success: shopFilterSuccess,
  error: shopFilterError,
} = shopFilterActionWatcher;

export const shopCategoryListingActionWatcher = load<CategoryListRequest, ListOf<ShopCategoryRecord>>()({
  stem: 'SHOP_CATEGORY_LIST',
  path: API_URL.SHOP_CATEGORY_LIST,
  // `keep` shapes only what the success action carries to the store. The caller's callback gets
  // its result separately, so a change here does not alter what a screen receives.
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: shopCategoryListingWatcher,
  success: shopCategoryListingSuccess,
  error: shopCategoryListingError,
} = shopCategoryListingActionWatcher;

/**
 * The product id travels in the body, since there is no `pathId`. If product 6 is asked for before
 * 5 has answered, the answer for 5 is dropped.
 */
export const shopProductDetailActionWatcher = load<{ product_id: Id }, ProductDetailData>()({
  stem: 'SHOP_PRODUCT_DETAIL',
  path: API_URL.SHOP_PRODUCT_DETAIL,
});
export const {
  watcher: shopProductDetailWatcher,
  success: shopProductDetailSuccess,
  error: shopProductDetailError,
} = shopProductDetailActionWatcher;

export const shopProductReviewsActionWatcher = load<{ product_id: Id }, { elements: ProductReviewRecord[] }>()({
  stem: 'SHOP_PRODUCT_REVIEWS',
  path: API_URL.SHOP_PRODUCT_REVIEWS,
});
export const {
  watcher: shopProductReviewsWatcher,
  success: shopProductReviewsSuccess,
  error: shopProductReviewsError,
} = shopProductReviewsActionWatcher;

/**
 * Two dispatches send two reviews, as a change is not replaced by a newer one. A caller that wants
 * a single review must prevent the second dispatch.
 */
export const shopProductAddReviewActionWatcher = change<ReviewRequest>()({
  stem: 'SHOP_PRODUCT_ADD_REVIEW',
  path: API_URL.SHOP_PRODUCT_ADD_REVIEW,
});
export const {
  watcher: shopProductAddReviewWatcher,
  success: shopProductAddReviewSuccess,
  error: shopProductAddReviewError,
} = shopProductAddReviewActionWatcher;

/**
 * The request does not flip a state: `status` says whether to add or remove, so the caller must
 * know which it wants.
 */
export const toggleProductIntoWishlistActionWatcher = change<WishlistRequest>()({
  stem: 'TOGGLE_PRODUCT_INTO_WISHLIST',
  path: API_URL.TOGGLE_PRODUCT_INTO_WISHLIST,
});
export const {
  watcher: toggleProductIntoWishlistWatcher,
  success: toggleProductIntoWishlistSuccess,
  error: toggleProductIntoWishlistError,
} = toggleProductIntoWishlistActionWatcher;

export const reportProductActionWatcher = change<ReportRequest>()({
  stem: 'REPORT_PRODUCT',
  path: API_URL.REPORT_PRODUCT,
  // Passes the answer on unaltered, so that the success action reaches the store. Should storing
  // it fail, the worker logs that and still reports the change as made.
  keep: (data) => data,
});
export const {
  watcher: reportProductWatcher,
  success: reportProductSuccess,
  error: reportProductError,
} = reportProductActionWatcher;

/**
 * Like the price bands, this loads without covering the screen.
 */
export const vendorListingActionWatcher = load<VendorListRequest, ListOf<VendorRecord>>()({
  stem: 'VENDOR_LISTING',
  path: API_URL.VENDOR_LISTING,
  loader: false,
});
export const {
  watcher: vendorListingWatcher,
  success: vendorListingSuccess,
  error: vendorListingError,
} = vendorListingActionWatcher;

/** The pharmacies' products, for the prescription forms. */
export const productListingActionWatcher = load<PharmacyProductListRequest, ListOf<PharmacyProductRecord>>()({
  stem: 'PRODUCT_LISTING',
  path: API_URL.PRODUCT_LIST,
  // A pharmacy's many pages must not keep the user from the rest of the form.
  loader: false,
  // Keeps the bare rows. They land in the same `data` field as the shop's categories, so the later
  // of the two answers is what the store holds.
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: productListingWatcher,
  success: productListingSuccess,
  error: productListingError,
} = productListingActionWatcher;

// No screen calls these two.
export const productFetchActionWatcher = load<object>()({
  stem: 'PRODUCT_FETCH',
  path: API_URL.PRODUCT_FETCH,
});
export const {
  watcher: productFetchWatcher,
  success: productFetchSuccess,
  error: productFetchError,
} = productFetchActionWatcher;

/**
 * The payload type is just `object`, so the compiler does not check which fields a caller sends.
 */
export const productSearchActionWatcher = load<object>()({
  stem: 'PRODUCT_SEARCH',
  path: API_URL.PRODUCT_SEARCH,
});
export const {
  watcher: productSearchWatcher,
  success: productSearchSuccess,
  error: productSearchError,
} = productSearchActionWatcher;
