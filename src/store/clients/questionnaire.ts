import { isOn } from '@/constants/values';
import type { MedicalQuestionItem, PractitionerMedicalQuestion } from './types';

const unanswered = ({ pmq_id = 0, pmq_question }: PractitionerMedicalQuestion) => ({
  id: pmq_id,
  question: pmq_question ?? '',
  answer: -1,
  comment: '',
});

/** The practitioner's questions, for a client who has answered none yet. */
export const freshQuestionsOf = (questions: PractitionerMedicalQuestion[]): MedicalQuestionItem[] =>
  questions.map((question) => ({
    ...unanswered(question),
    hasSubQuestions: isOn(question.pmq_has_sub),
    subQuestions: isOn(question.pmq_has_sub) ? (question.sub_questions ?? []).map(unanswered) : [],
  }));

/** What takes an answer. The list decides, not `hasSubQuestions`: that may be set where there are none. */
export const answersOf = (item: MedicalQuestionItem) => (item.subQuestions?.length ? item.subQuestions : [item]);
