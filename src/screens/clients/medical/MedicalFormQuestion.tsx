import { QuestionBox, YesNoQuestion } from '@/components/questions/YesNoQuestion';
import { Label } from '@/components/ui';
import { size } from '@/constants';
import { Actions, dispatch } from '@/store';
import { answersOf } from '@/store/clients/questionnaire';
import type { MedicalQuestionItem } from '@/store/clients/types';

type Props = { question: MedicalQuestionItem; index: number; onAnswered: () => void };

/** One question, or a heading with its sub-questions. The answers go to the store. */
export function MedicalFormQuestion({ question, index, onAnswered }: Props) {
  const isHeading = !!question.subQuestions?.length;
  return (
    <QuestionBox>
      {isHeading && (
        <Label bolder fontSize={size(16, 26)}>
          {question.question}
        </Label>
      )}
      {answersOf(question).map((item, at) => {
        const subIndex = isHeading ? at : -1;
        return (
          <YesNoQuestion
            key={at}
            text={item.question}
            answer={item.answer}
            comment={item.comment}
            commentLabel="Notes"
            onAnswer={(answer) => {
              dispatch(Actions.setMedicalFormAnswers(index, subIndex, item.id, answer, 'answer'));
              onAnswered();
            }}
            onComment={(text) => dispatch(Actions.setMedicalFormAnswers(index, subIndex, item.id, text, 'comment'))}
          />
        );
      })}
    </QuestionBox>
  );
}
