import type * as Phone from './dropClick';

const stop = (event: Event) => event.stopPropagation();

/** A browser follows a drag with a click on the button where it began. */
export const dropClick: typeof Phone.dropClick = () => {
  addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => removeEventListener('click', stop, { capture: true }));
};
