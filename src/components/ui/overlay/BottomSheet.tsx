import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, size, Tint } from '@/constants';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';
import { Sheet } from './Sheet';

export type SheetOption = {
  title: string;
  onPress: () => void;
  color?: string;
  /** The menu stays open under the question that the option asks. */
  staysOpen?: boolean;
};

type Props = {
  visible: boolean;
  /** The back key, "Cancel", and each option before it acts. Turn `visible` off here. */
  onDismiss: () => void;
  /** Its name for screen readers. */
  label?: string;
  /** The rows of the menu, which get a "Cancel" row. `false` leaves one out. */
  options?: (SheetOption | false)[];
  /** Content of the caller's own design, on a see-through ground. */
  children?: ReactNode;
};

/** An action menu on the bottom edge. A tap beside it does nothing. */
export function BottomSheet({ visible, onDismiss, label = 'Options', options, children }: Props) {
  const choose = (option: SheetOption) => {
    if (!option.staysOpen) onDismiss();
    option.onPress();
  };

  return (
    <Sheet
      label={label}
      visible={visible}
      onClose={onDismiss}
      closesOnBackdrop={false}
      backdropColor={Tint.LIGHT_BACKDROP}
      style={styles.panel}
    >
      {children}
      {options && (
        <>
          <ScrollView style={styles.card}>
            {options
              .filter((option) => option !== false)
              .map((option, index) => (
                <View key={option.title} style={index > 0 && styles.divided}>
                  <Row {...option} onPress={() => choose(option)} />
                </View>
              ))}
          </ScrollView>
          <View style={styles.card}>
            <Row title="Cancel" bolder onPress={onDismiss} />
          </View>
        </>
      )}
    </Sheet>
  );
}

const Row = ({ title, onPress, color, bolder }: SheetOption & { bolder?: boolean }) => (
  <Ripple onPress={onPress} style={styles.row}>
    <Label align="center" bolder={bolder} color={color} fontSize={size(16, 26)}>
      {title}
    </Label>
  </Ripple>
);

const styles = StyleSheet.create({
  panel: { backgroundColor: Color.TRANSPARENT },
  card: {
    flexGrow: 0,
    alignSelf: 'center',
    width: '95%',
    marginBottom: size(10, 16),
    borderRadius: 15,
    backgroundColor: Color.WHITE,
  },
  divided: { borderTopWidth: 1, borderColor: Color.DISABLE_COLOR },
  row: { padding: size(16, 22) },
});
