import type * as Native from './holdKeys';

export const holdKeysUnder: typeof Native.holdKeysUnder = (cover) => {
  const covered = (cover as unknown as HTMLElement | null)?.parentElement;
  function swallow(event: KeyboardEvent) {
    // The ways out stay open, and so do the browser's own keys.
    if (/^(Escape|Tab|F\d+)$/.test(event.key) || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    event.stopPropagation();
  }
  covered?.addEventListener('keydown', swallow, true);
  return () => covered?.removeEventListener('keydown', swallow, true);
};
