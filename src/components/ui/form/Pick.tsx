// The form fields for a `usePickList`. The form holds ids, the list knows their titles.
import { View } from 'react-native';
import { Color, type Id, size } from '@/constants';
import type { PickList } from '@/store';
import { DropDownSelect } from '../choice/DropDownSelect';
import { MultiSelectView } from '../choice/MultiSelectView';
import { Label } from '../Label';
import { type Form, useField } from './useForm';

type Props<Values extends object, Held> = {
  form: Form<Values>;
  name: { [Name in keyof Values]: Values[Name] extends Held ? Name : never }[keyof Values];
  list: PickList;
  label: string;
  /** The heading of the sheet, when that is not the label. */
  title?: string;
};

/** Chooses one id. */
export function PickOne<Values extends object>({
  form,
  name,
  list,
  label,
  title = label,
  disabled,
}: Props<Values, Id | null> & { disabled?: boolean }) {
  const [id, setId, error] = useField(form, name);
  return (
    <DropDownSelect
      label={label}
      title={title}
      error={error}
      items={list.items}
      noItemsMessage={list.emptyText}
      titleKey="title"
      truncateSelectedText={false}
      disabled={disabled}
      selectedItem={list.find(id as Id | null)}
      onDoneSelect={(item) => setId(item.id as typeof id)}
    />
  );
}

/** Chooses several ids, and lists their titles under the field. */
export function PickMany<Values extends object>({ form, name, list, label, title = label }: Props<Values, Id[]>) {
  const [ids, setIds, error] = useField(form, name);
  const chosen = list.findAll(ids as Id[]);
  return (
    <View>
      <MultiSelectView
        label={label}
        title={title}
        error={error}
        items={list.items}
        noItemsMessage={list.emptyText}
        selectedItems={chosen}
        onDoneSelect={(items) => setIds(items.map((item) => item.id) as typeof ids)}
      />
      {chosen.map((item) => (
        <Label key={item.id} color={Color.GREY} fontSize={size(14, 22)} mt={size(6, 10)} ml={12}>
          {`- ${item.title}`}
        </Label>
      ))}
    </View>
  );
}
