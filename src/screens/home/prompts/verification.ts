import { isOn, StorageKey } from '@/constants';
import { storage } from '@/platform/storage';
import type { UserRecord } from '@/store/accounts/types';
import { isPartner } from '@/store/accounts/user';
import { applicationsOpenTo } from './applications';

const ONE_DAY = 86_400_000;

function isInvited(user: UserRecord) {
  const optOut = user.usr_additional_data?.do_not_show_prescriber_registration_warning;
  return !isPartner(user) && !isOn(optOut) && applicationsOpenTo(user).length > 0;
}

/** Whether the verification prompt is due. It is so once a day: a yes uses the day's turn up. */
export async function takeVerificationTurn(user: UserRecord | null) {
  if (!user || !isInvited(user)) return false;
  const [[, turnedOff], [, lastTurn]] = await storage.multiGet([StorageKey.VERIFY_ACCOUNT_POPUP, StorageKey.APP_DATE]);
  if (isOn(turnedOff)) return false;
  if (lastTurn && Date.now() - Number(lastTurn) < ONE_DAY) return false;
  await storage.setItem(StorageKey.APP_DATE, String(Date.now()));
  return true;
}
