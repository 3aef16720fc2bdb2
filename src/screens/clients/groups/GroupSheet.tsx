/*
 * A form for one group that keeps no state of its own. Each change hands the caller a full copy of
 * the group with one field replaced, and the new value returns through `group`.
 */
import { FormButton, InputText, Sheet, Toggle } from '@/components/ui';
import { size } from '@/constants';
import type { ClientGroupSaveRequest } from '@/store/clients/types';
import { GroupPicture } from './GroupRow';

type Props = {
  visible: boolean;
  group: ClientGroupSaveRequest;
  onChange: (group: ClientGroupSaveRequest) => void;
  onSave: () => void;
  onClose: () => void;
};

export function GroupSheet({ visible, group, onChange, onSave, onClose }: Props) {
  // The id alone tells editing from creating, so no separate mode is passed in.
  const title = group.elementId ? 'Edit Group' : 'Create Group';
  return (
    <Sheet scrolls showsLoader title={title} visible={visible} onClose={onClose}>
      <GroupPicture side={size(84, 130)} />
      <InputText
        label="Client group name"
        fontSize={size(14, 24)}
        value={group.name}
        onChangeText={(name) => onChange({ ...group, name })}
      />
      <Toggle
        label="Group status"
        value={group.status === 1}
        onValueChange={(isOn) => onChange({ ...group, status: isOn ? 1 : 0 })}
      />
      <FormButton click={onSave}>SAVE</FormButton>
    </Sheet>
  );
}
