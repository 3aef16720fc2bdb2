import type * as Native from './selectOnFocus';

const select = ({ currentTarget }: { currentTarget: unknown }) => (currentTarget as HTMLInputElement).select();

/**
 * Else a press on text that is still selected would put the cursor there, after `onClick`. The right button leaves it
 * selected, for the menu's "Paste".
 */
const deselect = ({ button }: { button: number }) => button === 0 && getSelection()?.removeAllRanges();

/** At once: in a browser `selectTextOnFocus` comes a moment late, and would take the first key along. */
export const selectOnFocus: typeof Native.selectOnFocus = (onFocus) => ({
  ...{ onMouseDown: deselect, onClick: select },
  onFocus(event) {
    select(event);
    onFocus?.(event);
  },
});
