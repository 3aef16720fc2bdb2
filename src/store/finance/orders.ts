import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ElementOf } from '@/services/envelope';
import { change, load } from '../operation';
import type { FinanceOrderRecord, FinanceOrderRow, OrderStatus, OrderTotalInfo, OrderTotalUpdate } from './types';

type OneOrder = { order_id: Id };

export const financeOrderListingActionWatcher = load<
  { page: number; status: OrderStatus },
  { orders?: FinanceOrderRow[]; total?: number }
>()({
  stem: 'FINANCE_ORDER_LISTING',
  path: API_URL.FINANCE_ORDER_LIST,
});
export const {
  watcher: financeOrderListingWatcher,
  success: financeOrderListingSuccess,
  error: financeOrderListingError,
} = financeOrderListingActionWatcher;

export const financeOrderFetchActionWatcher = load<OneOrder, ElementOf<FinanceOrderRecord>>()({
  stem: 'FINANCE_ORDER_FETCH',
  path: API_URL.FINANCE_ORDER_FETCH,
});
export const {
  watcher: financeOrderFetchWatcher,
  success: financeOrderFetchSuccess,
  error: financeOrderFetchError,
} = financeOrderFetchActionWatcher;

export const financeOrderConfirmActionWatcher = change<OneOrder & { confirmation_code: string }>()({
  stem: 'FINANCE_ORDER_CONFIRM',
  path: API_URL.FINANCE_ORDER_CONFIRM,
});
export const {
  watcher: financeOrderConfirmWatcher,
  success: financeOrderConfirmSuccess,
  error: financeOrderConfirmError,
} = financeOrderConfirmActionWatcher;

export const financeOrderCancelActionWatcher = change<OneOrder>()({
  stem: 'FINANCE_ORDER_CANCEL',
  path: API_URL.FINANCE_ORDER_CANCEL,
});
export const {
  watcher: financeOrderCancelWatcher,
  success: financeOrderCancelSuccess,
  error: financeOrderCancelError,
} = financeOrderCancelActionWatcher;

export const financeOrderGetTotalInfoActionWatcher = load<OneOrder, OrderTotalInfo>()({
  stem: 'FINANCE_ORDER_GET_TOTAL_INFO',
  path: API_URL.FINANCE_ORDER_GET_TOTAL_INFO,
});
export const {
  watcher: financeOrderGetTotalInfoWatcher,
  success: financeOrderGetTotalInfoSuccess,
  error: financeOrderGetTotalInfoError,
} = financeOrderGetTotalInfoActionWatcher;

export const financeOrderUpdateTotalActionWatcher = change<OrderTotalUpdate>()({
  stem: 'FINANCE_ORDER_UPDATE_TOTAL',
  path: API_URL.FINANCE_ORDER_UPDATE_TOTAL,
});
export const {
  watcher: financeOrderUpdateTotalWatcher,
  success: financeOrderUpdateTotalSuccess,
  error: financeOrderUpdateTotalError,
} = financeOrderUpdateTotalActionWatcher;
