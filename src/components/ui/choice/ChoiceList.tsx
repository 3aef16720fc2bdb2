import { type ComponentType, type ReactNode, useMemo, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { Color, Dimension, size } from '@/constants';
import { Label } from '../basics/Label';
import { FormButton } from '../buttons/FormButton';
import { InputText } from '../inputs/InputText';
import { ApiLoader } from '../screen/ApiLoader';
import { ChoiceRow, ROW_HEIGHT, ROW_INSET, type RowText, rowText, Subheading } from './ChoiceRow';
import { finderOf } from './entries';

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
  /** Given when the items could not be loaded. Then the list says so, and never that there is nothing. */
  onRetry?: () => void;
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
const SCREENFUL = Math.ceil(Dimension.relativeHeight(80) / ROW_HEIGHT);

// A letter then changes the texts of the rows that are there, and builds no new ones.
const byPosition = (_: unknown, index: number) => String(index);

/**
 * What a `ChoiceSheet` holds. The typed text lives here, so that a letter redraws the list and not the sheet.
 * It is a `FlatList`: with 10,000 rows `FlashList` takes markedly longer over a letter.
 */
export function ChoiceList<Item>({
  items,
  textOf,
  renderRow,
  isMarked,
  onPick,
  picksMany,
  color,
  search,
  emptyText,
  isLoading,
  onRetry,
  isLoadingMore,
  onEndReached,
  header,
  subheading,
  startIndex,
  SideIndex,
}: ChoiceListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  // Once the rows have changed, a browser's list with a start would draw none at its top.
  const [start, setStart] = useState(startIndex);
  const [typed, setTyped] = useState(search?.startText ?? '');
  // By hand, so that neither a letter nor a tap lower-cases all names again.
  const find = useMemo(() => finderOf(items, textOf), [items, textOf]);
  const isNarrowed = !!search?.noMatchText && typed !== '';
  const rows = isNarrowed ? find(typed) : items;
  const note = isNarrowed ? search?.noMatchText : emptyText;
  const topOf = (index: number) => ROW_HEIGHT * (subheading && index > subheading.index ? index + 1 : index);
  const height = topOf(isLoading ? 3 : Math.max(1, rows.length)) + END_SPACE;

  function type(text: string) {
    setTyped(text);
    setStart(undefined);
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
      <View style={[styles.body, search ? styles.fill : { height }]}>
        <View role={picksMany ? 'group' : 'radiogroup'} style={styles.fill}>
          <FlatList
            ref={list}
            data={rows}
            renderItem={drawRow}
            keyExtractor={byPosition}
            getItemLayout={(_, index) => ({ index, offset: topOf(index), length: topOf(index + 1) - topOf(index) })}
            initialNumToRender={SCREENFUL}
            // Every row that is kept ready must be drawn again at the next letter.
            windowSize={isNarrowed ? 2 : 3}
            initialScrollIndex={start}
            // The end of a narrowed or emptied list is not the end of the pages.
            onEndReached={onEndReached && (() => !isNarrowed && rows.length > 0 && onEndReached())}
            onEndReachedThreshold={0.1}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            ListEmptyComponent={
              isLoading ? null : onRetry ? <Failed onRetry={onRetry} /> : note ? <Note text={note} /> : null
            }
            ListFooterComponent={<View style={styles.end}>{isLoadingMore && <ActivityIndicator color={color} />}</View>}
          />
        </View>
        {!typed && SideIndex && (
          <SideIndex jumpTo={(index) => void list.current?.scrollToIndex({ index, animated: false })} />
        )}
        {isLoading && <ApiLoader primaryColor={color} />}
      </View>
    </>
  );
}

const Note = ({ text }: { text: string }) => (
  <View style={styles.note}>
    <Label {...rowText()} role="status" aria-live="polite" align="center">
      {text}
    </Label>
  </View>
);

const Failed = ({ onRetry }: { onRetry: () => void }) => (
  <>
    <Note text="This could not be loaded." />
    <FormButton outlined click={onRetry} style={styles.retry}>
      TRY AGAIN
    </FormButton>
  </>
);

const styles = StyleSheet.create({
  search: { marginHorizontal: ROW_INSET, marginBottom: size(6, 10) },
  body: { flexDirection: 'row', flexShrink: 1, backgroundColor: Color.WHITE },
  fill: { flex: 1 },
  note: { height: ROW_HEIGHT, justifyContent: 'center' },
  retry: { width: size(180, 280), alignSelf: 'center' },
  end: { height: END_SPACE, justifyContent: 'center' },
});
