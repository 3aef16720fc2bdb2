import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Color } from '@/constants';

const LINES = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const Trophy = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 100 100" {...LINES}>
    <Circle cx={50} cy={50} r={50} fill={Color.LIGHT_COLOR} />
    <Path
      d="M34 33H24c0 11 4 17 13 18M66 33h10c0 11-4 17-13 18M50 60v13M38 75h24"
      stroke={Color.PRIMARY}
      strokeWidth={4.5}
    />
    <Path d="M33 25h34v20a17 17 0 0 1-34 0z" fill={Color.PRIMARY} />
    <Path d="m50 32 2.9 6 6.6.9-4.8 4.6 1.2 6.5-5.9-3.1-5.9 3.1 1.2-6.5-4.8-4.6 6.6-.9z" fill={Color.YELLOW} />
  </Svg>
);

/** Fills the view that holds it, and leaves the middle free for text. */
export const Confetti = () => (
  <Svg
    width="100%"
    height="100%"
    viewBox="0 0 100 100"
    preserveAspectRatio="none"
    strokeWidth={1.4}
    style={StyleSheet.absoluteFill}
    {...LINES}
  >
    <Path d="m8 9 3 3M72 5l-2 3.5M89 27l4-1M11 86l3-2M84 94l3 2" stroke={Color.PRIMARY} />
    <Path d="m27 5 1 4M88 11l3 3M9 33l4 1M91 80l-2 3M24 95l4-1" stroke={Color.YELLOW} />
    <Path d="m50 3 3 2M19 22l3-2M78 21l1 3.5M6 74l2 2" stroke={Color.STAR} />
    <Path d="m5 20 1 2M83 37l2 2M20 37l-1 2M76 86l2-1M61 8l2 1" stroke={Color.PRIMARY_LIGHT1} />
  </Svg>
);
