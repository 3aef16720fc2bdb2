import type { Id } from '@/constants';
import { pushRoute, raiseRoute, tellRoute } from '@/navigation/openRoute';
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

type Screen = {
  /** The field that names the record to show. */
  idIn?: 'consent_form_id' | 'client_id' | 'from_user_id';
  /** A form that is open may be half filled in, so what the client has sent opens above it. */
  open: (elementId: Id, data: NotificationData) => void;
};

const PRESCRIPTION_STATUS: Screen = { open: () => raiseRoute(Routes.PRESCRIPTION_REQUESTS) };

const SCREENS: Record<string, Screen> = {
  'completed-client-consent-form': {
    idIn: 'consent_form_id',
    open(elementId) {
      // These lists may lie below, and hold what it was before.
      for (const list of [Routes.FORWARDED_CONSENT_FORMS, Routes.CONSENT_FORMS]) tellRoute(list, { refreshList: true });
      pushRoute(Routes.EDIT_CONSENT_FORM_FULL, { elementId });
    },
  },
  'deposit-paid': { open: () => raiseRoute(Routes.DEPOSIT) },
  'client-booking-created': { open: () => raiseRoute(Routes.CALENDAR_RECORDS) },
  'medical-form-completed': {
    idIn: 'client_id',
    open: (elementId) => pushRoute(Routes.MEDICAL_FORM, { elementId, returns: true }),
  },
  'prescriber-connection-request': { open: () => raiseRoute(Routes.PENDING_PRESCRIBER_CONNECT_REQUESTS) },
  'connection-request-update': { open: () => raiseRoute(Routes.NON_PRESCRIBER_DIRECTORY) },
  'prescription-status-update': PRESCRIPTION_STATUS,
  'create-prescription-to-practitioner': PRESCRIPTION_STATUS,
  'prescription-fees-paid': PRESCRIPTION_STATUS,
  'prescriber-connected': { open: () => raiseRoute(Routes.PRESCRIBER_DIRECTORY) },
  'chat-message-received': {
    idIn: 'from_user_id',
    open: (elementId, { user_name, to_user_data }) =>
      raiseRoute(Routes.PRESCRIBER_CHAT_SINGLE, {
        elementId,
        name: user_name,
        to_profile_pic: pictureOf(to_user_data),
        from_profile_pic: pictureOf(to_user_data),
      }),
  },
};

/** The screen that a push notification names; none for a type that this version does not know, or without its record. */
export function screenOfNotification(data: NotificationData | '' | null) {
  if (!data || !data.custom_type || !Object.hasOwn(SCREENS, data.custom_type)) return undefined;
  const { idIn, open } = SCREENS[data.custom_type];
  const elementId = (idIn && data[idIn]) || 0;
  return idIn && !elementId ? undefined : { open: () => open(elementId, data) };
}
