import { useState } from 'react';
import { FieldError, FormButton, InputText, Label, Sheet } from '@/components/ui';
import { Color, type Id, size } from '@/constants';
import { Actions, useSave } from '@/store';

type Props = {
  /** It is open while there is one. */
  requestId: Id | undefined;
  onClose: () => void;
  onRejected: () => void;
};

/** The note stays for the next rejection. */
export function RejectDialog({ requestId, onClose, onRejected }: Props) {
  const [note, setNote] = useState('');
  const [error, setError] = useState('');
  const reject = useSave(Actions.productPrescriptionRejectWatcher);

  function send() {
    if (!note) return setError('Please enter your reason for rejection!');
    if (requestId !== undefined) reject({ elementId: requestId, note }, onRejected);
  }

  return (
    <Sheet
      scrolls
      showsLoader
      placement="center"
      closesOnBackdrop={false}
      title="Add reason"
      visible={requestId !== undefined}
      onClose={onClose}
    >
      <Label color={Color.DARK_GREY} fontSize={size(15, 24)}>
        Please provide the reason for rejecting this request:
      </Label>
      <FieldError error={error} />
      <InputText multiline label="Enter reason" fontSize={size(14, 24)} value={note} onChangeText={setNote} />
      <FormButton click={send}>Update</FormButton>
    </Sheet>
  );
}
