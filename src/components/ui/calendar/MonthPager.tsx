import { StyleSheet } from 'react-native';
import { Pager } from '../blocks/Pager';
import { LEAST_WEEK_HEIGHT } from './DayCell';
import { calendarDay, firstDayOf, weeksOf } from './days';
import { type MarkedDays, Weeks } from './Weeks';

type Props = MarkedDays & { loadedMonth?: string; month: number; onTurn: (month: number) => void };

export const MonthPager = ({ loadedMonth, month, onTurn, data, onDayPress }: Props) => (
  <Pager page={month} onTurn={onTurn} style={styles.month}>
    {(page, isTap) => (
      <Weeks
        data={data}
        onDayPress={(day) => isTap() && onDayPress?.(day)}
        look="page"
        isLoaded={loadedMonth === undefined || loadedMonth === calendarDay(firstDayOf(page)).dateString}
        weeks={weeksOf(firstDayOf(page))}
        month={(page % 12) + 1}
      />
    )}
  </Pager>
);

// The weeks of a month share the height that there is.
const styles = StyleSheet.create({ month: { flexGrow: 1, minHeight: 6 * LEAST_WEEK_HEIGHT } });
