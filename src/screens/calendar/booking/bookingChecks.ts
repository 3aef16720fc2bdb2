import { DEPOSIT_TOO_HIGH, duePennies } from '@/components/treatments/amounts';
import { type Check, isSigned } from '@/components/ui';
import { pennies, validate } from '@/constants';
import { colorCheck } from '../editor/entryValues';
import type { BookingValues } from './bookingValues';

const signatureCheck: Check<BookingValues> = {
  marks: 'signature',
  when: ({ signature }) => !isSigned(signature),
  message: 'Please add your signature before submitting the form!',
};

/** In this order; only the first that fails is told. */
export const bookingChecks: Check<BookingValues>[] = [
  { field: 'clinicId', when: ({ clinicId }) => !clinicId, message: 'Please select clinic' },
  { field: 'treatmentIds', when: ({ treatmentIds }) => !treatmentIds.length, message: 'Please select treatment' },
  {
    field: 'clientName',
    when: ({ clientName }) => !clientName.trim() || !!validate('validName', clientName),
    message: 'Please enter valid client name',
  },
  {
    field: 'clientEmail',
    when: ({ clientEmail }) => !clientEmail.trim() || !!validate('customEmail', clientEmail),
    message: 'Please enter valid email',
  },
  {
    field: 'clientMobile',
    when: ({ clientMobile }) => !!clientMobile && !!validate('validPhoneNo', clientMobile),
    message: 'Please enter valid phone no.',
  },
  { field: 'templateIds', when: ({ templateIds }) => !templateIds.length, message: 'Please select consent form' },
  {
    marks: 'deposit',
    when: ({ collectsDeposit, deposit }) => collectsDeposit && pennies(deposit) < 100,
    message: 'The deposit should be of at least 1!',
  },
  { marks: 'deposit', when: (values) => duePennies(values) < 0, message: DEPOSIT_TOO_HIGH },
  signatureCheck,
  colorCheck,
];

/** Those of "Confirm Booking", under the signature. */
export const confirmChecks = [signatureCheck, ...bookingChecks];
