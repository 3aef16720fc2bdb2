/*
 * Answers an account's chat requests: reading a conversation by pages, sending, marking as read
 * and counting the unread. Messages and unread marks are kept by the conversation helpers, which
 * get the account's own user id and, where one conversation is meant, the other member's. Sending
 * first checks the recipient, then turns the body into one or more stored messages.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { sameId } from '@/constants/values';
import { type Area, endpoint, id, nothing, ok, pageOf, refuse } from '../area';
import { findFilledForm, pdfAddressOf } from '../consentForms/records';
import { memberWithUserId } from '../prescribers/network';
import { addMessage, chatOf, conversationOf, unreadOf } from './conversations';

/**
 * Strict shapes reject extra keys, so a body with a `type` can never pass as plain text. The
 * answer below relies on that to tell the three apart.
 */
const sendBody = z.union([
  z.strictObject({ to_usr_id: id, message: z.string().min(1) }),
  z.strictObject({
    message: z.literal('message'),
    to_usr_id: id,
    type: z.literal('upload-filled-consent-form'),
    uploadConsentForm: z.array(z.instanceof(File)).min(1).max(3),
  }),
  z.strictObject({
    to_usr_id: id,
    type: z.literal('forward-filled-consent-form'),
    client_id: id,
    filled_consent_form_id: id,
  }),
]);

export const messages: Area = {
  endpoints: [
    endpoint({
      path: API_URL.GET_PRESCRIBER_CHAT_MESSAGES,
      body: z.strictObject({ to_usr_id: id, page: z.number().min(1) }),
      answer: ({ account, body, backend }) =>
        ok(pageOf(conversationOf(backend, account.user.usr_id, body.to_usr_id), { page: body.page, limit: 20 })),
    }),

    endpoint({
      path: API_URL.SEND_PRESCRIBER_CHAT_MESSAGE,
      body: sendBody,
      async answer({ account, body, backend }) {
        if (!memberWithUserId(backend, body.to_usr_id)) return refuse('User not found.');
        const add = (text: string, link?: string) =>
          addMessage(backend, account.user.usr_id, body.to_usr_id, text, link);
        // Each kind of sending replies with an array, even for one message, because an upload can
        // add up to three.
        if (!('type' in body)) return ok([add(body.message)]);

        if (body.type === 'forward-filled-consent-form') {
          const form = findFilledForm(account, body.filled_consent_form_id);
          if (!form || !sameId(form.fields.client_id, body.client_id)) return refuse('Consent form not found.');
          return ok([add('Consent form', pdfAddressOf(form, backend))]);
        }

        // Every upload must finish before the first message is added, so a failed one leaves no
        // partial set. Promise.all keeps the order of the files.
        const links = await Promise.all(body.uploadConsentForm.map((file) => backend.keepUpload(file)));
        return ok(links.map((link) => add('Attachment', link)));
      },
    }),

    endpoint({
      path: API_URL.MARK_MESSAGES_READ,
      body: z.strictObject({ to_usr_id: id }),
      answer({ account, body, backend }) {
        // Drops just the unread marks; the messages stay in the conversation.
        for (const message of unreadOf(backend, account.user.usr_id, body.to_usr_id))
          chatOf(backend).unread.delete(message);
        return ok({});
      },
    }),

    endpoint({
      path: API_URL.GET_PRESCRIBER_CHAT_UNREAD_COUNT,
      body: nothing,
      answer: ({ account, backend }) => ok({ totalCount: unreadOf(backend, account.user.usr_id).length }),
    }),
  ],
};
