import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconButton, Ripple } from '@/components/ui';
import { Color, joined, Shadow, size } from '@/constants';

type Props = {
  /** Tells screen readers which record the delete button belongs to. */
  name: string;
  /** Without it a tap does nothing. */
  onOpen?: () => void;
  onDelete: () => void;
  /** The style of the content. */
  style?: StyleProp<ViewStyle>;
  deleteStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The card of a clinic or a treatment, with a delete button at its upper right. */
export function RecordCard({ name, onOpen, onDelete, style, deleteStyle, children }: Props) {
  return (
    <View style={styles.card}>
      <Ripple disabled={!onOpen} onPress={onOpen} style={[styles.content, style]}>
        <View style={styles.ornament} />
        {children}
      </Ripple>
      {/* Beside the card's own button: screen readers cannot reach one inside another. */}
      <IconButton
        name="delete-forever"
        label={joined(' ', 'Delete', name)}
        size={size(25, 50)}
        onPress={onDelete}
        style={[styles.delete, deleteStyle]}
      />
    </View>
  );
}

const RADIUS = size(12, 18);
const ORNAMENT = size(110, 190);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    margin: size(7, 14),
    borderRadius: RADIUS,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.CARD,
  },
  content: { flexGrow: 1, padding: size(12, 22), borderRadius: RADIUS },
  ornament: {
    position: 'absolute',
    top: -ORNAMENT / 2,
    right: -ORNAMENT / 2,
    width: ORNAMENT,
    height: ORNAMENT,
    borderRadius: ORNAMENT / 2,
    backgroundColor: Color.LIGHT_COLOR,
    opacity: 0.4,
  },
  delete: { position: 'absolute', top: size(2, 14), right: size(2, 14) },
});
