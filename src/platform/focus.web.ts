import type * as Native from './focus';

/** Where the focus was before a view took it. */
const origins = new WeakMap<Element, HTMLElement>();
/** Could not get the focus back, as the next view covers it already. */
let waiting: HTMLElement | undefined;

export const takeFocus: typeof Native.takeFocus = (view) => {
  const element = view as unknown as HTMLElement | null;
  const holder = document.activeElement as HTMLElement;
  let before: HTMLElement | undefined = holder === document.body ? waiting : holder;
  waiting = undefined;
  if (element && !element.contains(holder)) {
    if (before) origins.set(element, before);
    element.tabIndex = -1;
    element.focus({ preventScroll: true });
  }
  return () => {
    // Unless something else has taken it meanwhile.
    if (document.activeElement !== document.body) return;
    // It may have come from a view that has gone since.
    while (before && !before.isConnected) before = origins.get(before);
    before?.focus({ preventScroll: true });
    if (document.activeElement !== before) waiting = before;
  };
};
