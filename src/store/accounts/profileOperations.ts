// The operations that answer with the changed user record.
import { API_URL } from '@/constants/endpoints';
import type { PickedFile } from '@/platform/PickedFile';
import type { Empty } from '@/services/envelope';
import { fromApp, withPlatform } from '../bodies';
import { change } from '../operation';
import { keepUser } from './getProfile';
import type { DocumentsRequest, ProfileUpdateRequest, UserAnswer } from './types';

/**
 * The reply's record goes to the store first and then to the device. Since keepUser ends in
 * persistUser, a changed e-mail address also reaches the remembered sign-in, provided that it was
 * the old address that was remembered.
 */
export const updateProfileActionWatcher = change<ProfileUpdateRequest, UserAnswer>()({
  stem: 'UPDATE_PROFILE',
  path: API_URL.UPDATE_PROFILE,
  body: fromApp,
  onSuccess: keepUser,
});
/**
 * profileReducer listens to getProfileSuccess, which keepUser puts, and not to
 * updateProfileSuccess. Without keepUser the screens would go on showing the old record. The same
 * holds for the other operations here.
 */
export const {
  watcher: updateProfileWatcher,
  success: updateProfileSuccess,
  error: updateProfileError,
} = updateProfileActionWatcher;

/** The picture goes as Base64 text, and so does the company logo. */
export const updateProfilePictureActionWatcher = change<{ profile: string }, UserAnswer>()({
  stem: 'UPDATE_PROFILE_PICTURE',
  path: API_URL.UPLOAD_PROFILE_PICTURE,
  onSuccess: keepUser,
});
export const {
  watcher: updateProfilePictureWatcher,
  success: updateProfilePictureSuccess,
  error: updateProfilePictureError,
} = updateProfilePictureActionWatcher;

/**
 * Nothing is cleared locally: the picture disappears because the returned record no longer names
 * one.
 */
export const removeProfilePictureActionWatcher = change<Empty, UserAnswer>()({
  stem: 'REMOVE_PROFILE_PICTURE',
  path: API_URL.REMOVE_PROFILE_PICTURE,
  onSuccess: keepUser,
});
export const {
  watcher: removeProfilePictureWatcher,
  success: removeProfilePictureSuccess,
  error: removeProfilePictureError,
} = removeProfilePictureActionWatcher;

export const updateCompanyPictureActionWatcher = change<{ company_logo: string }, UserAnswer>()({
  stem: 'UPDATE_COMPANY_PICTURE',
  path: API_URL.UPLOAD_COMPANY_PICTURE,
  onSuccess: keepUser,
});
export const {
  watcher: updateCompanyPictureWatcher,
  success: updateCompanyPictureSuccess,
  error: updateCompanyPictureError,
} = updateCompanyPictureActionWatcher;

/**
 * As with the profile picture, the logo shown comes from the returned record, so the request needs
 * no fields.
 */
export const removeCompanyPictureActionWatcher = change<Empty, UserAnswer>()({
  stem: 'REMOVE_COMPANY_PICTURE',
  path: API_URL.REMOVE_COMPANY_PICTURE,
  onSuccess: keepUser,
});
export const {
  watcher: removeCompanyPictureWatcher,
  success: removeCompanyPictureSuccess,
  error: removeCompanyPictureError,
} = removeCompanyPictureActionWatcher;

/**
 * The new standing is read from the returned record, with no second request for the profile.
 */
export const upgradeToTrainingProviderActionWatcher = change<Empty, UserAnswer>()({
  stem: 'UPGRADE_TO_TRAINING_PROVIDER',
  path: API_URL.UPGRADE_TO_TRAINING_PROVIDER,
  body: withPlatform,
  onSuccess: keepUser,
});
export const {
  watcher: upgradeToTrainingProviderWatcher,
  success: upgradeToTrainingProviderSuccess,
  error: upgradeToTrainingProviderError,
} = upgradeToTrainingProviderActionWatcher;

/**
 * The payload is a plain object type, so the compiler does not check its fields: a misspelt one
 * goes unnoticed until the server answers.
 */
export const assignNewRoleToUserActionWatcher = change<object, UserAnswer>()({
  stem: 'ASSIGN_NEW_ROLE_TO_USER',
  path: API_URL.ASSIGN_NEW_ROLE_TO_USER,
  onSuccess: keepUser,
});
export const {
  watcher: assignNewRoleToUserWatcher,
  success: assignNewRoleToUserSuccess,
  error: assignNewRoleToUserError,
} = assignNewRoleToUserActionWatcher;

/**
 * The field names are free, and a value may be a picked file, which is why the fields go as
 * multipart and not as JSON.
 */
export const uploadDocumentActionWatcher = change<Record<string, string | PickedFile>, UserAnswer>()({
  stem: 'UPLOAD_DOCUMENT',
  path: API_URL.UPLOAD_DOCUMENT,
  sendAs: 'multipart',
  onSuccess: keepUser,
});
export const {
  watcher: uploadDocumentWatcher,
  success: uploadDocumentSuccess,
  error: uploadDocumentError,
} = uploadDocumentActionWatcher;

/**
 * The number is sent as text, although usr_reg_no in the record may also be a number or null: the
 * caller converts it.
 */
export const updateRegistrationNoActionWatcher = change<{ registration_no: string }, UserAnswer>()({
  stem: 'UPDATE_REGISTRATION_NO',
  path: API_URL.UPDATE_REGISTRATION_NO,
  onSuccess: keepUser,
});
export const {
  watcher: updateRegistrationNoWatcher,
  success: updateRegistrationNoSuccess,
  error: updateRegistrationNoError,
} = updateRegistrationNoActionWatcher;

/**
 * Sends the registration number and up to two documents in one request. The forms may be mixed,
 * for example doc_data_0 as text and document-1 as a file; a document with neither field is left
 * as it is.
 */
export const updateDocumentDataActionWatcher = change<DocumentsRequest, UserAnswer>()({
  stem: 'UPDATE_DOCUMENT_DATA',
  path: API_URL.UPDATE_DOCUMENT_DATA,
  sendAs: 'multipart',
  onSuccess: keepUser,
});
export const {
  watcher: updateDocumentDataWatcher,
  success: updateDocumentDataSuccess,
  error: updateDocumentDataError,
} = updateDocumentDataActionWatcher;
