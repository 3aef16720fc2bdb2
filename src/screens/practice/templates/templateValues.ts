import { type Id, someId } from '@/constants';
import type { ConsentFormTemplateRecord } from '@/store/practice/templateTypes';

/** Texts may repeat or be empty, so a question is known by its `key`. */
export type Question = { key: number; text: string };

export type TemplateValues = { categoryId: Id; formName: string; disclaimerText: string; questions: Question[] };

export const NEW_TEMPLATE: TemplateValues = { categoryId: 0, formName: '', disclaimerText: '', questions: [] };

export const valuesOf = (template: ConsentFormTemplateRecord): TemplateValues => ({
  categoryId: someId(template.con_frm_category_id) ?? 0,
  formName: template.con_frm_name,
  disclaimerText: template.con_frm_content ?? '',
  questions: (template.consent_form_data?.questions ?? []).map((text, key) => ({ key, text: text ?? '' })),
});

export const withNewQuestion = (questions: Question[]) => [
  ...questions,
  { key: Math.max(-1, ...questions.map(({ key }) => key)) + 1, text: '' },
];

/** Empty questions get no row to drag. */
export const rowsOf = (questions: Question[]) => questions.filter(({ text }) => text !== '');

/** Moves one of the `rowsOf` to another's position. Empty questions keep their places. */
export function withRowMoved(questions: Question[], from: number, to: number) {
  const rows = rowsOf(questions);
  if (!rows[from] || !rows[to]) return questions;
  rows.splice(to, 0, ...rows.splice(from, 1));
  return questions.map((question) => (question.text === '' ? question : rows.shift()!));
}
