import { useEffect, useEffectEvent } from 'react';
import { type Id, sameId } from '@/constants';
import { CHAT_MODE } from '@/constants/config';
import { onForeground } from '@/platform/foreground';
import { SocketClient } from '@/services/SocketClient';
import { Actions, dispatch, useUser } from '@/store';

/** In ms. */
const BETWEEN_CHECKS = 5000;

/**
 * Waits until the client has paid, or has failed to. Once there is a reason to ask, it asks until the answer is final.
 * It can tell of one payment more than once.
 */
export function usePaymentOutcome(paymentId: Id | undefined, onOutcome: (isPaid: boolean) => void) {
  const userId = useUser()?.usr_id;
  const tell = useEffectEvent(onOutcome);

  useEffect(() => {
    if (paymentId === undefined) return;
    let isAwaited = true;
    let nextCheck: ReturnType<typeof setTimeout> | undefined;

    function askLater() {
      if (isAwaited) nextCheck = setTimeout(askStatus, BETWEEN_CHECKS);
    }
    function askStatus() {
      clearTimeout(nextCheck);
      dispatch(
        Actions.yottaCheckDirectPaymentStatusWatcher(
          { elementId: paymentId! },
          ({ data }) => {
            if (!isAwaited) return;
            const status = data?.yotta_payout?.yp_pay_status;
            // The provider's word can come later than the event, or than the client's.
            if (!status || status === 'pending') askLater();
            else tell(status === 'paid');
          },
          ({ kind }) => kind === 'replaced' || askLater(),
        ),
      );
    }

    // Any client of the event server can send a result, so a message is only a reason to ask.
    const stopListening = SocketClient.subscribe(({ mode, type, direct_payment_id }) => {
      if (mode === CHAT_MODE && type === 'yotta-direct-payment-webhook' && sameId(direct_payment_id, paymentId))
        askStatus();
    });
    const stopWatching = onForeground(askStatus);
    return () => {
      isAwaited = false;
      clearTimeout(nextCheck);
      stopListening();
      stopWatching();
    };
  }, [paymentId]);

  useEffect(() => {
    const announce = () => userId !== undefined && SocketClient.announce(userId);
    announce();
    return onForeground(announce);
  }, [userId]);
}
