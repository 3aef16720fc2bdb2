import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { logProblem } from '@/services/log';
import { store } from '@/store';
import { askForReviewWhenDue } from './review';
import { takeVerificationTurn } from './verification';

const FIRST_LOOK = 1000;
const NEXT_LOOK = 500;

/** After each focus, once nothing is loading: the verification prompt (once for each Home), then the store review. */
export function useTimedPrompts(onVerificationDue: () => void) {
  const isFocused = useIsFocused();
  const hasChecked = useRef(false);

  const check = useEffectEvent(async () => {
    const user = store.getState().profileReducer.data;
    const isFirst = !hasChecked.current;
    hasChecked.current = true;
    if (isFirst && (await takeVerificationTurn(user))) onVerificationDue();
    await askForReviewWhenDue(user);
  });

  // Leaving Home ends the wait: no question of Home's interrupts the work on another screen.
  useEffect(() => {
    if (!isFocused) return;
    let timer = setTimeout(look, FIRST_LOOK);
    function look() {
      if (store.getState().screenLoaderReducer.screenLoaderCount > 0) timer = setTimeout(look, NEXT_LOOK);
      else check().catch((error) => logProblem('The prompts could not be checked', error));
    }
    return () => clearTimeout(timer);
  }, [isFocused]);
}
