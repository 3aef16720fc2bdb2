// A practitioner asks, a prescriber writes.
import { z } from 'zod';
import { reverseDate } from '@/constants/dates';
import { API_URL } from '@/constants/endpoints';
import { penniesOf } from '@/constants/money';
import { type Id, isOn, sameId } from '@/constants/values';
import type { UserRecord } from '@/store/accounts/types';
import { type Area, byId, endpoint, id, ok, refuse } from '../area';
import type { Backend } from '../Backend';
import { findOrAddClient } from '../clients/records';
import { connectionBetween, memberOf, memberWithId, prescribes } from '../prescribers/network';
import { findProduct } from '../shop/catalogue';
import { type ClientBody, prescriptionBody, requestBody } from './bodies';
import {
  addPrescription,
  findPrescription,
  isAnswered,
  isRequesterOf,
  NO_SUCH_PRESCRIPTION,
  prescriptionsOf,
  prescriptionsSeenBy,
  today,
} from './records';
import { QUESTIONS } from './seed';

/**
 * The part that requests and written prescriptions have in common, so that `itemsOf` can check
 * both.
 */
type ItemsBody = { 'vendor-id': Id | Id[]; 'product-data': { id: Id; quantity: number; direction?: string }[] };

const NOT_CONNECTED = refuse('You are not connected with this user.');
const WRONG_PHARMACY = refuse('One of the products is not available from this pharmacy.');

/**
 * The id comes separately because the two callers get it differently: a request uses the client
 * that was found or added, a written prescription the id in its body.
 */
const clientOf = (body: ClientBody, client_id: Id) => ({
  client_id,
  client_name: body['client-name'],
  client_email: body['client-email'],
  client_dob: body['client-dob'],
  client_address: body['client-address'],
  client_house_no: body['client-house-no'],
  client_street_name: body['client-street-name'],
  client_city: body['client-city'],
  client_postcode: body['client-postcode'],
  client_phone_no: body['client-mobile'],
  client_phone_country: body['client-phone-country'],
  client_country_code: body['client-country-code'],
  latitude: body.latitude,
  longitude: body.longitude,
});

/** Nothing when a product is not of a pharmacy that the body names. */
function itemsOf(body: ItemsBody, backend: Backend) {
  // Accepts one id or a list: "2" becomes [2], and ["1", "2"] becomes [1, 2].
  const vendorIds = [body['vendor-id']].flat().map(Number);
  const lines = body['product-data'].map(({ id: productId, ...line }) => ({ productId: Number(productId), ...line }));
  // An unknown product yields NaN here, which equals no pharmacy's id, so it counts as not sold.
  const isSold = (productId: number) => vendorIds.includes(Number(findProduct(backend, productId)?.vendor.vnd_id));
  return lines.every(({ productId }) => isSold(productId)) ? { vendorIds, lines } : undefined;
}

/**
 * A connection that exists but has not been accepted does not count.
 */
const areConnected = (backend: Backend, one: UserRecord, other: UserRecord) =>
  connectionBetween(backend, one, other)?.status === 'accepted';

/**
 * The id is taken before the first wait, so files kept in parallel get different ids in their own
 * order: after 200 come 201 and 202. Prescriptions draw on the same counter.
 */
const keepUpload = async (file: File, backend: Backend) => ({
  mcf_id: ++prescriptionsOf(backend).lastId,
  prescription_media: await backend.keepUpload(file),
});

/**
 * The first endpoint adds or renews an unwritten record. The creating endpoint later marks that
 * record as accepted and adds a second, written one, which inherits its evidence.
 */
