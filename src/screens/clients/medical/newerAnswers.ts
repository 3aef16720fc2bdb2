import { textOf } from '@/constants';
import { answersOf } from '@/store/clients/questionnaire';
import type { MedicalAnswer, MedicalQuestionItem } from '@/store/clients/types';

const keyOf = ({ id, question }: MedicalAnswer) => `${id} ${question}`;
const byKey = (questions: MedicalQuestionItem[]) =>
  new Map(questions.flatMap(answersOf).map((item) => [keyOf(item), item]));

/**
 * The stored questionnaire, whose answers the client may have given since the form `loaded` it. What is stored as it
 * was loaded is no news, and stays as the form holds it.
 */
export function withNewerAnswers(
  stored: MedicalQuestionItem[],
  { held, loaded = [] }: { held: MedicalQuestionItem[]; loaded?: MedicalQuestionItem[] },
) {
  const [heldItems, loadedItems] = [byKey(held), byKey(loaded)];

  function merge<Item extends MedicalAnswer>(item: Item): Item {
    const own = heldItems.get(keyOf(item));
    const old = loadedItems.get(keyOf(item));
    if (!own || !old) return item;
    return {
      ...item,
      answer: textOf(item.answer) === textOf(old.answer) ? own.answer : item.answer,
      comment: textOf(item.comment) === textOf(old.comment) ? own.comment : item.comment,
    };
  }

  return stored.map((item) =>
    item.subQuestions?.length ? { ...item, subQuestions: item.subQuestions.map(merge) } : merge(item),
  );
}

const textOfAnswers = (questions: MedicalQuestionItem[]) =>
  JSON.stringify(questions.flatMap(answersOf).map((item) => [keyOf(item), textOf(item.answer), textOf(item.comment)]));

export const hasSameAnswers = (a: MedicalQuestionItem[], b: MedicalQuestionItem[]) =>
  textOfAnswers(a) === textOfAnswers(b);
