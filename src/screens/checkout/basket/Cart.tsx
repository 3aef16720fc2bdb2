import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeading, BlockPage, BlockText, ButtonBar, PaymentNotice, usePayment } from '@/components/checkout';
import { EmptyText, FormButton, InputText, LoadFailed, Screen, ScrollArea } from '@/components/ui';
import { Color, type Id, joined, sameId, showMessage, size, twoDecimals } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { RefreshControl } from '@/platform/Refresh';
import { askYesOrNo } from '@/services/alerts';
import { holdScreen } from '@/services/hold';
import { Actions, useMoney, useSave } from '@/store';
import { basketTotal, hasTooMany, isTicked, saveRequestOf } from './basketRules';
import { SellerBlock } from './SellerBlock';
import { useBasket } from './useBasket';

const EMPTY = 'No product available in basket!';
const TOO_MANY =
  'You have one or more products whose quantity are more than what is available, please reduce quantity / remove product from the basket in order to proceed!';

export function Cart() {
  const { paymentUrl, orderId, withAddCard } = useParams(Routes.CART);
  const money = useMoney();
  const basket = useBasket();
  const payment = usePayment({
    askStatus: Actions.orderCheckPaymentStatusWatcher,
    onPaid: (paidId) => openRoute(Routes.PRODUCT, { orderId: paidId }),
    reload: basket.reloadQuietly,
  });
  const { cartList, selectedItems, notes, status } = basket;
  const isKnown = cartList.length > 0 || status === 'settled';
  // The payment stays in the parameters, so this alone keeps its page from opening again.
  const handledOrderId = useRef<Id>(undefined);
  const updateCart = useSave(Actions.updateCartWatcher);
  const removeItem = useSave(Actions.removeCartWatcher);

  function load() {
    basket.reload();
    if (!orderId || sameId(orderId, handledOrderId.current)) return void payment.visit();
    handledOrderId.current = orderId;
    const paidMessage = withAddCard ? 'Your card has been added and payment was completed successfully!' : undefined;
    void holdScreen(
      payment.pay({ url: paymentUrl, orderId, paidMessage }).then((isPaid) => isPaid && basket.dropTicked()),
    );
  }

  const remove = (elementId: Id) =>
    askYesOrNo('Basket', 'Are you sure you want to delete this item?', () => removeItem({ elementId }, basket.reload));

  function save(onSaved?: () => void) {
    if (hasTooMany(cartList)) return showMessage('error', 'Warning', TOO_MANY);
    if (cartList.length === 0) return showMessage('warn', 'Warning', EMPTY);
    const finish = () => {
      basket.noteSaved();
      onSaved?.();
    };
    updateCart(saveRequestOf(cartList, selectedItems, notes), finish);
  }

  function checkOut() {
    if (selectedItems.length > 0) save(() => openRoute(Routes.CHECKOUT, { itemType: 'normal', selectedItems }));
  }

  const buttons = (
    <ButtonBar>
      <View style={styles.buttons}>
        <FormButton outlined click={() => save()} labelStyle={styles.buttonText} style={styles.button}>
          UPDATE BASKET
        </FormButton>
        {basket.allowNormalCheckout && (
          <FormButton click={checkOut} labelStyle={styles.buttonText} style={styles.button}>
            CHECKOUT
          </FormButton>
        )}
      </View>
    </ButtonBar>
  );

  return (
    <Screen load={load} footer={payment.isUnknown ? <PaymentNotice payment={payment} /> : buttons}>
      <View style={styles.summary}>
        <BlockText align="center" color={Color.GREY} fontSize={size(12, 19)}>
          Disclaimer : Purchases from separate sellers incurs separate shipping costs.
        </BlockText>
        <BlockHeading align="center" aria-live="polite" color={Color.PRIMARY_SHOP}>
          {joined(
            ' : ',
            'TOTAL (EXCLUDING DELIVERY)',
            isKnown && money(twoDecimals(basketTotal(cartList, selectedItems))),
          )}
        </BlockHeading>
      </View>
      <ScrollArea refreshControl={<RefreshControl refreshing={status === 'refreshing'} onRefresh={basket.reload} />}>
        <BlockPage>
          {cartList.map((seller) => (
            <SellerBlock
              key={seller.vendor.vendor_id}
              seller={seller}
              isTicked={isTicked(seller, selectedItems)}
              onToggle={() => basket.toggle(seller)}
              onChange={(change) => basket.change(seller, change)}
              onRemove={remove}
            />
          ))}
          {cartList.length === 0 && status === 'settled' && <EmptyText text={EMPTY} />}
          {cartList.length === 0 && status === 'failed' && <LoadFailed onRetry={basket.reload} />}
          {cartList.length > 0 && (
            <InputText
              multiline
              noReturnKey
              aria-label="Additional Note"
              placeholder="Additional Note"
              height={size(90, 130)}
              fontSize={size(14, 24)}
              value={notes}
              onChangeText={basket.setNotes}
            />
          )}
        </BlockPage>
      </ScrollArea>
    </Screen>
  );
}

const styles = StyleSheet.create({
  summary: { gap: size(6, 10), padding: size(12, 22), backgroundColor: Color.MODAL_BACK_COLOR },
  buttons: { flexDirection: 'row', gap: size(10, 20) },
  button: { flex: 1 },
  buttonText: { fontFamily: 'ProductSans-Bold', fontSize: size(14, 24) },
});
