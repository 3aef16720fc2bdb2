/*
 * Serves the client directory: a filtered, sorted and paged list, the details behind one row, and
 * two small edits. The list works on the stored clients and turns only the page it returns into
 * rows. The other handlers look a client up with findClient, which also finds deleted ones, and
 * change the stored object in place, so the next list request shows the result.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import type {
  ClientDetails,
  ClientDetailsQuery,
  ClientDirectoryItem,
  ClientDirectoryQuery,
} from '@/store/clients/types';
import { app, type Area, byId, endpoint, id, matches, ok, pageOf } from '../area';
import { consentEntriesOf } from '../consentForms/records';
import { type Client, clientsOf, findClient, isInGroup, NO_SUCH_CLIENT } from './records';

const PAGE_SIZE = 20;
/**
 * One collator serves all the comparisons of a sort, and orders names by English rules rather than
 * by character code.
 */
const alphabet = new Intl.Collator('en');
const nameOf = (client: Client) => client.cl_dt_name ?? '';

/**
 * The stored date of birth is day first and the row gives it year first: 21-05-1990 becomes
 * 1990-05-21. An empty or absent date ends as null.
 */
const rowOf = (client: Client): ClientDirectoryItem => ({
  id: client.cl_dt_id,
  name: client.cl_dt_name,
  email: client.cl_dt_email,
  status: client.isDeleted ? 'inactive' : 'active',
  warning: client.isOverdue ? 'warning' : '',
  dob: client.readable_dob?.split('-').reverse().join('-') || null,
  address: client.cl_dt_address,
  postcode: client.cl_dt_postcode,
  client_id_image_url: client.client_id_img,
  mob_number: client.cl_dt_mobile,
  country_code: client.cl_dt_country_code,
  phone_country: client.cl_dt_phone_country,
});

const status = z.enum(['active', 'inactive']);

export const directory: Area = {
  endpoints: [
    endpoint<ClientDirectoryQuery, ListOf<ClientDirectoryItem>>({
      path: API_URL.CLIENT_DIRECTORY,
      body: z.strictObject({
        page: z.number().min(1),
        search: z.string(),
        alpha_search: z.string().regex(/^[A-Z]?$/),
        filter_group: z
          .string()
          .regex(/^(\d+(,\d+)*)?$/)
          .optional(),
        status,
        'request-from': app,
      }),
      answer({ account, body: { page, search, alpha_search, filter_group, status } }) {
        // A client must pass all four tests. The negation turns an absent isDeleted into true, so
        // a client without the flag counts as active. An empty alpha_search is a prefix of any
        // name. Groups are alternatives: "1,2" keeps clients in either one. Since filter makes a
        // new array, the sort leaves the stored order alone, which addClient needs to take the
        // next id from the last client.
        const found = clientsOf(account)
          .clients.filter(
            (client) =>
              !client.isDeleted === (status === 'active') &&
              nameOf(client).toUpperCase().startsWith(alpha_search) &&
              matches(`${nameOf(client)} ${client.cl_dt_email}`, search) &&
              (!filter_group || filter_group.split(',').some((group) => isInGroup(client, group))),
          )
          .sort((a, b) => alphabet.compare(nameOf(a), nameOf(b)));
        // Paging comes after the sort, so that successive pages continue one alphabetical order.
        const { elements, total } = pageOf(found, { page, limit: PAGE_SIZE });
        return ok({ elements: elements.map(rowOf), total });
      },
    }),

    endpoint<ClientDetailsQuery, ClientDetails>({
      path: API_URL.CLIENT_DIRECTORY_DETAILS,
      body: z.strictObject({
        elementId: id,
        'request-from': z.enum([
          'client_info',
          'medical_form',
          'consent_form',
          'prescriber-forward-filled-consent-forms',
        ]),
      }),
      answer({ account, body, backend }) {
        const client = findClient(account, body.elementId);
        if (!client) return NO_SUCH_CLIENT;
        // The answers and the two flags are taken out, so elementObj carries just the record's own
        // fields. The answers travel separately, as updatedQuestions, and only for the medical
        // form.
        const { qas, isDeleted, isOverdue, ...elementObj } = client;
        if (body['request-from'] === 'client_info') return ok({ elementObj });
        if (body['request-from'] === 'medical_form') return ok({ elementObj, updatedQuestions: qas });
        // Both remaining values of request-from, the consent form and the prescriber one, end
        // here.
        const consent_data = consentEntriesOf(account, client.cl_dt_id, backend);
        return ok({ consent_data, total: consent_data.length });
      },
    }),

    endpoint({
      path: API_URL.CLIENT_UPDATE_STATUS,
      body: z.strictObject({ elementId: id, status }),
      answer({ account, body }) {
        const client = findClient(account, body.elementId);
        if (!client) return NO_SUCH_CLIENT;
        // Deleting only sets a flag. The record keeps its place and its id, which is what makes
        // restoring possible.
        client.isDeleted = body.status === 'inactive';
        return ok({}, client.isDeleted ? 'Client deleted successfully.' : 'Client restored successfully.');
      },
    }),

    endpoint({
      path: API_URL.REMOVE_CLIENT_PROFILE,
      body: byId,
      answer({ account, body }) {
        const client = findClient(account, body.elementId);
        if (!client) return NO_SUCH_CLIENT;
        // Saving the record card with a null profile keeps the old picture, so clearing it takes
        // this separate request.
        client.usr_profile_img = '';
        return ok({}, 'Profile picture removed successfully.');
      },
    }),
  ],
};
