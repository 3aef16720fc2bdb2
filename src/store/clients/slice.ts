/*
 * Holds the questionnaire being filled in, and replaces single answers or comments by position
 * without mutating the list.
 */
import { slice } from '../slice';
import { setMedicalFormAnswers, setMedicalFormQuestions } from './medical';
import type { MedicalQuestionItem } from './types';

export const clientDirectoryReducer = slice({
  /** The questionnaire of the medical form that is being filled in. */
  initial: { questions: [] as MedicalQuestionItem[] },
  changes: (on) => [
    on(setMedicalFormQuestions, (questions) => ({ questions })),
    on(setMedicalFormAnswers, ({ index, subIndex, id, data, type }, { questions }) => {
      // Any other `type` changes nothing, so no stray key gets into a question.
      if (type !== 'answer' && type !== 'comment') return {};
      const change = { id, [type]: data };
      // A `subIndex` of -1 means the question itself: `index` 2 with -1 changes the third
      // question, and with 0 its first sub-question.
      const changed = (item: MedicalQuestionItem) =>
        subIndex === -1
          ? { ...item, ...change }
          : {
              ...item,
              subQuestions: item.subQuestions?.map((sub, at) => (at === subIndex ? { ...sub, ...change } : sub)),
            };
      return { questions: questions.map((item, at) => (at === index ? changed(item) : item)) };
    }),
  ],
});
