// What the user asked to change happens once, and is never lost in silence.
import { currentRouteKey } from '@/navigation/openRoute';
import { observable } from '@/services/observable';
import { onSignOut } from '@/services/session';
import type { RequestCreator } from './creators';
import { operationTable } from './operation';
import { dispatch } from './store';

type Change = {
  /** Its own operation and payload, and those of the changes that led to it. */
  keys: string[];
  /** The screen on which the user asked for it. */
  routeKey?: string;
};

const running = new Set<Change>();
const waiting: (() => void)[] = [];
onSignOut(() => {
  running.clear();
  waiting.length = 0;
});

/** For a load that must not overtake a save: runs it once no change is under way. */
export function afterChanges(load: () => void) {
  if (running.size > 0) waiting.push(load);
  else load();
}

/** The change whose callback is running. What that sends is the next step of the same piece of work. */
let cause: Change | undefined;

/** Counts the changes that succeeded after the user had left their screen. */
export const lateChanges = observable(0);

/** A picture's text would be held twice in a key; its length and its end tell it from others. */
const shortened = (_: string, value: unknown) =>
  typeof value === 'string' && value.length > 10_000 ? value.length + value.slice(-200) : value;

/** Sends a request that changes something; screens use `useSave`. False: the same change is under way already. */
export function sendChange<Payload, Result>(
  request: RequestCreator<Payload, Result>,
  ...[payload, resolve, reject]: Parameters<NoInfer<typeof request>>
) {
  const action = request(payload);
  const key = action.type + JSON.stringify(payload, shortened);
  const isRepeat = [...running].some(({ keys }) => keys.includes(key));
  if (isRepeat && !operationTable.get(action.type)?.inOrder) return false;

  const change = { keys: [...(cause?.keys ?? []), key], routeKey: cause?.routeKey ?? currentRouteKey() };
  running.add(change);
  function end(callBack: () => void) {
    running.delete(change);
    cause = change;
    try {
      callBack();
    } finally {
      cause = undefined;
      waiting.splice(0).forEach(afterChanges);
    }
  }

  const sent: typeof action = {
    ...action,
    isChange: true,
    resolve(result) {
      if (change.routeKey !== currentRouteKey()) lateChanges.set(lateChanges.get() + 1);
      end(() => resolve?.(result));
    },
    reject: (failure) => end(() => reject?.(failure)),
  };
  dispatch(sent);
  return true;
}
