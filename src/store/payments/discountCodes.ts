import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type { DiscountCodeSaveRequest, PractitionerDiscountCodeRecord } from './types';

export const discountCodeListingActionWatcher = load<{ page: number }, ListOf<PractitionerDiscountCodeRecord>>()({
  stem: 'PRACTITIONER_DISCOUNT_CODE_LISTING',
  path: API_URL.PRACTITIONER_DISCOUNT_CODE_LIST,
});
export const {
  watcher: discountCodeListingWatcher,
  success: discountCodeListingSuccess,
  error: discountCodeListingError,
} = discountCodeListingActionWatcher;

export const discountCodeSaveActionWatcher = change<DiscountCodeSaveRequest>()({
  stem: 'PRACTITIONER_DISCOUNT_CODE_SAVE',
  path: API_URL.PRACTITIONER_DISCOUNT_CODE_SAVE,
  foundIn: 'your discount codes',
  sendAs: 'multipart',
});
export const {
  watcher: discountCodeSaveWatcher,
  success: discountCodeSaveSuccess,
  error: discountCodeSaveError,
} = discountCodeSaveActionWatcher;

export const discountCodeDeleteActionWatcher = change<{ elementId: Id }>()({
  stem: 'DISCOUNT_CODE_DELETE',
  path: API_URL.PRACTITIONER_DISCOUNT_CODE_DELETE,
});
export const {
  watcher: discountCodeDeleteWatcher,
  success: discountCodeDeleteSuccess,
  error: discountCodeDeleteError,
} = discountCodeDeleteActionWatcher;
