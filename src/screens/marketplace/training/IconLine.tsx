import { StyleSheet, View } from 'react-native';
import { Icon, type IconName, Label } from '@/components/ui';
import { Color, size } from '@/constants';

type Props = { icon: IconName; text?: string | null; isTitle?: boolean; price?: string };

/** One fact about a course, led by its icon. */
export const IconLine = ({ icon, text, isTitle, price }: Props) => (
  <View style={styles.line}>
    <Icon name={icon} size={size(18, 28)} />
    <Label
      bolder={isTitle}
      color={isTitle ? Color.BLACK : Color.GREY}
      fontSize={isTitle ? size(16, 26) : size(14, 22)}
      style={styles.text}
    >
      {text}
    </Label>
    {!!price && (
      <Label bolder fontSize={size(15, 24)}>
        {price}
      </Label>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: size(8, 12) },
  text: { flex: 1 },
});
