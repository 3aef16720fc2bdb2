import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonStyle, size } from '@/constants';
import { FormButton } from '../buttons/FormButton';

type Props = {
  /** Stands above the fields: mostly a picture. */
  top?: ReactNode;
  /** The text of the button. */
  action: string;
  /** A smaller second line on the button. */
  actionNote?: string;
  onSubmit: () => void;
  /** Stands under the button: a second one, or a note. */
  below?: ReactNode;
  /** Stands at the left of the button. */
  beside?: ReactNode;
  children: ReactNode;
};

/** The column of a form inside a `Screen` that scrolls: the fields, evenly spaced, and a button at the foot. */
export function FormPage({ top, action, actionNote, onSubmit, below, beside, children }: Props) {
  return (
    <View style={[CommonStyle.column, styles.column]}>
      {top}
      <View style={styles.fields}>{children}</View>
      <View style={styles.foot}>
        <View style={styles.buttons}>
          {!!beside && <View style={styles.button}>{beside}</View>}
          <FormButton style={styles.button} note={actionNote} click={onSubmit}>
            {action}
          </FormButton>
        </View>
        {below}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: size(26, 44), paddingVertical: size(24, 48) },
  fields: { flexGrow: 1, gap: size(14, 24) },
  foot: { gap: size(14, 24) },
  buttons: { flexDirection: 'row', gap: size(14, 24) },
  button: { flex: 1 },
});
