import { ValidationMessage as Message } from './ValidationMessage';

// Letters of every script, with their accents. Phones write a curly apostrophe by themselves.
/** People: "St. John", "O’Neill". Full stops alone are no name. */
const personNameRegex = /^(?![. ]+$)[\p{L}\p{M},. "'’-]+$/u;
/** Businesses and the parts of an address: "3D Skin & Co. (Leeds)", "Flat 2/1". */
const businessTextRegex = /^(?![.&+/()!:@# ]+$)[\p{L}\p{M}\d,. "'’&+/()!:@#–-]+$/u;
const phoneRegex = /^\+?\d{8,15}$/;
const digitsRegex = /^\d+$/;
const instagramNameRegex = /^@?(?=[\w.]{1,30}$)(?!\.)(?!.*\.\.).*[^.]$/;
const strongPasswordRegex = /^(?=.*[a-z])(?=.*[A-Z])(?=.*[@$!%*?&])[a-zA-Z\d@$!%*?&]{8,}$/;
const emailRegex =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/;

/** Without what people write between the digits of a phone number, and the invisible marks that come with a copied one. */
export const withoutSeparators = (phone: string) => phone.replace(/[\s().\p{Pd}\p{Cf}]/gu, '');

export type FieldValue = string | number | null | undefined;
type Constraint = (value: FieldValue) => string | null;

const required =
  (message: string): Constraint =>
  (value) =>
    value == null || String(value).trim() === '' ? message : null;

/** A constraint on the value's text. An absent value passes: that is `required`'s matter. */
const satisfying =
  (passes: (text: string) => boolean, message: string): Constraint =>
  (value) =>
    value == null || passes(String(value)) ? null : message;

const matching = (pattern: RegExp, message: string) => satisfying((text) => pattern.test(text), message);
const atLeast = (length: number, message: string) => satisfying((text) => text.length >= length, message);
const atMost = (length: number, message: string) => satisfying((text) => text.length <= length, message);

const lettersOnly = matching(/^[\p{L}\p{M} ]+$/u, Message.alphabatic);
const noDigits = matching(/^\D+$/, Message.noNumeric);
const isPositiveNumber = (text: string) => /^(?:\d+(?:\.\d*)?|\.\d+)$/.test(text.trim()) && Number(text) > 0;

export const fieldRules = {
  email: [required(Message.emailBlank), matching(emailRegex, Message.emailInvalid)],
  password: [required(Message.pwdBlank), atLeast(6, Message.pwdLenght)],
  name: [required(Message.nameBlank)],
  userName: [required(Message.userNameBlank), atMost(50, Message.userNameLength)],
  firstName: [required(Message.firstNameBlank), lettersOnly, atMost(50, Message.firstNameLength)],
  lastName: [required(Message.lastNameBlank), lettersOnly, atMost(50, Message.lastNameLength)],
  fname: [required(Message.firstNameBlank), noDigits, atMost(50, Message.firstNameLength)],
  lname: [required(Message.lastNameBlank), noDigits, atMost(50, Message.lastNameLength)],
  businessName: [required(Message.businessNameBlank), atMost(50, Message.businessNameLength)],
  phone_no: [required(Message.phoneNoBlank), atLeast(8, Message.phoneNoTooShort), atMost(15, Message.phoneNoTooLong)],
  contact_no: [
    required(Message.contactNoBlank),
    atLeast(8, Message.contactNoTooShort),
    atMost(15, Message.contactNoTooLong),
  ],
  code: [required(Message.codeBlank)],
  bookingStartDate: [required(Message.bookingStartDateBlank)],
  bookingEndDate: [required(Message.bookingEndDateBlank)],
  clientName: [required(Message.bookingClientNameBlank)],
  clientEmail: [required(Message.bookingClientEmailBlank), matching(emailRegex, Message.bookingClientEmailInvalid)],
  clientDob: [required(Message.bookingClientDobBlank)],
  clientAddress: [required(Message.bookingClientAddressBlank)],
  clientPostcode: [required(Message.bookingClientPostcodeBlank)],
  depositPaid: [required(Message.bookingDepositPaidBlank)],
  discount: [required(Message.bookingDiscountBlank)],
  balanceDescription: [required(Message.bookingBalanceBlank)],
  message: [required(Message.messageBlank)],
  address: [required(Message.addressBlank)],
  building_no: [required(Message.buildingNoBlank)],
  street: [required(Message.streetBlank)],
  city: [required(Message.cityBlank)],
  zipcode: [required(Message.zipcodeBlank)],
  price: [required(Message.priceBlank), satisfying(isPositiveNumber, Message.priceGreaterThan0)],
  discountCodeName: [matching(/^[\w-]+$/, Message.discountCodeChars), atMost(20, Message.discountCodeMaxLength)],
  prescriptionFees: [required(Message.prescriptionFeesBlank)],
  location: [required(Message.locationBlank)],
  registrationNo: [required(Message.registrationNoBlank)],
  customEmail: [matching(emailRegex, 'Please enter a valid email address.')],
  validName: [matching(personNameRegex, 'Enter valid name.')],
  validNameNumber: [matching(businessTextRegex, 'Enter valid name.')],
  validBasicText: [matching(businessTextRegex, 'Enter valid text.')],
  validUsername: [matching(instagramNameRegex, 'Enter valid username.')],
  validPhoneNo: [satisfying((text) => phoneRegex.test(withoutSeparators(text)), 'Only valid phone no is allowed.')],
  validDigits: [matching(digitsRegex, 'Only valid digits is allowed.')],
  validPassword: [
    matching(
      strongPasswordRegex,
      'Please enter valid password, it should have minimum eight characters, at least one uppercase letter, one lowercase letter and one special character.',
    ),
  ],
} satisfies Record<string, Constraint[]>;

export type RuleName = keyof typeof fieldRules;

/** The message of the rule's first failing constraint, or null. */
export function validate(rule: RuleName, value: FieldValue): string | null {
  const constraints: Constraint[] = fieldRules[rule] ?? [];
  return constraints.map((constraint) => constraint(value)).find(Boolean) ?? null;
}

/** The message for the confirmation of a new password, or null. The password itself is `validate`'s matter. */
export function PasswordValidate(password: string, confirmPassword: string | null | undefined): string | null {
  if (confirmPassword == null) return Message.confirmPwdBlank;
  return confirmPassword === password ? null : Message.pwdMisMatch;
}

/** Whether a web address stands anywhere in the text. Two characters before the dot decide as well as 256. */
export const isValidUrl = (text: string) => /[-\w@:%.+~#=]{2}\.[a-z]{2,6}\b/.test(text);
