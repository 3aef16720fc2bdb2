import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { FormButton } from '@/components/ui';
import { size } from '@/constants';
import { onForeground } from '@/platform/foreground';
import { askYesOrNo } from '@/services/alerts';
import { BlockHeading, BlockText, ButtonBar } from './Block';
import type { BasketPayment } from './usePayment';

const CERTAIN =
  'If it did go through, you would pay twice. Please look in your orders and at your bank first. Are you certain that you have not paid?';

/**
 * Stands in a basket in the place of its way to pay while nobody knows whether its last payment went through. It asks
 * when the user is back in the app, and when told to. The user can end it, as the server may never know.
 */
export function PaymentNotice({ payment }: { payment: BasketPayment }) {
  const isFocused = useIsFocused();
  const onReturn = useEffectEvent(payment.check);
  useEffect(() => (isFocused ? onForeground(() => onReturn()) : undefined), [isFocused]);

  return (
    <ButtonBar>
      <BlockHeading align="center">Your payment is being confirmed</BlockHeading>
      <BlockText align="center" mb={size(10, 16)}>
        Please do not pay again until you know whether it went through.
      </BlockText>
      <FormButton click={payment.check}>CHECK AGAIN</FormButton>
      <FormButton outlined mt={size(10, 16)} click={() => askYesOrNo('Warning', CERTAIN, () => void payment.giveUp())}>
        I HAVE NOT PAID
      </FormButton>
    </ButtonBar>
  );
}
