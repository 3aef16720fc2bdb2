// The entries of a client's card, in the hub and in the plain directory.
import type { IconName } from '@/components/ui';
import { storedDay, USER_TYPE } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole, isPartner } from '@/store/accounts/user';
import type { ClientDirectoryItem, ClientRouteParams } from '@/store/clients/types';

/**
 * One line of a client's card. The optional flags may be left out: the entry is then shown, keeps
 * its action for every account and closes the card when pressed.
 */
export type CardEntry = {
  label: string;
  icon: IconName;
  onPress: () => void;
  /** False leaves it out. */
  isShown?: boolean;
  /** Accounts of the partner system get `ComingSoon`. */
  isHeldBack?: boolean;
  /** It asks a question, and closes the card itself on "YES". */
  asksFirst?: boolean;
  /**
   * `ClientCard` draws a thicker line above such an entry.
   */
  standsApart?: boolean;
};

/**
 * Turns a client into route params, with an empty text for each missing text field, so that
 * screens need not handle null there. A birth date of "1990-05-21" is handed on as "21-05-1990".
 */
export const clientParamsOf = (client: ClientDirectoryItem): ClientRouteParams => ({
  clientId: client.id,
  clientName: client.name ?? '',
  clientEmail: client.email ?? '',
  clientDob: storedDay(client.dob),
  clientAddress: client.address ?? '',
  clientPostCode: client.postcode ?? '',
  clientIdImage: client.client_id_image_url ?? '',
  clientMobile: client.mob_number ?? '',
  clientCountryCode: client.country_code ?? '',
  clientPhoneCountry: client.phone_country ?? '',
});

/**
 * The routes that `opening` accepts, which are opened with the client's id as `elementId` and
 * nothing else.
 */
type OfClient = (typeof Routes)[
  'CD_CONSENT_FORMS' | 'CREATE_CLIENT' | 'MEDICAL_FORM' | 'CD_DEPOSIT' | 'CLIENT_SUBSCRIPTIONS'];
type FillRoute = (typeof Routes)['ADD_CONSENT_FORM' | 'ADD_CONSENT_FORM_FULL'];

/**
 * Builds what both cards share, so that labels, icons and the rule for inactive clients cannot
 * drift apart. `opening` and `newForm` are returned as functions because the cards use them with
 * different routes.
 */
function entriesFor(client: ClientDirectoryItem) {
  const params = clientParamsOf(client);
  const { clientId, clientName, clientEmail } = params;
  // Any status but "active" hides the new form and the forwarding of one, while forms that were
  // already filled stay reachable.
  const isShown = client.status === 'active';
  const opening = (label: string, icon: IconName, route: OfClient): CardEntry => ({
    label,
    icon,
    onPress: () => openRoute(route, { elementId: clientId }),
  });
  return {
    opening,
    newForm: (route: FillRoute): CardEntry => ({
      label: 'New Consent Form',
      icon: 'note-add',
      isShown,
      onPress: () => openRoute(route, params),
    }),
    forms: opening('Consent Forms', 'description', Routes.CD_CONSENT_FORMS),
    forwardForm: {
      label: 'Forward Consent Form',
      icon: 'send',
      isShown,
      onPress: () => openRoute(Routes.CLIENT_CONSENT_FORM, { clientId, clientName, clientEmail }),
    } satisfies CardEntry,
    medicalForm: opening('Medical Form', 'medical-information', Routes.MEDICAL_FORM),
    deposits: opening('Deposits', 'payments', Routes.CD_DEPOSIT),
  };
}

/**
 * The default applies when `isShown` is missing or undefined, so just an explicit false drops an
 * entry. The order is kept.
 */
const shown = (entries: CardEntry[]) => entries.filter(({ isShown = true }) => isShown);

/**
 * Actions that the caller supplies, since they open no route from here.
 */
type HubMessages = {
  email: () => void;
  forwardToClient: () => void;
  forwardToPrescriber: () => void;
  hasPrescribers: boolean;
};

/**
 * Drops the hidden entries first, then swaps the action of the held-back ones if the user is a
 * partner account. Those keep their label, icon and place.
 */
export function hubCardOf(client: ClientDirectoryItem, user: UserRecord | null, messages: HubMessages) {
  const { opening, newForm, forms, forwardForm, medicalForm, deposits } = entriesFor(client);
  // A marker for the shorthand below; it has no effect for accounts that are not partners.
  const isHeldBack = true;
  const entries = shown([
    newForm(Routes.ADD_CONSENT_FORM_FULL),
    forms,
    { ...opening('Client Record Card', 'badge', Routes.CREATE_CLIENT), isHeldBack },
    forwardForm,
    { ...medicalForm, isHeldBack },
    {
      label: 'Forward medical to client',
      icon: 'forward-to-inbox',
      onPress: messages.forwardToClient,
      asksFirst: true,
      isHeldBack,
    },
    {
      label: 'Forward medical form to prescriber',
      icon: 'local-hospital',
      onPress: messages.forwardToPrescriber,
      isShown: messages.hasPrescribers,
    },
    { ...deposits, isHeldBack },
    { ...opening('Subscriptions', 'autorenew', Routes.CLIENT_SUBSCRIPTIONS), isHeldBack },
    { label: 'Email Client', icon: 'mail-outline', onPress: messages.email, isHeldBack },
    {
      label: 'Prescriptions',
      icon: 'medication',
      onPress: () => openRoute(Routes.PRESCRIPTION_REQUESTS, { clientId: client.id }),
      isShown: hasRole(user, USER_TYPE.NON_PRESCRIBER),
    },
  ]);
  // Spread last, so it wins over the entry's own values. `asksFirst` has to be reset with the
  // action, because this one asks nothing and `choose` would otherwise leave the sheet open.
  const comingSoon = { asksFirst: false, onPress: () => openRoute(Routes.COMING_SOON) };
  return entries.map((entry) => (entry.isHeldBack && isPartner(user) ? { ...entry, ...comingSoon } : entry));
}

/**
 * Takes no user, as none of these entries depends on a role or on the kind of account.
 */
export function directoryCardOf(client: ClientDirectoryItem, forwardToClient: () => void) {
  const { opening, newForm, forms, forwardForm, medicalForm, deposits } = entriesFor(client);
  return shown([
    newForm(Routes.ADD_CONSENT_FORM),
    forms,
    forwardForm,
    medicalForm,
    deposits,
    { ...opening('Edit', 'edit', Routes.CREATE_CLIENT), standsApart: true },
    { label: 'Forward Medical Form', icon: 'forward-to-inbox', onPress: forwardToClient, asksFirst: true },
  ]);
}
