/*
 * Turns chosen parts of the basket into an order and answers with a link to pay for it. The
 * request is checked in full first, against the basket, the cards and the deliveries; then the
 * unpaid order is stored and the link made. Prescriptions are marked as paid only in the callback
 * that the payment link runs, so an abandoned payment leaves the basket as it was.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { twoDecimals } from '@/constants/money';
import { sameId } from '@/constants/values';
import type { PaymentRedirectRecord } from '@/store/checkout/checkoutTypes';
import type { PrescriptionCheckoutRequest } from '@/store/pharmacyOrders/types';
import { app, type Area, bit, endpoint, id, ok, refuse } from '../area';
import { defaultAddressesOf, NO_ADDRESS } from '../checkout/addresses';
import { checkoutOf, saveNewCard } from '../checkout/cards';
import { shippingChoices } from '../checkout/delivery';
import { countPurchase } from '../home';
import { paymentLink } from '../paymentPage';
import { owesFee, payFee, payItems, unpaidPrescriptionsOf } from '../prescriptions/records';
import { partsOf, pharmaciesOf } from './basket';
import { type Order, ordersOf, totalOf } from './orders';

const common = {
  'request-from': app,
  'selected-shipping-options': shippingChoices,
  'zing-payment-linked-account-id': id,
  'initiate-card-registration': bit,
};

export const paying: Area = {
  endpoints: [
    endpoint<PrescriptionCheckoutRequest, PaymentRedirectRecord>({
      path: API_URL.PRESCRIPTION_CHECKOUT,
      body: z.discriminatedUnion('type', [
        z.strictObject({ ...common, type: z.literal('combined'), cartItemIds: z.array(id).min(1) }),
        z.strictObject({ ...common, type: z.literal('individual'), elementId: id, parentId: id.nullable() }),
      ]),
      answer({ account, backend, body }) {
        const addresses = defaultAddressesOf(account);
        if (!addresses) return NO_ADDRESS;

        const partIds = body.type === 'combined' ? body.cartItemIds : [body.elementId];
        // Rebuilds the basket as it is now and ties each part to its prescription, which the order
        // needs later.
        const inBasket = unpaidPrescriptionsOf(backend, account.user).flatMap((prescription) =>
          partsOf(prescription, account, backend).map((part) => ({ ...part, prescription })),
        );
        // Keeps the order of the request. An id that is no longer in the basket adds nothing,
        // which the count below detects.
        const parts = partIds.flatMap((partId) => inBasket.filter((part) => sameId(part.id, partId)));
        if (parts.length < partIds.length) return refuse('This is no longer in your basket.');
        if (parts.some((part) => !part.allow_payment)) return refuse('Please pay the prescriber first.');

        const cardId = Number(body['zing-payment-linked-account-id']);
        // A card id of 0 skips the check, as it names no saved card.
        if (cardId && !checkoutOf(account).cards.some((card) => card.usla_id === cardId))
          return refuse('This card could not be found.');

        const prescriptions = parts.map((part) => part.prescription);
        // Paying for a single part asks for no delivery, so the request must then carry no
        // options.
        const shippers = body.type === 'combined' ? pharmaciesOf(prescriptions, backend) : [];
        // A pharmacy without shipping options needs no choice and gets no delivery in the order.
        const names = shippers.filter((it) => it.shippingOptions?.length).map((it) => it.vnd_name);
        const options = body['selected-shipping-options'];
        if (options.length !== names.length) return refuse('Please choose a delivery for each pharmacy.');

        const orders = ordersOf(account, backend);
        // Takes the number after the newest order: 5013 after the seeded ones, or 5001 if there
        // are none. The options are paired with the pharmacies by place, which the length check
        // above makes possible.
        const order: Order = {
          id: (orders.at(0)?.id ?? 5000) + 1,
          placed: dayjs(),
          isPaid: false,
          isFee: parts[0].type === 0,
          prescriptions,
          deliveries: names.map((pharmacy, place) => ({ pharmacy, option: options[place] })),
          billing: addresses.billing.address_string!,
          shipping: addresses.shipping.address_string!,
        };
        // Stored before payment, so that the status endpoint can find it; in front, because the
        // next id is read from the first order.
        orders.unshift(order);

        const onPaid = () => {
          order.isPaid = true;
          // Prescriptions whose fee has been settled since, perhaps through another order, are
          // passed over.
          if (order.isFee) prescriptions.filter(owesFee).forEach(payFee);
          else {
            prescriptions.forEach(payItems);
            countPurchase(account, totalOf(order, backend));
          }
          // A new card is saved once the payment has gone through, not when it is asked for.
          if (body['initiate-card-registration']) saveNewCard(account);
        };
        const amount = `£${twoDecimals(totalOf(order, backend))}`;
        const page = paymentLink(backend, { title: `Order ${order.id}`, amount, onPaid });
        return ok({ 'payment-redirect-url': page, 'order-id': order.id });
      },
    }),
  ],
};
