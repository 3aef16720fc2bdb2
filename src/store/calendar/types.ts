import type { Flag, Id } from '@/constants/values';
import type { FilledConsentFormRecord } from '../consentForms/types';

type Text = string | null;
type Bit = 0 | 1;

/** One diary entry. Its times are "YYYY-MM-DD HH:mm:ss" on the practice's own clock. */
export type CalendarRecord = {
  cld_rc_id: Id;
  cld_rc_type: 'booking' | 'personal' | 'clinic';
  cld_rc_title: string;
  cld_rc_start: string;
  cld_rc_end?: Text;
  cld_rc_color?: Text;
  cld_rc_all_day?: Flag | null;
  cld_rc_block_booking?: Flag | null;
  cld_rc_notes?: Text;
  /** Both in days. */
  cld_rc_remind_on_value?: Id | null;
  cld_rc_expire_on_value?: Id | null;
  cld_rc_send_sms_reminder?: Flag | null;
  cld_rc_cln_id?: Id | null;
};

/** `recordDates` are the "YYYY-MM-DD" days on which the entry shows. */
export type MonthRow = CalendarRecord & { recordDates?: string[] | null };

export type DayEntry = CalendarRecord & {
  /** "text" shows `eventTimeText` in place of the two times. */
  eventTimeType?: Text;
  eventTimeText?: Text;
  eventTimeStart?: Text;
  eventTimeEnd?: Text;
  treatment_names?: string[] | null;
};

export type DayRecords = {
  calendarPersonalEvents?: DayEntry[] | null;
  bookingEvents?: Partial<Record<'morning' | 'afternoon' | 'evening', DayEntry[] | null>> | null;
};

export type CalendarRecordDetails = CalendarRecord & {
  consentFormRecord?: FilledConsentFormRecord | null;
  client_medical_form_pdf?: Text;
  consent_form_record_client_name?: Text;
  readable_start?: Text;
  readable_end?: Text;
  aftercare_documents?: { aftcr_dc_name: string }[] | null;
};

/** Any day of the month in view, the day last pressed, and the text of the search field. */
type CalendarPlace = { visibleMonth: string | null; referenceDate: string | null; search: string };

export type CalendarQuery = (CalendarPlace | { start: string; end: string }) & {
  sortBy: 'cld_rc_start';
  sortOrder: 'ASC';
  limit: -1;
  'request-from': 'app-month-view' | 'app-day-view';
};

/** Rows for "app-month-view", the day's lists for "app-day-view". */
export type CalendarListing = { elements?: MonthRow[] | DayRecords | null };

export type Slot = { start: string; end: string; clinicId: Id; elementId: Id };

/** The editor's own fields travel too, beside those that are named here. */
type EntryRequest = {
  /** 0 for a new entry. */
  elementId: Id;
  start: string;
  end: string;
  notes: string;
  color: Id;
  reminderDays: Id;
  sms_reminder: Bit;
  /** Null for what is missing or no number. */
  total_amount: number | null;
  deposit_amount: number | null;
  discount_perc: number | null;
  due_amount: number | null;
  /** "44" and "gb". */
  phone_no_country: string;
  country_code: string;
  form_types: Id[];
  treatments: Id[];
  prescriber_id: Id;
};

export type BookingRequest = EntryRequest & {
  type: 'booking';
  clinicId: Id;
  client_id: Id;
  client_name: string;
  client_email: string;
  client_mobile: string;
  aftercare_docs: Id[];
  online_deposit: Bit;
  expireDays: Id;
  /** A PNG in Base64; empty keeps the stored signature. */
  user_signature_file: string;
  toggle_finance: Bit;
  apply_loan: Bit;
};

export type PersonalEventRequest = EntryRequest & {
  type: 'personal';
  title: string;
  /** The day of an all-day event. */
  date: string;
  'all-day-event': Bit;
  block_booking: Bit;
};

/** Parallel lists, with one element for each clinic's day. */
export type OpeningTimesRequest = {
  type: 'clinic';
  elementId: Id;
  clinicIds: Id[];
  start: string[];
  end: string[];
  color: Id[];
};

export type CalendarRecordSaveRequest = BookingRequest | PersonalEventRequest | OpeningTimesRequest;

export type LinkEmailRequest = { emails: string[]; 'select-all-client': boolean };
export type LinkTextRequest = { phoneNos?: string[]; 'select-all-client': boolean };

export type DayLabel = string | { label?: string; color?: string | null };
export type DayMark = { marked?: boolean; value?: 0 | { list?: DayLabel[]; name?: string } };

/** What a calendar shows on each "YYYY-MM-DD" day. */
export type CalendarDayMarks = Record<string, DayMark | undefined>;
