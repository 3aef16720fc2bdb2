import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Label, MultiSelectView } from '@/components/ui';
import { Color, size } from '@/constants';
import type { ClientGroupRecord } from '@/store/clients/types';
import { titled } from '@/store/usePickList';

type Props = {
  label: string;
  /** The heading of the sheet, when that is not the label. */
  title?: string;
  items: ClientGroupRecord[];
  selectedItems: ClientGroupRecord[];
  /** Called at every closing, with the groups in the order in which they were ticked. */
  onDoneSelect: (groups: ClientGroupRecord[]) => void;
  noItemsMessage?: string;
  style?: StyleProp<ViewStyle>;
};

const choicesOf = (groups: ClientGroupRecord[]) => titled(groups, 'cl_grp_id', 'cl_grp_name');

/** Chooses several client groups, and lists them under the field. */
export function GroupSelectionView({ label, title = label, items, selectedItems, style, ...choice }: Props) {
  return (
    <View style={style}>
      <MultiSelectView
        {...choice}
        reportsUnchanged
        label={label}
        title={title}
        items={choicesOf(items)}
        selectedItems={choicesOf(selectedItems)}
      />
      {selectedItems.map((group) => (
        <Label key={group.cl_grp_id} color={Color.GREY} fontSize={size(14, 22)} mt={size(6, 10)} ml={12}>
          {`- ${group.cl_grp_name}`}
        </Label>
      ))}
    </View>
  );
}
