import type { Enquiry } from '@/components/enquiry';
import { type Check, filled, matching } from '@/components/ui';
import { type Id, validate } from '@/constants';

/** Only the name is needed; `own` is checked before the message. */
const quoteChecks = <Values extends Enquiry>(own: Check<Values>): Check<Values>[] => [
  filled('name', 'Please enter your name.'),
  matching('name', 'validName', 'Please enter valid name.'),
  matching('email', 'customEmail', 'Please enter valid email address.'),
  matching('phone', 'validPhoneNo', 'Please enter valid phone no.'),
  own,
  filled('message', 'Please enter message.'),
];

export const sharpsChecks = quoteChecks<Enquiry & { postcode: string }>(filled('postcode', 'Please enter postcode.'));

export const cpdChecks = quoteChecks<Enquiry & { packageId: Id | null; packageName: string }>({
  field: 'packageId',
  when: ({ packageName }) => !packageName,
  message: 'Please select a package',
});

export const marketingChecks: Check<Enquiry & { handle: string }>[] = [
  filled('name', 'Please enter your name.'),
  filled('email', 'Please enter email address.'),
  { field: 'email', when: ({ email }) => !!validate('email', email), message: 'Please enter valid email address.' },
  matching('phone', 'phone_no', 'Please enter valid phone no.'),
  filled('handle', 'Please enter social media handle.'),
  filled('message', 'Please enter additional information.'),
];
