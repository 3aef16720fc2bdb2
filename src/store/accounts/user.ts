import type { UserRecord } from './types';

type User = UserRecord | null | undefined;

/** Accounts of the partner system reach `ComingSoon` in place of most features. */
export const isPartner = (user: User) => user?.owner_system === 'quillon';

/** Whether the user holds any of these `USER_TYPE` roles. */
export const hasRole = (user: User, ...roles: number[]) =>
  user?.user_roles?.some((role) => roles.includes(Number(role))) ?? false;
