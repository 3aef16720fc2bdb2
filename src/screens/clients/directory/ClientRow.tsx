import { StyleSheet, View } from 'react-native';
import { IconButton, Label, Ripple } from '@/components/ui';
import { Color, Fonts, Shadow, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import type { ClientDirectoryItem } from '@/store/clients/types';

type Props = {
  client: ClientDirectoryItem;
  /** Without it a tap does nothing. */
  onOpen?: () => void;
  move: 'Trash' | 'Restore';
  onMove: () => void;
};

const explainClock = () =>
  showAlert(
    'Warning',
    'This clock means your client has not been back for 3 months and over. Might be worth checking in with them.',
  );

export function ClientRow({ client, onOpen, move, onMove }: Props) {
  const name = client.name ?? '';
  return (
    <View style={styles.card}>
      <Ripple aria-label={name} disabled={!onOpen} onPress={onOpen} style={styles.texts}>
        <Label singleLine color={Color.DARK_GREY} fontFamily={Fonts.SemiBold} fontSize={size(15, 24)}>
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
    </View>
  );
}

const borderRadius = size(10, 16);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: size(12, 20),
    marginRight: size(3, 6),
    marginVertical: size(4, 7),
    paddingRight: size(2, 14),
    borderRadius,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.THIN,
  },
  texts: {
    flex: 1,
    justifyContent: 'center',
    gap: 3,
    minHeight: size(62, 92),
    paddingLeft: size(14, 24),
    borderRadius,
  },
});
