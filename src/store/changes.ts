import { shortened } from '@/constants/values';
import { heldWork, holdScreen } from '@/services/hold';
import { onSignOut } from '@/services/session';
import type { ChangeCreator } from './creators';
import { operationTable } from './operation';
import { isTellingOfLoad } from './requestWorker';
import { store } from './store';

/** The operation and payload of each change that is under way. */
const running = new Set<string>();
onSignOut(() => running.clear());

/** Sends it once; a repeat is ignored while it runs. `onEnd` gets what the callback returned. */
function start<Payload, Result>(
  request: ChangeCreator<Payload, Result>,
  [payload, resolve, reject]: Parameters<typeof request>,
  onEnd?: (returned: unknown) => void,
) {
  const action = request(payload);
  const key =
    action.type + JSON.stringify(payload, (_, value) => (typeof value === 'string' ? shortened(value) : value));
  if (running.has(key) && !operationTable.get(action.type)?.inOrder) return false;
  running.add(key);

  const ending =
    <Outcome>(callBack?: (outcome: Outcome) => unknown) =>
    (outcome: Outcome) => {
      running.delete(key);
      let returned: unknown;
      try {
        returned = callBack?.(outcome);
      } finally {
        onEnd?.(returned);
      }
    };
  const sent: typeof action = { ...action, resolve: ending(resolve), reject: ending(reject) };
  store.dispatch(sent);
  return true;
}

/**
 * Sends a request that changes something; screens use `useSave`. The screen stays until its callback has run, and
 * until the promise that the callback may return has ended.
 */
export function sendChange<Payload, Result>(
  request: ChangeCreator<Payload, Result>,
  ...parts: Parameters<NoInfer<typeof request>>
) {
  // Whoever gave up waiting and left would send it all the same.
  if (isTellingOfLoad() && !heldWork.get().length) throw new Error('Hold the screen while a change waits for a load');
  void holdScreen(new Promise((end) => start(request, parts, end) || end(undefined)));
}

/** For a change that the user need not wait for, such as a message. False: the same one is under way already. */
export const sendInBackground = <Payload, Result>(
  request: ChangeCreator<Payload, Result>,
  ...parts: Parameters<NoInfer<typeof request>>
) => start(request, parts);
