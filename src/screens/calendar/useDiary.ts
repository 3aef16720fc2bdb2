import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DateFormat, type Id } from '@/constants';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import { dayRecordsOf, monthRowsOf } from '@/store/calendar/listing';
import type { CalendarDayMarks, CalendarQuery } from '@/store/calendar/types';
import { failedChanges } from '@/store/failedChanges';
import { type DaySection, monthMarks, sectionsOf, without } from './entries';

export type Diary = ReturnType<typeof useDiary>;

/**
 * The month's marks and one day's entries. Both come by the same operation, of which a newer request ends the
 * older: so they are never asked for together, and a month that lost out follows once the day has arrived.
 */
export function useDiary() {
  const navigation = useNavigation();
  const [month, setMonth] = useState({ marks: {} as CalendarDayMarks, loadedMonth: '' });
  const [hasFailed, setFailed] = useState(false);
  const [{ day, sections }, setOpenDay] = useState({ day: '', sections: [] as DaySection[] });
  // The grid opens on the device's month, which need not be the server's.
  const place = useRef({
    visibleMonth: dayjs().date(1).format(DateFormat.YYYY_MM_DD),
    referenceDate: null as string | null,
    search: '',
  });
  const isMonthStale = useRef(true);

  const moveTo = (change: Partial<typeof place.current>) => void (place.current = { ...place.current, ...change });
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
    const { visibleMonth: loadedMonth } = place.current;
    dispatch(
      Actions.calendarRecordListingWatcher(
        queryOf('app-month-view'),
        ({ data }) => {
          isMonthStale.current = false;
          setFailed(false);
          setMonth({ marks: monthMarks(monthRowsOf(data)), loadedMonth });
        },
        (failure) => !wasAbandoned(failure) && setFailed(true),
      ),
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

  function reload() {
    const { referenceDate } = place.current;
    isMonthStale.current = true;
    if (!referenceDate) loadMonth();
    else if (navigation.isFocused()) openDay(referenceDate);
  }

  function noteDeleted(entryId: Id) {
    setOpenDay((open) => ({ ...open, sections: without(open.sections, entryId) }));
    reload();
  }

  // Also under a sheet: the user has been told to look here for what a save without an answer has made.
  const onFailedChange = useEffectEvent(reload);
  useEffect(() => failedChanges.subscribe(() => onFailedChange()), []);

  function turnTo(visibleMonth: string) {
    moveTo({ visibleMonth });
    loadMonth();
  }

  return {
    ...month,
    /** The month in view could not be loaded. */
    hasFailed,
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
