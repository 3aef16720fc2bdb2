import { useState } from 'react';
import { Chips, EmailInput, FieldError, FormButton, useForm } from '@/components/ui';
import { validate } from '@/constants';
import { Actions, useSave } from '@/store';
import { ModalPage } from '../ModalPage';
import { ChooseClients } from './ChooseClients';
import { useRecipients } from './useRecipients';

export function EmailLink({ onClose }: { onClose: () => void }) {
  const [step, setStep] = useState<'typing' | 'choosing'>();
  const form = useForm({ newEmail: '' });
  const send = useSave(Actions.sendLinkToEmailWatcher);
  const recipients = useRecipients((emails, toAll, reject) =>
    send({ emails, 'select-all-client': toAll }, onClose, reject),
  );

  function sendToTyped() {
    const address = form.read().newEmail.trim();
    // After a refused sending they stand under the empty field.
    if (!address && recipients.chosen.length) return recipients.send();
    if (!address || validate('email', address)) return recipients.tell('Please enter correct email!');
    form.set({ newEmail: '' });
    recipients.addAndSend(address);
  }

  function leaveStep() {
    setStep(undefined);
    recipients.clear();
  }

  return (
    <ModalPage
      title="Email link"
      message={<FieldError error={recipients.error} />}
      onBack={step && leaveStep}
      onClose={onClose}
    >
      {!step && (
        <>
          <FormButton outlined click={() => setStep('typing')}>
            Enter email address
          </FormButton>
          <FormButton outlined click={() => setStep('choosing')}>
            Select clients
          </FormButton>
          <FormButton outlined click={recipients.sendToAll}>
            Email all clients
          </FormButton>
        </>
      )}
      {step === 'typing' && (
        <>
          <EmailInput form={form} name="newEmail" label="Enter New Email" onSubmitEditing={sendToTyped} />
          <Chips items={recipients.chosen} onRemove={recipients.remove} />
          <FormButton click={sendToTyped}>Send</FormButton>
        </>
      )}
      {step === 'choosing' && <ChooseClients by="email" recipients={recipients} />}
    </ModalPage>
  );
}
