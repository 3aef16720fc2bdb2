import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { FormButton } from '@/components/ui';
import { size } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { onForeground } from '@/platform/foreground';
import { askYesOrNo } from '@/services/alerts';
import { holdScreen } from '@/services/hold';
import { BlockHeading, BlockText, ButtonBar } from './Block';
import { confirmPayment, giveUpPayment, type Payment } from './payOnPage';

const CERTAIN =
  'If it did go through, you would pay twice. Please look in your orders and at your bank first. Are you certain that you have not paid?';

/**
 * Stands in a basket in the place of its way to pay while nobody knows whether its last payment went through. It asks
 * when it shows, when the user is back in the app, and when told to. The user can end it, as the server may never know.
 */
export function PaymentNotice({ payment, reload }: { payment: Payment; reload: () => void }) {
  const isFocused = useIsFocused();
  const whileOnTop = useWhileOnTop();

  const ask = () => void holdScreen(confirmPayment(payment)).then(whileOnTop(reload));
  const giveUp = () =>
    askYesOrNo('Warning', CERTAIN, () => {
      giveUpPayment(payment);
      reload();
    });
  const onReturn = useEffectEvent(ask);
  useEffect(() => {
    if (!isFocused) return;
    onReturn();
    return onForeground(() => onReturn());
  }, [isFocused]);

  return (
    <ButtonBar>
      <BlockHeading align="center">Your payment is being confirmed</BlockHeading>
      <BlockText align="center" mb={size(10, 16)}>
        Please do not pay again until you know whether it went through.
      </BlockText>
      <FormButton click={ask}>CHECK AGAIN</FormButton>
      <FormButton outlined mt={size(10, 16)} click={giveUp}>
        I HAVE NOT PAID
      </FormButton>
    </ButtonBar>
  );
}
