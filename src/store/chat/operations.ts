import { API_URL } from '@/constants/endpoints';
import type { Empty } from '@/services/envelope';
import { creators } from '../creators';
import { operation } from '../operation';

export const getChatUnreadCountActionWatcher = operation<Empty, { totalCount?: number }>()({
  stem: 'GET_PRESCRIBER_CHAT_UNREAD_COUNT',
  path: API_URL.GET_PRESCRIBER_CHAT_UNREAD_COUNT,
  keep: (data) => data,
  putsFailure: false,
});
export const {
  watcher: getChatUnreadCountWatcher,
  success: getChatUnreadCountSuccess,
  error: getChatUnreadCountError,
} = getChatUnreadCountActionWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: createUserGroupsWatcher,
  success: createUserGroupsSuccess,
  error: createUserGroupsError,
} = creators('CREATE_USER_GROUPS');
export const {
  watcher: deleteUserGroupWatcher,
  success: deleteUserGroupSuccess,
  error: deleteUserGroupError,
} = creators('DELETE_USER_GROUP');
export const {
  watcher: getChatsWatcher,
  success: getChatsSuccess,
  error: getChatsError,
} = creators('GET_PRESCRIBER_CHATS');
export const {
  watcher: getChatMessagesWatcher,
  success: getChatMessagesSuccess,
  error: getChatMessagesError,
} = creators('GET_PRESCRIBER_CHAT_MESSAGES');
export const {
  watcher: getUserGroupWatcher,
  success: getUserGroupSuccess,
  error: getUserGroupError,
} = creators('GET_USER_GROUP');
export const {
  watcher: getUserGroupsWatcher,
  success: getUserGroupsSuccess,
  error: getUserGroupsError,
} = creators('GET_USER_GROUPS');
export const {
  watcher: markChatMessageReadWatcher,
  success: markChatMessageReadSuccess,
  error: markChatMessageReadError,
} = creators('MARK_PRESCRIBER_CHAT_MESSAGE_READ');
export const {
  watcher: sendChatMessagesWatcher,
  success: sendChatMessagesSuccess,
  error: sendChatMessagesError,
} = creators('SEND_PRESCRIBER_CHAT_MESSAGES');
export const {
  watcher: sendUserGroupEmailWatcher,
  success: sendUserGroupEmailSuccess,
  error: sendUserGroupEmailError,
} = creators('SEND_USER_GROUP_EMAIL');
export const {
  watcher: sendUserGroupMessageWatcher,
  success: sendUserGroupMessageSuccess,
  error: sendUserGroupMessageError,
} = creators('SEND_USER_GROUP_MESSAGE');
