/*
 * Draws one multiline input for each pharmacy question and binds it to the answers group inside
 * the form's patient group.
 */
import { StyleSheet } from 'react-native';
import { FormField, FormInput, groupOf, useField } from '@/components/ui';
import { size } from '@/constants';
import type { SectionProps } from '../prescriptionValues';

/** What the pharmacy asks of the prescriber. */
export function Questions({ form }: SectionProps) {
  const [questions] = useField(form, 'pharmacyQuestions');
  // An answer is stored under the question's own text, not its index, so reordering the questions
  // keeps answers with their questions.
  const answers = groupOf(groupOf(form, 'patient'), 'answers');
  if (!questions.length) return null;
  return (
    <FormField form={form} name="pharmacyQuestions" style={styles.column}>
      {questions.map((question, index) => (
        <FormInput
          key={index}
          multiline
          form={answers}
          name={question}
          caption={question}
          placeholder="Write answer here..."
        />
      ))}
    </FormField>
  );
}

const styles = StyleSheet.create({ column: { gap: size(14, 24), marginTop: size(6, 10) } });
