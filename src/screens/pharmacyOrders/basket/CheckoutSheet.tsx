import { useEffect, useState } from 'react';
import { RedNote, SavedCards, TermsTick, TICK_THE_TERMS, TotalAmount } from '@/components/checkout';
import { FormButton, Sheet } from '@/components/ui';
import { isOn } from '@/constants';
import { needsTerms, type PreparedCheckout } from '../paymentRules';
import type { PrescriptionBasket } from './usePrescriptionBasket';

const TERMS_ERROR_LASTS = 3000;

type Props = {
  /** The sheet is open while there is one. */
  checkout: PreparedCheckout | undefined;
  basket: PrescriptionBasket;
  onPay: (withAddCard: boolean) => void;
  onClose: () => void;
};

/** The basket's own card sheet, for a checkout without a delivery. */
export function CheckoutSheet({ checkout, basket: { cart, cards }, onPay, onClose }: Props) {
  // The last checkout stays in sight while the sheet slides away.
  const [shown, setShown] = useState(checkout);
  const [isTicked, setTicked] = useState(false);
  const [missedTerms, setMissedTerms] = useState(0);
  if (checkout && checkout !== shown) {
    setShown(checkout);
    setTicked(false);
    setMissedTerms(0);
  }

  useEffect(() => {
    if (!missedTerms) return;
    const timer = setTimeout(() => setMissedTerms(0), TERMS_ERROR_LASTS);
    return () => clearTimeout(timer);
  }, [missedTerms]);

  if (!shown) return null;
  const hasTerms = needsTerms(shown, isOn(cart.allow_customs));
  const needsCard = shown.takeFee && cards.cards.length === 0;

  function pay(withAddCard: boolean) {
    if (hasTerms && !isTicked) setMissedTerms(missedTerms + 1);
    else onPay(withAddCard);
  }

  return (
    <Sheet scrolls showsLoader title="Checkout" visible={!!checkout} onClose={onClose}>
      <TotalAmount amount={shown.cartTotalWithoutShipping} />
      {hasTerms && (
        <>
          <SavedCards list={cards} suffix="," onAddNew={() => pay(true)} />
          <TermsTick
            isTicked={isTicked}
            onToggle={() => setTicked(!isTicked)}
            termsLink={cart.terms_link}
            privacyLink={cart.privacy_link}
          />
          {missedTerms > 0 && <RedNote role="alert">{TICK_THE_TERMS}</RedNote>}
        </>
      )}
      <FormButton click={() => pay(needsCard)}>{needsCard ? 'Add New Card' : 'Checkout'}</FormButton>
    </Sheet>
  );
}
