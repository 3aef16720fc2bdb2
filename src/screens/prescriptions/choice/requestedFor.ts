import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';

type Told = {
  request?: PrescriptionRequestRecord;
  notes: string;
  pharmacyQuestions?: { question: string; answer: string }[];
};

/** What a request tells of its patient does not go out for another. What was typed here stays. */
export function withoutRequested({ request, notes, pharmacyQuestions }: Told) {
  const told = (request?.questions ?? []).map((it) => it.prpa_answer);
  return {
    notes: notes === request?.prescription_notes ? '' : notes,
    ...(pharmacyQuestions && {
      pharmacyQuestions: pharmacyQuestions.map((it) => (told.includes(it.answer) ? { ...it, answer: '' } : it)),
    }),
  };
}
