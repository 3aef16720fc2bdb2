import type { PrescriptionLineItem } from '@/components/prescriptions/products';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';

type Told = {
  request?: PrescriptionRequestRecord;
  notes: string;
  selectedProductsList: PrescriptionLineItem[];
  pharmacyQuestions?: { question: string; answer: string }[];
};

/** What a request tells of its patient does not go out for another. What was typed here stays. */
export function withoutRequested({ request, notes, selectedProductsList: lines, pharmacyQuestions }: Told) {
  const answers = (request?.questions ?? []).map((it) => it.prpa_answer);
  const directions = (request?.products_data ?? []).map((it) => it.direction);
  return {
    notes: notes === request?.prescription_notes ? '' : notes,
    selectedProductsList: lines.map((it) => (directions.includes(it.direction) ? { ...it, direction: '' } : it)),
    ...(pharmacyQuestions && {
      pharmacyQuestions: pharmacyQuestions.map((it) => (answers.includes(it.answer) ? { ...it, answer: '' } : it)),
    }),
  };
}
