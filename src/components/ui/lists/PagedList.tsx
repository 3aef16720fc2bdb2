import { FlashList } from '@shopify/flash-list';
import { type ReactElement, useEffect, useRef } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Color, Dimension, Fonts, type Id, size } from '@/constants';
import { RefreshControl } from '@/platform/Refresh';
import { useReloadAfterFailure } from '@/store/failedChanges';
import type { PagedState } from '@/store/pagedList';
import { Label } from '../basics/Label';
import { useIsOnTop } from '@/navigation/hooks';
import { HIDES_KEYBOARD } from '../screen/ScrollArea';
import { EmptyText, LoadFailed } from './EmptyText';
import { letterHeadings } from './letterHeadings';
import { LetterIndex, type LetterIndexProps } from './LetterIndex';

type Props<Row> = {
  /** What `usePagedList` gives. */
  list: PagedState<Row, unknown> & { reload(): void; loadMore(): void; idOf?: (row: Row) => Id };
  /** Rows are reused for other entries while scrolling: keep no state inside them. */
  renderRow: (row: Row, index: number) => ReactElement;
  emptyText: string;
  header?: ReactElement;
  columns?: number;
  /** Room under the last row, for a floating button. */
  endSpace?: number;
  contentStyle?: Pick<ViewStyle, 'padding' | 'paddingHorizontal' | 'paddingVertical' | 'paddingTop'>;
  /** The index "All", "A" to "Z" beside the rows; with `nameOf` also letter headings. */
  letters?: LetterIndexProps & { nameOf?: (row: Row) => string | null | undefined };
  /** Turned over, for a conversation: the first row is at the bottom, and there is no pull to refresh. */
  inverted?: boolean;
  /** Each new value takes the list back to its first row. */
  rewindsOn?: Id;
  /** Told how far the list is scrolled. */
  onScroll?: (offset: number) => void;
};

/** How near the end, in list heights, the next page is asked for. */
const END_REACH = 0.2;
/** Scroll events that lie further apart, in ms, belong to two scrolls. */
const SCROLL_GAP = 300;
/** A new first row comes into sight only for a reader who is near it. */
const KEEPS_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 100 };

export function PagedList<Row>({
  list,
  renderRow,
  emptyText,
  header,
  columns,
  endSpace = 0,
  contentStyle,
  letters,
  inverted,
  rewindsOn,
  onScroll,
}: Props<Row>) {
  const { rows, status, hasMore, answeredKey, idOf, reload } = list;
  // A list that is being covered loses its height, and reports its end. Its page would replace the new screen's.
  const isOnTop = useIsOnTop();
  const loadMore = () => void (isOnTop && list.loadMore());
  useReloadAfterFailure(reload);
  const headings = letters?.nameOf && letterHeadings(rows.map(letters.nameOf));

  const view = useRef<{ scrollToOffset(to: { offset: number; animated: boolean }): void } | null>(null);
  const place = useRef(0);
  const restoring = useRef(0);
  // Another search is read from its top, also when it was answered while another screen lay above.
  useEffect(() => {
    place.current = 0;
    cancelAnimationFrame(restoring.current);
    view.current?.scrollToOffset({ offset: 0, animated: false });
  }, [answeredKey, rewindsOn]);

  // A browser forgets the place of what another screen covers, and reports the top.
  useEffect(() => {
    const offset = place.current;
    if (!isOnTop || !offset) return;
    restoring.current = requestAnimationFrame(() => view.current?.scrollToOffset({ offset, animated: false }));
    return () => cancelAnimationFrame(restoring.current);
  }, [isOnTop]);

  const lastScrollTime = useRef(0);
  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isAtEnd = contentOffset.y + layoutMeasurement.height * (1 + END_REACH) >= contentSize.height;
    // The end is reported only on arriving there. After a failed page, each new scroll there asks again.
    if (isAtEnd && Date.now() - lastScrollTime.current > SCROLL_GAP) loadMore();
    lastScrollTime.current = Date.now();
    if (isOnTop) place.current = contentOffset.y;
    onScroll?.(contentOffset.y);
  }

  const shared = {
    ref: (drawn: typeof view.current) => void (view.current = drawn),
    // For the rows, which are list items. An empty list only has a notice. In a browser the role changes the element,
    // and a list that is turned over would lose its mouse wheel.
    role: inverted || rows.length ? 'list' : undefined,
    data: rows,
    keyExtractor: (row: Row, index: number) => String(idOf ? idOf(row) : index),
    renderItem: ({ item, index }: { item: Row; index: number }) => (
      <>
        {headings?.has(index) && <LetterHeading letter={headings.get(index)} />}
        {renderRow(item, index)}
      </>
    ),
    onEndReached: loadMore,
    onEndReachedThreshold: END_REACH,
    onScroll: followScroll,
    onScrollBeginDrag: followScroll,
    keyboardShouldPersistTaps: 'handled',
    // Android draws edge to edge, so the keyboard of a search field lies over the last rows.
    keyboardDismissMode: HIDES_KEYBOARD,
    contentContainerStyle: contentStyle,
    ListHeaderComponent: header,
    ListEmptyComponent:
      status === 'settled' ? (
        <EmptyText text={emptyText} />
      ) : status === 'failed' ? (
        <LoadFailed onRetry={reload} />
      ) : inverted ? (
        <Spinner style={styles.waiting} />
      ) : null,
    ListFooterComponent: (
      <View style={{ paddingBottom: endSpace }}>
        {/* The spinner's room stays, or its going would count as a scroll. */}
        {hasMore && <View style={styles.more}>{status === 'loadingMore' && <Spinner />}</View>}
      </View>
    ),
  } as const;

  // FlashList draws a new first row behind all others, where screen readers would read a new message last.
  if (inverted) return <FlatList {...shared} inverted={rows.length > 0} maintainVisibleContentPosition={KEEPS_PLACE} />;

  const upright = (
    <FlashList
      {...shared}
      numColumns={columns}
      // Else a reload that brings a new first row would keep it out of sight.
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={<RefreshControl refreshing={status === 'refreshing'} onRefresh={reload} />}
    />
  );
  if (!letters) return upright;

  return (
    <View style={styles.beside}>
      <View style={styles.fill}>{upright}</View>
      <LetterIndex
        chosen={letters.chosen}
        color={letters.color}
        onChoose={(letter) => (letter === letters.chosen ? reload() : letters.onChoose(letter))}
      />
    </View>
  );
}

const Spinner = ({ style }: { style?: ViewStyle }) => <ActivityIndicator color={Color.PRIMARY} style={style} />;

const LetterHeading = ({ letter }: { letter?: string }) => (
  <Label role="heading" color={Color.PRIMARY} fontFamily={Fonts.Bold} fontSize={size(16, 26)} style={styles.heading}>
    {letter}
  </Label>
);

const styles = StyleSheet.create({
  waiting: { height: Dimension.relativeHeight(50) },
  more: { height: size(50, 70), justifyContent: 'center' },
  beside: { flex: 1, flexDirection: 'row' },
  fill: { flex: 1 },
  heading: { paddingHorizontal: size(16, 28), paddingTop: size(14, 22), paddingBottom: size(4, 8) },
});
