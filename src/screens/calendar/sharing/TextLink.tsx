import { useState } from 'react';
import { FieldError, FormButton } from '@/components/ui';
import { Actions, useSave } from '@/store';
import { ModalPage } from '../ModalPage';
import { ChooseClients } from './ChooseClients';
import { useRecipients } from './useRecipients';

export function TextLink({ onClose }: { onClose: () => void }) {
  const [isChoosing, setChoosing] = useState(false);
  const send = useSave(Actions.sendLinkToSmsWatcher);
  const recipients = useRecipients((phoneNos, toAll, reject) =>
    send({ ...(!toAll && { phoneNos }), 'select-all-client': toAll }, onClose, reject),
  );

  function leaveStep() {
    setChoosing(false);
    recipients.clear();
  }

  return (
    <ModalPage
      title="Text link"
      message={<FieldError error={recipients.error} />}
      onBack={isChoosing ? leaveStep : undefined}
      onClose={onClose}
    >
      {isChoosing ? (
        <ChooseClients by="text" recipients={recipients} />
      ) : (
        <>
          <FormButton outlined click={() => setChoosing(true)}>
            Select clients
          </FormButton>
          <FormButton outlined click={recipients.sendToAll}>
            Text all clients
          </FormButton>
        </>
      )}
    </ModalPage>
  );
}
