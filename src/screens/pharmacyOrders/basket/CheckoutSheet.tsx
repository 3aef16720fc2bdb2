import { useState } from 'react';
import { agrees, SavedCards, TermsTick, TotalAmount, type useTerms } from '@/components/checkout';
import { FormButton, Sheet } from '@/components/ui';
import { isOn } from '@/constants';
import { needsTerms, type PreparedCheckout } from '../paymentRules';
import type { PrescriptionBasket } from './usePrescriptionBasket';

type Props = {
  /** The sheet is open while there is one. */
  checkout: PreparedCheckout | undefined;
  basket: PrescriptionBasket;
  terms: ReturnType<typeof useTerms>;
  onPay: (withAddCard: boolean) => void;
  onClose: () => void;
};

/** The basket's own card sheet, for a checkout without a delivery. */
export function CheckoutSheet({ checkout, basket: { cart, cards }, terms, onPay, onClose }: Props) {
  // The last checkout stays in sight while the sheet slides away.
  const [shown, setShown] = useState(checkout);
  if (checkout && checkout !== shown) setShown(checkout);

  if (!shown) return null;
  const hasTerms = needsTerms(shown, isOn(cart.allow_customs));
  const needsCard = shown.takeFee && cards.cards.length === 0;

  function pay(withAddCard: boolean) {
    if (!hasTerms || agrees(terms, { clears: 'soon' })) onPay(withAddCard);
  }

  return (
    <Sheet scrolls showsLoader title="Checkout" visible={!!checkout} onClose={onClose}>
      <TotalAmount amount={shown.cartTotalWithoutShipping} />
      {hasTerms && (
        <>
          <SavedCards list={cards} suffix="," onAddNew={() => pay(true)} />
          <TermsTick form={terms} termsLink={cart.terms_link} privacyLink={cart.privacy_link} />
        </>
      )}
      <FormButton click={() => pay(needsCard)}>{needsCard ? 'Add New Card' : 'Checkout'}</FormButton>
    </Sheet>
  );
}
