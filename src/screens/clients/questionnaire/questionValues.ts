// From the stored questionnaire to the editor's rows, and back.
import { type Check, eachRow, type MergeRules, type RowRules } from '@/components/ui';
import type { PractitionerMedicalQuestion } from '@/store/clients/types';

export type QuestionRow = {
  text: string;
  stored?: PractitionerMedicalQuestion;
  /** Tells a new question from the others until it has its id. */
  draft?: object;
  /** A sub-question's stay empty. */
  subs: QuestionRow[];
};
export type QuestionValues = { questions: QuestionRow[] };

export const newQuestion = (): QuestionRow => ({ text: '', draft: {}, subs: [] });

export const rowsOf = (questions: PractitionerMedicalQuestion[] | null | undefined): QuestionRow[] =>
  (questions ?? []).map((stored) => ({ text: stored.pmq_question ?? '', stored, subs: rowsOf(stored.sub_questions) }));

const ROW_RULES: RowRules<QuestionRow> = {
  idOf: ({ stored }) => stored?.pmq_id,
  draftOf: ({ draft }) => draft,
  wordsOf: ({ text }) => text,
};

export const QUESTION_RULES: MergeRules<QuestionValues> = {
  rows: { questions: { ...ROW_RULES, rows: { subs: ROW_RULES } } },
};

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
