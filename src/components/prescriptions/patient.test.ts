import { clientOfRecord } from './client';
import {
  isAsKnown,
  newPatients,
  type Patient,
  patientOfRequest,
  type Patients,
  recognised,
  turnedTo,
  typedOver,
} from './patient';

const clientOf = (cl_dt_id: number, cl_dt_name: string, readable_dob = '') =>
  clientOfRecord({ cl_dt_id, cl_dt_name, readable_dob, cl_dt_city: 'Leeds', cl_dt_mobile: '0770090000' });
const EVE = clientOf(4, 'Eve Stone', '01-02-1990');
const ANN = clientOf(5, 'Ann Stone', '01-02-1960');
const BOB = clientOf(6, 'Bob Gray');

const REQUEST = {
  id: 9,
  client_id: 4,
  client_name: 'Eve Stone',
  client_dob: '01-02-1990',
  consent_form_id: 3,
  prescription_notes: 'No reaction',
  products_data: [{ id: 7, direction: '2 ml' }],
  questions: [{ prpa_question: 'Seen?', prpa_answer: 'In May' }],
  uploaded_consent_forms: [{ mcf_id: 1, prescription_media: 'a.pdf' }],
};
const PDF = { uri: 'b.pdf', name: 'b.pdf', type: 'application/pdf' };

/** Eve, entered by hand. */
const TYPED = { clientFirstName: 'Eve', clientSurname: 'Stone', clientDob: '01-02-1990', clientCity: 'York' };

type Step = (patients: Patients) => Patients;
const requested: Step = () => ({ patient: patientOfRequest(REQUEST), earlier: [] });
const enter =
  (entries: Partial<Patient>): Step =>
  (old) => ({ ...old, patient: { ...old.patient, ...entries } });
const turn =
  (client: typeof EVE | undefined, isMeantToo: boolean): Step =>
  (old) =>
    turnedTo(old, client, isMeantToo);
const typeOver =
  (name: string, isMeantToo: boolean): Step =>
  (old) =>
    turnedTo(old, typedOver({ ...old.patient, clientFirstName: name }), isMeantToo);

const after = (...steps: Step[]) => steps.reduce((patients, step) => step(patients), newPatients()).patient;

const HERS = {
  clientId: 4,
  notes: 'No reaction',
  directions: { 7: '2 ml' },
  answers: { 'Seen?': 'In May' },
  consentFormId: 3,
  uploads: REQUEST.uploaded_consent_forms,
  isRequested: true,
};
const NOTHING = { notes: '', directions: {}, answers: {}, consentFormId: null, uploads: [], isRequested: false };
const NO_TEXTS = { directions: { 7: '' }, answers: { 'Seen?': '' } };

