import { adultCheck, valid } from '@/components/prescriptions/client';
import { type Check, filled, type Form, isSigned, ofGroup } from '@/components/ui';
import { dobValidation, isValidDate, penniesOf } from '@/constants';
import { carriesRequest, isFree, mayReceive, type Prescription } from './prescriptionValues';

export const FEES_PENDING = 'Prescription cannot be created for practitioner because previous fees are pending!';

const choiceChecks: Check<Prescription>[] = [
  { field: 'selectedBehalfOf', when: (it) => !it.selectedBehalfOf, message: 'Please select behalf of practitioner.' },
  {
    field: 'selectedPharmacy',
    when: (it) => !it.selectedPharmacy.length,
    message: 'Please select the prescription pharmacy.',
  },
  {
    // What was requested may still be prescribed.
    field: 'selectedBehalfOf',
    when: ({ mode, patient, selectedBehalfOf }) =>
      carriesRequest(mode) && !patient.isRequested && !mayReceive(selectedBehalfOf),
    message: FEES_PENDING,
  },
];

/** To the practitioner. One with whom the form was opened has not passed the list, which refuses pending fees. */
export function objectionOf({ mode, selectedBehalfOf }: Prescription) {
  const owes = mode === 'behalfUserId' && !!selectedBehalfOf && !mayReceive(selectedBehalfOf);
  return selectedBehalfOf?.invalid_non_prescriber_message || (owes ? FEES_PENDING : '');
}
const objection: Check<Prescription> = {
  field: 'selectedBehalfOf',
  when: (it) => !!objectionOf(it),
  message: objectionOf,
};

const ofLines = (
  when: (lines: Prescription['selectedProductsList']) => boolean,
  message: string,
): Check<Prescription> => ({
  field: 'selectedProductsList',
  when: (it) => when(it.selectedProductsList),
  message,
});

const contentChecks: Check<Prescription>[] = [
  {
    field: 'prescriptionPrice',
    when: (it) => !isFree(it) && !penniesOf(it.prescriptionPrice),
    message: 'Please add the prescription fees.',
  },
  ...ofGroup('patient', [
    valid('clientFirstName', 'validName', 'Please enter valid client first name.'),
    valid('clientSurname', 'validName', 'Please enter valid client surname.'),
    filled('clientEmail', "Please enter client's email."),
    valid('clientEmail', 'customEmail', 'Please enter valid email.'),
    { field: 'clientDob', when: (it) => !!dobValidation(it.clientDob), message: 'Please enter valid client dob.' },
    adultCheck,
    filled('clientHouseNo', 'Please enter client house no.'),
    filled('clientStreet', 'Please enter client street name.'),
    filled('clientCity', 'Please enter client city.'),
    filled('clientPostcode', 'Please enter client postcode.'),
    valid('clientMobile', 'validPhoneNo', 'Please enter valid client phone.'),
  ]),
  {
    field: 'pharmacyQuestions',
    when: ({ pharmacyQuestions, patient }) => pharmacyQuestions.some((it) => !patient.answers[it]?.trim()),
    message: 'Please write answer for all questions!',
  },
  { field: 'signature', when: (it) => !isSigned(it.signature), message: 'Please sign your eSignature.' },
  ofLines((lines) => !lines.length, 'Please select product from all the items, or remove the ones not needed.'),
  ofLines((lines) => !lines.every(({ quantity }) => quantity >= 1), 'Quantity can not be less than 1!'),
  { field: 'prescriptionDate', when: (it) => !it.prescriptionDate, message: 'Please select the prescription date.' },
  {
    field: 'prescriptionDate',
    when: (it) => !isValidDate(it.prescriptionDate),
    message: 'Please select valid the prescription date.',
  },
];

const directionChecksOf = ({ selectedProductsList }: Prescription) =>
  selectedProductsList.map(({ product }): Check<Prescription> => ({
    field: `patient.directions.${product.id}`,
    when: ({ patient }) => !patient.directions[product.id]?.trim(),
    message: 'You have not entered direction for one of the product! Direction is mandatory!',
  }));

export const prescriptionChecksOf = (values: Prescription) => [
  ...choiceChecks,
  objection,
  ...contentChecks,
  ...directionChecksOf(values),
];

/** The server's objection to a practitioner shows in an alert, every other failure in the banner. */
export function passesChecks(form: Form<Prescription>) {
  const checks = prescriptionChecksOf(form.read());
  const first = checks.find(({ when }) => when(form.read()));
  if (first === objection) return form.passes(checks, { alert: 'Warning' });
  return form.passes(checks, { banner: 'Validation', fields: true, onlyFirst: true });
}

export const codeChecks: Check<{ code: string }>[] = [
  {
    marks: 'code',
    when: ({ code }) => code.length !== 4,
    message: 'Verification code must be of exactly 4 characters!',
  },
  { marks: 'code', when: ({ code }) => /\D/.test(code), message: 'Please enter valid verification code!' },
];
