import { messageChecks } from '@/components/enquiry/enquiry';
import { type Check, runChecks } from '@/components/ui/form/checks';
import { cpdChecks, marketingChecks, sharpsChecks } from './enquiryChecks';
import { emptyQuote, quoteChecks, quoteRequestOf } from './insurance/quote';

const EMPTY = { ...emptyQuote(), postcode: '', packageId: null, packageName: '', handle: '' };
type Values = typeof EMPTY;
type Step = [message: string, mend: Partial<Values>];

const NO_NAME: Step = ['Please enter your name.', { name: 'Jo 2', phone: '1234567' }];
const NO_EMAIL: Step = ['Please enter email address.', { email: 'jo@' }];
const BAD_EMAIL: Step = ['Please enter valid email address.', { email: 'jo@example.com' }];
const QUOTE_START: Step[] = [
  NO_NAME,
  ['Please enter valid name.', { name: 'Jo', email: 'jo@' }],
  ['Please enter valid email address.', { email: '' }],
  ['Please enter valid phone no.', { phone: '' }],
];

// Each form is filled in from empty, mending one complaint after the other.
test.each<[string, Check<Values>[], Step[]]>([
  [
    'insurance',
    quoteChecks,
    [
      ['Please enter title.', { title: 'Dr 2' }],
      ['Please enter valid title!', { title: 'Dr.' }],
      NO_NAME,
      ['Please enter valid name!', { name: 'Jo' }],
      NO_EMAIL,
      BAD_EMAIL,
      ['Please enter valid phone no!', { phone: '' }],
      ['Please enter the profession.', { profession: 'Nurse_RGN' }],
      ['Please enter valid profession!', { profession: 'Nurse (RGN)' }],
    ],
  ],
  [
    'course and lender',
    messageChecks,
    [
      NO_NAME,
      ['Please enter valid name!', { name: 'Jo' }],
      NO_EMAIL,
      BAD_EMAIL,
      ['Please enter valid phone no!', { phone: '12345678' }],
      ['Please enter the message.', { message: ' ' }],
    ],
  ],
  [
    'sharps',
    sharpsChecks,
    [...QUOTE_START, ['Please enter postcode.', { postcode: 'M1' }], ['Please enter message.', { message: 'Hi' }]],
  ],
  [
    'CPD',
    cpdChecks,
    [
      ...QUOTE_START,
      ['Please select a package', { packageName: 'Ethics' }],
      ['Please enter message.', { message: 'Hi' }],
    ],
  ],
  [
    'marketing',
    marketingChecks,
    [
      NO_NAME,
      NO_EMAIL,
      BAD_EMAIL,
      ['Please enter valid phone no.', { phone: '1'.repeat(16) }],
      ['Please enter valid phone no.', { phone: '1'.repeat(15) }],
      ['Please enter social media handle.', { handle: '@jo' }],
      ['Please enter additional information.', { message: 'Hi' }],
    ],
  ],
])('the %s form complains in order, in its own words', (_form, checks, steps) => {
  let values = EMPTY;
  for (const [message, mend] of steps) {
    expect(runChecks(checks, values).first).toBe(message);
    values = { ...values, ...mend };
  }
  expect(runChecks(checks, values).first).toBeUndefined();
});

test('unanswered insurance questions go out as -1, as empty lists, and without a time', () => {
  const body = JSON.parse(JSON.stringify(quoteRequestOf(EMPTY, 7)));
  expect(body).toMatchObject({
    operate_clinic: -1,
    completed_training: -1,
    interested_policies: [],
    callback_days: [],
  });
  expect(body).not.toHaveProperty('callback_time');
});
