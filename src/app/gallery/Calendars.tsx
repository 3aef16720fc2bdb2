import dayjs from 'dayjs';
import { useState } from 'react';
import { CalenderView, CurrentWeek } from '@/components/ui';
import { Color, DateFormat } from '@/constants';
import type { CalendarDayMarks } from '@/store/calendar/types';
import { Example, LONG_TEXT } from './Example';

const LABELS = [
  { label: 'Amelia Hart', color: Color.ORANGE },
  { label: LONG_TEXT, color: Color.PUERTO_RICO },
  { label: 'Lunch', color: Color.BURNING_SAND },
  { label: 'Oliver Reed', color: Color.RED },
  { label: 'Training', color: Color.VIKING },
];

const inDays = (days: number) => dayjs().add(days, 'day').format(DateFormat.YYYY_MM_DD);

const MARKS: CalendarDayMarks = {
  [inDays(-2)]: { marked: false },
  [inDays(-1)]: { marked: true, value: { list: LABELS.slice(0, 3) } },
  [inDays(0)]: { marked: true, value: { list: LABELS } },
  [inDays(1)]: { marked: true, value: 0 },
  [inDays(2)]: { marked: true, value: { list: LABELS.slice(0, 1) } },
};

export function Calendars() {
  const [events, setEvents] = useState<string[]>([]);
  const [weekDay, setWeekDay] = useState('');
  const report = (event: string) => setEvents([...events, event.trim()]);

  return (
    <>
      <Example title="Current week" reported={weekDay}>
        <CurrentWeek data={MARKS} onDayPress={({ date }) => setWeekDay(date.dateString)} />
      </Example>
      <Example title="Month" reported={events.join(', ')}>
        <CalenderView
          data={MARKS}
          onDayPress={({ date, state }) => report(`day ${date.dateString} ${state}`)}
          onVisibleMonthsChange={([month]) => report(`month ${month.dateString}`)}
        />
      </Example>
    </>
  );
}
