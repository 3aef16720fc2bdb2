/*
 * Defines the requests for insurers, sharps services, CPD services and social media help. Each
 * definition joins a stem, a path and the request and answer types, and is then taken apart into
 * its watcher, success and error creators under names of their own. Lists and details are loads,
 * enquiries are changes. Where `keep` is given, it picks the part of the answer that the success
 * action carries to the marketplace reducers.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ElementOf, ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  CpdEnquiry,
  CpdServiceRecord,
  InsuranceProviderRecord,
  InsuranceQuoteRequest,
  SharpServiceQuoteRequest,
  SharpServiceRecord,
  SocialMediaEnquiry,
} from './types';

/**
 * The empty first call is there for TypeScript: the request and answer types are given by hand,
 * and the second call can still infer the rest from the options.
 */
export const insuranceListingActionWatcher = load<{ page: number }, ListOf<InsuranceProviderRecord>>()({
  stem: 'INSURANCE_LISTING',
  path: API_URL.INSURANCE_LIST,
  // Only the rows go to the store; whatever else the answer holds beside `elements` is dropped on
  // the way.
  keep: (data) => data?.elements,
});
export const {
  watcher: insuranceListingWatcher,
  success: insuranceListingSuccess,
  error: insuranceListingError,
} = insuranceListingActionWatcher;

export const insuranceFetchActionWatcher = load<{ elementId: Id }, ElementOf<InsuranceProviderRecord>>()({
  stem: 'INSURANCE_FETCH',
  path: API_URL.INSURANCE_DETAILS,
  // The whole `data` is kept, so the state holds the wrapper and not the bare record.
  keep: (data) => data,
});
export const {
  watcher: insuranceFetchWatcher,
  success: insuranceFetchSuccess,
  error: insuranceFetchError,
} = insuranceFetchActionWatcher;

export const insuranceContactActionWatcher = change<InsuranceQuoteRequest>()({
  stem: 'INSURANCE_CONTACT',
  path: API_URL.INSURANCE_CONTACT,
  // The answer to an enquiry lands in the same state field as the fetched insurer and replaces it.
  // It has no declared type, which is why that field is `unknown`.
  keep: (data) => data,
});
export const {
  watcher: insuranceContactWatcher,
  success: insuranceContactSuccess,
  error: insuranceContactError,
} = insuranceContactActionWatcher;

export const sharpServiceListingActionWatcher = load<{ page: number }, ListOf<SharpServiceRecord>>()({
  stem: 'SHARP_SERVICE_LISTING',
  path: API_URL.SHARP_SERVICE_LIST,
  keep: (data) => data?.elements,
});
export const {
  watcher: sharpServiceListingWatcher,
  success: sharpServiceListingSuccess,
  error: sharpServiceListingError,
} = sharpServiceListingActionWatcher;

export const sharpServiceFetchActionWatcher = load<{ elementId: Id }, ElementOf<SharpServiceRecord>>()({
  stem: 'SHARP_SERVICE_FETCH',
  path: API_URL.SHARP_SERVICE_DETAILS,
  keep: (data) => data,
});
export const {
  watcher: sharpServiceFetchWatcher,
  success: sharpServiceFetchSuccess,
  error: sharpServiceFetchError,
} = sharpServiceFetchActionWatcher;

/**
 * Without `keep`, and without a handler in the marketplace reducers, a sent enquiry leaves the
 * loaded service as it was.
 */
export const sharpServiceContactActionWatcher = change<SharpServiceQuoteRequest>()({
  stem: 'SHARP_SERVICE_CONTACT',
  path: API_URL.SHARP_SERVICE_CONTACT,
});
export const {
  watcher: sharpServiceContactWatcher,
  success: sharpServiceContactSuccess,
  error: sharpServiceContactError,
} = sharpServiceContactActionWatcher;

export const cpdServiceListingActionWatcher = load<{ page: number }, ListOf<CpdServiceRecord>>()({
  stem: 'CPD_SERVICE_LISTING',
  path: API_URL.CPD_SERVICE_LIST,
  // As with the other lists, a success carries one page of rows, and the reducer puts it in place
  // of the page before.
  keep: (data) => data?.elements,
});
export const {
  watcher: cpdServiceListingWatcher,
  success: cpdServiceListingSuccess,
  error: cpdServiceListingError,
} = cpdServiceListingActionWatcher;

export const cpdServiceFetchActionWatcher = load<{ elementId: Id }, ElementOf<CpdServiceRecord>>()({
  stem: 'CPD_SERVICE_FETCH',
  path: API_URL.CPD_SERVICE_DETAILS,
  keep: (data) => data,
});
export const {
  watcher: cpdServiceFetchWatcher,
  success: cpdServiceFetchSuccess,
  error: cpdServiceFetchError,
} = cpdServiceFetchActionWatcher;

/**
 * Handled like the sharps enquiry: no reducer of the marketplace listens for its success.
 */
export const cpdServiceContactActionWatcher = change<CpdEnquiry>()({
  stem: 'CPD_SERVICE_CONTACT',
  path: API_URL.CPD_SERVICE_CONTACT,
});
export const {
  watcher: cpdServiceContactWatcher,
  success: cpdServiceContactSuccess,
  error: cpdServiceContactError,
} = cpdServiceContactActionWatcher;

/**
 * The one enquiry here that names no provider: its request type has no id, and there is no list or
 * detail to go with it.
 */
export const socialMediaContactActionWatcher = change<SocialMediaEnquiry>()({
  stem: 'SOCIAL_MEDIA_CONTACT',
  path: API_URL.SOCIAL_MEDIA_CONTACT,
});
export const {
  watcher: socialMediaContactWatcher,
  success: socialMediaContactSuccess,
  error: socialMediaContactError,
} = socialMediaContactActionWatcher;