test.each<[string, Step[], Partial<Patient>]>([
  ['of a request, nothing goes along', [requested, turn(ANN, true)], { ...NOTHING, ...NO_TEXTS, clientId: 5 }],
  ['it is back with its patient', [requested, turn(ANN, true), turn(EVE, true)], HERS],
  ['also after a new client', [requested, turn(undefined, false), turn(ANN, false), turn(EVE, false)], HERS],
  ['the same client again changes nothing', [requested, turn(EVE, false)], HERS],
  [
    'what was entered stays for the next',
    [requested, enter({ notes: 'No reaction\nAsthma', uploads: [...HERS.uploads, PDF] }), turn(ANN, true)],
    { ...NOTHING, ...NO_TEXTS, notes: 'Asthma', uploads: [PDF] },
  ],
  [
    'or goes',
    [requested, enter({ notes: 'Asthma', directions: { 7: '1 ml' }, forwardedIds: [2] }), turn(ANN, false)],
    { ...NOTHING, forwardedIds: [] },
  ],
  [
    'with whom it was entered for',
    [turn(EVE, false), enter({ notes: 'Asthma', linksMedicalForm: true }), turn(ANN, false), turn(EVE, false)],
    { notes: 'Asthma', linksMedicalForm: true },
  ],
  [
    'what was meant for the second does not return to the first',
    [turn(EVE, false), enter({ notes: 'Asthma' }), turn(ANN, true), turn(EVE, false)],
    { notes: '' },
  ],
  [
    'of two texts both stay',
    [requested, turn(ANN, false), enter({ notes: 'Asthma', directions: { 7: '12 ml' } }), turn(EVE, true)],
    { ...HERS, notes: 'No reaction\nAsthma', directions: { 7: '2 ml\n12 ml' } },
  ],
  ['what came before anybody is the first one’s', [enter({ notes: 'Asthma' }), turn(EVE, false)], { notes: 'Asthma' }],
  [
    'who was typed, and is then picked, is the same client',
    [enter({ ...TYPED, clientDob: '', notes: 'Asthma' }), turn(EVE, false)],
    { clientId: 4, notes: 'Asthma' },
  ],
  [
    'unless another date of birth was typed',
    [enter({ ...TYPED, clientDob: '01-02-1960', notes: 'Asthma' }), turn(EVE, false)],
    { clientId: 4, notes: '' },
  ],
  [
    'a typed client stays, when that is meant',
    [enter({ clientFirstName: 'Bob', notes: 'Asthma' }), turn(undefined, true)],
    { clientFirstName: 'Bob', notes: 'Asthma' },
  ],
  ['or goes too', [enter({ clientFirstName: 'Bob' }), turn(undefined, false)], { clientFirstName: '' }],
  [
    'a corrected detail is back with its client',
    [turn(EVE, false), enter({ clientCity: 'York' }), turn(ANN, false), turn(EVE, false)],
    { clientCity: 'York', clientMobile: '0770090000' },
  ],
  [
    'who is typed over a known client takes only what was typed',
    [requested, enter({ clientEmail: 'a@b.com' }), typeOver('Ann', false)],
    { ...NOTHING, clientId: 0, clientFirstName: 'Ann', clientSurname: 'Stone', clientEmail: 'a@b.com', clientCity: '' },
  ],
  [
    'and leaves the other whole',
    [requested, enter({ notes: 'Asthma' }), typeOver('Ann', false), turn(EVE, false)],
    { ...HERS, notes: 'Asthma', clientFirstName: 'Eve' },
  ],
  [
    'what was entered while a name was typed over is asked about',
    [turn(EVE, false), enter({ clientFirstName: 'Ann', notes: 'Asthma' }), turn(EVE, false)],
    { clientFirstName: 'Eve', notes: '' },
  ],
  [
    'and is not the known client’s when they are picked later',
    [requested, enter({ clientFirstName: 'Ann', notes: 'Asthma' }), turn(BOB, false), turn(EVE, false)],
    HERS,
  ],
  [
    'the same person in another directory is the requested patient',
    [requested, turn(clientOf(12, 'eve stone', '01-02-1990'), false)],
    { ...HERS, clientId: 12 },
  ],
  [
    'who is typed anew gets theirs back, under the details as typed',
    [requested, turn(undefined, false), enter({ ...TYPED, notes: 'Asthma' }), recognised],
    { ...HERS, notes: 'No reaction\nAsthma', clientCity: 'York' },
  ],
  [
    'also when they are picked then, or later',
    [requested, turn(undefined, false), enter(TYPED), turn(ANN, false), turn(EVE, false)],
    HERS,
  ],
  [
    'the direction for a product that was removed goes to nobody else',
    [
      turn(EVE, false),
      enter({ directions: { 7: '2 ml' } }),
      (old) => turnedTo({ ...old, selectedProductsList: [] }, ANN, true),
    ],
    { directions: {} },
  ],
])('%s', (_, steps, expected) => {
  const patient = after(...steps);
  // Not `toMatchObject`, where `{}` stands for any record.
  expect(patient).toEqual({ ...patient, ...expected });
});

test.each([
  ['a typed client', { ...newPatients().patient, clientFirstName: 'Ann' }, true],
  ['another spelling', { ...patientOfRequest(REQUEST), clientFirstName: 'eve ' }, true],
  ['another address', { ...patientOfRequest(REQUEST), clientCity: 'York' }, true],
  ['a sister', { ...patientOfRequest(REQUEST), clientFirstName: 'Ann' }, false],
  ['a namesake', { ...patientOfRequest(REQUEST), clientDob: '01-02-1960' }, false],
  ['a birthday that was unknown', { ...patientOfRequest({ id: 9 }), clientDob: '01-02-1960' }, true],
])('%s is the known patient: %s', (_, patient, isKnown) => expect(isAsKnown(patient)).toBe(isKnown));
