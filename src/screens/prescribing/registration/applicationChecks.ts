/*
 * Builds the lists of checks for the three registration views and for the one-page application
 * from shared groups. Screens pass a list to their form, and the order within it decides which
 * message comes first. Conditions wrap whole groups, so questions that do not apply to the
 * applicant cannot block a save.
 */
import { filled } from '@/components/ui';
import { dobValidation, isValidDate, type RuleName } from '@/constants';
import {
  codeGiven,
  entered,
  feeGiven,
  hasPin,
  idDocumentGiven,
  insuranceDocumentGiven,
  onlyIf,
  pinExpiryGiven,
  pinNotExpired,
  type ProfileCheck,
  trainingAndInsuranceGiven,
  trainingCertiGiven,
} from '../profile/checks';
import type { Values } from '../profile/values';

/**
 * Decides whether training and insurance details are asked for, in the basic view and on the one
 * page alike.
 */
const isNonPrescriber = (values: Values) => values.showNonPrescirberFields;

const personChecks: ProfileCheck[] = [
  filled('namePrefix', 'Please select title.'),
  ...entered('firstName', 'first name', 'validName'),
  ...entered('lastName', 'last name', 'validName'),
  ...entered('email', 'email', 'customEmail'),
  ...entered('mobileNo', 'mobile no', 'validPhoneNo'),
  filled('dob', 'Please select DOB.'),
];

/**
 * The registration number and PIN are checked just for occupations that have a PIN; 'other', for
 * example, passes without them. Presence of the expiry is checked before its date, so a blank one
 * gets its own message.
 */
const occupationChecks: ProfileCheck[] = [
  filled('occupation', 'Please select occupation.'),
  ...onlyIf(hasPin, [...entered('registrationNo', 'registration no'), pinExpiryGiven, pinNotExpired]),
];

/**
 * Without a rule the parts need only be filled in. The rule is not applied to address_full in
 * either case.
 */
const addressChecks = (rule?: RuleName) => [
  ...entered('address_full', 'address'),
  ...entered('house_no', 'house no', rule),
  ...entered('street_name', 'street name', rule),
  ...entered('city', 'city', rule),
  ...entered('county', 'county', rule),
  ...entered('postcode', 'postcode', rule),
];

/**
 * The date of birth is tested after personChecks has asked for it, so a blank one is reported as
 * not selected and not as invalid. A result from dobValidation means a problem, hence the
 * conversion to true.
 */
export const basicChecks: ProfileCheck[] = [
  ...personChecks,
  { field: 'dob', when: ({ dob }) => !!dobValidation(dob), message: 'Please enter valid DOB.' },
  ...occupationChecks,
  ...addressChecks(),
  ...entered('businessName', 'business name', 'businessName'),
  idDocumentGiven,
  ...onlyIf(isNonPrescriber, [
    ...trainingAndInsuranceGiven,
    {
      field: 'insuranceExpiry',
      // Checks that the day exists, not that it lies ahead: 31-02-2030 fails and 01-01-2020
      // passes.
      when: ({ insuranceExpiry }) => !isValidDate(insuranceExpiry),
      message: 'Please enter valid insurance expiration date.',
    },
    insuranceDocumentGiven,
    trainingCertiGiven,
  ]),
];

/**
 * Also spread into onePageChecks, where it depends on prescribeForOthers in the same way.
 */
export const advancedChecks = onlyIf(
  (values) => values.prescribeForOthers,
  [
    ...entered('displayName', 'display name'),
    filled('prescribe_for_type', 'Please select prescriptions provider.'),
    feeGiven('Please add prescription fees.'),
    ...codeGiven,
  ],
);

/**
 * An agreement of false counts as not filled. When the pharmacy list arrives empty, usePharmacies
 * sets it to true, and this check passes without a press.
 */
export const termsChecks: ProfileCheck[] = [
  filled('agreesToTerms', "Please agree to all the pharmacies' terms and conditions before continuing."),
];

/** That page shows no stored documents to someone who applies to the pharmacies, so all three are newly picked. */
export const onePageChecks = [
  ...personChecks,
  ...occupationChecks,
  ...addressChecks('validBasicText'),
  ...entered('businessName', 'business name', 'validNameNumber'),
  insuranceDocumentGiven,
  idDocumentGiven,
  trainingCertiGiven,
  ...onlyIf(isNonPrescriber, trainingAndInsuranceGiven),
  ...advancedChecks,
  ...termsChecks,
];
