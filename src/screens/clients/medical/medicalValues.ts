// From the stored client to the medical form's values, and from those to the request.
import { isAnswered } from '@/components/questions/answers';
import { type Check, isSigned, type Signature } from '@/components/ui';
import { type Id, isOldDate, textOf } from '@/constants';
import { answersOf } from '@/store/clients/questionnaire';
import type { MedicalAnswer, MedicalFormRecord, MedicalQuestionItem } from '@/store/clients/types';
import {
  basicRequestOf,
  basicsOf,
  FIVE_PICTURES,
  gpChecks,
  personChecks,
  picturesOf,
  picturesOnWire,
  type Stored,
} from '../record/basics';

export function medicalValuesOf(client: Stored) {
  return {
    ...basicsOf(client),
    // One that is not offered stays as it is stored.
    client_title: (client.cl_dt_title || 'mrs') as Id | null,
    medical_date: textOf(client.readable_medical_date),
    medical_home_telephone: textOf(client.cl_dt_medical_home_phone),
    medical_Office_Telephone: textOf(client.cl_dt_medical_office_phone),
    patient: { stored: client.medical_signature } as Signature,
    practitioner: { stored: client.practitioner_signature } as Signature,
    prescriber: { stored: client.prescriber_signature } as Signature,
    pictures: picturesOf(client, 'medical'),
  };
}

export type MedicalValues = ReturnType<typeof medicalValuesOf>;

const withComment = <Item extends MedicalAnswer>(item: Item) => ({ ...item, comment: item.comment ?? '' });

export function medicalRequestOf(
  elementId: Id,
  values: MedicalValues,
  questions: MedicalQuestionItem[],
): MedicalFormRecord {
  const { patient, practitioner, prescriber, pictures, ...rest } = values;
  return {
    ...basicRequestOf(elementId, rest),
    'request-from-tab': 'medical_form',
    qas: questions.map((item) => ({ ...withComment(item), subQuestions: (item.subQuestions ?? []).map(withComment) })),
    'medical-images': picturesOnWire(pictures),
    'client-signature': patient.drawn ?? null,
    'prescriber-signature': prescriber.drawn ?? null,
    'practitioner-signature': practitioner.drawn ?? null,
  };
}

export const medicalChecks = (questions: MedicalQuestionItem[]): Check<MedicalValues>[] => [
  ...questions.map((item, index) => ({
    field: `qas.${index}` as const,
    when: () => !answersOf(item).every(isAnswered),
    message: 'Please answer all questions!.',
  })),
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
