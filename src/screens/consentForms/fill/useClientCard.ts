import { useEffect, useEffectEvent, useState } from 'react';
import { useField } from '@/components/ui';
import { isOn } from '@/constants';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import { clientPartOf, type ConsentForm } from './consentValues';

/**
 * For a form that starts with a client, once it `isNamed` who: of a duplicate, or handed in by a list. Their details
 * come from the directory, where they may have been corrected since.
 */
export function useClientCard(form: ConsentForm, isNamed: boolean) {
  const [clientId] = useField(form, 'clientId');
  const [status, setStatus] = useState<'awaited' | 'failed' | 'taken'>('awaited');
  const isAwaited = isNamed && isOn(clientId) && status !== 'taken';
  // Then the screen's first load asks for the card.
  const [wasNamedAtStart] = useState(isNamed);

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
    if (isAwaited && !wasNamedAtStart) onAwaited();
  }, [isAwaited, wasNamedAtStart]);

  return { isAwaited, hasFailed: isAwaited && status === 'failed', load: () => void (isAwaited && loadCard()) };
}
