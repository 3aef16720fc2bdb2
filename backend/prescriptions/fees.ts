/*
 * Reports the fees of a prescriber by month, lists the payments one by one and marks a payment as
 * refunded. The three answers start from the same selection of the user's prescriptions, so a
 * refund can not reach a prescription outside it. A refund only sets a flag on the record: the
 * monthly sums leave such a fee out, while the list of payments still shows it, marked as
 * refunded.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { twoDecimals } from '@/constants/money';
import type { ListOf } from '@/services/envelope';
import type { UserRecord } from '@/store/accounts/types';
import type { FeesRequest, PaidPrescriptionFeeRecord, PrescriptionFeeRecord } from '@/store/prescriptions/types';
import { type Area, endpoint, ok, pageOf, refuse } from '../area';
import type { Backend } from '../Backend';
import { readableDay } from '../prescribers/network';
import { isAnswered, isPrescriberOf, owesFee, type Prescription, prescriptionsSeenBy } from './records';
import { partyName, readableIdOf } from './views';

/** The share of a fee that the prescriber keeps. */
const SHARE = 0.9;

/**
 * Seeing a prescription is not enough, since the user must also be its prescriber.
 */
const prescribedBy = (backend: Backend, user: UserRecord) =>
  prescriptionsSeenBy(backend, user).filter((it) => isPrescriberOf(it, user) && !isAnswered(it));

/**
 * Expects the month as year and month, like 2024-03, and picks by the start of the date, which is
 * therefore kept year first.
 */
function monthOf(month: string, prescriptions: Prescription[]): PrescriptionFeeRecord {
  const all = prescriptions.filter(({ date }) => date.startsWith(month));
  // A refunded fee is no longer claimed, but its prescription still counts among those requested.
  const claimed = all.filter((it) => it.feePaidOn && !it.isFeeRefunded);
  // Claimed fees of 20 and 30 earn 18 and 27, which is 45 for the month. The sum starts at 0, so a
  // month without claimed fees needs no special case.
  return {
    month,
    label: dayjs(month).format('MMMM YYYY'),
    totalEarningExCommision: twoDecimals(claimed.reduce((sum, it) => sum + it.fee * SHARE, 0)),
    prescriptionsRequested: all.length,
    prescriptionApproved: all.filter((it) => it.isWritten).length,
    prescriptionRejected: all.filter((it) => it.status === 'rejected').length,
    prescriptionUnclaimed: all.filter(owesFee).length,
    prescriptionClaimed: claimed.length,
  };
}

/**
 * The prescription with id 7 gets ps_7. The refund finds its payment by building this text again,
 * so both sides must use this function.
 */
const referenceOf = ({ id }: Prescription) => `ps_${id}`;

/**
 * Call this only for a paid prescription, as the date is taken to be there. The amount is the full
 * fee and not the prescriber's share: a fee of 20 shows as 20 here and adds 18 to the month.
 */
const paymentOf = (it: Prescription, backend: Backend): PaidPrescriptionFeeRecord => ({
  trans_id: 9000 + it.id,
  trans_ref_id: referenceOf(it),
  readable_date: readableDay(it.feePaidOn!),
  trans_amount: twoDecimals(it.fee),
  practitioner_name: partyName(backend, it.requesterId),
  prescription_id: readableIdOf(it),
  trans_pay_mode: 'ryft',
  is_refunded: it.isFeeRefunded ? 1 : 0,
});

export const fees: Area = {
  endpoints: [
    endpoint<FeesRequest, { elements?: PrescriptionFeeRecord[] }>({
      path: API_URL.PRESCRIPTION_FEES,
      body: z.strictObject({ year: z.number().min(2000).optional(), action: z.literal('export').optional() }),
      // Without a year the current one is meant. The export uses the same months as the list.
      answer({ account: { user }, body: { year = dayjs().year(), action }, backend }) {
        const ofYear = prescribedBy(backend, user).filter(({ date }) => date.startsWith(String(year)));
        // 2024-03-15 is cut to 2024-03 and the set drops repeats. Sorting as text is also sorting
        // by time in this form, and reversing puts the newest first. A month without prescriptions
        // does not appear.
        const months = [...new Set(ofYear.map(({ date }) => date.slice(0, 7)))].sort().reverse();
        const elements = months.map((month) => monthOf(month, ofYear));
        // The plain list ends here. The export below goes out by mail, and its answer has no
        // elements.
        if (!action) return ok({ elements });

        const text = elements.map((it) => `${it.label}: £${it.totalEarningExCommision}`).join(', ');
        backend.mails.push({ to: user.usr_email, subject: `Your prescription fees of ${year}`, text });
        return ok({}, 'The export has been sent to your email address.');
      },
    }),

    endpoint<{ page: number }, ListOf<PaidPrescriptionFeeRecord>>({
      path: API_URL.PAID_PRESCRIPTION_FEES_LIST,
      body: z.strictObject({ page: z.number().min(1) }),
      answer({ account: { user }, body, backend }) {
        // Refunded fees stay in, because only the day of payment is tested.
        const paid = prescribedBy(backend, user).filter((it) => it.feePaidOn);
        // Newest first, compared as text. The filter above made a new array, so sorting in place
        // leaves the source in its order.
        paid.sort((a, b) => b.feePaidOn!.localeCompare(a.feePaidOn!));
        const payments = paid.map((it) => paymentOf(it, backend));
        return ok(pageOf(payments, body));
      },
    }),

    endpoint({
      path: API_URL.REFUND_PRESCRIPTION_FEES,
      body: z.strictObject({ elementId: z.string() }),
      answer({ account: { user }, body, backend }) {
        // The reference has to match in full, and an unpaid prescription is passed over even when
        // its reference matches.
        const it = prescribedBy(backend, user).find((paid) => paid.feePaidOn && referenceOf(paid) === body.elementId);
        // An unknown reference and a second refund get the same refusal.
        if (!it || it.isFeeRefunded) return refuse('This fee can not be refunded.');
        it.isFeeRefunded = true;
        return ok({ element: paymentOf(it, backend) }, 'Fee refunded successfully.');
      },
    }),
  ],
};
