import type { Enquiry } from '@/components/enquiry';
import { type Check, filled, matching } from '@/components/ui';

export const contactChecks: Check<Enquiry>[] = [
  filled('name', 'Please enter your name.'),
  matching('email', 'customEmail', 'Please enter valid email address.'),
  matching('phone', 'phone_no', 'Please enter valid phone no.'),
  filled('message', 'Please enter the message.'),
];
