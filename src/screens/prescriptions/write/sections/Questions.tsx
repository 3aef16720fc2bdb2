import { StyleSheet } from 'react-native';
import { type Form, FormField, FormInput, useField, useRows } from '@/components/ui';
import { size } from '@/constants';
import type { Prescription, SectionProps } from '../prescriptionValues';

/** What the pharmacy asks of the prescriber. */
export function Questions({ form }: SectionProps) {
  const { rows } = useRows(form, 'pharmacyQuestions');
  if (!rows.length) return null;
  return (
    <FormField form={form} name="pharmacyQuestions" style={styles.column}>
      {rows.map((row, index) => (
        <Question key={index} row={row} />
      ))}
    </FormField>
  );
}

function Question({ row }: { row: Form<Prescription['pharmacyQuestions'][number]> }) {
  const [question] = useField(row, 'question');
  return <FormInput multiline form={row} name="answer" caption={question} placeholder="Write answer here..." />;
}

const styles = StyleSheet.create({ column: { gap: size(14, 24), marginTop: size(6, 10) } });
