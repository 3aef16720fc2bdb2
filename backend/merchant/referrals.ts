/*
 * Serves an account's referral commission, its payout and two lists of earnings. The commission is
 * an object kept for each account, which a payout sets to zero. The earnings are made afresh at
 * each request from their place in the list and are not tied to that amount, so a payout leaves
 * them as they were.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { Empty, ListOf } from '@/services/envelope';
import type { CommissionAnswer, EarningsRequest, ReferralEarningRecord } from '@/store/merchant/types';
import { type Area, endpoint, matches, nothing, ok, pageOf, perAccount, refuse } from '../area';
import { hasRecords } from '../seed';

const THRESHOLD = 50;
const NAMES = ['Hannah Price', 'Marcus Webb', 'Sofia Turner', 'Lena Brooks', 'Imogen Clark', 'Tom Ellis'];

/** Only the practitioner has earned enough for a payout. */
export const commissionOf = perAccount((account) => ({
  amount: account.name === 'practitioner' ? 72.5 : hasRecords(account) ? 18.4 : 0,
}));

/**
 * Newest first: place 0 is yesterday and each further one three days earlier. Names repeat after
 * six, and commission grows by 0.35, so place 4 has 1.2 + 1.4 = "2.60".
 */
const earnings = (count: number) =>
  Array.from({ length: count }, (_, at) => ({
    id: 2400 - at,
    name: NAMES[at % NAMES.length],
    commission: (1.2 + at * 0.35).toFixed(2),
    date: dayjs()
      .subtract(3 * at + 1, 'day')
      .format('DD MMM YYYY'),
  }));

/**
 * Both lists share the search and paging, and differ in length and in the field names that rowOf
 * gives.
 */
const listing = (
  path: string,
  count: number,
  rowOf: (earning: ReturnType<typeof earnings>[number]) => ReferralEarningRecord,
) =>
  endpoint<EarningsRequest, ListOf<ReferralEarningRecord>>({
    path,
    body: z.strictObject({ page: z.int(), search: z.string() }),
    answer({ account, body }) {
      // The search runs before rowOf, while the name is still under one key for both lists. An
      // account without records gets an empty list, not a refusal.
      const found = earnings(hasRecords(account) ? count : 0).filter(({ name }) => matches(name, body.search));
      return ok(pageOf(found.map(rowOf), body));
    },
  });

export const referrals: Area = {
  endpoints: [
    endpoint<Empty, CommissionAnswer>({
      path: API_URL.AFFILIATION_TOTAL_AMOUNT,
      body: nothing,
      answer: ({ account }) => ok({ amount: commissionOf(account).amount, payoutThreshold: THRESHOLD }),
    }),

    endpoint<Empty, CommissionAnswer>({
      path: API_URL.AFFILIATION_PAYOUT_REQUEST,
      body: nothing,
      answer({ account }) {
        const commission = commissionOf(account);
        // Exactly 50 is enough. After a payout the amount is 0, so a second request is refused
        // here.
        if (commission.amount < THRESHOLD) return refuse('Your commission is below the payout threshold.');
        // Changes the kept object itself, so the total endpoint reports 0 from now on.
        commission.amount = 0;
        return ok(commission, 'Payout requested successfully.');
      },
    }),

    listing(API_URL.AFFILIATION_ORDER_LISTING, 14, ({ id, name, commission, date }) => ({
      ord_id: id,
      readable_order_id: `ORD-${id}`,
      ord_afs_commission: commission,
      ord_date: date,
      ord_usr_name: name,
    })),

    listing(API_URL.AFFILIATION_PRESCRIPTION_ORDER_LISTING, 4, ({ id, name, commission, date }) => ({
      prs_ord_id: id,
      readable_order_id: `RX-${id}`,
      prs_afs_commission: commission,
      readable_date: date,
      prs_ord_prr_name: name,
    })),
  ],
};
