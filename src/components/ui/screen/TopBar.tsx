import { StyleSheet, View } from 'react-native';
import { byWidth, Color } from '@/constants';
import { goBack } from '@/navigation/openRoute';
import { IconButton } from '../basics/Icon';
import { Label } from '../basics/Label';

/** Title and back arrow for a screen whose route has no header. */
export function TopBar({ title }: { title: string }) {
  return (
    <View style={styles.bar}>
      <IconButton
        name="arrow-back-ios-new"
        label="Back"
        size={byWidth(22, 36)}
        color={Color.PRIMARY_SHOP}
        onPress={goBack}
        style={styles.side}
      />
      <Label
        role="heading"
        singleLine
        align="center"
        color={Color.PRIMARY_SHOP}
        fontFamily="Calibre-Medium"
        fontSize={byWidth(20, 34)}
        style={styles.title}
      >
        {title}
      </Label>
      <View style={styles.side} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: byWidth(56, 90) },
  side: { width: byWidth(60, 100) },
  title: { flex: 1 },
});
