import { pushRoute } from '@/navigation/openRoute';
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
    pushRoute(Routes.EDIT_CONSENT_FORM_FULL, { elementId: data.consent_form_id }),
  'deposit-paid': () => pushRoute(Routes.DEPOSIT),
  'client-booking-created': () => pushRoute(Routes.CALENDAR_RECORDS),
  'medical-form-completed': (data) => pushRoute(Routes.MEDICAL_FORM, { elementId: data.client_id }),
  'prescriber-connection-request': () => pushRoute(Routes.PENDING_PRESCRIBER_CONNECT_REQUESTS),
  'connection-request-update': () => pushRoute(Routes.NON_PRESCRIBER_DIRECTORY),
  'prescription-status-update': () => pushRoute(Routes.PRESCRIPTION_REQUESTS),
  'create-prescription-to-practitioner': () => pushRoute(Routes.PRESCRIPTION_REQUESTS),
  'prescription-fees-paid': () => pushRoute(Routes.PRESCRIPTION_REQUESTS),
  'prescriber-connected': () => pushRoute(Routes.PRESCRIBER_DIRECTORY),
  'chat-message-received': (data) =>
    pushRoute(Routes.PRESCRIBER_CHAT_SINGLE, {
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
