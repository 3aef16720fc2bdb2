import type { Check } from '@/components/ui';
import { type RuleName, validate } from '@/constants';
import type { ClinicValues } from './clinicValues';

const breaks = (rule: RuleName, text: string) => validate(rule, text) !== null;
const isBadAddressPart = (text: string) => text !== '' && breaks('validBasicText', text);

export const clinicChecks: Check<ClinicValues>[] = [
  { field: 'name', when: ({ name }) => breaks('validNameNumber', name), message: 'Please enter valid name!' },
  { field: 'email', when: ({ email }) => breaks('customEmail', email), message: 'Please enter valid email address!' },
  {
    field: 'contact_no',
    when: ({ contact_no }) => breaks('validPhoneNo', contact_no),
    message: 'Please enter valid contact no!',
  },
  {
    field: 'building_no',
    when: ({ building_no }) => isBadAddressPart(building_no),
    message: 'Please enter valid building no!',
  },
  { field: 'city', when: ({ city }) => isBadAddressPart(city), message: 'Please enter valid city!' },
  { field: 'zipcode', when: ({ zipcode }) => isBadAddressPart(zipcode), message: 'Please enter valid postcode!' },
];
