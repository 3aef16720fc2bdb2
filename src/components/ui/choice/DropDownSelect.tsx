import { useState } from 'react';
import { GENERAL_CONSTANTS, sameId } from '@/constants';
import { ChoiceField } from './ChoiceField';
import { ChoiceSheet } from './ChoiceSheet';
import { ConsentColumns, type RowLayout, RowContent, Swatch } from './dropDownRows';
import { cut, type Entry, isNewChoice } from './entries';
import { type ChoiceFieldProps, useChoiceField } from './useChoiceField';

type Props<Item> = ChoiceFieldProps<Item> &
  RowLayout & {
    items: readonly Item[];
    /** The field of an entry that is its text. */
    titleKey: NoInfer<keyof Item>;
    selectedItem?: Item | null;
    /** Called on closing, when another entry is marked. The screen passes it back as `selectedItem`. */
    onDoneSelect?: (item: Item) => void;
    /** Called after every closing. */
    onClose?: () => void;
    /** Asked about the marked entry on closing. False keeps the old choice. */
    validateItem?: (item: Item) => boolean;
    /** Shows the sheet without marking anything. Turn it off in `onClose`. */
    visible?: boolean;
    /** Turning it on opens the sheet on the current entry. */
    forceOpenModal?: boolean;
    disabled?: boolean;
    selectedMaxLength?: number;
    truncateSelectedText?: boolean;
    extraLabel?: string;
    primaryColor?: string;
  };

/** A field for choosing one entry of a list. */
export function DropDownSelect<Item extends Entry>(props: Props<Item>) {
  const { selectedItem, titleKey, forceOpenModal = false, selectedMaxLength = 18, truncateSelectedText = true } = props;
  const [marked, setMarked] = useState<Item | null>();
  // Stands in for `selectedItem` where the screen gives none.
  const [lastTaken, setLastTaken] = useState<Item>();
  const current = 'selectedItem' in props ? selectedItem : lastTaken;

  // A choice that the screen clears while the sheet is open must not be reported as a new one.
  const [wasSet, setWasSet] = useState(!!selectedItem);
  if (wasSet !== !!selectedItem) {
    setWasSet(!wasSet);
    if (wasSet) setMarked(undefined);
  }

  function takeMarked() {
    if (marked && (!props.validateItem || props.validateItem(marked)) && isNewChoice(marked, current)) {
      setLastTaken(marked);
      props.onDoneSelect?.(marked);
    }
    props.onClose?.();
  }
  const { open, forceOpen, sheet } = useChoiceField(props, takeMarked, GENERAL_CONSTANTS.DROPDOWN_TIMING);

  function openOnCurrent() {
    setMarked(selectedItem);
    open();
  }

  // A mark left from an earlier opening would be reported without a tap.
  const [wasShown, setWasShown] = useState(props.visible);
  if (wasShown !== props.visible) {
    setWasShown(props.visible);
    if (props.visible) setMarked(undefined);
  }

  const [wasForced, setWasForced] = useState(false);
  if (wasForced !== forceOpenModal) {
    setWasForced(forceOpenModal);
    if (forceOpenModal) {
      setMarked(selectedItem);
      forceOpen();
    }
  }

  const textOf = (item: Item) => String(item[titleKey] ?? '');
  const text = selectedItem ? textOf(selectedItem) : '';

  return (
    <>
      <ChoiceField
        of={props}
        value={truncateSelectedText ? cut(text, selectedMaxLength) : text}
        prefix={props.colorSelection && current && <Swatch color={String(current.id)} />}
        extraLabel={props.extraLabel}
        onPress={props.disabled ? undefined : openOnCurrent}
      />
      <ChoiceSheet
        {...sheet}
        visible={sheet.visible || !!props.visible}
        textOf={textOf}
        renderRow={(item, look) => <RowContent layout={props} item={item} text={textOf(item)} look={look} />}
        header={props.showConsentDetail && <ConsentColumns />}
        // A list that loads in the open sheet brings the current choice with it.
        isMarked={(item) => sameId(item.id, (marked ?? (sheet.visible ? selectedItem : undefined))?.id)}
        onPick={setMarked}
        color={props.primaryColor}
      />
    </>
  );
}
