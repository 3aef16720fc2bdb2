import type { Id } from '@/constants/values';
import type { PickedFile } from '@/platform/PickedFile';
import type { ListOf } from '@/services/envelope';

export type ChatMessageRecord = {
  pcm_id: Id;
  /** User ids. */
  pcm_from_id: Id;
  pcm_to_id: Id;
  /** 0 is a text; anything else is a document. */
  pcm_type: number | string;
  pcm_message?: string | null;
  additional_data?: { link?: string | null } | null;
  /** In UTC. */
  created_at?: string | null;
};

export type ChatSendPayload =
  | { to_usr_id: Id; message: string }
  | { message: 'message'; to_usr_id: Id; type: 'upload-filled-consent-form'; uploadConsentForm: PickedFile[] }
  | { to_usr_id: Id; type: 'forward-filled-consent-form'; client_id: Id; filled_consent_form_id: Id };

export type UserGroupRecord = { ug_id: Id; ug_name: string; users_count?: number | string | null };

/** `ugu_usr_id` is the id that a connection calls `request_user_id`. */
export type UserGroupMemberRecord = { ugu_usr_id: Id; user?: { user_name?: string | null } | null };

/** One page, or with `limit` all groups. `request-from` asks for the balance too. */
export type UserGroupsQuery = { page?: number; search?: string; limit?: '-1'; 'request-from'?: 'send-message' };
export type UserGroupsAnswer = ListOf<UserGroupRecord> & { promotional_balance?: number | string | null };

/** With `users-list` it asks for a page of the members. */
export type UserGroupQuery = {
  elementId: Id;
  page?: number;
  limit?: number;
  'dont-provide-users': true;
  'users-list'?: true;
};
export type UserGroupAnswer = Partial<ListOf<UserGroupMemberRecord>> & { group?: UserGroupRecord };

export type UserGroupSavePayload =
  | { 'request-from': 'app'; group_name: string; selected_users: Id[]; elementId?: Id }
  | { 'request-from-type': 'update-users'; selected_users: Id[]; remove_users: Id[]; elementId: Id }
  | { 'request-from-type': 'remove-users'; user_id: Id; elementId: Id };

export type UserGroupTextMessageRequest = { 'request-from': 'app'; group: Id; message: string };
export type UserGroupEmailRequest = UserGroupTextMessageRequest & { subject: string; 'attachment-file'?: PickedFile };
