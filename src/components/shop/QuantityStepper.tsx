/*
 * Shows a quantity between two buttons that lower or raise it by one. It holds no number itself: a
 * press reports the wanted value through `onChange`, and the display follows when the owner passes
 * a new `quantity`. The lower bound is kept here, but there is no upper one, so a limit has to
 * come from the owner.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton, Label } from '@/components/ui';
import { Color, size, TOUCH_TARGET } from '@/constants';

type Props = {
  quantity: number;
  /** Never with less than 1. */
  onChange: (quantity: number) => void;
  /** The product's name, for screen readers, where a screen has several steppers. */
  of?: string;
};

export function QuantityStepper({ quantity, onChange, of }: Props) {
  // With `of` as "Soap" the buttons read "Fewer Soap" and "More Soap"; without it, just "Fewer"
  // and "More".
  const named = (word: string) => (of ? `${word} ${of}` : word);
  // At 1 the first button turns grey and its press reports nothing; at 2 it reports 1.
  return (
    <View style={styles.frame}>
      <IconButton
        name="remove"
        label={named('Fewer')}
        color={quantity > 1 ? Color.PRIMARY_SHOP : Color.LIGHT_GREY}
        size={size(20, 32)}
        onPress={() => quantity > 1 && onChange(quantity - 1)}
        style={styles.button}
      />
      <Label
        bolder
        aria-live="polite"
        align="center"
        color={Color.DARK_GREY}
        fontSize={size(16, 26)}
        style={styles.count}
      >
        {quantity}
      </Label>
      <IconButton
        name="add"
        label={named('More')}
        color={Color.PRIMARY_SHOP}
        size={size(20, 32)}
        onPress={() => onChange(quantity + 1)}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The minimum width of `count` keeps the buttons in place as long as the number fits in it.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: TOUCH_TARGET,
    backgroundColor: Color.BACKGROUND_GREY,
  },
  button: { width: size(44, 64), height: size(44, 60) },
  count: { minWidth: size(22, 36) },
});
