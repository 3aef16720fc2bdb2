import Svg, { Line } from 'react-native-svg';
import { Color } from '@/constants';

/** Drawn, because Android dashes a border only when all four sides have one. */
export const DashedRule = () => (
  <Svg width="100%" height={1}>
    <Line x1={0} y1={0.5} x2="100%" y2={0.5} stroke={Color.BORDER_NEW} strokeDasharray="4 4" />
  </Svg>
);
