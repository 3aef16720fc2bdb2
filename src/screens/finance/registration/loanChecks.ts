import { onlineChecks } from '@/components/finance/onlineChecks';
import { type Check, filled, isSigned, isSlotFilled, matching } from '@/components/ui';
import type { RuleName } from '@/constants';
import type { LoanText } from '@/store/finance/types';
import type { LoanValues } from './loanValues';

type LoanCheck = Check<LoanValues>;

const required = (field: LoanText, rule: RuleName, ifEmpty: string, ifInvalid: string): LoanCheck[] => [
  filled(field, ifEmpty),
  matching(field, rule, ifInvalid),
];

const document = (field: 'certificate' | 'insurance' | 'identity', message: string): LoanCheck => ({
  field,
  when: (values) => !isSlotFilled(values[field]),
  message,
});

// prettier-ignore
export const loanChecks: LoanCheck[] = [
  ...required('legal_business_name', 'validNameNumber', 'Please enter legal business name', 'Please enter valid legal business name!'),
  ...required('email', 'customEmail', 'Please enter email', 'Please enter valid email'),
  ...required('phone_no', 'validPhoneNo', 'Please enter phone', 'Please enter valid phone!'),
  ...required('business_owner_name', 'validName', 'Please enter business owner name', 'Please enter valid business owner name!'),
  ...required('business_name', 'validNameNumber', 'Please enter business name', 'Please enter valid business name!'),
  ...required('house_no', 'validBasicText', 'Please enter house no', 'Please enter valid house no!'),
  ...required('street_name', 'validBasicText', 'Please enter street name', 'Please enter valid street name!'),
  ...required('city', 'validBasicText', 'Please enter city', 'Please enter valid city!'),
  ...required('zipcode', 'validBasicText', 'Please enter postcode', 'Please enter valid postcode!'),
  ...required('bank_name', 'validBasicText', 'Please enter business bank name', 'Please enter valid bank name!'),
  ...required('bank_account_number', 'validDigits', 'Please enter business account number', 'Please enter valid account number!'),
  ...required('bank_sort_code', 'validDigits', 'Please enter business sort code', 'Please enter valid sort code!'),
  { field: 'bank_sort_code', when: (it) => it.bank_sort_code.length !== 6, message: 'Sort code has to be 6 digits number.' },
  ...required('directors_name', 'validName', 'Please enter directors full name', 'Please enter valid director name.'),
  ...required('business_address', 'validBasicText', 'Please enter businesss address', 'Please enter valid business address!'),
  ...onlineChecks,
  filled('statusId', 'Please select business status'),
  document('certificate', 'Please select training certificate'),
  document('insurance', 'Please select insurance document'),
  document('identity', 'Please select proof of id'),
  { field: 'signature', when: (it) => !isSigned(it.signature), message: 'Signature is required!' },
];
