import Svg, { Circle, Path } from 'react-native-svg';
import { Color } from '@/constants';

/** The brand mark: an "n" that ends in a tick. */
export function Logo({ size, color = Color.PRIMARY }: { size: number; color?: string }) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 100 100"
      fill="none"
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Circle cx={50} cy={50} r={46} strokeWidth={4} />
      <Path d="M27 67V45a13 13 0 0 1 26 0v13l8 9 15-22" strokeWidth={7} />
    </Svg>
  );
}
