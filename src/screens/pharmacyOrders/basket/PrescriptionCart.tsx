import { ActivityIndicator } from 'react-native';
import { BlockHeading, BlockPage, ButtonBar, PaymentNotice, RedNote, ShopMessages } from '@/components/checkout';
import { DetailsSheet, useRequestDetails } from '@/components/prescriptions';
import { EmptyText, FormButton, LoadFailed, Screen, ScrollArea } from '@/components/ui';
import { Color, isOn, sameId, showMessage, size, twoDecimals } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { RefreshControl } from '@/platform/Refresh';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { Actions, useMoney, useSave } from '@/store';
import type { PrescriptionCartEntry as Entry, PrescriptionCartSubItem as Part } from '@/store/pharmacyOrders/types';
import { combinedCheckout, individualCheckout, selectionOf, sellersOf, toggled, totalOf } from '../paymentRules';
import { CheckoutSheet } from './CheckoutSheet';
import { PartRow } from './PartRow';
import { PrescriptionCard } from './PrescriptionCard';
import { useBasketCheckout } from './useBasketCheckout';
import { markStatusListStale, usePrescriptionBasket } from './usePrescriptionBasket';
import { INFORMATION, ItemsSheet } from './windows';

const FEE_FIRST = 'Pay Prescriber before pharmacy payment is accepted!';
const DISCLAIMER =
  'Disclaimer : Please review your prescription carefully. Non-Prescription items can be included into a prescription, saving on multiple orders.';

export function PrescriptionCart() {
  const money = useMoney(' ');
  const basket = usePrescriptionBasket();
  const checkout = useBasketCheckout(basket);
  const { payment } = checkout;
  const information = useRequestDetails();
  const items = useRequestDetails();
  const archive = useSave(Actions.prescriptionRequestsArchiveWatcher);

  const { cart, status } = basket;
  const sellers = sellersOf(cart);
  const selectedCartItems = selectionOf(cart.elements);

  function load() {
    basket.onFocus();
    void payment.visit();
  }

  function view({ id, pdf_url }: Entry) {
    if (!pdf_url) return information.open({ elementId: id });
    basket.keepOnReturn();
    openRoute(Routes.PDF_VIEWER, { pdf: pdf_url });
  }

  const initiateArchiveProcess = ({ id }: Entry) =>
    askYesOrNo('Warning', 'Are you sure you want archive this prescription request?', () =>
      archive({ elementId: id }, () => {
        markStatusListStale();
        basket.refreshList();
      }),
    );

  function toggle(entry: Entry, part: Part) {
    const elements = toggled(cart.elements, entry, part);
    if (elements) basket.patch({ elements });
    else showMessage('error', 'ERROR', FEE_FIRST);
  }

  function performPrescriptionCheckoutIndividual(part: Part) {
    if (isOn(part.allow_payment)) checkout.start(individualCheckout(part));
    else showAlert('Warning', FEE_FIRST);
  }

  const performPrescriptionCheckoutCombined = () => checkout.start(combinedCheckout(selectedCartItems, sellers));

  const checkoutBar = selectedCartItems.length > 0 && (
    <ButtonBar>
      <BlockHeading align="center" aria-live="polite" mb={size(10, 16)}>
        {`Basket Total: ${money(twoDecimals(totalOf(selectedCartItems)))}`}
      </BlockHeading>
      <FormButton click={performPrescriptionCheckoutCombined}>Checkout</FormButton>
    </ButtonBar>
  );

  return (
    <Screen load={load} footer={payment.isUnknown ? <PaymentNotice payment={payment} /> : checkoutBar}>
      <ScrollArea
        refreshControl={<RefreshControl refreshing={status === 'refreshing'} onRefresh={basket.refreshList} />}
        onEndReached={basket.loadMore}
      >
        <BlockPage>
          <ShopMessages />
          <RedNote align="center">{DISCLAIMER}</RedNote>
          {cart.elements.map((entry) => (
            <PrescriptionCard
              key={entry.id}
              entry={entry}
              logo={sellers.find((seller) => sameId(seller.vnd_id, entry.vendor_id))?.image_url}
              onView={() => view(entry)}
              onArchive={() => initiateArchiveProcess(entry)}
            >
              {entry.sub_items.map((part, place) => (
                <PartRow
                  key={place}
                  part={part}
                  showsPayButton={selectedCartItems.length === 0 && !payment.isUnknown}
                  onPay={() => performPrescriptionCheckoutIndividual(part)}
                  onToggle={() => toggle(entry, part)}
                  onSeeItems={() => items.open({ elementId: entry.id })}
                />
              ))}
            </PrescriptionCard>
          ))}
          {cart.elements.length === 0 && status === 'settled' && (
            <EmptyText text="No prescriptions available in basket!" />
          )}
          {status === 'failed' && <LoadFailed onRetry={basket.refreshList} />}
          {status === 'loadingMore' && <ActivityIndicator color={Color.PRIMARY_SHOP} />}
        </BlockPage>
      </ScrollArea>
      <DetailsSheet {...information.sheet} layout={INFORMATION} />
      <ItemsSheet {...items.sheet} />
      <CheckoutSheet
        checkout={checkout.prepared}
        basket={basket}
        terms={checkout.terms}
        onPay={checkout.performCheckout}
        onClose={checkout.close}
      />
    </Screen>
  );
}
