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
  chosenCardId,
  DeliveryOptions,
  TermsTick,
  usePickedOptions,
  usePlaceOrder,
  useSavedCards,
  useTerms,
} from '@/components/checkout';
import { FormButton, Screen } from '@/components/ui';
import { isOn, twoDecimals } from '@/constants';
import { useParams, useWhileOnTop } from '@/navigation/hooks';
import { closeTo, goBack } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { type Failure, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import type { CheckoutDataRecord } from '@/store/checkout/checkoutTypes';
import { checkoutTotals } from './checkoutTotals';

const askStatus = Actions.orderCheckPaymentStatusWatcher;

function leaveAfter(failure: Failure) {
  if (failure.data?.invalid_cart || failure.data?.cart_with_exceed_quantity_item) closeTo(Routes.CART);
  else if (!askForAddressIfMissing(failure)) goBack();
}

export function Checkout() {
  const { itemType = '', selectedItems = [] } = useParams(Routes.CHECKOUT);
  const [data, setData] = useState<CheckoutDataRecord>();
  const [picked, pick] = usePickedOptions(askStatus);
  const terms = useTerms();
  const [showAllCards, setShowAllCards] = useState(false);
  const cards = useSavedCards({ chosenId: chosenCardId(askStatus) });
  const whileOnTop = useWhileOnTop();
  const vendors = data?.vendor_data ?? [];
  const placeOrder = usePlaceOrder(Actions.performCheckoutWatcher, {
    askStatus,
    sellers: vendors,
    onPlaced: (paymentUrl, orderId, withAddCard) => closeTo(Routes.CART, { paymentUrl, orderId, withAddCard }),
    onPaidBefore: () => closeTo(Routes.CART),
  });

  const query = { 'item-type': itemType, 'vendor-ids': selectedItems };
  const selectedShippingData = choicesOf(vendors, picked);
  // What is kept may be for other sellers.
  const isPicked = vendors.some(({ vnd_id }) => picked[vnd_id]);
  const totals = data && checkoutTotals(data, isPicked ? selectedShippingData : undefined);

  function take(loaded: CheckoutDataRecord) {
    setData(loaded);
    cards.replace(loaded.zing_cards);
  }

  function getCheckoutData() {
    if (!itemType) return;
    const giveUp = (failure: Failure) => wasAbandoned(failure) || whileOnTop(() => leaveAfter(failure))();
    dispatch(Actions.checkoutFetchWatcher(query, (reply) => take(reply.data), giveUp));
  }

  function performCheckout(withAddCard: boolean) {
    setShowAllCards(false);
    placeOrder({
      'request-from': 'app',
      order_note: data?.order_note,
      'selected-shipping-options': selectedShippingData,
      'zing-payment-linked-account-id': cards.chosen?.usla_id ?? 0,
      ...query,
      ...(withAddCard && { 'initiate-card-registration': 1 }),
    });
  }

  function pay() {
    if (isOn(data?.allow_customs) && !agrees(terms, { banner: 'Validation' })) return;
    if (data?.payment_provider === 'zing' && itemType === 'normal') setShowAllCards(true);
    else performCheckout(false);
  }

  const payButton = (
    <ButtonBar>
      <FormButton click={pay}>PAY</FormButton>
    </ButtonBar>
  );

  return (
    <Screen scrolls load={getCheckoutData} footer={data && payButton}>
      {data && totals && (
        <BlockPage>
          <DeliveryOptions vendors={vendors} choices={selectedShippingData} onPick={pick} />
          <AddressBlocks billing={data.billing} shipping={data.shipping} />
          <Block>
            <Totals {...totals} />
            {isOn(data.allow_customs) && (
              <TermsTick form={terms} termsLink={data.terms_link} privacyLink={data.privacy_link} />
            )}
          </Block>
        </BlockPage>
      )}
      <CardSheet
        visible={showAllCards}
        list={cards}
        total={totals?.total ?? 0}
        onPay={performCheckout}
        onClose={() => setShowAllCards(false)}
      />
    </Screen>
  );
}

const Totals = ({ products, vat, shipping, discount, total }: ReturnType<typeof checkoutTotals>) => (
  <>
    <AmountRow label="Product Total" amount={twoDecimals(products)} />
    <AmountRow label="VAT" amount={twoDecimals(vat)} />
    {shipping !== 0 && <AmountRow label="Shipping" amount={twoDecimals(shipping)} />}
    {discount !== 0 && <AmountRow label="Discount" amount={twoDecimals(discount)} />}
    <AmountRow isTotal label="Basket Total" amount={twoDecimals(total)} />
  </>
);
