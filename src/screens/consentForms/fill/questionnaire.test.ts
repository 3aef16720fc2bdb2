import type { Id } from '@/constants';
import type { ConsentFormAnswer } from '@/store/consentForms/types';
import { numbered, type Questionnaire, questionnaireOf } from './questionnaire';

const ALLERGIES = 'Any allergies?';
const template = (con_frm_id: number, ...questions: string[]) => ({
  con_frm_id,
  con_frm_name: `Form ${con_frm_id}`,
  con_frm_content: 'current',
  con_frm_status: 'active',
  consent_form_data: { questions },
});
const answer = (question: string, comment: string): ConsentFormAnswer => ({ question, answer: 1, comment });
const templates = [template(1, ALLERGIES), template(2, ALLERGIES, 'Pregnant?'), template(3, ALLERGIES)];

const record: Questionnaire = {
  wordings: [
    { id: 1, name: 'Form 1', content: 'stored' },
    { id: '2', name: 'Form 2' },
  ],
  qas: numbered([answer(ALLERGIES, 'Latex'), answer(ALLERGIES, 'Penicillin, anaphylaxis'), answer('Pregnant?', 'No')]),
  otherQas: [],
  storedForms: [
    { id: 1, name: 'Form 1', content: 'stored' },
    { id: '2', name: 'Form 2' },
  ],
};

const choose = (held: Questionnaire, ...chosen: Id[]) =>
  questionnaireOf(
    chosen,
    templates.filter(({ con_frm_id: id }) => [...chosen, 1, 2].includes(id)),
    held,
  );
const commentsOf = ({ qas }: Questionnaire) => qas.map(({ comment }) => comment);

test('answers stay with their form, and are back when it is chosen again', () => {
  const added = choose(record, 1, 2, 3);
  expect(commentsOf(added)).toEqual(['Latex', 'Penicillin, anaphylaxis', 'No', '']);
  expect(added.qas.at(-1)).toMatchObject({ question: ALLERGIES, answer: -1, id: `2 ${ALLERGIES}` });
  expect(added.wordings.map(({ content }) => content)).toEqual(['stored', 'current', 'current']);

  const second = choose(added, 2);
  expect(commentsOf(second)).toEqual(['Penicillin, anaphylaxis', 'No']);
  expect(commentsOf(choose(second, 3))).toEqual(['']);
  expect(commentsOf(choose(choose(second, 3), 1, 2))).toEqual(['Latex', 'Penicillin, anaphylaxis', 'No']);
});

test('a stored form whose template has changed or gone keeps what it asked', () => {
  const changed = [template(2, 'Another question?'), template(3, 'Pregnant?')];
  const held = {
    ...record,
    qas: record.qas.slice(1),
    wordings: record.wordings.slice(1),
    storedForms: record.wordings.slice(1),
  };
  expect(commentsOf(questionnaireOf([2, 3], changed, held))).toEqual(['Penicillin, anaphylaxis', 'No', '']);
  expect(questionnaireOf([2], [], held)).toMatchObject({ wordings: [{ name: 'Form 2' }], qas: [{}, {}] });
});
