import { OrderRow } from '@/components/checkout';
import { PagedList } from '@/components/ui';
import { size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';

export const usePharmacyOrders = () =>
  usePagedList({
    request: Actions.prescriptionOrderListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (order) => order.prs_ord_id,
  });

type Props = { list: ReturnType<typeof usePharmacyOrders>; emptyText: string };

export const PharmacyOrders = ({ list, emptyText }: Props) => (
  <PagedList
    list={list}
    renderRow={(order) => (
      <OrderRow
        order={order}
        total={order.prs_ord_total_amount}
        onPress={() => openRoute(Routes.PRESCRIPTION_ORDER_DETAIL, { elementId: order.prs_ord_id })}
      />
    )}
    emptyText={emptyText}
    endSpace={size(14, 32)}
  />
);
