/*
 * Tests the checks of the registration screens by playing a user who mends one message at a time.
 * Each walk begins with incomplete values, expects a certain message first, applies the change
 * that answers it and goes on until no message is left. This pins the order of the checks as well
 * as their rules, so moving a check in a list breaks a walk. Shared steps cover the person and the
 * occupation, and a finished walk returns valid values for variations.
 */
import { type Check, runChecks } from '@/components/ui';
import { reverseDate } from '@/constants';
import { blankValues, type Values } from '../profile/values';
import { basicChecks, onePageChecks } from './applicationChecks';
import { type Finance, financeChecks, NO_FINANCE } from './onePage';

/** The message that shows, and the change with which the user answers it. */
type Step<Held> = [message: string, change: Partial<Held>];

/**
 * Each change should cure the message beside it, and it may deliberately bring on the next one:
 * the first name 'N0ah' is present but not valid, so the following step expects the message about
 * validity.
 */
function walk<Held>(checks: Check<Held>[], start: Held, steps: Step<Held>[]) {
  // Changes go into copies, so the start and the shared step lists can serve several walks.
  let values = start;
  for (const [message, change] of steps) {
    expect(runChecks(checks, values).first).toBe(message);
    values = { ...values, ...change };
  }
  // With an empty list of steps this is the whole test: the starting values must pass as they are.
  expect(runChecks(checks, values).first).toBeUndefined();
  return values;
}

/**
 * The first ten characters of the ISO text are the date in UTC, year first; reversing it gives the
 * day-first order of the other dates here.
 */
const TODAY = reverseDate(new Date().toISOString().slice(0, 10));
/**
 * A file just chosen on the device, in contrast to a stored document, which has a url.
 */
const PICKED = { picked: { uri: 'file:///a.pdf', name: 'a.pdf', type: 'application/pdf' } };
/**
 * The flag turns on the training and insurance checks that depend on it, so the walks meet them.
 */
const START: Values = { ...blankValues(), showNonPrescirberFields: true };

/**
 * The boundary for the phone number lies between seven digits, refused, and eight, accepted. The
 * date of birth ends as today: enough to count as selected, and left for the basic view to refuse.
 */
const PERSON: Step<Values>[] = [
  ['Please select title.', { namePrefix: 'sir' }],
  ['Please enter first name.', { firstName: 'N0ah' }],
  ['Please enter valid first name.', { firstName: 'Noah' }],
  ['Please enter last name.', { lastName: 'F1nch' }],
  ['Please enter valid last name.', { lastName: "St. O'Finch" }],
  ['Please enter email.', { email: 'noah@example' }],
  ['Please enter valid email.', { email: 'noah@example.com' }],
  ['Please enter mobile no.', { mobileNo: '1234567' }],
  ['Please enter valid mobile no.', { mobileNo: '12345678' }],
  ['Please select DOB.', { dob: TODAY }],
];

/**
 * A PIN that expires today is still accepted, while one from 2020 is not.
 */
const OCCUPATION: Step<Values>[] = [
  ['Please select occupation.', { occupation: '1' }],
  ['Please enter registration no.', { registrationNo: 'R1' }],
  ['Please enter PIN expiry.', { pinExpiry: '01-01-2020' }],
  ['Please enter valid PIN expiry, it can not be past date.', { pinExpiry: TODAY }],
  ['Please enter address.', { address_full: 'Somewhere' }],
];

// Without a text rule on the address, a single space passes as a city. A business name of 51
// characters is too long, and a stored document with a url is enough as photo ID.
test('the basic view', () => {
  // The two insurance dates show what that check covers: 31-02-2030 does not exist and is refused,
  // while 01-01-2020 is a real day and passes although it is past.
  const valid = walk(basicChecks, START, [
    ...PERSON,
    ['Please enter valid DOB.', { dob: '14-03-1988' }],
    ...OCCUPATION,
    ['Please enter house no.', { house_no: '1/2' }],
    ['Please enter street name.', { street_name: 'St. Anne' }],
    ['Please enter city.', { city: ' ' }],
    ['Please enter county.', { county: 'Kent' }],
    ['Please enter postcode.', { postcode: 'W1' }],
    ['Please enter business name.', { businessName: 'x'.repeat(51) }],
    ['Please enter valid business name.', { businessName: 'Studio 9' }],
    ['Please select Photo ID Driving Licence or passport.', { idDocument: { url: 'https://example.com/id.pdf' } }],
    ['Please enter training provider.', { trainingProvider: 'Academy' }],
    ['Please enter insurance company.', { insuranceCompany: 'Mutual' }],
    ['Please enter insurance expiration date.', { insuranceExpiry: '31-02-2030' }],
    ['Please enter valid insurance expiration date.', { insuranceExpiry: '01-01-2020' }],
    ['Please select insurance document.', { insuranceDocument: PICKED }],
    ['Please select training certificate.', { trainingCerti: PICKED }],
  ]);

  // With the flag off, neither the training provider nor its certificate is required.
  walk(basicChecks, { ...valid, showNonPrescirberFields: false, trainingProvider: null, trainingCerti: {} }, []);
  // The occupation 'other' needs no PIN, so even an expiry in 2020 raises no message.
  walk(basicChecks, { ...valid, occupation: 'other', registrationNo: '', pinExpiry: '01-01-2020' }, []);
});

