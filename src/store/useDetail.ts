import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { goBack } from '@/navigation/openRoute';
import { showMessage } from '@/services/banner';
import { SERVER_ERROR, wasAbandoned } from '@/services/envelope';
import type { LoadCreator } from './creators';
import { useAsker } from './hooks';
import { useReloadAfterFailure } from './failedChanges';

type Settings<Payload, Answer, Shown> = {
  request: LoadCreator<Payload, Answer>;
  /** A new payload is another record, and loads at once. */
  payload: NoInfer<Payload>;
  /** Finds the record in what the request resolves with; mostly `(reply) => reply.data.element`. */
  recordOf: (answer: Answer) => Shown | null | undefined;
};

/**
 * The one record of a detail screen, which closes when that cannot be had.
 * `<Screen load={detail.load} isFresh={detail.isFresh}>` loads it once, and again where that has failed.
 */
export function useDetail<Payload, Answer, Shown>({ request, payload, recordOf }: Settings<Payload, Answer, Shown>) {
  const navigation = useNavigation();
  const ask = useAsker();
  const key = JSON.stringify(payload);
  const [held, setHeld] = useState<{ key: string; record: Shown; isFresh: boolean }>();
  const askedKey = useRef<string>(undefined);

  function leave() {
    if (navigation.isFocused()) goBack();
  }

  function take(answer: Answer) {
    const record = recordOf(answer);
    if (record) return setHeld({ key, record, isFresh: true });
    showMessage('error', 'ERROR', SERVER_ERROR);
    leave();
  }

  function load() {
    askedKey.current = key;
    setHeld((old) => old && { ...old, isFresh: false });
    // What has been shown stays when it cannot be had again.
    ask(request(payload, take, (failure) => wasAbandoned(failure) || held?.key === key || leave()));
  }

  const followPayload = useEffectEvent(() => {
    if (askedKey.current !== undefined && askedKey.current !== key && navigation.isFocused()) load();
  });
  useEffect(() => followPayload(), [key]);

  useReloadAfterFailure(() => held && load());

  const current = held?.key === key ? held : undefined;
  return {
    record: current?.record,
    isFresh: !!current?.isFresh,
    load,
    /** For a change that the server has confirmed. */
    patch: (change: Partial<Shown>) =>
      setHeld((old) => (old?.key === key ? { ...old, record: { ...old.record, ...change } } : old)),
  };
}
