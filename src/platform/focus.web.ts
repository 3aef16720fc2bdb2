import type * as Native from './focus';

export const takeFocus: typeof Native.takeFocus = (view) => {
  const element = view as unknown as HTMLElement | null;
  const before = document.activeElement as HTMLElement | null;
  if (element && !element.contains(before)) {
    element.tabIndex = -1;
    element.focus({ preventScroll: true });
  }
  return () => {
    // Unless something else has taken it meanwhile.
    if (document.activeElement === document.body) before?.focus({ preventScroll: true });
  };
};
