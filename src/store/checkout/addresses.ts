/*
 * Declares the requests behind the address book: reading it, saving an address, setting a default,
 * removing one, and reading the county list. Each operation's watcher, success and error are
 * exported again under names of their own. Of these, `addressReducer` listens to the four address
 * errors, but not to the county list's.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  AddressBookRecord,
  AddressFormRequest,
  AddressType,
  BillingShippingAddressRequest,
  CountyOption,
} from './addressTypes';

export const addressFetchActionWatcher = load<Empty, AddressBookRecord>()({
  stem: 'ADDRESS_FETCH',
  path: API_URL.GET_ADDRESS,
});
export const {
  watcher: addressFetchWatcher,
  success: addressFetchSuccess,
  error: addressFetchError,
} = addressFetchActionWatcher;

/**
 * Two request shapes share this path: a single form's address, and the billing and shipping pair
 * sent together with the flag that says they are the same.
 */
export const updateAddressActionWatcher = change<AddressFormRequest | BillingShippingAddressRequest>()({
  stem: 'UPDATE_ADDRESS',
  path: API_URL.UPDATE_ADDRESS,
  foundIn: 'your addresses',
});
export const {
  watcher: updateAddressWatcher,
  success: updateAddressSuccess,
  error: updateAddressError,
} = updateAddressActionWatcher;

export const defaultAddressActionWatcher = change<{ address_id: Id; address_type: AddressType }>()({
  stem: 'SET_DEFAULT_ADDRESS',
  path: API_URL.SET_DEFAULT_ADDRESS,
});
export const {
  watcher: setDefaultAddressWatcher,
  success: setDefaultAddressSuccess,
  error: setDefaultAddressError,
} = defaultAddressActionWatcher;

export const removeAddressActionWatcher = change<{ address_id: Id }>()({
  stem: 'REMOVE_ADDRESS',
  path: API_URL.REMOVE_ADDRESS,
});
export const {
  watcher: removeAddressWatcher,
  success: removeAddressSuccess,
  error: removeAddressError,
} = removeAddressActionWatcher;

/**
 * The type lets `elements` be missing, so a reader must allow for an answer without a list.
 */
export const stateListActionWatcher = load<Empty, Partial<ListOf<CountyOption>>>()({
  stem: 'STATE_LIST',
  path: API_URL.STATE_LIST,
});
export const { watcher: stateListWatcher, success: stateListSuccess, error: stateListError } = stateListActionWatcher;
