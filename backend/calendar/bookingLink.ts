// The public booking link, its page, and sending it to clients. Text messages are read at /mail too.
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { LinkEmailRequest, LinkTextRequest } from '@/store/calendar/types';
import { type Area, endpoint, nothing, ok, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { activeClients, formattedPhoneOf } from '../clients/records';
import { escape, htmlPage } from '../site';
import { calendarOf } from './records';

/**
 * The user id in the path is what the public page below uses to find the account again.
 */
const linkOf = (account: Account, backend: Backend) => `${backend.url}book/${account.user.usr_id}`;

/**
 * Shared by email and text: each recipient, address or number, becomes one entry in the same mail
 * list.
 */
function sendLink(account: Account, backend: Backend, recipients: string[]) {
  // Refuses before anything is pushed, for instance when all clients are chosen but none has
  // contact data.
  if (!recipients.length) return refuse('There is no client to send the link to.');
  for (const to of recipients) backend.mails.push({ to, subject: 'Book with us', text: linkOf(account, backend) });
  return ok({}, 'Link sent successfully.');
}

export const bookingLink: Area = {
  endpoints: [
    endpoint({
      path: API_URL.CALENDAR_SHARE_URL,
      body: nothing,
      answer: ({ account, backend }) => ok({ bookingLink: linkOf(account, backend) }),
    }),

    endpoint<LinkEmailRequest>({
      path: API_URL.SEND_LINK_EMAIL,
      body: z.strictObject({ emails: z.array(z.string()), 'select-all-client': z.boolean() }),
      answer({ account, backend, body }) {
        // A client without an address yields an empty array, which flatMap drops, so no blank
        // recipient gets in.
        const everyone = activeClients(account).flatMap((client) => client.cl_dt_email || []);
        return sendLink(account, backend, body['select-all-client'] ? everyone : body.emails);
      },
    }),

    endpoint<LinkTextRequest>({
      path: API_URL.SEND_LINK_SMS,
      body: z.strictObject({ phoneNos: z.array(z.string()).min(1).optional(), 'select-all-client': z.boolean() }),
      answer({ account, backend, body }) {
        const everyone = activeClients(account).flatMap((client) => formattedPhoneOf(client) || []);
        // The numbers may be left out of the request; without the select-all flag that becomes an
        // empty list, which costs no credits and is then refused by sendLink.
        const numbers = body['select-all-client'] ? everyone : (body.phoneNos ?? []);
        const diary = calendarOf(account);
        // One credit per recipient, and all or nothing: 3 numbers against 2 credits are refused
        // and the balance stays at 2.
        if (numbers.length > diary.textCredits) return refuse('You do not have enough text credits.');
        diary.textCredits -= numbers.length;
        return sendLink(account, backend, numbers);
      },
    }),
  ],

  pages(site, backend) {
    site.get('/book/:userId', (request, response) => {
      // The account comes from the link itself, as a visitor of this page has no account of their
      // own in the request.
      const account = backend.accountWithId(request.params.userId);
      if (!account) return void response.sendStatus(404);
      // Only clinic entries are shown, so bookings and personal events stay private. The slices
      // cut "2024-05-07 09:00:00" to date and minutes for the start, and to "18:00" for the end.
      const openings = calendarOf(account)
        .records.filter((entry) => entry.cld_rc_type === 'clinic')
        .map(
          (it) =>
            `<p>${escape(it.cld_rc_title)}: ${it.cld_rc_start.slice(0, 16)} to ${it.cld_rc_end.slice(11, 16)}</p>`,
        );
      response.send(htmlPage('Opening times', openings.join('')));
    });
  },
};
