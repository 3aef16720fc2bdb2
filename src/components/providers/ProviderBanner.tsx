import { StyleSheet, View } from 'react-native';
import { Emblem, type IconName, Label } from '@/components/ui';
import { Color, size } from '@/constants';

/** The picture across the top of a directory. */
export const ProviderBanner = ({ picture, title }: { picture: IconName; title: string }) => (
  <View style={styles.banner}>
    <Label bolder color={Color.PRIMARY_DARK} fontSize={size(21, 36)} style={styles.title}>
      {title}
    </Label>
    <Emblem picture={picture} />
  </View>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 24),
    paddingVertical: size(12, 20),
    paddingHorizontal: size(24, 48),
    backgroundColor: Color.TAB_BAR,
  },
  title: { flex: 1 },
});
