/*
 * Lists what the card reader form demands before it can be sent, in the order of its fields. The
 * first check that fails supplies the message, so moving an entry changes what the user is told
 * first.
 */
import { type Check, filled } from '@/components/ui';
import type { ApplicationValues } from './applicationValues';

export const applicationChecks: Check<ApplicationValues>[] = [
  {
    field: 'business_name_type',
    when: (values) => !values.business_name_type,
    message: 'Please select business type.',
  },
  filled('business_name', 'Please enter business name.'),
  filled('business_house_no', 'Please enter business location.'),
  filled('business_street', 'Please enter business location street.'),
  filled('business_city', 'Please enter city.'),
  filled('business_postcode', 'Please enter zipcode.'),
  filled('merchant_first_name', 'Please enter first name.'),
  filled('merchant_last_name', 'Please enter last name.'),
  filled('owner_dob', 'Please enter DOB.'),
  filled('merchant_email', 'Please enter email.'),
  filled('merchant_phone', 'Please enter mobile number.'),
  {
    field: 'merchant_phone',
    // Counts characters, including spaces, and accepts 8 to 15 of them. It comes after the check
    // for an empty number, which therefore gets its own message.
    when: ({ merchant_phone: { length } }) => length < 8 || length > 15,
    message: 'Please enter valid phone no.',
  },
  filled('owner_house_no', 'Please enter house number.'),
  filled('owner_street', 'Please enter street name.'),
  filled('owner_city', 'Please enter city.'),
  filled('owner_postcode', 'Please enter postcode.'),
];
