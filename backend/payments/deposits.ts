/*
 * Serves the deposits of an account: listing them, mailing a payment link for a new one, resending
 * that link, archiving and restoring, listing payouts, and printing receipts as PDFs. The
 * endpoints work on the deposits that depositsOf holds and build fresh records from them for each
 * answer, so a change made to a deposit shows up in the next list. Amounts stay in pennies until a
 * record is built. A deposit counts as paid once it has paidAt, which decides its status, its
 * payout list and whether it has a receipt.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { penniesOf, twoDecimals } from '@/constants/money';
import { type Id, sameId } from '@/constants/values';
import type {
  ArchiveDepositRequest,
  DepositListAnswer,
  DepositListRequest,
  DirectDepositRecord,
  DirectDepositSubmitRequest,
  PayoutListAnswer,
  PayoutListRequest,
  PayoutRecord,
} from '@/store/payments/types';
import { type Area, endpoint, id, matches, ok, pageOf, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { findOrAddClient } from '../clients/records';
import { pdfOfLines } from '../pdf';
import { findClinic } from '../practice/clinics';
import { addDirectDeposit, type Deposit, depositsOf, DIRECT, IN_FORM, mailPaymentLink } from './book';

const NO_SUCH_DEPOSIT = refuse('Deposit not found.');

/** An amount as the user typed it. */
export const amountText = z.string().refine((text) => penniesOf(text) !== null);

/**
 * A missing time gives an empty text, as for a deposit that is unpaid or has no expiry.
 */
const day = (time?: Dayjs) => time?.format('DD MMM YYYY') ?? '';
/**
 * Adds up pennies and formats the total once at the end. The starting 0 lets an empty list
 * through, where reduce would otherwise throw.
 */
const sum = (amounts: number[]) => twoDecimals(amounts.reduce((all, one) => all + one, 0));
const entityOf = (deposit: Deposit) => (deposit.form ? IN_FORM : DIRECT);
const kindOf = (deposit: Deposit) => (deposit.form ? 'Consent Form' : 'Direct Deposit');
/**
 * The receipt page answers 404 until the deposit is paid, so an unpaid one gets no link. The path
 * is joined on without a slash, so backend.url has to end in one.
 */
const receiptOf = ({ paidAt, token }: Deposit, backend: Backend) => (paidAt ? `${backend.url}receipts/${token}` : '');

/**
 * The id alone does not settle it: the entity type must match too, so the deposit of a consent
 * form is not found when a direct one is asked for.
 */
const findDeposit = (account: Account, depositId: Id, entityType: string) =>
  depositsOf(account).find((it) => sameId(it.id, depositId) && entityOf(it) === entityType);

const activeDeposits = (account: Account, arePaid: boolean) =>
  depositsOf(account).filter((it) => !it.isArchived && !!it.paidAt === arePaid);

/**
 * Works in whole pennies and rounds each fee by itself. For an amount of 10000 the gateway fee is
 * 150 + 20 = 170 and the admin fee 199, which leaves 9631. For an amount of 10 the fees come to
 * 20, more than the amount, so the receivable stops at 0.
 */
function feesOf({ amount }: Deposit) {
  const [gateway, admin] = [Math.round(amount * 0.015) + 20, Math.round(amount * 0.0199)];
  return { gateway, admin, receivable: Math.max(0, amount - gateway - admin) };
}

const recordOf = (deposit: Deposit, backend: Backend): DirectDepositRecord => ({
  dir_dep_id: deposit.id,
  client_name: deposit.client.name,
  clinic_name: deposit.clinicName,
  link_sent_date: day(deposit.sentAt),
  dir_dep_total_amount: twoDecimals(deposit.total),
  dir_dep_deposit_amount: twoDecimals(deposit.amount),
  dir_dep_due_amount: twoDecimals(deposit.due),
  status_string: deposit.paidAt ? 'Paid' : 'Pending',
  list_type: kindOf(deposit),
  entity_type: entityOf(deposit),
  expire_after_date: day(deposit.expiresAt),
  date_paid: day(deposit.paidAt),
  pdf: receiptOf(deposit, backend),
});

/**
 * The pay_id keeps a form's deposit and a direct one with the same id apart: id 7 gives 14 when
 * direct and 15 for a form. An unpaid deposit shows the day its link was sent as its payout date.
 */
const payoutOf = (deposit: Deposit, backend: Backend): PayoutRecord => ({
  pay_id: deposit.id * 2 + (deposit.form ? 1 : 0),
  client_name: deposit.client.name,
  payout_date: day(deposit.paidAt ?? deposit.sentAt),
  type: kindOf(deposit),
  amount: twoDecimals(deposit.amount),
  amount_requested: twoDecimals(deposit.amount),
  stripe_fees: twoDecimals(feesOf(deposit).gateway),
  admin_fees: twoDecimals(feesOf(deposit).admin),
  receive_amount: twoDecimals(feesOf(deposit).receivable),
  expire_after_date: day(deposit.expiresAt),
  entity_type: entityOf(deposit),
  ref_id: deposit.id,
  pdf: receiptOf(deposit, backend),
});

