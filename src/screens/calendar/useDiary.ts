import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { DateFormat, type Id } from '@/constants';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import { dayRecordsOf, monthRowsOf } from '@/store/calendar/listing';
import type { CalendarDayMarks, CalendarPlace, CalendarQuery } from '@/store/calendar/types';
import { type DaySection, monthMarks, sectionsOf, without } from './entries';

export type Diary = ReturnType<typeof useDiary>;

/**
 * The month's marks and one day's entries. Both come by the same operation, of which a newer request ends the
 * older: so they are never asked for together, and a month that lost out follows once the day has arrived.
 */
export function useDiary() {
  const navigation = useNavigation();
  const [marks, setMarks] = useState<CalendarDayMarks>({});
  const [{ day, sections }, setOpenDay] = useState({ day: '', sections: [] as DaySection[] });
  // The grid opens on the device's month, which need not be the server's.
  const place = useRef<CalendarPlace>({
    visibleMonth: dayjs().date(1).format(DateFormat.YYYY_MM_DD),
    referenceDate: null,
    search: '',
  });
  const isMonthStale = useRef(true);

  const moveTo = (change: Partial<CalendarPlace>) => void (place.current = { ...place.current, ...change });
  const queryOf = (from: CalendarQuery['request-from']): CalendarQuery => ({
    ...place.current,
    sortBy: 'cld_rc_start',
    sortOrder: 'ASC',
    limit: -1,
    'request-from': from,
  });

  function loadMonth() {
    isMonthStale.current = true;
    // It would end the listing of the screen on top. The next focus catches up.
    if (!navigation.isFocused()) return;
    dispatch(
      Actions.calendarRecordListingWatcher(queryOf('app-month-view'), ({ data }) => {
        isMonthStale.current = false;
        setMarks(monthMarks(monthRowsOf(data)));
      }),
    );
  }

  const loadMonthIfStale = () => isMonthStale.current && loadMonth();

  function openDay(referenceDate: string, onArrived?: () => void) {
    moveTo({ referenceDate });
    dispatch(
      Actions.calendarRecordListingWatcher(
        queryOf('app-day-view'),
        ({ data }) => {
          setOpenDay({ day: referenceDate, sections: sectionsOf(dayRecordsOf(data)) });
          onArrived?.();
          loadMonthIfStale();
        },
        (failure) => !wasAbandoned(failure) && loadMonthIfStale(),
      ),
    );
  }

  function noteDeleted(entryId: Id) {
    isMonthStale.current = true;
    setOpenDay((open) => ({ ...open, sections: without(open.sections, entryId) }));
    if (navigation.isFocused()) openDay(day);
  }

  function turnTo(visibleMonth: string) {
    moveTo({ visibleMonth });
    loadMonth();
  }

  return {
    marks,
    /** "YYYY-MM-DD": the day whose list arrived last. New entries are made on it. */
    day,
    sections,
    loadMonth,
    loadMonthIfStale,
    openDay,
    noteDeleted,
    turnTo,
    setSearch: (search: string) => moveTo({ search }),
    leaveDay: () => moveTo({ referenceDate: null }),
  };
}
