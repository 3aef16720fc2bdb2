import { useState } from 'react';
import { RetailOrders, useRetailOrders } from '@/components/checkout';
import { Screen, Tabs } from '@/components/ui';
import { PharmacyOrders, usePharmacyOrders } from './PharmacyOrders';

const TABS = [
  { id: 'retail', title: 'Retail Orders' },
  { id: 'pharmacy', title: 'Pharmacy Orders' },
] as const;

/** The orders hub. Each tab pages by itself. */
export function ProfilePrescriptionOrders() {
  const lists = { retail: useRetailOrders(), pharmacy: usePharmacyOrders() };
  const [tab, setTab] = useState<keyof typeof lists>('retail');

  function show(chosen: typeof tab) {
    setTab(chosen);
    lists[chosen].reload();
  }

  return (
    <Screen load={lists[tab].reload} showsLoader={false}>
      <Tabs tabs={TABS} chosen={tab} onChoose={show} />
      {tab === 'retail' ? (
        <RetailOrders list={lists.retail} />
      ) : (
        <PharmacyOrders list={lists.pharmacy} emptyText="No order available!" />
      )}
    </Screen>
  );
}
