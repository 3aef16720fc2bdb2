import { isOn } from '@/constants/values';
import type { UserRecord } from './types';

type User = UserRecord | null | undefined;

/** Accounts of the partner system reach `ComingSoon` in place of most features. */
export const isPartner = (user: User) => user?.owner_system === 'quillon';

/** Whether the user holds any of these `USER_TYPE` roles. */
export const hasRole = (user: User, ...roles: number[]) =>
  user?.user_roles?.some((role) => roles.includes(Number(role))) ?? false;

export type CountryFeature = 'shop' | 'prescriber' | 'training' | 'insurance' | 'strip_connect';

/** Whether the user's country offers it. Without country options, only prescribing and deposits stay closed. */
export function countryAllows(user: User, feature: CountryFeature) {
  const options = user?.user_country_options;
  if (options) return options[`${feature}_status`] === 'active';
  if (feature === 'strip_connect') return !user;
  return feature !== 'prescriber';
}

/** Whether clients' details are behind the account's password. So they are while the user record is missing. */
export const guardsClients = (user: User) => !user || isOn(user.usr_use_password_for_directory);
