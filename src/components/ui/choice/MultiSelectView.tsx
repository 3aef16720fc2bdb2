import { useState } from 'react';
import { ChoiceField } from './ChoiceField';
import { ChoiceSheet } from './ChoiceSheet';
import { type Entry, holds, isSameChoice, toggled } from './entries';
import { type ChoiceFieldProps, useChoiceField } from './useChoiceField';

type Props<Item> = ChoiceFieldProps<Item> & {
  selectedItems?: readonly Item[];
  /** Called on closing, when the choice has changed. The screen passes it back as `selectedItems`. */
  onDoneSelect?: (items: Item[]) => void;
  /** `onDoneSelect` is called at every closing. */
  reportsUnchanged?: boolean;
  allowSingle?: boolean;
  /** The noun in "3 items selected". */
  selectText?: string;
  /** The closed field stays empty, as the screen lists the choice itself. */
  showNoValue?: boolean;
  /** A further page is loading. */
  loadingDynamicData?: boolean;
  /** The first entry stands alone, the others under "Consent Forms". */
  withMedicalForm?: boolean;
  color?: string;
};

type Titled = Entry & { title: string };

const titleOf = (item: Titled) => item.title ?? '';

/** A field for choosing several entries of a list. */
export function MultiSelectView<Item extends Titled>(props: Props<Item>) {
  const { selectedItems = [], allowSingle, selectText } = props;
  const [edited, setEdited] = useState<Item[]>();
  const ticked = edited ?? selectedItems;

  const { open, sheet } = useChoiceField(props, () => {
    setEdited(undefined);
    if (props.reportsUnchanged || !isSameChoice(ticked, selectedItems)) props.onDoneSelect?.([...ticked]);
  });

  const summary = allowSingle
    ? selectedItems.map(titleOf).join(',')
    : `${selectedItems.length} ${selectText || 'items'} selected`;

  return (
    <>
      <ChoiceField of={props} value={props.showNoValue || !selectedItems.length ? '' : summary} onPress={open} />
      <ChoiceSheet
        {...sheet}
        textOf={titleOf}
        picksMany={!allowSingle}
        isMarked={(item) => holds(ticked, item)}
        onPick={(item) => setEdited(allowSingle ? [item] : toggled(ticked, item))}
        color={props.color}
        isLoadingMore={props.loadingDynamicData}
        subheading={props.withMedicalForm ? { index: 1, text: 'Consent Forms' } : undefined}
      />
    </>
  );
}
