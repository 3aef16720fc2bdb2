import { StyleSheet, View } from 'react-native';
import { IconButton, Label, useIrreplaceable } from '@/components/ui';
import { byWidth, Color, Shadow } from '@/constants';
import { backButton, type HeaderButton, type HeaderSettings } from './headers';

export function Header(settings: HeaderSettings) {
  const { title, backgroundColor, height, left = backButton(), right, showWarningMessage } = settings;
  useIrreplaceable(!!showWarningMessage, showWarningMessage);
  return (
    <View style={[styles.bar, { backgroundColor, height }]}>
      <Button {...left} />
      <Label
        role="heading"
        singleLine
        color={Color.WHITE}
        fontFamily="Calibre-Medium"
        fontSize={byWidth(18, 34)}
        style={styles.title}
      >
        {title}
      </Label>
      {right && <Button {...right} />}
    </View>
  );
}

function Button({ icon, label, onPress, hasDot, isFilled }: HeaderButton) {
  return (
    <View>
      <IconButton
        name={icon}
        label={label}
        size={byWidth(24, 40)}
        color={Color.WHITE}
        onPress={onPress}
        style={isFilled && styles.filled}
      />
      {hasDot && <View style={styles.dot} />}
    </View>
  );
}

const DISC = byWidth(44, 64);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: byWidth(10, 28), boxShadow: Shadow.THIN },
  filled: { width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: Color.PRIMARY_DARK },
  title: { flex: 1, marginStart: byWidth(10, 60) },
  dot: {
    position: 'absolute',
    top: byWidth(8, 2),
    right: byWidth(6, 0),
    width: byWidth(10, 16),
    height: byWidth(10, 16),
    borderRadius: byWidth(5, 8),
    backgroundColor: Color.ORANGE,
    pointerEvents: 'none',
  },
});
