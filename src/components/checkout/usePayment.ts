import { useRef, useState } from 'react';
import type { Id } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { wasAbandoned } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { useReloadAfterFailure } from '@/store';
import { forgetChosen } from './chosen';
import { keepOpenOrders, openOrdersOf } from './openOrders';
import { type AskStatus, confirmPayment, findPaid, type Outcome, payOnPage } from './payOnPage';

type Settings = {
  askStatus: AskStatus;
  /** Leads on. */
  onPaid: (orderId: Id) => void;
  /** What has been paid leaves the basket. */
  reload: () => void;
};

export type BasketPayment = ReturnType<typeof usePayment>;

/** A basket's payments: how they are made, and what became of the last. */
export function usePayment({ askStatus, onPaid, reload }: Settings) {
  const [isUnknown, setUnknown] = useState(false);
  const isPaying = useRef(false);
  const whileOnTop = useWhileOnTop();

  function follow({ paidId, failure }: Outcome) {
    if (failure && wasAbandoned(failure)) return false;
    setUnknown(!!failure);
    if (paidId) {
      forgetChosen(askStatus, paidId);
      onPaid(paidId);
    }
    whileOnTop(reload)();
    return !!paidId;
  }

  const check = () => void holdScreen(confirmPayment(askStatus).then(follow));

  /** For each focus of the basket. Whoever has been told that a payment failed hears only that it did not. */
  async function visit() {
    // The basket gains the focus before the page opens.
    if (isPaying.current) return;
    const orders = await openOrdersOf(askStatus.type);
    const isOpen = orders.some(({ wasUnpaid }) => !wasUnpaid);
    setUnknown(isOpen);
    const isNews = isOpen || !!(await findPaid(askStatus, orders)).paidId;
    if (isNews && !isPaying.current) whileOnTop(check)();
  }

  // The basket may have been emptied by a payment that was reported late.
  useReloadAfterFailure(() => void visit());

  return {
    /** Until the server has said what became of the last payment, the basket offers no other: see `PaymentNotice`. */
    isUnknown,
    check,
    visit,
    /** Opens the provider's page, and tells whether the order was paid there. Hold the screen until then. */
    async pay(payment: Omit<Parameters<typeof payOnPage>[0], 'askStatus'>) {
      isPaying.current = true;
      const outcome = await payOnPage({ ...payment, askStatus });
      isPaying.current = false;
      return follow(outcome);
    },
    /** For when the server can never tell, but the user knows that it did not go through. */
    async giveUp() {
      const orders = await openOrdersOf(askStatus.type);
      // The user may be wrong, so the server is still asked.
      const givenUp = orders.map((order) => ({ ...order, wasUnpaid: true, isGivenUp: true }));
      await keepOpenOrders(askStatus.type, givenUp);
      setUnknown(false);
      reload();
    },
  };
}
