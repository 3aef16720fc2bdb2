import { type Enquiry, wellFormed } from '@/components/enquiry';
import { type Check, filled } from '@/components/ui';

/** Narrower than the app's other rules: no plus sign, and a last part of two or three characters. */
const EMAIL = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/;

export const contactChecks: Check<Enquiry>[] = [
  filled('name', 'Please enter your name.'),
  wellFormed('email', EMAIL, 'Please enter valid email address.'),
  wellFormed('phone', /^.{8,15}$/, 'Please enter valid phone no.'),
  filled('message', 'Please enter the message.'),
];
