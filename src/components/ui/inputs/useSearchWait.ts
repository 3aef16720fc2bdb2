import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsOnTop } from '@/navigation/hooks';

const PAUSE = 1000;

/**
 * For a search that asks the server: `onChangeText={useSearchWait(setSearch)}` calls once the typing has paused.
 * Under another screen it waits for the return, or it would replace the request of the one on top.
 */
export function useSearchWait(onSearch?: (text: string) => void) {
  const isOnTop = useIsOnTop();
  const latest = useRef(onSearch);
  const waiting = useRef<string>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = onSearch;
  });

  function searchSoon(text: string) {
    waiting.current = text;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      waiting.current = undefined;
      latest.current?.(text);
    }, PAUSE);
  }

  const resume = useEffectEvent(() => waiting.current !== undefined && searchSoon(waiting.current));
  useEffect(() => {
    if (isOnTop) resume();
    return () => clearTimeout(timer.current);
  }, [isOnTop]);

  return searchSoon;
}
