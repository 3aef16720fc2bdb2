// The inbox, the four sections of the status list, and what can be done to one of their rows.
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { ElementOf } from '@/services/envelope';
import type { UserRecord } from '@/store/accounts/types';
import type {
  InboxRequest,
  PrescriptionRequestRecord,
  RequestListAnswer,
  RequestListRequest,
  RequestListType,
  RequestSection,
} from '@/store/prescriptions/types';
import { type Area, byId, endpoint, id, matches, ok, pageOf, refuse } from '../area';
import type { Backend } from '../Backend';
import { prescribes } from '../prescribers/network';
import {
  findPrescription,
  inboxOf,
  isAnswered,
  isPrescriberOf,
  isRequesterOf,
  isUnderWay,
  NO_SUCH_PRESCRIPTION,
  type Prescription,
  prescriptionsSeenBy,
} from './records';
import { detailsOf, inboxRowOf, partyName, rowOf } from './views';

/**
 * The answer of an endpoint that gives back a single prescription.
 */
type OneRequest = ElementOf<PrescriptionRequestRecord>;
/**
 * Taken from `rowOf` itself, so the checks below follow when the row gains or loses a field.
 */
type Row = ReturnType<typeof rowOf>;

/**
 * Picks the rows of each section. Despite its name, `all` leaves out the archived and the answered
 * ones. Among those under way the step decides: 4 is unfulfilled and 5 is fulfilled.
 */
const SECTIONS: Record<RequestSection, (it: Prescription) => boolean> = {
  all: (it) => !it.isArchived && !isAnswered(it),
  archived: (it) => !!it.isArchived,
  unfulfilled: (it) => isUnderWay(it) && it.step < 5,
  fulfilled: (it) => isUnderWay(it) && it.step === 5,
};

/**
 * Names the other side of the list: a user who prescribes sees requesters, and others see
 * prescribers.
 */
const listTypeOf = (user: UserRecord): RequestListType => (prescribes(user) ? 'requester' : 'prescriber');

/**
 * Takes the search first and returns the test, so it can be handed to a filter. A match in one of
 * the four texts is enough.
 */
const isFoundBy = (search: string, backend: Backend) => (it: Prescription) =>
  [
    it.client.client_name,
    it.client.client_email,
    partyName(backend, it.requesterId),
    partyName(backend, it.prescriberId),
  ].some((text) => matches(text, search));

/** An endpoint that changes one row, and answers with the whole row. */
const rowAction = (
  path: string,
  message: string,
  isAllowed: (it: Prescription, row: Row, user: UserRecord) => boolean,
  change: Partial<Prescription> = {},
) =>
  endpoint<{ elementId: Id }, OneRequest>({
    path,
    body: byId,
    answer({ account: { user }, body, backend }) {
      // Looked up for this user, so an id alone is not enough to reach a prescription.
      const it = findPrescription(backend, user, body.elementId);
      if (!it) return NO_SUCH_PRESCRIPTION;
      // The row is built before the change, because the checks read what it allows in the present
      // state.
      if (!isAllowed(it, rowOf(it, user, backend), user)) return refuse('This is not possible for this prescription.');
      // Object.assign alters the found prescription itself, and the row is built again afterwards
      // so that the answer shows the new state. An action without a change, such as the reminder,
      // assigns nothing and only gives its message.
      return ok({ element: rowOf(Object.assign(it, change), user, backend) }, message);
    },
  });

/**
 * Shared by the list of fulfilled prescriptions and its export, so that both take the same
 * filters. The section is fixed, which keeps the other sections from being exported.
 */
const fulfilled = {
  search: z.string(),
  'request-from-section': z.literal('fulfilled'),
  year: z.number().min(2000).optional(),
  month: z.number().min(1).max(12).optional(),
};
const paged = { page: z.number().min(1), search: z.string() };

