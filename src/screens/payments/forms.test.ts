import { runChecks } from '@/components/ui';
import { depositChecks, NEW_DEPOSIT } from './deposits/depositForm';
import { codeChecks, type CodeValues, NEW_CODE } from './discountCodes/discountCodeForm';
import { newSubscription, subscriptionChecks } from './subscriptions/subscriptionForm';

const CLIENT = { clientName: 'Ava Clarke', clientEmail: 'ava' };
const NO_AMOUNTS = ['abc', '1.5.0', '1e3', '-5', 'Infinity'];

test.each<[object, string?]>([
  [{}],
  [{ clientName: '', clientEmail: '', deposit: '' }, 'Please enter your name.'],
  [{ clientEmail: ' ', deposit: '' }, 'Please enter email.'],
  [{ deposit: '' }, 'Please enter deposit amount.'],
  ...[...NO_AMOUNTS, '0', '0.001'].map((deposit): [object, string] => [
    { deposit },
    'Deposit amount must be greater than 0.',
  ]),
])('a deposit request with %j', (change, message = undefined) => {
  expect(runChecks(depositChecks, { ...NEW_DEPOSIT, ...CLIENT, deposit: '0.5', ...change }).first).toBe(message);
});

test.each<[object, string?]>([
  [{}],
  [{ clientId: 0, clientName: '' }, 'Please select the client to create subscription for!'],
  [{ clientName: '', clientEmail: '' }, 'Please enter client name!'],
  [{ clientEmail: '', name: '' }, 'Please enter client email!'],
  [{ name: '', price: '' }, 'Please enter subscription name!'],
  ...[...NO_AMOUNTS, '', '0'].map((price): [object, string] => [{ price }, 'Please enter subscription amount!']),
  [{ interval: 0 }, 'Please select the interval of the subscription!'],
])('a subscription with %j', (change, message = undefined) => {
  const values = { ...newSubscription(2), ...CLIENT, name: 'Club', price: '65.5', interval: 'week', ...change };
  expect(runChecks(subscriptionChecks, values).first).toBe(message);
});

test.each<[Partial<CodeValues>, string?]>([
  [{ codeName: 'a-_9'.repeat(5), codeUnit: '100' }],
  [{ codeUnit: '0' }],
  [{ codeType: 'fixed', codeUnit: '150' }],
  [{ codeName: '', codeUnit: '150' }, 'Please enter the discount code!'],
  [{ codeType: null, codeUnit: '' }, 'Please select discount code type!'],
  ...[...NO_AMOUNTS, ''].map((codeUnit): [object, string] => [{ codeUnit }, 'Please enter amount/percentage!']),
  [{ codeName: 'two words', codeUnit: '100.01' }, 'Please enter percentage less then 100!'],
  [{ codeName: 'two words' }, 'Special characters or space are not allowed in the name!'],
  [{ codeName: 'a'.repeat(21) }, 'Please enter code name less than 20 characters long.'],
])('a discount code with %j', (change, message = undefined) => {
  expect(runChecks(codeChecks, { ...NEW_CODE, codeName: 'SPRING', codeUnit: '5', ...change }).first).toBe(message);
});
