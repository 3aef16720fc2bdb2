/*
 * The user's orders as a paged list, where a press on a row opens the order's details.
 */
import { PagedList } from '@/components/ui';
import { size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';
import { OrderRow } from './OrderRow';

/**
 * Kept apart from `RetailOrders`, so that the screen which calls it owns the list and can use it
 * for more than the rows.
 */
export const useRetailOrders = () =>
  usePagedList({
    request: Actions.orderListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (order) => order.ord_id,
  });

type Props = { list: ReturnType<typeof useRetailOrders> };

export const RetailOrders = ({ list }: Props) => (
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
);
