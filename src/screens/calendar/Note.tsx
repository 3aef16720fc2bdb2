import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/ui';
import { Color, size } from '@/constants';

/** A remark in a frame. */
export const Note = ({ text, isWarning }: { text: string; isWarning?: boolean }) => (
  <View style={[styles.frame, isWarning && styles.warning]}>
    <Label color={isWarning ? Color.RED : Color.GREY} style={styles.text}>
      {text}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  frame: { padding: size(12, 20), borderWidth: 1, borderColor: Color.BORDER_NEW, borderRadius: 8 },
  warning: { borderColor: Color.RED },
  text: { fontSize: size(14, 22), lineHeight: size(20, 30) },
});
