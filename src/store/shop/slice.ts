/*
 * Keeps the latest outcome of the category list, the pharmacy product list and product reports for
 * the screens that read them from the store.
 */
import type { Failure } from '@/services/envelope';
import { slice } from '../slice';
import {
  productListingError,
  productListingSuccess,
  reportProductError,
  reportProductSuccess,
  shopCategoryListingError,
  shopCategoryListingSuccess,
} from './operations';

/**
 * `data` is `unknown` because three different answers share it; a reader must establish which one
 * it has.
 */
export const productReducer = slice({
  initial: { productList: null, productObj: null, error: null as Failure | null, data: undefined as unknown },
  changes: (on) => [
    on(productListingSuccess, (data) => ({ data })),
    on(shopCategoryListingSuccess, (data) => ({ data })),
    on(reportProductSuccess, (data) => ({ data })),
    ...[productListingError, shopCategoryListingError, reportProductError].map((failed) =>
      on(failed, (error) => ({ error })),
    ),
  ],
});
