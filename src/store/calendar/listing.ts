// One operation lists months and days; the request says which of the two its reply holds.
import type { CalendarListing, DayRecords, MonthRow } from './types';

export const monthRowsOf = (data: CalendarListing | null): MonthRow[] =>
  Array.isArray(data?.elements) ? data.elements : [];

export const dayRecordsOf = (data: CalendarListing | null): DayRecords =>
  Array.isArray(data?.elements) ? {} : (data?.elements ?? {});
