// The finance orders of each account. The client's code is the same for all: `CONFIRMATION_CODE`.
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { ElementOf } from '@/services/envelope';
import type { FinanceOrderRecord, FinanceRequest, OrderTotalInfo, OrderTotalUpdate } from '@/store/finance/types';
import { type Area, endpoint, id, ok, pageOf, perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { clientsOf } from '../clients/records';
import { practiceOf } from '../practice/clinicSeed';

export const CONFIRMATION_CODE = '1234';

/**
 * The endpoints below move an order only out of `pre_booking`, to `live` or `cancelled`; the other
 * stages are final as far as they are concerned.
 */
type Stage = 'open' | 'pre_booking' | 'live' | 'refunded' | 'cancelled';
/**
 * `number` is the order's identity: the reference shown to the app and the loan request id both
 * derive from it.
 */
type Order = FinanceRequest & { number: number; name: string; email: string; stage: Stage; sentFrom: string };

/** Newest first. */
const SEEDS: [Stage, string][] = [
  ['pre_booking', 'nuvela-consent'],
  ['pre_booking', 'nuvela-direct'],
  ['pre_booking', 'website'],
  ['open', 'nuvela-direct'],
  ['refunded', 'nuvela-direct'],
  ...Array.from({ length: 9 }, (): [Stage, string] => ['live', 'nuvela-consent']),
];

/**
 * The list is changed in place by `openOrder` and by the endpoints, so they all rely on getting
 * the same array for the same account.
 */
const financeOrdersOf = perAccount((account) => {
  const { clients } = clientsOf(account);
  const { treatments } = practiceOf(account);
  // Only an account with finance status 2 starts with orders, and it needs a client and a
  // treatment to build them from.
  const hasOrders = Number(account.user.usr_ridi8ru_status) === 2 && clients.length > 0 && treatments.length > 0;
  return (hasOrders ? SEEDS : []).map(([stage, sentFrom], index): Order => {
    const client = clients[index % clients.length];
    const treatment = treatments[index % treatments.length];
    // With 14 seeds the numbers run from 5014 at index 0 down to 5001, so the newest order has the
    // highest.
    return {
      number: 5000 + SEEDS.length - index,
      stage,
      sentFrom,
      clientId: client.cl_dt_id,
      name: client.cl_dt_name ?? '',
      email: client.cl_dt_email ?? '',
      clinicId: treatment.cln_id,
      treatmentIds: [treatment.cln_treat_id],
      loanAmount: String(treatment.cln_treat_price),
    };
  });
});

/** Plays the client, who applies at once. */
export function openOrder(account: Account, request: FinanceRequest & { name: string; email: string }) {
  const all = financeOrdersOf(account);
  // Put in front to keep the newest first. The number is read before the insertion: 14 orders give
  // 5015, an empty list 5001. It stays unique because orders are never taken out, even when
  // cancelled.
  all.unshift({ ...request, number: 5001 + all.length, stage: 'open', sentFrom: 'nuvela-direct' });
}

const referenceOf = (order: Order) => `NV-${order.number}`;
const findOrder = (account: Account, reference: Id) =>
  financeOrdersOf(account).find((order) => referenceOf(order) === reference);

/**
 * Finds an order only while it can still be confirmed, cancelled or changed. A missing order and
 * one at another stage both give undefined, so callers answer the same refusal for either.
 */
function findWaiting(account: Account, reference: Id) {
  const order = findOrder(account, reference);
  return order?.stage === 'pre_booking' ? order : undefined;
}

const NO_SUCH_ORDER = refuse('Order not found.');
const NOT_WAITING = refuse('This order can no longer be changed.');
const oneOrder = z.strictObject({ order_id: z.string() });

export const orders: Area = {
  endpoints: [
    endpoint({
      path: API_URL.FINANCE_ORDER_LIST,
      body: z.strictObject({
        page: z.number().min(1),
        status: z.enum(['', 'open', 'pre_booking', 'live', 'refunded']),
      }),
      // An empty status lists every stage. Cancelled orders show up only there, as the body does
      // not accept that status as a filter. `total` counts all rows that match, not just those on
      // the page.
      answer({ account, body }) {
        const rows = financeOrdersOf(account)
          .filter((order) => !body.status || order.stage === body.status)
          .map((order) => ({
            retailer_order_id: referenceOf(order),
            Customer_Name: order.name,
            total: order.loanAmount,
            stage: order.stage,
          }));
        return ok({ orders: pageOf(rows, body).elements, total: rows.length });
      },
    }),

    endpoint<{ order_id: Id }, ElementOf<FinanceOrderRecord>>({
      path: API_URL.FINANCE_ORDER_FETCH,
      body: oneOrder,
      // Any stage can be viewed. Name and email come from the order itself, whereas mobile and
      // addresses are read from the client's present record and stay undefined if that client is
      // gone. The deposit is a tenth of the loan: "250" gives "25.00".
      answer({ account, body }) {
        const order = findOrder(account, body.order_id);
        if (!order) return NO_SUCH_ORDER;
        const client = clientsOf(account).clients.find((it) => sameId(it.cl_dt_id, order.clientId));
        const element = {
          retailer_order_id: referenceOf(order),
          Name: order.name,
          email: order.email,
          mobile: client?.cl_dt_mobile,
          income_type: client && 'employed',
          Billing_address: client?.cl_dt_address,
          Shipping_address: client?.cl_dt_address,
          total: order.loanAmount,
          deposit_amount: (Number(order.loanAmount) / 10).toFixed(2),
          status: order.stage.toUpperCase(),
          requestSentFrom: order.sentFrom,
        };
        return ok({ element });
      },
    }),

    endpoint({
      path: API_URL.FINANCE_ORDER_CONFIRM,
      body: oneOrder.extend({ confirmation_code: z.string().length(4) }),
      // The stage is checked before the code, so a second confirmation is refused even with the
      // right code. A wrong code changes nothing, and the order can be tried again.
      answer({ account, body }) {
        const order = findWaiting(account, body.order_id);
        if (!order) return NOT_WAITING;
        if (body.confirmation_code !== CONFIRMATION_CODE) return refuse('The confirmation code is not correct.');
        order.stage = 'live';
        return ok({}, 'Order confirmed successfully.');
      },
    }),

    endpoint({
      path: API_URL.FINANCE_ORDER_CANCEL,
      body: oneOrder,
      answer({ account, body }) {
        const order = findWaiting(account, body.order_id);
        if (!order) return NOT_WAITING;
        // The order stays in the list under its new stage, which keeps later numbers from
        // repeating.
        order.stage = 'cancelled';
        return ok({}, 'Order cancelled successfully.');
      },
    }),

    endpoint<{ order_id: Id }, OrderTotalInfo>({
      path: API_URL.FINANCE_ORDER_GET_TOTAL_INFO,
      body: oneOrder,
      // Offers the treatments of the order's own clinic only, with those already chosen marked by
      // id. `flr_id` is the order number, which the update below expects back as `loanRequestId`.
      answer({ account, body }) {
        const order = findWaiting(account, body.order_id);
        if (!order) return NOT_WAITING;
        return ok({
          treatmentsList: practiceOf(account)
            .treatments.filter((it) => sameId(it.cln_id, order.clinicId))
            .map((it) => ({ id: it.cln_treat_id, text: it.cln_treat_name, price: it.cln_treat_price })),
          selectedTreatments: order.treatmentIds,
          loanRequest: { flr_id: order.number },
          orderTotalAmount: Number(order.loanAmount),
        });
      },
    }),

    endpoint<OrderTotalUpdate>({
      path: API_URL.FINANCE_ORDER_UPDATE_TOTAL,
      body: z.strictObject({
        orderId: z.string(),
        loanRequestId: id,
        loanAmount: z.union([z.string(), z.number()]),
        selectedTreatments: z.array(id),
      }),
      answer({ account, body }) {
        const order = findWaiting(account, body.orderId);
        // Both ids must point to the same order: reference NV-5012 goes with loan request 5012.
        if (!order || !sameId(order.number, body.loanRequestId)) return NOT_WAITING;
        // The amount is stored as it was sent, not added up from the treatments. It becomes text
        // because orders hold it so, while the request may bring a number.
        order.loanAmount = String(body.loanAmount);
        order.treatmentIds = body.selectedTreatments;
        return ok({}, 'Order updated successfully.');
      },
    }),
  ],
};
