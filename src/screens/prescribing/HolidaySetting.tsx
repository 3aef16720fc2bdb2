import dayjs from 'dayjs';
import { useState } from 'react';
import { CalenderView, Screen } from '@/components/ui';
import { DateFormat } from '@/constants';
import { Actions, dispatch, useUser } from '@/store';

const NO_MARKS = {};

/** A calendar on which every day is off. The holiday itself is set in `PrescriberSettings`. */
export function HolidaySetting() {
  const user = useUser();
  const [todayDate, setTodayDate] = useState(() => dayjs().format(DateFormat.YYYY_MM_DD));
  return (
    <Screen scrolls load={() => dispatch(Actions.getProfileWatcher({}))} isFresh={!!user}>
      <CalenderView data={NO_MARKS} todayDate={todayDate} onDayPress={({ date }) => setTodayDate(date.dateString)} />
    </Screen>
  );
}
