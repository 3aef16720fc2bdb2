import { StyleSheet, View } from 'react-native';
import { CircleImageView, Icon, IconButton, Label } from '@/components/ui';
import { Color, isOn, size } from '@/constants';
import { openOutside } from '@/services/links';
import { useToday } from '@/services/today';
import { bubbleTime } from '../chatTexts';
import type { Drawn } from './drawnAs';

type Props = { message: Drawn; isOwn: boolean; sender: string; picture?: string | null };

export function Bubble({ message, isOwn, sender, picture }: Props) {
  const today = useToday();
  const align = isOwn ? 'right' : 'left';
  return (
    <View testID="message" style={[styles.row, isOwn && styles.ownRow]}>
      <CircleImageView uri={picture} label={sender} size={size(30, 46)} />
      <View style={[styles.bubble, isOwn ? styles.own : styles.received]}>
        {!isOn(message.pcm_type) ? (
          <Label color={Color.WHITE} align={align} fontSize={size(15, 23)} style={styles.text}>
            {String(message.pcm_message ?? '')}
          </Label>
        ) : message.progress ? (
          <Icon name="description" color={Color.WHITE} size={size(50, 76)} style={styles.document} />
        ) : (
          <IconButton
            name="description"
            label="Open document"
            color={Color.WHITE}
            size={size(50, 76)}
            onPress={() => void openOutside(message.additional_data?.link)}
          />
        )}
        <Label color={Color.WHITE} align={align} fontSize={size(10, 15)}>
          {message.progress ?? bubbleTime(message.created_at, today)}
        </Label>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: size(6, 10), paddingVertical: size(4, 7) },
  ownRow: { flexDirection: 'row-reverse' },
  bubble: {
    minWidth: '40%',
    maxWidth: '80%',
    gap: size(3, 5),
    paddingVertical: size(8, 13),
    paddingHorizontal: size(13, 20),
    borderRadius: size(18, 26),
  },
  own: { borderBottomRightRadius: 2, backgroundColor: Color.PRIMARY_LIGHT },
  received: { borderBottomLeftRadius: 2, backgroundColor: Color.PRIMARY_DARK },
  document: { alignSelf: 'center' },
  text: { lineHeight: size(21, 32) },
});
