import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { Color, Shadow, size, TOUCH_TARGET } from '@/constants';
import { takeFocus } from '@/platform/focus';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';
import { ARROW, placeTooltip } from './placeTooltip';

type Props = {
  area: LayoutRectangle;
  target: LayoutRectangle;
  /** Left out on the first step. */
  onPrevious?: () => void;
  /** Left out on the last step. */
  onNext?: () => void;
  onEnd: () => void;
  children: ReactNode;
};

export function Tooltip({ area, target, onPrevious, onNext, onEnd, children }: Props) {
  const [height, setHeight] = useState(0);
  const tooltip = useRef<View>(null);
  useEffect(() => takeFocus(tooltip.current), []);
  const width = Math.min(size(320, 520), area.width - 24);
  const { isBelow, left, top, arrowLeft } = placeTooltip({ width, height }, target, area);

  return (
    <View
      ref={tooltip}
      role="dialog"
      aria-modal
      aria-label="Tour"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.tooltip, { left, top, width, opacity: height ? 1 : 0 }]}
    >
      <View style={[styles.arrow, isBelow ? styles.up : styles.down, { left: arrowLeft }]} />
      <Label aria-live="polite" color={Color.DARK_GREY} style={styles.text}>
        {children}
      </Label>
      <View style={styles.buttons}>
        {onNext && <Button text="Skip" onPress={onEnd} />}
        {onPrevious && <Button text="Previous" onPress={onPrevious} />}
        <Button text={onNext ? 'Next' : 'Finish'} onPress={onNext ?? onEnd} />
      </View>
    </View>
  );
}

const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Ripple onPress={onPress} style={styles.button}>
    <Label bolder fontSize={size(15, 22)}>
      {text}
    </Label>
  </Ripple>
);

const styles = StyleSheet.create({
  tooltip: {
    position: 'absolute',
    borderRadius: 10,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.RAISED,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  arrow: { position: 'absolute', borderWidth: ARROW, borderColor: Color.TRANSPARENT },
  up: { top: -2 * ARROW, borderBottomColor: Color.PRIMARY },
  down: { bottom: -2 * ARROW, borderTopColor: Color.PRIMARY },
  text: { margin: size(16, 24), marginBottom: 4, fontSize: size(15, 22), lineHeight: size(21, 30) },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', padding: size(4, 12) },
  button: { minHeight: TOUCH_TARGET, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 8 },
});
