import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, joined, size } from '@/constants';
import { IconButton, type IconName } from '../basics/Icon';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';
import { Toggle } from '../inputs/Toggle';
import { Card, CARD_RADIUS } from '../lists/Card';

type Props = {
  name: string;
  /** Only an active card opens and offers its `action`. */
  isActive: boolean;
  onOpen: () => void;
  action: { icon: IconName; label: string; onPress: () => void };
  onSwitch: (isActive: boolean) => void;
  /** A picture that lies under the card's content. */
  background?: ReactNode;
};

/** The row of a record that can be switched on and off. */
export function SwitchCard({ name, isActive, onOpen, action, onSwitch, background }: Props) {
  return (
    <Card style={styles.card}>
      {!!background && <View style={[StyleSheet.absoluteFill, styles.background]}>{background}</View>}
      <Ripple disabled={!isActive} onPress={onOpen} style={styles.name}>
        <Label bolder={isActive} color={isActive ? Color.DARK_GREY : Color.GREY} fontSize={size(15, 24)}>
          {name}
        </Label>
      </Ripple>
      {isActive && (
        <IconButton
          name={action.icon}
          label={joined(' ', action.label, name)}
          size={size(26, 40)}
          onPress={action.onPress}
        />
      )}
      <Toggle hidesLabel label={name} value={isActive} onValueChange={onSwitch} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: size(6, 20), paddingRight: size(14, 24) },
  background: { overflow: 'hidden', borderRadius: CARD_RADIUS, pointerEvents: 'none' },
  name: {
    flex: 1,
    justifyContent: 'center',
    minHeight: size(64, 92),
    padding: size(14, 24),
    paddingRight: 0,
    borderRadius: CARD_RADIUS,
  },
});
