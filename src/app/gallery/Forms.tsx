import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type Check,
  DateField,
  eachRow,
  type Form,
  FormButton,
  FormInput,
  FormMessage,
  IconButton,
  InlineDateField,
  InlineSignatureField,
  isSigned,
  PictureStrip,
  RoundButton,
  Sheet,
  SheetHeading,
  type Signature,
  SignatureField,
  type StripPicture,
  useForm,
  useRows,
} from '@/components/ui';
import { Example } from './Example';

export function Forms() {
  return (
    <>
      <Questions />
      <Dates />
      <Signatures />
      <Strip />
    </>
  );
}

type Question = { text: string };
const questionChecks: Check<Question>[] = [
  { field: 'text', when: ({ text }) => !text, message: 'Please enter the question!' },
];

function Questions() {
  const form = useForm({ questions: Array.from({ length: 14 }, (_, index) => ({ text: `Allergy ${index + 1}` })) });
  const { rows, add, remove } = useRows(form, 'questions');
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  function save() {
    const checks = eachRow(form.read(), 'questions', () => questionChecks);
    if (form.passes(checks, { onlyFirst: true })) form.setMessage('Refused.', { clears: 'soon' });
  }

  return (
    <Example title="Rows in a sheet that scrolls">
      <RoundButton click={() => setOpen(true)}>Questions</RoundButton>
      <Sheet
        scrolls
        label="Questions"
        visible={isOpen}
        onClose={close}
        heading={<SheetHeading title="Questions" onPress={close} />}
      >
        <FormMessage form={form} />
        {rows.map((row, index) => (
          <QuestionRow key={index} form={row} label={`Question ${index + 1}`} onRemove={() => remove(index)} />
        ))}
        <FormButton outlined click={() => add({ text: '' })}>
          Add Question
        </FormButton>
        <FormButton click={save}>Save</FormButton>
      </Sheet>
    </Example>
  );
}

const QuestionRow = ({ form, label, onRemove }: { form: Form<Question>; label: string; onRemove: () => void }) => (
  <View style={styles.row}>
    <FormInput form={form} name="text" label={label} inputStyle={styles.wide} />
    <IconButton name="delete" label={`Delete ${label}`} onPress={onRemove} />
  </View>
);

function Dates() {
  const form = useForm({ dob: '05-03-1990', renewal: '05-03-2040', due: '70.00' });
  const [sent, setSent] = useState('');
  return (
    <Example title="Dates" reported={sent}>
      <InlineDateField form={form} name="dob" label="Select Date of Birth" onlyOldDates />
      <DateField form={form} name="renewal" label="Pin Renewal Date" onlyFutureDates />
      <FormInput form={form} name="due" label="Amount Due" editable={false} />
      <RoundButton click={() => form.set({ dob: '', renewal: '' })}>Next client</RoundButton>
      <RoundButton click={() => form.passes([]) && setSent(`born: ${form.read().dob || 'unknown'}`)}>Send</RoundButton>
    </Example>
  );
}

function Signatures() {
  const form = useForm<{ client: Signature; own: Signature }>({ client: {}, own: {} });
  const check = () =>
    form.passes([
      { field: 'client', when: ({ client }) => !isSigned(client), message: 'Please add client signature.' },
      { field: 'own', when: ({ own }) => !isSigned(own), message: 'Please add your signature.' },
    ]);
  return (
    <Example title="Signatures">
      <SignatureField form={form} name="client" label="Client Signature:" title="Client Signature" />
      <InlineSignatureField form={form} name="own" label="Practitioner signature" />
      <RoundButton click={check}>Check signatures</RoundButton>
    </Example>
  );
}

function Strip() {
  const form = useForm<{ pictures: StripPicture[] }>({ pictures: [{ uri: 'data:image/png;base64,AAAA' }] });
  return (
    <Example title="Up to two pictures; the stored one is broken">
      <PictureStrip form={form} name="pictures" label="Before Photograph (Upto 2)" fullLabel="Before Photo" max={2} />
    </Example>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, wide: { flex: 1 } });
