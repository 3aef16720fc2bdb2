import { useState } from 'react';
import { type Id, sameId } from '@/constants';
import { showAlert } from '@/services/alerts';
import { Actions, useSave } from '@/store';
import type { ZingCardRecord } from '@/store/checkout/checkoutTypes';

export type SavedCardList = ReturnType<typeof useSavedCards>;

type Start = {
  cards?: ZingCardRecord[];
  chosenId?: Id;
  onChosen?: (cardId: Id) => void;
  onRemoved?: (card: ZingCardRecord) => void;
};

/** The buyer's saved cards. The first is chosen until another is, and again when the chosen one is gone. */
export function useSavedCards(start: Start = {}) {
  const [cards, setCards] = useState(start.cards ?? []);
  const [chosenId, setChosenId] = useState(start.chosenId);
  const removeCard = useSave(Actions.removeZingCardWatcher);

  const drop = ({ usla_id }: ZingCardRecord) => setCards((old) => old.filter((card) => card.usla_id !== usla_id));

  const remove = (card: ZingCardRecord) =>
    removeCard({ registartionId: card.usla_id }, () => {
      drop(card);
      start.onRemoved?.(card);
    });

  return {
    cards,
    chosen: cards.find((card) => sameId(card.usla_id, chosenId)) ?? cards.at(0),
    choose(cardId: Id) {
      setChosenId(cardId);
      start.onChosen?.(cardId);
    },
    /** For a card that another screen has removed. */
    drop,
    /** Takes the cards of a new answer. */
    replace(loaded: ZingCardRecord[]) {
      // The one on show stays chosen, also when nobody has tapped it.
      setChosenId((id) => id ?? cards.at(0)?.usla_id);
      setCards(loaded);
    },
    initiateRemoveZingCard: (card: ZingCardRecord) =>
      showAlert('Warning', 'Are you sure you want to remove this card?', [
        { text: 'No' },
        { text: 'Yes', onPress: () => remove(card) },
      ]),
  };
}
