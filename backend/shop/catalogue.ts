// What the shop sells. All accounts see the same.
import { type Id, sameId } from '@/constants/values';
import type { AddToCartStatus, ProductReviewRecord, VendorRecord } from '@/store/shop/types';
import { refuse, shared } from '../area';
import type { Backend } from '../Backend';
import { noPicture } from '../seed';
import { type Look, pictureAt, type Shape } from './pictures';

/**
 * The fields here are the shop's own; the endpoints map them to the records the app reads. The
 * `reviews` array is changed in place when someone adds a review, so a copy of a product would
 * miss later ones.
 */
export type Product = {
  id: number;
  name: string;
  vendor: VendorRecord;
  category: Category;
  /** Pounds with two decimals. */
  price: string;
  /**
   * Zero alone does not mean sold out; see `isSoldOut`.
   */
  stock: number;
  /** The delivery date, for what can be ordered while out of stock. */
  backOrder: string;
  /** Anything but "allow" makes it prescription-only. */
  status: AddToCartStatus;
  allowsDirectBuy: boolean;
  isBestSeller: boolean;
  pictures: string[];
  /**
   * Newest first. `userId` is set on reviews that accounts add, and is what holds each of them to
   * one review per product. Seeded reviews have none.
   */
  reviews: (ProductReviewRecord & { userId?: Id })[];
};

/**
 * Being a `Look` as well, a category can go straight to `pictureAt`. A main category has no
 * `parentId`.
 */
export type Category = Look & { id: number; name: string; parentId?: number };

const main = (id: number, name: string, shape: Shape, hue: number): Category => ({ id, name, shape, hue });
/**
 * The parent is read from the id: 23 gives floor(2.3), so 2. A child's id must therefore be its
 * parent's id followed by one digit; 30 would land under 3, not under 2.
 */
const child = (id: number, name: string, shape: Shape, hue: number) => ({
  ...main(id, name, shape, hue),
  parentId: Math.floor(id / 10),
});

/**
 * Lists and suggestions keep this order. Seeds name categories by id, so an id in use there can
 * not be dropped.
 */
export const CATEGORIES = [
  main(1, 'Injectables', 'syringe', 235),
  main(2, 'Medicines', 'vial', 190),
  main(3, 'Skincare', 'jar', 335),
  main(4, 'Consumables', 'box', 150),
  main(5, 'Aftercare', 'tube', 28),
  child(11, 'Dermal Fillers', 'syringe', 235),
  child(12, 'Skin Boosters', 'vial', 275),
  child(21, 'Toxins', 'vial', 190),
  child(22, 'Emergency Medicines', 'box', 5),
  child(23, 'Anaesthetics', 'tube', 210),
  child(31, 'Serums', 'vial', 335),
  child(32, 'Creams', 'jar', 305),
  child(41, 'Needles', 'syringe', 150),
  child(42, 'Gloves', 'box', 205),
  child(51, 'Soothing Gels', 'tube', 28),
];

export const PHARMACIES = [
  { vnd_id: 1, vnd_name: 'Meridian Pharmacy' },
  { vnd_id: 2, vnd_name: 'Northgate Pharmacy' },
];
/**
 * Ids go on from the pharmacies' and must differ from them, since seeds name a vendor by its id
 * alone.
 */
const SUPPLIERS = [
  { vnd_id: 3, vnd_name: 'Derma Direct' },
  { vnd_id: 4, vnd_name: 'Clinic Essentials' },
  { vnd_id: 5, vnd_name: 'Lumen Skin Lab' },
];

/**
 * Compares ids and not objects, because the catalogue's vendors are new objects spread from these
 * entries.
 */
export const isPharmacy = ({ vnd_id }: VendorRecord) => PHARMACIES.some((it) => it.vnd_id === vnd_id);

/**
 * `more` overrides the defaults that `seedCatalogue` fills in, so a seed names just what is
 * special about it.
 */
type Seed = [name: string, vendor: number, category: number, price: number, more?: Partial<Product>];

/**
 * `as const` keeps the status a literal type. As a plain string it would not fit `AddToCartStatus`
 * once spread into a seed.
 */
const OTHER = { status: 'prescription-allow-other' } as const;

