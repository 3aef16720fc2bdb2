import type { PrescriberProfileRecord } from '@/store/prescribers/types';

const WITHOUT_PIN = ['other', 'beautician', 'healthcare'];

/** What keeps the user from asking for a prescription. Nothing does while the profile is unknown. */
export function gateOf(profile: PrescriberProfileRecord | undefined) {
  if (!profile) return;
  if (!WITHOUT_PIN.includes(String(profile.occupation)) && !profile.pin_expire_date) return 'pinExpiry';
  if (profile.blocked !== 'na') return 'blocked';
}
