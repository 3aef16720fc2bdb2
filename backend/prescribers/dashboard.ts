/*
 * Answers the dashboard request with four counts of things waiting for the user, and with their
 * sum as the badge total. The counts are worked out afresh from the network and the prescription
 * records on each request.
 */
import { API_URL } from '@/constants/endpoints';
import type { Empty } from '@/services/envelope';
import type { PrescriptionDashboardData } from '@/store/prescribers/types';
import { type Area, endpoint, nothing, ok } from '../area';
import { inboxOf, isPrescriberOf, prescriptionsSeenBy, unpaidPrescriptionsOf } from '../prescriptions/records';
import { networkOf } from './network';

export const dashboard: Area = {
  endpoints: [
    endpoint<Empty, PrescriptionDashboardData>({
      path: API_URL.PRESCRIPTION_DASHBOARD_DATA,
      body: nothing,
      answer({ account: { user }, backend }) {
        // Only links where the user is the prescriber count as connection requests; the network
        // starts with three of them for the demonstration prescriber.
        const counts = {
          connectRequestsCount: networkOf(backend).connections.filter(
            (it) => it.prescriberUserId === user.usr_id && it.status === 'pending',
          ).length,
          prescriptionRequestsCount: inboxOf(backend, user, 'pending').length,
          // What the other side has sent back.
          prescriptionNotificationCount: prescriptionsSeenBy(backend, user).filter(
            (it) => !it.isArchived && it.status === (isPrescriberOf(it, user) ? 'rerequested' : 'rejected'),
          ).length,
          pendingPrescriptionPaymentsCount: unpaidPrescriptionsOf(backend, user).length,
        };
        // With counts of 3, 2, 0 and 1 the total is 6. The sum needs no starting value because the
        // four counts are always there.
        return ok({ ...counts, totalPrescriptionBadgeCount: Object.values(counts).reduce((sum, it) => sum + it) });
      },
    }),
  ],
};
