/*
 * Edits the note that belongs to a facial map. Typing writes straight into the form and marks the
 * map as updated, so Done and the close icon do the same: they close the sheet, and neither takes
 * the text back.
 */
import { FormButton, InputText, Sheet, SheetHeading, useField } from '@/components/ui';
import { size } from '@/constants';
import type { ConsentForm } from '../fill/consentValues';

type Props = { form: ConsentForm; editTitle: string; visible: boolean; onClose: () => void };

export function NoteSheet({ form, editTitle, visible, onClose }: Props) {
  const [note] = useField(form, 'canvasText');
  // Follows the text as it is typed: the first character switches to editTitle, and emptying the
  // box switches back.
  const title = note ? editTitle : 'Add Note';
  return (
    <Sheet
      scrolls
      label="Note"
      placement="center"
      visible={visible}
      onClose={onClose}
      heading={<SheetHeading title={title} icon="close" iconLabel="Close" onPress={onClose} />}
    >
      <InputText
        multiline
        label="Enter text"
        fontSize={size(14, 24)}
        value={note}
        onChangeText={(canvasText) => form.set({ canvasText, isMapUpdated: true })}
      />
      <FormButton click={onClose}>Done</FormButton>
    </Sheet>
  );
}
