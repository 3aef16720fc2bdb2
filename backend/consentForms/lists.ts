// Listing and reading filled forms, and what a list can do with one.
import { z } from 'zod';
import { reverseDate } from '@/constants/dates';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { ElementOf, ListOf } from '@/services/envelope';
import type {
  FilledConsentFormListItem,
  FilledConsentFormQuery,
  FilledConsentFormRecord,
  ForwardFilledConsentFormRequest,
} from '@/store/consentForms/types';
import { app, type Area, byId, endpoint, id, matches, ok, pageOf, refuse } from '../area';
import { askFormDeposit } from '../payments/book';
import type { Account, Backend } from '../Backend';
import { aftercareOf } from '../practice/aftercare';
import { memberWithId } from '../prescribers/network';
import {
  filledFormsOf,
  findFilledForm,
  pdfAddressOf,
  recordOf,
  removeFilledForm,
  sendFormLink,
  shownDate,
  type StoredForm,
} from './records';
import { day, NO_SUCH_FORM } from './saving';

const oneForm = byId;
const oneFormFromApp = oneForm.extend({ 'request-from': app });
/**
 * No other sort is accepted, because the answer has just one order: the stored order reversed.
 */
const newestFirst = { sortBy: z.literal('created_at'), sortOrder: z.literal('DESC') };
/**
 * A strict object, so an unknown key fails the request. The days may be empty, which switches that
 * filter off in isWanted.
 */
const ownList = z.strictObject({
  'request-from': z.literal('app-filled-consent-forms'),
  page: z.number().min(1),
  'from-date': day,
  'to-date': day,
  search: z.string(),
  clinic: id.optional(),
});

/**
 * Chooses whose forms to search: the account's own, or those of a practitioner who shared them
 * with this prescriber. Each path returns a filtered copy, which the caller may reorder without
 * touching the stored array.
 */
function formsFor(account: Account, query: FilledConsentFormQuery, backend: Backend) {
  // The plain list leaves out forms that still wait for the client. wasForwarded is set when a
  // form is created as "sent" and stays set, so once the client completes it, the form appears in
  // both lists.
  if (query['request-from'] === 'app-filled-consent-forms')
    return filledFormsOf(account).forms.filter((it) => (query['data-type'] ? it.wasForwarded : it.status !== 'sent'));
  // The id is present here, because the one request shape that gets this far requires it. An
  // unknown practitioner yields an empty list.
  const practitioner = backend.accountWithId(query.practitioner_id!);
  const forms = practitioner ? filledFormsOf(practitioner).forms : [];
  // The forms belong to another account, so only those that name this user among their prescribers
  // are given.
  return forms.filter((form) => form.prescriberIds.some((it) => sameId(it, account.user.usr_id)));
}

function isWanted({ fields }: StoredForm, query: FilledConsentFormQuery) {
  const words = [fields.client_name, fields.clinic_name, ...fields.form_types.map((it) => it.name)].join('\n');
  // Every filter must pass, and an empty one lets everything through. Stored days are YYYY-MM-DD,
  // so comparing them as text follows the calendar, with both end days included: 2024-03-05 lies
  // between 2024-03-01 and 2024-03-05.
  return (
    matches(words, query.search) &&
    (!query.clinic || sameId(query.clinic, fields.clinic_id)) &&
    (!query['from-date'] || fields.date >= reverseDate(query['from-date'])) &&
    (!query['to-date'] || fields.date <= reverseDate(query['to-date']))
  );
}

/**
 * Apart from the prescriber's list, forms are looked up within the caller's own account, so the id
 * of a form in another account is answered like one that doesn't exist.
 */
