import { useState } from 'react';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, dispatch, useStore } from '@/store';
import { isSubmitted } from '@/store/merchant/application';

/** Offers a card machine to users who are known not to have applied for one. */
export function useCardMachineOffer() {
  const application = useStore((state) => state.cardReaderApplicationReducer.applicationForm);
  const [isKnown, setKnown] = useState(false);

  return {
    lookUp: () => dispatch(Actions.getCardReaderApplicationWatcher({ 'request-from': 'app' }, () => setKnown(true))),

    offer() {
      if (!isKnown || isSubmitted(application)) return;
      showAlert('Card Machine Application', 'Would you like to apply for card machine for your clinic?', [
        { text: 'No' },
        { text: 'Yes', onPress: () => openRoute(Routes.CARD_READER_APPLICATION) },
      ]);
    },
  };
}
