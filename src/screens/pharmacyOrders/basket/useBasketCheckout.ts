import { useEffect, useEffectEvent, useState } from 'react';
import { askForAddressIfMissing, payOnPage, usePlaceOrder } from '@/components/checkout';
import { GENERAL_CONSTANTS, type Id } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions } from '@/store';
import { isSet, type PreparedCheckout, requestOf } from '../paymentRules';
import { markStatusListStale, type PrescriptionBasket } from './usePrescriptionBasket';

/** In ms. The payment page waits until the card sheet, and the checkout screen, have slid away. */
const AFTER_SHEET = GENERAL_CONSTANTS.DROPDOWN_TIMING + 500;
const AFTER_SCREEN = AFTER_SHEET + 1000;

const CARD_ADDED = 'New card has been added and your payment was completed successfully!';

type Payment = { url: string; orderId: Id; withAddCard: boolean; redirectToOrder: boolean; wait: number };

/** Takes a prepared checkout through the card sheet or the checkout screen, and on to the payment page. */
export function useBasketCheckout(basket: PrescriptionBasket) {
  const { cart, cards } = basket;
  const allowCustoms = isSet(cart.allow_customs);
  /** The one in the card sheet, which is open while there is one. */
  const [prepared, setPrepared] = useState<PreparedCheckout>();
  /** An order whose page is about to open, or is open. */
  const [payment, setPayment] = useState<Payment>();
  const whileOnTop = useWhileOnTop();

  function awaitPage(placed: Payment) {
    basket.clearTicks();
    setPrepared(undefined);
    setPayment(placed);
  }

  const placeOrder = usePlaceOrder(
    Actions.prescriptionCheckoutWatcher,
    (url, orderId, withAddCard) =>
      awaitPage({ url, orderId, withAddCard, redirectToOrder: !!prepared?.redirectToOrder, wait: AFTER_SHEET }),
    askForAddressIfMissing,
  );

  const openPage = useEffectEvent(({ url, orderId, withAddCard, redirectToOrder }: Payment) => {
    void payOnPage({
      url,
      orderId,
      askStatus: Actions.prescriptionOrderCheckPaymentStatusWatcher,
      paidMessage: withAddCard ? CARD_ADDED : undefined,
      onPaid() {
        markStatusListStale();
        basket.reloadOnReturn();
        whileOnTop(redirectToOrder ? () => openRoute(Routes.PRESCRIPTION_ORDER) : basket.refreshList)();
      },
    }).finally(() => setPayment(undefined));
  });
  useEffect(() => {
    if (!payment) return;
    const timer = setTimeout(() => openPage(payment), payment.wait);
    return () => clearTimeout(timer);
  }, [payment]);

  function redirectToPrescriptionCheckoutIfNeeded(checkout: PreparedCheckout) {
    if (payment) return;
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
      onGoBack: (url, orderId, withAddCard) =>
        awaitPage({ url, orderId, withAddCard, redirectToOrder: checkout.redirectToOrder, wait: AFTER_SCREEN }),
      onAddressPicked: (type, address) => basket.patch({ [type]: address }),
      onCardRemoved: cards.drop,
    });
  }

  return {
    prepared,
    isPaying: !!payment,
    start: redirectToPrescriptionCheckoutIfNeeded,
    close: () => setPrepared(undefined),
    performCheckout(withAddCard: boolean) {
      if (prepared) placeOrder(requestOf(prepared, { allowCustoms, shipping: [], card: cards.chosen, withAddCard }));
    },
  };
}
