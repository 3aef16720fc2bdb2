import { useEffect, useRef } from 'react';

const PAUSE = 1000;

/** For a search that asks the server: `onChangeText={useSearchWait(setSearch)}` calls once the typing has paused. */
export function useSearchWait(onSearch?: (text: string) => void) {
  const latest = useRef(onSearch);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = onSearch;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return (text: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current?.(text), PAUSE);
  };
}
