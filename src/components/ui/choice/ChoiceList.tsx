import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ComponentType, type ReactNode, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { ApiLoader } from '../ApiLoader';
import { InputText } from '../InputText';
import { Label } from '../Label';
import { ChoiceRow, ROW_HEIGHT, ROW_INSET, type RowText, rowText, Subheading } from './ChoiceRow';

export type Search = {
  /** What the box holds when the sheet opens. */
  startText?: string;
  onType?: (text: string) => void;
  /** With it, typing narrows the items at once, and this shows when none is left. */
  noMatchText?: string;
};

export type ChoiceListProps<Item> = {
  items: readonly Item[];
  /** What a row shows and the search looks through. */
  textOf: (item: Item) => string;
  /** A row's content, where that is more than its text. */
  renderRow?: (item: Item, text: RowText) => ReactNode;
  isMarked: (item: Item) => boolean;
  onPick: (item: Item) => void;
  picksMany?: boolean;
  color?: string;
  search?: Search;
  emptyText?: string;
  isLoading?: boolean;
  isLoadingMore?: boolean;
  onEndReached?: () => void;
  /** Stays above the rows. */
  header?: ReactNode;
  /** Stands above the row with this index. */
  subheading?: { index: number; text: string };
  /** The row that is on top at first. */
  startIndex?: number;
  /** Stands beside the rows while nothing is typed. */
  SideIndex?: ComponentType<{ jumpTo: (index: number) => void }>;
};

const END_SPACE = size(24, 36);

/** What a `ChoiceSheet` holds. The typed text lives here, so that a letter redraws the list and not the sheet. */
export function ChoiceList<Item>({
  items,
  find,
  textOf,
  renderRow,
  isMarked,
  onPick,
  picksMany,
  color,
  search,
  emptyText,
  isLoading,
  isLoadingMore,
  onEndReached,
  header,
  subheading,
  startIndex,
  SideIndex,
}: ChoiceListProps<Item> & { find: (typed: string) => readonly Item[] }) {
  const list = useRef<FlashListRef<Item>>(null);
  const [typed, setTyped] = useState(search?.startText ?? '');
  const isNarrowed = !!search?.noMatchText && typed !== '';
  const rows = isNarrowed ? find(typed) : items;
  const note = isNarrowed ? search?.noMatchText : emptyText;
  const rowCount = isLoading ? 3 : Math.max(1, rows.length) + (subheading && rows[subheading.index] ? 1 : 0);

  function type(text: string) {
    setTyped(text);
    search?.onType?.(text);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }

  function drawRow({ item, index }: { item: Item; index: number }) {
    const marked = isMarked(item);
    const text = rowText(marked, color);
    return (
      <>
        {index === subheading?.index && <Subheading text={subheading.text} />}
        <ChoiceRow role={picksMany ? 'checkbox' : 'radio'} isMarked={marked} color={color} onPress={() => onPick(item)}>
          {renderRow ? renderRow(item, text) : <Label {...text}>{textOf(item)}</Label>}
        </ChoiceRow>
      </>
    );
  }

  return (
    <>
      {search && (
        <InputText
          label="Search"
          value={typed}
          onChangeText={type}
          autoCorrect={false}
          autoCapitalize="none"
          fontSize={size(14, 24)}
          inputStyle={styles.search}
        />
      )}
      {header}
      <View style={[styles.body, search ? styles.fill : { height: rowCount * ROW_HEIGHT + END_SPACE }]}>
        <View role={picksMany ? 'group' : 'radiogroup'} style={styles.fill}>
          <FlashList
            ref={list}
            data={rows}
            renderItem={drawRow}
            initialScrollIndex={startIndex}
            // The end of a narrowed list is not the end of the pages.
            onEndReached={isNarrowed ? undefined : onEndReached}
            onEndReachedThreshold={0.05}
            maintainVisibleContentPosition={STAYS_AT_OFFSET}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            ListEmptyComponent={note && !isLoading ? <Note text={note} /> : null}
            ListFooterComponent={<View style={styles.end}>{isLoadingMore && <ActivityIndicator color={color} />}</View>}
          />
        </View>
        {!typed && SideIndex && <SideIndex jumpTo={(index) => void list.current?.scrollToIndex({ index })} />}
        {isLoading && <ApiLoader primaryColor={color} />}
      </View>
    </>
  );
}

const STAYS_AT_OFFSET = { disabled: true };

const Note = ({ text }: { text: string }) => (
  <View style={styles.note}>
    <Label {...rowText()} role="status" aria-live="polite" align="center">
      {text}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  search: { marginHorizontal: ROW_INSET, marginBottom: size(6, 10) },
  body: { flexDirection: 'row', flexShrink: 1, backgroundColor: Color.WHITE },
  fill: { flex: 1 },
  note: { height: ROW_HEIGHT, justifyContent: 'center' },
  end: { height: END_SPACE, justifyContent: 'center' },
});
