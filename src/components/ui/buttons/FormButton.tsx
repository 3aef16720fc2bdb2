import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Color, size } from '@/constants';
import { Label } from '../basics/Label';
import { RoundButton } from './RoundButton';

type Props = ComponentProps<typeof RoundButton> & { outlined?: boolean; note?: string };

/** The wide button at the foot of a form. `outlined` is for a lesser one beside it; `note` is a second line. */
export function FormButton({ outlined, note, children, ...button }: Props) {
  return (
    <RoundButton
      height={note ? size(64, 92) : size(50, 72)}
      border_radius={size(8, 12)}
      labelStyle={styles.label}
      {...(outlined && { backgroundColor: Color.WHITE, textColor: Color.PRIMARY })}
      {...button}
    >
      {children}
      {!!note && <Label color={outlined ? Color.PRIMARY : Color.WHITE} fontSize={size(13, 20)}>{`\n${note}`}</Label>}
    </RoundButton>
  );
}

const styles = StyleSheet.create({ label: { fontFamily: 'ProductSans-Bold', fontSize: size(17, 26) } });
