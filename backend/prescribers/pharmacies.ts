/*
 * Keeps each user's requests for an account with a pharmacy, and serves the pharmacy list,
 * reminders and new requests. The links are seeded when a user is first looked up and are then
 * changed in place, so all handlers see the same state. An accepted link is what counts as having
 * an account; the connection list relies on that too, through hasAccountWith. A request that was
 * turned down can be sent again, which replaces the old link.
 */
import { z } from 'zod';
import { USER_TYPE } from '@/constants/Constants';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import type { PharmacyListAnswer, PharmacyListRequest, PharmacyStatusAnswer } from '@/store/prescribers/types';
import { app, type Area, endpoint, id, matches, ok, pageOf, refuse } from '../area';
import type { Backend } from '../Backend';
import { catalogueOf, isPharmacy } from '../shop/catalogue';
import { currentProfileOf, memberOf, memberWithId, readableDay } from './network';

/**
 * The keys also define the statuses a link may have, so a new status needs its wording here.
 */
const READABLE = {
  requested: 'Pending Approval',
  resubmitted: 'Resubmitted',
  accepted: 'Approved',
  rejected: 'Rejected',
};

/** A user's request for an account with a pharmacy. */
export type PharmacyLink = { status: keyof typeof READABLE; date: string; note?: string; wasReminded?: boolean };

/**
 * Registered users start with accounts at pharmacies 1 and 2. Those who are not registered yet
 * start with one open and one rejected request, so that both states can be seen, and other users
 * start with none.
 */
function seedLinks(user: UserRecord): Record<Id, PharmacyLink | undefined> {
  const date = '2025-09-12';
  if (hasRole(user, USER_TYPE.PRESCRIBER, USER_TYPE.NON_PRESCRIBER))
    return { 1: { status: 'accepted', date }, 2: { status: 'accepted', date } };
  if (!hasRole(user, USER_TYPE.NON_REGISTERED_PRESCRIBER)) return {};
  return {
    1: { status: 'requested', date },
    2: { status: 'rejected', date, note: 'Your insurance certificate has expired.' },
  };
}

/**
 * Keyed by the user record itself, so links last as long as that object and a copy of the record
 * would start afresh.
 */
const links = new WeakMap<UserRecord, ReturnType<typeof seedLinks>>();

/** By the pharmacy's `vnd_id`. */
export const pharmacyLinksOf = (user: UserRecord) => links.get(user) ?? links.set(user, seedLinks(user)).get(user)!;

/**
 * A pharmacy that was never asked has no link and so counts as no account.
 */
export const hasAccountWith = (user: UserRecord, vendorId: Id) =>
  pharmacyLinksOf(user)[vendorId]?.status === 'accepted';

/**
 * One reminder is allowed for each open request. A resubmitted request is a new link without
 * `wasReminded`, so it may be reminded again.
 */
const mayRemind = (link?: PharmacyLink) =>
  (link?.status === 'requested' || link?.status === 'resubmitted') && !link.wasReminded;

const pharmaciesOf = (backend: Backend) => catalogueOf(backend).vendors.filter(isPharmacy);

export const pharmacies: Area = {
  endpoints: [
    endpoint<PharmacyListRequest, PharmacyListAnswer>({
      path: API_URL.PRESCRIBER_PHARMACIES_LIST,
      body: z.union([
        z.strictObject({ page: z.number().min(1), search: z.string() }),
        z.strictObject({
          page: z.literal(1),
          'request-from': z.literal('create-prescription'),
          limit: z.literal(-1),
          'behalf-of-prescriber': id.optional(),
          vendorId: id,
        }),
      ]),
      answer({ account: { user }, body, backend }) {
        // A pharmacy without a link is still listed, with an empty status and 'Not Requested' as
        // its wording.
        const rows = pharmaciesOf(backend).map(({ vnd_id, vnd_name, image_url }) => {
          const link = pharmacyLinksOf(user)[vnd_id];
          return {
            vnd_id,
            vnd_name,
            image_url,
            vendor_request_status: link?.status ?? '',
            display_status: link ? READABLE[link.status] : 'Not Requested',
            vendor_request_date: link && readableDay(link.date),
            allow_reminder: mayRemind(link),
            rejection_note: link?.note,
            formatted_phone_no: `+44 20 7946 010${vnd_id}`,
            vnd_email: `${vnd_name.split(' ')[0].toLowerCase()}@example.com`,
          };
        });
        // The two request shapes part here. The plain list shows every pharmacy that matches the
        // search, whatever its status.
        if (!body['request-from'])
          return ok(
            pageOf(
              rows.filter((row) => matches(row.vnd_name, body.search)),
              body,
            ),
          );

        // When no one else is named, 0 is looked up. It matches no record id, so the user stands
        // in for the other side and the filter below tests the same person twice.
        const other = memberWithId(backend, body['behalf-of-prescriber'] ?? 0)?.user ?? user;
        const member = memberOf(user);
        // A pharmacy is offered only when both people have an account with it. A missing postcode
        // is the sign that the user's details are not filled in; this includes members without any
        // settings.
        return ok({
          ...pageOf(
            rows.filter(({ vnd_id }) => hasAccountWith(user, vnd_id) && hasAccountWith(other, vnd_id)),
            body,
          ),
          currentPrescriberProfile: currentProfileOf(member),
          nonPrescriberDetailsNotAdded: !member.settings.prr_zipcode,
        });
      },
    }),

    endpoint({
      path: API_URL.PRESCRIBER_PHARMACIES_REQUEST_REMINDER,
      body: z.strictObject({ vendorId: id, 'request-from': app }),
      answer({ account, body }) {
        const link = pharmacyLinksOf(account.user)[body.vendorId];
        // Covers a pharmacy never asked, a request already decided and a second reminder alike.
        if (!link || !mayRemind(link)) return refuse('No reminder can be sent for this request.');
        link.wasReminded = true;
        return ok({}, 'Reminder sent successfully.');
      },
    }),

    endpoint<{ vendorId: Id }, PharmacyStatusAnswer>({
      path: API_URL.PRESCRIBER_PHARMACIES_REQUEST_RESUBMIT,
      body: z.strictObject({ vendorId: id }),
      answer({ account, body, backend }) {
        // Checked first, so that no link is ever stored for an unknown pharmacy.
        if (!pharmaciesOf(backend).some(({ vnd_id }) => sameId(vnd_id, body.vendorId)))
          return refuse('Pharmacy not found.');
        // This is the user's own stored record, and it hides the module's map of the same name.
        // Writing to it below is enough to keep the change.
        const links = pharmacyLinksOf(account.user);
        const before = links[body.vendorId]?.status;
        // An open request is not sent twice. The refusal carries the current status, so that the
        // caller can still show it.
        if (before === 'requested' || before === 'resubmitted')
          return refuse('You have already sent a request.', { newStatus: before, newStatusReadable: READABLE[before] });
        const status = before ? 'resubmitted' : 'requested';
        // The whole link is replaced, which drops the old rejection note and the reminder mark. A
        // rejected request thus becomes 'resubmitted' with today's date and no note.
        links[body.vendorId] = { status, date: new Date().toISOString() };
        return ok({ newStatus: status, newStatusReadable: READABLE[status] }, 'Request sent successfully.');
      },
    }),
  ],
};
