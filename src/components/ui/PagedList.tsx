import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, CommonStyle, Dimension, type Id, size } from '@/constants';
import { RefreshControl } from '@/platform/Refresh';
import { useIsLoading } from '@/store';
import type { PagedState } from '@/store/pagedList';
import { Label } from './Label';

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
  contentStyle?: Pick<ViewStyle, 'padding' | 'paddingHorizontal' | 'paddingTop'>;
};

export function PagedList<Row>({
  list,
  renderRow,
  emptyText,
  header,
  columns,
  endSpace = 0,
  contentStyle,
}: Props<Row>) {
  const { rows, status, idOf, reload, loadMore } = list;
  return (
    <FlashList
      data={rows}
      keyExtractor={(row, index) => String(idOf ? idOf(row) : index)}
      renderItem={({ item, index }) => renderRow(item, index)}
      numColumns={columns}
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
      // Else a reload that brings a new first row would keep it out of sight.
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={<RefreshControl refreshing={status === 'refreshing'} onRefresh={reload} />}
      keyboardShouldPersistTaps="handled"
      // Android draws edge to edge, so the keyboard of a search field lies over the last rows.
      keyboardDismissMode={Platform.OS === 'android' ? 'on-drag' : 'none'}
      contentContainerStyle={contentStyle}
      ListHeaderComponent={header}
      ListEmptyComponent={status === 'settled' ? <EmptyText text={emptyText} /> : null}
      ListFooterComponent={
        <View style={{ paddingBottom: endSpace }}>
          {status === 'loadingMore' && <ActivityIndicator color={Color.PRIMARY} style={CommonStyle.padder} />}
        </View>
      }
    />
  );
}

function EmptyText({ text }: { text: string }) {
  if (useIsLoading()) return null;
  return (
    <View style={[CommonStyle.contentCenter, CommonStyle.padder, styles.empty]}>
      <Label align="center" fontSize={size(18, 26)}>
        {text}
      </Label>
    </View>
  );
}

const styles = StyleSheet.create({ empty: { height: Dimension.relativeHeight(50) } });
