import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { useToday } from '@/services/today';
import type { CalendarDayMarks } from '@/store/calendar/types';
import { Label } from '../basics/Label';
import { DayCell, type DayLook } from './DayCell';
import { type CalendarDay, type DayPress, weekOf } from './days';

export type MarkedDays = { data?: CalendarDayMarks | null; onDayPress?: (day: DayPress) => void };

type Props = MarkedDays & {
  weeks: CalendarDay[][];
  /** The month in view, from 1. */
  month: number;
  look: DayLook;
  /** Days without a mark are free, and read "Off". Else only those do whose mark says so. */
  isLoaded?: boolean;
};

/** Rows of day cells. */
export function Weeks({ weeks, month, look, isLoaded, data, onDayPress }: Props) {
  const today = useToday();
  return weeks.map((week) => (
    <View key={week[0].dateString} style={[styles.row, look === 'page' && styles.tall]}>
      {week.map((date) => (
        <DayCell
          key={date.dateString}
          date={date}
          look={look}
          isLoaded={isLoaded}
          mark={data?.[date.dateString]}
          isToday={date.dateString === today}
          isOutsideMonth={date.month !== month}
          onPress={onDayPress}
        />
      ))}
    </View>
  ));
}

export const WeekdayNames = ({ color = Color.GREY }: { color?: string }) => (
  <View aria-hidden style={styles.row}>
    {['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].map((name) => (
      <Label key={name} color={color} style={styles.weekday}>
        {name}
      </Label>
    ))}
  </View>
);

/** Today's week in white on blue, under the names of its days. Days of another month stay blank; only a day that has a mark can read "Off". */
export function CurrentWeek(marked: MarkedDays) {
  const today = dayjs(useToday());
  return (
    <View style={styles.strip}>
      <WeekdayNames color={Color.WHITE} />
      <Weeks {...marked} look="strip" weeks={[weekOf(today)]} month={today.month() + 1} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tall: { flex: 1 },
  weekday: { flex: 1, paddingVertical: size(6, 8), textAlign: 'center', fontSize: size(13, 20) },
  strip: { backgroundColor: Color.PRIMARY_SHOP },
});
