import dayjs from 'dayjs';
import { PixelRatio, Pressable, StyleSheet, View } from 'react-native';
import { Color, size, Tint } from '@/constants';
import type { DayMark } from '@/store/calendar/types';
import { Label } from '../basics/Label';
import { type CalendarDay, type DayPress, entriesOf } from './days';

/** On the white month page, or on a blue strip. */
export type DayLook = 'page' | 'strip';

type Props = {
  date: CalendarDay;
  look: DayLook;
  mark?: DayMark;
  /** A day without a mark is free. */
  isLoaded?: boolean;
  isToday: boolean;
  isOutsideMonth: boolean;
  onPress?: (day: DayPress) => void;
};

const MARGIN = 1;
// Room for the number, three labels and the badge under them.
const LEAST_HEIGHT = Math.round(size(72, 120) * Math.max(1, PixelRatio.getFontScale()));
export const LEAST_WEEK_HEIGHT = LEAST_HEIGHT + 2 * MARGIN;

export function DayCell({ date, look, mark, isLoaded, isToday, isOutsideMonth, onPress }: Props) {
  if (look === 'strip' && isOutsideMonth) return <View style={styles.cell} />;

  const entries = entriesOf(mark);
  const isOff = !entries && (isLoaded || !!mark);
  const isFaint = isOutsideMonth && !isToday && !entries;
  const state = isOutsideMonth ? 'disabled' : isToday ? 'today' : '';
  const spoken = [
    dayjs(date.dateString).format('D MMMM YYYY'),
    ...(entries ? [entries.name, ...entries.labels.map(({ text }) => text)] : [isOff && 'Off']),
    entries?.more && `${entries.more} more`,
  ];

  return (
    <Pressable
      role="button"
      aria-label={spoken.filter(Boolean).join(', ')}
      aria-current={isToday && 'date'}
      disabled={!onPress}
      onPress={() => onPress?.({ date, state, marking: mark ?? {} })}
      style={({ pressed }) => [styles.cell, looks[look], isToday && styles.today, pressed && styles.pressed]}
    >
      <Label
        bolder={isToday}
        color={look === 'strip' ? Color.WHITE : isFaint ? Color.LIGHT_GREY : Color.DARK_GREY}
        style={styles.number}
      >
        {date.day}
      </Label>
      {!!entries?.name && <Line text={entries.name} color={Color.WHITE} bolder={false} />}
      {entries?.labels.map((label, index) => (
        <Line key={index} {...label} />
      ))}
      {isOff && <Line text="Off" color={look === 'strip' ? Color.BORDER_NEW : Color.LIGHT_GREY} />}
      {!!entries?.more && (
        <View style={styles.badge}>
          <Label bolder color={Color.WHITE} align="right" style={styles.more}>
            +{entries.more}
          </Label>
        </View>
      )}
    </Pressable>
  );
}

const Line = ({ text, color, bolder = true }: { text: string; color: string; bolder?: boolean }) => (
  <Label singleLine bolder={bolder} color={color} style={styles.line}>
    {text}
  </Label>
);

const styles = StyleSheet.create({
  cell: { flex: 1, margin: MARGIN, overflow: 'hidden' },
  today: { backgroundColor: Tint.TODAY },
  pressed: { opacity: 0.6 },
  number: { marginTop: 2, textAlign: 'center', fontSize: size(16, 30), lineHeight: size(21, 36) },
  line: { paddingHorizontal: 2, textAlign: 'center', fontSize: size(8, 16), lineHeight: size(11, 19) },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingLeft: size(6, 9),
    paddingRight: 3,
    borderTopLeftRadius: 12,
    backgroundColor: Color.PRIMARY_DARK,
  },
  more: { fontSize: size(10, 18), lineHeight: size(15, 24) },
});

const looks = StyleSheet.create({
  page: { borderTopWidth: 0.3, borderColor: Color.LIGHT_GREY, backgroundColor: Color.WHITE },
  strip: { height: LEAST_HEIGHT, borderRadius: size(6, 10), backgroundColor: Color.PRIMARY_SHOP },
});
