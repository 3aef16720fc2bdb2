/*
 * Declares the clinic requests and turns the server's clinic record into the form that the editor
 * works with. Two loads share one path: a paged or sorted listing for whoever asks, and a full
 * list that refreshes the shared copy in `generalReducer`. Saving and deleting trigger that full
 * list once they succeed. Removing a picture does not, but hands the updated form back to its
 * requester.
 */
import { API_URL } from '@/constants/endpoints';
import { type Id, textOf } from '@/constants/values';
import { type ElementOf, type ListOf, listOf } from '@/services/envelope';
import { change, load } from '../operation';
import type { ClinicForm, ClinicListAnswer, ClinicListRequest, ClinicRecord, ClinicSaveRequest } from './types';

/**
 * Fills every gap with an empty string, so the form's text fields never hold null. A record with
 * calling code "44" and country "gb" becomes "+44" and "GB"; an empty calling code stays empty and
 * does not become a lone "+". Saving expects "44" and "gb" again, so the editor has to convert
 * both back.
 */
const clinicFormOf = ({ element }: ElementOf<ClinicRecord>): ClinicForm => ({
  elementId: element.cln_id,
  name: element.cln_name,
  email: element.cln_email ?? '',
  contact_no: textOf(element.cln_contact_no),
  profilePictureUrl: element.image_url ?? '',
  building_no: textOf(element.cln_building_no),
  street: element.cln_street ?? '',
  address: element.cln_address ?? '',
  city: element.cln_city ?? '',
  zipcode: textOf(element.cln_zipcode),
  phone_country: element.cln_phone_country ? `+${element.cln_phone_country}` : '',
  country_code: element.cln_country_code?.toUpperCase() ?? '',
  treatments: [],
});

export const allClinicActionWatcher = load<ClinicListRequest | undefined, ListOf<ClinicRecord>>()({
  stem: 'ALL_CLINIC',
  path: API_URL.CLINICS_LIST,
  // The fixed values come after the spread and so win over the caller's. Spreading `undefined`
  // adds nothing, so the call without a query sends just these two.
  body: (query) => ({ ...query, limit: -1, 'request-from': 'filter-clinics' }),
  loader: false,
  // It follows a clinic's save, after which another screen takes the focus.
  survivesFocus: true,
  // `generalReducer.clinics` is a plain array of records, so the envelope is taken off here.
  keep: (data) => listOf(data).elements,
});
export const { watcher: allClinicWatcher, success: allClinicSuccess, error: allClinicError } = allClinicActionWatcher;

export const clinicListingActionWatcher = load<ClinicListRequest, ClinicListAnswer>()({
  stem: 'CLINIC_LISTING',
  path: API_URL.CLINICS_LIST,
  // Only the rows are stored. The optional `has_no_clinic_treatments` and `expire_options` reach
  // the requester alone, through the whole answer.
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: clinicListingWatcher,
  success: clinicListingSuccess,
  error: clinicListingError,
} = clinicListingActionWatcher;

/**
 * The same conversion is given twice because `keep` shapes what goes to the store and `result`
 * what the requester receives. Dropping one would leave the two with different shapes.
 */
export const clinicDetailActionWatcher = load<{ elementId: Id }, ElementOf<ClinicRecord>>()({
  stem: 'CLINIC_DETAIL',
  path: API_URL.CLINICS_DETAIL,
  keep: clinicFormOf,
  result: clinicFormOf,
});
export const {
  watcher: clinicDetailWatcher,
  success: clinicDetailSuccess,
  error: clinicDetailError,
} = clinicDetailActionWatcher;

export const clinicSaveActionWatcher = change<ClinicSaveRequest, ElementOf<ClinicRecord>>()({
  stem: 'CLINIC_SAVE',
  path: API_URL.CLINICS_SAVE,
  foundIn: 'your clinics',
  // Refreshes the shared list, so a new or renamed clinic shows up there. The argument is
  // `undefined` because the request adds its own limit and origin.
  afterwards: () => allClinicWatcher(undefined),
});
export const {
  watcher: clinicSaveWatcher,
  success: clinicSaveSuccess,
  error: clinicSaveError,
} = clinicSaveActionWatcher;

export const clinicRemoveImageActionWatcher = change<{ elementId: Id }, ElementOf<ClinicRecord>>()({
  stem: 'CLINIC_REMOVE_IMAGE',
  path: API_URL.CLINICS_REMOVE_IMAGE,
  // The clinic's id is sent as part of the path, which is why the body below is empty.
  pathId: ({ elementId }) => elementId,
  body: () => undefined,
  result: clinicFormOf,
});
export const {
  watcher: clinicRemoveImageWatcher,
  success: clinicRemoveImageSuccess,
  error: clinicRemoveImageError,
} = clinicRemoveImageActionWatcher;

export const clinicDeleteActionWatcher = change<{ elementId: Id }>()({
  stem: 'CLINIC_DELETE',
  path: API_URL.CLINICS_DELETE,
  // Runs after a success only: a refused deletion leaves the list valid, and no new request is
  // sent.
  afterwards: () => allClinicWatcher(undefined),
});
export const {
  watcher: clinicDeleteWatcher,
  success: clinicDeleteSuccess,
  error: clinicDeleteError,
} = clinicDeleteActionWatcher;