export const deposits: Area = {
  endpoints: [
    endpoint<DepositListRequest, DepositListAnswer>({
      path: API_URL.DIRECT_DEPOSIT_LIST,
      body: z.union([
        z.strictObject({ page: z.number(), status: z.enum(['active', 'archived']), search: z.string() }),
        z.strictObject({ page: z.number(), status: z.literal('active'), client_id: id }),
      ]),
      answer({ account, backend, body: { page, status, search = '', client_id } }) {
        // isArchived may be unset, so it is made a boolean before the comparison, and an unset one
        // counts as active.
        const rows = depositsOf(account)
          .filter((it) => !!it.isArchived === (status === 'archived'))
          .filter((it) => client_id === undefined || sameId(it.client.id, client_id))
          .filter((it) => matches(it.client.name, search))
          .map((it) => recordOf(it, backend));
        // Runs once for paid and once for pending. The totals cover all unarchived deposits of the
        // account, whatever status, client, search or page was asked for, and fees are not taken
        // off.
        const [paid, pending] = [true, false].map((are) => sum(activeDeposits(account, are).map((it) => it.amount)));
        return ok({ ...pageOf(rows, { page }), payouts: { paid, pending } });
      },
    }),

    endpoint<DirectDepositSubmitRequest>({
      path: API_URL.DIRECT_DEPOSIT_SUBMIT,
      body: z.strictObject({
        clinic_id: id,
        client_id: id,
        client_name: z.string().min(1),
        client_email: z.string().min(1),
        total_amount: amountText,
        deposit_amount: amountText,
        due_amount: z.literal('0.00'),
        toggle_finance: z.literal(0),
        expire_after: z.union([id, z.literal('')]),
      }),
      // The Stripe and email checks come before findOrAddClient, which may add a client, so a
      // request refused here leaves nothing behind.
      answer({ account, backend, body }) {
        const { client_name: name, client_email: email, expire_after } = body;
        if (!account.user.linked_stripe_account) return refuse('Please connect your Stripe account first.');
        if (!z.email().safeParse(email).success) return refuse('The client email must be a valid email address.');
        // The deposit is tied to the id that this returns, not to the one in the body, as the
        // client may have just been added.
        const { cl_dt_id } = findOrAddClient(account, body.client_id, { cl_dt_name: name, cl_dt_email: email });
        // Cannot be null here, because the body's amountText has already turned away texts that
        // penniesOf cannot read.
        const amount = penniesOf(body.deposit_amount)!;
        const clinicName = findClinic(account, body.clinic_id)?.cln_name ?? '';
        const terms = { client: { id: cl_dt_id, name, email }, clinicName, total: amount, amount, due: 0 };
        // The value is a number of hours: 48 puts the expiry two days from now. Without a value
        // the deposit has no expiry date.
        const expiresAt = expire_after ? dayjs().add(Number(expire_after), 'hour') : undefined;
        mailPaymentLink(addDirectDeposit(account, terms, expiresAt), backend);
        return ok({}, 'Deposit request sent successfully.');
      },
    }),

    endpoint<{ dir_dep_id: Id; type: 'direct_deposit' }>({
      path: API_URL.RESEND_DIRECT_DEPOSIT_LINK,
      body: z.strictObject({ dir_dep_id: id, type: z.literal('direct_deposit') }),
      answer({ account, backend, body }) {
        const deposit = findDeposit(account, body.dir_dep_id, DIRECT);
        if (!deposit) return NO_SUCH_DEPOSIT;
        // A paid deposit needs no link, so this check has to come before the mail goes out.
        if (deposit.paidAt) return refuse('This deposit has been paid already.');
        mailPaymentLink(deposit, backend);
        return ok({}, 'Link resent successfully.');
      },
    }),

    endpoint<ArchiveDepositRequest>({
      path: API_URL.ARCHIVE_DEPOSIT,
      body: z.strictObject({ elementId: id, is_deleted: z.enum(['', 'active']), entityType: z.string() }),
      answer({ account, body }) {
        const deposit = findDeposit(account, body.elementId, body.entityType || DIRECT);
        if (!deposit) return NO_SUCH_DEPOSIT;
        // The value 'active' brings the deposit back; the other one that the body allows archives
        // it.
        deposit.isArchived = body.is_deleted === '';
        return ok({}, `Deposit ${deposit.isArchived ? 'archived' : 'restored'} successfully.`);
      },
    }),

    endpoint<PayoutListRequest, PayoutListAnswer>({
      path: API_URL.PAYOUT_LIST,
      body: z.strictObject({ page: z.number(), status: z.enum(['pending', 'complete']) }),
      answer({ account, backend, body }) {
        // Here 'complete' means paid and 'pending' unpaid. Archived deposits are in neither list.
        const all = activeDeposits(account, body.status === 'complete');
        const rows = all.map((it) => payoutOf(it, backend));
        // The amount adds up what is left after fees over all rows, not just those on the page
        // returned.
        return ok({ ...pageOf(rows, body), payoutAmount: sum(all.map((it) => feesOf(it).receivable)) });
      },
    }),
  ],

  pages(site, backend) {
    site.get('/receipts/:token', ({ params }, response) => {
      // The path names no account, so the token is looked up among the deposits of all accounts.
      const deposit = backend.accounts.flatMap(depositsOf).find((it) => it.token === params.token);
      if (!deposit?.paidAt) return void response.sendStatus(404);
      const { client, amount, paidAt } = deposit;
      const lines = [`Client: ${client.name}`, `Deposit: £${twoDecimals(amount)}`, `Paid on: ${day(paidAt)}`];
      response.type('pdf').send(pdfOfLines('Receipt', lines));
    });
  },
};
