import { Pager } from '../blocks/Pager';
import { PAGE_WEEK_HEIGHT } from './DayCell';
import { calendarDay, firstDayOf, weeksOf } from './days';
import { type MarkedDays, Weeks } from './Weeks';

type Props = MarkedDays & { loadedMonth?: string; month: number; onTurn: (month: number) => void };

export const MonthPager = ({ loadedMonth, month, onTurn, data, onDayPress }: Props) => (
  <Pager page={month} onTurn={onTurn} height={6 * PAGE_WEEK_HEIGHT}>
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
