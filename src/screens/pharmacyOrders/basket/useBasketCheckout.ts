import { useState } from 'react';
import { askForAddressIfMissing, type OnPlaced, usePayment, usePlaceOrder, useTerms } from '@/components/checkout';
import { GENERAL_CONSTANTS, isOn } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions } from '@/store';
import { isInBasket, type PreparedCheckout, requestOf } from '../paymentRules';
import { markStatusListStale, type PrescriptionBasket } from './usePrescriptionBasket';

/** In ms. The payment page waits until the card sheet, and the checkout screen, have slid away. */
const AFTER_SHEET = GENERAL_CONSTANTS.DROPDOWN_TIMING + 500;
const AFTER_SCREEN = AFTER_SHEET + 1000;

const CARD_ADDED = 'New card has been added and your payment was completed successfully!';

/** Takes a prepared checkout through the card sheet or the checkout screen, and on to the payment page. */
export function useBasketCheckout(basket: PrescriptionBasket) {
  const { cart, cards } = basket;
  const allowCustoms = isOn(cart.allow_customs);
  const payment = usePayment({
    askStatus: Actions.prescriptionOrderCheckPaymentStatusWatcher,
    onPaid: markStatusListStale,
    reload: basket.refreshQuietly,
  });
  /** The one in the card sheet, which is open while there is one. */
  const [prepared, setPrepared] = useState<PreparedCheckout>();
  // Another device may have paid it.
  if (prepared && !isInBasket(prepared, cart.elements)) setPrepared(undefined);
  const terms = useTerms();

  const payAfter =
    (pause: number, redirectToOrder: boolean): OnPlaced =>
    async (url, orderId, withAddCard) => {
      basket.clearTicks();
      setPrepared(undefined);
      const isPaid = await payment.pay({ url, pause, orderId, paidMessage: withAddCard ? CARD_ADDED : undefined });
      if (isPaid && redirectToOrder) openRoute(Routes.PRESCRIPTION_ORDER);
    };

  const placeOrder = usePlaceOrder(Actions.prescriptionCheckoutWatcher, {
    askStatus: Actions.prescriptionOrderCheckPaymentStatusWatcher,
    onPlaced: payAfter(AFTER_SHEET, !!prepared?.redirectToOrder),
    onPaidBefore() {
      setPrepared(undefined);
      payment.check();
    },
    onFailed: askForAddressIfMissing,
  });

  function redirectToPrescriptionCheckoutIfNeeded(checkout: PreparedCheckout) {
    if (checkout.checkoutCartVendors.length === 0) {
      terms.set({ isTicked: false });
      terms.clearErrors();
      return setPrepared(checkout);
    }
    basket.keepOnReturn();
    openRoute(Routes.PRESCRIPTION_CHECKOUT, {
      ...checkout,
      zingCards: cards.cards,
      selectedZingCard: cards.chosen ?? null,
      termsLink: cart.terms_link,
      privacyLink: cart.privacy_link,
      allowCustoms,
      billingAddressObj: cart.billing,
      shippingAddressObj: cart.shipping,
      onGoBack: payAfter(AFTER_SCREEN, checkout.redirectToOrder),
      onAddressPicked: (type, address) => basket.patch({ [type]: address }),
      onCardChosen: cards.choose,
      onCardRemoved: cards.drop,
    });
  }

  return {
    payment,
    terms,
    prepared,
    start: redirectToPrescriptionCheckoutIfNeeded,
    close: () => setPrepared(undefined),
    performCheckout(withAddCard: boolean) {
      if (prepared) placeOrder(requestOf(prepared, { allowCustoms, shipping: [], card: cards.chosen, withAddCard }));
    },
  };
}
