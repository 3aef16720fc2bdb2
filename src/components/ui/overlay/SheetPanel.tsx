import { createContext, type ReactNode, use, useEffect, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color, GENERAL_CONSTANTS, size, Tint } from '@/constants';
import { takeFocus } from '@/platform/focus';
import { RequestLoader } from '../screen/ApiLoader';
import { ScrollArea } from '../screen/ScrollArea';
import { Shield } from '../screen/Shield';

export type SheetPanelProps = {
  visible: boolean;
  /** Its name for screen readers. */
  label: string;
  /** The back key, a tap on the backdrop, or a downward swipe of the heading. Without it they do nothing. */
  onClose?: () => void;
  closesOnBackdrop?: boolean;
  /** A sheet on the bottom edge, a card in the middle, or a whole page. */
  placement?: 'bottom' | 'center' | 'full';
  backdropColor?: string;
  /** The top row, mostly a `SheetHeading`. Only it takes the swipe, so that the content can scroll and be drawn on. */
  heading?: ReactNode;
  /** The panel's style, such as its height. Without one it is as high as its content. */
  style?: StyleProp<ViewStyle>;
  /** The content scrolls, in a padded column with even gaps. */
  scrolls?: boolean;
  /** Stays in place under content that `scrolls`. */
  footer?: ReactNode;
  /** The loading overlay covers the sheet while a request runs. */
  showsLoader?: boolean;
  children?: ReactNode;
};

const SLIDE = { duration: GENERAL_CONSTANTS.DROPDOWN_TIMING, easing: Easing.out(Easing.cubic) };
const CLOSING_SWIPE = { distance: 70, speed: 900 };

const Swipe = createContext<() => PanGesture>(() => Gesture.Pan());

/** Takes the swipe that closes its sheet. For content that brings its own heading. */
export function SheetGrip({ children }: { children: ReactNode }) {
  const newSwipe = use(Swipe);
  return (
    <GestureDetector gesture={newSwipe()}>
      <View collapsable={false}>{children}</View>
    </GestureDetector>
  );
}

export function SheetPanel({
  visible,
  label,
  onClose,
  closesOnBackdrop = true,
  placement = 'bottom',
  backdropColor = Tint.BACKDROP,
  heading,
  style,
  scrolls,
  footer,
  showsLoader,
  children,
}: SheetPanelProps) {
  const windowHeight = useWindowDimensions().height;
  const bottomInset = useSafeAreaInsets().bottom;
  const keyboard = useReanimatedKeyboardAnimation().height;
  const shown = useSharedValue(0);
  const dragged = useSharedValue(0);
  const travel = useSharedValue(windowHeight);

  useEffect(() => shown.set(withTiming(visible ? 1 : 0, SLIDE)), [visible, shown]);

  const panel = useRef<View>(null);
  useEffect(() => takeFocus(panel.current), []);

  const newSwipe = () =>
    Gesture.Pan()
      .runOnJS(true)
      .enabled(!!onClose)
      .activeOffsetY(8)
      .onUpdate(({ translationY }) => dragged.set(Math.max(0, translationY)))
      .onEnd(({ translationY, velocityY }) => {
        dragged.set(withTiming(0, SLIDE));
        if (translationY > CLOSING_SWIPE.distance || velocityY > CLOSING_SWIPE.speed) onClose?.();
      });

  const fading = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const aboveKeyboard = useAnimatedStyle(() => ({ paddingBottom: Math.max(0, -keyboard.get() - bottomInset) }));
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - shown.get()) * travel.get() + dragged.get() }],
  }));

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, fading]} />
      <Animated.View style={[styles.fill, aboveKeyboard]}>
        <View style={[styles.fill, places[placement]]}>
          <Pressable
            testID="backdrop"
            aria-hidden
            tabIndex={-1}
            style={StyleSheet.absoluteFill}
            onPress={() => visible && closesOnBackdrop && onClose?.()}
          />
          <Animated.View
            ref={panel}
            role="dialog"
            aria-modal
            aria-label={label}
            {...{ inert: !visible }}
            onLayout={({ nativeEvent }) => placement === 'bottom' && travel.set(nativeEvent.layout.height)}
            style={[styles.panel, panels[placement], style, sliding]}
          >
            <Swipe value={newSwipe}>
              {heading && <SheetGrip>{heading}</SheetGrip>}
              {scrolls ? (
                <ScrollArea avoidsKeyboard={false} contentContainerStyle={styles.column}>
                  {children}
                </ScrollArea>
              ) : (
                children
              )}
            </Swipe>
            {footer}
            {showsLoader && visible && <RequestLoader />}
          </Animated.View>
        </View>
      </Animated.View>
      {/* A sheet that is leaving must not send its form again. Being inert is not enough: the focus goes a frame later. */}
      {!visible && <Shield />}
    </>
  );
}

const RADIUS = size(16, 24);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { flexShrink: 1, overflow: 'hidden', backgroundColor: Color.WHITE, outlineWidth: 0, outlineStyle: 'solid' },
  column: { gap: size(12, 20), padding: size(16, 40), paddingTop: 0 },
});

const places = StyleSheet.create({
  bottom: { justifyContent: 'flex-end', paddingTop: 24 },
  center: { justifyContent: 'center', alignItems: 'center', padding: 30 },
  full: {},
});

const panels = StyleSheet.create({
  bottom: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  center: { width: '100%', maxWidth: 640, borderRadius: RADIUS },
  full: { flex: 1 },
});
