import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CommonStyle } from '@/constants';
import { RefreshControl } from '@/platform/Refresh';
import { Actions, dispatch } from '@/store';
import { LoadFailed } from '../lists/EmptyText';
import { RequestLoader } from './ApiLoader';
import { ScrollArea } from './ScrollArea';

type Props = {
  /** Runs each time the screen gains the focus. The loads of the last screen wait until that is back on top. */
  load?: () => void;
  /** True skips `load`: the data is there. Another screen overrules it once, with `refreshList` in the route. */
  isFresh?: boolean;
  /** What the screen shows could not be loaded: it says so in place of the content, and offers to try again. */
  hasFailed?: boolean;
  /** False holds the loading overlay back. */
  showsLoader?: boolean;
  /** The content scrolls and keeps the focused field above the keyboard. */
  scrolls?: boolean;
  /** Pull to refresh, for content that `scrolls`. A `PagedList` brings its own. */
  onRefresh?: () => void;
  /** Stays in place under or over content that `scrolls`. */
  footer?: ReactNode;
  /** The style of the content. Where it `scrolls`, a browser ignores `alignSelf`: centre an inner view. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The frame of every screen: what happens on focus, scrolling, and the loading overlay. */
export function Screen({
  load,
  isFresh,
  hasFailed,
  showsLoader = true,
  scrolls,
  onRefresh,
  footer,
  style,
  children,
}: Props) {
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  /** `raisedAt` is news of what is on top already, from a tapped notification. */
  const { raisedAt, refreshList } = (useRoute().params ?? {}) as { raisedAt?: number; refreshList?: boolean };
  const onFocus = useEffectEvent(() => {
    dispatch(Actions.cancelAllActiveRequest());
    if (!isFresh || refreshList) load?.();
    // Else each later visit would lose its place.
    if (refreshList) navigation.setParams({ refreshList: undefined } as never);
  });
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused, raisedAt]);

  const content = hasFailed ? <LoadFailed onRetry={() => load?.()} /> : children;

  return (
    // A screen that another is sliding over takes no touch: that would send its form twice.
    <View style={CommonStyle.container} onStartShouldSetResponderCapture={() => !isFocused}>
      {scrolls ? (
        <ScrollArea
          style={styles.scroller}
          contentContainerStyle={[styles.scrolled, style]}
          refreshControl={onRefresh && <RefreshControl refreshing={false} onRefresh={onRefresh} />}
        >
          {content}
        </ScrollArea>
      ) : (
        <View style={[styles.fixed, style]}>{content}</View>
      )}
      {!hasFailed && footer}
      {showsLoader && isFocused && <RequestLoader />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Were it a flex box, a browser would lay the whole content out again at each letter.
  scroller: { ...Platform.select<object>({ web: { display: 'block' } }) },
  scrolled: Platform.OS === 'web' ? { minHeight: '100%' } : { flexGrow: 1 },
  fixed: { flex: 1 },
});
