import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {
  Color,
  type FontFamily,
  Fonts,
  joined,
  normalize,
  penniesOf,
  plainAmount,
  size,
  TOUCH_TARGET,
} from '@/constants';
import { selectOnFocus } from '@/platform/selectOnFocus';
import { CAPTION_GAP } from '../basics/Caption';
import { Icon, IconButton, type IconName } from '../basics/Icon';
import { Label } from '../basics/Label';
import { FieldError, isWrong } from './FieldError';
import { FIELD_RADIUS, InputOutline } from './InputOutline';

export type InputTextHandle = { focus(): void };

export type InputTextProps = Omit<TextInputProps, 'value' | 'style' | 'onPress' | 'onLayout'> & {
  ref?: Ref<InputTextHandle>;
  /** The whole field with its message, to scroll to. */
  viewRef?: Ref<View>;
  label?: string;
  /** Left out, the field keeps its own text. */
  value?: string | number | null;
  /** The text is an amount. `onChangeText` gets it in plain digits, however it is typed; else as it stands. */
  isAmount?: boolean;
  error?: string | null;
  /** A hint under the field. */
  title?: string;
  disabled?: boolean;
  /** Only for a field that cannot be edited, which then acts as a button. */
  onPress?: () => void;
  inputStyle?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  height?: number;
  /** A field of several lines grows this far, and then scrolls. */
  maxHeight?: number;
  fontSize?: number;
  fontFamily?: FontFamily;
  textColor?: string;
  tintColor?: string;
  labelColor?: string;
  /** The frame's colour at rest. */
  baseColor?: string;
  errorColor?: string;
  noReturnKey?: boolean;
  /** Stands before the text: a sign, or a small view. */
  prefix?: ReactNode;
  extraLabel?: string;
  iconName?: IconName | '';
  iconAlign?: 'left' | 'right';
  iconSize?: number;
  iconColor?: string;
  /** What a tap on the icon does, for screen readers. */
  iconLabel?: string;
  onIconPress?: () => void;
};

const PADDING = Math.round(size(12, 18));
const LABEL_ROOM = size(10, 14);
/** A phone's multi-line field grows with its text by itself; a browser's must be told. */
const GROWS = Platform.select<object>({ web: { fieldSizing: 'content' } });

