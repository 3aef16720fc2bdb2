import type * as Native from './typedOver';

const select = ({ currentTarget }: { currentTarget: unknown }) => (currentTarget as HTMLInputElement).select();

/** At once: in a browser `selectTextOnFocus` comes a moment late, and would take the first key along. */
export const typedOver: typeof Native.typedOver = (onFocus) => ({
  ...{ onClick: select },
  onFocus(event) {
    select(event);
    onFocus?.(event);
  },
});
