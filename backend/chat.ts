/*
 * Reports an account's number of unread prescriber chat messages from a counter kept per account,
 * which starts at zero.
 */
import { API_URL } from '@/constants/endpoints';
import { type Area, endpoint, nothing, ok, perAccount } from './area';

export const chatOf = perAccount(() => ({ unreadCount: 0 }));

export const chat: Area = {
  endpoints: [
    endpoint({
      path: API_URL.GET_PRESCRIBER_CHAT_UNREAD_COUNT,
      body: nothing,
      answer: ({ account }) => ok({ totalCount: chatOf(account).unreadCount }),
    }),
  ],
};
