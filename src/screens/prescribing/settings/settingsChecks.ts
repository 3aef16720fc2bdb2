import { filled, rule } from '@/components/ui';
import { ValidationMessage } from '@/constants';
import {
  codeGiven,
  entered,
  feeGiven,
  hasPin,
  idDocumentGiven,
  IN_BANNER,
  insuranceDocumentGiven,
  onlyIf,
  pinExpiryGiven,
  pinNotExpired,
  type ProfileCheck,
  trainingAndInsuranceGiven,
  trainingCertiGiven,
} from '../profile/checks';
import type { ProfileForm } from '../profile/values';

/** In the order in which they run; see `passesSettings`. */
export type SettingsChecks = Record<'underFields' | 'basics' | 'code' | 'credentials' | 'holiday', ProfileCheck[]>;

const feeChecks = [rule('prescriptionFees', 'prescriptionFees'), feeGiven(ValidationMessage.notAnAmount)];

const addressAndOccupationGiven: ProfileCheck[] = [
  ...entered('house_no', 'house no'),
  ...entered('street_name', 'street name'),
  ...entered('postcode', 'postcode'),
  filled('occupation', 'Please select your occupation.'),
];

export const prescriberChecks: SettingsChecks = {
  underFields: [...feeChecks, rule('registrationNo', 'registrationNo')],
  basics: [...entered('displayName', 'display name'), ...addressAndOccupationGiven],
  code: codeGiven,
  credentials: [pinExpiryGiven, pinNotExpired],
  holiday: onlyIf(
    (values) => !!values.prescriberHolidayStartDate,
    [
      filled('prescriberHolidayEndDate', 'Please enter holiday end date!'),
      filled('prescriberHolidayMessage', 'Please enter holiday message!'),
    ],
  ),
};

export const practitionerChecks = (alsoPrescribes: boolean): SettingsChecks => ({
  underFields: alsoPrescribes ? feeChecks : [],
  basics: addressAndOccupationGiven,
  code: alsoPrescribes ? codeGiven : [],
  credentials: [
    ...onlyIf(hasPin, [pinExpiryGiven, pinNotExpired]),
    ...trainingAndInsuranceGiven,
    insuranceDocumentGiven,
    idDocumentGiven,
    trainingCertiGiven,
  ],
  holiday: [],
});

/** The first failure stops the run, but for one that shows under its field: the credentials are checked after it. */
export function passesSettings(form: ProfileForm, checks: SettingsChecks) {
  const passes = (list: ProfileCheck[]) => form.passes(list, IN_BANNER);
  form.passes(checks.underFields);
  if (!passes(checks.basics)) return false;
  const areFieldsRight = passes(checks.underFields);
  if (areFieldsRight && !passes(checks.code)) return false;
  return passes(checks.credentials) && areFieldsRight && passes(checks.holiday);
}
