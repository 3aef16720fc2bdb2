// The questions and disclaimers of the chosen forms.
import { type Id, sameId, textOf } from '@/constants';
import type { ConsentFormAnswer, FilledConsentFormRecord } from '@/store/consentForms/types';
import type { ConsentFormTemplateRecord } from '@/store/practice/templateTypes';

export type Wording = FilledConsentFormRecord['form_types'][number];

/** With the form that asks the question, which a stored record does not tell. */
type Given = ConsentFormAnswer & { formId?: Id };

/** Several forms may ask the same, so a question is known by its text and by how often that came before. */
export type Answer = Given & { id: string };

export const numbered = (answers: Given[]): Answer[] =>
  answers.map((answer, place) => {
    const isSame = ({ question }: Given) => question.trim() === answer.question.trim();
    return { ...answer, id: `${answers.slice(0, place).filter(isSame).length} ${answer.question.trim()}` };
  });

export type Questionnaire = {
  /** The forms whose disclaimers and questions are shown. They follow the choice as soon as they have loaded. */
  wordings: Wording[];
  qas: Answer[];
  /** The answers of forms that are no longer chosen, for when they are again. */
  otherQas: Given[];
  /** The forms of the stored record. They keep their wording, also when their template is gone. */
  storedForms: Wording[];
};

const placeIn = (forms: { id: Id }[], id: Id) => forms.findIndex((form) => sameId(form.id, id));
const isIn = (forms: { id: Id }[], id: Id) => placeIn(forms, id) >= 0;

/** Takes the answers to these questions, which stand one after the other, out of the list. */
function takeAnswersTo(questions: string[], given: Given[]) {
  const isAt = (start: number) => questions.every((question, at) => given[start + at]?.question.trim() === question);
  const start = questions.length ? given.findIndex((_, at) => isAt(at)) : -1;
  return start < 0 ? [] : given.splice(start, questions.length);
}

/**
 * What is shown once other forms are chosen. An answer stays with its form, and is back when that is chosen again. The
 * templates are those of the chosen and of the stored forms.
 */
export function questionnaireOf(
  chosen: Id[],
  templates: ConsentFormTemplateRecord[],
  { wordings, qas, otherQas, storedForms }: Questionnaire,
): Questionnaire {
  const given = [...qas, ...otherQas];
  if (!chosen.length) return { wordings: [], qas: [], otherQas: given, storedForms };
  const unclaimed = given.filter(({ formId }) => formId === undefined);

  const current = templates.map(({ con_frm_id: id, con_frm_name: name, con_frm_content, consent_form_data }) => {
    const content = storedForms[placeIn(storedForms, id)]?.content ?? con_frm_content;
    const questions = (consent_form_data?.questions ?? []).map((question) => textOf(question).trim());
    return { id, name, content, questions };
  });
  const withdrawn = storedForms.filter(({ id }) => !isIn(current, id)).map((form) => ({ ...form, questions: [] }));
  const forms = [...current, ...withdrawn].map((form) => {
    const own = given.filter(({ formId }) => sameId(formId, form.id));
    const isFromRecord = !own.length && isIn(storedForms, form.id);
    return { ...form, answers: isFromRecord ? takeAnswersTo(form.questions, unclaimed) : own };
  });

  const isChosen = ({ id }: Wording) => chosen.some((it) => sameId(it, id));
  // What is left was asked by a stored form whose template has changed since.
  const changed = forms.filter(({ id, answers }) => !answers.length && isIn(storedForms, id));
  const heir = changed.find(isChosen) ?? changed.at(0);
  if (heir) heir.answers = unclaimed;

  const asked = ({ id, questions, answers }: (typeof forms)[number]) => {
    const blank = questions.map((question): Given => ({ question, answer: -1, comment: '' }));
    return (answers.length ? answers : blank).map((answer) => ({ ...answer, formId: id }));
  };
  // New ones follow those that stay, as the questions are told apart by their order.
  const shown = [
    ...wordings.flatMap(({ id }) => forms.filter((form) => sameId(form.id, id) && isChosen(form))),
    ...forms.filter((form) => isChosen(form) && !isIn(wordings, form.id)),
  ];
  return {
    wordings: shown.map(({ id, name, content }) => ({ id, name, content })),
    qas: numbered(shown.flatMap(asked)),
    otherQas: [
      ...forms.filter((form) => !isChosen(form)).flatMap(asked),
      ...given.filter(({ formId }) => formId !== undefined && !isIn(forms, formId)),
    ],
    storedForms,
  };
}
