import { runChecks } from '@/components/ui';
import { EMPTY_REQUEST, requestChecks, type RequestKind } from './financeRequest';
import { payLaterStatusOf } from './payLaterStatus';

const TYPED = { ...EMPTY_REQUEST, clientName: 'Ann', clientEmail: 'ann@example.com', clinicId: 1, price: '100' };

test.each<[RequestKind, Partial<typeof EMPTY_REQUEST>, string | undefined]>([
  ['link', {}, undefined],
  ['link', { clientEmail: 'ann@', clinicId: null }, 'Please enter valid email'],
  ['link', { clinicId: null, price: '' }, 'Please select clinic'],
  ['link', { price: '1,00,0' }, 'Please enter amount'],
  ['link', { price: '12a' }, 'Please enter amount'],
  ['link', { price: '0.00' }, 'Please enter amount'],
  ['direct', { clientName: '' }, 'Please select client'],
  ['direct', { clientId: 1, price: '0' }, 'Please select treatments'],
  ['direct', { clientId: 1, treatmentIds: [2] }, undefined],
])('a %s request with %j gives %s', (kind, change, message) => {
  expect(runChecks(requestChecks(kind), { ...TYPED, ...change }).first).toBe(message);
});

test.each([
  ['0', 'notSetUp'],
  ['2', 'approved'],
  [3, 'pending'],
  ['', 'pending'],
  [undefined, 'pending'],
])('the pay-later status %j is %s', (usr_ridi8ru_status, status) => {
  expect(payLaterStatusOf({ usr_ridi8ru_status })).toBe(status);
});
