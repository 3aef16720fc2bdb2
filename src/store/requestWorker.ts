import type { Middleware } from 'redux';
import { ValidationMessage } from '@/constants/ValidationMessage';
import { isNetworkConnected } from '@/platform/network';
import { showMessage } from '@/services/banner';
import { type Failure, unanswered } from '@/services/envelope';
import { logProblem } from '@/services/log';
import { API } from '@/services/session';
import { ActionTypes } from './ActionTypes';
import type { RequestAction } from './creators';
import { setScreenLoaderClear, setScreenLoaderFinish, setScreenLoaderStart } from './loader/operations';
import { type Operation, operationTable, type Put } from './operation';
import { send } from './send';

type Outcome = { result: unknown } | { failure: Failure };

const isFailure = (thrown: unknown): thrown is Failure => typeof thrown === 'object' && !!thrown && 'kind' in thrown;

/** The one worker of all operations. The latest request of each type wins. */
export const requestWorker: Middleware = ({ dispatch }) => {
  const put: Put = (action) => void dispatch(action);
  const running = new Map<string, RequestAction>();
  /** The requests with a share in the loader count. Clearing the count takes their shares with it. */
  const loading = new Set<RequestAction>();

  function lowerLoader(action: RequestAction) {
    if (loading.delete(action)) put(setScreenLoaderFinish());
  }

  async function perform(operation: Operation, action: RequestAction): Promise<Outcome | undefined> {
    const token = API.getUserToken();
    const isReplaced = () => running.get(action.type) !== action;
    const isSignedOut = () => API.getUserToken() !== token;

    const isOnline = await isNetworkConnected();
    if (isReplaced()) return;
    if (isSignedOut()) return { failure: unanswered('signedOut') };
    if (!isOnline) {
      showMessage('error', 'ERROR', ValidationMessage.intenetNotAvailable);
      return { failure: { kind: 'offline', message: ValidationMessage.intenetNotAvailable } };
    }

    if (operation.loader !== false) {
      loading.add(action);
      put(setScreenLoaderStart());
    }
    try {
      const reply = await send(operation, action.payload);
      if (isReplaced()) return;
      // A late answer must not bring an account's data back into the store.
      if (isSignedOut()) return { failure: unanswered('signedOut') };
      if (!reply?.success) throw { kind: 'refused', message: reply?.message, data: reply?.data };
      const result = operation.result ? operation.result(reply.data) : reply;
      if (operation.keep) put(operation.success(operation.keep(reply.data, reply)));
      await operation.onSuccess?.(reply.data, { payload: action.payload, put });
      return { result };
    } catch (thrown) {
      if (isReplaced()) return;
      if (!isFailure(thrown)) logProblem('An operation broke', thrown, { operation: operation.stem });
      const failure = isFailure(thrown) ? thrown : unanswered('broken');
      if (operation.putsFailure !== false && !isSignedOut()) put(operation.error(failure));
      return { failure };
    } finally {
      lowerLoader(action);
    }
  }

  /** Outside the request's error handling: a callback that throws changes no outcome and harms nobody else. */
  function callBack(action: RequestAction, outcome: Outcome) {
    try {
      if ('failure' in outcome) action.reject?.(outcome.failure);
      else action.resolve?.(outcome.result);
    } catch (error) {
      logProblem('A callback threw', error, { operation: action.type });
    }
  }

  async function run(operation: Operation, action: RequestAction) {
    const previous = running.get(action.type);
    running.set(action.type, action);
    if (previous) {
      lowerLoader(previous);
      // Not in the midst of the newer request's dispatch.
      queueMicrotask(() => callBack(previous, { failure: unanswered('replaced') }));
    }

    const outcome = await perform(operation, action);
    if (!outcome || running.get(action.type) !== action) return;
    running.delete(action.type);
    callBack(action, outcome);
    if ('result' in outcome && operation.afterwards) put(operation.afterwards());
  }

  return (next) => (dispatched) => {
    const action = dispatched as RequestAction;
    if (action.type === ActionTypes.SCREEN_LOADER_CLEAR || action.type === ActionTypes.LOG_OUT_SUCCESS) loading.clear();
    const returned = next(action);
    if (action.type === ActionTypes.CANCEL_ACTIVE_REQUESTS) put(setScreenLoaderClear());
    const operation = operationTable.get(action.type);
    if (operation) void run(operation, action);
    return returned;
  };
};
