/*
 * Runs the lists of checks against sound values that are changed in a few fields, and compares the
 * first message that comes out. Rows with two faults show the order within a list. The last test
 * shows that checks tied to a field that is off are left out.
 */
import { runChecks } from '@/components/ui';
import { activeChecks, type ConsentCheck, editChecks, fullChecks, sendChecks, stepChecks } from './consentChecks';
import { type ConsentValues, newValuesOf } from './consentValues';

/**
 * These are all the fields that an `onlyWith` names, so in the table no check is dropped.
 */
const ALL_ON = { dob: true, total_amount: true, user_signature_file: true, client_signature_file: true };
const DEPOSIT = 'The deposit should be not be greater than treatment price!';
const UNSIGNED = 'Please add practitioner signature.';

/**
 * One signature is drawn and the other stored, so both ways of being signed have to pass.
 */
const SOUND: ConsentValues = {
  ...newValuesOf({ clientName: 'Ava Clarke', clientEmail: 'ava@example.com' }),
  formIds: [1],
  clientSignature: { drawn: 'A' },
  practitionerSignature: { stored: 'https://signed' },
};
const lists: Record<string, ConsentCheck[]> = { full: fullChecks, edit: editChecks, send: sendChecks, ...stepChecks };

// The same two faults give different messages by list: with no practitioner signature and a
// deposit of 10 against a price of 9, `full` stops at the signature and `edit` at the deposit. In
// the first row a deposit of 95 passes against a price of 100, because the discount of 10 plays no
// part in that check.
test.each<[string, Partial<ConsentValues>, string | undefined]>([
  ['full', { price: '100', discount: '10', deposit: '95' }, undefined],
  ['full', { date: '01-01-2020', clientName: '' }, 'Please enter valid treatment date.'],
  ['edit', { date: '01-01-2020', clientName: ' ' }, 'Enter valid name.'],
  ['full', { clientDob: '01-01-2999' }, 'Please enter valid DOB!'],
  ['full', { clientEmail: '' }, 'Please enter email.'],
  ['full', { clientEmail: 'ava' }, 'Please enter valid email.'],
  ['full', { clientMobile: '1234567' }, 'Only valid phone no is allowed.'],
  ['full', { practitionerSignature: {}, price: '9', deposit: '10' }, UNSIGNED],
  ['edit', { practitionerSignature: {}, price: '9', deposit: '10' }, DEPOSIT],
  ['edit', { clientSignature: { stored: '' } }, 'Please add client signature.'],
  ['send', { practitionerSignature: {}, formIds: [] }, UNSIGNED],
  ['send', { clientSurname: '' }, 'Please enter last name.'],
  ['send', { clientEmail: '' }, 'Please enter valid email address.'],
  ['send', { isDepositOnline: true, deposit: '0' }, 'Please enter deposit amount.'],
  ['send', { isDepositOnline: true, deposit: '-5' }, 'Deposit amount must be greater than 0.'],
  ['client', { clientName: '' }, 'Please enter your name.'],
  ['client', { clientMobile: '1234567890123456' }, 'Please enter valid phone no.'],
  ['signature', { clientSignature: {} }, undefined],
])('%s with %j says %p', (list, change, message) => {
  expect(runChecks(activeChecks(lists[list], ALL_ON), { ...SOUND, ...change }).first).toBe(message);
});

test('what the customisation hides is not checked', () => {
  // Several faults at once: a birth date in the future, two missing signatures and a deposit that
  // no price is set for. Their checks all have an `onlyWith`, which an empty customisation does
  // not turn on.
  const values = { ...SOUND, clientDob: '01-01-2999', clientSignature: {}, practitionerSignature: {}, deposit: '10' };
  expect(runChecks(activeChecks(fullChecks, {}), values).first).toBeUndefined();
});
