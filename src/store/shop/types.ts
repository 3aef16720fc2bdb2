/*
 * Describes the shop's records as the service sends them and the request bodies it is sent. These
 * are compile-time types only: nothing here checks a reply at run time. Fields that are optional
 * and nullable can be absent or null, and readers have to handle both. In the requests, literal
 * types fix the constant values, so a wrong one does not compile.
 */
import type { Amount } from '@/constants/money';
import type { Flag, Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';

type Text = string | null;

/** A pharmacy or a supplier. */
export type VendorRecord = {
  vnd_id: number;
  vnd_name: string;
  image_url?: Text;
  vnd_terms_conditions?: Text;
  terms_conditions_link?: Text;
};

/**
 * Since replies are not checked against this union, code that branches on it does well to have a
 * fallback for an unlisted value.
 */
export type AddToCartStatus =
  | 'allow'
  | 'prescriber-registration-required'
  | 'prescriber-registration-submit-required'
  | 'prescriber-registration-rejected'
  | 'prescriber-registration-requested'
  | 'prescriber-registration-resubmitted'
  | 'prescription-allow-self'
  | 'prescription-allow-other';

export type ProductPriceBand = { prd_prc_min: Amount; prd_prc_max: Amount; price_with_markup: Amount };

/**
 * One type serves both list rows and the product page, which is why most fields are optional: a
 * row may lack `vendor`, and the page may lack `vendor_name`.
 */
export type ShopProductRecord = {
  prd_id: number;
  prd_name: string;
  image_url?: Text;
  price_with_markup?: Amount | null;
  /** "yes" for a prescription-only product. */
  prescription_required?: Text;
  /** It can be bought without a prescription all the same. */
  prd_allow_direct_buy?: Flag | null;
  back_order_ship_date?: Text;

  // In lists
  vendor_name?: Text;
  category_names?: string[] | null;
  /**
   * Can be a number or text, so convert it before calculating: "4.5" + 1 would give "4.51".
   */
  ratings?: number | Text;
  wishlist?: Flag | null;
  is_sold_out?: Flag | null;
  best_seller?: Flag | null;

  // On the product page
  prd_vnd_id?: number;
  vendor?: VendorRecord | null;
  images?: { image_url: string }[] | null;
  pricings?: ProductPriceBand[] | null;
  prd_description?: Text;
  prd_quantity?: number | Text;
  addToCartStatus?: AddToCartStatus;
};

export type ProductReviewRecord = {
  user_name: string;
  user_image?: Text;
  added_date: string;
  /**
   * Text here, whereas a new review sends its rating as a number in `ReviewRequest`.
   */
  prd_rvw_rating: string;
  prd_rvw_review: string;
};

export type StarCount = 'five' | 'four' | 'three' | 'two' | 'one';

/**
 * Every count may be missing, null, a number or text. A summary such as { average: "4.5",
 * total_count: 2 } is valid, so the bars for single star counts need a default.
 */
export type ProductReviewSummary = Partial<Record<StarCount | 'average' | 'total_count', number | Text>> & {
  /** Only the latest. */
  reviews?: ProductReviewRecord[] | null;
};

export type ProductDetailData = {
  product: ShopProductRecord;
  review_details?: ProductReviewSummary | null;
  refund_policy_link?: Text;
  terms_condition_link?: Text;
  /**
   * Separate from the flag of the same name inside `product`; the type does not make the two
   * agree.
   */
  wishlist?: Flag | null;
};

export type ShopCategoryRecord = { cat_id: number; cat_name: string; image_url?: Text };

export type ShopBannerRecord = {
  image_url: string;
  /** The target inside the app. Without one, the banner leads to `bnr_link`. */
  bnr_additional_data?: { category?: Id | null; product?: Id | null } | null;
  /** "main" for a main category. */
  banner_category_type?: Text;
  banner_category_name?: Text;
  bnr_link?: Text;
};

/**
 * Derived from the product record, so its field types follow that one. It has no id, so a teaser
 * alone cannot identify its product.
 */
export type ProductTeaser = Pick<ShopProductRecord, 'prd_name' | 'image_url'>;

export type ShopHomeData = {
  banners?: ShopBannerRecord[] | null;
  categories?: ShopCategoryRecord[] | null;
  best_sellers?: ProductTeaser[] | null;
  recent?: ProductTeaser[] | null;
};

export type ShopSearchSuggestion = {
  item_id: number;
  label: string;
  /**
   * Tells what kind of thing `item_id` belongs to, so the id should not be used without it.
   */
  type: 'main-category' | 'category' | 'product' | 'seller';
  /** Several products have this name. */
  is_multiple?: Flag | null;
};

export type PriceBandRecord = { id: number; title: string; min: Amount; max: Amount };

export type PharmacyProductRecord = {
  prd_id: number;
  prd_name: string;
  prd_price: Amount;
  vendor_id: number;
  vendor_name: string;
  prd_image?: Text;
  back_order_ship_date?: Text;
};

export type SuggestionRequest = { search: string; 'request-from-section': 'search-autocomplete' };

/**
 * All fields but `cat_id` and `search` are required here. The listing operation takes a `Partial`
 * of this, though, so the compiler does not report one left out there.
 */
export type ProductListRequest = {
  page: number;
  'request-from': 'app';
  vendors: Id[];
  sorting: number;
  /** The id of a price band; 0 for none. */
  price: Id;
  min_price: Amount;
  max_price: Amount;
  ratings: number[];
  cat_id?: Id;
  with_vendors: 1;
  search?: string;
};

/**
 * Goes through the same operation as the product list; `wishlist-listing` is what sets it apart.
 */
export type WishlistListRequest = { page: number; 'request-from': 'app'; 'wishlist-listing': 1 };

export type ProductListAnswer = ListOf<ShopProductRecord> & { vendors?: VendorRecord[] | null };

export type CategoryListRequest = { page: number; 'request-from': 'app'; parent_id?: Id };

export type ReviewRequest = { product_id: Id; 'entity-rating': number; 'entity-review': string };

/** An empty `status` adds the product. */
export type WishlistRequest = { product_id: Id; status: 'remove' | ''; 'request-from': 'app' };

export type ReportRequest = { product_id: Id; rp_reason: string; 'request-from': 'app' };

/**
 * The optional flag can only be 1, so to list all vendors leave it out instead of sending 0.
 */
export type VendorListRequest = { limit: -1; sortBy: 'vnd_name'; sortOrder: 'ASC'; 'only-pharmacies'?: 1 };

/** Either a `page`, with the order and the typed text, or `limit` -1. */
export type PharmacyProductListRequest = {
  /**
   * The compiler accepts both `page` and `limit`, or neither, so keeping to one of them is up to
   * the caller.
   */
  page?: number;
  limit?: -1;
  /** Pharmacy ids; 0 for all. */
  vendor: Id | Id[];
  'request-from': 'create-prescription-app';
  action: 'create-prescription-list';
  sortBy?: 'prd_price';
  sortOrder?: 'asc';
  alpha_search?: string;
};
