import { ActionTypes } from './ActionTypes';
import type { PlainAction } from './creators';

type Creator<Payload> = { (...args: never[]): PlainAction<Payload>; type: string };
type Change<State, Payload> = (payload: Payload, state: State) => Partial<State>;
type On<State> = <Payload>(creator: Creator<Payload>, change: Change<State, Payload>) => [string, Change<State, never>];

type SliceSettings<State> = {
  initial: State;
  /** For each action, the fields that it replaces. */
  changes: (on: On<State>) => [string, Change<State, never>][];
  /** The fields that belong to the device or the app. All others start afresh at every sign-out. */
  outliveSignOut?: (keyof State)[];
};

/** Builds a slice's reducer from a table. */
export function slice<State extends object>({ initial, changes, outliveSignOut = [] }: SliceSettings<State>) {
  const table = new Map(changes((creator, change) => [creator.type, change]));

  return (state = initial, action: { type: string; payload?: unknown }): State => {
    if (action.type === ActionTypes.LOG_OUT_SUCCESS) {
      return { ...initial, ...Object.fromEntries(outliveSignOut.map((field) => [field, state[field]])) };
    }
    const change = table.get(action.type);
    return change ? { ...state, ...change(action.payload as never, state) } : state;
  };
}
