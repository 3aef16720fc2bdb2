/*
 * Keeps the pharmacy orders of each account and shows them as a list, in detail, as a payment
 * status and as a PDF invoice. Orders are seeded the first time they are asked for; checkout later
 * puts new ones in front through ordersOf and marks them paid. Totals are not stored but worked
 * out from the prescriptions and deliveries whenever they are shown. The list, the detail and the
 * invoice take the order's number, date and total from one shared head, so they agree.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { penniesOf, twoDecimals } from '@/constants/money';
import { type Id, sameId } from '@/constants/values';
import type { ElementOf, ListOf } from '@/services/envelope';
import type { PaymentStatusRecord, ShippingOptionRecord } from '@/store/checkout/checkoutTypes';
import type { PrescriptionOrderDetailRecord, PrescriptionOrderRecord } from '@/store/pharmacyOrders/types';
import { type Area, byId, endpoint, ok, pageOf, perAccount } from '../area';
import type { Account, Backend } from '../Backend';
import { CLINIC, NO_SUCH_ORDER } from '../checkout/orders';
import { pdfOfLines } from '../pdf';
import { isRequesterOf, type Prescription, prescriptionsOf } from '../prescriptions/records';
import { productLinesOf, readableIdOf } from '../prescriptions/views';
import { itemsPriceOf, pharmaciesOf } from './basket';

/**
 * Checkout adds an order before it is paid, so one may stay unpaid for good.
 */
export type Order = {
  id: number;
  placed: Dayjs;
  isPaid: boolean;
  /** It pays the prescriber, not the pharmacy, and is in no list. */
  isFee: boolean;
  /**
   * The prescriptions themselves, not copies, so a later change to their prices would alter the
   * order's total.
   */
  prescriptions: Prescription[];
  /**
   * One for each pharmacy that delivers. The option is null if a seeded order's pharmacy offers
   * none.
   */
  deliveries: { pharmacy: string; option: ShippingOptionRecord | null }[];
  /**
   * The address as text at the time of the order, which later address changes leave alone.
   */
  billing: string;
  shipping: string;
};

/** Two pages of repeat orders, of the prescriptions that the account has paid for. */
function seedOrders({ user }: Account, backend: Backend) {
  const paid = prescriptionsOf(backend).all.filter((it) => it.itemsPaidOn && isRequesterOf(it, user));
  // Without paid prescriptions the length is 0, so the callback never runs and cannot divide by 0.
  // Otherwise there are 12 orders, with ids from 5012 down to 5001, placed from 8 to 107 days ago.
  return Array.from({ length: paid.length && 12 }, (_, age): Order => {
    // Goes round the paid prescriptions in turn: with 3 of them, age 4 takes the one at index 1.
    const prescriptions = [paid[age % paid.length]];
    const [{ vnd_name, shippingOptions }] = pharmaciesOf(prescriptions, backend);
    return {
      id: 5012 - age,
      placed: dayjs().subtract(8 + age * 9, 'day'),
      isPaid: true,
      isFee: false,
      prescriptions,
      deliveries: [{ pharmacy: vnd_name, option: shippingOptions?.at(-1) ?? null }],
      billing: CLINIC,
      shipping: CLINIC,
    };
  });
}

/**
 * Undefined means not seeded yet. An empty list counts as seeded, so ordersOf does not seed it
 * again.
 */
const heldOf = perAccount(() => ({ orders: undefined as Order[] | undefined }));

/** The newest first. */
export const ordersOf = (account: Account, backend: Backend) =>
  (heldOf(account).orders ??= seedOrders(account, backend));

/**
 * In pennies. A delivery without an option or a readable amount adds 0.
 */
const shippingOf = ({ deliveries }: Order) =>
  deliveries.reduce((sum, { option }) => sum + (penniesOf(option?.amount) ?? 0), 0);

/** In pennies. Medicines carry no VAT. */
export const totalOf = (order: Order, backend: Backend) =>
  order.prescriptions.reduce((sum, it) => sum + (order.isFee ? it.fee : itemsPriceOf(it, backend)), shippingOf(order));

const headOf = (order: Order, backend: Backend) => ({
  readable_order_id: `PHO-${order.id}`,
  readable_date: order.placed.format('DD MMM YYYY'),
  readable_date_time: order.placed.format('DD MMM YYYY hh:mm A'),
  prs_ord_total_amount: twoDecimals(totalOf(order, backend)),
});

