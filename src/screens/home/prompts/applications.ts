/*
 * Works out from the user's roles and finance status which applications to offer, and names the
 * route of each.
 */
import { USER_TYPE } from '@/constants';
import { Routes } from '@/navigation/Routes';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';

const BOTH = { label: 'Apply to offer clients finance and pharmacy.', route: Routes.COMPLETE_PRESCRIBER_PROFILE };
const PHARMACY = { label: 'Apply for pharmacy only.', route: Routes.PRESCRIBER_REGISTRATION };
const FINANCE = { label: 'Apply to offer clients finance only.', route: Routes.PAYL8R_FORM };

/**
 * Built from the constants, so `ApplicationRoute` covers just their three routes.
 */
type Application = typeof BOTH | typeof PHARMACY | typeof FINANCE;
export type ApplicationRoute = Application['route'];

const { PRESCRIBER, NON_PRESCRIBER, NON_REGISTERED_PRESCRIBER } = USER_TYPE;

/** What the user can still apply for, the suggested choice first. */
export function applicationsOpenTo(user: UserRecord | null): Application[] {
  const allowPharmacy = !hasRole(user, PRESCRIBER, NON_PRESCRIBER, NON_REGISTERED_PRESCRIBER);
  // `String` lets the number 0 and the text "0" both count. A missing status becomes "undefined"
  // and does not.
  const allowFinance = String(user?.usr_ridi8ru_status) === '0';
  if (allowPharmacy) return allowFinance ? [BOTH, PHARMACY, FINANCE] : [PHARMACY];
  return allowFinance ? [FINANCE] : [];
}
