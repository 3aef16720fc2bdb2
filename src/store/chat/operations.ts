import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type { ChatMessageRecord, ChatSendPayload } from './types';

export const getChatMessagesActionWatcher = load<{ to_usr_id: Id; page: number }, ListOf<ChatMessageRecord>>()({
  stem: 'GET_PRESCRIBER_CHAT_MESSAGES',
  path: API_URL.GET_PRESCRIBER_CHAT_MESSAGES,
});
export const {
  watcher: getChatMessagesWatcher,
  success: getChatMessagesSuccess,
  error: getChatMessagesError,
} = getChatMessagesActionWatcher;

/** Answers with the messages that it made: one for each file, else one. */
export const sendChatMessagesActionWatcher = change<ChatSendPayload, ChatMessageRecord[]>()({
  stem: 'SEND_PRESCRIBER_CHAT_MESSAGES',
  path: API_URL.SEND_PRESCRIBER_CHAT_MESSAGE,
  foundIn: 'the conversation',
  sendAs: (payload) => ('uploadConsentForm' in payload ? 'multipart' : 'json'),
  inOrder: true,
});
export const {
  watcher: sendChatMessagesWatcher,
  success: sendChatMessagesSuccess,
  error: sendChatMessagesError,
} = sendChatMessagesActionWatcher;

export const markChatMessageReadActionWatcher = change<{ to_usr_id: Id }>()({
  stem: 'MARK_PRESCRIBER_CHAT_MESSAGE_READ',
  path: API_URL.MARK_MESSAGES_READ,
  // A repeat is for a message that came after the first had left.
  inOrder: true,
  // The next look at the conversation marks them again.
  failsSilently: true,
});
export const {
  watcher: markChatMessageReadWatcher,
  success: markChatMessageReadSuccess,
  error: markChatMessageReadError,
} = markChatMessageReadActionWatcher;

export const getChatUnreadCountActionWatcher = load<Empty, { totalCount?: number }>()({
  stem: 'GET_PRESCRIBER_CHAT_UNREAD_COUNT',
  path: API_URL.GET_PRESCRIBER_CHAT_UNREAD_COUNT,
});
export const {
  watcher: getChatUnreadCountWatcher,
  success: getChatUnreadCountSuccess,
  error: getChatUnreadCountError,
} = getChatUnreadCountActionWatcher;

/** No screen asks for it: the chat list is read from the connections. */
export const getChatsActionWatcher = load<object, ListOf<unknown>>()({
  stem: 'GET_PRESCRIBER_CHATS',
  path: API_URL.GET_PRESCRIBER_CHATS,
});
export const { watcher: getChatsWatcher, success: getChatsSuccess, error: getChatsError } = getChatsActionWatcher;
