import { createContext, use, useRef } from 'react';
import { Platform, ScrollView, type ScrollViewProps, type View } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

const Reveal = createContext<(view: View | null, animated?: boolean) => void>(() => {});

/** Gives a function that brings a view into sight, in the `ScrollArea` around the caller. */
export const useReveal = () => use(Reveal);

/** `avoidsKeyboard` false is for a sheet, which moves above the keyboard as a whole. */
type Props = Omit<ScrollViewProps, 'onScroll'> & { avoidsKeyboard?: boolean; onEndReached?: () => void };

/** A drag hides the keyboard. Not in a browser, which takes every scroll for one, also that to the focused field. */
export const HIDES_KEYBOARD = Platform.OS === 'web' ? 'none' : 'on-drag';

/** Scrolling content in which a failed field, or the step of a tour, can ask to be seen. */
export function ScrollArea({ avoidsKeyboard = true, onEndReached, ...props }: Props) {
  const scroll = useRef<KeyboardAwareScrollViewRef>(null);
  const offset = useRef(0);

  const reveal = (view: View | null, animated = true) =>
    scroll.current?.getNativeScrollRef()?.measureInWindow((_left, top, _width, room) =>
      view?.measureInWindow((_x, y, _viewWidth, height) => {
        if (y >= top && y + height <= top + room) return;
        // In the middle, where the banner does not cover it.
        const margin = Math.max(0, (room - height) / 2);
        scroll.current?.scrollTo({ y: Math.max(0, offset.current + y - top - margin), animated });
      }),
    );

  const shared = {
    keyboardShouldPersistTaps: 'handled',
    keyboardDismissMode: HIDES_KEYBOARD,
    scrollEventThrottle: 16,
    ...props,
    onScroll({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) {
      const before = offset.current;
      offset.current = contentOffset.y;
      const end = onEndReached ? contentSize.height - layoutMeasurement.height - 1 : Infinity;
      if (before < end && contentOffset.y >= end) onEndReached?.();
    },
  } satisfies ScrollViewProps;

  return (
    <Reveal value={reveal}>
      {avoidsKeyboard ? (
        <KeyboardAwareScrollView ref={scroll} bottomOffset={50} {...shared} />
      ) : (
        <ScrollView ref={scroll} {...shared} />
      )}
    </Reveal>
  );
}
