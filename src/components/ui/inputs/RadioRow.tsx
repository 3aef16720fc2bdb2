import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { spaceKey } from '@/platform/spaceKey';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';

type Props = {
  label: string;
  isChosen: boolean;
  onPress: () => void;
  /** Stands at the row's end and takes its own taps: a price, a delete button. */
  children?: ReactNode;
};

/** One of several rows of which one can be chosen. */
export function RadioRow({ label, isChosen, onPress, children }: Props) {
  return (
    <View style={styles.row}>
      <Pressable
        role="radio"
        aria-checked={isChosen}
        aria-label={label}
        onPress={() => onPress()}
        {...spaceKey(onPress)}
        style={styles.choice}
      >
        <Icon
          name={isChosen ? 'radio-button-checked' : 'radio-button-unchecked'}
          color={isChosen ? Color.PRIMARY : Color.GREY}
          size={size(24, 36)}
        />
        <Label color={Color.DARK_GREY} fontSize={size(15, 24)} style={styles.text}>
          {label}
        </Label>
      </Pressable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(8, 12) },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(10, 16), paddingVertical: size(11, 14) },
  text: { flex: 1 },
});
