import { runChecks } from '@/components/ui';
import { fieldChecks } from './treatmentChecks';
import { treatmentValuesOf } from './treatmentValues';

const BAD_PRICE = 'Price must be atleast 0';
const BAD_DEPOSIT = 'Deposit must be at least 0';

const valid = treatmentValuesOf({ name: 'Peel', description: 'A light peel', price: 90 });

test.each([
  [{ price: '0' }, {}],
  [{ deposit: '' }, {}],
  [{ deposit: '90.00' }, {}],
  [{ price: '100', deposit: '25' }, {}],
  [{ deposit: '90.01' }, { deposit: 'Deposit must be less than or equal to price' }],
  [
    { price: '-1', deposit: '-1' },
    { price: BAD_PRICE, deposit: BAD_DEPOSIT },
  ],
  [
    { price: '9o', deposit: '1.5.0' },
    { price: BAD_PRICE, deposit: BAD_DEPOSIT },
  ],
  [
    { name: ' ', price: '', description: '' },
    { name: 'Name is required', price: BAD_PRICE, description: 'Please enter description!' },
  ],
])('a treatment with %j', (change, errors) => {
  expect(runChecks(fieldChecks, { ...valid, ...change }).errors).toEqual(errors);
});