// Differs from the basic view in several ways: today's date of birth is not refused, address parts
// must pass a text rule, and the documents are asked for before the training details.
test('the pharmacy part of the one page', () => {
  // The fee begins at -1 so that its check has something to refuse; 0 is accepted, so a free
  // prescription is possible. The code '7' is too short, and '0712' shows that a leading zero
  // counts as a digit.
  const valid = walk<Values>(onePageChecks, { ...START, prescriptionFees: '-1' }, [
    ...PERSON,
    ...OCCUPATION,
    ['Please enter house no.', { house_no: '1=2' }],
    ['Please enter valid house no.', { house_no: '1/2' }],
    ['Please enter street name.', { street_name: '<St>' }],
    ['Please enter valid street name.', { street_name: 'St. Anne' }],
    ['Please enter city.', { city: '?' }],
    ['Please enter valid city.', { city: 'Bath' }],
    ['Please enter county.', { county: '?' }],
    ['Please enter valid county.', { county: 'Kent' }],
    ['Please enter postcode.', { postcode: '<1>' }],
    ['Please enter valid postcode.', { postcode: 'W1' }],
    ['Please enter business name.', { businessName: 'Studio_9' }],
    ['Please enter valid business name.', { businessName: 'Studio 9' }],
    ['Please select insurance document.', { insuranceDocument: PICKED }],
    ['Please select Photo ID Driving Licence or passport.', { idDocument: PICKED }],
    ['Please select training certificate.', { trainingCerti: PICKED }],
    ['Please enter training provider.', { trainingProvider: 'Academy' }],
    ['Please enter insurance company.', { insuranceCompany: 'Mutual' }],
    ['Please enter insurance expiration date.', { insuranceExpiry: '01-01-2020' }],
    ['Please enter display name.', { displayName: 'Dr Finch' }],
    ['Please select prescriptions provider.', { prescribe_for_type: 2 }],
    ['Please add prescription fees.', { prescriptionFees: '' }],
    ['Please add prescription fees.', { prescriptionFees: '0' }],
    ['Prescription PIN is required!', { newCode: '7' }],
    ['Verification code should be exactly 4 digits long.', { newCode: '0712' }],
    ["Please agree to all the pharmacies' terms and conditions before continuing.", { agreesToTerms: true }],
  ]);

  // Turning off prescribeForOthers lifts the questions about prescribing, so a prescribe_for_type
  // of 0, which was refused in the walk above, passes.
  walk(onePageChecks, { ...valid, prescribeForOthers: false, displayName: '', prescribe_for_type: 0, newCode: '' }, []);
});

// The online fields start with malformed text so that their checks come up in the walk.
test('the pay-later part of the one page', () => {
  // Sort codes meet two rules in turn: '12-34' fails for its hyphen, '12345' has digits alone but
  // is one short, and '123456' passes. The account number '12 34' fails for its space.
  const valid = walk<Finance>(
    financeChecks,
    { ...NO_FINANCE, website: 'x', facebook_url: 'x', instagram_url: 'noah finch', twitter_url: 'x' },
    [
      ['Please enter legal business name.', { legalName: 'Studio_9' }],
      ['Please enter valid legal business name.', { legalName: 'Studio 9 & Co. Ltd' }],
      ['Please enter business owner name.', { ownerName: 'N0ah' }],
      ['Please enter valid business owner name.', { ownerName: 'Noah' }],
      ['Please enter business bank name.', { bank_name: '<B>' }],
      ['Please enter valid business bank name.', { bank_name: 'Bank 24' }],
      ['Please enter business account number.', { bank_account_number: '12 34' }],
      ['Please enter valid business account number.', { bank_account_number: '1234' }],
      ['Please enter business sort code.', { bank_sort_code: '12-34' }],
      ['Please enter valid business sort code.', { bank_sort_code: '12345' }],
      ['Sort code has to be 6 digits number.', { bank_sort_code: '123456' }],
      ['Please enter director name.', { directorName: 'N0ah' }],
      ['Please enter valid director name.', { directorName: 'Noah' }],
      ['Please enter business address.', { businessAddress: '=1 Lane' }],
      ['Please enter valid business address.', { businessAddress: 'Flat 1/2, 12 High St.' }],
      ['Please enter valid website', { website: 'example.com' }],
      ['Please enter valid facebook page', { facebook_url: 'example.com/noah' }],
      ['Please enter valid instagram username', { instagram_url: 'noah.finch' }],
      ['Please enter valid twitter page', { twitter_url: 'example.com/noah' }],
      ['Please select business status.', { businessStatus: 1 }],
      ['Please enter your contract signature.', { signature: { drawn: 'iVBOR' } }],
    ],
  );

  // The replaced online values must raise no message in an application that is otherwise valid.
  walk(financeChecks, { ...valid, website: '', facebook_url: '', instagram_url: '', twitter_url: '' }, []);
});
