/** In ms. Nothing has moved for so long: no answer will come. */
const SILENCE = 60_000;

/** The signal that ends a request: when its source is cancelled, or once `restart` has not been called for a while. */
export function endingOf(source?: AbortSignal) {
  const ending = new AbortController();
  const cancel = () => ending.abort();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const self = {
    signal: ending.signal,
    isSilent: false,
    restart() {
      clearTimeout(timer);
      timer = setTimeout(() => {
        self.isSilent = true;
        cancel();
      }, SILENCE);
    },
    stop() {
      clearTimeout(timer);
      source?.removeEventListener('abort', cancel);
    },
  };
  source?.addEventListener('abort', cancel);
  self.restart();
  return self;
}
