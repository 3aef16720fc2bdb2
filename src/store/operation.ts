import type { ResponseEnvelope } from '@/services/envelope';
import type { Stem } from './ActionTypes';
import { creators } from './creators';

export type Put = (action: { type: string; isChange?: undefined }) => void;

type SendAs = 'json' | 'multipart' | 'query';

type OperationSettings<Payload, Data, Kept, Result> = {
  stem: Stem;
  /** A path of `API_URL`. */
  path: string;
  /** An id that follows the path; the worker encodes it. */
  pathId?: (payload: Payload) => string | number;
  /** How the body travels: as JSON (the default), as a form with files, or as the query of a GET. */
  sendAs?: SendAs | ((payload: Payload) => SendAs);
  /** What goes out, when that is not the payload as it is. `undefined` sends no body. */
  body?: (payload: Payload) => object | undefined;
  /** False: the loading overlay does not show. */
  loader?: false;
  /** For a load that the next screen's focus must not cancel. A change always survives it. */
  survivesFocus?: true;
  /** Whoever asks tells the user what a failure means, or just asks again. */
  failsSilently?: true;
  /**
   * Where the user finds what a change has made, such as "the calendar": said when its answer was lost. False where
   * nothing is made, or nothing twice, and trying again is all there is to say.
   */
  foundIn?: string | false | ((payload: Payload) => string | false);
  /** What else to do after a lost answer, as a whole sentence, where a look does not help. */
  advice?: string;
  /** For changes such as messages: each waits for the one before it, and the same one may be sent twice. */
  inOrder?: true;
  /** What a slice takes: the payload of the success action. Without it none is put. */
  keep?: (data: Data, reply: ResponseEnvelope<Data>, payload: Payload) => Kept;
  /** Work that belongs to the success. It is finished before `resolve`; if it throws, the operation has failed. */
  onSuccess?: (data: Data, context: { payload: Payload; put: Put }) => void | Promise<void>;
  /** What `resolve` receives, when that is not the whole reply. */
  result?: (data: Data) => Result;
  /** The action that follows `resolve`. */
  afterwards?: (payload: Payload) => Parameters<Put>[0] | undefined;
};

export type Operation = OperationSettings<unknown, unknown, unknown, unknown> &
  ReturnType<typeof creators<unknown, unknown, unknown, true | undefined>>;

/** Every operation by its `_WATCHER` type. Whoever holds a creator has loaded its file, so its entry is here. */
export const operationTable = new Map<string, Operation>();

const declares =
  <IsChange extends true | undefined>(isChange: IsChange) =>
  <Payload, Data = unknown>() =>
  <Kept = Data, Result = ResponseEnvelope<Data>>(settings: OperationSettings<Payload, Data, Kept, Result>) => {
    const triple = creators<Payload, Result, Kept, IsChange>(settings.stem, isChange);
    operationTable.set(`${settings.stem}_WATCHER`, { ...settings, ...triple } as unknown as Operation);
    return triple;
  };

/** An operation that only reads: `load<Payload, Data>()({ stem, path })`. `Data` is the reply's `data`. */
export const load = declares(undefined);

/** One that makes, changes, sends or deletes something, or checks what must be right first. Only `useSave` sends it. */
export const change = declares(true);
