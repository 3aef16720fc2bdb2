import { SupportNotice } from '@/components/checkout';
import { Screen } from '@/components/ui';
import { PharmacyOrders, usePharmacyOrders } from './PharmacyOrders';

export function PrescriptionOrder() {
  const list = usePharmacyOrders();
  return (
    <Screen load={list.reload} showsLoader={false}>
      <SupportNotice text="If there is any issue with your order, please contact the seller direct or Nuvela to resolve." />
      <PharmacyOrders list={list} emptyText="No prescription order available!" />
    </Screen>
  );
}
