import { StyleSheet } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Color, size } from '@/constants';

const SIDE = size(110, 180);

/** A signed form on a clipboard. */
export function FormPicture() {
  return (
    <Svg aria-hidden width={SIDE} height={SIDE} viewBox="0 0 120 120" style={styles.picture}>
      <Circle cx={60} cy={60} r={60} fill={Color.LIGHT_COLOR} />
      <Rect x={32} y={25} width={56} height={72} rx={7} fill={Color.WHITE} stroke={Color.PRIMARY} strokeWidth={3} />
      <Rect x={47} y={19} width={26} height={12} rx={4} fill={Color.PRIMARY} />
      <Path
        d="M42 46l3 3 6-7M58 46h20M42 62l3 3 6-7M58 62h20M43 85c5-12 9-11 8-2 5-8 7-6 9 0 4-4 9-2 17-1"
        fill="none"
        stroke={Color.PRIMARY}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center' } });
