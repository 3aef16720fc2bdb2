// The deposits of each account: those asked for directly, and those inside filled forms.
import { randomUUID } from 'node:crypto';
import dayjs, { type Dayjs } from 'dayjs';
import { penniesOf, twoDecimals } from '@/constants/money';
import type { Id } from '@/constants/values';
import { perAccount } from '../area';
import type { Account, Backend } from '../Backend';
import { clientsOf } from '../clients/records';
import { filledFormsOf, type StoredForm } from '../consentForms/records';
import { paymentLink } from '../paymentPage';
import { practiceOf } from '../practice/clinicSeed';
import { hasRecords } from '../seed';

export const DIRECT = 'direct-deposits';
export const IN_FORM = 'consent-form-records';

type Terms = {
  client: { id: Id; name: string; email: string };
  clinicName: string;
  /** In pennies. */
  total: number;
  amount: number;
  due: number;
};

export type Deposit = Terms & {
  id: number;
  /** The form that holds it; none for a direct deposit. */
  form?: StoredForm;
  /** The secret in the address of its receipt. */
  token: string;
  sentAt: Dayjs;
  expiresAt?: Dayjs;
  paidAt?: Dayjs;
  isArchived?: boolean;
  /** Its one payment page, so that a link sent twice is paid once. */
  link?: string;
};

const newDeposit = (id: number, terms: Terms, sentAt = dayjs()): Deposit => ({
  ...terms,
  id,
  token: randomUUID(),
  sentAt,
});

/** Oldest first. Every third is unpaid. */
function seedDeposits(account: Account) {
  const { clinics } = practiceOf(account);
  return clientsOf(account)
    .clients.slice(0, 14)
    .reverse()
    .map(({ cl_dt_id, cl_dt_name, cl_dt_email }, index): Deposit => {
      const amount = [2500, 5000, 4000, 7550][index % 4];
      const client = { id: cl_dt_id, name: cl_dt_name ?? '', email: cl_dt_email ?? '' };
      const clinicName = clinics.at(index % 2)?.cln_name ?? '';
      const sentAt = dayjs().subtract(14 - index, 'day');
      return {
        ...newDeposit(501 + index, { client, clinicName, total: amount, amount, due: 0 }, sentAt),
        expiresAt: sentAt.add(30, 'day'),
        paidAt: index % 3 === 1 ? undefined : sentAt.add(3, 'hour'),
      };
    });
}

const bookOf = perAccount((account) => ({
  direct: hasRecords(account) ? seedDeposits(account) : [],
  inForms: new WeakMap<StoredForm, Deposit>(),
}));

/** It follows the form, whose amounts may be edited. */
function depositIn(account: Account, form: StoredForm) {
  const { inForms } = bookOf(account);
  const { fields } = form;
  const terms = {
    client: { id: fields.client_id, name: fields.client_name, email: fields.client_email },
    clinicName: fields.clinic_name,
    total: penniesOf(fields.total_amount) ?? 0,
    amount: penniesOf(fields.deposit_amount) ?? 0,
    due: penniesOf(fields.due_amount) ?? 0,
  };
  const deposit = inForms.get(form) ?? { ...newDeposit(form.id, terms), form };
  if (deposit.amount !== terms.amount) deposit.link = undefined;
  if (fields.deposit_status === 'paid') deposit.paidAt ??= dayjs();
  inForms.set(form, Object.assign(deposit, terms));
  return deposit;
}

const hasDeposit = ({ fields, status }: StoredForm) =>
  status !== 'draft' && Number(fields.deposit_amount) > 0 && !!fields.online_deposit;

/** Newest first. */
export function depositsOf(account: Account) {
  const inForms = filledFormsOf(account)
    .forms.filter(hasDeposit)
    .map((form) => depositIn(account, form));
  return [...bookOf(account).direct, ...inForms].sort((a, b) => a.sentAt.diff(b.sentAt)).reverse();
}

export function addDirectDeposit(account: Account, terms: Terms, expiresAt?: Dayjs) {
  const { direct } = bookOf(account);
  const deposit = { ...newDeposit(501 + direct.length, terms), expiresAt };
  direct.push(deposit);
  return deposit;
}

export function mailPaymentLink(deposit: Deposit, backend: Backend) {
  const amount = `£${twoDecimals(deposit.amount)}`;
  deposit.link ??= paymentLink(backend, {
    title: `Deposit for ${deposit.client.name}`,
    amount,
    onPaid() {
      deposit.paidAt = dayjs();
      if (deposit.form) deposit.form.fields.deposit_status = 'paid';
    },
  });
  backend.mails.push({
    to: deposit.client.email,
    subject: 'Please pay your deposit',
    text: `Dear ${deposit.client.name}, your deposit of ${amount} can be paid at ${deposit.link}`,
  });
}

/**
 * Puts the deposit of a form, such as a booking's, into the book and mails its link. Does nothing where none is due, or
 * where the practitioner collects it.
 */
export function askFormDeposit(account: Account, form: StoredForm, backend: Backend, expireDays?: number) {
  if (!hasDeposit(form) || form.fields.deposit_status === 'paid') return;
  form.fields.deposit_status = 'pending';
  const deposit = depositIn(account, form);
  if (expireDays) deposit.expiresAt = dayjs().add(expireDays, 'day');
  mailPaymentLink(deposit, backend);
}
