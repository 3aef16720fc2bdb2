// Where the shop's taps lead. A route that is open keeps its old parameters, so each opener passes them all.
import { type Id, isOn } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { ParamsOf } from '@/navigation/types';
import { openOutside } from '@/services/links';
import type { ShopBannerRecord, ShopSearchSuggestion } from '@/store/shop/types';

export const openProduct = (elementId: Id) => openRoute(Routes.PRODUCT_DETAIL, { elementId });

export const openSubCategories = (parentId: Id, parentName: string) =>
  openRoute(Routes.SUB_CATEGORY, { parentId, parentName });

/**
 * suggestedId is sent as undefined on purpose: the listing prefers it to categoryId, so one left
 * from an earlier pick would hide the new category.
 */
export const openListing = ({ categoryId, currentVendor }: ParamsOf<'ProductListing'>) =>
  openRoute(Routes.PRODUCT_LISTING, { categoryId, currentVendor, suggestedId: undefined });

export const openResults = ({ searchValue, exact, vendor }: ParamsOf<'ShopSearch'>) =>
  openRoute(Routes.SHOP_SEARCH, { searchValue, exact, vendor });

/**
 * The type decides first. Other suggestions search for the exact label when is_multiple is on, and
 * otherwise open the single product.
 */
export function openSuggestion({ type, item_id, label, is_multiple }: ShopSearchSuggestion) {
  if (type === 'seller') openResults({ vendor: item_id });
  else if (type === 'main-category') openSubCategories(item_id, label);
  else if (type === 'category') openListing({ categoryId: item_id });
  else if (isOn(is_multiple)) openResults({ searchValue: label, exact: 1 });
  else openProduct(item_id);
}

/**
 * A category outranks a product, and a product outranks the link: category 3 with product 9 opens
 * category 3, as subcategories if the banner is a main one and as a listing if not. The tests are
 * for truthiness, so a null id falls through to the next choice.
 */
export function openBanner(banner: ShopBannerRecord) {
  const { category, product } = banner.bnr_additional_data ?? {};
  if (category && banner.banner_category_type === 'main')
    openSubCategories(category, banner.banner_category_name ?? '');
  else if (category) openListing({ categoryId: category });
  else if (product) openProduct(product);
  else void openOutside(banner.bnr_link);
}
