import type { Failure } from '@/services/envelope';
import { slice } from '../slice';
import { calendarRecordListingError, calendarRecordListingSuccess } from './operations';

export const calendarReducer = slice({
  initial: { data: null as unknown, error: null as Failure | null },
  changes: (on) => [
    on(calendarRecordListingSuccess, (data) => ({ data })),
    on(calendarRecordListingError, (error) => ({ error })),
  ],
});
