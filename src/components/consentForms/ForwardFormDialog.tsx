import { StyleSheet, View } from 'react-native';
import {
  type Check,
  Chips,
  EmailInput,
  FormButton,
  FormMessage,
  IconButton,
  PickOne,
  Sheet,
  useField,
  useForm,
} from '@/components/ui';
import { Color, type Id, size, validate } from '@/constants';
import { Actions, type Choice, type PickList, useSave } from '@/store';

type Props = {
  /** The dialog is open while there is one. */
  formId?: Id;
  onClose: () => void;
  /** For a list that can forward to a connected prescriber too. The field shows once there is one to choose. */
  prescribers?: PickList<Choice & { prescriber_id: Id }>;
};

const EMPTY = { typed: '', emails: [] as string[], connectionId: null as Id | null };

const addressChecks: Check<typeof EMPTY>[] = [
  { marks: 'typed', when: ({ typed }) => !!validate('email', typed), message: 'Please enter valid email.' },
  {
    marks: 'typed',
    when: ({ typed, emails }) => emails.includes(typed),
    message: 'This email is already added in the list!',
  },
];

/** Forwards a filled form to the addresses that have been added, and to the one that is still being typed. */
export function ForwardFormDialog({ formId, onClose, prescribers }: Props) {
  const form = useForm(EMPTY);
  const [emails, setEmails] = useField(form, 'emails');
  const [connectionId] = useField(form, 'connectionId');
  const prescriber = prescribers?.find(connectionId);
  const forward = useSave(Actions.forwardFilledConsentFormWatcher);

  function add() {
    if (!form.passes(addressChecks)) return false;
    form.set({ emails: [...form.read().emails, form.read().typed], typed: '' });
    return true;
  }

  function close() {
    form.set(EMPTY);
    form.clearErrors();
    onClose();
  }

  function send() {
    if (formId === undefined) return;
    // An address that was typed is meant to be sent to.
    const typed = form.read().typed.trim();
    if (typed && !emails.includes(typed) && !add()) return;
    const toPrescriber = prescribers && { 'forward-prescriber': prescriber?.prescriber_id ?? 0 };
    forward({ elementId: formId, emails: form.read().emails, ...toPrescriber }, close);
  }

  return (
    <Sheet
      scrolls
      showsLoader
      placement="center"
      title="Forward Consent Form"
      visible={formId !== undefined}
      onClose={close}
      closesOnBackdrop={false}
    >
      <FormMessage form={form} />
      <View style={styles.entry}>
        <View style={styles.field}>
          <EmailInput form={form} name="typed" label="Email" onSubmitEditing={add} />
        </View>
        <IconButton name="add-circle" label="Add email" color={Color.PRIMARY} size={size(42, 60)} onPress={add} />
      </View>
      {!!prescribers?.items.length && (
        <PickOne form={form} name="connectionId" list={prescribers} label="Select Prescriber" />
      )}
      <Chips items={emails} onRemove={(email) => setEmails(emails.filter((it) => it !== email))} />
      {(emails.length > 0 || !!prescriber) && <FormButton click={send}>Send</FormButton>}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: size(8, 14) },
  field: { flex: 1 },
});
