/*
 * Serves the links between practitioners and prescribers: listing them, asking for one, answering,
 * reminding and archiving. A link starts as pending, or as accepted where the prescriber connects
 * automatically. The prescriber's side may then accept, reject or archive it, while the
 * requester's side may send a reminder. The handlers change the records held by networkOf in
 * place, so the next listing shows the new state. Links store user ids, whereas requests name
 * people by record id, which is 7000 plus the user id.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { isOn, sameId } from '@/constants/values';
import type { UserRecord } from '@/store/accounts/types';
import type {
  ConnectionStatus,
  ConnectListAnswer,
  ConnectListRequest,
  ConnectRequestRecord,
} from '@/store/prescribers/types';
import { type Area, byId, endpoint, id, matches, ok, pageOf, refuse } from '../area';
import type { Backend } from '../Backend';
import { chatFieldsOf } from '../chat/conversations';
import {
  connectionBetween,
  currentProfileOf,
  holidayOf,
  memberOf,
  memberWithId,
  memberWithUserId,
  nameOf,
  networkOf,
  pictureOf,
  prescribes,
  prescribesFor,
} from './network';
import { hasAccountWith } from './pharmacies';
import { NO_SUCH_PRESCRIBER } from './profiles';

/**
 * One refusal serves both for a request that does not exist and for one that the user has no right
 * to change.
 */
const NO_SUCH_REQUEST = refuse('Request not found.');

/** The user's links in one state, as that user sees them, by name. */
const connectionRowsOf = (backend: Backend, user: UserRecord, status: ConnectionStatus) =>
  networkOf(backend)
    .connections.filter((it) => it.status === status && [it.requesterUserId, it.prescriberUserId].includes(user.usr_id))
    .flatMap((connection): ConnectRequestRecord[] => {
      const requester = memberWithUserId(backend, connection.requesterUserId);
      const prescriber = memberWithUserId(backend, connection.prescriberUserId);
      // A link with a side that is not among the members gives no row, since flatMap drops the
      // empty array.
      if (!requester || !prescriber) return [];
      // Compared by object, not by id. This works because memberOf keeps the very user record it
      // is given; with a copy, prescribers would see themselves as the other side.
      const other = prescriber.user === user ? requester : prescriber;
      // User ids and record ids stand side by side here: for a prescriber with user id 501,
      // `prescriber_user_id` is 501 and `prescriber_id` is 7501. The holiday and the right to a
      // prescription are taken from the prescriber's side, whoever is looking.
      return [
        {
          id: connection.id,
          status,
          name: nameOf(other),
          profile_image: pictureOf(other),
          email: other.user.usr_email,
          registration_no: other.settings.prr_registration_no,
          connect_other_prescriber_id: other.id,
          prr_id: other.id,
          prescriber_id: prescriber.id,
          requester_id: requester.id,
          prescriber_user_id: prescriber.user.usr_id,
          request_user_id: requester.user.usr_id,
          prescriber_image: pictureOf(prescriber),
          requester_image: pictureOf(requester),
          holiday_readable_date: holidayOf(prescriber),
          allow_create_prescription: prescribesFor(prescriber, requester),
          allow_reminder: status === 'pending' && !connection.wasReminded,
          allow_new_prescription: !connection.owesFees,
        },
      ];
    })
    .sort((a, b) => a.name.localeCompare(b.name));

