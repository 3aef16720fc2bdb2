import { StyleSheet, View } from 'react-native';
import { Color, CommonStyle, size } from '@/constants';
import { Icon, type IconName } from './Icon';

/** The round picture above a page that asks for one thing. */
export const Emblem = ({ picture }: { picture: IconName }) => (
  <View style={[CommonStyle.contentCenter, styles.halo]}>
    <View style={[CommonStyle.contentCenter, styles.disc]}>
      <Icon name={picture} color={Color.WHITE} size={size(48, 80)} />
    </View>
  </View>
);

const circle = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

const styles = StyleSheet.create({
  halo: { ...circle(size(120, 200)), alignSelf: 'center', backgroundColor: Color.LIGHT_COLOR },
  disc: { ...circle(size(92, 152)), backgroundColor: Color.PRIMARY },
});
