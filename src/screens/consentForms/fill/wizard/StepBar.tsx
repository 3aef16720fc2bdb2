/*
 * Draws the wizard's progress as numbered circles joined by lines. It keeps no step of its own: a
 * press only hands the index to the parent, which may refuse the move, and the bar changes once a
 * new current comes back.
 */
import { Fragment, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label, Ripple, useReveal } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';

type Props = { count: number; /** From 0. */ current: number; onPress: (index: number) => void };

/** One numbered circle for each step. It brings the top of the page into sight when the step changes. */
export function StepBar({ count, current, onPress }: Props) {
  const bar = useRef<View>(null);
  const reveal = useReveal();
  // As an effect event, this can use the latest reveal without being a dependency. So the effect
  // below runs on mount and when current changes, not on other renders.
  const showTop = useEffectEvent(() => reveal(bar.current));
  useEffect(() => showTop(), [current]);

  // Android may drop a plain layout view from the native tree, which would leave the ref nothing
  // to find; collapsable={false} prevents that. With current at 1 of 3 steps, circles 1 and 2 and
  // the line between them are filled, and the line to circle 3 is not.
  return (
    <View ref={bar} collapsable={false} role="tablist" style={styles.bar}>
      {Array.from({ length: count }, (_, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={[styles.line, index <= current && styles.reached]} />}
          <Ripple
            role="tab"
            aria-label={`Step ${index + 1}`}
            aria-selected={index === current}
            hitSlop={6}
            onPress={() => index !== current && onPress(index)}
            style={[CommonStyle.contentCenter, styles.circle, index <= current && styles.reached]}
          >
            <Label bolder color={index <= current ? Color.WHITE : Color.PRIMARY} fontSize={size(15, 24)}>
              {index + 1}
            </Label>
          </Ripple>
        </Fragment>
      ))}
    </View>
  );
}

const CIRCLE = size(34, 52);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2, borderWidth: 1.5, borderColor: Color.PRIMARY },
  line: { flex: 1, height: 2, backgroundColor: Color.PRIMARY_LIGHT1 },
  reached: { backgroundColor: Color.PRIMARY },
});
