// The form fields for a `usePickList`. The form holds ids, the list knows their titles.
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Color, type Id, known, sameId, showMessage, size } from '@/constants';
import type { Choice, PickList } from '@/store';
import { Label } from '../basics/Label';
import { DropDownSelect } from '../choice/DropDownSelect';
import { MultiSelectView } from '../choice/MultiSelectView';
import type { FieldOf } from './checks';
import { type Form, useField, useFieldPlace } from './useForm';

type Props<Values extends object, Held, Item extends Choice> = {
  form: Form<Values>;
  name: FieldOf<Values, Held>;
  list: PickList<Item>;
  label: string;
  /** The heading of the sheet, when that is not the label. */
  title?: string;
  /** What a stored record says of its choice: it shows where the list lacks it, or has not arrived. */
  stored?: readonly NoInfer<Item>[];
  /** The field loads the list when it is first opened, or each time. */
  loadsOnOpening?: boolean | 'always';
  /** The list's empty text shows under the field, in place of the banner. */
  emptyTextInline?: boolean;
  /** Follows a tap while there is nothing to choose. */
  onEmptyTap?: () => void;
};

/** What both fields make of the form and the list. */
function usePick<Values extends object, Held, Item extends Choice>(props: Props<Values, Held, Item>) {
  const { form, name, list, label, title = label, stored } = props;
  const [held, setHeld, error] = useField(form, name);
  const place = useFieldPlace(form, name);

  function tellOfNothing() {
    const text = list.emptyText || 'Items is not loaded yet. Please try again';
    // A list that is on its way makes the text untrue.
    if (props.emptyTextInline) form.setError(name, text, list.isWhole ? {} : { clears: 'soon' });
    else showMessage('warn', '', text);
    props.onEmptyTap?.();
  }

  return {
    held: held as Held,
    hold(next: Held) {
      setHeld(next as typeof held);
      form.setError(name, '');
    },
    find: (id: Id | null) => list.find(id) ?? stored?.find((item) => sameId(item.id, id)),
    field: {
      ref: place,
      label,
      title,
      error,
      items: list.items,
      showError: true,
      onShowError: tellOfNothing,
      dynamicLoadData: !!props.loadsOnOpening && list.items.length === 0,
      loadsEachTime: props.loadsOnOpening === 'always',
      hasFailed: list.hasFailed,
      onLoadData: list.loadThen,
    },
  };
}

type OneProps<Item extends Choice> = Pick<
  ComponentProps<typeof DropDownSelect<Item>>,
  | 'disabled'
  | 'validateItem'
  | 'infomessage'
  | 'infoColor'
  | 'colorSelection'
  | 'showConsentDetail'
  | 'forceOpenModal'
  | 'onClose'
> & {
  /** Follows a new choice by the user; the form has it already. */
  onChosen?: (item: Item) => void;
};

/** Chooses one id. */
export function PickOne<Values extends object, Item extends Choice>(
  props: Props<Values, Id | null, Item> & OneProps<Item>,
) {
  const { held, hold, find, field } = usePick<Values, Id | null, Item>(props);
  return (
    <DropDownSelect
      {...props}
      {...field}
      titleKey="title"
      truncateSelectedText={false}
      selectedItem={find(held)}
      onDoneSelect={(item) => {
        hold(item.id);
        props.onChosen?.(item);
      }}
    />
  );
}

type ManyProps<Item> = {
  /** The noun in "3 items selected". */
  selectText?: string;
  /** The first entry stands alone, the others under "Consent Forms". */
  withMedicalForm?: boolean;
  /** Follows a changed choice by the user; the form has it already. */
  onChosen?: (items: Item[]) => void;
};

/** Chooses several ids, and lists their titles under the field. */
export function PickMany<Values extends object, Item extends Choice>(
  props: Props<Values, Id[], Item> & ManyProps<Item>,
) {
  const { list, selectText, onChosen } = props;
  const { held, hold, find, field } = usePick<Values, Id[], Item>(props);
  // What is no longer offered stays chosen, and needs a row to be unticked.
  const withdrawnOf = (id: Id) => (list.isWhole ? ({ id, title: 'No longer offered' } as Item) : undefined);
  const chosen = held.flatMap((id) => find(id) ?? withdrawnOf(id) ?? []);
  const withdrawn = list.isWhole ? chosen.filter(({ id }) => !list.find(id)) : [];

  function take(items: Item[]) {
    hold(items.map((item) => item.id));
    onChosen?.(items);
  }

  return (
    <View>
      <MultiSelectView
        {...field}
        items={[...list.items, ...withdrawn]}
        selectText={selectText}
        withMedicalForm={props.withMedicalForm}
        selectedItems={chosen}
        onDoneSelect={take}
      />
      {chosen.map((item) => (
        <Label key={item.id} color={Color.GREY} fontSize={size(14, 22)} mt={size(6, 10)} ml={12}>
          {known`- ${item.title}`}
        </Label>
      ))}
    </View>
  );
}
