import type { Middleware } from 'redux';
import { ValidationMessage } from '@/constants/ValidationMessage';
import { currentRouteKey, isRouteOpen } from '@/navigation/openRoute';
import { isNetworkConnected } from '@/platform/network';
import { showMessage } from '@/services/banner';
import { type Failure, isInDoubt, type ResponseEnvelope, unanswered, wasAbandoned } from '@/services/envelope';
import { logProblem } from '@/services/log';
import { showProblemAlert } from '@/services/replyMessages';
import { API } from '@/services/session';
import { ActionTypes } from './ActionTypes';
import type { RequestAction } from './creators';
import { setScreenLoaderClear, setScreenLoaderFinish, setScreenLoaderStart } from './loader/operations';
import { failedChanges } from './failedChanges';
import { type Operation, operationTable, type Put } from './operation';
import { send } from './send';

type Outcome = { result: unknown } | { failure: Failure };

/** A load's callback runs. */
let isTelling = false;
export const isTellingOfLoad = () => isTelling;

const isFailure = (thrown: unknown): thrown is Failure => typeof thrown === 'object' && !!thrown && 'kind' in thrown;

/** The one worker of all operations. Of an asker's loads the latest of each type wins; changes all run to their end. */
export const requestWorker: Middleware = ({ dispatch }) => {
  const put: Put = (action) => void dispatch(action);
  const latestLoads = new Map<string, RequestAction>();
  /** Loads that another screen interrupted by covering theirs. Each runs again once its screen is back on top. */
  const interrupted = new Set<RequestAction>();
  /** For each operation that is `inOrder`, the end of its last change. */
  const queues = new Map<string, Promise<void>>();
  /** The requests with a share in the loader count. Clearing the count takes their shares with it. */
  const loading = new Set<RequestAction>();

  const askerOf = ({ type, asker = '' }: RequestAction) => `${type} ${asker}`;
  const isReplaced = (action: RequestAction) => !action.isChange && latestLoads.get(askerOf(action)) !== action;

  const canResume = ({ isChange, screen }: RequestAction, { kind }: Failure) =>
    kind === 'cancelled' && !isChange && !!screen && isRouteOpen(screen);

  function raiseLoader(operation: Operation, action: RequestAction) {
    if (operation.loader === false || action.loader === false) return;
    loading.add(action);
    put(setScreenLoaderStart());
  }

  function lowerLoader(action: RequestAction) {
    if (loading.delete(action)) put(setScreenLoaderFinish());
  }

  function keepAnswer(
    { keep, success, stem }: Operation,
    { payload, isChange }: RequestAction,
    reply: ResponseEnvelope,
  ) {
    try {
      if (keep) put(success(keep(reply.data, reply, payload)));
    } catch (error) {
      // A change that the server has made has not failed.
      if (!isChange) throw error;
      logProblem('An answer could not be kept', error, { operation: stem });
    }
  }

  async function perform(operation: Operation, action: RequestAction, turn?: unknown): Promise<Outcome | undefined> {
    const token = API.getUserToken();
    const isSignedOut = () => API.getUserToken() !== token;

    try {
      if (turn) await turn;
      const isOnline = await isNetworkConnected();
      if (isReplaced(action)) return;
      if (isSignedOut()) return { failure: unanswered('signedOut') };
      if (!isOnline) {
        if (!operation.failsSilently && !action.failsSilently)
          showMessage('error', 'ERROR', ValidationMessage.intenetNotAvailable);
        return { failure: { kind: 'offline', message: ValidationMessage.intenetNotAvailable } };
      }

      // While a change runs, the whole window is covered instead.
      if (!action.isChange) raiseLoader(operation, action);
      const reply = await send(operation, action);
      if (isReplaced(action)) return;
      // A late answer must not bring an account's data back into the store.
      if (isSignedOut()) return { failure: unanswered('signedOut') };
      if (!reply.success) throw { kind: 'refused', message: reply.message, data: reply.data };
      const result = operation.result ? operation.result(reply.data) : reply;
      keepAnswer(operation, action, reply);
      await operation.onSuccess?.(reply.data, { payload: action.payload, put });
      return { result };
    } catch (thrown) {
      if (isReplaced(action)) return;
      if (!isFailure(thrown)) {
        logProblem('An operation broke', thrown, { operation: operation.stem });
        showProblemAlert(0);
      }
      const failure = !isFailure(thrown) ? unanswered('broken') : isSignedOut() ? unanswered('signedOut') : thrown;
      if (action.isChange) noteFailure(operation, failure);
      if (!isSignedOut() && !canResume(action, failure)) put(operation.error(failure));
      return { failure };
    }
  }

  /** Nobody is told of the silent ones, and a mere check leaves all as it was. */
  function noteFailure({ failsSilently, foundIn }: Operation, failure: Failure) {
    if (failsSilently || foundIn === false || wasAbandoned(failure) || failure.kind === 'offline') return;
    failedChanges.set({ inDoubt: failedChanges.get().inDoubt + Number(isInDoubt(failure)) });
  }

  /** Outside the request's error handling: a callback that throws changes no outcome and harms nobody else. */
  function callBack(action: RequestAction, outcome: Outcome) {
    try {
      isTelling = !action.isChange;
      if ('failure' in outcome) action.reject?.(outcome.failure);
      else action.resolve?.(outcome.result);
    } catch (error) {
      logProblem('A callback threw', error, { operation: action.type });
    } finally {
      isTelling = false;
    }
  }

  async function run(operation: Operation, action: RequestAction, turn?: Promise<void>) {
    const outcome = await perform(operation, action, turn);
    if (!outcome || isReplaced(action)) return;
    if (!action.isChange) latestLoads.delete(askerOf(action));
    // In one go with the callback, so that the overlay lifts only as the outcome shows.
    lowerLoader(action);
    if ('failure' in outcome && canResume(action, outcome.failure)) return interrupt(action);
    callBack(action, outcome);
    const sequel = 'result' in outcome && operation.afterwards?.(action.payload);
    if (sequel) put(sequel);
  }

  function startLoad(operation: Operation, action: RequestAction) {
    const previous = latestLoads.get(askerOf(action));
    latestLoads.set(askerOf(action), action);
    if (previous) {
      lowerLoader(previous);
      // Not in the midst of the newer request's dispatch.
      queueMicrotask(() => {
        if (previous.screen === action.screen) callBack(previous, { failure: unanswered('replaced') });
        else interrupt(previous);
      });
    }
    void run(operation, action);
  }

  function interrupt(action: RequestAction) {
    interrupted.add(action);
    resumeLoads();
  }

  /** One request answers both. */
  function join(latest: RequestAction, { resolve, reject }: RequestAction) {
    const own = { ...latest };
    latest.resolve = (result) => [resolve, own.resolve].forEach((take) => take?.(result));
    latest.reject = (failure) => [reject, own.reject].forEach((take) => take?.(failure));
  }

  /** Sends what was interrupted on the screen that is on top now. Where that asks the same anew, one request does. */
  function resumeLoads() {
    for (const action of interrupted) {
      const { screen, payload } = action;
      const isOnTop = screen === currentRouteKey();
      if (screen && isRouteOpen(screen) && !isOnTop) continue;
      interrupted.delete(action);
      const operation = operationTable.get(action.type);
      const latest = latestLoads.get(askerOf(action));
      if (!screen || !isOnTop || !operation) callBack(action, { failure: unanswered('cancelled') });
      // A copy, so that a late answer to the first request is not taken for its own.
      else if (!latest) startLoad(operation, { ...action });
      else if (JSON.stringify(latest.payload) === JSON.stringify(payload)) join(latest, action);
      else callBack(action, { failure: unanswered('replaced') });
    }
  }

  function startChange(operation: Operation, action: RequestAction) {
    const end = run(operation, action, queues.get(action.type));
    if (operation.inOrder) queues.set(action.type, end);
  }

  return (next) => (dispatched) => {
    const action = dispatched as RequestAction;
    if (action.type === ActionTypes.SCREEN_LOADER_CLEAR || action.type === ActionTypes.LOG_OUT_SUCCESS) loading.clear();
    if (action.type === ActionTypes.LOG_OUT_SUCCESS) queues.clear();
    const returned = next(action);
    if (action.type === ActionTypes.CANCEL_ACTIVE_REQUESTS) {
      put(setScreenLoaderClear());
      // After the loads that the screen itself starts as it gains the focus.
      queueMicrotask(resumeLoads);
    }
    const operation = operationTable.get(action.type);
    if (operation && action.isChange) startChange(operation, action);
    else if (operation) startLoad(operation, { ...action, screen: currentRouteKey() });
    return returned;
  };
};
