import { StyleSheet, View } from 'react-native';
import { DropDownSelect, FormButton, Label, Sheet } from '@/components/ui';
import { type Id, size } from '@/constants';
import type { PickList } from '@/store';

type Props = {
  visible: boolean;
  clinics: PickList;
  chosen: Id;
  onChoose: (clinic: Id) => void;
  onClose: () => void;
  onReset: () => void;
  onSave: () => void;
};

export function ClinicFilter({ visible, clinics, chosen, onChoose, onClose, onReset, onSave }: Props) {
  const heading = (
    <Label role="heading" bolder align="center" fontSize={size(17, 28)} style={styles.heading}>
      Filters
    </Label>
  );
  return (
    <Sheet visible={visible} label="Filters" heading={heading} onClose={onClose}>
      <View style={styles.content}>
        <DropDownSelect
          label="Select Clinic"
          title="Select Clinic"
          items={clinics.items}
          noItemsMessage={clinics.emptyText}
          hasFailed={clinics.hasFailed}
          onLoadData={clinics.loadThen}
          titleKey="title"
          truncateSelectedText={false}
          selectedItem={clinics.find(chosen)}
          onDoneSelect={(clinic) => onChoose(clinic.id)}
        />
        <View style={styles.buttons}>
          <FormButton outlined style={styles.button} click={onClose}>
            Close
          </FormButton>
          <FormButton outlined style={styles.button} click={onReset}>
            Reset
          </FormButton>
          <FormButton style={styles.button} click={onSave}>
            Save
          </FormButton>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  heading: { padding: size(18, 28) },
  content: { gap: size(24, 40), padding: size(20, 40), paddingTop: 0 },
  buttons: { flexDirection: 'row', gap: size(10, 20) },
  button: { flex: 1 },
});
