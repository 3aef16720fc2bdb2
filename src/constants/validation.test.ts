/*
 * Pins the form rules, the password confirmation, the web address check and the date helpers to
 * sample values and exact messages. The clock is faked only within the last block, so the test for
 * stalling patterns measures real time.
 */
import { clientDobAgeValidation, dobValidation, isOldDate, isValidDate, storedDay } from './dates';
import { fieldRules, isValidUrl, PasswordValidate, type RuleName, validate } from './validation';

// The order of a rule's constraints decides the message: an empty `fname` fails `noDigits` as
// well, but `required` comes first. `customEmail` has no `required`, so null passes, while an
// empty text meets the pattern and fails. A name without a rule has no constraints and refuses
// nothing.
test.each<[RuleName, string | null, string | null]>([
  ['fname', '', 'First Name is required'],
  ['fname', '  ', 'First Name is required'],
  ['fname', 'Ann3', 'Digits are not allowed!'],
  ['fname', 'é'.repeat(50), null],
  ['fname', 'a'.repeat(51), 'First Name entered is too long'],
  ['firstName', 'Anne-Marie', 'Only enter alphabetic characters'],
  ['phone_no', '1234567', 'Minimum 8 digit'],
  ['phone_no', '1'.repeat(16), 'Maximum 15 digit'],
  ['password', '12345', 'Password lenght must be 6 characters'],
  ['discountCodeName', 'a'.repeat(21), 'Please enter code name less than 20 characters long.'],
  ['customEmail', '', 'Please enter a valid email address.'],
  ['customEmail', null, null],
  ['clientEmail', 'a@b', 'Email is invaid'],
  ['unknown' as RuleName, '', null],
])('%s of %j gives %j', (rule, value, message) => expect(validate(rule, value)).toBe(message));

// Many refused values miss by one thing: "Abcdef!" has seven characters, "Abcdefg#" a sign outside
// the permitted set, and "1234 567" only seven digits once its space is gone.
test.each<[RuleName, string[], string[]]>([
  ['email', ['"a b"@[10.0.0.1]', 'a.b@c.co.uk'], ['a@b.c0', 'a..b@c.de', ' a@b.de']],
  ['customEmail', ['a+b@c.business', "o'neill@skin.clinic"], ['a@b.c', 'a@b.de ']],
  [
    'validName',
    ["Anne-Marie O'Neil", 'Siân O’Neill', 'Zoe\u0308', 'Łukasz', '王芳', 'सीता', 'St. John'],
    ['Ann3', 'Ann_', '😀', '.'],
  ],
  ['firstName', ['Siân Zoë'], ['O’Neill', 'Ann3']],
  ['validNameNumber', ['Smith & Co Ltd', 'Nair Clinic Ltd.', '3D Skin'], ['A_B', '&', '<b>']],
  ['validBasicText', ['Café 12', '12 High St.', 'Flat 2/1'], ['1=1', '.', '12;']],
  [
    'validPhoneNo',
    ['07700 900 123', '(0113) 496-0000', '+44 7700 900123'],
    ['1234 567', '07700 900 x', '1'.repeat(16)],
  ],
  [
    'validUsername',
    ['@ella.shaw1', 'drella', '_ella_'],
    ['ab..cdef', '.abcdefg', 'abcdefg.', 'ella shaw', 'a@b', 'a'.repeat(31)],
  ],
  ['validPassword', ['Abcdefg!'], ['Abcdefgh', 'abcdefg!', 'Abcdef!', 'Abc defg!', 'Abcdefg#']],
  ['price', ['0.5', '12', '.5'], ['0', '-1', '12abc', '1e3', '0x10', 'Infinity']],
])('%s accepts %j and refuses %j', (rule, good, bad) => {
  // The filter keeps the order, so the result equals `good` only if every good value passes and no
  // bad one does.
  expect([...good, ...bad].filter((value) => validate(rule, value) === null)).toEqual(good);
});

test('a confirmation must equal the password', () => {
  expect([PasswordValidate('a', 'a'), PasswordValidate('a', ''), PasswordValidate('a', null)]).toEqual([
    null,
    'Password mismatch',
    'Confirm Password is required',
  ]);
});

test('a web address is found anywhere in a text, at every call', () => {
  // "ab.com" stands here twice on purpose: a pattern with the `g` flag would remember its position
  // after the first `test` and miss the second.
  const good = ['ab.com', 'ab.com', 'see https://ab.co.uk/x now'];
  expect([...good, 'a.com', 'https://a.com', 'AB.COM', 'ab.com1'].filter(isValidUrl)).toEqual(good);
});

test('no pattern stalls on long input', () => {
  const started = Date.now();
  // Each text repeats a piece 100,000 times and then ends in a way that spoils a match, which
  // drives a badly nested pattern through a huge number of splits.
  for (const text of ['a', 'a.', 'a@', '"@', '1', 'a-'].map((piece) => `${piece.repeat(100_000)}\n!`)) {
    // Taking the names from the table itself covers a new rule without a change here.
    for (const rule of Object.keys(fieldRules)) validate(rule as RuleName, text);
    isValidUrl(text);
  }
  // The limit is for all texts and rules together.
  expect(Date.now() - started).toBeLessThan(5000);
});

// The tests run in British time.
test.each([
  ['2024-07-01', '01-07-2024'],
  ['2024-06-30T23:00:00.000Z', '01-07-2024'],
  ['2024-06-30 23:30:00+0000', '01-07-2024'],
  ['2024-07-01T00:00:00+05:00', '01-07-2024'],
  ['2024-06-30 23:30:00', '30-06-2024'],
  ['2024-07-01T00:00:00.000Z', '01-07-2024'],
  ['05-07-2024', '05-07-2024'],
  ['21 May 1990', '21-05-1990'],
  ['0000-00-00', ''],
  ['31-02-2024', ''],
  ['N/A', ''],
  [null, ''],
])('the stored date %p is the day %p', (stored, day) => expect(storedDay(stored)).toBe(day));

describe('at 00:30 on 15 June 2026 in London, when it is still the 14th in UTC', () => {
  // `dayjs()` reads the faked `Date`, so "today" stays the same whenever the tests run.
  beforeAll(() => jest.useFakeTimers({ now: new Date('2026-06-14T23:30:00Z') }));
  afterAll(() => jest.useRealTimers());

  test.each([
    ['29-02-2024', true, true],
    ['29-02-2023', false, false],
    ['31-04-2024', false, false],
    ['05-03-24', false, false],
    ['Invalid Date', false, false],
    ['', false, false],
    ['13-06-2026', true, true],
    ['14-06-2026', true, true],
    ['15-06-2026', true, false],
  ])('%j is valid: %s, and old: %s', (text, isValid, isOld) => {
    // `dobValidation` gives an empty message exactly when the day is old, hence `isOld` is
    // expected twice. Today itself is valid but not old.
    expect([isValidDate(text), isOldDate(text), dobValidation(text) === '']).toEqual([isValid, isOld, isOld]);
  });

  test('age counts in local time', () => {
    // Someone born on 15-06-2008 turns 18 on this very day, and someone born a day later is still
    // 17. The arrow function matters: passed directly to `map`, the check would take the index for
    // its `minimumAge`.
    expect(['15-06-2008', '16-06-2008', '31-02-2000', ''].map((text) => clientDobAgeValidation(text))).toEqual([
      true,
      false,
      false,
      true,
    ]);
  });
});
