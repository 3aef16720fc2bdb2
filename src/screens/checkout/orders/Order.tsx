import { useState } from 'react';
import { RetailOrders, SupportNotice, useRetailOrders } from '@/components/checkout';
import { MilestoneNotificationsModal } from '@/components/accounts/MilestoneNotificationsModal';
import { Screen } from '@/components/ui';
import { listOf } from '@/services/envelope';
import { Actions, dispatch } from '@/store';

export function Order() {
  const [congratulates, setCongratulates] = useState(false);
  const list = useRetailOrders();

  function load() {
    list.reload();
    dispatch(
      Actions.listNotificationsWatcher({ limit: -1, type: 'shop-purchase', onlyUnread: 1 }, ({ data }) => {
        if (listOf(data).elements.length > 0) setCongratulates(true);
      }),
    );
  }

  function closeMilestones() {
    setCongratulates(false);
    dispatch(Actions.clearMilestoneNotificationsSuccess({}));
  }

  return (
    <Screen load={load} showsLoader={false}>
      <SupportNotice text="If there is an issue with your order, please contact the seller direct. Sellers details can be found on the download invoice button. Failing that contact nuvela for assistance." />
      <RetailOrders list={list} />
      <MilestoneNotificationsModal title="Congratulations" visible={congratulates} onClose={closeMilestones} />
    </Screen>
  );
}
