import { logProblem } from './log';
import { observable } from './observable';
import { showProblemAlert } from './replyMessages';
import { onSignOut } from './session';

/**
 * What must not be left half done. While there is any, the screen stays: an overlay covers all of it, the back key
 * waits, and a tapped notification opens afterwards.
 */
export const heldWork = observable<readonly Promise<unknown>[]>([]);
onSignOut(() => heldWork.set([]));

/** How much of a long upload has left, from 0 to 1. */
export const uploaded = observable<number | undefined>(undefined);

/** Keeps the screen until the work has ended, however it ends. Who rejects without an error tells the user why. */
export function holdScreen<Result>(work: Promise<Result>): Promise<Result> {
  const end = () => heldWork.set(heldWork.get().filter((other) => other !== work));
  heldWork.set([...heldWork.get(), work]);
  work.then(end, (error?: unknown) => {
    end();
    if (!error) return;
    logProblem('Held work broke off', error);
    showProblemAlert(0);
  });
  return work;
}
