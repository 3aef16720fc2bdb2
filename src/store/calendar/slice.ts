import type { Failure } from '@/services/envelope';
import { slice } from '../slice';
import {
  calendarRecordDetailsError,
  calendarRecordDetailsSuccess,
  calendarRecordListingError,
  calendarRecordListingSuccess,
  calendarShareUrlError,
  calendarShareUrlSuccess,
} from './operations';

export const calendarReducer = slice({
  initial: { data: null as unknown, error: null as Failure | null },
  changes: (on) => [
    ...[calendarRecordListingSuccess, calendarRecordDetailsSuccess, calendarShareUrlSuccess].map((success) =>
      on(success, (data) => ({ data })),
    ),
    ...[calendarRecordListingError, calendarRecordDetailsError, calendarShareUrlError].map((failure) =>
      on(failure, (error) => ({ error })),
    ),
  ],
});
