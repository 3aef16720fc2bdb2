import type { LoadCreator } from './creators';
import { dispatch } from './store';

/**
 * A load as a promise: its reply, or nothing when it failed. For work that holds the screen, which then ends however
 * the reply is taken. A callback that throws would hold it for ever.
 */
export const answerTo = <Payload, Result>(request: LoadCreator<Payload, Result>, payload: NoInfer<Payload>) =>
  new Promise<Result | undefined>((resolve) => dispatch(request(payload, resolve, () => resolve(undefined))));
