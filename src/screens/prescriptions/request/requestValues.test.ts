import dayjs from 'dayjs';
import { MEDICAL_FORM } from '@/components/prescriptions';
import { runChecks } from '@/components/ui';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import { type Choice, NO_CHOICE } from './cascade';
import { requestChecks, requestOf, type RequestValues, valuesOf } from './requestValues';

const line = { product: { id: 7, title: 'Toxin' }, quantity: 2, direction: '' };
const prescriber = { id: 301, prescriber_id: 7002 } as ConnectRequestRecord;
const choiceWith = (change: Partial<Choice>) => ({
  choice: { ...NO_CHOICE, prescriber, chosen: [{ id: 1, title: 'Meridian' }], lines: [line], ...change },
});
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
const VALID = { ...valuesOf(stored, 5), ...choiceWith({}) };
const eighteenIn = (days: number) => dayjs().subtract(18, 'year').add(days, 'day').format('DD-MM-YYYY');

test.each<[Partial<RequestValues>, RegExp | undefined]>([
  [{ ...choiceWith({ prescriber: undefined, chosen: [] }), clientEmail: '' }, /select a prescriber/],
  [{ ...choiceWith({ chosen: [] }), clientEmail: '' }, /select a pharmacy/],
  [{ clientFirstName: ' ' }, /first name/],
  [{ clientSurname: 'R2' }, /surname/],
  [{ clientEmail: 'ann@' }, /email/],
  [{ clientMobile: '+447700900' }, /phone/],
  [{ clientDob: '31-02-1990' }, /valid client dob/],
  [{ clientDob: eighteenIn(2) }, /under 18/],
  [{ clientDob: eighteenIn(0) }, undefined],
  [{ clientCity: '', clientPostcode: '' }, /city/],
  [choiceWith({ lines: [] }), /at least 1 product/],
  [choiceWith({ lines: [line, { ...line, quantity: 0 }] }), /less than 1/],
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
