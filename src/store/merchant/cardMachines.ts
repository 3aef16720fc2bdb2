/*
 * Defines the requests for card machines: the data for the form, the application itself, its
 * saving, and the companies on offer with their details. The application is loaded, edited in a
 * form and sent back through the save. The company requests send their input in the address, as
 * query or path, and the others leave `sendAs` unset.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  CardReaderApplicationAnswer,
  CardReaderApplicationRequest,
  CardReaderCompanyRecord,
  CardReaderSaveRequest,
} from './types';

/**
 * `elements` is `unknown`, so its shape must be checked before use.
 */
export const getCardReaderDataActionWatcher = load<object, { elements?: unknown }>()({
  stem: 'GET_CARD_READER_DATA',
  path: API_URL.GET_CARD_READER_APPLICATION_DATA,
});
export const {
  watcher: getCardReaderDataWatcher,
  success: getCardReaderDataSuccess,
  error: getCardReaderDataError,
} = getCardReaderDataActionWatcher;

export const getCardReaderApplicationActionWatcher = load<CardReaderApplicationRequest, CardReaderApplicationAnswer>()({
  stem: 'GET_CARD_READER_APPLICATION',
  path: API_URL.GET_CARD_READER_APPLICATION,
  // Unwraps the application; an answer without `data` gives undefined, not an error.
  keep: (data) => data?.application,
});
export const {
  watcher: getCardReaderApplicationWatcher,
  success: getCardReaderApplicationSuccess,
  error: getCardReaderApplicationError,
} = getCardReaderApplicationActionWatcher;

/**
 * Has no `keep`, unlike the load above, although both are typed with the same answer.
 */
export const saveCardReaderApplicationActionWatcher = change<CardReaderSaveRequest, CardReaderApplicationAnswer>()({
  stem: 'SAVE_CARD_READER_APPLICATION',
  path: API_URL.SAVE_CARD_READER_APPLICATION,
  foundIn: 'your application (close this form and open it again)',
});
export const {
  watcher: saveCardReaderApplicationWatcher,
  success: saveCardReaderApplicationSuccess,
  error: saveCardReaderApplicationError,
} = saveCardReaderApplicationActionWatcher;

export const getCardReaderCompaniesActionWatcher = load<{ page: number }, ListOf<CardReaderCompanyRecord>>()({
  stem: 'GET_CARD_READER_COMPANIES',
  path: API_URL.GET_CARD_READER_COMPANIES,
  sendAs: 'query',
});
/**
 * These creators belong to the list, in spite of the singular name; those for one company have
 * `Detail` in theirs.
 */
export const {
  watcher: getCardReaderCompanyWatcher,
  success: getCardReaderCompanySuccess,
  error: getCardReaderCompanyError,
} = getCardReaderCompaniesActionWatcher;

export const getCardReaderCompanyDetailActionWatcher = load<{ elementId: Id }, { element?: CardReaderCompanyRecord }>()(
  {
    stem: 'GET_CARD_READER_COMPANY_DETAIL',
    path: API_URL.GET_CARD_READER_COMPANY_DETAIL,
    // The id becomes part of the path, so a company is named by the address alone.
    pathId: ({ elementId }) => elementId,
    sendAs: 'query',
    // Without this, `elementId` would be sent a second time, as a query parameter.
    body: () => undefined,
  },
);
export const {
  watcher: getCardReaderCompanyDetailWatcher,
  success: getCardReaderCompanyDetailSuccess,
  error: getCardReaderCompanyDetailError,
} = getCardReaderCompanyDetailActionWatcher;
