import dayjs from 'dayjs';
import { MEDICAL_FORM, type Patient } from '@/components/prescriptions';
import { runChecks } from '@/components/ui';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import { newRequest, requestChecks, requestOf, type RequestValues, valuesOfRequest } from './requestValues';

const line = { product: { id: 7, title: 'Toxin' }, quantity: 2 };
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

test.each<[Partial<Patient>, RegExp | undefined, Partial<RequestValues>?]>([
  [{ clientEmail: '' }, /select a prescriber/, { selectedPrescriber: undefined, selectedPharmacy: [] }],
  [{ clientEmail: '' }, /select a pharmacy/, { selectedPharmacy: [] }],
  [{ clientFirstName: ' ' }, /first name/],
  [{ clientSurname: 'R2' }, /surname/],
  [{ clientEmail: 'ann@' }, /email/],
  [{ clientMobile: '7700900x' }, /phone/],
  [{ clientDob: '31-02-1990' }, /valid client dob/],
  [{ clientDob: eighteenIn(2) }, /under 18/],
  [{ clientDob: eighteenIn(0) }, undefined],
  [{ clientCity: '', clientPostcode: '' }, /city/],
  [{}, /at least 1 product/, { selectedProductsList: [] }],
  [{}, /less than 1/, { selectedProductsList: [line, { ...line, quantity: 0 }] }],
  [{ forwardedIds: [3] }, /signature/],
  [{ forwardedIds: [3], signature: { drawn: 'png' } }, undefined],
  [{ forwardedIds: [3, MEDICAL_FORM] }, undefined],
  [{ uploads: Array(4).fill({ mcf_id: 1, prescription_media: 'a.pdf' }) }, /maximum upto 3/],
])('check %# gives %p', (entered, message, choice = {}) => {
  const { first } = runChecks(requestChecks, { ...VALID, ...choice, patient: { ...VALID.patient, ...entered } });
  expect(first).toEqual(message && expect.stringMatching(message));
});

test('a stored name is sent again as it is spelt', () => {
  expect([VALID.patient.clientFirstName, requestOf(VALID)['client-name']]).toEqual(['Ann', 'Ann McDonald de la Cruz']);
});
