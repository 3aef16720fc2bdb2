/*
 * Opens the shop from its front page down to a product, with a search and the wishlist. Two walks
 * go through the sorting and filter sheets and through the sections of a product.
 */
import type { Phone, Visits } from '../Visit';

/**
 * Has no texts to look for: a tap already fails when its control is not drawn. Done closes the
 * sorting before the filter is opened.
 */
async function throughSortAndFilter({ tap }: Phone) {
  await tap('Sort By');
  await tap('Lowest Price');
  await tap('Done');
  await tap('Filter');
  await tap('Custom');
  await tap('Min Price');
}

/**
 * The review list and the review form are each closed before the next sheet is opened.
 */
async function throughTheSections({ tap, sees }: Phone) {
  await tap('Pricing');
  await tap('Description');
  await tap('Reviews');
  await tap('See all 5 reviews');
  await tap('Close');
  await tap('Add Review');
  await tap('Close');
  await tap('Report Product');
  await sees('Report product');
}

export const visits: Visits = {
  Product: { shows: 'Best Sellers' },
  ShopCategory: { shows: 'Injectables' },
  SubCategory: { params: { parentId: 1, parentName: 'Injectables' }, shows: 'Dermal Fillers' },
  ProductListing: { params: { categoryId: 11 }, shows: 'Velura Deep 1ml', walk: throughSortAndFilter },
  ShopSearch: { params: { searchValue: 'gloves' }, shows: 'Nitrile Gloves (100)' },
  ProductDetail: { params: { elementId: 1 }, shows: 'Derma Direct', walk: throughTheSections },
  ProductWishlist: { shows: 'Velura Kiss 1ml' },
};
