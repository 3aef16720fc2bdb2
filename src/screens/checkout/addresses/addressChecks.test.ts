import { runChecks } from '@/components/ui';
import { billingChecks, sheetChecks, shippingChecks } from './addressChecks';
import type { AddressValues } from './addressValues';

const county = (title: string) => ({ id: 'K', value: 'K', label: title, title });

const GOOD: AddressValues = {
  name: 'Clinic',
  house: '12',
  street: 'Harley Street',
  city: 'London',
  county: county('Kent'),
  postcode: 'W1G 9PF',
  phone: '12345678',
  country: { callingCode: '+44', countryCode: 'GB' },
};

test.each<[Partial<AddressValues>, string | undefined, string | undefined]>([
  [{}, undefined, undefined],
  [{ name: '', phone: '' }, 'Please enter billing address name', 'Please enter billing address name'],
  [{ name: 'Nair & Co. 2', house: '1/2', city: 'St. Ives', county: county('Co. Down') }, undefined, undefined],
  [{ name: 'A_B' }, 'Please enter billing address name', 'Please enter valid billing address name'],
  [{ house: '1=2' }, 'Please enter billing house no', 'Please enter valid billing house no'],
  [{ street: ' ' }, 'Please enter billing street name', 'Please enter billing street name'],
  [{ city: '<Ives>' }, 'Please enter billing address city', 'Please enter valid billing address city'],
  [{ county: null }, 'Please select billing address state', 'Please select billing address state'],
  [{ county: county('Down;') }, 'Please select billing address state', 'Please select valid billing address state'],
  [{ postcode: '' }, 'Please enter billing address post code', 'Please enter billing address post code'],
  [{ phone: '1234567' }, 'Please enter billing address phone no', 'Please enter valid billing address phone no'],
])('%j', (change, inSheet, onPage) => {
  const told = [sheetChecks, billingChecks, shippingChecks].map(
    (checks) => runChecks(checks, { ...GOOD, ...change }).first,
  );
  expect(told).toEqual([inSheet, onPage, onPage?.replace('billing', 'shipping')]);
});
