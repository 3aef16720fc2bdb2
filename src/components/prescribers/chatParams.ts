import { type Id, sameId } from '@/constants/values';
import type { ParamsOf } from '@/navigation/types';
import type { ConnectRequestRecord, PrescriberProfileRecord } from '@/store/prescribers/types';

type Profile = Pick<PrescriberProfileRecord, 'id' | 'user_id' | 'full_name' | 'profile_image'>;

/** What opens the chat with the person of a profile, or with the other party of a connection. */
export function chatParamsOf(other: Profile | ConnectRequestRecord, ownUserId?: Id): ParamsOf<'PrescriberChatSingle'> {
  if (!('request_user_id' in other)) {
    const { id, user_id, full_name, profile_image } = other;
    return {
      elementId: user_id,
      name: full_name ?? '',
      to_profile_pic: profile_image ?? '',
      from_profile_pic: '',
      prescriberId: id,
    };
  }
  const prescriber = { userId: other.prescriber_user_id, picture: other.prescriber_image ?? '' };
  const requester = { userId: other.request_user_id, picture: other.requester_image ?? '' };
  const [from, to] = sameId(prescriber.userId, ownUserId) ? [prescriber, requester] : [requester, prescriber];
  return { elementId: to.userId, name: other.name ?? '', to_profile_pic: to.picture, from_profile_pic: from.picture };
}
