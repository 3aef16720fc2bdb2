/*
 * Collects a four-digit code in a sheet and sends it together with the prescription held by the
 * outer form. The code has a small form of its own, so a failed check or a refused send is
 * reported here and leaves the prescription's values untouched.
 */
import { StyleSheet, View } from 'react-native';
import { CodeBoxes, type Form, FormButton, FormMessage, Sheet, useField, useForm } from '@/components/ui';
import { size } from '@/constants';
import { Actions, useSave } from '@/store';
import { codeChecks } from './prescriptionChecks';
import { type Prescription, prescriptionOnWire } from './prescriptionValues';

type Props = { prescription: Form<Prescription>; visible: boolean; onClose: () => void; onSent: () => void };

/** Asks for the code that signs the prescription, and sends it. The code lives only while the sheet is open. */
export function VerificationSheet({ prescription, visible, onClose, onSent }: Props) {
  const form = useForm({ code: '' });
  const [code, setCode, error] = useField(form, 'code');
  const create = useSave(Actions.createPrescriptionRequestWatcher);

  // The component can stay mounted while hidden, so code and errors are cleared by hand; otherwise
  // the next opening would show them again.
  function close() {
    setCode('');
    form.clearErrors();
    onClose();
  }

  // The prescription is read at the moment of sending, not when the sheet was drawn. After a
  // failure the sheet stays open with the code still in it.
  function submitPrescriptionRequest() {
    if (!form.passes(codeChecks)) return;
    create(
      prescriptionOnWire(prescription.read(), code),
      () => {
        close();
        onSent();
      },
      ({ message }) => form.setMessage(message ?? ''),
    );
  }

  return (
    <Sheet showsLoader title="Verification" placement="center" visible={visible} onClose={close}>
      <View style={styles.content}>
        <FormMessage form={form} />
        <CodeBoxes autoFocus masked digitsOnly length={4} value={code} onChange={setCode} error={error} />
        <FormButton click={submitPrescriptionRequest}>Submit</FormButton>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { gap: size(20, 32), padding: size(20, 40), paddingTop: 0 } });
