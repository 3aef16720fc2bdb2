// From the stored questionnaire to the editor's rows, and back.
import { type Check, eachRow } from '@/components/ui';
import { sameId } from '@/constants';
import type { PractitionerMedicalQuestion } from '@/store/clients/types';

/** A sub-question's `subs` stay empty. */
export type QuestionRow = { text: string; stored?: PractitionerMedicalQuestion; subs: QuestionRow[] };
export type QuestionValues = { questions: QuestionRow[] };

export const NEW_QUESTION: QuestionRow = { text: '', subs: [] };

export const rowsOf = (questions: PractitionerMedicalQuestion[] | null | undefined): QuestionRow[] =>
  (questions ?? []).map((stored) => ({ text: stored.pmq_question ?? '', stored, subs: rowsOf(stored.sub_questions) }));

/** The rows as they are, each with the stored question that an unanswered save may have made of it. */
export function withIds(rows: QuestionRow[], all: PractitionerMedicalQuestion[] | null | undefined): QuestionRow[] {
  // Two questions may read alike, and each is another one.
  const free = new Set(all);
  return rows.map((row) => {
    const own = row.stored?.pmq_id;
    const found = [...free].find((it) => (own ? sameId(it.pmq_id, own) : it.pmq_question === row.text));
    if (found) free.delete(found);
    const stored = found ?? row.stored;
    return { ...row, stored, subs: withIds(row.subs, stored?.sub_questions) };
  });
}

/** Whatever else came with a stored question goes back with it. */
const itemOf = ({ text, stored }: QuestionRow) => (stored ? { ...stored, pmq_question: text } : { question: text });

export const qasOf = ({ questions }: QuestionValues): PractitionerMedicalQuestion[] =>
  questions.map((row) => ({ ...itemOf(row), sub_questions: row.subs.map(itemOf) }));

const hasText = (message: string): Check<QuestionRow>[] => [{ field: 'text', when: ({ text }) => !text, message }];

/** All questions come before any sub-question. */
export const questionChecks = (values: QuestionValues) => [
  ...eachRow(values, 'questions', () => hasText('Please enter the question!')),
  ...eachRow(values, 'questions', (row) => eachRow(row, 'subs', () => hasText('Please enter the sub question!'))),
];
