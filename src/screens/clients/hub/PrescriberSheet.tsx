/*
 * Lets the user pick one prescriber and confirm, then hands the prescriber's id to the parent,
 * which does the sending. The choice is kept here, and the parent's `key` drops it when another
 * client is opened.
 */
import { useState } from 'react';
import { DropDownSelect, Sheet, SheetHeading } from '@/components/ui';
import type { Id } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import type { ConnectRequestRecord } from '@/store/prescribers/types';

type Props = {
  visible: boolean;
  prescribers: ConnectRequestRecord[];
  onSend: (prescriberId: Id) => void;
  onClose: () => void;
};

const TITLE = 'Send medical form to prescriber';

export function PrescriberSheet({ visible, prescribers, onSend, onClose }: Props) {
  const [chosen, setChosen] = useState<ConnectRequestRecord>();

  function finish() {
    // With nothing chosen, or a record without a prescriber id, the button merely closes the sheet
    // and no question is asked.
    if (!chosen?.prescriber_id) return onClose();
    askYesOrNo('Warning', 'Are you sure you want to send medical form to prescriber?', () => {
      // Cleared only after a yes, so a refused question keeps the choice. The next line still
      // reads the old record, since `chosen` is a constant of this render.
      setChosen(undefined);
      onSend(chosen.prescriber_id);
    });
  }

  return (
    <Sheet
      scrolls
      label={TITLE}
      visible={visible}
      onClose={onClose}
      heading={<SheetHeading title={TITLE} iconLabel="Send" onPress={finish} />}
    >
      <DropDownSelect
        label="Select Prescriber"
        title="Select Prescriber"
        items={prescribers}
        titleKey="name"
        truncateSelectedText={false}
        selectedItem={chosen}
        onDoneSelect={setChosen}
      />
    </Sheet>
  );
}
