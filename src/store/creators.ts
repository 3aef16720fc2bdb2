import type { Failure } from '@/services/envelope';
import { type ActionType, ActionTypes, type Stem } from './ActionTypes';

export type PlainAction<Payload = unknown> = { type: ActionType; payload: Payload };
type PlainCreator<Payload> = ((payload: Payload) => PlainAction<Payload>) & { type: ActionType };

/** A change ends neither by a focus nor by a newer request. The type tells it from a load: see `dispatch`. */
export type RequestAction<Payload = unknown, Result = unknown, IsChange = true | undefined> = PlainAction<Payload> & {
  isChange: IsChange;
  resolve?: (result: Result) => void;
  reject?: (failure: Failure) => void;
  /** Set by `quietly`. */
  failsSilently?: true;
  /** Set by `unseen`. */
  loader?: false;
  /** Of the loads of one asker the latest wins, whatever others ask. All that name none count as one. */
  asker?: string;
  /** Set by the worker: the screen that was on top. */
  screen?: string;
};

type RequestCreator<Payload, Result, IsChange> = (
  payload: Payload,
  resolve?: (result: Result) => void,
  reject?: (failure: Failure) => void,
) => RequestAction<Payload, Result, IsChange>;

export type LoadCreator<Payload, Result> = RequestCreator<Payload, Result, undefined>;
export type ChangeCreator<Payload, Result> = RequestCreator<Payload, Result, true>;

/** The same load, but this once it fails silently, like an operation with that setting. */
export const quietly = <Payload, Result>(load: RequestAction<Payload, Result, undefined>): typeof load => ({
  ...load,
  failsSilently: true,
});

/** The same load, for what is on show already: it shows neither the loading overlay nor a failure. */
export const unseen = <Payload, Result>(load: RequestAction<Payload, Result, undefined>): typeof load => ({
  ...quietly(load),
  loader: false,
});

/** For a load that this once makes something, such as an export by mail, or that a save depends on. */
export const asChange =
  <Payload, Result>(load: LoadCreator<Payload, Result>): ChangeCreator<Payload, Result> =>
  (...parts) => ({ ...load(...parts), isChange: true });

/** The creator of an action that carries a payload and nothing else. */
export const plain = <Payload>(type: ActionType): PlainCreator<Payload> =>
  Object.assign((payload: Payload) => ({ type, payload }), { type });

/** The three creators of an operation. */
export function creators<Payload, Result, Kept, IsChange>(stem: Stem, isChange: IsChange) {
  const type = ActionTypes[`${stem}_WATCHER`];
  const watcher: RequestCreator<Payload, Result, IsChange> = (payload, resolve, reject) => ({
    type,
    payload,
    isChange,
    resolve,
    reject,
  });
  return {
    watcher: Object.assign(watcher, { type }),
    success: plain<Kept>(ActionTypes[`${stem}_SUCCESS`]),
    error: plain<Failure>(ActionTypes[`${stem}_FAILURE`]),
  };
}
