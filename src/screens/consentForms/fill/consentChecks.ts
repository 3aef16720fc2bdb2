// The checks of each form, in their order. Only the first that fails is shown.
import { DEPOSIT_TOO_HIGH } from '@/components/treatments/amounts';
import { type Check, isSigned, rule } from '@/components/ui';
import { dobValidation, isOldDate, pennies, type RuleName } from '@/constants';
import type { FieldsData } from '@/store/practice/fieldsData';
import type { ConsentValues } from './consentValues';

/** With `onlyWith`, a check runs only while the customisation has that field on. */
export type ConsentCheck = Check<ConsentValues> & { onlyWith?: string };

/**
 * Keeps the order of the list, on which the message shown depends. A field that `fieldsData` lacks
 * counts as off.
 */
export const activeChecks = (checks: ConsentCheck[], fieldsData: FieldsData) =>
  checks.filter(({ onlyWith }) => !onlyWith || fieldsData[onlyWith]);

type TextField = 'clientName' | 'clientFirstName' | 'clientSurname' | 'clientEmail' | 'clientMobile';

/**
 * The text is trimmed first, so a name made of blanks counts as missing.
 */
const given = (field: TextField, message: string): ConsentCheck => ({
  field,
  when: (it) => !it[field].trim(),
  message,
});
/**
 * The message comes after the spread, so it replaces the one that `rule` brings along.
 */
const valid = (field: TextField, name: RuleName, message: string): ConsentCheck => ({ ...rule(field, name), message });
/**
 * Makes a field optional: the inner check is asked only once there is text. Blanks count as text
 * here, unlike in `given`.
 */
const unlessEmpty = (field: TextField, check: ConsentCheck): ConsentCheck => ({
  ...check,
  when: (it) => !!it[field] && check.when(it),
});

const form: ConsentCheck = { field: 'formIds', when: (it) => !it.formIds.length, message: 'Please select form.' };
const date: ConsentCheck = {
  field: 'date',
  // Only new and sent forms ask this. `editChecks` leaves it out, since the treatment date of a
  // stored form may well have passed.
  when: (it) => isOldDate(it.date),
  message: 'Please enter valid treatment date.',
};

/**
 * For new and edited pages alike. `given` stands before the format check of the same field, so an
 * empty email is reported as missing and not as invalid.
 */
const client: ConsentCheck[] = [
  given('clientName', 'Enter valid name.'),
  rule('clientName', 'validName'),
  {
    field: 'clientDob',
    onlyWith: 'dob',
    // An empty birth date passes, and only one that was entered is validated.
    when: (it) => !!it.clientDob && !!dobValidation(it.clientDob),
    message: 'Please enter valid DOB!',
  },
  given('clientEmail', 'Please enter email.'),
  valid('clientEmail', 'customEmail', 'Please enter valid email.'),
  unlessEmpty('clientMobile', rule('clientMobile', 'validPhoneNo')),
];

const practitionerSigned: ConsentCheck = {
  field: 'practitionerSignature',
  onlyWith: 'user_signature_file',
  // A stored signature counts too, so an edited form need not be signed again.
  when: (it) => !isSigned(it.practitionerSignature),
  message: 'Please add practitioner signature.',
};

const clientSigned: ConsentCheck = {
  field: 'clientSignature',
  onlyWith: 'client_signature_file',
  when: (it) => !isSigned(it.clientSignature),
  message: 'Please add client signature.',
};

const deposit: ConsentCheck = {
  field: 'deposit',
  onlyWith: 'total_amount',
  // Compares in pennies because the amounts are held as text, and as text '95' would come after
  // '100'. A deposit equal to the price passes, and the discount is not considered.
  when: (it) => pennies(it.deposit) > pennies(it.price),
  message: DEPOSIT_TOO_HIGH,
};

/**
 * The signatures come before the deposit here, so a form that lacks both a signature and a sound
 * deposit reports the signature.
 */
export const fullChecks = [form, date, ...client, practitionerSigned, clientSigned, deposit];

/**
 * Has no date check, and the deposit goes before the signatures.
 */
export const editChecks = [form, ...client, deposit, practitionerSigned, clientSigned];

/**
 * Starts with the practitioner's signature and does not ask for that of the client. An empty email
 * is caught by the format check alone.
 */
export const sendChecks: ConsentCheck[] = [
  practitionerSigned,
  form,
  date,
  given('clientFirstName', 'Please enter first name.'),
  valid('clientFirstName', 'validName', 'Please enter valid first name.'),
  given('clientSurname', 'Please enter last name.'),
  valid('clientSurname', 'validName', 'Please enter valid last name.'),
  valid('clientEmail', 'customEmail', 'Please enter valid email address.'),
  {
    field: 'deposit',
    // Not tied to `total_amount`, so an online deposit is required even while that field is off.
    // An amount of 0 stops here, and -5 goes on to the next check.
    when: (it) => it.isDepositOnline && pennies(it.deposit) === 0,
    message: 'Please enter deposit amount.',
  },
  {
    field: 'deposit',
    when: (it) => it.isDepositOnline && pennies(it.deposit) < 0,
    message: 'Deposit amount must be greater than 0.',
  },
  deposit,
];

/**
 * The lists for the parts of the wizard. They use other rules for email and phone than the page
 * does, and a missing client signature does not stop the signature part.
 */
export const stepChecks = {
  forms: [form],
  client: [
    given('clientName', 'Please enter your name.'),
    given('clientEmail', 'Please enter email.'),
    valid('clientEmail', 'email', 'Please enter valid email.'),
    unlessEmpty('clientMobile', valid('clientMobile', 'phone_no', 'Please enter valid phone no.')),
  ],
  signature: [practitionerSigned],
  treatment: [deposit],
};
