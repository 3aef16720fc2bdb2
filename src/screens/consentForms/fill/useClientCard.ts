import { useEffect, useEffectEvent, useState } from 'react';
import { useField } from '@/components/ui';
import { isOn } from '@/constants';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import { clientPartOf, type ConsentForm } from './consentValues';

/** For a duplicate: its client comes from the directory, where details may have been corrected since. */
export function useClientCard(form: ConsentForm, isDuplicate: boolean) {
  const [clientId] = useField(form, 'clientId');
  const [status, setStatus] = useState<'awaited' | 'failed' | 'taken'>('awaited');
  const isAwaited = isDuplicate && isOn(clientId) && status !== 'taken';

  const loadCard = () =>
    dispatch(
      Actions.clientDirectoryDetailsWatcher(
        { elementId: clientId, 'request-from': 'client_info' },
        ({ data }) => {
          if (data?.elementObj) form.fill(clientPartOf({ ...data.elementObj, cl_dt_id: clientId }));
          setStatus('taken');
        },
        // A client who has left the directory stays as the form names them.
        (failure) => wasAbandoned(failure) || setStatus(failure.kind === 'refused' ? 'taken' : 'failed'),
      ),
    );
  const onAwaited = useEffectEvent(loadCard);
  useEffect(() => {
    if (isAwaited) onAwaited();
  }, [isAwaited]);

  return { isAwaited, hasFailed: isAwaited && status === 'failed', load: () => void (isAwaited && loadCard()) };
}
