import { useState } from 'react';
import { askForAddressIfMissing, type OnPlaced, payOnPage, usePlaceOrder } from '@/components/checkout';
import { GENERAL_CONSTANTS, isOn } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions } from '@/store';
import { type PreparedCheckout, requestOf } from '../paymentRules';
import { markStatusListStale, type PrescriptionBasket } from './usePrescriptionBasket';

/** In ms. The payment page waits until the card sheet, and the checkout screen, have slid away. */
const AFTER_SHEET = GENERAL_CONSTANTS.DROPDOWN_TIMING + 500;
const AFTER_SCREEN = AFTER_SHEET + 1000;

const CARD_ADDED = 'New card has been added and your payment was completed successfully!';

/** Takes a prepared checkout through the card sheet or the checkout screen, and on to the payment page. */
export function useBasketCheckout(basket: PrescriptionBasket) {
  const { cart, cards } = basket;
  const allowCustoms = isOn(cart.allow_customs);
  const whileOnTop = useWhileOnTop();
  /** The one in the card sheet, which is open while there is one. */
  const [prepared, setPrepared] = useState<PreparedCheckout>();

  const payAfter =
    (pause: number, redirectToOrder: boolean): OnPlaced =>
    async (url, orderId, withAddCard) => {
      basket.clearTicks();
      setPrepared(undefined);
      await payOnPage({
        url,
        pause,
        orderId,
        askStatus: Actions.prescriptionOrderCheckPaymentStatusWatcher,
        paidMessage: withAddCard ? CARD_ADDED : undefined,
        onPaid() {
          markStatusListStale();
          if (redirectToOrder) openRoute(Routes.PRESCRIPTION_ORDER);
        },
      });
      whileOnTop(basket.refreshQuietly)();
    };

  const placeOrder = usePlaceOrder(
    Actions.prescriptionCheckoutWatcher,
    payAfter(AFTER_SHEET, !!prepared?.redirectToOrder),
    askForAddressIfMissing,
  );

  function redirectToPrescriptionCheckoutIfNeeded(checkout: PreparedCheckout) {
    if (checkout.checkoutCartVendors.length === 0) return setPrepared(checkout);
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
      onCardRemoved: cards.drop,
    });
  }

  return {
    prepared,
    start: redirectToPrescriptionCheckoutIfNeeded,
    close: () => setPrepared(undefined),
    performCheckout(withAddCard: boolean) {
      if (prepared) placeOrder(requestOf(prepared, { allowCustoms, shipping: [], card: cards.chosen, withAddCard }));
    },
  };
}
