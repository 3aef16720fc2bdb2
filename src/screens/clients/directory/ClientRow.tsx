/*
 * Draws one client as a card with the name and email, a clock button if the client carries a
 * warning, and a button that trashes or restores. Both the active and the deleted list use it, so
 * it changes nothing itself and reports presses through `onOpen` and `onMove`.
 */
import { StyleSheet } from 'react-native';
import { Card, CARD_RADIUS, IconButton, Label, Ripple } from '@/components/ui';
import { Color, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import type { ClientDirectoryItem } from '@/store/clients/types';

type Props = {
  client: ClientDirectoryItem;
  /** Without it a tap does nothing. */
  onOpen?: () => void;
  /**
   * The word is also read as text: it picks the icon and starts the button's label, as in "Trash
   * Ann Lee".
   */
  move: 'Trash' | 'Restore';
  onMove: () => void;
};

const explainClock = () =>
  showAlert(
    'Warning',
    'This clock means your client has not been back for 3 months and over. Might be worth checking in with them.',
  );

export function ClientRow({ client, onOpen, move, onMove }: Props) {
  // A missing name becomes an empty text, since it is built into the labels below and would
  // otherwise appear there as "null" or "undefined".
  const name = client.name ?? '';
  return (
    <Card style={styles.card}>
      <Ripple aria-label={name} disabled={!onOpen} onPress={onOpen} style={styles.texts}>
        <Label singleLine bolder color={Color.DARK_GREY} fontSize={size(16, 24)}>
          {name}
        </Label>
        {!!client.email && (
          <Label singleLine color={Color.GREY} fontSize={size(13, 20)}>
            {client.email}
          </Label>
        )}
      </Ripple>
      {client.warning === 'warning' && (
        <IconButton
          name="watch-later"
          label={`${name} has not been back`}
          color={Color.YELLOW}
          size={size(22, 34)}
          onPress={explainClock}
        />
      )}
      <IconButton
        name={move === 'Trash' ? 'delete-outline' : 'restore-from-trash'}
        label={`${move} ${name}`}
        size={size(24, 36)}
        onPress={onMove}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  // The letter index stands at its right.
  card: { alignItems: 'center', marginRight: size(3, 6), marginVertical: size(4, 7), paddingRight: size(2, 14) },
  texts: {
    flex: 1,
    justifyContent: 'center',
    gap: 3,
    minHeight: size(62, 92),
    paddingLeft: size(14, 24),
    borderRadius: CARD_RADIUS,
  },
});
