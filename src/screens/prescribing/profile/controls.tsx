// The small controls of the profile's forms.
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Caption, type FieldOf, FormField, Label, RadioRow, Ripple, Toggle, useField } from '@/components/ui';
import { Color, Fonts, size, TOUCH_TARGET } from '@/constants';
import type { ProfileForm, Values } from './values';

export const Note = ({ children }: { children: ReactNode }) => (
  <Label color={Color.GREY_TEXT} fontSize={size(15, 24)}>
    {children}
  </Label>
);

export const Link = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Ripple role="link" onPress={onPress} style={styles.link}>
    <Label fontFamily={Fonts.SemiBold} fontSize={size(14, 22)} style={styles.underlined}>
      {children}
    </Label>
  </Ripple>
);

/** A link within a `Note`. */
export const InlineLink = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Label onPress={onPress} fontSize={size(15, 24)}>
    {children}
  </Label>
);

type FieldProps<Name> = { form: ProfileForm; name: Name; label: string };

export function Switch({ form, name, label }: FieldProps<FieldOf<Values, boolean>>) {
  const [isOn, setOn] = useField(form, name);
  return <Toggle label={label} value={isOn} onValueChange={setOn} />;
}

/** A question, and its answers by their texts. */
export function OneOf<Name extends keyof Values>({
  form,
  name,
  label,
  answers,
}: FieldProps<Name> & { answers: Record<string, Values[Name]> }) {
  const [chosen, choose] = useField(form, name);
  return (
    <FormField form={form} name={name} label={label}>
      <Caption aboveInput>{label}</Caption>
      {Object.entries(answers).map(([text, value]) => (
        <RadioRow key={text} label={text} isChosen={value === chosen} onPress={() => choose(value)} />
      ))}
    </FormField>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: TOUCH_TARGET },
  underlined: { color: Color.PRIMARY, textDecorationLine: 'underline' },
});
