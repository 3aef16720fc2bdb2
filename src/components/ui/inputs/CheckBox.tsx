import type { ReactElement } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Color, size, TOUCH_TARGET } from '@/constants';
import { spaceKey } from '@/platform/spaceKey';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';

type Props = {
  isChecked?: boolean;
  onClick: () => void;
  isIndeterminate?: boolean;
  /** Its name for screen readers, where it has no text of its own. */
  label?: string;
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  rightTextView?: ReactElement;
  leftText?: string;
  leftTextStyle?: StyleProp<TextStyle>;
  leftTextView?: ReactElement;
  checkBoxColor?: string;
  checkedCheckBoxColor?: string;
  uncheckedCheckBoxColor?: string;
  /** Its `width` gives the size of the box. */
  imageStyle?: StyleProp<TextStyle>;
  checkedImage?: ReactElement;
  unCheckedImage?: ReactElement;
  indeterminateImage?: ReactElement;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function CheckBox(props: Props) {
  const { isChecked = false, isIndeterminate, onClick, label, leftText, rightText, disabled, style } = props;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isIndeterminate ? 'mixed' : isChecked}
      aria-label={label}
      disabled={disabled}
      onPress={() => onClick()}
      {...spaceKey(disabled ? undefined : onClick)}
      style={[styles.row, style]}
    >
      {props.leftTextView ?? (!!leftText && <Label style={[styles.text, props.leftTextStyle]}>{leftText}</Label>)}
      <Box {...props} />
      {props.rightTextView ??
        (!!rightText && (
          <Label ml={10} style={[styles.text, props.rightTextStyle]}>
            {rightText}
          </Label>
        ))}
    </Pressable>
  );
}

function Box({ isChecked, isIndeterminate, imageStyle, checkBoxColor, ...props }: Props) {
  const [image, glyph] = isIndeterminate
    ? ([props.indeterminateImage, 'indeterminate-check-box'] as const)
    : isChecked
      ? ([props.checkedImage, 'check-box'] as const)
      : ([props.unCheckedImage, 'check-box-outline-blank'] as const);
  const tint = (isChecked ? props.checkedCheckBoxColor : props.uncheckedCheckBoxColor) ?? checkBoxColor ?? Color.BLACK;
  return (
    image ?? (
      <Icon
        name={glyph}
        color={tint}
        size={Number(StyleSheet.flatten(imageStyle)?.width ?? size(24, 36))}
        style={imageStyle}
      />
    )
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: TOUCH_TARGET, minWidth: TOUCH_TARGET },
  text: { flexGrow: 1, flexShrink: 1 },
});
