/*
 * Turns the basket lines of chosen sellers into checkout data and then into an order with a
 * payment link. Both endpoints build the purchase through the same step, so they refuse for the
 * same reasons. The order is stored unpaid first; a callback given to the payment page marks it as
 * paid, clears the bought lines and records the purchase. Until that callback runs, the basket
 * stays as it was.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { penniesOf, twoDecimals } from '@/constants/money';
import { type Id, sameId } from '@/constants/values';
import type {
  CheckoutDataRecord,
  CheckoutQuery,
  CheckoutRequest,
  PaymentRedirectRecord,
} from '@/store/checkout/checkoutTypes';
import { app, type Area, endpoint, id, ok, refuse } from '../area';
import type { Account } from '../Backend';
import { countPurchase, homeOf } from '../home';
import { paymentLink } from '../paymentPage';
import { defaultAddressesOf, NO_ADDRESS } from './addresses';
import { basketOf, groupsOf, mostOf, unitDiscountOf } from './basket';
import { checkoutOf, saveNewCard } from './cards';
import { checkoutVendorOf, shippingChoices } from './delivery';
import { amountsOf, ordersOf, type Parcel } from './orders';

/** What the basket holds of these sellers, each with its first delivery option; or why that cannot be ordered. */
function purchaseOf(account: Account, vendorIds: Id[]) {
  const basket = basketOf(account);
  // These are the basket's own line objects, not copies; the paid callback later finds them again
  // by identity.
  const lines = basket.lines.filter((line) => vendorIds.some((it) => sameId(it, line.product.vendor.vnd_id)));
  const addresses = defaultAddressesOf(account);
  if (lines.length === 0) return refuse('Your basket is empty.', { invalid_cart: true });
  // Needed here because a basket update can set a quantity above the limit, and stock may have
  // changed since the product was added.
  if (lines.some((line) => line.quantity > mostOf(line.product)))
    return refuse('Some items are no longer available in that quantity.', { cart_with_exceed_quantity_item: true });
  if (!addresses) return NO_ADDRESS;

  // This order of sellers fixes the positions of vendors and parcels, and so of the delivery
  // choices sent with the order.
  const sellers = [...new Set(lines.map((line) => line.product.vendor))];
  const vendors = sellers.map(checkoutVendorOf);
  // Names, prices and discounts are copied as they stand now, so an order keeps its amounts if the
  // product changes later. The discount uses the code saved for this seller; without one it is 0.
  const parcels = sellers.map((seller, place): Parcel => ({
    seller: seller.vnd_name,
    option: vendors[place].shippingOptions?.[0] ?? null,
    lines: lines
      .filter((line) => line.product.vendor === seller)
      .map(({ product, quantity }) => ({
        name: product.name,
        quantity,
        price: penniesOf(product.price)!,
        discount: unitDiscountOf(product, basket.codes.get(seller.vnd_id)),
        backOrder: product.backOrder,
      })),
  }));
  return { lines, vendors, parcels, addresses };
}

/**
 * The id is taken from the length before the new entry goes in: with 4 notifications it is 5. The
 * newest stands first.
 */
function congratulate(account: Account) {
  const { notifications } = homeOf(account);
  notifications.unshift({
    notf_id: notifications.length + 1,
    notf_type: 'shop-purchase',
    notf_message: 'You are one order closer to your next shop milestone!',
    added_notification: dayjs().format('DD MMM YYYY'),
    isRead: false,
  });
}

const query = { 'item-type': z.literal('normal'), 'vendor-ids': z.array(id) };

export const paying: Area = {
  endpoints: [
    endpoint<CheckoutQuery, CheckoutDataRecord>({
      path: API_URL.GET_CHECKOUT,
      body: z.strictObject(query),
      answer({ account, backend, body }) {
        const purchase = purchaseOf(account, body['vendor-ids']);
        // A refusal carries `success` and a purchase does not, so this key tells them apart.
        if ('success' in purchase) return purchase;
        // These sums assume the first delivery option of each seller, since none has been chosen
        // yet.
        const { total, shipping, vat, discount } = amountsOf(purchase.parcels);
        return ok({
          elements: groupsOf(purchase.lines),
          cartTotal: twoDecimals(total),
          shipping_amount: twoDecimals(shipping),
          vat_total_amount: vat / 100,
          totalDiscountAmount: discount / 100,
          ...purchase.addresses,
          vendor_data: purchase.vendors,
          zing_cards: checkoutOf(account).cards,
          payment_provider: 'zing',
          order_note: basketOf(account).note,
          terms_link: `${backend.url}pages/terms-and-conditions`,
          privacy_link: `${backend.url}pages/privacy-terms`,
          allow_customs: true,
        });
      },
    }),

    endpoint<CheckoutRequest, PaymentRedirectRecord>({
      path: API_URL.PERFORM_CHECKOUT,
      body: z.strictObject({
        ...query,
        'request-from': app,
        order_note: z.string().nullable(),
        'selected-shipping-options': shippingChoices,
        'zing-payment-linked-account-id': id,
        'initiate-card-registration': z.literal(1).optional(),
      }),
      answer({ account, backend, body }) {
        const purchase = purchaseOf(account, body['vendor-ids']);
        if ('success' in purchase) return purchase;
        const options = body['selected-shipping-options'];
        // Choices are matched to sellers by position, so there must be one for each, with null
        // where a seller offers none.
        if (options.length !== purchase.vendors.length) return refuse('Please choose a delivery for each seller.');

        const orders = ordersOf(account);
        // The front order is the newest, so its id plus one is the next: 1026 after 1025, or 1001
        // for an account without orders.
        const order = {
          id: (orders.at(0)?.id ?? 1000) + 1,
          placed: dayjs(),
          isPaid: false,
          parcels: purchase.parcels.map((parcel, place) => ({ ...parcel, option: options[place] })),
          billing: purchase.addresses.billing.address_string!,
          shipping: purchase.addresses.shipping.address_string!,
          note: body.order_note ?? '',
        };
        // Stored before payment, so its status can already be asked for by the id returned below.
        orders.unshift(order);

        // The basket is read again because its list of lines may have been replaced while the
        // payment was open. Only the lines in this purchase go, so other sellers' lines and
        // products added as new lines in the meantime remain.
        const onPaid = () => {
          const basket = basketOf(account);
          order.isPaid = true;
          basket.lines = basket.lines.filter((line) => !purchase.lines.includes(line));
          basket.note = '';
          if (body['initiate-card-registration']) saveNewCard(account);
          countPurchase(account, amountsOf(order.parcels).total);
          congratulate(account);
        };
        // Added up from the order's parcels, which hold the chosen delivery options, and not from
        // the purchase, which still has the first ones.
        const amount = `£${twoDecimals(amountsOf(order.parcels).total)}`;
        const page = paymentLink(backend, { title: `Order ${order.id}`, amount, onPaid });
        return ok({ 'payment-redirect-url': page, 'order-id': order.id });
      },
    }),
  ],
};
