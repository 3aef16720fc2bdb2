import type { Visits } from '../Visit';

export const visits: Visits = {
  Product: { shows: 'Best Sellers' },
  ShopCategory: { shows: 'Injectables' },
  SubCategory: { params: { parentId: 1, parentName: 'Injectables' }, shows: 'Dermal Fillers' },
  ProductListing: { params: { categoryId: 11 }, shows: 'Velura Deep 1ml' },
  ShopSearch: { params: { searchValue: 'gloves' }, shows: 'Nitrile Gloves (100)' },
  ProductDetail: { params: { elementId: 1 }, shows: 'Derma Direct' },
  ProductWishlist: { shows: 'Velura Kiss 1ml' },
};
