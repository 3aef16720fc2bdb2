/*
 * Answers two requests about an account's clients: the list, which can be narrowed to those a
 * promotion can reach, and an export that is mailed to the account's user. Both handlers read
 * through clientsOf, which holds 30 generated clients where hasRecords is true and an empty array
 * otherwise.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import type { ClientListQuery, ClientRecord } from '@/store/clients/types';
import { type Area, endpoint, ok, pageOf, perAccount, refuse } from './area';
import { hasRecords } from './seed';

const FIRST_NAMES = ['Olivia', 'Ava', 'Grace', 'Harry', 'Sofia', 'Zara', 'Megan', 'Tom', 'Aisha', 'Niamh', 'Ruby'];
const LAST_NAMES = [
  'Bennett',
  'Clarke',
  'Davies',
  'Evans',
  'Khan',
  'Murphy',
  'Patel',
  'Robinson',
  'Walsh',
  'Young',
  'Adeyemi',
  'Kowalski',
  'Fraser',
];

/** Every fifth client has no e-mail address, every seventh no mobile number. */
export const makeClients = (count: number) =>
  Array.from({ length: count }, (_, index): ClientRecord => {
    // Eleven first names and thirteen last names share no factor, so 143 different pairs pass
    // before one comes back.
    const name = `${FIRST_NAMES[index % FIRST_NAMES.length]} ${LAST_NAMES[index % LAST_NAMES.length]}`;
    // Zero for the first 143 clients. Index 143 gives Olivia Bennett again with round 1, so the
    // name becomes "Olivia Bennett 2", while the e-mail address is still built from the name
    // without the number.
    const round = Math.floor(index / (FIRST_NAMES.length * LAST_NAMES.length));
    return {
      cl_dt_id: index + 1,
      cl_dt_name: round ? `${name} ${round + 1}` : name,
      cl_dt_email: index % 5 === 4 ? '' : `${name.toLowerCase().replace(' ', '.')}@example.com`,
      cl_dt_mobile: index % 7 === 6 ? '' : `07700900${String(index % 1000).padStart(3, '0')}`,
      cl_dt_phone_country: '44',
      cl_dt_country_code: 'gb',
    };
  });

export const clientsOf = perAccount((account) => ({ clients: makeClients(hasRecords(account) ? 30 : 0) }));

/**
 * The field that must be filled for each purpose. Of the 30 generated clients, 24 pass for e-mail
 * and 26 for messages.
 */
const REACHED_BY = { 'promotional-email': 'cl_dt_email', 'promotional-message': 'cl_dt_mobile' } as const;

export const clients: Area = {
  endpoints: [
    endpoint<ClientListQuery, ListOf<ClientRecord>>({
      path: API_URL.GET_CLIENT_LIST,
      body: z.strictObject({
        limit: z.literal(-1),
        'request-for': z.enum(['promotional-email', 'promotional-message']).optional(),
        'request-from': z.literal('filter-clients').optional(),
      }),
      answer({ account, body }) {
        // Undefined when the request names no purpose, and then the filter keeps every client.
        const purpose = body['request-for'];
        return ok(
          pageOf(
            clientsOf(account).clients.filter((client) => !purpose || client[REACHED_BY[purpose]]),
            body,
          ),
        );
      },
    }),

    endpoint({
      path: API_URL.EXPORT_CLIENTS,
      body: z.undefined(),
      answer({ account, backend }) {
        const names = clientsOf(account).clients.map((client) => client.cl_dt_name);
        // Refusing here keeps a mail with an empty text out of backend.mails.
        if (!names.length) return refuse('There are no clients to export.');
        backend.mails.push({ to: account.user.usr_email, subject: 'Your clients', text: names.join(', ') });
        return ok({}, 'Your client list has been sent to your email address.');
      },
    }),
  ],
};