export const writing: Area = {
  endpoints: [
    endpoint({
      path: API_URL.PRODUCT_PRESCRIPTION_REQUEST,
      body: requestBody,
      async answer({ account, body, backend }) {
        const { user } = account;
        // The body comes in two shapes, and the one with `prp_id` is also the one that can bring
        // files. For the other shape this is undefined and the request is new.
        const ofForm = 'prp_id' in body ? body : undefined;
        const prescriber = memberWithId(backend, body['prescriber-id']);
        if (!prescriber || !areConnected(backend, user, prescriber.user)) return NOT_CONNECTED;
        const items = itemsOf(body, backend);
        if (!items) return WRONG_PHARMACY;
        const edited = findPrescription(backend, user, ofForm?.prp_id);
        // A missing id or 0 means a new request. Otherwise the record must be rejected and the
        // user its requester; its prescriber can see it too, but is refused here.
        if (Number(ofForm?.prp_id) && !(edited?.status === 'rejected' && isRequesterOf(edited, user)))
          return NO_SUCH_PRESCRIPTION;

        // This may add a client, so it comes after the checks: a refused request leaves no client
        // behind.
        const client = findOrAddClient(account, 'client-id' in body ? body['client-id'] : 0, {
          cl_dt_name: body['client-name'],
          cl_dt_email: body['client-email'],
          cl_dt_mobile: body['client-mobile'],
          readable_dob: body['client-dob'],
        });
        // The files are kept before the record is touched. If one fails, an edited request stays
        // as it was.
        const uploads = await Promise.all((ofForm?.uploadConsentForm ?? []).map((file) => keepUpload(file, backend)));
        // New files join the earlier ones: one kept before and two sent now make three.
        const request = {
          ...items,
          prescriberId: prescriber.id,
          requesterId: memberOf(user).id,
          client: clientOf(body, client.cl_dt_id),
          notes: body.prescription_notes,
          consentFormId: Number(body.consent_form_id),
          linksMedicalForm: isOn(body.is_medical_form_enabled),
          uploads: [...(edited?.uploads ?? []), ...uploads],
        };
        // Puts an edited record back at the start, so even a rejected written prescription becomes
        // a pending request again. A new record gets matching values from `filledIn`.
        const afresh = {
          isWritten: false,
          status: 'pending',
          step: 1,
          date: today(),
          rejectionNote: '',
          questions: [],
        };
        // Changes the record in place, so it keeps its id, token and place in the list, and both
        // parties see the new content.
        if (edited) Object.assign(edited, request, afresh);
        else addPrescription(backend, request);

        // The client is written to only when the request names forms to fill in.
        if (body.form_types?.length) {
          const text = `Dear ${body['client-name']}, ${user.usr_name} needs your forms for a prescription.`;
          backend.mails.push({ to: body['client-email'], subject: 'Please complete your forms', text });
        }
        return ok({});
      },
    }),

    endpoint({
      path: API_URL.DELETE_UPLOADED_CONSENT_FORM,
      body: byId,
      answer({ account: { user }, body, backend }) {
        const isMeant = ({ mcf_id }: { mcf_id: Id }) => sameId(mcf_id, body.elementId);
        // Either party may remove the file. Several records can hold it, since a written
        // prescription takes over the uploads of its request, so it is removed from all that the
        // user sees.
        const holders = prescriptionsSeenBy(backend, user).filter((it) => it.uploads.some(isMeant));
        if (!holders.length) return refuse('File not found.');
        // Assigns a new array instead of changing the old one, because a request and its
        // prescription may hold the same array.
        for (const it of holders) it.uploads = it.uploads.filter((upload) => !isMeant(upload));
        return ok({}, 'Consent form removed successfully.');
      },
    }),

    endpoint({
      path: API_URL.PHARMACY_QUESTIONS,
      body: z.strictObject({ ids: z.array(id).min(1) }),
      // A pharmacy without questions adds nothing: ids 1 and 2 give three questions, ids 1 and 3
      // give two.
      answer: ({ body }) =>
        ok({ questions: body.ids.flatMap((it) => QUESTIONS[it] ?? []).map((ppq_question) => ({ ppq_question })) }),
    }),

    endpoint({
      path: API_URL.CREATE_PRESCRIPTION_REQUEST,
      body: prescriptionBody,
      answer({ account: { user }, body, backend }) {
        if (!prescribes(user)) return refuse('Only a prescriber can create a prescription.');
        if (body['verification-code'] !== user.usr_verification_code) return refuse('Invalid verification code.');
        const requester = memberWithId(backend, body['behalf-of-prescriber']);
        // Prescribers may write for themselves without a connection. The test compares objects, so
        // it relies on the member holding the very user object of the account.
        if (!requester || (requester.user !== user && !areConnected(backend, user, requester.user)))
          return NOT_CONNECTED;
        const items = itemsOf(body, backend);
        if (!items) return WRONG_PHARMACY;

        const named = [body['prescription-request-id'], body['parent-prescription-request-id']];
        const [request, parent] = named.map((it) => findPrescription(backend, user, it));
        // An id that was given must lead to a record of the same requester. With 105 and 0, the
        // first is checked and the second passes as not given.
        if ([request, parent].some((it, index) => Number(named[index]) && it?.requesterId !== requester.id))
          return NO_SUCH_PRESCRIPTION;
        // With a parent, only the parent's status decides. Its request was normally accepted long
        // ago, and that must not block the new version.
        if (parent ? parent.status === 'recreated' : request && isAnswered(request))
          return refuse('This prescription has already been created.');
        // The statuses change only after all checks, so a refusal leaves both records alone. An
        // accepted request leaves the inbox, and a recreated parent cannot be re-created twice.
        if (request) request.status = 'accepted';
        if (parent) parent.status = 'recreated';

        // The body does not supply the evidence; it comes from the parent first, then the request.
        // With neither, the uploads are an empty list.
        const { consentFormId, linksMedicalForm, uploads = [] } = parent ?? request ?? {};
        // Being written, it starts at "payment-pending" and step 2 through `filledIn`. A price
        // that yields no pennies becomes a fee of 0, and `owesFee` is then false.
        addPrescription(backend, {
          ...items,
          isWritten: true,
          prescriberId: memberOf(user).id,
          requesterId: requester.id,
          client: clientOf(body, body['client-id']),
          date: reverseDate(body.date),
          notes: body.prescription_notes,
          questions: Object.values(body.qas).flat(),
          fee: penniesOf(body['prescription-price']) ?? 0,
          requestId: request?.id,
          parentId: parent?.id,
          ...{ consentFormId, linksMedicalForm, uploads },
        });
        return ok({}, 'Prescription created successfully.');
      },
    }),
  ],
};
