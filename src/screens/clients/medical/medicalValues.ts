// From the stored client to the medical form's values, and from those to the request.
import type { AddressNames } from '@/components/address/correction';
import { isAnswered } from '@/components/questions/answers';
import {
  type Check,
  eachRow,
  isSigned,
  type MergeRules,
  PICTURE_ROWS,
  type RowRules,
  type Signature,
} from '@/components/ui';
import { type Id, isOldDate, textOf } from '@/constants';
import type { MedicalAnswer, MedicalFormRecord, MedicalQuestionItem } from '@/store/clients/types';
import {
  ADDRESS,
  ADDRESS_NAMES,
  basicRequestOf,
  basicsOf,
  FIVE_PICTURES,
  gpChecks,
  personChecks,
  PHONES,
  picturesOf,
  picturesOnWire,
  type Stored,
} from '../record/basics';

/** What takes an answer: a plain question, or a heading's sub-question. */
export type Answer = MedicalAnswer & { comment: string };

const withComment = <Item extends MedicalAnswer>(item: Item) => ({ ...item, comment: textOf(item.comment) });

const questionOf = (item: MedicalQuestionItem) => ({
  ...withComment(item),
  /** Those of a heading. A plain question has none, and takes the answer itself. */
  subQuestions: (item.subQuestions ?? []).map(withComment),
});

export type MedicalQuestion = ReturnType<typeof questionOf>;

export const questionsOf = (questions: MedicalQuestionItem[] | null | undefined) => (questions ?? []).map(questionOf);

export function medicalValuesOf(client: Stored, questions?: MedicalQuestionItem[] | null) {
  return {
    ...basicsOf(client),
    // One that is not offered stays as it is stored.
    client_title: (client.cl_dt_title || 'mrs') as Id | null,
    medical_date: textOf(client.readable_medical_date),
    // Where the address lies is not shown here. It is emptied with a corrected address, and else left out.
    latitude: undefined as '' | undefined,
    longitude: undefined as '' | undefined,
    medical_home_telephone: textOf(client.cl_dt_medical_home_phone),
    medical_Office_Telephone: textOf(client.cl_dt_medical_office_phone),
    qas: questionsOf(questions),
    patient: { stored: client.medical_signature } as Signature,
    practitioner: { stored: client.practitioner_signature } as Signature,
    prescriber: { stored: client.prescriber_signature } as Signature,
    pictures: picturesOf(client, 'medical'),
  };
}

export type MedicalValues = ReturnType<typeof medicalValuesOf>;

export const MEDICAL_ADDRESS: AddressNames<MedicalValues> = { ...ADDRESS_NAMES, ofPlace: ['latitude', 'longitude'] };

const ANSWER_RULES: RowRules<Answer> = {
  // The practitioner may have put another question under the same id.
  idOf: ({ id, question }) => `${id} ${textOf(question).trim()}`,
  prefers: 'stored',
  notes: ['comment'],
};

/** Where the client and the practitioner have given the same answer, the client's stands. */
export const MEDICAL_RULES: MergeRules<MedicalValues> = {
  prefers: 'stored',
  together: [[...ADDRESS, 'latitude', 'longitude'], ...PHONES],
  uploads: ['patient', 'practitioner', 'prescriber'],
  rows: { pictures: PICTURE_ROWS, qas: { ...ANSWER_RULES, rows: { subQuestions: ANSWER_RULES } } },
};

export function medicalRequestOf(elementId: Id, values: MedicalValues): MedicalFormRecord {
  const { patient, practitioner, prescriber, pictures, ...rest } = values;
  return {
    ...basicRequestOf(elementId, rest),
    'request-from-tab': 'medical_form',
    'medical-images': picturesOnWire(pictures),
    'client-signature': patient.drawn ?? null,
    'prescriber-signature': prescriber.drawn ?? null,
    'practitioner-signature': practitioner.drawn ?? null,
  };
}

const ANSWERED: Check<Answer>[] = [
  { field: 'answer', when: (item) => !isAnswered(item), message: 'Please answer all questions!.' },
];

export const medicalChecks = (values: MedicalValues): Check<MedicalValues>[] => [
  ...eachRow(values, 'qas', (item) =>
    item.subQuestions.length ? eachRow(item, 'subQuestions', () => ANSWERED) : ANSWERED,
  ),
  {
    field: 'practitioner',
    when: ({ practitioner }) => !isSigned(practitioner),
    message: 'Practitioner sign is required!.',
  },
  ...personChecks,
  { field: 'medical_date', when: ({ medical_date }) => isOldDate(medical_date), message: 'Please enter valid date.' },
  ...gpChecks,
  // The client may have added some.
  { field: 'pictures', when: ({ pictures }) => pictures.length > FIVE_PICTURES.max, message: FIVE_PICTURES.fullAlert },
];
