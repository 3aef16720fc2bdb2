// The checks that several forms of the profile have. Each form lists them in its own order.
import { needsPin } from '@/components/prescribers/needsPin';
import { type Check, type FieldOf, filled, isSlotFilled, matching, type SlotContent } from '@/components/ui';
import { isOldDate, penniesOf, type RuleName } from '@/constants';
import { CODE_LENGTH, codeToSend, type Values } from './values';

export type ProfileCheck = Check<Values>;

export const IN_BANNER = { banner: 'Validation' };

/** "Please enter city.", and then "Please enter valid city.". */
export const entered = <Held = Values>(field: NoInfer<keyof Held>, noun: string, rule?: RuleName): Check<Held>[] => [
  filled<Held>(field, `Please enter ${noun}.`),
  ...(rule ? [matching<Held>(field, rule, `Please enter valid ${noun}.`)] : []),
];

export const onlyIf = (applies: (values: Values) => boolean, checks: ProfileCheck[]): ProfileCheck[] =>
  checks.map((check) => ({ ...check, when: (values) => applies(values) && check.when(values) }));

export const hasPin = ({ occupation }: Values) => needsPin(occupation);

export const pinExpiryGiven: ProfileCheck = filled('pinExpiry', 'Please enter PIN expiry.');

export const pinNotExpired: ProfileCheck = {
  field: 'pinExpiry',
  when: ({ pinExpiry }) => isOldDate(pinExpiry),
  message: 'Please enter valid PIN expiry, it can not be past date.',
};

const PART_OF_PENNY = /\.\d{2,}[1-9]/;

/** A fee of 0 passes. */
export const feeGiven = (message: string): ProfileCheck => ({
  field: 'prescriptionFees',
  when: ({ prescriptionFees: fee }) => penniesOf(fee) === null || PART_OF_PENNY.test(fee ?? ''),
  message,
});

export const codeGiven: ProfileCheck[] = [
  {
    field: 'newCode',
    when: ({ newCode }) => newCode !== '' && newCode.length !== CODE_LENGTH,
    message: 'Verification code should be exactly 4 digits long.',
  },
  { field: 'newCode', when: (values) => !codeToSend(values), message: 'Prescription PIN is required!' },
];

export const trainingAndInsuranceGiven = [
  ...entered('trainingProvider', 'training provider'),
  ...entered('insuranceCompany', 'insurance company'),
  ...entered('insuranceExpiry', 'insurance expiration date'),
];

const documentGiven = (field: FieldOf<Values, SlotContent>, name: string): ProfileCheck => ({
  field,
  when: (values) => !isSlotFilled(values[field]),
  message: `Please select ${name}.`,
});

export const insuranceDocumentGiven = documentGiven('insuranceDocument', 'insurance document');
export const idDocumentGiven = documentGiven('idDocument', 'Photo ID Driving Licence or passport');
export const trainingCertiGiven = documentGiven('trainingCerti', 'training certificate');
