import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DateFormat, type Id } from '@/constants';
import { wasAbandoned } from '@/services/envelope';
import { onReturnOnline } from '@/services/returnOnline';
import { Actions, unseen } from '@/store';
import { dayRecordsOf, monthRowsOf } from '@/store/calendar/listing';
import type { CalendarDayMarks, CalendarQuery } from '@/store/calendar/types';
import { failedChanges } from '@/store/failedChanges';
import { useAsker } from '@/store/hooks';
import { type DaySection, monthMarks, sectionsOf, without } from './entries';

export type Diary = ReturnType<typeof useDiary>;

/** The month's marks and one day's entries. */
export function useDiary() {
  const navigation = useNavigation();
  const askMonth = useAsker();
  const askDay = useAsker();
  const [month, setMonth] = useState({ marks: {} as CalendarDayMarks, loadedMonth: '' });
  const [hasFailed, setFailed] = useState(false);
  const [openDayList, setOpenDay] = useState({ day: '', sections: [] as DaySection[], search: '' });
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

  function loadMonth(isRenewal = false) {
    if (!isRenewal) isMonthStale.current = true;
    // The next focus catches up.
    if (!navigation.isFocused()) return;
    const { visibleMonth, search } = place.current;
    const request = Actions.calendarRecordListingWatcher(
      queryOf('app-month-view'),
      ({ data }) => {
        isMonthStale.current = false;
        setFailed(false);
        // A day that a search leaves empty need not be free.
        setMonth({ marks: monthMarks(monthRowsOf(data)), loadedMonth: search ? '' : visibleMonth });
      },
      (failure) => !isRenewal && !wasAbandoned(failure) && setFailed(true),
    );
    askMonth(isRenewal ? unseen(request) : request);
  }

  function openDay(referenceDate: string, onArrived?: () => void, isRenewal = false) {
    moveTo({ referenceDate });
    const { search } = place.current;
    const request = Actions.calendarRecordListingWatcher(queryOf('app-day-view'), ({ data }) => {
      setOpenDay({ day: referenceDate, sections: sectionsOf(dayRecordsOf(data)), search });
      onArrived?.();
    });
    askDay(isRenewal ? unseen(request) : request);
    // The day may tell of what the month does not know yet.
    loadMonth(!isMonthStale.current);
  }

  /** A renewal is unseen: what it brings anew takes the place of what is on show. */
  function reload(isRenewal = false) {
    const { referenceDate } = place.current;
    if (!isRenewal) isMonthStale.current = true;
    if (!referenceDate) loadMonth(isRenewal);
    else if (navigation.isFocused()) openDay(referenceDate, undefined, isRenewal);
  }

  /** Clients book meanwhile, and other devices change entries. */
  const renew = () => reload(!isMonthStale.current);
  const onReturn = useEffectEvent(renew);
  useEffect(() => onReturnOnline(() => onReturn()), []);

  function noteDeleted(entryId: Id) {
    setOpenDay((open) => ({ ...open, sections: without(open.sections, entryId) }));
    reload();
  }

  // Also under a sheet: the user has been told to look here for what a save without an answer has made.
  const onFailedChange = useEffectEvent(() => reload());
  useEffect(() => failedChanges.subscribe(() => onFailedChange()), []);

  function turnTo(visibleMonth: string) {
    moveTo({ visibleMonth });
    loadMonth();
  }

  return {
    ...month,
    /** `day` is the "YYYY-MM-DD" day whose list arrived last. New entries are made on it. */
    ...openDayList,
    /** The month in view could not be loaded. */
    hasFailed,
    loadMonth: () => loadMonth(),
    renew,
    openDay,
    noteDeleted,
    turnTo,
    setSearch: (search: string) => moveTo({ search }),
    leaveDay: () => moveTo({ referenceDate: null }),
  };
}
