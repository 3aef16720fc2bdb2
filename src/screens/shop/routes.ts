import { Color } from '@/constants';
import { backHeader, configureHeader, homeHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

declare module '@/navigation/types' {
  interface RouteParams {
    SubCategory: { parentName: string };
  }
}

export const shopRoutes: RouteTable = {
  Product: {},
  ProductListing: {},
  ShopProfile: { header: backHeader('Profile') },
  ProductDetail: {},
  ProductWishlist: { header: backHeader('Wishlist') },
  SubCategory: { header: ({ parentName = '' }) => backHeader(parentName) },
  ShopCategory: { header: configureHeader('Categories', { customBack: true, backgroundColor: Color.PRIMARY_SHOP }) },
  ShopSearch: { header: configureHeader('Search', { customBack: true }) },
  Shop: { header: homeHeader('Shop') },
};
