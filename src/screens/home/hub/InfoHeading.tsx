import { Pressable, StyleSheet } from 'react-native';
import { Icon, Label } from '@/components/ui';
import { Color, size, TOUCH_TARGET } from '@/constants';
import { type AlertButton, showAlert } from '@/services/alerts';

type Props = { title: string; info: string; buttons?: AlertButton[]; fontSize?: number };

/** A title with its info icon. The two are one button, as the icon alone is too small to hit. */
export function InfoHeading({ title, info, buttons, fontSize = size(14, 22) }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={`About ${title}`}
      onPress={() => showAlert('Info', info, buttons)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Label bolder color={Color.DARK_GREY} fontSize={fontSize} style={styles.title}>
        {title}
      </Label>
      <Icon name="info-outline" color={Color.PRIMARY_SHOP} size={fontSize * 1.2} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    minHeight: size(TOUCH_TARGET, 54),
    gap: size(3, 6),
  },
  title: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
});
