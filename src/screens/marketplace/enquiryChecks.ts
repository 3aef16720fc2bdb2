import { type Enquiry, wellFormed } from '@/components/enquiry';
import { type Check, filled } from '@/components/ui';
import { type Id, validate } from '@/constants';
import { emailRegex, validNameRegex, validPhoneNoRegex } from '@/constants/validation';

/** Only the name is needed; `own` is checked before the message. */
const quoteChecks = <Values extends Enquiry>(own: Check<Values>): Check<Values>[] => [
  filled('name', 'Please enter your name.'),
  wellFormed('name', validNameRegex, 'Please enter valid name.'),
  wellFormed('email', emailRegex, 'Please enter valid email address.'),
  wellFormed('phone', validPhoneNoRegex, 'Please enter valid phone no.'),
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
  wellFormed('phone', /^.{8,15}$/, 'Please enter valid phone no.'),
  filled('handle', 'Please enter social media handle.'),
  filled('message', 'Please enter additional information.'),
];
