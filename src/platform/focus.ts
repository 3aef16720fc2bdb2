import type { View } from 'react-native';

/** Moves the keyboard's focus into a view; the returned function gives it back. A phone has no such focus. */
export const takeFocus = (_view: View | null) => () => {};
