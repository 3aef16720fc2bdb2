import { useEffect, useEffectEvent } from 'react';
import { type Id, sameId } from '@/constants';
import { CHAT_MODE } from '@/constants/config';
import { onForeground } from '@/platform/foreground';
import { SocketClient, type SocketMessage } from '@/services/SocketClient';
import { Actions, dispatch, useUser } from '@/store';

/** Waits until the client has paid, or has failed to. It can tell of one payment more than once. */
export function usePaymentOutcome(paymentId: Id | undefined, onOutcome: (isPaid: boolean) => void) {
  const userId = useUser()?.usr_id;

  const askStatus = useEffectEvent(() => {
    if (paymentId === undefined) return;
    dispatch(
      Actions.yottaCheckDirectPaymentStatusWatcher({ elementId: paymentId }, ({ data }) => {
        const payment = data?.yotta_payout;
        if (payment && payment.yp_pay_status !== 'pending') onOutcome(payment.yp_pay_status === 'paid');
      }),
    );
  });

  // Any client of the event server can send a result, so a message is only a reason to ask.
  const hear = useEffectEvent(({ mode, type, direct_payment_id }: SocketMessage) => {
    if (mode === CHAT_MODE && type === 'yotta-direct-payment-webhook' && sameId(direct_payment_id, paymentId))
      askStatus();
  });
  useEffect(() => SocketClient.subscribe((message) => hear(message)), []);

  useEffect(() => {
    const announce = () => userId !== undefined && SocketClient.announce(userId);
    announce();
    return onForeground(() => {
      askStatus();
      announce();
    });
  }, [userId]);
}
