import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormButton, PasswordInput, Sheet, useForm } from '@/components/ui';
import { size } from '@/constants';
import { Actions, useSave } from '@/store';

type Props = {
  visible: boolean;
  /** Every way of closing, also just before `onPassed`. Turn `visible` off here. */
  onClose: () => void;
  /** The server has confirmed the password. */
  onPassed: () => void;
};

const TITLE = 'Enter password';

/** Asks for the account's password again, before something that only its owner may do. */
export function PasswordSheet({ visible, onClose, onPassed }: Props) {
  const form = useForm({ password: '' });
  const check = useSave(Actions.checkPasswordWatcher);
  const closings = useRef(0);
  const setError = (error: string) => form.setError('password', error, { clears: 'soon' });

  function close() {
    closings.current += 1;
    form.set({ password: '' });
    setError('');
    onClose();
  }

  function submit() {
    const { password } = form.read();
    setError(password ? '' : 'Please enter password!');
    if (!password) return;
    const closingsBefore = closings.current;
    check({ password }, () => {
      // Whoever closed the sheet during the check has changed their mind.
      if (closings.current !== closingsBefore) return;
      close();
      onPassed();
    });
  }

  return (
    <Sheet showsLoader title={TITLE} visible={visible} onClose={close}>
      <View style={styles.content}>
        <PasswordInput form={form} name="password" label={TITLE} onSubmitEditing={submit} />
        <View style={styles.buttons}>
          <FormButton style={styles.button} click={submit}>
            Submit
          </FormButton>
          <FormButton style={styles.button} click={close} outlined>
            Cancel
          </FormButton>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: size(20, 32), padding: size(20, 40), paddingTop: 0 },
  buttons: { flexDirection: 'row', gap: size(12, 20) },
  button: { flex: 1 },
});
