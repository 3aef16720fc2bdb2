import { type Check, filled, matching, type PhoneCountry, phoneCountryOf, phoneCountryOnWire } from '@/components/ui';
import type { UserRecord } from '@/store/accounts/types';

/** What every enquiry holds. A form with more fields adds its own. */
export type Enquiry = { name: string; email: string; phone: string; country: PhoneCountry; message: string };

/** Without a user, the empty form. The name is the first name alone, though its field reads "Full Name". */
export const prefilledEnquiry = (user?: UserRecord | null): Enquiry => ({
  name: user?.usr_fname ?? '',
  email: user?.usr_email ?? '',
  phone: String(user?.usr_phone_no ?? ''),
  country: phoneCountryOf(),
  message: '',
});

export function countryKeys({ country }: Enquiry) {
  const wire = phoneCountryOnWire(country);
  return { phone_no_country: wire.code, user_country_code: wire.country };
}

export function contactKeys(values: Enquiry) {
  const { name, email, phone } = values;
  return { name, email, phone, ...countryKeys(values) };
}

// Each form words its own messages.

export const messageChecks: Check<Enquiry>[] = [
  filled('name', 'Please enter your name.'),
  matching('name', 'validName', 'Please enter valid name!'),
  filled('email', 'Please enter email address.'),
  matching('email', 'customEmail', 'Please enter valid email address.'),
  matching('phone', 'validPhoneNo', 'Please enter valid phone no!'),
  filled('message', 'Please enter the message.'),
];
