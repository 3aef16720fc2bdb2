import { needsPin } from '@/components/prescribers/needsPin';
import type { PrescriberProfileRecord } from '@/store/prescribers/types';

/** What keeps the user from asking for a prescription. Nothing does while the profile is unknown. */
export function gateOf(profile: PrescriberProfileRecord | undefined) {
  if (!profile) return;
  if (needsPin(profile.occupation) && !profile.pin_expire_date) return 'pinExpiry';
  if (profile.blocked !== 'na') return 'blocked';
}
