/*
 * Reads and replaces the medical questions of an account. The two reading endpoints give the same
 * array under different keys, elements and questions. Saving takes the whole questionnaire, so a
 * question that is not sent is gone afterwards, and the order sent is the order kept.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { PractitionerMedicalQuestion } from '@/store/clients/types';
import { type Area, bit, endpoint, id, nothing, ok } from '../area';
import { clientsOf } from './records';

const storedQuestion = z.strictObject({ pmq_id: id, pmq_question: z.string().min(1) });
/**
 * A question without an id is new and carries its text as question, not pmq_question. Strict
 * objects refuse a mixture of the two forms.
 */
const newQuestion = z.strictObject({ question: z.string().min(1) });
const sub_questions = z.array(z.union([storedQuestion, newQuestion]));

export const questionnaire: Area = {
  endpoints: [
    endpoint({
      path: API_URL.MEDICAL_QUESTIONS_LIST,
      body: nothing,
      answer: ({ account }) => ok({ elements: clientsOf(account).questions }),
    }),

    endpoint({
      path: API_URL.GET_MEDICAL_QUESTIONS,
      body: nothing,
      answer: ({ account }) => ok({ questions: clientsOf(account).questions }),
    }),

    endpoint<{ qas: PractitionerMedicalQuestion[] }>({
      path: API_URL.SAVE_MEDICAL_QUESTIONS,
      body: z.strictObject({
        qas: z.array(
          z.union([storedQuestion.extend({ pmq_has_sub: bit, sub_questions }), newQuestion.extend({ sub_questions })]),
        ),
      }),
      answer({ account, body }) {
        const records = clientsOf(account);
        // Keeps a known id and numbers a new question. With lastId at 100, a new question with two
        // new sub-questions gets 101, and they get 102 and 103.
        const kept = (item: PractitionerMedicalQuestion) => ({
          pmq_id: item.pmq_id ?? ++records.lastId,
          pmq_question: item.pmq_question ?? item.question,
        });
        // The flag is worked out from the sub-questions themselves; the pmq_has_sub that was sent
        // is not used.
        records.questions = body.qas.map((item) => ({
          ...kept(item),
          pmq_has_sub: item.sub_questions?.length ? 1 : 0,
          sub_questions: item.sub_questions?.map(kept),
        }));
        return ok({}, 'Medical questions saved successfully.');
      },
    }),
  ],
};
