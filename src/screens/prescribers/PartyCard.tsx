import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Card, CircleImageView, IconButton, type IconName, Label, Ripple } from '@/components/ui';
import { Color, joined, size } from '@/constants';

export type Control = { label: string; icon: IconName; color?: string; onPress: () => void };

type Props = {
  name: string;
  picture?: string | null;
  /** Small lines under the name. Empty ones are left out. */
  lines?: (string | null | undefined)[];
  /** A tap on picture or name. */
  onOpen: () => void;
  controls: (Control | false)[];
  style?: ViewStyle;
};

/** A person or a pharmacy with its controls, which move under the name where there is no room beside it. */
export function PartyCard({ name, picture, lines = [], onOpen, controls, style }: Props) {
  return (
    <Card aria-label={name} style={[styles.card, style]}>
      <Ripple onPress={onOpen} style={styles.party}>
        <CircleImageView uri={picture} size={size(46, 72)} />
        <View style={styles.texts}>
          <Label bolder color={Color.DARK_GREY} fontSize={size(16, 25)}>
            {name}
          </Label>
          {lines.filter(Boolean).map((line, index) => (
            <Label key={index} color={Color.GREY} fontSize={size(13, 19)}>
              {line}
            </Label>
          ))}
        </View>
      </Ripple>
      <View style={styles.controls}>
        {controls
          .filter((control) => control !== false)
          .map(({ label, icon, color, onPress }) => (
            <IconButton
              key={label}
              name={icon}
              label={joined(': ', label, name)}
              color={color}
              size={size(24, 34)}
              onPress={onPress}
              style={styles.control}
            />
          ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', padding: size(4, 8) },
  party: {
    flexGrow: 1,
    flexBasis: size(170, 300),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 18),
    padding: size(8, 12),
    borderRadius: size(8, 12),
  },
  texts: { flex: 1, gap: 2 },
  controls: { flexDirection: 'row' },
  control: { width: size(48, 60) },
});
