import type { Check } from '@/components/ui';
import { type RuleName, validate } from '@/constants';
import type { AddressType } from '@/store/checkout/addressTypes';
import type { AddressValues } from './addressValues';

type Field = Exclude<keyof AddressValues, 'country'>;

const PARTS: [field: Field, rule: RuleName, verb: string, noun: string][] = [
  ['name', 'validNameNumber', 'enter', 'address name'],
  ['house', 'validBasicText', 'enter', 'house no'],
  ['street', 'validBasicText', 'enter', 'street name'],
  ['city', 'validBasicText', 'enter', 'address city'],
  ['county', 'validBasicText', 'select', 'address state'],
  ['postcode', 'validBasicText', 'enter', 'address post code'],
  ['phone', 'validPhoneNo', 'enter', 'address phone no'],
];

const textOf = (values: AddressValues, field: Field) =>
  field === 'county' ? (values.county?.title ?? '') : values[field];

/** `valid` is the word that tells a malformed text from a missing one. */
const checksOf = (type: AddressType, valid: string): Check<AddressValues>[] =>
  PARTS.flatMap(([field, rule, verb, noun]): Check<AddressValues>[] => [
    { field, when: (values) => textOf(values, field).trim() === '', message: `Please ${verb} ${type} ${noun}` },
    {
      field,
      when: (values) => validate(rule, textOf(values, field)) !== null,
      message: `Please ${verb} ${valid}${type} ${noun}`,
    },
  ]);

/** The sheet speaks of the billing address, whichever it is opened for. */
export const sheetChecks = checksOf('billing', '');
export const billingChecks = checksOf('billing', 'valid ');
export const shippingChecks = checksOf('shipping', 'valid ');
