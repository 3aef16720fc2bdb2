import { useEffect } from 'react';
import type { LayoutRectangle } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { Tint } from '@/constants';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** Dims everything but the target, and glides to each new one. */
export function Spotlight({ area, target }: { area: LayoutRectangle; target: LayoutRectangle }) {
  const hole = useSharedValue({ ...target });
  useEffect(() => hole.set(withTiming({ ...target })), [hole, target]);

  const outline = useAnimatedProps(() => {
    const { x, y, width, height } = hole.get();
    return { d: `M0 0H${area.width}V${area.height}H0Z M${x} ${y}h${width}v${height}h${-width}Z` };
  });

  return (
    <Svg aria-hidden width={area.width} height={area.height}>
      <AnimatedPath testID="spotlight" animatedProps={outline} fill={Tint.BACKDROP} fillRule="evenodd" />
    </Svg>
  );
}
