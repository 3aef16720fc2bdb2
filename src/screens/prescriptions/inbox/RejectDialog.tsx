import { useState } from 'react';
import { DetailRow, FieldError, FormButton, InputText, Label, Sheet } from '@/components/ui';
import { Color, size } from '@/constants';
import { Actions, useSave } from '@/store';
import type { PrescriptionRequestRecord as Row } from '@/store/prescriptions/types';

type Props = {
  /** It is open while there is one. */
  request: Row | undefined;
  onClose: () => void;
  onRejected: () => void;
};

/** A reason that was typed waits for its own request. */
export function RejectDialog({ request, onClose, onRejected }: Props) {
  const [notes, setNotes] = useState<Record<string, string>>({});
  const [lacksNote, setLacksNote] = useState(false);
  // The last request stays in sight while the dialog leaves.
  const [last, setLast] = useState(request);
  if (request && request !== last) {
    setLast(request);
    setLacksNote(false);
  }
  const reject = useSave(Actions.productPrescriptionRejectWatcher);
  if (!last) return null;

  const { id, name, client_name } = last;
  const note = notes[id] ?? '';

  /** The request may come back, and be rejected for another reason. */
  function finish() {
    setNotes({ ...notes, [id]: '' });
    onRejected();
  }

  function send() {
    setLacksNote(!note);
    if (note) reject({ elementId: id, note }, finish);
  }

  return (
    <Sheet
      scrolls
      showsLoader
      placement="center"
      closesOnBackdrop={false}
      title="Add reason"
      visible={!!request}
      onClose={onClose}
    >
      <DetailRow label="Practitioner Name :" value={name} />
      <DetailRow label="Client Name :" value={client_name} />
      <Label color={Color.DARK_GREY} fontSize={size(15, 24)}>
        Please provide the reason for rejecting this request:
      </Label>
      <FieldError error={lacksNote && !note ? 'Please enter your reason for rejection!' : ''} />
      <InputText
        multiline
        label="Enter reason"
        fontSize={size(14, 24)}
        value={note}
        onChangeText={(text) => setNotes({ ...notes, [id]: text })}
      />
      <FormButton click={send}>Update</FormButton>
    </Sheet>
  );
}
