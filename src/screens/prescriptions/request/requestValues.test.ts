import dayjs from 'dayjs';
import { MEDICAL_FORM } from '@/components/prescriptions';
import { runChecks } from '@/components/ui';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import { newRequest, requestChecks, requestOf, type RequestValues, valuesOfRequest } from './requestValues';

const line = { product: { id: 7, title: 'Toxin' }, quantity: 2, direction: '' };
const prescriber = { id: 301, prescriber_id: 7002 } as ConnectRequestRecord;
const CHOICE = { selectedPrescriber: prescriber, selectedPharmacy: [{ id: 1, title: 'Meridian' }] };
const stored = {
  id: 5,
  client_name: ' Ann McDonald de la Cruz ',
  client_email: 'ann@example.com',
  client_phone_no: '07700900123',
  client_dob: '01-02-1990',
  client_house_no: '1',
  client_street_name: 'High Street',
  client_city: 'Leeds',
  client_postcode: 'LS1 5AT',
};
const VALID = {
  ...newRequest({ prescriptionId: 5 }),
  ...valuesOfRequest(stored),
  ...CHOICE,
  selectedProductsList: [line],
};
const eighteenIn = (days: number) => dayjs().subtract(18, 'year').add(days, 'day').format('DD-MM-YYYY');

test.each<[Partial<RequestValues>, RegExp | undefined]>([
  [{ selectedPrescriber: undefined, selectedPharmacy: [], clientEmail: '' }, /select a prescriber/],
  [{ selectedPharmacy: [], clientEmail: '' }, /select a pharmacy/],
  [{ clientFirstName: ' ' }, /first name/],
  [{ clientSurname: 'R2' }, /surname/],
  [{ clientEmail: 'ann@' }, /email/],
  [{ clientMobile: '7700900x' }, /phone/],
  [{ clientDob: '31-02-1990' }, /valid client dob/],
  [{ clientDob: eighteenIn(2) }, /under 18/],
  [{ clientDob: eighteenIn(0) }, undefined],
  [{ clientCity: '', clientPostcode: '' }, /city/],
  [{ selectedProductsList: [] }, /at least 1 product/],
  [{ selectedProductsList: [line, { ...line, quantity: 0 }] }, /less than 1/],
  [{ forwardedIds: [3] }, /signature/],
  [{ forwardedIds: [3], signature: { drawn: 'png' } }, undefined],
  [{ forwardedIds: [3, MEDICAL_FORM] }, undefined],
])('check %# gives %p', (change, message) => {
  const { first } = runChecks(requestChecks, { ...VALID, ...change });
  expect(first).toEqual(message && expect.stringMatching(message));
});

test('a stored name is sent again as it is spelt', () => {
  expect([VALID.clientFirstName, requestOf(VALID)['client-name']]).toEqual(['Ann', 'Ann McDonald de la Cruz']);
});
