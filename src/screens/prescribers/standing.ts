// What the user may do in the network, and with one prescriber.
import { type Id, isOn, USER_TYPE } from '@/constants';
import { openRoute, reopenRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import type { UserRecord } from '@/store/accounts/types';
import { countryAllows, hasRole } from '@/store/accounts/user';
import type { Standing } from '@/store/prescribers/types';

const { USER, PRESCRIBER, NON_PRESCRIBER, NON_REGISTERED_PRESCRIBER } = USER_TYPE;

/** Someone who is neither prescriber nor practitioner is only led towards the registration, or told to wait for it. */
export function outsiderOf(user: UserRecord | null): 'applied' | 'unregistered' | undefined {
  if (!hasRole(user, USER) || hasRole(user, PRESCRIBER, NON_PRESCRIBER) || !countryAllows(user, 'prescriber')) return;
  return hasRole(user, NON_REGISTERED_PRESCRIBER) ? 'applied' : 'unregistered';
}

export const APPLY_FIRST = 'Apply for registration in order to use this feature!';

export const hasNoLink = ({ status_string }: Standing) => !status_string || status_string === 'N/A';

export const isConnected = ({ request_status }: Standing) => request_status === 'accepted';

export const openProfile = (elementId: Id) => openRoute(Routes.PRESCRIBER_DETAIL, { elementId });

export const openRegistration = () => openRoute(Routes.PRESCRIBER_REGISTRATION);

/** The request form, with no prescriber chosen yet. */
export const requestPrescription = () => reopenRoute(Routes.REQUEST_PRESCRIPTION, { screen: 'NonPrescriberDashboard' });

export function requestPrescriptionFrom(recordId: Id, { allow_create_prescription }: Standing) {
  // Despite its name, `prescriberUserId` is the record id.
  if (isOn(allow_create_prescription))
    return reopenRoute(Routes.REQUEST_PRESCRIPTION, { prescriberUserId: recordId, flag: true });
  showAlert(
    'Warning',
    'The prescriber has changed their settings and no longer prescribes for your occupation. Please reach out to them on chat to find out more!',
  );
}
