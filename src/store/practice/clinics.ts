import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import { creators } from '../creators';
import { operation } from '../operation';
import type { ClinicListRequest, ClinicRecord } from './types';

export const allClinicActionWatcher = operation<ClinicListRequest | undefined, ListOf<ClinicRecord>>()({
  stem: 'ALL_CLINIC',
  path: API_URL.CLINICS_LIST,
  body: (query) => ({ ...query, limit: -1, 'request-from': 'filter-clinics' }),
  loader: false,
  // It follows a clinic's save, after which another screen takes the focus.
  survivesFocus: true,
  keep: (data) => data.elements,
});
export const { watcher: allClinicWatcher, success: allClinicSuccess, error: allClinicError } = allClinicActionWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: clinicDeleteWatcher,
  success: clinicDeleteSuccess,
  error: clinicDeleteError,
} = creators('CLINIC_DELETE');
export const {
  watcher: clinicDetailWatcher,
  success: clinicDetailSuccess,
  error: clinicDetailError,
} = creators('CLINIC_DETAIL');
export const {
  watcher: clinicListingWatcher,
  success: clinicListingSuccess,
  error: clinicListingError,
} = creators('CLINIC_LISTING');
export const {
  watcher: clinicRemoveImageWatcher,
  success: clinicRemoveImageSuccess,
  error: clinicRemoveImageError,
} = creators('CLINIC_REMOVE_IMAGE');
export const {
  watcher: clinicSaveWatcher,
  success: clinicSaveSuccess,
  error: clinicSaveError,
} = creators('CLINIC_SAVE');
