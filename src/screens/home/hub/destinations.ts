import { USER_TYPE } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole, isPartner } from '@/store/accounts/user';

/** Of several roles, the first in this order counts. */
const DASHBOARDS = [
  { role: USER_TYPE.PRESCRIBER, route: Routes.PRESCRIBER_DASHBOARD },
  { role: USER_TYPE.NON_PRESCRIBER, route: Routes.NON_PRESCRIBER_DASHBOARD },
  { role: USER_TYPE.NON_REGISTERED_PRESCRIBER, route: Routes.NON_REGISTERED_PRESCRIBER_DASHBOARD },
];

type Feature = (typeof Routes)['CALENDAR_RECORDS' | 'PAYL8R_DASHBOARD' | 'SERVICE' | 'PRODUCT'];

/** Opens a feature that the partner system's accounts do not have yet. */
export const openFeature = (user: UserRecord | null, route: Feature) =>
  openRoute(isPartner(user) ? Routes.COMING_SOON : route);

/** Where it leads depends on the roles, so nothing opens before the user record is there. */
export function openPrescriptionServices(user: UserRecord | null) {
  if (!user) return;
  const route = DASHBOARDS.find(({ role }) => hasRole(user, role))?.route ?? Routes.NON_REGISTERED_PRESCRIBER;
  openRoute(isPartner(user) ? Routes.COMING_SOON : route);
}
