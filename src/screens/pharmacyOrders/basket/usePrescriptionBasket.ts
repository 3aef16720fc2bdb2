import { useRef, useState } from 'react';
import { askForAddressIfMissing, chosenCardId, useSavedCards } from '@/components/checkout';
import { isOn } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { goBack, openRoute, tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { type Failure, listOf, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, quietly, useReloadAfterFailure } from '@/store';
import type { PrescriptionCartRecord } from '@/store/pharmacyOrders/types';
import { withoutTicks } from '../paymentRules';

const DETAILS_MISSING =
  'Sorry but there are some details missing from your profile, please go to your Rx account and provide missing details, after that pharmacy will verify your account and then you will be able to perform checkout!';

/** The list of requests may lie under the basket, and keeps its rows unless it is told. */
export const markStatusListStale = () => tellRoute(Routes.PRESCRIPTION_REQUESTS, { refreshList: true });

export type PrescriptionBasket = ReturnType<typeof usePrescriptionBasket>;

/** The server's last answer, with the ticks on its parts. Each load replaces all of it. */
export function usePrescriptionBasket() {
  const [cart, setCart] = useState<PrescriptionCartRecord>({ elements: [] });
  const [status, setStatus] = useState<'refreshing' | 'loadingMore' | 'settled' | 'failed'>('refreshing');
  const doNotReloadOnFocus = useRef(false);
  const cards = useSavedCards({ chosenId: chosenCardId(Actions.prescriptionOrderCheckPaymentStatusWatcher) });
  const whileOnTop = useWhileOnTop();

  function take(loaded: PrescriptionCartRecord) {
    setCart({ ...loaded, elements: listOf(loaded).elements.map((it) => ({ ...it, sub_items: it.sub_items ?? [] })) });
    cards.replace(loaded?.zing_cards ?? []);
    setStatus('settled');
    if (isOn(loaded?.nonPrescriberDetailsNotAdded))
      showAlert('Warning', DETAILS_MISSING, [
        { text: 'Cancel', onPress: goBack },
        { text: 'Ok', onPress: () => openRoute(Routes.NON_PRESCRIBER_SETTINGS) },
      ]);
  }

  function giveUp(failure: Failure) {
    if (failure.kind !== 'replaced') setStatus('settled');
    if (!wasAbandoned(failure)) whileOnTop(() => askForAddressIfMissing(failure) || goBack())();
  }

  function getCartList(shownAs: typeof status) {
    setStatus(shownAs);
    dispatch(Actions.prescriptionCartWatcher({}, ({ data }) => take(data), giveUp));
  }

  const refreshList = () => getCartList('refreshing');

  /** After a payment or a refusal. Its outcome must stay in sight, so a failure neither tells nor leaves. */
  function refreshQuietly() {
    function empty({ kind }: Failure) {
      if (kind === 'replaced') return;
      // The old list would offer what has just been paid.
      setCart({ elements: [] });
      setStatus('failed');
    }
    setStatus('refreshing');
    dispatch(quietly(Actions.prescriptionCartWatcher({}, ({ data }) => take(data), empty)));
  }

  useReloadAfterFailure(refreshQuietly);

  return {
    cart,
    cards,
    status,
    refreshList,
    refreshQuietly,
    onFocus() {
      if (!doNotReloadOnFocus.current) refreshList();
      doNotReloadOnFocus.current = false;
    },
    /** Call it before opening a screen from which the user should come back to the same ticks. */
    keepOnReturn: () => void (doNotReloadOnFocus.current = true),
    /** The basket is one page, so only an empty one asks again. */
    loadMore() {
      if (cart.elements.length === 0 && status === 'settled') getCartList('loadingMore');
    },
    patch: (change: Partial<PrescriptionCartRecord>) => setCart((old) => ({ ...old, ...change })),
    clearTicks: () => setCart((old) => ({ ...old, elements: withoutTicks(old.elements) })),
  };
}
