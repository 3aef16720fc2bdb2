// The record card's own controls.
import { StyleSheet, View } from 'react-native';
import {
  Caption,
  choosePicture,
  CircleImageView,
  EditablePicture,
  FileChooserView,
  type Form,
  FormInput,
  useField,
  useIrreplaceable,
} from '@/components/ui';
import { type Id, size } from '@/constants';
import { Actions, type PickList, useSave } from '@/store';
import type { ClientGroupChoice } from '@/store/clients/pickSources';
import { GroupSelectionView } from '../groups/GroupSelectionView';
import type { CardValues } from './cardValues';

type Props = { form: Form<CardValues> };

type PortraitProps = Props & {
  elementId: Id;
  /** Runs it once the password has been given, where the card needs one. */
  guard: (change: () => void) => void;
};

/** A picked picture waits for the card's save. A stored one is removed on the server at once. */
export function Portrait({ form, elementId, guard }: PortraitProps) {
  const [stored, setStored] = useField(form, 'portrait');
  const [picked, setPicked] = useField(form, 'newPortrait');
  useIrreplaceable(!!picked);
  const removeStored = useSave(Actions.removeClientProfileWatcher);
  const uri = picked?.uri ?? stored;

  const removeProfilePicture = () =>
    picked ? setPicked(undefined) : guard(() => removeStored({ elementId }, () => setStored('')));

  return (
    <EditablePicture
      title="Select Profile Picture"
      uri={uri}
      onPicked={setPicked}
      onRemove={uri ? removeProfilePicture : undefined}
    />
  );
}

export function Landline({ form }: Props) {
  return (
    <View style={styles.row}>
      <FormInput
        form={form}
        name="area_code"
        label="Area code"
        keyboardType="phone-pad"
        next="landline_number"
        inputStyle={styles.area}
      />
      <FormInput
        form={form}
        name="landline_number"
        label="Enter Landline (optional)"
        keyboardType="phone-pad"
        inputStyle={styles.fill}
      />
    </View>
  );
}

export function IdentityPhoto({ form }: Props) {
  const [{ picked, stored }, setIdentity] = useField(form, 'identity');
  useIrreplaceable(!!picked);
  const uri = picked?.uri ?? stored;
  const choose = () =>
    choosePicture({ title: 'Select Client Id', onPicked: (picture) => setIdentity({ picked: picture }) });
  return (
    <View>
      <Caption>Client Id (optional):</Caption>
      <FileChooserView label="Client Id" onPress={choose} />
      {!!uri && <CircleImageView uri={uri} label="Client Id" size={size(60, 100)} style={styles.identity} />}
    </View>
  );
}

export function Groups({ form, groups }: Props & { groups: PickList<ClientGroupChoice> }) {
  const [ids, setIds] = useField(form, 'client_group');
  // The list may lack some, such as inactive ones. They can't be unticked here, so they stay.
  const unlisted = ids.filter((id) => !groups.find(id));
  return (
    <GroupSelectionView
      label="Add to Group"
      groups={groups}
      selectedItems={groups.findAll(ids)}
      onDoneSelect={(chosen) => setIds([...unlisted, ...chosen.map((group) => group.cl_grp_id)])}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(8, 14) },
  area: { width: size(100, 172) },
  fill: { flex: 1 },
  identity: { marginTop: size(10, 16) },
});
