import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { CheckBox, InputText, Label } from '@/components/ui';
import { Color, Fonts, size } from '@/constants';
import { isNo, isYes } from './answers';

type Props = {
  text: string;
  /** 1 yes, 0 no, anything else not answered yet. */
  answer: number | string | null | undefined;
  comment: string | null | undefined;
  commentLabel: string;
  disabled?: boolean;
  onAnswer: (answer: 0 | 1) => void;
  onComment: (comment: string) => void;
};

/** A question with "Yes", "No" and a comment. An answer can be changed, but not taken back. */
export function YesNoQuestion({ text, answer, comment, commentLabel, disabled, onAnswer, onComment }: Props) {
  const box = {
    disabled,
    checkedCheckBoxColor: Color.PRIMARY,
    checkBoxColor: Color.GREY,
    rightTextStyle: styles.answer,
  };
  return (
    <View role="group" aria-label={text}>
      <QuestionText>{text}</QuestionText>
      <View style={styles.answers}>
        <CheckBox {...box} rightText="Yes" isChecked={isYes(answer)} onClick={() => onAnswer(1)} />
        <CheckBox {...box} rightText="No" isChecked={isNo(answer)} onClick={() => onAnswer(0)} />
      </View>
      {/* After each letter a browser's autofill reads all fields of a form, so each comment is a form of its own. */}
      <View role="form">
        <InputText
          multiline
          submitBehavior="blurAndSubmit"
          label={commentLabel}
          fontSize={size(14, 24)}
          editable={!disabled}
          value={comment ?? ''}
          onChangeText={onComment}
        />
      </View>
    </View>
  );
}

const QuestionText = ({ children }: { children: string }) => (
  <Label color={Color.DARK_GREY} fontFamily={Fonts.SemiBold} fontSize={size(14, 24)}>
    {children}
  </Label>
);

/** The frame around one question, or around a heading and its sub-questions. */
export const QuestionBox = ({ children }: { children: ReactNode }) => <View style={styles.box}>{children}</View>;

const styles = StyleSheet.create({
  box: {
    gap: size(16, 26),
    padding: size(14, 24),
    borderWidth: 1,
    borderColor: Color.BORDER_COLOR,
    borderRadius: size(10, 16),
    // It cuts nothing off, but lets a browser pass over the whole box when it looks for what is under the pointer.
    ...Platform.select<object>({ web: { clipPath: 'inset(0)' } }),
  },
  answers: { flexDirection: 'row', gap: size(32, 56), marginTop: size(2, 8) },
  answer: { color: Color.DARK_GREY, fontFamily: Fonts.Medium, fontSize: size(14, 24) },
});
