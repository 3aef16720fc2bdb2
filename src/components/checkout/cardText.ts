import type { ZingCardRecord } from '@/store/checkout/checkoutTypes';

export function cardText({ usla_additional_data }: ZingCardRecord) {
  try {
    const { paymentBrand, last4Digits, expiryMonth, expiryYear } = JSON.parse(usla_additional_data ?? '').cardDetails;
    if (paymentBrand && last4Digits && expiryMonth && expiryYear)
      return `${paymentBrand} ending in ${last4Digits} expires on ${expiryMonth}/${expiryYear}`;
  } catch {
    // A card whose details cannot be read still pays.
  }
  return 'Saved card';
}
