import type { Check } from '@/components/ui';
import type { ApplicationValues } from './applicationValues';

const given = (field: keyof ApplicationValues, message: string): Check<ApplicationValues> => ({
  field,
  when: (values) => !values[field],
  message,
});

export const applicationChecks: Check<ApplicationValues>[] = [
  { when: (values) => !values.business_name_type, message: 'Please select business type.' },
  given('business_name', 'Please enter business name.'),
  given('business_house_no', 'Please enter business location.'),
  given('business_street', 'Please enter business location street.'),
  given('business_city', 'Please enter city.'),
  given('business_postcode', 'Please enter zipcode.'),
  given('merchant_first_name', 'Please enter first name.'),
  given('merchant_last_name', 'Please enter last name.'),
  given('owner_dob', 'Please enter DOB.'),
  given('merchant_email', 'Please enter email.'),
  given('merchant_phone', 'Please enter mobile number.'),
  { when: ({ merchant_phone: { length } }) => length < 8 || length > 15, message: 'Please enter valid phone no.' },
  given('owner_house_no', 'Please enter house number.'),
  given('owner_street', 'Please enter street name.'),
  given('owner_city', 'Please enter city.'),
  given('owner_postcode', 'Please enter postcode.'),
];
