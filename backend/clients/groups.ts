/*
 * Lists an account's client groups and saves one of them. Membership is not kept in the group:
 * each client holds the ids of its groups, so the participants are counted anew when a request
 * asks for them.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { sameId } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import type { ClientGroupQuery, ClientGroupRecord, ClientGroupSaveRequest } from '@/store/clients/types';
import { type Area, bit, endpoint, id, ok, pageOf, refuse } from '../area';
import { activeClients, clientsOf, isInGroup } from './records';

export const groups: Area = {
  endpoints: [
    endpoint<ClientGroupQuery, ListOf<ClientGroupRecord>>({
      path: API_URL.CLIENT_GROUP,
      body: z.union([
        z.strictObject({ limit: z.literal(-1) }),
        z.strictObject({ page: z.number().min(1), 'fetch-participants': z.literal(1) }),
      ]),
      answer({ account, body }) {
        // The count goes into a copy and never into the stored group. Deleted clients are left
        // out: with the seeded data Regulars has 10 participants, not 11, because client 31 is in
        // the trash.
        const counted = (group: ClientGroupRecord) => ({
          ...group,
          participants_count: activeClients(account).filter((client) => isInGroup(client, group.cl_grp_id)).length,
        });
        const { groups } = clientsOf(account);
        return ok(pageOf(body['fetch-participants'] ? groups.map(counted) : groups, body));
      },
    }),

    endpoint<ClientGroupSaveRequest>({
      path: API_URL.SAVE_CLIENT_GROUP,
      body: z.strictObject({ name: z.string(), status: bit, elementId: id.optional() }),
      answer({ account, body }) {
        const records = clientsOf(account);
        const stored = records.groups.find((group) => sameId(group.cl_grp_id, body.elementId));
        // The test is for the key, so an unknown id is refused instead of creating a group.
        if ('elementId' in body && !stored) return refuse('Group not found.');
        if (!body.name.trim()) return refuse('The name field is required.');
        const fields = { cl_grp_name: body.name, cl_grp_status: body.status ? 'active' : 'inactive' };
        // Assigning into the stored group keeps its id, and with it the clients' membership. A new
        // group goes to the front, and its id comes from the counter shared with the questions,
        // the first being 101.
        if (stored) Object.assign(stored, fields);
        else records.groups.unshift({ cl_grp_id: ++records.lastId, ...fields });
        return ok({}, 'Group saved successfully.');
      },
    }),
  ],
};
