import { useRef } from 'react';
import { outdateHub } from '@/components/clients/outdateHub';
import { onceSameClient } from '@/components/clients/sameClient';
import type { Form } from '@/components/ui';
import { API, isOn, showMessage } from '@/constants';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { type Failure, isInDoubt, type ResponseEnvelope } from '@/services/envelope';
import { Actions, asChange, dispatch, useSave } from '@/store';
import { refusalOf } from '../messageLine';
import { bookingChecks } from './bookingChecks';
import { bookingRequestOf, type BookingValues, endangersAnswers, slotOf } from './bookingValues';
import type { beforeTurnOf } from './otherClient';

type Settings = {
  beforeTurn: ReturnType<typeof beforeTurnOf>;
  saveCurrent: (send: () => void) => void;
  onSaved: () => void;
};

const mayBeStored = (failure: Failure) => failure.kind === 'signedOut' || isInDoubt(failure);

/** An alert, as it also shows on the sign-in page. There somebody else may have signed in by now. */
function tellOfBoth(message: string, { kind }: Failure) {
  if (kind !== 'signedOut' || !API.getUserToken()) showAlert('', message);
}

/** Checks the slot, then saves. An appointment that was given to another client becomes a booking of its own. */
export function useBookingSave(form: Form<BookingValues>, { beforeTurn, saveCurrent, onSaved }: Settings) {
  const checkSlot = useSave(asChange(Actions.calendarCheckAvailabilityWatcher));
  const save = useSave(Actions.calendarRecordSaveWatcher);
  const remove = useSave(Actions.calendarRecordDeleteWatcher);
  const saves = useRef(0);
  const shownRefusal = useRef('');

  function showRefusal(text: string) {
    shownRefusal.current = text;
    form.setMessage(text);
  }

  /** It may have been about the time or the clinic that was just changed. */
  function forgetRefusal() {
    if (form.fields.errors.get()[form.pathOf()] === shownRefusal.current) form.setMessage('');
  }

  /** The stored booking that makes room for this one. */
  function replaced() {
    const { entryId, elementId, clientName } = form.read();
    const { clientName: name, clientHas } = form.loaded();
    return entryId && !elementId ? { entryId, name, clientHas, nextName: clientName } : undefined;
  }

  function onSaveFailed(failure: Failure) {
    const old = replaced();
    const refusal = refusalOf(failure);
    // The old one may be what holds the slot.
    showRefusal(refusal && old ? `${refusal} ${old.name} still has the appointment.` : refusal);
    if (old && mayBeStored(failure))
      tellOfBoth(
        `${old.name} still has the appointment. If ${old.nextName} has it too, please remove the old booking.`,
        failure,
      );
  }

  function removeReplaced({ message }: ResponseEnvelope) {
    const old = replaced();
    if (!old) return onSaved();
    function onRemoved() {
      // The server tells of a deleted record, but the appointment is still there.
      if (message) showMessage('success', 'SUCCESS', message);
      onSaved();
    }
    remove({ elementId: old.entryId }, onRemoved, (failure) => {
      tellOfBoth(
        `${old.nextName} is booked, but ${old.name} may still be, too. Please remove the old booking.`,
        failure,
      );
      // A signed-out diary would load, and be signed out once more.
      if (failure.kind !== 'signedOut') onSaved();
    });
  }

  const passes = (checks: typeof bookingChecks) => form.passes(checks, { onlyFirst: true });

  function send() {
    const values = form.read();
    function finish(reply: ResponseEnvelope) {
      // A client who was typed in joins the directory.
      if (!isOn(values.clientId)) outdateHub();
      removeReplaced(reply);
    }
    const saveBooking = () => save(bookingRequestOf(values, form.loaded()), finish, onSaveFailed);
    checkSlot(slotOf(values), saveBooking, (failure) => showRefusal(refusalOf(failure)));
  }

  function sendOrAsk() {
    // What the last look has brought may not fit what was entered here.
    if (!passes(bookingChecks)) return;
    const old = replaced();
    const stored = form.loaded();
    if (endangersAnswers(form.read(), stored))
      return askYesOrNo(
        'Warning',
        `${stored.clientName} has filled in the forms of this booking already. The answers may be lost if you change its forms. Are you sure you want to change them?`,
        send,
      );
    if (!old) return send();
    const lines = [
      `${old.nextName} gets a new booking, and that of ${old.name} is removed.`,
      ...(old.clientHas.length ? [`${old.name} has ${old.clientHas.join(' and ')} for it.`] : []),
      'Is that right?',
    ];
    askYesOrNo('Warning', lines.join(' '), send);
  }

  function saveLatest() {
    saves.current += 1;
    saveCurrent(sendOrAsk);
  }

  return {
    forgetRefusal,

    warnOfTakenSlot() {
      forgetRefusal();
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
      if (passes(checks)) onceSameClient(form, saveLatest, beforeTurn);
    },
  };
}
