import { View } from 'react-native';
import { Label, MultiSelectView } from '@/components/ui';
import { Color, known, size } from '@/constants';
import type { PickList } from '@/store';
import type { ClientGroupChoice } from '@/store/clients/pickSources';

type Props = {
  label: string;
  groups: PickList<ClientGroupChoice>;
  selectedItems: ClientGroupChoice[];
  /** Called at every closing, with the groups in the order in which they were ticked. */
  onDoneSelect: (groups: ClientGroupChoice[]) => void;
};

/** Chooses several client groups, and lists them under the field. */
export function GroupSelectionView({ label, groups, selectedItems, onDoneSelect }: Props) {
  return (
    <View>
      <MultiSelectView
        reportsUnchanged
        label={label}
        title={label}
        items={groups.items}
        noItemsMessage={groups.emptyText}
        hasFailed={groups.hasFailed}
        onLoadData={groups.loadThen}
        selectedItems={selectedItems}
        onDoneSelect={onDoneSelect}
      />
      {selectedItems.map((group) => (
        <Label key={group.cl_grp_id} color={Color.GREY} fontSize={size(14, 22)} mt={size(6, 10)} ml={12}>
          {known`- ${group.cl_grp_name}`}
        </Label>
      ))}
    </View>
  );
}
