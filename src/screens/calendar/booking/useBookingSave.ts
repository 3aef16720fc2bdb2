import { useRef } from 'react';
import { onceSameClient } from '@/components/clients/sameClient';
import type { Form } from '@/components/ui';
import { showMessage } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import type { Failure } from '@/services/envelope';
import { Actions, asChange, dispatch, useSave } from '@/store';
import { refusalOf } from '../messageLine';
import { bookingChecks } from './bookingChecks';
import { bookingRequestOf, type BookingValues, slotOf } from './bookingValues';
import type { beforeTurnOf } from './otherClient';

type Settings = {
  beforeTurn: ReturnType<typeof beforeTurnOf>;
  saveCurrent: (send: () => void) => void;
  onSaved: () => void;
};

/** Checks the slot, then saves. An appointment that was given to another client becomes a booking of its own. */
export function useBookingSave(form: Form<BookingValues>, { beforeTurn, saveCurrent, onSaved }: Settings) {
  const checkSlot = useSave(asChange(Actions.calendarCheckAvailabilityWatcher));
  const save = useSave(Actions.calendarRecordSaveWatcher);
  const remove = useSave(Actions.calendarRecordDeleteWatcher);
  const saves = useRef(0);
  const showRefusal = (failure: Failure) => form.setMessage(refusalOf(failure));

  /** The stored booking that makes room for this one. */
  function replaced() {
    const { entryId, elementId } = form.read();
    return entryId && !elementId ? { entryId, name: form.loaded().clientName } : undefined;
  }

  function removeReplaced() {
    const old = replaced();
    if (!old) return onSaved();
    remove({ elementId: old.entryId }, onSaved, () => {
      showMessage('warn', '', `The booking of ${old.name} may still be in your calendar. Please remove it there.`);
      onSaved();
    });
  }

  const passes = (checks: typeof bookingChecks) => form.passes(checks, { onlyFirst: true });

  function send() {
    saves.current += 1;
    saveCurrent(() => {
      // What the last look has brought may not fit what was entered here.
      if (!passes(bookingChecks)) return;
      const values = form.read();
      checkSlot(slotOf(values), () => save(bookingRequestOf(values), removeReplaced, showRefusal), showRefusal);
    });
  }

  function askToReplace() {
    const old = replaced();
    if (!old) return send();
    const question = `${form.read().clientName} gets a new booking, and that of ${old.name} is removed. Is that right?`;
    askYesOrNo('Warning', question, send);
  }

  return {
    warnOfTakenSlot() {
      if (!form.read().clinicId) return;
      const savesBefore = saves.current;
      // A save has checked the slot by itself, and its answer stays.
      const warn = (failure: Failure) =>
        savesBefore === saves.current &&
        !!refusalOf(failure) &&
        form.setMessage(refusalOf(failure), { clears: 'soon' });
      dispatch(Actions.calendarCheckAvailabilityWatcher(slotOf(form.read()), undefined, warn));
    },

    saveCalendarRecord(checks = bookingChecks) {
      if (passes(checks)) onceSameClient(form, askToReplace, beforeTurn);
    },
  };
}