export function InputText({
  ref,
  viewRef,
  label,
  value,
  isAmount,
  onChangeText,
  onFocus,
  onBlur,
  error,
  title,
  editable = true,
  disabled,
  onPress,
  inputStyle,
  onLayout,
  height,
  maxHeight,
  fontSize = 14,
  fontFamily = Fonts.Medium,
  textColor = Color.PRIMARY,
  tintColor = Color.PRIMARY,
  labelColor = Color.DARK_GREY,
  baseColor = Color.BORDER_COLOR,
  errorColor = Color.RED,
  noReturnKey,
  placeholder,
  prefix,
  extraLabel,
  iconName,
  iconAlign = 'right',
  iconSize = 25,
  iconColor = Color.GREY,
  iconLabel,
  onIconPress,
  ...input
}: InputTextProps) {
  const field = useRef<TextInput>(null);
  const [ownText, setOwnText] = useState('');
  const [isFocused, setFocused] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), []);

  const given = (typed: string) => (isAmount && plainAmount(typed)) || typed;
  // While an amount is being typed, it stays as typed: "1," would jump on its way to "1,200".
  const isTyping = isAmount && given(ownText) === value;
  const text = value === undefined || isTyping ? ownText : String(value ?? '');
  /**
   * TalkBack reads a filled field's text in place of its name. The hint, which the text hides, it reads as well. Not
   * while it is edited: the hint would show, and give the field its height, as the last letter is deleted.
   */
  const spokenHint =
    Platform.OS === 'android' && !isFocused && text !== '' ? (input['aria-label'] ?? label) : undefined;
  /** Else typing 120 into a 0 would give 0120. */
  const isTypedOver = isAmount && penniesOf(text) === 0;
  const isReadOnly = !editable || !!disabled;
  const isLocked = isReadOnly && !onPress;
  const focus: TextInputProps['onFocus'] = (event) => {
    setFocused(!isReadOnly);
    onFocus?.(event);
  };
  const isRaised = isFocused || text !== '';
  const lineHeight = Math.max(50, Math.round(fontSize * 2.8));
  const font = { fontSize, fontFamily, color: isLocked ? Color.GREY : textColor };
  const iconWidth = iconName ? Math.max(TOUCH_TARGET, iconSize + 1.5 * PADDING) : PADDING;
  const insets = iconAlign === 'right' ? { left: PADDING, right: iconWidth } : { left: iconWidth, right: PADDING };
  const row = [styles.row, { minHeight: lineHeight, paddingLeft: insets.left, paddingRight: insets.right }];
  const iconPlace = [styles.icon, { [iconAlign]: 0, width: iconWidth, height: lineHeight }];

  const before = isRaised && (typeof prefix === 'string' ? <Label style={font}>{prefix}</Label> : prefix);
  const extra = !!extraLabel && <Label style={[font, { fontFamily: Fonts.Medium }]}>{extraLabel}</Label>;
  const between = (content: ReactNode) => (
    <>
      {iconAlign === 'left' && extra}
      {before}
      {content}
      {iconAlign === 'right' && extra}
    </>
  );

  return (
    <View ref={viewRef} collapsable={false} style={[styles.container, inputStyle]} onLayout={onLayout}>
      <View>
        {isReadOnly && onPress ? (
          <Pressable
            role="button"
            aria-label={joined(', ', label, text, extraLabel)}
            onPress={() => onPress()}
            style={({ pressed }) => [row, pressed && styles.pressed]}
          >
            {between(
              <Label
                singleLine={!input.multiline}
                style={[styles.text, font, input.multiline && { paddingVertical: PADDING }]}
              >
                {text}
              </Label>,
            )}
          </Pressable>
        ) : (
          <View style={[row, isLocked && styles.locked]}>
            {between(
              <TextInput
                ref={field}
                aria-label={label}
                aria-invalid={isWrong(error)}
                returnKeyType={noReturnKey ? undefined : 'done'}
                placeholder={spokenHint ?? (isRaised || !label ? placeholder : undefined)}
                placeholderTextColor={Color.GREY}
                cursorColor={tintColor}
                keyboardType={isAmount ? 'decimal-pad' : undefined}
                {...input}
                {...(isTypedOver ? selectOnFocus(focus) : { onFocus: focus })}
                value={text}
                readOnly={isReadOnly}
                onChangeText={(next) => {
                  setOwnText(next);
                  onChangeText?.(given(next));
                }}
                onBlur={(event) => {
                  setFocused(false);
                  if (value !== undefined) setOwnText('');
                  onBlur?.(event);
                }}
                style={[
                  styles.text,
                  styles.input,
                  font,
                  { minHeight: Math.max(height ?? 0, lineHeight) },
                  input.multiline && styles.multiline,
                  !!maxHeight && [styles.capped, { maxHeight, minHeight: lineHeight - LABEL_ROOM }],
                ]}
              />,
            )}
          </View>
        )}
        <InputOutline
          label={label}
          labelColor={isWrong(error) ? errorColor : isFocused ? tintColor : labelColor}
          fontSize={fontSize}
          isRaised={isRaised}
          lineColor={isWrong(error) ? errorColor : isFocused ? tintColor : baseColor}
          lineWidth={isFocused ? 2 : 1}
          restHeight={lineHeight}
          insets={insets}
        />
        {!!iconName &&
          (onIconPress ? (
            <IconButton
              name={iconName}
              label={iconLabel ?? iconName}
              size={iconSize}
              color={iconColor}
              onPress={onIconPress}
              style={iconPlace}
            />
          ) : (
            <View style={[iconPlace, styles.untouchable]}>
              <Icon name={iconName} size={iconSize} color={iconColor} />
            </View>
          ))}
      </View>
      <FieldError error={error} color={errorColor} />
      {!error && !!title && (
        <Label color={Color.GREY} fontFamily={Fonts.Medium} fontSize={size(12, 18)} mt={4} ml={PADDING}>
          {title}
        </Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Room for the raised label.
  container: { paddingTop: CAPTION_GAP },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  locked: { borderRadius: FIELD_RADIUS, backgroundColor: Color.BACKGROUND_GREY },
  pressed: { opacity: 0.6 },
  text: { flex: 1, minWidth: 0 },
  input: { padding: 0, outlineWidth: 0, outlineStyle: 'solid' },
  multiline: { paddingTop: size(16, 20), paddingBottom: normalize(10), textAlignVertical: 'top', ...GROWS },
  // Text scrolls through padding, and would run into the raised label.
  capped: { marginTop: LABEL_ROOM, paddingTop: size(16, 20) - LABEL_ROOM },
  icon: { position: 'absolute', top: 0, alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
});
