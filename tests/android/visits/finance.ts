import type { Visits } from '../Visit';

export const visits: Visits = {
  Payl8rDashboard: { as: 'paylater0', shows: 'How does it work?' },
  Payl8rForm: { as: 'paylater1', shows: 'Contact us' },
  FinanceOrder: { params: { orderStatus: 'pre_booking' }, shows: 'NV-5014' },
  FinanceOrderDetail: { params: { order_id: 'NV-5014' }, shows: 'Change Order Amount' },
};
