/*
 * Declares the requests for aftercare documents: a load for the list, and changes that save,
 * forward and delete. Each declaration yields a watcher to dispatch and the success and error
 * actions that follow, which are then exported under names of their own. Of these,
 * `aftercareReducer` listens to the listing's two outcomes only, so a change leaves the stored
 * list as it was until the listing is requested again.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { type ElementOf, type ListOf, listOf } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  AftercareForwardPayload,
  AftercareTemplateQuery,
  AftercareTemplateRecord,
  AftercareTemplateSavePayload,
} from './templateTypes';

export const aftercareTemplateListingActionWatcher = load<AftercareTemplateQuery, ListOf<AftercareTemplateRecord>>()({
  stem: 'AFTERCARE_TEMPLATE_LISTING',
  path: API_URL.AFTERCARE_TEMPLATE_LIST,
  // The store gets the bare rows, since `aftercareReducer` types `data` as an array. The requester
  // still gets the whole answer, which is why `aftercareSource` reads `data.elements`.
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: aftercareTemplateListingWatcher,
  success: aftercareTemplateListingSuccess,
  error: aftercareTemplateListingError,
} = aftercareTemplateListingActionWatcher;

/**
 * Goes out as multipart because the payload may carry a picked file in `template_file`. One
 * request serves both cases: with `elementId` it changes a document, without it a new one is made.
 */
export const aftercareTemplateSaveActionWatcher = change<
  AftercareTemplateSavePayload,
  ElementOf<AftercareTemplateRecord>
>()({
  stem: 'AFTERCARE_TEMPLATE_SAVE',
  path: API_URL.AFTERCARE_TEMPLATE_SAVE,
  foundIn: 'your aftercare documents',
  sendAs: 'multipart',
});
export const {
  watcher: aftercareTemplateSaveWatcher,
  success: aftercareTemplateSaveSuccess,
  error: aftercareTemplateSaveError,
} = aftercareTemplateSaveActionWatcher;

/**
 * The name and email travel beside `client_id` because that id is 0 for someone outside the
 * directory, and then they alone say who the recipient is.
 */
export const aftercareTemplateForwardActionWatcher = change<AftercareForwardPayload>()({
  stem: 'AFTERCARE_TEMPLATE_FORWARD',
  path: API_URL.AFTERCARE_TEMPLATE_FORWARD,
});
export const {
  watcher: aftercareTemplateForwardWatcher,
  success: aftercareTemplateForwardSuccess,
  error: aftercareTemplateForwardError,
} = aftercareTemplateForwardActionWatcher;

export const aftercareTemplateDeleteActionWatcher = change<{ elementId: Id }>()({
  stem: 'AFTERCARE_TEMPLATE_DELETE',
  path: API_URL.AFTERCARE_TEMPLATE_DELETE,
});
export const {
  watcher: aftercareTemplateDeleteWatcher,
  success: aftercareTemplateDeleteSuccess,
  error: aftercareTemplateDeleteError,
} = aftercareTemplateDeleteActionWatcher;