/** A product's id is its place here, from 1. */
const SEEDS: Seed[] = [
  ['Velura Deep 1ml', 3, 11, 64.5, { isBestSeller: true }],
  ['Nitrile Gloves (100)', 4, 42, 7.99, { isBestSeller: true }],
  ['Vitamin C Serum 30ml', 5, 31, 24.95, { isBestSeller: true }],
  ['Arnica Gel 50g', 4, 51, 5.35, { stock: 3 }],
  ['Velura Kiss 1ml', 3, 11, 58, { stock: 0 }],
  ['Aqualis Booster 2ml', 3, 12, 82.25, { stock: 0, backOrder: '14 March' }],
  ['Relaxa Toxin 100U', 1, 21, 129, { ...OTHER, isBestSeller: true }],
  ['Relaxa Toxin 50U', 1, 21, 74.5, { status: 'prescription-allow-self' }],
  ['Hyaluronidase 1500IU', 1, 22, 18.4, OTHER],
  ['Lidocaine Cream 30g', 1, 23, 12.6, { ...OTHER, allowsDirectBuy: true }],
  ['Adrenaline Ampoules (10)', 1, 22, 21.15, { status: 'prescriber-registration-required' }],
  ['Bacteriostatic Saline 30ml', 1, 21, 6.2, { ...OTHER, stock: 0, backOrder: '2 April' }],
  ['Relaxa Toxin 100U', 2, 21, 124.99, OTHER],
  ['Serenox Toxin 125U', 2, 21, 68, { status: 'prescriber-registration-submit-required' }],
  ['Serenox Toxin 300U', 2, 21, 149, { status: 'prescriber-registration-rejected' }],
  ['Vitamin B12 Ampoules (5)', 2, 22, 14.75, { status: 'prescriber-registration-requested' }],
  ['Tretinoin Cream 20g', 2, 32, 19.3, { status: 'prescriber-registration-resubmitted' }],
  ['Numbing Gel 15g', 2, 23, 9.45, OTHER],
  ['Retinol Night Cream', 5, 32, 31.5, { isBestSeller: true }],
  ['Peptide Serum 30ml', 5, 31, 38],
  ['Aloe Cooling Gel', 5, 51, 8.5],
  ['Cannula 25G (20)', 4, 41, 42],
  ['Needles 30G (100)', 4, 41, 11.2],
  ...['Contour', 'Silk', 'Forma', 'Lumi'].flatMap((brand, row) =>
    ['Fine', 'Lips', 'Medium', 'Deep', 'Volume', 'Ultra'].map((kind, column): Seed => [
      `${brand} ${kind} 1ml`,
      3 + (row % 3),
      11,
      22 + row * 27 + column * 4.5,
    ]),
  ),
];

/**
 * `as const` makes each entry a tuple, so that taking it apart below gives a name, a number and a
 * text, each with its own type.
 */
const REVIEWS = [
  ['Sofia Grant', 5, 'Arrived the next morning, well packed. My clients love the results.'],
  ['Hannah Price', 4, 'Good value and a long shelf life.'],
  ['Marcus Webb', 5, 'A staple in our clinic.'],
  ['Tara Singh', 2, 'Fine in itself, but the box was dented.'],
  ['Lucy Doyle', 3, 'Does the job.'],
] as const;

/**
 * Vendors are built first, because products point to these very objects. The product list collects
 * its vendors in a Set, which relies on products of one vendor sharing one object.
 */
function seedCatalogue(url: string) {
  const vendors = [...PHARMACIES, ...SUPPLIERS].map((vendor): VendorRecord => ({
    ...vendor,
    image_url: pictureAt(url, { shape: 'box', hue: vendor.vnd_id * 65, caption: vendor.vnd_name }),
    vnd_terms_conditions: `${vendor.vnd_name} supplies qualified practitioners only. Medicines can not be returned.`,
    terms_conditions_link: `${url}pages/terms-and-conditions`,
  }));
  // Ids follow the order of the seeds, and other code counts on them: a banner opens product 2,
  // some accounts start with 3, 5 and 7 as favourites, and the home takes a slice by place. Add
  // new seeds at the end. The generated ones follow the 23 written out: "Silk Medium 1ml" has row
  // 1 and column 2, so it gets id 32, vendor 4 and the price 22 + 27 + 9 = 58.00.
  const products = SEEDS.map(([name, vendorId, categoryId, price, more], index): Product => {
    // The `!` here and on the vendor below holds only while each seed names ids that exist above.
    const category = CATEGORIES.find((it) => it.id === categoryId)!;
    // Gives neighbours in one category different colours. The sum may pass 360, as in 235 + 31 *
    // 37 = 1382, but hsl takes hues around the circle, so that draws as 302.
    const hue = category.hue + index * 37;
    // `more` comes last so that it wins over the defaults. The number of reviews varies with the
    // place: index 0 gets all five, index 3 the last two, index 5 none. Dates step back three days
    // at a time from 20 May, which keeps the newest first.
    return {
      id: index + 1,
      name,
      vendor: vendors.find((it) => it.vnd_id === vendorId)!,
      category,
      price: price.toFixed(2),
      stock: 50,
      backOrder: '',
      status: 'allow',
      allowsDirectBuy: false,
      isBestSeller: false,
      pictures: [category.shape, 'box' as const].map((shape) => pictureAt(url, { shape, hue })),
      reviews: REVIEWS.slice(index % 6).map(([user_name, stars, prd_rvw_review], age) => ({
        user_name,
        user_image: noPicture(url),
        added_date: `${20 - age * 3} May 2025`,
        prd_rvw_rating: String(stars),
        prd_rvw_review,
      })),
      ...more,
    };
  });
  return { vendors, products };
}

/**
 * Reviews are added to the product objects found through this, so callers count on getting the
 * same objects again and not a fresh catalogue.
 */
export const catalogueOf = shared(({ url }) => seedCatalogue(url));

/**
 * Gives undefined for an unknown id; callers answer that with `NO_SUCH_PRODUCT`.
 */
export const findProduct = (backend: Backend, productId: Id) =>
  catalogueOf(backend).products.find((it) => sameId(it.id, productId));

/**
 * One answer object serves several endpoints, so it must not be changed by any of them.
 */
export const NO_SUCH_PRODUCT = refuse('Product not found.');

/**
 * Product 5 has no stock and no date, so it is sold out. Product 6 has no stock either, but its
 * delivery date keeps it on sale.
 */
export const isSoldOut = (product: Product) => product.stock <= 0 && !product.backOrder;
