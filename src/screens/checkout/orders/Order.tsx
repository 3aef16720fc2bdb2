import { useState } from 'react';
import { OrderRow, SupportNotice } from '@/components/checkout';
import { MilestoneNotificationsModal, PagedList, Screen } from '@/components/ui';
import { size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { listOf } from '@/services/envelope';
import { Actions, dispatch, usePagedList } from '@/store';

export function Order() {
  const [congratulates, setCongratulates] = useState(false);
  const list = usePagedList({
    request: Actions.orderListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (order) => order.ord_id,
  });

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
      <PagedList
        list={list}
        renderRow={(order) => (
          <OrderRow
            order={order}
            total={order.ord_total_amount}
            onPress={() => openRoute(Routes.ORDER_DETAIL, { elementId: order.ord_id })}
          />
        )}
        emptyText="No order available!"
        endSpace={size(14, 32)}
      />
      <MilestoneNotificationsModal title="Congratulations" visible={congratulates} onClose={closeMilestones} />
    </Screen>
  );
}
