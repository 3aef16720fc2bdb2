/*
 * Edits a subject and a message in a form that the parent owns, and lets the parent send it once
 * both are filled. The text therefore outlives the sheet.
 */
import { type Form, FormButton, FormInput, Sheet } from '@/components/ui';
import { size } from '@/constants';
import { showAlert } from '@/services/alerts';

export type EmailText = { subject: string; message: string };

type Props = { visible: boolean; form: Form<EmailText>; onSend: () => void; onClose: () => void };

export function EmailSheet({ visible, form, onSend, onClose }: Props) {
  // One alert at a time, the subject first: with both fields empty only the subject is asked for.
  // `onSend` gets no text, as `useClientMessages` reads the same form again.
  function send() {
    const { subject, message } = form.read();
    if (subject && message) return onSend();
    showAlert('Warning', subject ? 'Please enter email message!' : 'Please enter email subject!', [{ text: 'Ok' }]);
  }

  return (
    <Sheet scrolls title="Send Email" visible={visible} onClose={onClose}>
      <FormInput form={form} name="subject" label="Subject" next="message" />
      <FormInput form={form} name="message" label="Message" multiline noReturnKey height={size(120, 200)} />
      <FormButton click={send}>Send</FormButton>
    </Sheet>
  );
}
