import { runChecks } from '@/components/ui';
import { clinicChecks } from './clinicChecks';
import { clinicValuesOf, NEW_CLINIC } from './clinicValues';

const valid = clinicValuesOf({ ...NEW_CLINIC, name: "St Anne's", email: 'anne@example.com', contact_no: '12345678' });

test.each([
  [{}, undefined],
  [{ contact_no: '1'.repeat(15), building_no: '1/2', city: 'St. Ives', zipcode: 'ST1 1AA' }, undefined],
  [{ name: '', email: '', contact_no: '' }, 'Please enter valid name!'],
  [{ name: '  ' }, 'Please enter valid name!'],
  [{ name: 'Studio_9' }, 'Please enter valid name!'],
  [{ email: 'anne@example', contact_no: '' }, 'Please enter valid email address!'],
  [{ contact_no: '1234567' }, 'Please enter valid contact no!'],
  [{ contact_no: '12345678x', building_no: '1=2' }, 'Please enter valid contact no!'],
  [{ building_no: '1=2', city: 'Ives;' }, 'Please enter valid building no!'],
  [{ city: 'Ives;', zipcode: '<1>' }, 'Please enter valid city!'],
  [{ zipcode: '<1>' }, 'Please enter valid postcode!'],
])('a clinic with %j', (change, first) => {
  expect(runChecks(clinicChecks, { ...valid, ...change }).first).toBe(first);
});
