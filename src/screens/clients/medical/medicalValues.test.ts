/*
 * Checks the way from a stored client to the form's values, their validation and the request. The
 * fixtures hold only the fields that matter, and each case changes a few of them.
 */
import { runChecks } from '@/components/ui';
import type { MedicalQuestionItem } from '@/store/clients/types';
import type { Stored } from '../record/basics';
import { medicalChecks, medicalRequestOf, medicalValuesOf } from './medicalValues';

/**
 * Complete enough to pass all checks, so a case fails only by its own change.
 */
const stored: Stored = {
  cl_dt_name: 'Ann Lee',
  cl_dt_email: 'ann@example.com',
  practitioner_signature: 'https://example.com/s.png',
};
/**
 * `hasSubQuestions` is true even without `subs`: `item('0')` still counts as a plain question,
 * because the code looks at the length of `subQuestions`.
 */
const item = (answer: number | string, ...subs: number[]): MedicalQuestionItem => ({
  id: 1,
  question: '?',
  answer,
  hasSubQuestions: true,
  subQuestions: subs.map((sub) => ({ id: 2, question: '?', answer: sub })),
});
const UNANSWERED = 'Please answer all questions!.';

// Several rows break two rules to pin the order of the messages: questions, signature, person,
// date, GP. The missing signature is reported before the empty name, and the GP name "4" comes up
// only once the date is a coming one. In the first row the heading's own -1 does no harm, as its
// sub-questions have 0 and 1.
test.each<[string, MedicalQuestionItem[], Stored, string | undefined]>([
  ['answers as text, and a heading without its own', [item('0'), item(-1, 0, 1)], {}, undefined],
  ['an open question comes first', [item(1), item(-1)], { practitioner_signature: null }, UNANSWERED],
  ['an open sub-question', [item(1, 1, -1)], {}, UNANSWERED],
  ['no signature', [], { practitioner_signature: '', cl_dt_name: '' }, 'Practitioner sign is required!.'],
  ['a past date', [], { readable_medical_date: '01-01-2020', cl_dt_prc_name: '4' }, 'Please enter valid date.'],
  ['a coming date', [], { readable_medical_date: '01-01-2999', cl_dt_prc_name: '4' }, 'Please enter valid GP name.'],
])('%s', (_, questions, change, message) => {
  const values = medicalValuesOf({ ...stored, ...change }, questions);
  expect(runChecks(medicalChecks(values), values).first).toBe(message);
});

test('a stored prefix that is not offered goes back as it came', () => {
  expect(medicalRequestOf(7, medicalValuesOf({ ...stored, cl_dt_title: 'dr' })).client_title).toBe('dr');
});

// Only a newly drawn signature is sent, so the stored link becomes null.
test('a stored signature goes out as null, a missing comment as empty, a missing prefix as "mrs"', () => {
  expect(medicalRequestOf(7, medicalValuesOf(stored, [item(-1, 1)]))).toMatchObject({
    client_title: 'mrs',
    'practitioner-signature': null,
    qas: [{ comment: '', subQuestions: [{ answer: 1, comment: '' }] }],
  });
});

// Three different texts would reveal two signatures that were swapped.
test('three signatures leave under their three names', () => {
  const [patient, practitioner, prescriber] = ['PATIENT', 'PRACTITIONER', 'PRESCRIBER'].map((drawn) => ({ drawn }));
  expect(medicalRequestOf(7, { ...medicalValuesOf(stored), patient, practitioner, prescriber })).toMatchObject({
    'client-signature': 'PATIENT',
    'practitioner-signature': 'PRACTITIONER',
    'prescriber-signature': 'PRESCRIBER',
  });
});
