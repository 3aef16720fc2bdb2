import { useState } from 'react';
import {
  AddressBlocks,
  agrees,
  AmountRow,
  askForAddressIfMissing,
  Block,
  BlockPage,
  ButtonBar,
  CardSheet,
  choicesOf,
  DeliveryOptions,
  type OnPlaced,
  shippingOf,
  TermsTick,
  usePickedOptions,
  usePlaceOrder,
  useSavedCards,
  useTerms,
} from '@/components/checkout';
import { FormButton, Screen } from '@/components/ui';
import { type Id, isOn, twoDecimals } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, unseen } from '@/store';
import type { AddressType, UserAddressRecord } from '@/store/checkout/addressTypes';
import type { ZingCardRecord } from '@/store/checkout/checkoutTypes';
import { needsTerms, type PreparedCheckout, requestOf } from './paymentRules';

export type PrescriptionCheckoutRouteParams = PreparedCheckout & {
  zingCards: ZingCardRecord[];
  selectedZingCard: ZingCardRecord | null;
  termsLink?: string | null;
  privacyLink?: string | null;
  allowCustoms: boolean;
  billingAddressObj?: UserAddressRecord | null;
  shippingAddressObj?: UserAddressRecord | null;
  onGoBack: OnPlaced;
  // The basket does not reload after this screen, so it is told what changes here.
  onAddressPicked?: (type: AddressType, address: UserAddressRecord) => void;
  onCardChosen?: (cardId: Id) => void;
  onCardRemoved?: (card: ZingCardRecord) => void;
};

const askStatus = Actions.prescriptionOrderCheckPaymentStatusWatcher;

/** Completes a checkout that needs a delivery. The basket gives it everything, and opens the payment page. */
export function PrescriptionCheckout() {
  const checkout = useParams(Routes.PRESCRIPTION_CHECKOUT);
  const { checkoutCartVendors: vendors, cartTotalWithoutShipping: products, allowCustoms } = checkout;
  const [picked, pick] = usePickedOptions(askStatus);
  const [addresses, setAddresses] = useState({
    billing: checkout.billingAddressObj,
    shipping: checkout.shippingAddressObj,
  });
  const terms = useTerms();
  const [isChoosingCard, setChoosingCard] = useState(false);
  const cards = useSavedCards({
    cards: checkout.zingCards,
    chosenId: checkout.selectedZingCard?.usla_id,
    onChosen: checkout.onCardChosen,
    onRemoved: checkout.onCardRemoved,
  });
  const placeOrder = usePlaceOrder(Actions.prescriptionCheckoutWatcher, {
    askStatus,
    sellers: vendors,
    onPlaced: handBack,
    onPaidBefore: goBack,
    onFailed: askForAddressIfMissing,
  });

  const hasTerms = needsTerms(checkout, allowCustoms);
  const shipping = choicesOf(vendors, picked);
  const delivery = shippingOf(shipping);
  const total = products + delivery;

  function handBack(...order: Parameters<OnPlaced>) {
    goBack();
    return checkout.onGoBack(...order);
  }

  function takeAddress(type: AddressType, address: UserAddressRecord) {
    setAddresses((old) => ({ ...old, [type]: address }));
    checkout.onAddressPicked?.(type, address);
  }

  /** The order gets those that the server holds, whatever the picker was answered. */
  const loadAddresses = () =>
    dispatch(
      unseen(
        Actions.addressFetchWatcher({}, ({ data }) => {
          if (isOn(data?.billing_address_exists) && data.billing) takeAddress('billing', data.billing);
          if (isOn(data?.shipping_address_exists) && data.shipping) takeAddress('shipping', data.shipping);
        }),
      ),
    );

  function pay() {
    if (!hasTerms || agrees(terms, { banner: 'Validation' })) setChoosingCard(true);
  }

  const performCheckout = (withAddCard: boolean) =>
    placeOrder(requestOf(checkout, { allowCustoms, shipping, card: cards.chosen, withAddCard }));

  const payButton = (
    <ButtonBar>
      <FormButton click={pay}>PAY</FormButton>
    </ButtonBar>
  );

  return (
    <Screen scrolls load={loadAddresses} footer={payButton}>
      <BlockPage>
        <DeliveryOptions vendors={vendors} choices={shipping} onPick={pick} />
        <AddressBlocks {...addresses} onPicked={takeAddress} />
        <Block>
          <AmountRow label="Product Total" amount={twoDecimals(products)} />
          {delivery > 0 && <AmountRow label="Shipping" amount={twoDecimals(delivery)} />}
          <AmountRow isTotal label="Basket Total" amount={twoDecimals(total)} />
          {hasTerms && <TermsTick form={terms} termsLink={checkout.termsLink} privacyLink={checkout.privacyLink} />}
        </Block>
      </BlockPage>
      <CardSheet
        visible={isChoosingCard}
        list={cards}
        total={total}
        onPay={performCheckout}
        onClose={() => setChoosingCard(false)}
      />
    </Screen>
  );
}
