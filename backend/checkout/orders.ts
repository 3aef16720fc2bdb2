/*
 * Keeps each account's orders and turns them into the list, the details, the payment status and
 * the invoice PDF. An order is a set of parcels, one for each seller, and its sums are worked out
 * from them on demand instead of being stored. Checkout puts new orders at the front of the same
 * list and later marks them as paid, so the answers here follow that state.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { penniesOf, twoDecimals } from '@/constants/money';
import { type Id, sameId } from '@/constants/values';
import type { ElementOf, ListOf } from '@/services/envelope';
import type { PaymentStatusRecord, ShippingOptionRecord } from '@/store/checkout/checkoutTypes';
import type { ShopOrderDetailRecord, ShopOrderRecord } from '@/store/checkout/orderTypes';
import { type Area, byId, endpoint, ok, pageOf, perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { pdfOfLines } from '../pdf';
import { hasRecords } from '../seed';

/** Amounts are pennies; `price` and `discount` are those of one unit. */
type Line = { name: string; quantity: number; price: number; discount: number; refunded?: number; backOrder?: string };
/**
 * A null option means that the seller delivers for nothing.
 */
export type Parcel = { seller: string; lines: Line[]; option: ShippingOptionRecord | null };
/**
 * Addresses are kept as plain text, so later edits in the address book do not alter an order.
 */
type Order = {
  id: number;
  placed: Dayjs;
  isPaid: boolean;
  parcels: Parcel[];
  billing: string;
  shipping: string;
  note: string;
};

const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

/**
 * Works in whole pennies. The discount comes off before VAT, and VAT of 20 per cent is taken on
 * the goods but not on delivery. Two at 6450 and one at 8225 make 21125, plus VAT 4225 and
 * delivery 495, for a total of 25845. The refunded sum is reported beside the total and not taken
 * off it.
 */
export function amountsOf(parcels: Parcel[]) {
  const lines = parcels.flatMap((parcel) => parcel.lines);
  const discount = sumOf(lines.map((line) => line.discount * line.quantity));
  const net = sumOf(lines.map((line) => line.price * line.quantity)) - discount;
  const shipping = sumOf(parcels.map(({ option }) => penniesOf(option?.amount) ?? 0));
  const vat = Math.round(net * 0.2);
  const refunded = sumOf(lines.map((line) => line.refunded ?? 0));
  return { discount, shipping, vat, refunded, total: net + vat + shipping };
}

export const CLINIC = '12 Harley Street, London, Greater London, W1G 9PF';

/**
 * Age 0 is the newest: order 1025, placed yesterday in the hour from 9:00. Age 11 is order 1014,
 * placed 67 days ago in the hour from 12:00. Quantities run from 2 to 5 and repeat, and only the
 * newest order has a refund and a back order.
 */
const pastOrder = (age: number): Order => ({
  id: 1025 - age,
  placed: dayjs()
    .subtract(1 + age * 6, 'day')
    .hour(9 + (age % 8)),
  isPaid: true,
  parcels: [
    {
      seller: 'Derma Direct',
      option: { id: 1, name: 'Standard delivery', amount: '4.95', shippingDays: 3 },
      lines: [
        { name: 'Velura Deep 1ml', quantity: 2 + (age % 4), price: 6450, discount: 0 },
        {
          name: 'Aqualis Booster 2ml, twin pack',
          quantity: 1,
          price: 8225,
          discount: 0,
          ...(age === 0 && { refunded: 8225, backOrder: '14 March' }),
        },
      ],
    },
  ],
  billing: CLINIC,
  shipping: CLINIC,
  note: '',
});

/** The newest first. */
export const ordersOf = perAccount((account) =>
  hasRecords(account) ? Array.from({ length: 12 }, (_, age) => pastOrder(age)) : [],
);

const findOrder = (account: Account, orderId: Id) => ordersOf(account).find((it) => sameId(it.id, orderId));
export const NO_SUCH_ORDER = refuse('This order could not be found.');

/**
 * Shared by the list, the details and the invoice, so that all three show the same number and
 * total.
 */
const headOf = (order: Order) => ({
  readable_order_id: `ORD-${order.id}`,
  readable_date: order.placed.format('DD MMM YYYY'),
  readable_date_time: order.placed.format('DD MMM YYYY hh:mm A'),
  ord_total_amount: twoDecimals(amountsOf(order.parcels).total),
});

