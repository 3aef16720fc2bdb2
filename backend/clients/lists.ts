/*
 * Gives the short client list used for choosing clients, and mails an export of their names. Both
 * start from activeClients, so a deleted client appears in neither.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import type { ClientListQuery, ClientRecord } from '@/store/clients/types';
import { type Area, endpoint, ok, pageOf, refuse } from '../area';
import { activeClients, shortFormOf } from './records';

/**
 * Names the contact field a client needs for each kind of promotion. An empty string counts as
 * missing.
 */
const REACHED_BY = { 'promotional-email': 'cl_dt_email', 'promotional-message': 'cl_dt_mobile' } as const;

export const lists: Area = {
  endpoints: [
    endpoint<ClientListQuery, ListOf<ClientRecord>>({
      path: API_URL.GET_CLIENT_LIST,
      body: z.strictObject({
        limit: z.literal(-1),
        'request-for': z.enum(['promotional-email', 'promotional-message']).optional(),
        'request-from': z.enum(['filter-clients', 'prescriber-forward-filled-consent-forms']).optional(),
      }),
      answer({ account, body }) {
        const purpose = body['request-for'];
        // Without a purpose nobody is dropped. Of the 30 active seeded clients, 24 remain for an
        // e-mail and 26 for a message.
        const reached = activeClients(account).filter((client) => !purpose || client[REACHED_BY[purpose]]);
        // The short form leaves out notes, next of kin and medical answers, which the stored
        // client also carries.
        return ok(pageOf(reached.map(shortFormOf), body));
      },
    }),

    endpoint({
      path: API_URL.EXPORT_CLIENTS,
      body: z.undefined(),
      answer({ account, backend }) {
        const names = activeClients(account).map((client) => client.cl_dt_name);
        // With every client deleted the export is refused too, and no mail is made.
        if (!names.length) return refuse('There are no clients to export.');
        backend.mails.push({ to: account.user.usr_email, subject: 'Your clients', text: names.join(', ') });
        return ok({}, 'Your client list has been sent to your email address.');
      },
    }),
  ],
};
