import type { Failure } from '@/services/envelope';
import { type ActionType, ActionTypes, type Stem } from './ActionTypes';

export type PlainAction<Payload = unknown> = { type: ActionType; payload: Payload };
type PlainCreator<Payload> = ((payload: Payload) => PlainAction<Payload>) & { type: ActionType };

export type RequestAction<Payload = unknown, Result = unknown> = PlainAction<Payload> & {
  resolve?: (result: Result) => void;
  reject?: (failure: Failure) => void;
  /** Set by `sendChange`: neither a focus nor a newer request ends it. */
  isChange?: true;
  /** Set by `quietly`. */
  failsSilently?: true;
};

/** The same load, but this once it fails silently, like an operation with that setting. */
export const quietly = <Payload, Result>(load: RequestAction<Payload, Result>): typeof load => ({
  ...load,
  failsSilently: true,
});

export type RequestCreator<Payload, Result> = (
  payload: Payload,
  resolve?: (result: Result) => void,
  reject?: (failure: Failure) => void,
) => RequestAction<Payload, Result>;

/** The creator of an action that carries a payload and nothing else. */
export const plain = <Payload>(type: ActionType): PlainCreator<Payload> =>
  Object.assign((payload: Payload) => ({ type, payload }), { type });

/** The three creators of an operation. */
export function creators<Payload = never, Result = unknown, Kept = unknown>(stem: Stem) {
  const type = ActionTypes[`${stem}_WATCHER`];
  const watcher: RequestCreator<Payload, Result> = (payload, resolve, reject) => ({ type, payload, resolve, reject });
  return {
    watcher: Object.assign(watcher, { type }),
    success: plain<Kept>(ActionTypes[`${stem}_SUCCESS`]),
    error: plain<Failure>(ActionTypes[`${stem}_FAILURE`]),
  };
}
