import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Label, Screen } from '@/components/ui';
import { Color, size } from '@/constants';

export function ComingSoon() {
  return (
    <Screen showsLoader={false} style={styles.page}>
      <View style={styles.picture}>
        <Svg width="100%" height="100%" viewBox="0 0 200 200" fill="none" strokeLinecap="round" strokeLinejoin="round">
          <Circle cx={100} cy={100} r={96} fill={Color.LIGHT_COLOR} />
          <Rect
            x={44}
            y={52}
            width={104}
            height={92}
            rx={12}
            fill={Color.WHITE}
            stroke={Color.PRIMARY}
            strokeWidth={5}
          />
          <Path d="M44 80h104M70 42v20M122 42v20M64 102h30M64 122h18" stroke={Color.PRIMARY} strokeWidth={5} />
          <Circle cx={136} cy={132} r={30} fill={Color.PRIMARY} />
          <Path d="M136 116v17l11 7" stroke={Color.WHITE} strokeWidth={5} />
        </Svg>
      </View>
      <Label fontFamily="ProductSans-Bold" fontSize={size(22, 32)} mt={20}>
        Coming soon...
      </Label>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  picture: { width: '60%', height: '30%', marginTop: 50 },
});
