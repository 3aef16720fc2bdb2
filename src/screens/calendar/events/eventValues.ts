import { type Check, dayOf, type MergeRules, phoneCountryOf, phoneCountryOnWire } from '@/components/ui';
import { bit, isOn } from '@/constants';
import type { CalendarRecordDetails, PersonalEventRequest } from '@/store/calendar/types';
import { colorCheck, colorOf, defaultRecord, type EditorLists, reminderValuesOf } from '../editor/entryValues';
import { rangeOf } from '../editor/timeRange';

export const eventValuesOf = (day: string, lists: EditorLists, stored?: CalendarRecordDetails) => ({
  ...rangeOf('personal', day, stored),
  ...reminderValuesOf(stored),
  elementId: stored?.cld_rc_id ?? 0,
  title: stored?.cld_rc_title ?? '',
  isAllDay: isOn(stored?.cld_rc_all_day),
  blocksBooking: isOn(stored?.cld_rc_block_booking),
  color: colorOf(lists, stored),
  notes: stored?.cld_rc_notes ?? '',
});

type EventValues = ReturnType<typeof eventValuesOf>;

export const EVENT_RULES: MergeRules<EventValues> = {
  prefers: 'stored',
  notes: ['notes'],
  together: [['start', 'end']],
};

export const eventChecks: Check<EventValues>[] = [
  { field: 'title', when: ({ title }) => !title.trim(), message: 'Please enter title' },
  colorCheck,
];

/** An event travels in a booking's shape: with blank fields when it is new, and without them when it is edited. */
function bookingFields(isNew: boolean) {
  const amount = isNew ? 0 : null;
  const { code, country } = isNew ? phoneCountryOnWire(phoneCountryOf()) : { code: '', country: '' };
  return {
    ...(isNew && { ...defaultRecord(), client_name: '', client_email: '', client_mobile: '' }),
    total_amount: amount,
    deposit_amount: amount,
    discount_perc: amount,
    due_amount: amount,
    phone_no_country: code,
    country_code: country,
    form_types: [],
    treatments: [],
    prescriber_id: 0,
  };
}

export const eventRequestOf = (values: EventValues): PersonalEventRequest => ({
  ...bookingFields(!values.elementId),
  type: 'personal',
  elementId: values.elementId,
  title: values.title,
  date: dayOf(values.start),
  start: values.start,
  end: values.end,
  'all-day-event': bit(values.isAllDay),
  block_booking: bit(values.blocksBooking),
  notes: values.notes,
  color: values.color ?? '',
  reminderDays: values.reminderDays ?? 0,
  sms_reminder: bit(values.smsReminder),
});
