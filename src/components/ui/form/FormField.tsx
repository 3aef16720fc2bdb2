import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, size } from '@/constants';
import { FieldError } from '../inputs/FieldError';
import { FIELD_RADIUS } from '../inputs/InputOutline';
import type { FieldPath } from './checks';
import { type Form, useError, useFieldPlace } from './useForm';

type Props<Values extends object> = {
  form: Form<Values>;
  name: FieldPath<Values>;
  /** Names the group for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Around a control of your own: its message shows under it, and the form scrolls to it. */
export function FormField<Values extends object>({ form, name, label, style, children }: Props<Values>) {
  const place = useFieldPlace(form, name);
  const error = useError(form, name);
  return (
    <View
      ref={place}
      collapsable={false}
      role={label ? 'group' : undefined}
      aria-label={label}
      style={[style, error !== undefined && styles.marked]}
    >
      {children}
      <FieldError error={error} />
    </View>
  );
}

/** The red line of the whole form: for `form.setMessage`, and for checks that name no field. */
export function FormMessage<Values extends object>({ form }: { form: Form<Values> }) {
  const place = useFieldPlace(form);
  const error = useError(form);
  if (!error) return null;
  return (
    <View ref={place} collapsable={false}>
      <FieldError error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  // An outline takes no room, so nothing moves.
  marked: {
    borderRadius: FIELD_RADIUS,
    outlineColor: Color.RED,
    outlineStyle: 'solid',
    outlineWidth: 1,
    outlineOffset: size(5, 8),
  },
});
