import { type Check, eachRow, type MergeRules } from '@/components/ui';
import type { Id } from '@/constants';
import type { CalendarRecordDetails, OpeningTimesRequest } from '@/store/calendar/types';
import { colorOf, type EditorLists } from '../editor/entryValues';
import { rangeOf, WRONG_ORDER } from '../editor/timeRange';
import { offered } from '@/store/usePickList';

/** One clinic's day. A new one has no clinic yet. */
export const openingOf = (day: string, lists: EditorLists, stored?: CalendarRecordDetails) => ({
  ...rangeOf('clinic', day, stored),
  clinicId: offered(lists.clinics, stored?.cld_rc_cln_id),
  color: colorOf(lists, stored),
});

export type Opening = ReturnType<typeof openingOf>;
type OpeningValues = { elementId: Id; openings: Opening[] };

/** A stored entry is one row. */
export const OPENING_RULES: MergeRules<OpeningValues> = {
  rows: { openings: { idOf: () => 1, prefers: 'stored', together: [['start', 'end']] } },
};

export function openingValuesOf(day: string, lists: EditorLists, stored?: CalendarRecordDetails): OpeningValues {
  const opening = openingOf(day, lists, stored);
  if (stored) return { elementId: stored.cld_rc_id, openings: [opening] };
  return { elementId: 0, openings: [{ ...opening, clinicId: lists.clinics.items.at(0)?.id ?? null }] };
}

/** The colours of all rows come before the clinics, and those before the times. */
export const openingChecks = (values: OpeningValues): Check<OpeningValues>[] => [
  ...eachRow(values, 'openings', () => [
    { field: 'color', when: (row) => !row.color, message: 'Please select a color!' },
  ]),
  ...eachRow(values, 'openings', () => [
    { field: 'clinicId', when: (row) => !row.clinicId, message: 'Please select a clinic!' },
  ]),
  ...eachRow(values, 'openings', () => [{ when: (row) => row.end <= row.start, message: WRONG_ORDER }]),
];

export const openingRequestOf = ({ elementId, openings }: OpeningValues): OpeningTimesRequest => ({
  type: 'clinic',
  elementId,
  clinicIds: openings.map((row) => row.clinicId ?? 0),
  start: openings.map((row) => row.start),
  end: openings.map((row) => row.end),
  color: openings.map((row) => row.color ?? ''),
});
