/*
 * Walks one prescription from empty to complete and checks at each stage which complaint comes
 * first; a separate table covers the masking of emails. The walk changes the same values
 * throughout, so each stage depends on those before it.
 */
import type { Patient } from '@/components/prescriptions';
import { maskedEmail } from '@/components/prescriptions/client';
import { runChecks } from '@/components/ui';
import { prescriptionChecksOf } from './prescriptionChecks';
import { newPrescription, type Prescription } from './prescriptionValues';

const ANN = { id: 60, title: 'Ann' };
const line = (quantity: number) => [{ product: { id: 7, title: 'Cream' }, quantity }];

test('the checks complain in their order, until all is mended', () => {
  // A row names the complaint expected before its own mend is applied. Many mends also plant the
  // next fault: the first picks a practitioner who carries an objection, which shows only after
  // the pharmacy is mended. For the age check, 1 January of the year 17 years back stays under 18
  // all year round.
  const steps: [complaint: string, mend: Partial<Prescription>, entered?: Partial<Patient>][] = [
    ['behalf of', { selectedBehalfOf: { ...ANN, invalid_non_prescriber_message: 'Not insured.' } }],
    ['pharmacy', { selectedPharmacy: [{ id: 1, title: 'North' }] }],
    ['Not insured.', { selectedBehalfOf: ANN, prescriptionPrice: '0.00' }],
    ['fees', { prescriptionPrice: '12.5' }, { clientFirstName: 'R2' }],
    ['first name', {}, { clientFirstName: 'Ann' }],
    ['surname', {}, { clientSurname: "O'Neil" }],
    ["client's email", {}, { clientEmail: 'ann@' }],
    ['valid email', {}, { clientEmail: 'ann@example.com' }],
    ['dob', {}, { clientDob: `01-01-${new Date().getFullYear() - 17}` }],
    ['under 18', {}, { clientDob: '01-01-1990' }],
    ['house', {}, { clientHouseNo: '1' }],
    ['street', {}, { clientStreet: 'Park Row' }],
    ['city', {}, { clientCity: 'Leeds' }],
    ['postcode', {}, { clientPostcode: 'LS1 5AT', clientMobile: '1234567' }],
    ['phone', { pharmacyQuestions: ['Seen?'] }, { clientMobile: '12345678', answers: { 'Seen?': ' ' } }],
    ['all questions', { pharmacyQuestions: [] }],
    ['eSignature', { signature: { drawn: 'png' } }],
    ['select product', { selectedProductsList: line(0) }],
    ['Quantity', { selectedProductsList: line(1), prescriptionDate: '' }, { directions: { 7: ' ' } }],
    ['select the prescription date', { prescriptionDate: '31-02-2026' }],
    ['valid the prescription date', { prescriptionDate: '28-02-2026' }],
    ['Direction is mandatory', {}, { directions: { 7: 'Daily' } }],
  ];
  const values = newPrescription({});
  for (const [complaint, mend, entered] of steps) {
    // The checks are built anew for each stage, from the values as they are then.
    expect(runChecks(prescriptionChecksOf(values), values).first).toContain(complaint);
    // Patient fields are merged one level deeper, so earlier entries stay; other fields are
    // replaced whole.
    Object.assign(values, mend, { patient: { ...values.patient, ...entered } });
  }
  expect(runChecks(prescriptionChecksOf(values), values).first).toBeUndefined();
});

// Of 'abcdefg' the first three letters and the last remain. 'abcd' has nothing between them to
// hide, and an address with two @ signs is left as it is.
test.each([
  ['abcdefg@x.com', 'abc***g@x.com'],
  ['abcd@x.com', 'abcd@x.com'],
  ['abcdefg@x@y.com', 'abcdefg@x@y.com'],
])('%s is masked as %s', (email, masked) => expect(maskedEmail(email)).toBe(masked));
