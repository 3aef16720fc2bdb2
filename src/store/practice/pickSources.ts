/*
 * Describes the pick lists for clinics, treatments, timings, consent form templates and aftercare
 * documents. Each source pairs a request with its default query, a function that turns the answer
 * into titled items, and the texts to show when there is nothing to pick. The requests are the
 * ordinary store ones, so using a source also updates whatever their reducers hold.
 */
import { getConsentFormsWatcher } from '../consentForms/operations';
import { pickSource, titled } from '../usePickList';
import { aftercareTemplateListingWatcher } from './aftercare';
import { clinicListingWatcher } from './clinics';
import { getTreatmentTimingsWatcher, listTreatmentsWatcher } from './treatments';

/**
 * Loading this source also replaces `clinicReducer.clinics`, since that reducer listens to the
 * same request.
 */
export const clinicSource = pickSource({
  request: clinicListingWatcher,
  query: { limit: -1, sortBy: 'cln_name', sortOrder: 'ASC' },
  // The id field comes first and the title field second. `data` is the whole answer here, although
  // the store keeps only its rows.
  itemsOf: (data) => titled(data.elements, 'cln_id', 'cln_name'),
  emptyText: 'You have not created any clinics!',
});

/** One clinic's treatments: `load({ cln_id })`. */
export const treatmentSource = pickSource({
  request: listTreatmentsWatcher,
  query: { cln_id: 0, limit: -1, sortBy: 'cln_treat_name', sortOrder: 'ASC' },
  // These are the server's own rows, hence the `cln_treat_` names; `treatmentListWatcher` would
  // give renamed ones without `elements`.
  itemsOf: (data) => titled(data.elements, 'cln_treat_id', 'cln_treat_name'),
  emptyText: 'There is no treatment please add one',
  waitingText: 'Please wait, treatments are loading...',
});

export const timingSource = pickSource({
  request: getTreatmentTimingsWatcher,
  query: { 'request-from': 'app' },
  // This answer lists its rows under `timings`, not `elements`. The item's id is `time`, the value
  // that a treatment stores in `cln_treat_time`.
  itemsOf: (data) => titled(data.timings, 'time', 'title'),
  emptyText: 'Unable to get data!',
});

/**
 * Uses the consent forms' own request, not `getConsentFormListWatcher` from the template requests.
 */
export const templateSource = pickSource({
  request: getConsentFormsWatcher,
  query: { limit: -1, sortBy: 'con_frm_name', sortOrder: 'ASC', 'request-from': 'filter-consent-forms' },
  itemsOf: (data) => titled(data.elements, 'con_frm_id', 'con_frm_name'),
  emptyText: 'Please activate consent forms from Consent Form Templates',
  waitingText: 'Items is not loaded yet. Please try again',
});

export const aftercareSource = pickSource({
  request: aftercareTemplateListingWatcher,
  query: { limit: -1, sortBy: 'aftcr_dc_name', sortOrder: 'ASC', 'request-from': 'filter-aftercares' },
  // The store holds these rows too, so a picker's full list replaces a page that was loaded
  // earlier.
  itemsOf: (data) => titled(data.elements, 'aftcr_dc_id', 'aftcr_dc_name'),
  emptyText: 'You have not created any aftercare documents!',
});
