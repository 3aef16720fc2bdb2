import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox, type Form, Heading, Label, useField } from '@/components/ui';
import { Color, size } from '@/constants';
import { DashedRule } from '../DashedRule';
import type { Quote } from './quote';

type Props<Name> = { form: Form<Quote>; name: Name; text: string };

export function YesOrNoQuestion({ form, name, text }: Props<'ownClinic' | 'trained'>) {
  const [answer, setAnswer] = useField(form, name);
  return (
    <Question text={text}>
      <View style={styles.pair}>
        <Tick text="Yes" isChecked={answer === 1} onClick={() => setAnswer(1)} />
        <Tick text="No" isChecked={answer === 0} onClick={() => setAnswer(0)} />
      </View>
    </Question>
  );
}

export function TicksQuestion({ form, name, text, choices }: Props<'policies' | 'days'> & { choices: string[] }) {
  const [ticked, setTicked] = useField(form, name);
  const toggle = (choice: string) =>
    setTicked(ticked.includes(choice) ? ticked.filter((other) => other !== choice) : [...ticked, choice]);
  return (
    <Question text={text}>
      {choices.map((choice) => (
        <Tick key={choice} text={choice} isChecked={ticked.includes(choice)} onClick={() => toggle(choice)} />
      ))}
    </Question>
  );
}

export const QuestionsHeading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <DashedRule />
    <Heading mt={0}>{title}</Heading>
    <DashedRule />
  </View>
);

const Question = ({ text, children }: { text: string; children: ReactNode }) => (
  <View role="group" aria-label={text}>
    <Label bolder color={Color.DARK_GREY} fontSize={size(15, 24)} mb={size(2, 8)}>
      {text}
    </Label>
    {children}
  </View>
);

const Tick = ({ text, ...box }: { text: string; isChecked: boolean; onClick: () => void }) => (
  <CheckBox {...box} rightText={text} rightTextStyle={styles.tick} checkBoxColor={Color.PRIMARY} />
);

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: size(32, 48) },
  heading: { gap: size(10, 16) },
  tick: { color: Color.DARK_GREY, fontSize: size(15, 24) },
});
