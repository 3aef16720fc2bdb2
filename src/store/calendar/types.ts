export type CalendarRecord = {
  cld_rc_title: string;
  cld_rc_color?: string | null;
  /** The "YYYY-MM-DD" days that the record covers. */
  recordDates: string[];
};

export type CalendarQuery = {
  start: string;
  end: string;
  sortBy: 'cld_rc_start';
  sortOrder: 'ASC';
  limit: -1;
  'request-from': 'app-month-view';
};

export type DayLabel = string | { label?: string; color?: string | null };
export type DayMark = { marked?: boolean; value?: 0 | { list?: DayLabel[]; name?: string } };

/** What a calendar shows on each "YYYY-MM-DD" day. */
export type CalendarDayMarks = Record<string, DayMark | undefined>;
