/*
 * Ties the shop's route names to their screens and headers, and declares the parameters that some
 * of them take. The declaration merges into the shared `RouteParams` interface and exists for the
 * type checker alone, while the table is what runs. A route that takes parameters therefore has to
 * be kept in step in both places.
 */
import { Color, type Id } from '@/constants';
import { backHeader, configureHeader, homeHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import type { VendorRecord } from '@/store/shop/types';
import { ShopCategory, SubCategory } from './Categories';
import { ShopHome } from './home/ShopHome';
import { ProductListing } from './lists/ProductListing';
import { ProductWishlist } from './lists/ProductWishlist';
import { ShopSearch } from './lists/ShopSearch';
import { ProductDetail } from './product/ProductDetail';
import { Shop } from './Shop';
import { ShopProfile } from './ShopProfile';

declare module '@/navigation/types' {
  interface RouteParams {
    /** `orderId` is an order that has just been paid. */
    Product: { orderId?: Id };
    /** `suggestedId` is a category that was picked in the listing's own search box. */
    ProductListing: { categoryId?: Id; currentVendor?: VendorRecord; suggestedId?: Id };
    ProductDetail: { elementId: Id };
    /**
     * The type demands `parentName`, yet the header falls back to an empty title when it is absent
     * at run time.
     */
    SubCategory: { parentId: Id; parentName: string };
    /**
     * `exact` is either 1 or left out; the type has no value for "off".
     */
    ShopSearch: { searchValue?: string; exact?: 1; vendor?: Id };
  }
}

/**
 * Each screen is wrapped in a function, so the imported component is read when that function is
 * called, not while this table is being built.
 */
export const shopRoutes: RouteTable = {
  Product: { screen: () => ShopHome },
  ProductListing: { screen: () => ProductListing },
  ShopProfile: { screen: () => ShopProfile, header: backHeader('Profile') },
  ProductDetail: { screen: () => ProductDetail },
  ProductWishlist: { screen: () => ProductWishlist, header: backHeader('Wishlist') },
  SubCategory: { screen: () => SubCategory, header: ({ parentName = '' }) => backHeader(parentName) },
  ShopCategory: {
    screen: () => ShopCategory,
    header: configureHeader('Categories', { customBack: true, backgroundColor: Color.PRIMARY_SHOP }),
  },
  ShopSearch: { screen: () => ShopSearch, header: configureHeader('Search', { customBack: true }) },
  Shop: { screen: () => Shop, header: homeHeader('Shop') },
};
