import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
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

const MEASURE_EVERY = 200;
const HALO = 4;

export function TourOverlay({ steps, onEnd }: { steps: Step[]; onEnd: () => void }) {
  const [index, setIndex] = useState(0);
  const [area, setArea] = useState<LayoutRectangle>();
  const [target, setTarget] = useState<LayoutRectangle>();
  const overlay = useRef<View>(null);
  const { view, text, reveal } = steps[index];
  useEffect(() => reveal(), [reveal]);

  // Measured again and again: the screen may still be sliding in or loading. Measuring the overlay too
  // takes the status bar out of the sum.
  useEffect(() => {
    const measure = () =>
      overlay.current?.measureInWindow((left, top) =>
        view.current?.measureInWindow((x, y, width, height) => {
          const found = { x: x - left - HALO, y: y - top - HALO, width: width + 2 * HALO, height: height + 2 * HALO };
          setTarget((known) => (shallowEqual(known, found) ? known : found));
        }),
      );
    measure();
    const timer = setInterval(measure, MEASURE_EVERY);
    return () => clearInterval(timer);
  }, [view]);

  return (
    <View
      ref={overlay}
      collapsable={false}
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
      style={StyleSheet.absoluteFill}
    >
      {area && target && (
        <>
          <Spotlight area={area} target={target} />
          <Tooltip
            area={area}
            target={target}
            onPrevious={index > 0 ? () => setIndex(index - 1) : undefined}
            onNext={index + 1 < steps.length ? () => setIndex(index + 1) : undefined}
            onEnd={onEnd}
          >
            {text}
          </Tooltip>
        </>
      )}
    </View>
  );
}
