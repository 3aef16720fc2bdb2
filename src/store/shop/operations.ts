import { creators } from '../creators';

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: productFetchWatcher,
  success: productFetchSuccess,
  error: productFetchError,
} = creators('PRODUCT_FETCH');
export const {
  watcher: productListingWatcher,
  success: productListingSuccess,
  error: productListingError,
} = creators('PRODUCT_LISTING');
export const {
  watcher: productSearchWatcher,
  success: productSearchSuccess,
  error: productSearchError,
} = creators('PRODUCT_SEARCH');
export const {
  watcher: reportProductWatcher,
  success: reportProductSuccess,
  error: reportProductError,
} = creators('REPORT_PRODUCT');
export const {
  watcher: shopCategoryListingWatcher,
  success: shopCategoryListingSuccess,
  error: shopCategoryListingError,
} = creators('SHOP_CATEGORY_LIST');
export const {
  watcher: shopFiltersWatcher,
  success: shopFilterSuccess,
  error: shopFilterError,
} = creators('SHOP_FILTER');
export const { watcher: shopHomeWatcher, success: shopHomeSuccess, error: shopHomeError } = creators('SHOP_HOME');
export const {
  watcher: shopProductListingWatcher,
  success: shopProductListingSuccess,
  error: shopProductListingError,
} = creators('SHOP_PRODUCTS_LIST');
export const {
  watcher: shopProductAddReviewWatcher,
  success: shopProductAddReviewSuccess,
  error: shopProductAddReviewError,
} = creators('SHOP_PRODUCT_ADD_REVIEW');
export const {
  watcher: shopProductDetailWatcher,
  success: shopProductDetailSuccess,
  error: shopProductDetailError,
} = creators('SHOP_PRODUCT_DETAIL');
export const {
  watcher: shopProductReviewsWatcher,
  success: shopProductReviewsSuccess,
  error: shopProductReviewsError,
} = creators('SHOP_PRODUCT_REVIEWS');
export const {
  watcher: shopSearchWatcher,
  success: shopSearchSuccess,
  error: shopSearchError,
} = creators('SHOP_SEARCH');
export const {
  watcher: toggleProductIntoWishlistWatcher,
  success: toggleProductIntoWishlistSuccess,
  error: toggleProductIntoWishlistError,
} = creators('TOGGLE_PRODUCT_INTO_WISHLIST');
export const {
  watcher: vendorListingWatcher,
  success: vendorListingSuccess,
  error: vendorListingError,
} = creators('VENDOR_LISTING');