/**
 * A parcel without an option is shown as free delivery with an amount of 0.00, an empty expected
 * day and null in the seller's additional data. Otherwise the expected day is the day of the order
 * plus the option's days, counted as calendar days.
 */
function detailOf(order: Order): ShopOrderDetailRecord {
  const { shipping, vat, discount, refunded } = amountsOf(order.parcels);
  return {
    ...headOf(order),
    orderVendors: order.parcels.map(({ seller, lines, option }) => ({
      ord_vnd_vnd_name: seller,
      ord_vnd_shipping_option_name: option?.name ?? 'Free delivery',
      ord_vnd_shipping_amount: option?.amount ?? '0.00',
      expected_shipping_day: option ? order.placed.add(Number(option.shippingDays), 'day').format('DD MMM YYYY') : '',
      items: lines.map((line) => ({
        product: {
          prd_name: line.name,
          vendor: {
            vnd_contact: '0113 496 0123',
            vnd_email: `orders@${seller.split(' ')[0].toLowerCase()}.example`,
            additional_data: option && { operatingHours: 'Mon - Fri, 9am - 5pm' },
          },
        },
        ord_itm_qnt: line.quantity,
        ord_itm_prd_price: twoDecimals(line.price),
        ord_itm_discount_amount: twoDecimals(line.discount),
        ord_itm_refunded_amount: twoDecimals(line.refunded ?? 0),
        back_order_ship_date: line.backOrder,
      })),
    })),
    billing_address_string: order.billing,
    shipping_address_string: order.shipping,
    order_note: order.note,
    ord_shipping_amount: twoDecimals(shipping),
    ord_vat_amount: twoDecimals(vat),
    ord_discount_amount: twoDecimals(discount),
    ord_refunded_amount: twoDecimals(refunded),
  };
}

export const orders: Area = {
  endpoints: [
    endpoint<{ page: number }, ListOf<ShopOrderRecord>>({
      path: API_URL.ORDER_LIST,
      body: z.strictObject({ page: z.number().min(1) }),
      answer({ account, backend, body }) {
        // An unpaid order has an empty invoice link. Once paid, the link carries the user id and
        // order id that the page route below reads back.
        const rows = ordersOf(account).map((order) => ({
          ...headOf(order),
          ord_id: order.id,
          order_status_readable: order.isPaid ? 'Paid' : 'Awaiting payment',
          client_invoice_url: order.isPaid ? `${backend.url}shop-invoices/${account.user.usr_id}/${order.id}.pdf` : '',
        }));
        return ok(pageOf(rows, body));
      },
    }),

    endpoint<{ elementId: Id }, ElementOf<ShopOrderDetailRecord>>({
      path: API_URL.ORDER_FETCH,
      body: byId,
      answer({ account, body }) {
        const order = findOrder(account, body.elementId);
        return order ? ok({ element: detailOf(order) }) : NO_SUCH_ORDER;
      },
    }),

    endpoint<{ elementId: Id }, PaymentStatusRecord>({
      path: API_URL.ORDER_CHECK_PAYMENT_STATUS,
      body: byId,
      answer({ account, body }) {
        const order = findOrder(account, body.elementId);
        // Reads the flag that checkout sets when the payment goes through, so the app can ask
        // again until it is true.
        return order ? ok({ paymentCompleted: order.isPaid }) : NO_SUCH_ORDER;
      },
    }),
  ],

  pages(site, backend) {
    // The account is found from the user id in the path, because order ids are numbered within one
    // account and may repeat in another.
    site.get('/shop-invoices/:userId/:orderId.pdf', ({ params }, response) => {
      const account = backend.accountWithId(params.userId);
      const order = account && findOrder(account, params.orderId);
      // An unknown account and an unknown order both end here as a 404.
      if (!order) return void response.sendStatus(404);
      const lines = order.parcels.flatMap(({ seller, lines }) =>
        lines.map((it) => `${it.quantity} x ${it.name}, from ${seller}`),
      );
      // The total comes from the same head as in the app, delivery and VAT included, while the
      // lines above it list just quantity, name and seller.
      const { readable_order_id, ord_total_amount } = headOf(order);
      response.type('pdf').send(pdfOfLines(`Invoice ${readable_order_id}`, [...lines, `Total: £${ord_total_amount}`]));
    });
  },
};
