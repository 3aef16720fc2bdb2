import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DropDownSelect, Sheet, SheetHeading } from '@/components/ui';
import { type Id, size } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import type { ConnectRequestRecord } from '@/store/prescribers/types';

type Props = { visible: boolean; prescribers: ConnectRequestRecord[]; onSend: (prescriberId: Id) => void; onClose: () => void };

const TITLE = 'Send medical form to prescriber';

export function PrescriberSheet({ visible, prescribers, onSend, onClose }: Props) {
  const [chosen, setChosen] = useState<ConnectRequestRecord>();

  function finish() {
    if (!chosen?.prescriber_id) return onClose();
    askYesOrNo('Warning', 'Are you sure you want to send medical form to prescriber?', () => {
      setChosen(undefined);
      onSend(chosen.prescriber_id);
    });
  }

  return (
    <Sheet label={TITLE} visible={visible} onClose={onClose} heading={<SheetHeading title={TITLE} iconLabel="Send" onPress={finish} />}>
      <DropDownSelect
        label="Select Prescriber"
        title="Select Prescriber"
        items={prescribers}
        titleKey="name"
        truncateSelectedText={false}
        selectedItem={chosen}
        onDoneSelect={setChosen}
        style={styles.field}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({ field: { paddingHorizontal: size(20, 40), paddingBottom: size(40, 64) } });
