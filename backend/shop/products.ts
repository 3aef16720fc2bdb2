// Product lists, the product page, and what an account says about a product.
import dayjs from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { Empty } from '@/services/envelope';
import type {
  PriceBandRecord,
  ProductDetailData,
  ProductListAnswer,
  ProductListRequest,
  ReportRequest,
  ReviewRequest,
  ShopProductRecord,
  WishlistListRequest,
  WishlistRequest,
} from '@/store/shop/types';
import { app, type Area, endpoint, id, matches, nothing, ok, pageOf, perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { pharmacyLinksOf } from '../prescribers/pharmacies';
import { hasRecords } from '../seed';
import { catalogueOf, findProduct, isSoldOut, NO_SUCH_PRODUCT, type Product } from './catalogue';

/**
 * Holds product ids as numbers, and a Set compares strictly. That is why the toggle adds the found
 * product's id and not the one in the request. Lists and the product page read the same Set that
 * the toggle changes.
 */
const favouritesOf = perAccount((account) => new Set(hasRecords(account) ? [3, 5, 7] : []));

/**
 * A `max` of 0 means no upper limit, which is how `filtered` reads it. It also counts both ends
 * in, so a price of exactly 25 fits the first two bands.
 */
const PRICE_BANDS: PriceBandRecord[] = [
  { id: 1, title: 'Under 25', min: 0, max: 25 },
  { id: 2, title: '25 to 50', min: 25, max: 50 },
  { id: 3, title: '50 to 100', min: 50, max: 100 },
  { id: 4, title: 'Over 100', min: 100, max: 0 },
  { id: 5, title: 'Custom', min: 0, max: 0 },
];

/**
 * Dividing by at least 1 gives a product without reviews an average of 0 instead of NaN.
 */
const averageOf = ({ reviews }: Product) =>
  reviews.reduce((sum, review) => sum + Number(review.prd_rvw_rating), 0) / (reviews.length || 1);

/**
 * The fields that list entries and the product page have in common, kept here so that the two
 * agree.
 */
const basicsOf = (product: Product) => ({
  prd_id: product.id,
  prd_name: product.name,
  image_url: product.pictures[0],
  price_with_markup: product.price,
  prescription_required: product.status === 'allow' ? 'no' : 'yes',
  prd_allow_direct_buy: product.allowsDirectBuy,
  back_order_ship_date: product.backOrder,
});

const listEntryOf = (account: Account, product: Product): ShopProductRecord => ({
  ...basicsOf(product),
  vendor_name: product.vendor.vnd_name,
  category_names: [product.category.name],
  ratings: averageOf(product).toFixed(1),
  wishlist: favouritesOf(account).has(product.id) ? 1 : 0,
  is_sold_out: isSoldOut(product),
  best_seller: product.isBestSeller,
});

/** What waits for a request to the pharmacy is pending once the account has sent one. */
function statusOf({ user }: Account, { status, vendor }: Product) {
  // Undefined when the account has no link to this vendor; the product's own status then stands.
  const link = pharmacyLinksOf(user)[vendor.vnd_id];
  const needsApproval = status.startsWith('prescriber-registration');
  // Product 11 requires registration with vendor 1. Once that link is "requested", it reports
  // "prescriber-registration-requested". A link in any other state changes nothing, nor does any
  // link for products outside the registration group.
  if (needsApproval && (link?.status === 'requested' || link?.status === 'resubmitted'))
    return `prescriber-registration-${link.status}` as const;
  return status;
}

/**
 * Each step takes another 3% off the single price: 38.00 gives 38.00, 36.86, 35.72 and 34.58.
 */
const bandsOf = ({ price }: Product) =>
  [
    [1, 9],
    [10, 19],
    [20, 49],
    [50, 99],
  ].map(([prd_prc_min, prd_prc_max], step) => ({
    prd_prc_min,
    prd_prc_max,
    price_with_markup: (Number(price) * (1 - step * 0.03)).toFixed(2),
  }));

function summaryOf(product: Product) {
  const { reviews } = product;
  // Ratings are stored as strings and compared as such, so they have to be whole numbers, which
  // the check on new reviews ensures. The first product's 5, 4, 5, 2 and 3 stars count as two,
  // one, one, one and none, with an average of 3.8.
  const [five, four, three, two, one] = ['5', '4', '3', '2', '1'].map(
    (stars) => reviews.filter((it) => it.prd_rvw_rating === stars).length,
  );
  // Only the newest three reviews go with the product page; the reviews endpoint gives the full
  // list.
  return {
    average: averageOf(product),
    total_count: reviews.length,
    five,
    four,
    three,
    two,
    one,
    reviews: reviews.slice(0, 3),
  };
}

function filtered(products: Product[], { vendors, min_price, max_price, ratings, sorting }: ProductListRequest) {
  // `sorting` packs two choices into one number. Above 2 it sorts by rating, otherwise by price,
  // and odd numbers sort downwards. So 1 is the highest price first, 3 the best rating first and 4
  // the worst, while 0 and 2 both start with the lowest price.
  const measure = sorting > 2 ? averageOf : (product: Product) => Number(product.price);
  // Empty `vendors` or `ratings` filter nothing. Ratings match on the rounded average, so 2.5
  // counts as 3, and a product without reviews, at 0, fits no choice of stars. The filters make
  // new arrays, so sorting leaves the catalogue in order.
  return products
    .filter((it) => !vendors.length || vendors.some((vendor) => sameId(vendor, it.vendor.vnd_id)))
    .filter((it) => Number(it.price) >= Number(min_price) && Number(it.price) <= (Number(max_price) || Infinity))
    .filter((it) => !ratings.length || ratings.includes(Math.round(averageOf(it))))
    .sort((a, b) => (measure(a) - measure(b)) * (sorting % 2 ? -1 : 1));
}

const page = z.number().min(1);
/**
 * Either kind is accepted because `filtered` turns both into numbers before comparing.
 */
const bound = z.union([z.number(), z.string()]);

export const products: Area = {
  endpoints: [
    endpoint<ProductListRequest | WishlistListRequest, ProductListAnswer>({
      path: API_URL.SHOP_PRODUCTS_LIST,
      body: z.union([
        z.strictObject({ page, 'request-from': app, 'wishlist-listing': z.literal(1) }),
        z.strictObject({
          page,
          'request-from': app,
          vendors: z.array(id),
          sorting: z.number().min(0).max(4),
          price: id,
          min_price: bound,
          max_price: bound,
          ratings: z.array(z.number().min(1).max(5)),
          cat_id: id.optional(),
          with_vendors: z.literal(1),
          search: z.string().optional(),
        }),
      ]),
      answer({ backend, account, body }) {
        const { products } = catalogueOf(backend);
        // Entries depend on the account, because each one says whether the product is among its
        // favourites.
        const listOf = (rows: Product[]) =>
          pageOf(
            rows.map((it) => listEntryOf(account, it)),
            body,
          );
        // This key tells the two kinds of request apart. Favourites have to be answered here, as
        // their request carries none of the fields used below.
        if ('wishlist-listing' in body) return ok(listOf(products.filter((it) => favouritesOf(account).has(it.id))));
        // A `cat_id` that is missing or 0 means all categories.
        const found = products.filter(
          (it) => matches(it.name, body.search) && (!Number(body.cat_id) || sameId(it.category.id, body.cat_id)),
        );
        // Vendors are taken from `found`, before the filters, so choosing one vendor does not
        // remove the others from the choice.
        return ok({ ...listOf(filtered(found, body)), vendors: [...new Set(found.map((it) => it.vendor))] });
      },
    }),

    endpoint<Empty, { pricings: PriceBandRecord[] }>({
      path: API_URL.SHOP_FILTER,
      body: nothing,
      answer: () => ok({ pricings: PRICE_BANDS }),
    }),

    endpoint<{ product_id: Id }, ProductDetailData>({
      path: API_URL.SHOP_PRODUCT_DETAIL,
      body: z.strictObject({ product_id: id }),
      answer({ backend, account, body }) {
        const product = findProduct(backend, body.product_id);
        if (!product) return NO_SUCH_PRODUCT;
        const { vendor } = product;
        // Quantity prices and the refund policy are given only for products with the status
        // "allow"; the others get an empty list and an empty link. `addToCartStatus` depends on
        // the account, so it can differ from the product's own status.
        return ok({
          product: {
            ...basicsOf(product),
            prd_vnd_id: vendor.vnd_id,
            vendor,
            images: product.pictures.map((image_url) => ({ image_url })),
            pricings: product.status === 'allow' ? bandsOf(product) : [],
            prd_description: `${product.name}, supplied by ${vendor.vnd_name} for professional use. Store below 25°C, away from light.`,
            prd_quantity: product.stock,
            addToCartStatus: statusOf(account, product),
          },
          review_details: summaryOf(product),
          terms_condition_link: vendor.terms_conditions_link,
          refund_policy_link: product.status === 'allow' ? `${backend.url}pages/refund-policy` : '',
          wishlist: favouritesOf(account).has(product.id),
        });
      },
    }),

    endpoint<{ product_id: Id }>({
      path: API_URL.SHOP_PRODUCT_REVIEWS,
      body: z.strictObject({ product_id: id }),
      answer({ backend, body }) {
        const product = findProduct(backend, body.product_id);
        return product ? ok({ elements: product.reviews }) : NO_SUCH_PRODUCT;
      },
    }),

    endpoint<ReviewRequest>({
      path: API_URL.SHOP_PRODUCT_ADD_REVIEW,
      body: z.strictObject({
        product_id: id,
        'entity-rating': z.number().int().min(1).max(5),
        'entity-review': z.string().min(1).max(200),
      }),
      answer({ backend, account: { user }, body }) {
        const product = findProduct(backend, body.product_id);
        if (!product) return NO_SUCH_PRODUCT;
        // Has to come before the review is added, as the new one would match. Seeded reviews carry
        // no `userId` and so do not count as the user's.
        if (product.reviews.some((it) => it.userId === user.usr_id))
          return refuse('You have already reviewed this product.', { 'message-type': 'info' });
        // Goes to the front, where the product page takes its three. The product is shared, so the
        // new rating counts at once in the averages, filters and sorting that any account sees.
        product.reviews.unshift({
          userId: user.usr_id,
          user_name: user.usr_name,
          user_image: user.usr_profile_img,
          added_date: dayjs().format('DD MMM YYYY'),
          prd_rvw_rating: String(body['entity-rating']),
          prd_rvw_review: body['entity-review'],
        });
        return ok({}, 'Thank you for your review.');
      },
    }),

    endpoint<WishlistRequest>({
      path: API_URL.TOGGLE_PRODUCT_INTO_WISHLIST,
      body: z.strictObject({ product_id: id, status: z.enum(['remove', '']), 'request-from': app }),
      answer({ backend, account, body }) {
        const product = findProduct(backend, body.product_id);
        if (!product) return NO_SUCH_PRODUCT;
        // Sets the state asked for instead of flipping it, so sending the same request twice does
        // no harm: adding an id again or deleting an absent one leaves the Set as it was.
        favouritesOf(account)[body.status ? 'delete' : 'add'](product.id);
        return ok({}, `Product ${body.status ? 'removed from' : 'added to'} your favourites.`);
      },
    }),

    endpoint<ReportRequest>({
      path: API_URL.REPORT_PRODUCT,
      body: z.strictObject({ product_id: id, rp_reason: z.string().min(1), 'request-from': app }),
      answer: ({ backend, body }) =>
        findProduct(backend, body.product_id) ? ok({}, 'Product reported successfully.') : NO_SUCH_PRODUCT,
    }),
  ],
};
