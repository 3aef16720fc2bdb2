import { StyleSheet, View } from 'react-native';
import { QuestionBox } from '@/components/questions/YesNoQuestion';
import { type Form, FormInput, IconButton, useRows } from '@/components/ui';
import { Color, showMessage, size } from '@/constants';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { newQuestion, type QuestionRow } from './questionValues';

/** Adds an empty question to the rows, unless their last is still empty. */
export function addQuestion({ rows, add }: { rows: Form<QuestionRow>[]; add: (row: QuestionRow) => void }) {
  if (rows.at(-1)?.read().text === '') showMessage('error', 'ERROR', 'Please enter last question first!');
  else add(newQuestion());
}

/** `number` is "2" for the second question, and "2.1" for its first sub-question. */
type Props = { row: Form<QuestionRow>; number: string; onDelete: () => void };

export function QuestionEditor(props: Props) {
  const { row, number } = props;
  const subs = useRows(row, 'subs');
  return (
    <QuestionBox>
      <QuestionLine {...props} />
      <View style={styles.subs}>
        {subs.rows.map((sub, index) => (
          <QuestionLine key={index} row={sub} number={`${number}.${index + 1}`} onDelete={() => subs.remove(index)} />
        ))}
        <View style={styles.buttons}>
          <IconButton
            name="add-circle-outline"
            label={`Add sub question to question ${number}`}
            size={size(26, 40)}
            onPress={() => addQuestion(subs)}
          />
          <IconButton
            name="info-outline"
            label="Info"
            color={Color.GREY}
            size={size(22, 34)}
            onPress={() => showAlert('Info', 'Add sub questions for this question.')}
          />
        </View>
      </View>
    </QuestionBox>
  );
}

function QuestionLine({ row, number, onDelete }: Props) {
  const askToDelete = () =>
    askYesOrNo(
      'Delete Question',
      'Are you sure you want to delete this question? This will also remove any subquestions.',
      onDelete,
    );
  return (
    <View role="group" aria-label={`Question ${number}`} style={styles.line}>
      <FormInput
        form={row}
        name="text"
        label="Type your question here"
        multiline
        noReturnKey
        height={size(76, 120)}
        inputStyle={styles.text}
      />
      <IconButton
        name="delete-outline"
        label={`Delete question ${number}`}
        color={Color.RED}
        size={size(24, 38)}
        onPress={askToDelete}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: size(0, 10), marginRight: -8 },
  text: { flex: 1 },
  subs: { gap: size(8, 16), marginLeft: size(22, 44), marginVertical: -8 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: size(0, 10), marginRight: -8 },
});
