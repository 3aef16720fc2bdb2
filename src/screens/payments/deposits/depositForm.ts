import type { ClientForm } from '@/components/clients/sameClient';
import type { Check } from '@/components/ui';
import { type Id, penniesOf } from '@/constants';
import type { DirectDepositSubmitRequest } from '@/store/payments/types';

export const NEW_DEPOSIT = {
  isExisting: true,
  clientId: 0 as Id,
  clientName: '',
  clientEmail: '',
  namedClient: undefined as ClientForm['namedClient'],
  clinicId: null as Id | null,
  deposit: '',
  expiry: null as Id | null,
};

type Values = typeof NEW_DEPOSIT;

export const depositChecks: Check<Values>[] = [
  { field: 'clientName', when: (it) => !it.clientName.trim(), message: 'Please enter your name.' },
  { field: 'clientEmail', when: (it) => !it.clientEmail.trim(), message: 'Please enter email.' },
  { field: 'deposit', when: (it) => !it.deposit.trim(), message: 'Please enter deposit amount.' },
  { field: 'deposit', when: (it) => !penniesOf(it.deposit), message: 'Deposit amount must be greater than 0.' },
];

/** The total of a direct deposit is the deposit, so nothing is left to pay. */
export const depositRequestOf = (values: Values): DirectDepositSubmitRequest => ({
  clinic_id: values.clinicId ?? 0,
  client_id: values.clientId,
  client_name: values.clientName,
  client_email: values.clientEmail,
  total_amount: values.deposit,
  deposit_amount: values.deposit,
  due_amount: '0.00',
  toggle_finance: 0,
  expire_after: values.expiry ?? '',
});
