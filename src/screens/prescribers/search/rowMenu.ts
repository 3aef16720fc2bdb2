import { chatParamsOf } from '@/components/prescribers/chatParams';
import type { SheetOption } from '@/components/ui';
import { type Id, isOn, sameId, USER_TYPE } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import type { PrescriberListItem } from '@/store/prescribers/types';
import { APPLY_FIRST, hasNoLink, isConnected, openProfile, requestPrescriptionFrom } from '../standing';

type PractitionerActions = { rate: (recordId: Id) => void; askToConnect: (recordId: Id) => void };

export function rowMenu(row: PrescriberListItem, user: UserRecord | null, actions: PractitionerActions): SheetOption[] {
  const { prr_id: id, prr_usr_id: user_id } = row;
  const isPractitioner = hasRole(user, USER_TYPE.NON_PRESCRIBER);
  return [
    { title: 'Submit Review', shows: isPractitioner && isOn(row.user_allow_review), onPress: () => actions.rate(id) },
    { title: 'Request to Connect', shows: isPractitioner && hasNoLink(row), onPress: () => actions.askToConnect(id) },
    {
      title: 'Chat',
      shows: isPractitioner && isConnected(row),
      onPress: () => openRoute(Routes.PRESCRIBER_CHAT_SINGLE, chatParamsOf({ ...row, id, user_id })),
    },
    {
      title: 'Create a Prescription',
      shows: isPractitioner && isConnected(row),
      onPress: () => requestPrescriptionFrom(id, row),
    },
    {
      title: 'Contact',
      shows: hasRole(user, USER_TYPE.PRESCRIBER) && !sameId(user_id, user?.usr_id),
      onPress: () => openRoute(Routes.PRESCRIBER_CONTACT, { elementId: id }),
    },
    { title: 'View Profile', shows: true, onPress: () => openProfile(id) },
  ].filter(({ shows }) => shows);
}

export const tellToWait = () => showAlert('Warning', 'You are waiting for the pharmacies approval');

export const outsiderMenu = (hasApplied: boolean): SheetOption[] =>
  ['Connect with me', 'Create a Prescription', 'Contact me'].map((title) => ({
    title,
    onPress: hasApplied ? tellToWait : () => showAlert('Warning', APPLY_FIRST),
  }));