export const lists: Area = {
  endpoints: [
    endpoint<InboxRequest, RequestListAnswer>({
      path: API_URL.PRODUCT_PRESCRIPTION_REQUESTS_LIST,
      body: z.strictObject({ ...paged, status: z.enum(['pending', 'rejected']) }),
      answer({ account: { user }, body, backend }) {
        // The search runs on the prescriptions, before the rows are made, and the paging comes
        // after it, so a page is cut from the matches.
        const rows = inboxOf(backend, user, body.status)
          .filter(isFoundBy(body.search, backend))
          .map((it) => inboxRowOf(it, backend));
        return ok({ ...pageOf(rows, body), listType: listTypeOf(user) });
      },
    }),

    endpoint({
      path: API_URL.PRODUCT_PRESCRIPTION_REJECT,
      body: z.strictObject({ elementId: id, note: z.string().min(1) }),
      answer({ account: { user }, body, backend }) {
        // Only the pending inbox is searched, so a request that has left it, for instance by being
        // rejected, counts as not found.
        const it = inboxOf(backend, user, 'pending').find((request) => sameId(request.id, body.elementId));
        if (!it) return NO_SUCH_PRESCRIPTION;
        // The status and the note are set together; the schema has already refused an empty note.
        it.status = 'rejected';
        it.rejectionNote = body.note;
        return ok({}, 'Prescription request rejected successfully.');
      },
    }),

    endpoint<RequestListRequest, RequestListAnswer>({
      path: API_URL.PRESCRIPTION_REQUESTS_LIST,
      body: z.union([
        z.strictObject({ ...paged, 'request-from-section': z.literal('all'), clientId: id.optional() }),
        z.strictObject({ ...paged, 'request-from-section': z.enum(['archived', 'unfulfilled']) }),
        z.strictObject({ ...paged, ...fulfilled }),
        z.strictObject({ ...fulfilled, limit: z.literal(-1), action: z.literal('export') }),
      ]),
      answer({ account: { user }, body, backend }) {
        // Sections whose schema lacks one of these fields leave it `undefined`, and the matching
        // filter then lets the rows through.
        const { 'request-from-section': section, clientId, year, month } = body;
        const listType = listTypeOf(user);
        // For a date of 2024-03-15 the year 2024 matches, and so does the month 3, since "03" is
        // made a number. A month without a year matches that month in any year. The last step
        // renames `pdf` to `pdf_url` for the fulfilled section only, as its answer uses another
        // key.
        const rows = prescriptionsSeenBy(backend, user)
          .filter(SECTIONS[section])
          .filter(isFoundBy(body.search, backend))
          .filter((it) => !clientId || sameId(it.client.client_id, clientId))
          .filter(({ date }) => (!year || sameId(date.slice(0, 4), year)) && (!month || +date.slice(5, 7) === month))
          .map((it) => rowOf(it, user, backend))
          .map(({ pdf, ...row }) => ({ ...row, [section === 'fulfilled' ? 'pdf_url' : 'pdf']: pdf }));
        // Only the export of the fulfilled section can carry an action, so the other requests
        // return one page here.
        if (!body.action) return ok({ ...pageOf(rows, body), listType });

        // Uses the whole filtered list and not a page of it. The rows go out by mail, which is why
        // the answer below is empty.
        const text = rows.map((row) => `${row.readable_id} ${row.client_name}`).join(', ');
        backend.mails.push({ to: user.usr_email, subject: 'Your fulfilled prescriptions', text });
        return ok({ elements: [], total: 0, listType }, 'The export has been sent to your email address.');
      },
    }),

    endpoint<{ elementId: Id; type?: string }, OneRequest>({
      path: API_URL.PRESCRIPTION_REQUEST_DETAILS,
      body: z.strictObject({ elementId: id, type: z.enum(['prescriber', 'prescription']).optional() }),
      answer({ account: { user }, body, backend }) {
        const it = findPrescription(backend, user, body.elementId);
        // A prescription that is not written yet is shown only when the type `prescriber` is asked
        // for. Leaving the type out works like `prescription`, and an unwritten one is then
        // answered as if it did not exist.
        if (!it || (!it.isWritten && body.type !== 'prescriber')) return NO_SUCH_PRESCRIPTION;
        return ok({ element: detailsOf(it, backend) });
      },
    }),

    rowAction(
      API_URL.PRESCRIPTION_REQUESTS_ARCHIVE,
      'Prescription archived successfully.',
      (it, row) => !it.isArchived && row.allow_archive,
      { isArchived: true },
    ),
    rowAction(
      API_URL.PRESCRIPTION_REQUESTS_UNARCHIVE,
      'Prescription unarchived successfully.',
      (it) => !!it.isArchived,
      {
        isArchived: false,
      },
    ),
    rowAction(
      API_URL.PRESCRIPTION_REREQUEST_NOTIFY,
      'Your prescriber has been notified.',
      (it, row, user) => row.allow_resubmit && isRequesterOf(it, user),
      { status: 'rerequested' },
    ),
    rowAction(
      API_URL.PRESCRIPTION_REQUEST_PAYMENT_REMINDER,
      'Reminder sent successfully.',
      (it, _, user) => isUnderWay(it) && !it.itemsPaidOn && isPrescriberOf(it, user),
    ),
  ],
};