/**
 * Each prescription opens with a row naming the client, with quantity 0 and price 0.00, and its
 * products follow. The expected day is the day of the order plus the option's shippingDays, so it
 * needs an option. The prescription fees are listed separately; in an order for items they are not
 * part of the total.
 */
const detailOf = (order: Order, backend: Backend): PrescriptionOrderDetailRecord => ({
  ...headOf(order, backend),
  prescriptionItems: order.prescriptions.map((it) => ({
    multiple: false,
    prescription: { readable_id: readableIdOf(it), pharmacy_name: pharmaciesOf([it], backend)[0].vnd_name },
    items: [
      { type_label: `Prescribed for ${it.client.client_name}`, quantity: 0, poi_item_type: 1, poi_price: '0.00' },
      ...productLinesOf(it, backend).map(({ name, quantity, total_price, back_order_ship_date }) => ({
        type_label: name,
        quantity,
        back_order_ship_date,
        poi_item_type: 2,
        poi_price: total_price,
      })),
    ],
  })),
  billing_address_string: order.billing,
  shipping_address_string: order.shipping,
  order_vendors: order.deliveries.map(({ pharmacy, option }) => ({
    pov_vnd_name: pharmacy,
    pov_shipping_option_name: option?.name,
    pov_shipping_amount: option?.amount,
    expected_shipping_day: option && order.placed.add(Number(option.shippingDays), 'day').format('DD MMM YYYY'),
  })),
  prs_ord_vat_amount: 0,
  prs_ord_shipping_amount: twoDecimals(shippingOf(order)),
  prescriptionFees: order.prescriptions
    .filter((it) => it.fee > 0)
    .map((it) => ({ prescription_ids: readableIdOf(it), amount: twoDecimals(it.fee) })),
});

/**
 * Searches all orders of the account, including the unpaid and fee orders that the list hides.
 */
const findOrder = (account: Account, backend: Backend, orderId: Id) =>
  ordersOf(account, backend).find((it) => sameId(it.id, orderId));

export const orders: Area = {
  endpoints: [
    endpoint<{ page: number }, ListOf<PrescriptionOrderRecord>>({
      path: API_URL.PRESCRIPTION_ORDER_LIST,
      body: z.strictObject({ page: z.number().min(1) }),
      answer({ account, backend, body }) {
        // Unpaid orders and fee orders stay in the held list but are left out here.
        const rows = ordersOf(account, backend)
          .filter((order) => order.isPaid && !order.isFee)
          .map((order) => ({
            ...headOf(order, backend),
            prs_ord_id: order.id,
            order_status_readable: 'Paid',
            client_invoice_url: `${backend.url}pharmacy-invoices/${account.user.usr_id}/${order.id}.pdf`,
          }));
        return ok(pageOf(rows, body));
      },
    }),

    endpoint<{ elementId: Id }, ElementOf<PrescriptionOrderDetailRecord>>({
      path: API_URL.PRESCRIPTION_ORDER_FETCH,
      body: byId,
      answer({ account, backend, body }) {
        const order = findOrder(account, backend, body.elementId);
        return order ? ok({ element: detailOf(order, backend) }) : NO_SUCH_ORDER;
      },
    }),

    endpoint<{ elementId: Id }, PaymentStatusRecord>({
      path: API_URL.PRESCRIPTION_ORDER_CHECK_PAYMENT_STATUS,
      body: byId,
      answer({ account, backend, body }) {
        const order = findOrder(account, backend, body.elementId);
        // False from checkout until the payment callback sets isPaid.
        return order ? ok({ paymentCompleted: order.isPaid }) : NO_SUCH_ORDER;
      },
    }),
  ],

  pages(site, backend) {
    site.get('/pharmacy-invoices/:userId/:orderId.pdf', ({ params }, response) => {
      const account = backend.accountWithId(params.userId);
      // An unknown user stops the search here and ends in the same 404 as an unknown order.
      const order = account && findOrder(account, backend, params.orderId);
      if (!order) return void response.sendStatus(404);
      const { readable_order_id, prs_ord_total_amount } = headOf(order, backend);
      // One line for each prescription, then the total, delivery included.
      const lines = [...order.prescriptions.map(readableIdOf), `Total: £${prs_ord_total_amount}`];
      response.type('pdf').send(pdfOfLines(`Invoice ${readable_order_id}`, lines));
    });
  },
};
