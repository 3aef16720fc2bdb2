/*
 * Makes a view focusable and turns its up and down keys into steps.
 */
import type * as Native from './arrowKeys';

export const arrowKeys: typeof Native.arrowKeys = (onStep) => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
    // Otherwise the browser would scroll as well.
    event.preventDefault();
    onStep(event.key === 'ArrowUp' ? -1 : 1);
  },
});
