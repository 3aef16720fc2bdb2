import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, Constants, size } from '@/constants';
import { IconButton } from '../basics/Icon';
import { Label } from '../basics/Label';
import { type CalendarDay, calendarDay, firstDayOf, monthNumber } from './days';
import { MonthPager } from './MonthPager';
import { type MarkedDays, WeekdayNames } from './Weeks';

type Props = MarkedDays & {
  /** The "YYYY-MM-DD" first day of the month that `data` tells of. No other month reads "Off". Without it, all do. */
  loadedMonth?: string;
  /** A "YYYY-MM-DD" day whose month is shown. */
  todayDate?: string;
  hideArrows?: boolean;
  /** The user has turned the page. Gets the first day of the one month in view. */
  onVisibleMonthsChange?: (months: CalendarDay[]) => void;
};

/** The month calendar, paged sideways, whose days carry labels. */
export function CalenderView({ todayDate, hideArrows, onVisibleMonthsChange, ...days }: Props) {
  const { monthTextColor, arrowColor } = Constants.CalendarTheme;
  const [month, setMonth] = useState(() => monthNumber(dayjs(todayDate || undefined)));
  const [lastDate, setLastDate] = useState(todayDate);
  if (todayDate !== lastDate) {
    setLastDate(todayDate);
    setMonth(monthNumber(dayjs(todayDate || undefined)));
  }

  const turnTo = (next: number) => {
    setMonth(next);
    onVisibleMonthsChange?.([calendarDay(firstDayOf(next))]);
  };
  const arrow = { color: arrowColor, size: size(28, 44) };

  return (
    <View style={styles.calendar}>
      <View style={styles.heading}>
        {!hideArrows && (
          <IconButton {...arrow} name="chevron-left" label="Previous month" onPress={() => turnTo(month - 1)} />
        )}
        <Label role="heading" aria-live="polite" bolder color={monthTextColor} style={styles.title}>
          {firstDayOf(month).format('MMMM YYYY')}
        </Label>
        {!hideArrows && (
          <IconButton {...arrow} name="chevron-right" label="Next month" onPress={() => turnTo(month + 1)} />
        )}
      </View>
      <WeekdayNames />
      <MonthPager {...days} month={month} onTurn={turnTo} />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { flexGrow: 1, backgroundColor: Color.WHITE },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: size(48, 68), paddingHorizontal: size(6, 12) },
  title: { flex: 1, textAlign: 'center', fontSize: size(18, 28) },
});
