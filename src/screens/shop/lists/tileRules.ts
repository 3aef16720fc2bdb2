import { isOn } from '@/constants';
import type { ShopProductRecord } from '@/store/shop/types';

export const offersBasket = (product: ShopProductRecord) =>
  !isOn(product.is_sold_out) && (product.prescription_required !== 'yes' || isOn(product.prd_allow_direct_buy));

export const shortName = (name: string | null) => (name && name.length > 15 ? `${name.slice(0, 15)}...` : name);
