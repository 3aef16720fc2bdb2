/*
 * Draws a sheet with the client's name as its title and one pressable row for each entry. It keeps
 * no state: the caller decides when it is visible and what the entries do, and a press reaches the
 * entry's own handler through `choose`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Icon, Label, Ripple, Sheet } from '@/components/ui';
import { Color, Dimension, Fonts, size } from '@/constants';
import type { CardEntry } from './cardEntries';

/**
 * Labels also serve as React keys, so two entries of one card must not share a label.
 */
type Props = { visible: boolean; name: string; entries: CardEntry[]; onClose: () => void };

/** What can be done for one client. */
export function ClientCard({ visible, name, entries, onClose }: Props) {
  // An entry that asks first leaves the sheet open, so that declining brings the user back to the
  // card. For the others the sheet is told to close before the action runs.
  function choose({ asksFirst, onPress }: CardEntry) {
    if (!asksFirst) onClose();
    onPress();
  }

  return (
    <Sheet title={name} visible={visible} onClose={onClose} style={styles.sheet}>
      <ScrollView contentContainerStyle={styles.entries}>
        {entries.map((entry) => (
          <Ripple
            key={entry.label}
            onPress={() => choose(entry)}
            style={[styles.entry, entry.standsApart && styles.apart]}
          >
            <Icon name={entry.icon} size={size(22, 32)} />
            <Label color={Color.DARK_GREY} fontFamily={Fonts.Medium} fontSize={size(14, 22)} style={styles.label}>
              {entry.label}
            </Label>
            <Icon name="chevron-right" color={Color.LIGHT_GREY} size={size(22, 32)} />
          </Ripple>
        ))}
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: Dimension.relativeHeight(88) },
  entries: { paddingBottom: size(12, 20) },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(14, 22),
    paddingVertical: size(13, 18),
    paddingHorizontal: size(20, 36),
    borderTopWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
  apart: { borderTopWidth: size(8, 12) },
  label: { flex: 1 },
});
