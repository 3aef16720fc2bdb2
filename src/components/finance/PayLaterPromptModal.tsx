import { StyleSheet, View } from 'react-native';
import { FormButton, Icon, Label, Sheet } from '@/components/ui';
import { Color, size } from '@/constants';
import { useUser } from '@/store';
import { NOT_SET_UP, payLaterStatusOf } from './payLaterStatus';

type Props = {
  visible: boolean;
  /** Asks whether the client may apply. Else it tells why that is not possible yet. */
  isQuestion: boolean;
  /** Turn `visible` off in both. The back key cancels. */
  onYes?: () => void;
  onCancel?: () => void;
};

const QUESTION =
  'Do you want to allow client to apply for buy now, pay later? They will need to finish buy now, pay later procedure to get it approved.';
const PENDING = 'Your Buy Now, Pay later account is currently pending approval';

export function PayLaterPromptModal({ visible, isQuestion, onYes, onCancel }: Props) {
  const reason = payLaterStatusOf(useUser()) === 'notSetUp' ? NOT_SET_UP : PENDING;
  return (
    <Sheet placement="center" label="Buy now, pay later" visible={visible} onClose={onCancel} closesOnBackdrop={false}>
      <View style={styles.card}>
        <Icon name={isQuestion ? 'help-outline' : 'info-outline'} size={50} />
        <Label align="center" color={Color.DARK_GREY} fontSize={size(16, 24)}>
          {isQuestion ? QUESTION : reason}
        </Label>
        <View style={styles.buttons}>
          {isQuestion && (
            <FormButton style={styles.button} click={onYes}>
              YES
            </FormButton>
          )}
          <FormButton style={styles.button} click={onCancel} outlined={isQuestion}>
            {isQuestion ? 'CANCEL' : 'OK'}
          </FormButton>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: size(16, 26), padding: size(20, 36) },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: size(12, 20) },
  button: { flex: 1 },
});
