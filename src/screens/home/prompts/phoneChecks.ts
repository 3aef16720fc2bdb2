import { type Check, type PhoneCountry, phoneNumberOf } from '@/components/ui';
import { validate } from '@/constants';

type PhoneValues = { phone_no: string; country: PhoneCountry };

const BRITISH_LENGTH = 11;

const isBritish = ({ country }: PhoneValues) => country.countryCode === 'GB';

export const phoneChecks: Check<PhoneValues>[] = [
  {
    field: 'phone_no',
    when: (values) =>
      !!validate('validPhoneNo', values.phone_no) || (isBritish(values) && values.phone_no.length !== BRITISH_LENGTH),
    message: 'Please enter valid phone no!',
  },
];

/** The number has a usual length for its country, so the keyboard can make way for the button. */
export const looksComplete = (values: PhoneValues) =>
  (isBritish(values) ? [BRITISH_LENGTH] : [10, 15]).includes(
    phoneNumberOf(values.phone_no, values.country).number.length,
  );
