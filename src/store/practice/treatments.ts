/*
 * Declares the treatment requests and reshapes their answers for the screens. The same listing
 * path is used twice: once for the treatment list, with rows renamed into list items, and once for
 * pick lists, with the rows untouched. Suggested treatments are brought into nearly the same shape
 * and also published through the treatment list's success action, so `clinicReducer` can show them
 * in its place. Selecting a treatment involves no request and is a plain action.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { type Empty, listOf, type ListOf } from '@/services/envelope';
import { ActionTypes } from '../ActionTypes';
import { plain } from '../creators';
import { change, load } from '../operation';
import type {
  DefaultTreatment,
  TreatmentListItem,
  TreatmentListRequest,
  TreatmentRecord,
  TreatmentSaveRequest,
  TreatmentTiming,
} from './types';

/**
 * `added: true` tells a clinic's own treatment from a suggestion, which has `added: false`. A row
 * without a clinic gets `clinicId` 0 and an empty `clinicName`, and a null description becomes
 * empty text; a null `time` is passed on as it is.
 */
const listItemOf = (row: TreatmentRecord): TreatmentListItem => ({
  id: row.cln_treat_id,
  name: row.cln_treat_name,
  price: row.cln_treat_price,
  description: row.cln_treat_desc ?? '',
  added: true,
  additional_data: row.additional_data,
  time: row.cln_treat_time,
  clinicId: row.minimal_clinic?.cln_id ?? 0,
  clinicName: row.minimal_clinic?.cln_name ?? '',
});

function pageOf(data: ListOf<TreatmentRecord>) {
  // `total` is passed along with the rows, because one page alone does not tell how many
  // treatments there are.
  const { elements, total } = listOf(data);
  return { treatments: elements.map(listItemOf), total };
}

/**
 * A suggestion has no id of its own, so its name stands in: "Peel" at 50 becomes `{ id: 'Peel',
 * name: 'Peel', price: 50, added: false }`. Two suggestions with the same name would share an id,
 * and the id is text here but a number in a `TreatmentListItem`.
 */
const suggestionsOf = ({ elements }: { elements: DefaultTreatment[] }) =>
  elements.map(({ name, price, description }) => ({ id: name, name, price, description, added: false }));

/** For the treatment list: gives `TreatmentListItem`s. */
export const treatmentListActionWatcher = load<TreatmentListRequest, ListOf<TreatmentRecord>>()({
  stem: 'TREATMENT_LIST',
  path: API_URL.LIST_TREATMENTS,
  // The return type is widened to `object` on purpose: `treatmentListSuccess` is also given the
  // bare array of suggestions further down, which `{ treatments, total }` would not accept.
  keep: (data): object => pageOf(data),
  result: pageOf,
});
export const {
  watcher: treatmentListWatcher,
  success: treatmentListSuccess,
  error: treatmentListError,
} = treatmentListActionWatcher;

/** For pick lists: gives the server's own rows. */
export const listTreatmentsActionWatcher = load<TreatmentListRequest, ListOf<TreatmentRecord>>()({
  stem: 'LIST_TREATMENTS',
  path: API_URL.LIST_TREATMENTS,
});
export const {
  watcher: listTreatmentsWatcher,
  success: listTreatmentsSuccess,
  error: listTreatmentsError,
} = listTreatmentsActionWatcher;

/** Saves a treatment, new or not. */
export const treatmentUpdateActionWatcher = change<TreatmentSaveRequest>()({
  stem: 'TREATMENT_UPDATE',
  path: API_URL.SAVE_TREATMENT,
  foundIn: 'your treatments',
  // Nothing of the answer is stored. `clinicReducer` needs only the event itself, to clear
  // `currentTreatmentObj`.
  keep: () => ({}),
});
export const {
  watcher: treatmentUpdateWatcher,
  success: treatmentUpdateSuccess,
  error: treatmentUpdateError,
} = treatmentUpdateActionWatcher;

/**
 * `clinicReducer` does not react to a deletion, so `clinicTreatments` still has the row until the
 * list is loaded again.
 */
export const treatmentDeleteActionWatcher = change<{ elementId: Id }>()({
  stem: 'TREATMENT_DELETE',
  path: API_URL.DELETE_TREATMENTS,
});
export const {
  watcher: treatmentDeleteWatcher,
  success: treatmentDeleteSuccess,
  error: treatmentDeleteError,
} = treatmentDeleteActionWatcher;

/**
 * The answer has no `elements`; its rows are under `timings`, where `timingSource` looks for them.
 */
export const getTreatmentTimingsActionWatcher = load<{ 'request-from': 'app' }, { timings: TreatmentTiming[] }>()({
  stem: 'GET_TREATMENT_TIMINGS',
  path: API_URL.GET_TREATMTN_TIMINGS,
  loader: false,
});
export const {
  watcher: getTreatmentTimingsWatcher,
  success: getTreatmentTimingsSuccess,
  error: getTreatmentTimingsError,
} = getTreatmentTimingsActionWatcher;

// No screen uses the rest.

export const saveTreatmentActionWatcher = change<TreatmentSaveRequest>()({
  stem: 'SAVE_TREATMENT',
  path: API_URL.SAVE_TREATMENT,
});
/**
 * Same path as `treatmentUpdateWatcher`, but `clinicReducer` does not listen to this success, so
 * `currentTreatmentObj` stays set.
 */
export const {
  watcher: saveTreatmentWatcher,
  success: saveTreatmentSuccess,
  error: saveTreatmentError,
} = saveTreatmentActionWatcher;

export const defaultTreatmentActionWatcher = load<Empty, { elements: DefaultTreatment[] }>()({
  stem: 'DEFAULT_TREATMENT',
  path: API_URL.DEFAULT_TREATMENTS,
  keep: suggestionsOf,
  // Besides filling `defaultTreatments`, the suggestions take the place of `clinicTreatments`.
  // They arrive there as a bare array without a `total`.
  onSuccess: (data, { put }) => put(treatmentListSuccess(suggestionsOf(data))),
  result: suggestionsOf,
});
export const {
  watcher: defaultTreatmentWatcher,
  success: defaultTreatmentSuccess,
  error: defaultTreatmentError,
} = defaultTreatmentActionWatcher;

/**
 * Sets `currentTreatmentObj` directly; the next `treatmentUpdateSuccess` resets it to null.
 */
export const treatmentSelectionSuccess = plain<object>(ActionTypes.TREATMENT_SELECTION_SUCCESS);
