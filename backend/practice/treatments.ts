/*
 * Answers the requests that list, save and delete an account's treatments, and offers fixed
 * durations and suggested treatments. Treatments are stored with only the id of their clinic, in
 * the practice object that the clinic handlers also use. The clinic's name is added when a list is
 * answered. A save checks the treatment, the clinics and the name before it writes anything.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import type {
  DefaultTreatment,
  TreatmentListRequest,
  TreatmentRecord,
  TreatmentSaveRequest,
} from '@/store/practice/types';
import { app, type Area, byId, endpoint, id, nothing, ok, pageOf, refuse } from '../area';
import type { Account } from '../Backend';
import { findClinic, NO_SUCH_CLINIC } from './clinics';
import { practiceOf, type StoredTreatment } from './clinicSeed';

/**
 * Gives the stored record or undefined, so the caller has to check before changing or removing it.
 */
export const findTreatment = (account: Account, treatmentId: Id) =>
  practiceOf(account).treatments.find((it) => sameId(it.cln_treat_id, treatmentId));

const NO_SUCH_TREATMENT = refuse('Treatment not found.');

/**
 * The first entry is { title: "15 minutes", time: 15 }. All seeded durations are among these.
 */
const TIMINGS = [15, 30, 45, 60, 75, 90, 120, 150, 180].map((time) => ({ title: `${time} minutes`, time }));

const SUGGESTIONS = [
  { name: 'Consultation', price: 0, description: 'A first talk about what is wanted and what is possible.' },
  { name: 'Lip Filler', price: 200, description: 'Up to 1 ml.' },
];

/**
 * Looks the clinic up on each call, so a renamed clinic shows its new name at once. The bare
 * cln_id is taken out of the record and moves into minimal_clinic.
 */
function recordOf(account: Account, { cln_id, ...treatment }: StoredTreatment): TreatmentRecord {
  const clinic = findClinic(account, cln_id);
  return { ...treatment, minimal_clinic: clinic && { cln_id, cln_name: clinic.cln_name } };
}

export const treatments: Area = {
  endpoints: [
    endpoint<TreatmentListRequest, ListOf<TreatmentRecord>>({
      path: API_URL.LIST_TREATMENTS,
      body: z.strictObject({
        cln_id: id,
        page: z.number().min(1).optional(),
        limit: z.literal(-1).optional(),
        sortBy: z.literal('cln_treat_name'),
        sortOrder: z.literal('ASC'),
        'request-from': app.optional(),
      }),
      answer({ account, body }) {
        // A cln_id of 0 stands for all clinics. The filter also makes the copy that is sorted, so
        // the stored order stays as it was.
        const rows = practiceOf(account)
          .treatments.filter((it) => sameId(body.cln_id, 0) || sameId(body.cln_id, it.cln_id))
          .sort((a, b) => a.cln_treat_name.localeCompare(b.cln_treat_name))
          .map((it) => recordOf(account, it));
        return ok(pageOf(rows, body));
      },
    }),

    endpoint<TreatmentSaveRequest>({
      path: API_URL.SAVE_TREATMENT,
      body: z
        .strictObject({
          elementId: id,
          name: z.string().min(1),
          description: z.string().min(1),
          price: z.number().min(0),
          deposit: z.union([z.number().min(0), z.string().regex(/^\d*\.?\d*$/)]),
          cln_id: z.union([id, z.array(id).min(1)]),
          time_required: id,
          consent_forms: z.array(id),
          aftercare_docs: z.array(id),
        })
        .refine(
          (body) => Array.isArray(body.cln_id) === !body.elementId,
          'cln_id is a list for a new treatment, and only for that',
        ),
      answer({ account, body }) {
        const practice = practiceOf(account);
        const { consent_forms, aftercare_docs, deposit } = body;
        const stored = findTreatment(account, body.elementId);
        // Brings both forms of cln_id to a list of numbers: 2 becomes [2], and ["1", "2"] becomes
        // [1, 2]. The conversion matters because includes, used below, does not match "2" with 2.
        const clinicIds = [body.cln_id].flat().map(Number);
        if (body.elementId && !stored) return NO_SUCH_TREATMENT;
        // One unknown clinic refuses the whole request, so a treatment is never added to just some
        // of the chosen clinics.
        if (!clinicIds.every((it) => findClinic(account, it))) return NO_SUCH_CLINIC;
        // Names need to be unique only within a clinic. With the full seed, a new "Lip Filler" for
        // clinics 1 and 2 is refused because clinic 1 has one, but for clinic 2 alone it is
        // accepted. An edited treatment is not compared with itself.
        if (
          practice.treatments.some(
            (it) => it !== stored && it.cln_treat_name === body.name && clinicIds.includes(it.cln_id),
          )
        )
          return refuse('The clinic already has a treatment with this name.');
        // A new treatment becomes a separate record in each clinic, with its own id, and can be
        // edited there on its own. For an edit the shape allows one clinic, so the loop runs once.
        for (const cln_id of clinicIds) {
          // The price is stored as text with two decimals, 89.5 as "89.50", while the deposit
          // stays as it was sent.
          const fields = {
            cln_id,
            cln_treat_name: body.name,
            cln_treat_desc: body.description,
            cln_treat_price: body.price.toFixed(2),
            cln_treat_time: body.time_required,
            additional_data: { consent_forms, aftercare_docs, deposit },
          };
          // The fields include cln_id, so an edit can move a treatment to another clinic while its
          // id stays the same.
          if (stored) Object.assign(stored, fields);
          else practice.treatments.push({ cln_treat_id: ++practice.lastId, ...fields });
        }
        return ok({}, 'Treatment saved successfully.');
      },
    }),

    endpoint({
      path: API_URL.DELETE_TREATMENTS,
      body: byId,
      answer({ account, body }) {
        const practice = practiceOf(account);
        const treatment = findTreatment(account, body.elementId);
        if (!treatment) return NO_SUCH_TREATMENT;
        // The list is replaced on the shared practice object, and lastId stays, so the next
        // treatment gets a fresh id.
        practice.treatments = practice.treatments.filter((it) => it !== treatment);
        return ok({}, 'Treatment deleted successfully.');
      },
    }),

    endpoint({
      path: API_URL.GET_TREATMTN_TIMINGS,
      body: z.strictObject({ 'request-from': app }),
      answer: () => ok({ timings: TIMINGS }),
    }),

    endpoint<Empty, { elements: DefaultTreatment[] }>({
      path: API_URL.DEFAULT_TREATMENTS,
      body: nothing,
      // Suggested prices are plain numbers, unlike the text prices of stored treatments.
      answer: () => ok({ elements: SUGGESTIONS }),
    }),
  ],
};
