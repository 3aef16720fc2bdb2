import { Pager } from '../blocks/Pager';
import { PAGE_WEEK_HEIGHT } from './DayCell';
import { firstDayOf, weeksOf } from './days';
import { type MarkedDays, Weeks } from './Weeks';

type Props = MarkedDays & { month: number; onTurn: (month: number) => void };

export const MonthPager = ({ month, onTurn, data, onDayPress }: Props) => (
  <Pager page={month} onTurn={onTurn} height={6 * PAGE_WEEK_HEIGHT}>
    {(page, isTap) => (
      <Weeks
        data={data}
        onDayPress={(day) => isTap() && onDayPress?.(day)}
        look="page"
        weeks={weeksOf(firstDayOf(page))}
        month={(page % 12) + 1}
      />
    )}
  </Pager>
);
