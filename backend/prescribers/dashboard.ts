import { API_URL } from '@/constants/endpoints';
import type { Empty } from '@/services/envelope';
import type { PrescriptionDashboardData } from '@/store/prescribers/types';
import { type Area, endpoint, nothing, ok } from '../area';
import { networkOf } from './network';

export const dashboard: Area = {
  endpoints: [
    endpoint<Empty, PrescriptionDashboardData>({
      path: API_URL.PRESCRIPTION_DASHBOARD_DATA,
      body: nothing,
      answer({ account: { user }, backend }) {
        const counts = {
          connectRequestsCount: networkOf(backend).connections.filter(
            (it) => it.prescriberUserId === user.usr_id && it.status === 'pending',
          ).length,
        };
        return ok({ ...counts, totalPrescriptionBadgeCount: Object.values(counts).reduce((sum, it) => sum + it) });
      },
    }),
  ],
};
