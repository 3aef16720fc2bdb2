import { useState } from 'react';
import { ChoiceField } from './ChoiceField';
import { ChoiceSheet } from './ChoiceSheet';
import { afterTicks, type Entry, holds, isSameChoice, type Tick } from './entries';
import { type ChoiceFieldProps, useChoiceField } from './useChoiceField';

type Props<Item> = ChoiceFieldProps<Item> & {
  selectedItems?: readonly Item[];
  /** Called on closing, when the choice has changed. The screen passes it back as `selectedItems`. */
  onDoneSelect?: (items: Item[]) => void;
  /** `onDoneSelect` is called at every closing. */
  reportsUnchanged?: boolean;
  onOpen?: () => void;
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
  // Not the choice itself: more of it may arrive while the sheet is open.
  const [ticks, setTicks] = useState<Tick<Item>[]>([]);
  const ticked = afterTicks(allowSingle && ticks.length ? [] : selectedItems, ticks);

  const { open, sheet } = useChoiceField(props, () => {
    setTicks([]);
    if (props.reportsUnchanged || !isSameChoice(ticked, selectedItems)) props.onDoneSelect?.([...ticked]);
  });

  const summary = allowSingle
    ? selectedItems.map(titleOf).join(',')
    : `${selectedItems.length} ${selectText || 'items'} selected`;

  function pick(item: Item) {
    if (allowSingle) setTicks([{ item, isOn: true }]);
    else setTicks([...ticks, { item, isOn: !holds(ticked, item) }]);
  }

  function openSheet() {
    props.onOpen?.();
    open();
  }

  return (
    <>
      <ChoiceField of={props} value={props.showNoValue || !selectedItems.length ? '' : summary} onPress={openSheet} />
      <ChoiceSheet
        {...sheet}
        textOf={titleOf}
        picksMany={!allowSingle}
        isMarked={(item) => holds(ticked, item)}
        onPick={pick}
        color={props.color}
        isLoadingMore={props.loadingDynamicData}
        subheading={props.withMedicalForm ? { index: 1, text: 'Consent Forms' } : undefined}
      />
    </>
  );
}
