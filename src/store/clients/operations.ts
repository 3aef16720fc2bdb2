/*
 * Declares the requests for a practitioner's clients: the list, the directory and its details,
 * saving and removing, promotional e-mail and client groups. The medical requests are passed on
 * from their own file. Reads are made with `load` and writes with `change`, and each result is
 * split into a watcher, a success and an error with names of their own. Only the client list
 * narrows its answer with `keep`, and only the directory password acts on its success here.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { type ElementOf, type Empty, type ListOf, listOf } from '@/services/envelope';
import { keepUser } from '../accounts/getProfile';
import type { UserAnswer } from '../accounts/types';
import { change, load } from '../operation';
import type {
  ClientDetails,
  ClientDetailsQuery,
  ClientDirectoryItem,
  ClientDirectoryQuery,
  ClientEmailRequest,
  ClientGroupQuery,
  ClientGroupRecord,
  ClientGroupSaveRequest,
  ClientListQuery,
  ClientRecord,
  ClientSavePayload,
  ClientStatus,
  MedicalFormRecord,
} from './types';

export * from './medical';

export const getClientListActionWatcher = load<ClientListQuery, ListOf<ClientRecord>>()({
  stem: 'GET_CLIENT_LIST',
  path: API_URL.GET_CLIENT_LIST,
  // The success carries the rows alone, unlike that of `clientDirectoryActionWatcher`, which has
  // no such step.
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: getClientListWatcher,
  success: getClientListSuccess,
  error: getClientListError,
} = getClientListActionWatcher;

export const exportClientsActionWatcher = change<Empty>()({
  stem: 'EXPORT_CLIENTS',
  path: API_URL.EXPORT_CLIENTS,
  // The body is undefined whatever the watcher is given.
  body: () => undefined,
});
export const {
  watcher: exportClientsWatcher,
  success: exportClientsSuccess,
  error: exportClientsError,
} = exportClientsActionWatcher;

/**
 * This is the whole operation, while the similarly spelled `updateClientDirectoryPasswordWatcher`
 * below is only its watcher, so check which of the two you import. The setting belongs to the user
 * and not to a client: the answer is a `UserAnswer`, and `keepUser` receives it.
 */
export const updateClientDirecotyPasswordWatcher = change<{ usr_use_password_for_directory: 0 | 1 }, UserAnswer>()({
  stem: 'UPDATE_CLIENT_DIRECTORY_PASSWORD',
  path: API_URL.UPDATE_CLIENT_DIRECTORY_PASSWORD,
  onSuccess: keepUser,
});
export const {
  watcher: updateClientDirectoryPasswordWatcher,
  success: updateClientDirectoryPasswordSuccess,
  error: updateClientDirectoryPasswordError,
} = updateClientDirecotyPasswordWatcher;

export const clientDirectoryActionWatcher = load<ClientDirectoryQuery, ListOf<ClientDirectoryItem>>()({
  stem: 'CLIENT_DIRECTORY',
  path: API_URL.CLIENT_DIRECTORY,
});
export const {
  watcher: clientDirectoryWatcher,
  success: clientDirectorySuccess,
  error: clientDirectoryError,
} = clientDirectoryActionWatcher;

/**
 * The fields that come back follow `request-from`, so details fetched for 'medical_form' cannot be
 * assumed to serve a screen that needs those of 'consent_form'.
 */
export const clientDirectoryDetailsActionWatcher = load<ClientDetailsQuery, ClientDetails>()({
  stem: 'CLIENT_DIRECTORY_DETAILS',
  path: API_URL.CLIENT_DIRECTORY_DETAILS,
});
export const {
  watcher: clientDirectoryDetailsWatcher,
  success: clientDirectoryDetailsSuccess,
  error: clientDirectoryDetailsError,
} = clientDirectoryDetailsActionWatcher;

/** Saves the record card or the medical form, of a new or a stored client. */
export const createClientActionWatcher = change<ClientSavePayload | MedicalFormRecord, ElementOf<ClientRecord>>()({
  stem: 'CREATE_CLIENT',
  path: API_URL.CREATE_CLIENT,
  foundIn: 'the client directory',
});
export const {
  watcher: createClientWatcher,
  success: createClientSuccess,
  error: createClientError,
} = createClientActionWatcher;

export const removeClientProfileActionWatcher = change<{ elementId: Id }>()({
  stem: 'REMOVE_CLIENT_PROFILE',
  path: API_URL.REMOVE_CLIENT_PROFILE,
});
export const {
  watcher: removeClientProfileWatcher,
  success: removeClientProfileSuccess,
  error: removeClientProfileError,
} = removeClientProfileActionWatcher;

/**
 * Sending 'inactive' puts the client among the deleted ones, which the directory query asks for
 * with that same `status`.
 */
export const clientUpdateStatusActionWatcher = change<{ elementId: Id; status: ClientStatus }>()({
  stem: 'CLIENT_UPDATE_STATUS',
  path: API_URL.CLIENT_UPDATE_STATUS,
});
export const {
  watcher: clientUpdateStatusWatcher,
  success: clientUpdateStatusSuccess,
  error: clientUpdateStatusError,
} = clientUpdateStatusActionWatcher;

/**
 * One request carries the ids of all the chosen clients, so it is not repeated per client.
 */
export const sendClientPromotionalEmailActionWatcher = change<ClientEmailRequest>()({
  stem: 'SEND_CLIENT_PROMOTIONAL_EMAIL',
  path: API_URL.SEND_CLIENT_PROMOTIONAL_EMAIL,
});
export const {
  watcher: sendClientPromotionalEmailWatcher,
  success: sendClientPromotionalEmailSuccess,
  error: sendClientPromotionalEmailError,
} = sendClientPromotionalEmailActionWatcher;

/**
 * `clientGroupSource` asks with `limit` -1 and reads `elements` from the answer; a query may send
 * a `page` instead.
 */
export const clientGroupListingActionWatcher = load<ClientGroupQuery, ListOf<ClientGroupRecord>>()({
  stem: 'CLIENT_GROUP_LISTING',
  path: API_URL.CLIENT_GROUP,
});
export const {
  watcher: clientGroupListingWatcher,
  success: clientGroupListingSuccess,
  error: clientGroupListingError,
} = clientGroupListingActionWatcher;

/**
 * `status` is 0 or 1 here, while a listed group's `cl_grp_status` is text, so a value that was
 * read cannot be sent back as it is.
 */
export const createClientGroupActionWatcher = change<ClientGroupSaveRequest>()({
  stem: 'CREATE_CLIENT_GROUP',
  path: API_URL.SAVE_CLIENT_GROUP,
  foundIn: 'your client groups',
});
export const {
  watcher: createClientGroupWatcher,
  success: createClientGroupSuccess,
  error: createClientGroupError,
} = createClientGroupActionWatcher;
