import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Color, size } from '@/constants';
import { RoundButton } from './RoundButton';

type Props = ComponentProps<typeof RoundButton> & { outlined?: boolean };

/** The wide button at the foot of a form. `outlined` is for a lesser one beside it. */
export function FormButton({ outlined, ...button }: Props) {
  return (
    <RoundButton
      height={size(50, 72)}
      border_radius={size(8, 12)}
      labelStyle={styles.label}
      {...(outlined && { backgroundColor: Color.WHITE, textColor: Color.PRIMARY })}
      {...button}
    />
  );
}

const styles = StyleSheet.create({ label: { fontFamily: 'ProductSans-Bold', fontSize: size(17, 26) } });
