import { useRef, useState } from 'react';
import { showMessage } from '@/constants';
import { type Failure, wasAbandoned } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { dispatch } from '@/store';
import type { LoadCreator } from '@/store/creators';
import { failedChanges } from '@/store/failedChanges';
import type { Form } from './form';
import type { MergeRules } from './merge';

const NOT_FOUND = 'The stored record was not found. It may have been deleted elsewhere.';
const NOT_LOADED = 'Not saved: the stored record had not loaded. Please check it, then save it.';
const CHANGED_MEANWHILE = 'This has been changed elsewhere meanwhile. Please check it, then save it.';

/**
 * Takes a record as it is stored now, also where no request reads it alone. False: what was entered here has been
 * changed elsewhere too, and the user is asked to look before it is saved.
 */
export function takeStored<Values extends object>(
  form: Form<Values>,
  record: Partial<Values>,
  rules?: MergeRules<Values>,
) {
  const isContested = form.fill(record, rules);
  if (isContested) showMessage('warn', '', CHANGED_MEANWHILE);
  return !isContested;
}

type Settings<Payload, Answer, Values> = {
  request: LoadCreator<Payload, Answer>;
  payload: NoInfer<Payload>;
  /** What the form holds of the record; nothing where the answer has none. */
  valuesOf: (answer: Answer) => Partial<Values> | undefined;
  /** What becomes of a detail that was changed both here and elsewhere. */
  rules?: MergeRules<Values>;
  /** Nothing is stored yet, so there is nothing to load. */
  isNew?: boolean;
  /** The form's checks, which run once more on what the last look at the record has brought. */
  passes?: () => boolean;
  /** Follows a first load that has failed, for a form that closes then. */
  onMissing?: () => void;
};

/**
 * The stored record behind a form. Another device, its client or a form above may change it while it is open here:
 * `load`, which is for every focus, brings what is new, and leaves alone what was typed.
 */
export function useStored<Payload, Answer, Values extends object>(
  form: Form<Values>,
  { request, payload, valuesOf, rules, isNew, passes = () => true, onMissing }: Settings<Payload, Answer, Values>,
) {
  const [hasFailed, setFailed] = useState(false);
  const [isLoaded, setLoaded] = useState(false);
  /** How many changes were in doubt when this form last sent one. */
  const lostBefore = useRef(0);

  /** Tells whether the user need not look again. */
  function take(answer: Answer) {
    const record = valuesOf(answer);
    setFailed(!record);
    if (!record) {
      showMessage('error', '', NOT_FOUND);
      return false;
    }
    if (failedChanges.get().inDoubt === lostBefore.current) form.noteRefused();
    setLoaded(true);
    return takeStored(form, record, rules);
  }

  const latestLook = useRef<Promise<boolean>>(undefined);

  function refresh() {
    const look = new Promise<boolean>((end) => {
      function fail(failure: Failure) {
        // A newer look, such as one that follows a late list, answers a save that still waits for this one.
        const isRenewed = failure.kind === 'replaced' && latestLook.current !== look;
        end(isRenewed && latestLook.current!);
        if (wasAbandoned(failure)) return;
        setFailed(true);
        if (!form.isFilled()) onMissing?.();
      }
      dispatch(request(payload, (answer) => end(take(answer)), fail));
    });
    latestLook.current = look;
    return look;
  }

  return {
    /** Ends when the record is there, or could not be had. */
    load: async () => void (isNew || (await refresh())),
    isLoaded,
    /** There is nothing to show, and an empty form would say that nothing is stored. */
    hasFailed: hasFailed && !form.isFilled(),
    /** For a record that must not lose a word: reads it once more, then sends, unless the user has to look first. */
    saveCurrent(send: () => void) {
      if (!passes()) return;
      if (isNew) return send();
      async function sendIfCurrent() {
        const wasFilled = form.isFilled();
        if (!(await refresh())) return;
        if (!wasFilled) return showMessage('warn', '', NOT_LOADED);
        if (!passes()) return;
        form.noteSent();
        lostBefore.current = failedChanges.get().inDoubt;
        send();
      }
      void holdScreen(sendIfCurrent());
    },
  };
}
