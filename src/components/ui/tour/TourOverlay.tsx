import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { takeFocus } from '@/platform/focus';
import { Spotlight } from './Spotlight';
import { Tooltip } from './Tooltip';

export type Step = {
  /** The explanation. A `Label` with `onPress` in it is a link. */
  text: ReactNode;
  order: number;
  view: RefObject<View | null>;
  /** Scrolls the step into sight. */
  reveal: () => void;
};

const MEASURE_EVERY = 100;
const HALO = 4;

export function TourOverlay({ steps, onEnd }: { steps: Step[]; onEnd: () => void }) {
  const [index, setIndex] = useState(0);
  const [area, setArea] = useState<LayoutRectangle>();
  const [target, setTarget] = useState<LayoutRectangle>();
  const [isAtRest, setAtRest] = useState(false);
  const overlay = useRef<View>(null);
  const { view, text, reveal } = steps[index];
  useEffect(() => takeFocus(overlay.current), []);
  useEffect(() => reveal(), [reveal]);

  // Measured again and again: the screen may still be sliding in, scrolling or loading. The tooltip shows once the
  // target stands still, or a tap on it would miss. Measuring the overlay too takes the status bar out of the sum.
  useEffect(() => {
    let last: LayoutRectangle | undefined;
    const measure = () =>
      overlay.current?.measureInWindow((left, top) =>
        view.current?.measureInWindow((x, y, width, height) => {
          const found = { x: x - left - HALO, y: y - top - HALO, width: width + 2 * HALO, height: height + 2 * HALO };
          const isAsBefore = shallowEqual(last, found);
          if (!isAsBefore) setTarget(found);
          setAtRest(isAsBefore);
          last = found;
        }),
      );
    measure();
    const timer = setInterval(measure, MEASURE_EVERY);
    return () => clearInterval(timer);
  }, [view]);
  const goTo = (step: number) => {
    setAtRest(false);
    setIndex(step);
  };

  return (
    <View
      ref={overlay}
      collapsable={false}
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
      style={styles.overlay}
    >
      {area && target && (
        <>
          <Spotlight area={area} target={target} />
          {isAtRest && (
            <Tooltip
              area={area}
              target={target}
              onPrevious={index > 0 ? () => goTo(index - 1) : undefined}
              onNext={index + 1 < steps.length ? () => goTo(index + 1) : undefined}
              onEnd={onEnd}
            >
              {text}
            </Tooltip>
          )}
        </>
      )}
    </View>
  );
}

// The focus needs no ring around the whole window.
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, outlineWidth: 0, outlineStyle: 'solid' },
});
