import { type Check, rule } from '@/components/ui';
import { pennies, penniesOf } from '@/constants';
import type { TreatmentSaveRequest } from '@/store/practice/types';
import type { TreatmentValues } from './treatmentValues';

export const fieldChecks: Check<TreatmentValues>[] = [
  rule('name', 'name'),
  { field: 'price', when: ({ price }) => penniesOf(price) === null, message: 'Price must be atleast 0' },
  {
    field: 'deposit',
    when: ({ deposit }) => deposit.trim() !== '' && penniesOf(deposit) === null,
    message: 'Deposit must be at least 0',
  },
  {
    field: 'deposit',
    when: ({ deposit, price }) => pennies(deposit) > pennies(price),
    message: 'Deposit must be less than or equal to price',
  },
  { field: 'description', when: ({ description }) => description === '', message: 'Please enter description!' },
];

/** On what is about to be sent. */
export const choiceChecks = (
  { elementId, time_required, consent_forms, cln_id }: TreatmentSaveRequest,
  isPartner: boolean,
): Check<TreatmentValues>[] => [
  { field: 'time', when: () => time_required === '', message: 'Please select treatment time first.' },
  {
    field: 'templateIds',
    when: () => !isPartner && consent_forms.length === 0,
    message: 'Please select treatment consent forms first.',
  },
  {
    field: elementId ? 'clinicId' : 'clinicIds',
    when: () => Array.isArray(cln_id) && cln_id.length === 0,
    message: 'Please select treatment clinic first.',
  },
];