export const lists: Area = {
  endpoints: [
    endpoint<FilledConsentFormQuery, ListOf<FilledConsentFormListItem>>({
      path: API_URL.GET_FILLED_CONSENT_FORMS,
      body: z.union([
        ownList,
        ownList.extend({ ...newestFirst, 'data-type': z.literal('forwarded') }),
        z.strictObject({
          ...newestFirst,
          'request-from': z.literal('prescriber-attached-consent-forms'),
          page: z.number().min(1),
          practitioner_id: id,
        }),
      ]),
      answer({ account, backend, body }) {
        // New forms are pushed at the end, so reversing puts the newest first. Filtering comes
        // before paging, so that pages are cut from the matching rows only.
        const rows = formsFor(account, body, backend)
          .filter((form) => isWanted(form, body))
          .reverse()
          .map((form) => ({
            id: form.id,
            pdf: pdfAddressOf(form, backend),
            date: shownDate(form),
            cfr_form_names: form.fields.form_types.map((it) => it.name),
            client_name: form.fields.client_name,
            clinic_name: form.fields.clinic_name,
          }));
        return ok(pageOf(rows, body));
      },
    }),

    endpoint<{ elementId: Id }, ElementOf<FilledConsentFormRecord>>({
      path: API_URL.GET_CONSENT_FORM_DETAILS,
      body: oneForm,
      answer({ account, backend, body }) {
        const form = findFilledForm(account, body.elementId);
        return form ? ok({ element: recordOf(form, backend) }) : NO_SUCH_FORM;
      },
    }),

    endpoint({
      path: API_URL.GET_CONSENT_FORM_HISTORY,
      body: oneForm,
      answer({ account, body }) {
        const form = findFilledForm(account, body.elementId);
        // Entries are already newest first, because noteInHistory puts each one at the front.
        return form ? ok({ updates: form.history }) : NO_SUCH_FORM;
      },
    }),

    endpoint({
      path: API_URL.DELETE_FILLED_CONSENT_FORM,
      body: oneFormFromApp,
      answer({ account, body }) {
        const form = findFilledForm(account, body.elementId);
        if (!form) return NO_SUCH_FORM;
        // The form's token stops working too, since the pages search the same list: its PDF and
        // its client page then answer 404.
        removeFilledForm(account, form);
        return ok({}, 'Consent form deleted successfully.');
      },
    }),

    endpoint<ForwardFilledConsentFormRequest>({
      path: API_URL.FORWARD_FILLED_CONSENT_FORM,
      body: oneFormFromApp.extend({ emails: z.array(z.string()), 'forward-prescriber': id.optional() }),
      answer({ account, backend, body }) {
        const form = findFilledForm(account, body.elementId);
        // Looks the member up instead of taking the id as sent, so an unknown prescriber counts as
        // none. The 0 stands in when the request names nobody.
        const prescriberId = memberWithId(backend, body['forward-prescriber'] ?? 0)?.user.usr_id;
        if (!form) return NO_SUCH_FORM;
        // Refuses before anything is changed or mailed. With at least one email address, a
        // prescriber who isn't found doesn't stop the mails.
        if (!body.emails.length && !prescriberId) return refuse('Please add an email address or a prescriber.');
        // This entry is what makes the form show up in the prescriber's list. Forwarding twice
        // adds the id twice, but the list still shows the form once.
        if (prescriberId) form.prescriberIds.push(prescriberId);
        // The mail holds the PDF's address, which finds the form by its token alone, so the
        // receiver needs no account.
        for (const to of body.emails)
          backend.mails.push({
            to,
            subject: `Consent form of ${form.fields.client_name}`,
            text: pdfAddressOf(form, backend),
          });
        return ok({}, 'Consent form forwarded successfully.');
      },
    }),

    endpoint({
      path: API_URL.SEND_CONSENT_FORM_AFTERCARES,
      body: oneFormFromApp,
      answer({ account, backend, body }) {
        const fields = findFilledForm(account, body.elementId)?.fields;
        if (!fields) return NO_SUCH_FORM;
        // Starts from the account's documents, so the names come in that order, and an id whose
        // document is no longer there drops out.
        const names = aftercareOf(account)
          .documents.filter((document) => fields.aftercare_ids.some((it) => sameId(it, document.aftcr_dc_id)))
          .map((document) => document.aftcr_dc_name);
        // Covers a form without aftercare ids as well as one whose documents are all gone.
        if (!names.length) return refuse('This consent form has no aftercare documents.');
        backend.mails.push({ to: fields.client_email, subject: 'Your aftercare advice', text: names.join(', ') });
        return ok({}, 'Aftercare documents sent successfully.');
      },
    }),

    endpoint({
      path: API_URL.RESEND_CONSENT_FORM_DEPOSIT_LINK,
      body: oneForm.extend({ type: z.literal('consent_form'), 'request-from': z.literal('calendar').optional() }),
      answer({ account, backend, body }) {
        const form = findFilledForm(account, body.elementId);
        if (!form) return NO_SUCH_FORM;
        // What is resent depends on what is still open: the form itself until it is filled, then
        // the deposit while it is pending. With neither left, the request is refused.
        if (form.status !== 'filled') sendFormLink(form, backend);
        else if (form.fields.deposit_status === 'pending') askFormDeposit(account, form, backend);
        else return refuse('The client has already completed this consent form.');
        return ok({}, 'Link resent successfully.');
      },
    }),
  ],
};
