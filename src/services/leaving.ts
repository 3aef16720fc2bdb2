// What can't be given again, such as a signature, is not thrown away by one touch: who leaves it is asked first.
import { currentRouteKey } from '@/navigation/openRoute';
import { showAlert } from './alerts';

const QUESTION = 'Are you sure you want to go back? All your changes will be lost!';

/** Where something is held: in a screen, by its route's key, or in a sheet, by an id. */
type Place = string | undefined;

const held = new Set<{ place: Place; question: string }>();

/** Until the returned function is called, the place asks before it is left. */
export function guardPlace(place: Place, question = QUESTION) {
  const entry = { place, question };
  held.add(entry);
  return () => void held.delete(entry);
}

const questionOf = (place: Place) => [...held].find((entry) => entry.place === place)?.question;

/** For whatever the user leaves a place with. Code that has saved a form closes it directly. */
export function leavePlace(place: Place, leave: () => void) {
  const question = questionOf(place);
  if (!question) return leave();
  showAlert('Warning', question, [{ text: 'Cancel' }, { text: 'OK', onPress: leave }]);
}

export const leaveScreen = (leave: () => void) => leavePlace(currentRouteKey(), leave);
export const asksBeforeLeaving = () => !!questionOf(currentRouteKey());
