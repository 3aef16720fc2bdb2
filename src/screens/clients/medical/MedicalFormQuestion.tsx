/*
 * Renders one entry of the questionnaire, either as a single yes/no question or as a title above
 * several. Both ways end in `AnswerField`, which reads and writes its own row's form, so no
 * answers pass through the parent.
 */
import { QuestionBox, YesNoQuestion } from '@/components/questions/YesNoQuestion';
import { type Form, FormField, Label, partOf, useField, useRows } from '@/components/ui';
import { size } from '@/constants';
import type { Answer, MedicalQuestion } from './medicalValues';

/** One question, or a heading with its sub-questions. */
export function MedicalFormQuestion({ form }: { form: Form<MedicalQuestion> }) {
  const [question] = useField(form, 'question');
  const subQuestions = useRows(form, 'subQuestions');
  // The number of sub-questions alone decides. A heading's own answer has no field here, and
  // `medicalChecks` does not ask for it either.
  if (subQuestions.rows.length === 0)
    return (
      <QuestionBox>
        <AnswerField form={partOf(form)} />
      </QuestionBox>
    );
  return (
    <QuestionBox>
      <Label bolder fontSize={size(16, 26)}>
        {question}
      </Label>
      {subQuestions.rows.map((row, index) => (
        <AnswerField key={index} form={row} />
      ))}
    </QuestionBox>
  );
}

/**
 * `FormField` is tied to `answer`, the field that the check for unanswered questions names. The
 * note is stored beside it in the same row.
 */
function AnswerField({ form }: { form: Form<Answer> }) {
  const [question] = useField(form, 'question');
  const [answer, setAnswer] = useField(form, 'answer');
  const [comment, setComment] = useField(form, 'comment');
  return (
    <FormField form={form} name="answer">
      <YesNoQuestion
        text={question}
        answer={answer}
        comment={comment}
        commentLabel="Notes"
        onAnswer={setAnswer}
        onComment={setComment}
      />
    </FormField>
  );
}
