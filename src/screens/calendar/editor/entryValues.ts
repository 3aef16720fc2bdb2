// What the three editors have in common.
import { phoneCountryOf } from '@/components/ui';
import { Color, type Id, isOn, someId } from '@/constants';
import type { PickList } from '@/store';
import { offered } from '@/store/usePickList';
import type { CalendarRecordDetails } from '@/store/calendar/types';

export type EditorLists = Record<
  'clinics' | 'templates' | 'aftercares' | 'prescribers' | 'reminders' | 'colors',
  PickList
>;

export type EditorProps = {
  /** "YYYY-MM-DD": where a new entry starts. */
  day: string;
  stored?: CalendarRecordDetails;
  lists: EditorLists;
  onBack: () => void;
  onSaved: () => void;
};

export const colorOf = (lists: EditorLists, stored?: CalendarRecordDetails) =>
  offered(lists.colors, stored ? stored.cld_rc_color : Color.NEW_ENTRY);

export type ReminderValues = { reminderDays: Id | null; smsReminder: boolean };

export const reminderValuesOf = (stored?: CalendarRecordDetails): ReminderValues => ({
  reminderDays: someId(stored?.cld_rc_remind_on_value),
  smsReminder: isOn(stored?.cld_rc_send_sms_reminder),
});

export const colorCheck = {
  marks: 'color' as const,
  when: ({ color }: { color: Id | null }) => !color,
  message: 'Please select a color before saving the details!',
};

/** The request of a new booking or event carries all of these, whether it has a use for them or not. */
export function defaultRecord() {
  const { callingCode, countryCode } = phoneCountryOf();
  return {
    title: '',
    name: '',
    email: '',
    phone_no: '',
    date: '',
    callingcode: callingCode,
    country_code: countryCode,
    'all-day-event': 0,
    'forward-consent-form': 0,
    'treatment-name': '',
    'treatment-price': '0',
    clinic_id: 0,
    clientId: 0,
    discount: '0',
    'pending-amount': '0',
    treatment_ids: [],
    consent_forms: [],
    aftercare_docs: [],
    payment_status: '',
    deposit_status: '',
    online_deposit: 0,
    no_consent_form_send: 0,
    no_aftercare_send: 0,
    block_booking: 0,
    discountType: '%',
    discountCode: 'N/A',
    toggle_finance: 0,
    availableSmsError: '',
    isPayLater: false,
  };
}
