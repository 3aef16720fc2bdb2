import type * as Native from './spaceKey';

export const spaceKey: typeof Native.spaceKey = (onPress) =>
  ({
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== ' ' || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) onPress?.();
    },
  }) as object;
