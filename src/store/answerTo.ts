import type { Failure } from '@/services/envelope';
import type { LoadCreator } from './creators';
import { dispatch } from './store';

/**
 * A load as a promise: its reply, or nothing when it failed. For work that holds the screen, which then ends however
 * the reply is taken. A callback that throws would hold it for ever.
 */
export const answerTo = <Payload, Result>(
  request: LoadCreator<Payload, Result>,
  payload: NoInfer<Payload>,
  reject?: (failure: Failure) => void,
) =>
  new Promise<Result | undefined>((resolve) => {
    function fail(failure: Failure) {
      resolve(undefined);
      reject?.(failure);
    }
    dispatch(request(payload, resolve, fail));
  });
