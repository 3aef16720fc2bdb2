import { useEffect, useRef, useState } from 'react';
import { SHEET_GONE } from '@/components/ui';
import { Actions, dispatch } from '@/store';
import type { CalendarRecordDetails, DayEntry } from '@/store/calendar/types';
import type { Diary } from './useDiary';

/** An editor without a `stored` entry makes a new one. Each view holds its own values, so each opening is fresh. */
type ModalView =
  | { type: 'list' | 'show-share-link' | 'share-link-email' | 'share-link-sms' }
  | { type: 'create-update' | 'personal-event' | 'clinic-event'; stored?: CalendarRecordDetails }
  | { type: 'booking-view'; stored: CalendarRecordDetails };

export type Purpose = 'edit' | 'view';

function viewOf(row: DayEntry, details: CalendarRecordDetails, purpose: Purpose): ModalView {
  // The row may be older.
  const stored = { ...row, ...details };
  if (stored.cld_rc_type === 'personal') return { type: 'personal-event', stored };
  if (stored.cld_rc_type === 'clinic') return { type: 'clinic-event', stored };
  if (purpose === 'edit') return { type: 'create-update', stored };
  return stored.consentFormRecord ? { type: 'booking-view', stored } : { type: 'list' };
}

/** Which view the calendar's sheet shows, and the ways from one to the next. */
export function useCalendarModal(diary: Diary) {
  const [view, setView] = useState<ModalView>({ type: 'list' });
  const [stage, setStage] = useState<'hidden' | 'shown' | 'choosingKind' | 'openingEntry'>('hidden');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function afterSlide(next: () => void) {
    clearTimeout(timer.current);
    timer.current = setTimeout(next, SHEET_GONE);
  }

  function show(next: ModalView) {
    clearTimeout(timer.current);
    setView(next);
    setStage('shown');
  }

  const hide = () => setStage('hidden');

  function close() {
    hide();
    diary.leaveDay();
  }

  function chooseKind() {
    hide();
    afterSlide(() => setStage('choosingKind'));
  }

  function openEntry(row: DayEntry, purpose: Purpose) {
    setStage('openingEntry');
    afterSlide(() =>
      dispatch(
        Actions.calendarRecordDetailsWatcher(
          { elementId: row.cld_rc_id, 'request-from': purpose === 'view' ? 'view' : 'app' },
          ({ data }) => (data?.element ? show(viewOf(row, data.element, purpose)) : hide()),
          hide,
        ),
      ),
    );
  }

  function closeAfterSave() {
    close();
    diary.loadMonth();
  }

  return {
    view,
    isShown: stage === 'shown',
    isChoosingKind: stage === 'choosingKind',
    isOpeningEntry: stage === 'openingEntry',
    show,
    showDayList: () => show({ type: 'list' }),
    hide,
    close,
    closeAfterSave,
    chooseKind,
    stopChoosingKind: hide,
    openEntry,
  };
}
