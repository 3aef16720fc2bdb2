import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { Color, Fonts, TOUCH_TARGET } from '@/constants';
import { Icon, type IconName } from '../basics/Icon';
import { Label } from '../basics/Label';

type Props = Omit<TextInputProps, 'style'> & {
  showIcon?: boolean;
  iconName?: IconName;
  error?: string;
  style?: StyleProp<ViewStyle>;
};

export function RoundInputText({ showIcon, iconName, error, style, ...input }: Props) {
  return (
    <View style={style}>
      <View style={styles.pill}>
        <TextInput
          aria-label={input.placeholder}
          aria-invalid={!!error}
          placeholderTextColor={Color.LIGHT_GREY}
          {...input}
          style={styles.input}
        />
        {showIcon && iconName && <Icon name={iconName} style={styles.icon} />}
      </View>
      {!!error && (
        <Label role="alert" aria-live="polite" color={Color.RED} fontSize={13} ml={10} mt={4}>
          {error}
        </Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { justifyContent: 'center' },
  input: {
    minHeight: TOUCH_TARGET,
    paddingVertical: 8,
    paddingLeft: 45,
    paddingRight: 15,
    borderRadius: 30,
    backgroundColor: Color.INPUT_BG,
    color: Color.DARK_GREY,
    fontFamily: Fonts.Regular,
  },
  icon: { position: 'absolute', left: 15, pointerEvents: 'none' },
});