export const connections: Area = {
  endpoints: [
    endpoint<ConnectListRequest, ConnectListAnswer>({
      path: API_URL.PRESCRIBER_CONNECT_LIST,
      body: z.strictObject({
        status: z.enum(['pending', 'accepted', 'rejected']),
        page: z.number().min(1).optional(),
        limit: z.literal([-1, 20]).optional(),
        search: z.string().optional(),
        alpha_search: z
          .string()
          .regex(/^[A-Z]?$/)
          .optional(),
        vendorId: id.optional(),
        'request-from': z.enum(['create-prescription', 'chat']).optional(),
        selectedBehalfId: id.optional(),
        'single-practitioner-needed': id.optional(),
        'chat-search': z.literal('1').optional(),
        search2: z.string().optional(),
      }),
      answer({ account: { user }, body, backend }) {
        // Without a letter the default '' lets every name through, as each string starts with the
        // empty one.
        const { vendorId, alpha_search = '' } = body;
        // `search2` counts only when `search` is absent; an empty `search` is still used. A vendor
        // id of 0 skips the pharmacy filter. The member lookup cannot come back empty, since rows
        // are built only from members that were found. Chat fields are spread last and so win over
        // row fields of the same name.
        const rows = connectionRowsOf(backend, user, body.status)
          .filter(
            ({ name }) => matches(name, body.search ?? body.search2) && name.toUpperCase().startsWith(alpha_search),
          )
          .filter(
            (row) => !Number(vendorId) || hasAccountWith(memberWithId(backend, row.prescriber_id)!.user, vendorId!),
          )
          .filter((row) => !body['single-practitioner-needed'] || sameId(row.requester_id, body.selectedBehalfId))
          .map((row) => (body['request-from'] === 'chat' ? { ...row, ...chatFieldsOf(backend, user, row) } : row));
        // Paging comes after the filters, so a page is cut from the matching rows only.
        return ok({
          ...pageOf(rows, body),
          enableSplitPrescription: vendorId === undefined ? undefined : false,
          currentPrescriberProfile:
            body['request-from'] === 'create-prescription' ? currentProfileOf(memberOf(user)) : undefined,
        });
      },
    }),

    endpoint({
      path: API_URL.PRESCRIBER_CONNECT_REQUEST,
      body: z.strictObject({ prescriber_id: id }),
      answer({ account: { user }, body, backend }) {
        const network = networkOf(backend);
        const prescriber = memberWithId(backend, body.prescriber_id);
        if (!prescriber || !prescribes(prescriber.user)) return NO_SUCH_PRESCRIBER;
        // Looks in both directions, so the two sides cannot hold two open links. A rejected link
        // still blocks a new request, while an archived one does not.
        if (connectionBetween(backend, user, prescriber.user)) return refuse('You have already sent a request.');
        // The id comes from the counter that reviews use as well, so it must be raised on the
        // network itself and not on a copy.
        network.connections.push({
          id: ++network.lastId,
          requesterUserId: user.usr_id,
          prescriberUserId: prescriber.user.usr_id,
          status: isOn(prescriber.settings.prr_auto_connect_prescriber) ? 'accepted' : 'pending',
        });
        return ok({}, 'Connection request sent successfully.');
      },
    }),

    endpoint({
      path: API_URL.PRESCRIBER_CONNECT_REQUEST_UPDATE,
      body: z.strictObject({ elementId: id, status: z.enum(['accepted', 'rejected']) }),
      answer({ account: { user }, body, backend }) {
        const request = networkOf(backend).connections.find((it) => sameId(it.id, body.elementId));
        // Only the prescriber who was asked may answer. An unknown id gives undefined here, which
        // differs from the user's id and ends in the same refusal.
        if (request?.prescriberUserId !== user.usr_id) return NO_SUCH_REQUEST;
        request.status = body.status;
        return ok({}, `Request ${body.status} successfully.`);
      },
    }),

    endpoint({
      path: API_URL.PRESCRIBER_CONNECT_REQUEST_REMINDER,
      body: byId,
      answer({ account: { user }, body, backend }) {
        const request = networkOf(backend).connections.find((it) => sameId(it.id, body.elementId));
        if (request?.requesterUserId !== user.usr_id) return NO_SUCH_REQUEST;
        // Turns `allow_reminder` off in the rows of this link.
        request.wasReminded = true;
        return ok({}, 'Reminder sent successfully.');
      },
    }),

    endpoint({
      path: API_URL.PRESCRIBER_CONNECT_REQUEST_ARCHIVE,
      body: byId,
      answer({ account: { user }, body, backend }) {
        // Here `elementId` is the practitioner's record id, not the id of the link as in the two
        // handlers above.
        const requester = memberWithId(backend, body.elementId);
        const connection = requester && connectionBetween(backend, user, requester.user);
        if (connection?.prescriberUserId !== user.usr_id) return NO_SUCH_REQUEST;
        // The record stays in the list, but no listing can ask for this status and
        // connectionBetween passes over it, so the same pair can connect again.
        connection.status = 'archived';
        return ok({}, 'Practitioner archived successfully.');
      },
    }),
  ],
};
