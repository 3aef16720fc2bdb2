/*
 * Answers the requests that list, show, save and delete an account's clinics, and the one that
 * removes a clinic's picture. All work on the object from practiceOf, which also holds the
 * treatments, so deleting a clinic can take its treatments along. The finder and the refusal for
 * an unknown clinic are exported because the treatment handlers check clinics in the same way.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { ElementOf } from '@/services/envelope';
import type { ClinicListAnswer, ClinicListRequest, ClinicRecord, ClinicSaveRequest } from '@/store/practice/types';
import { type Area, byId, endpoint, id, ok, pageOf, refuse } from '../area';
import type { Account } from '../Backend';
import { practiceOf } from './clinicSeed';

/**
 * Gives the stored record, not a copy, or undefined when no clinic has the id.
 */
export const findClinic = (account: Account, clinicId: Id) =>
  practiceOf(account).clinics.find((it) => sameId(it.cln_id, clinicId));

export const NO_SUCH_CLINIC = refuse('Clinic not found.');

/**
 * The first entry is { label: "24 hours", value: 24 }.
 */
const EXPIRE_OPTIONS = [24, 48, 72].map((hours) => ({ label: `${hours} hours`, value: hours }));

export const clinics: Area = {
  endpoints: [
    endpoint<ClinicListRequest, ClinicListAnswer>({
      path: API_URL.CLINICS_LIST,
      body: z.strictObject({
        page: z.number().min(1).optional(),
        limit: z.literal(-1).optional(),
        sortBy: z.literal('cln_name').optional(),
        sortOrder: z.literal('ASC').optional(),
        'request-from': z.enum(['app', 'filter-clinics']).optional(),
        'has-no-clinic-treatments': z.literal(true).optional(),
        'send-direct-deposit-expire-options': z.literal(true).optional(),
      }),
      answer({ account, body }) {
        const { clinics, treatments } = practiceOf(account);
        // Sorting works in place, so the rows are copied first to keep the stored order. Without
        // sortBy the highest id comes first, which puts a newly added clinic at the top.
        const rows = [...clinics].sort((a, b) =>
          body.sortBy ? a.cln_name.localeCompare(b.cln_name) : b.cln_id - a.cln_id,
        );
        // The two extras stay undefined unless the request asks for them. The first is true as
        // soon as one clinic has no treatment, as is the case right after a clinic is added.
        return ok({
          ...pageOf(rows, body),
          has_no_clinic_treatments:
            body['has-no-clinic-treatments'] &&
            clinics.some(({ cln_id }) => !treatments.some((it) => it.cln_id === cln_id)),
          expire_options: body['send-direct-deposit-expire-options'] && EXPIRE_OPTIONS,
        });
      },
    }),

    endpoint<{ elementId: Id }, ElementOf<ClinicRecord>>({
      path: API_URL.CLINICS_DETAIL,
      body: byId,
      answer({ account, body }) {
        const element = findClinic(account, body.elementId);
        return element ? ok({ element }) : NO_SUCH_CLINIC;
      },
    }),

    endpoint<ClinicSaveRequest, ElementOf<ClinicRecord>>({
      path: API_URL.CLINICS_SAVE,
      body: z
        .strictObject({
          elementId: id,
          name: z.string().min(1),
          email: z.string().min(1),
          contact_no: z.string().regex(/^\d+$/),
          phone_no_country: z.string().regex(/^\d+$/),
          country_code: z.string().regex(/^[a-z]{2}$/),
          building_no: z.string(),
          street: z.string(),
          address: z.string(),
          city: z.string(),
          zipcode: z.string(),
          clinic_image: z.base64().min(1).nullable(),
          treatments: z.array(z.never()).optional(),
        })
        .refine(
          (body) => !!body.treatments === !body.elementId,
          'treatments goes with a new clinic, and only with that',
        ),
      answer({ account, body, backend }) {
        const practice = practiceOf(account);
        // An empty elementId means a new clinic, for which nothing is found. From here on, stored
        // tells an edit from an addition.
        const stored = findClinic(account, body.elementId);
        if (body.elementId && !stored) return NO_SUCH_CLINIC;
        // The clinic being edited is left out of the comparison, or it could not be saved under
        // its own name.
        if (practice.clinics.some((it) => it !== stored && it.cln_name === body.name))
          return refuse('You already have a clinic with this name.');
        // The counter moves only for a new clinic: the first gets 101, and a treatment added after
        // it 102, as both kinds share lastId. A null clinic_image keeps the stored picture.
        const element = {
          cln_id: stored?.cln_id ?? ++practice.lastId,
          cln_name: body.name,
          cln_email: body.email,
          cln_contact_no: body.contact_no,
          cln_phone_country: body.phone_no_country,
          cln_country_code: body.country_code,
          cln_building_no: body.building_no,
          cln_street: body.street,
          cln_address: body.address,
          cln_city: body.city,
          cln_zipcode: body.zipcode,
          image_url: body.clinic_image ? backend.keepPicture(body.clinic_image) : (stored?.image_url ?? ''),
        };
        // Writes into the existing object, so the clinic keeps its place in the list.
        if (stored) Object.assign(stored, element);
        else practice.clinics.push(element);
        return ok({ element }, 'Clinic saved successfully.');
      },
    }),

    endpoint<undefined, ElementOf<ClinicRecord>>({
      path: API_URL.CLINICS_REMOVE_IMAGE,
      hasPathId: true,
      body: z.undefined(),
      answer({ account, pathId }) {
        const element = findClinic(account, pathId);
        if (!element) return NO_SUCH_CLINIC;
        // Saving with a null picture leaves the old one, so clearing it takes this separate
        // request.
        element.image_url = '';
        return ok({ element }, 'Clinic picture removed successfully.');
      },
    }),

    endpoint({
      path: API_URL.CLINICS_DELETE,
      body: byId,
      answer({ account, body }) {
        const practice = practiceOf(account);
        const clinic = findClinic(account, body.elementId);
        if (!clinic) return NO_SUCH_CLINIC;
        // Both lists are replaced on the shared practice object, where later requests read them.
        // The counter is not turned back.
        practice.clinics = practice.clinics.filter((it) => it !== clinic);
        // Treatments refer to their clinic by id and would otherwise point to nothing. Deleting
        // clinic 2 of the full seed takes treatments 8 to 11 with it.
        practice.treatments = practice.treatments.filter((it) => it.cln_id !== clinic.cln_id);
        return ok({}, 'Clinic deleted successfully.');
      },
    }),
  ],
};
