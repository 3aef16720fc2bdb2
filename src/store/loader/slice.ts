/*
 * Counts the running loaders, so that overlapping ones keep the sign up until the last has
 * finished.
 */
import { slice } from '../slice';
import { setScreenLoaderClear, setScreenLoaderFinish, setScreenLoaderStart } from './operations';

export const screenLoaderReducer = slice({
  initial: { screenLoaderCount: 0 },
  // A finish after a clear stays at 0; at -1, the next start would reach only 0 and show nothing.
  changes: (on) => [
    on(setScreenLoaderStart, (_, state) => ({ screenLoaderCount: state.screenLoaderCount + 1 })),
    on(setScreenLoaderFinish, (_, state) => ({ screenLoaderCount: Math.max(0, state.screenLoaderCount - 1) })),
    on(setScreenLoaderClear, () => ({ screenLoaderCount: 0 })),
  ],
});
