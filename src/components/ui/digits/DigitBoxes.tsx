import { Fragment, useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Color, Fonts, size, TOUCH_TARGET } from '@/constants';
import { selectOnFocus } from '@/platform/selectOnFocus';
import { Label } from '../basics/Label';
import { InputText, type InputTextHandle } from '../inputs/InputText';

type DigitBox = { label: string; length: number; placeholder?: string };

type Props = {
  boxes: DigitBox[];
  texts: string[];
  /** `index` is the box that was edited. */
  onChange: (texts: string[], index: number) => void;
  /** The keyboard's action key, in any box. */
  onSubmit?: () => void;
  /** The boxes take any text of any length, and the action key closes the keyboard in each. */
  takesAnything?: boolean;
  /** Draws each box as a form field with its label. */
  outlined?: boolean;
  /** Hides what is typed. */
  masked?: boolean;
  autoFocus?: boolean;
  separator?: string;
  isInvalid?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<TextStyle>;
};

/** For boxes whose texts are held joined: that does not tell which one was emptied, so each keeps its own. */
export function useBoxTexts(joined: string, split: (joined: string) => string[]) {
  const [typed, setTyped] = useState<string[]>();
  return [typed?.join('') === joined ? typed : split(joined), setTyped] as const;
}

/** A row of short number fields. A box that is filled hands the focus on, and the last one closes the keyboard. */
export function DigitBoxes({
  boxes,
  texts,
  onChange,
  onSubmit,
  takesAnything,
  outlined,
  masked,
  autoFocus,
  separator,
  isInvalid,
  color = Color.PRIMARY,
  style,
  boxStyle,
}: Props) {
  const inputs = useRef<(InputTextHandle | null)[]>([]);
  /** The box that has the focus, with what it held when it got that. */
  const [focused, setFocused] = useState<{ index: number; held: string }>();
  /** A Backspace is told by its key and by the change. Android's keyboards differ in the order: this came first. */
  const toldBy = useRef<'key' | 'change'>(undefined);

  useEffect(() => {
    if (!autoFocus) return;
    // A sheet that has just been drawn first closes the keyboard of what it covers.
    const timer = setTimeout(() => inputs.current[0]?.focus());
    return () => clearTimeout(timer);
  }, [autoFocus]);

  const moveOn = (index: number) =>
    index + 1 < boxes.length ? inputs.current[index + 1]?.focus() : Keyboard.dismiss();

  const edit = (index: number, text: string) => {
    if (!takesAnything && !/^\d*$/.test(text)) return;
    // A phone's keyboard cannot be held back, as `onKeyPress` does in a browser. It can also be faster than the focus,
    // so the same digit twice counts in a box that was empty.
    if (boxes[index].length === 1 && text && text === focused?.held.repeat(2)) return;
    // A browser always tells of the key first, and of none where text is cut.
    const isDeleted = Platform.OS === 'android' && text.length < texts[index].length;
    toldBy.current = isDeleted && toldBy.current !== 'key' ? 'change' : undefined;
    onChange(
      texts.map((old, at) => (at === index ? text : old)),
      index,
    );
    if (text.length === boxes[index].length) moveOn(index);
  };

  return (
    <View style={[styles.row, style]}>
      {boxes.map(({ label, length, placeholder }, index) => {
        const leadsOn = !takesAnything && index + 1 < boxes.length;
        const register = (input: InputTextHandle | null) => void (inputs.current[index] = input);
        const typing = {
          value: texts[index],
          keyboardType: 'number-pad',
          secureTextEntry: masked,
          maxLength: takesAnything ? undefined : length,
          returnKeyType: leadsOn ? 'next' : 'done',
          submitBehavior: leadsOn ? 'submit' : 'blurAndSubmit',
          // Typing replaces what a box held.
          ...selectOnFocus(() => setFocused({ index, held: texts[index] })),
          onBlur: () => setFocused((current) => (current?.index === index ? undefined : current)),
          onChangeText: (text) => edit(index, text),
          onKeyPress(event) {
            const { key } = event.nativeEvent;
            if (key === 'Backspace') {
              if (toldBy.current === 'change') return void (toldBy.current = undefined);
              if (texts[index]) toldBy.current = 'key';
            }
            const isBack = key === 'Backspace' && !texts[index] && index > 0;
            if (length !== 1 || (key !== texts[index] && !isBack)) return;
            // Else a browser gives the key to the box that gets the focus.
            event.preventDefault();
            // A digit that is typed over itself changes nothing, so no change is reported.
            if (!isBack) return moveOn(index);
            onChange(
              texts.map((old, at) => (at === index - 1 ? '' : old)),
              index - 1,
            );
            inputs.current[index - 1]?.focus();
          },
          onSubmitEditing: () => {
            if (leadsOn) moveOn(index);
            onSubmit?.();
          },
        } satisfies TextInputProps;

        return (
          <Fragment key={label}>
            {index > 0 && !!separator && (
              <Label aria-hidden color={Color.GREY} fontSize={size(16, 32)}>
                {separator}
              </Label>
            )}
            {outlined ? (
              <InputText
                {...typing}
                ref={register}
                label={label}
                aria-invalid={isInvalid}
                baseColor={color}
                fontSize={size(14, 24)}
                inputStyle={styles.share}
              />
            ) : (
              <TextInput
                {...typing}
                ref={register}
                aria-label={label}
                aria-invalid={isInvalid}
                placeholder={placeholder}
                placeholderTextColor={Color.GREY}
                cursorColor={color}
                style={[
                  styles.share,
                  styles.box,
                  boxStyle,
                  isInvalid && styles.invalid,
                  focused?.index === index && { borderColor: color, borderWidth: 2 },
                ]}
              />
            )}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(20, 40) },
  share: { flex: 1, minWidth: 0 },
  box: {
    height: Math.max(TOUCH_TARGET, size(35, 70)),
    padding: 0,
    borderWidth: 1,
    borderColor: Color.BORDER_COLOR,
    borderRadius: size(6, 10),
    outlineWidth: 0,
    outlineStyle: 'solid',
    textAlign: 'center',
    color: Color.DARK_GREY,
    fontFamily: Fonts.Regular,
    fontSize: size(16, 32),
  },
  invalid: { borderColor: Color.RED },
});
