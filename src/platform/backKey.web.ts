// Escape is the browser's back key.
import type * as Native from './backKey';

const listeners: (() => void)[] = [];
let byDefault = () => {};

// While capturing, because text fields keep their key events to themselves.
window.addEventListener(
  'keydown',
  ({ key, repeat }) => {
    if (key === 'Escape' && !repeat) (listeners.at(-1) ?? byDefault)();
  },
  { capture: true },
);

export const onBackKey: typeof Native.onBackKey = (listener) => {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};

export const setBackKeyDefault: typeof Native.setBackKeyDefault = (goBack) => {
  byDefault = goBack;
  return () => {};
};
