/*
 * Answers the dashboard request with a single badge total. The total is the waitingRequests count
 * of the account, which is 3 for an account with records and 0 for one without.
 */
import { API_URL } from '@/constants/endpoints';
import type { Empty } from '@/services/envelope';
import type { PrescriptionDashboardData } from '@/store/prescribers/types';
import { type Area, endpoint, nothing, ok, perAccount } from './area';
import { hasRecords } from './seed';

export const prescribersOf = perAccount((account) => ({ waitingRequests: hasRecords(account) ? 3 : 0 }));

export const prescribers: Area = {
  endpoints: [
    endpoint<Empty, PrescriptionDashboardData>({
      path: API_URL.PRESCRIPTION_DASHBOARD_DATA,
      body: nothing,
      answer: ({ account }) => ok({ totalPrescriptionBadgeCount: prescribersOf(account).waitingRequests }),
    }),
  ],
};
