import { useState } from 'react';
import { type Id, sameId } from '@/constants';
import { showAlert } from '@/services/alerts';
import { Actions, useSave } from '@/store';
import type { ZingCardRecord } from '@/store/checkout/checkoutTypes';

export type SavedCardList = ReturnType<typeof useSavedCards>;

/** The buyer's saved cards. The first is chosen until another is, and again when the chosen one is removed. */
export function useSavedCards(initial: ZingCardRecord[] = []) {
  const [cards, setCards] = useState(initial);
  const [chosenId, choose] = useState<Id>();
  const removeCard = useSave(Actions.removeZingCardWatcher);

  const remove = ({ usla_id }: ZingCardRecord) =>
    removeCard({ registartionId: usla_id }, () => setCards((old) => old.filter((card) => card.usla_id !== usla_id)));

  return {
    cards,
    chosen: cards.find((card) => sameId(card.usla_id, chosenId)) ?? cards.at(0),
    choose,
    /** Takes the cards of a new answer. */
    replace(loaded: ZingCardRecord[]) {
      setCards(loaded);
      choose(undefined);
    },
    initiateRemoveZingCard: (card: ZingCardRecord) =>
      showAlert('Warning', 'Are you sure you want to remove this card?', [
        { text: 'No' },
        { text: 'Yes', onPress: () => remove(card) },
      ]),
  };
}
