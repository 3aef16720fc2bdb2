import type { ViewProps } from 'react-native';

/** Props that let a view take the up (-1) and down (1) keys. A phone has none: give it accessibility actions too. */
export const arrowKeys = (_onStep: (step: -1 | 1) => void): ViewProps => ({});
