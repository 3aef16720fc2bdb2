import { type ShippingChoices, shippingOf } from '@/components/checkout';
import { pennies } from '@/constants';
import type { CheckoutDataRecord } from '@/store/checkout/checkoutTypes';

/** In pennies. The server's shipping stands until the buyer has picked other options. */
export function checkoutTotals(data: CheckoutDataRecord, picked?: ShippingChoices) {
  const shipping = picked ? shippingOf(picked) : pennies(data.shipping_amount);
  return {
    products: data.elements
      .flatMap((group) => group.products ?? [])
      .reduce((sum, item) => sum + pennies(item.cart_item_subtotal), 0),
    vat: pennies(data.vat_total_amount),
    shipping,
    discount: pennies(data.totalDiscountAmount),
    total: pennies(data.cartTotal) - pennies(data.shipping_amount) + shipping,
  };
}
