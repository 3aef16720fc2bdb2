import { useState } from 'react';
import { useForm } from '@/components/ui';
import type { Id } from '@/constants';
import { goBack } from '@/navigation/openRoute';
import { showAlert } from '@/services/alerts';
import { type Failure, isInDoubt } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { Actions, answerTo, store, useSave, useUser } from '@/store';
import type { CardReaderApplicationRecord } from '@/store/merchant/application';
import { applicationChecks } from './applicationChecks';
import { applicationRequestOf, newValuesOf, storedValuesOf } from './applicationValues';

/** Null where the server has none. */
type Stored = CardReaderApplicationRecord | null;

const WARNING = 'The information cannnot be changed once it is submitted, are you sure you want to submit?';

/** Loads, checks and sends the user's application to one company. */
export function useApplication(companyId: Id) {
  const form = useForm(newValuesOf(useUser()));
  const [stored, setStored] = useState<Stored>();
  const save = useSave(Actions.saveCardReaderApplicationWatcher);

  async function load() {
    const reply = await answerTo(Actions.getCardReaderApplicationWatcher, { 'request-from': 'app', companyId });
    if (!reply) return;
    const loaded = store.getState().cardReaderApplicationReducer.applicationForm;
    if (loaded) form.fill(storedValuesOf(loaded));
    setStored(loaded);
    return { loaded };
  }

  function confirm(loaded: Stored) {
    if (!form.passes(applicationChecks, { banner: 'Validation' })) return;
    // Else what the server may have stored would go out a second time, as a new one.
    const onFailed = (failure: Failure) => isInDoubt(failure) && setStored(undefined);
    const send = () => save(applicationRequestOf(form.read(), loaded, companyId), goBack, onFailed);
    showAlert('Warning', WARNING, [{ text: 'OK', onPress: send }, { text: 'Cancel' }]);
  }

  return {
    form,
    load,
    isLoaded: stored !== undefined,
    // Without the stored application, a blank one would go out in its place.
    submit: () =>
      stored === undefined
        ? void holdScreen(load().then((answer) => answer && confirm(answer.loaded)))
        : confirm(stored),
  };
}
