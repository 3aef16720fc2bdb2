// Who is in the prescriber network, and who is connected with whom.
import dayjs from 'dayjs';
import { USER_TYPE } from '@/constants/Constants';
import { type Id, sameId } from '@/constants/values';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import type { CurrentPrescriberProfile } from '@/store/prescribers/types';
import type { PrescriberSettingsRecord } from '@/store/prescribing/types';
import { OCCUPATIONS } from '../accounts/profile';
import { shared } from '../area';
import type { Backend } from '../Backend';
import { seedNetwork, seedSettings } from './seed';

/** `id` is the record id. It differs from the user id, so that a mix-up shows. */
export type Member = { id: number; user: UserRecord; settings: PrescriberSettingsRecord };

export const networkOf = shared(seedNetwork);

const members = new WeakMap<UserRecord, Member>();

export const prescribes = (user: UserRecord) => hasRole(user, USER_TYPE.PRESCRIBER);

/** Every user has a record; that of one who never registered with the network has no settings. */
export function memberOf(user: UserRecord): Member {
  const isRegistered = hasRole(
    user,
    USER_TYPE.PRESCRIBER,
    USER_TYPE.NON_PRESCRIBER,
    USER_TYPE.NON_REGISTERED_PRESCRIBER,
  );
  if (!members.has(user))
    members.set(user, {
      id: 7000 + user.usr_id,
      user,
      settings: isRegistered ? seedSettings(user, prescribes(user)) : {},
    });
  return members.get(user)!;
}

export const allMembers = (backend: Backend) =>
  [...backend.accounts.map(({ user }) => user), ...networkOf(backend).users].map(memberOf);

export const memberWithId = (backend: Backend, recordId: Id) =>
  allMembers(backend).find(({ id }) => sameId(id, recordId));

export const memberWithUserId = (backend: Backend, userId: Id) =>
  allMembers(backend).find(({ user }) => sameId(user.usr_id, userId));

/** The link between two users, whichever of them asked for it. An archived one counts as none. */
export const connectionBetween = (backend: Backend, one: UserRecord, other: UserRecord) =>
  networkOf(backend).connections.find(
    ({ requesterUserId: from, prescriberUserId: to, status }) =>
      status !== 'archived' &&
      ((from === one.usr_id && to === other.usr_id) || (from === other.usr_id && to === one.usr_id)),
  );

/** "All Professionals" needs no list of occupations. */
export const prescribesFor = ({ settings }: Member, practitioner: Member) =>
  sameId(settings.prr_prescribe_for_type, 1) ||
  !!settings.prescribe_for_roles?.some((role) => sameId(role, practitioner.settings.prr_occupation));

export const nameOf = ({ user, settings }: Member) => settings.prr_display_name || user.usr_name;

export const pictureOf = ({ user, settings }: Member) => settings.profile_image || user.usr_profile_img;

export const occupationOf = ({ settings }: Member) => OCCUPATIONS[settings.prr_occupation ?? ''];

export const addressOf = ({ settings: it }: Member) =>
  it.prr_street_name
    ? [`${it.prr_house_no} ${it.prr_street_name}`, it.prr_city, it.prr_zipcode].filter(Boolean).join(', ')
    : '';

/** "2027-03-05" as "05 Mar 2027". */
export const readableDay = (day: string) => dayjs(day).format('DD MMM YYYY');

export const holidayOf = ({ settings: { ph_from_date: from, ph_to_date: to } }: Member) =>
  from && to ? `${readableDay(from)} - ${readableDay(to)}` : null;

export const currentProfileOf = (member: Member): CurrentPrescriberProfile => ({
  id: member.id,
  full_name: nameOf(member),
  email: member.user.usr_email,
  registration_no: member.settings.prr_registration_no,
  full_address: addressOf(member),
  prescription_fee: member.settings.prr_prescription_fee,
  occupation_string: occupationOf(member),
});
