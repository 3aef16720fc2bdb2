import { reopenRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { NotificationData } from '@/store/home/types';

/** The push service carries only texts, so the record may come as JSON. */
function pictureOf(user: NotificationData['to_user_data']): string {
  try {
    return (typeof user === 'string' ? JSON.parse(user) : user)?.image ?? '';
  } catch {
    return '';
  }
}

const OPENERS: Record<string, (data: NotificationData) => void> = {
  'completed-client-consent-form': (data) =>
    reopenRoute(Routes.EDIT_CONSENT_FORM_FULL, { elementId: data.consent_form_id }),
  'deposit-paid': () => reopenRoute(Routes.DEPOSIT),
  'client-booking-created': () => reopenRoute(Routes.CALENDAR_RECORDS),
  'medical-form-completed': (data) => reopenRoute(Routes.MEDICAL_FORM, { elementId: data.client_id }),
  'prescriber-connection-request': () => reopenRoute(Routes.PENDING_PRESCRIBER_CONNECT_REQUESTS),
  'connection-request-update': () => reopenRoute(Routes.NON_PRESCRIBER_DIRECTORY),
  'prescription-status-update': () => reopenRoute(Routes.PRESCRIPTION_REQUESTS),
  'create-prescription-to-practitioner': () => reopenRoute(Routes.PRESCRIPTION_REQUESTS),
  'prescription-fees-paid': () => reopenRoute(Routes.PRESCRIPTION_REQUESTS),
  'prescriber-connected': () => reopenRoute(Routes.PRESCRIBER_DIRECTORY),
  'chat-message-received': (data) =>
    reopenRoute(Routes.PRESCRIBER_CHAT_SINGLE, {
      elementId: data.from_user_id ?? '',
      name: data.user_name,
      to_profile_pic: pictureOf(data.to_user_data),
      from_profile_pic: pictureOf(data.to_user_data),
    }),
};

/** The screen that a push notification names; none for a type that this version does not know. */
export function screenOfNotification(data: NotificationData | '' | null) {
  if (!data || !data.custom_type || !Object.hasOwn(OPENERS, data.custom_type)) return undefined;
  const open = OPENERS[data.custom_type];
  return { open: () => open(data) };
}
