// The menus of the prescription roles.
import type { IconName, MenuTile } from '@/components/ui';
import { type Id, sameId, USER_TYPE } from '@/constants';
import { openRoute, reopenRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import type { OccupationsAnswer, PrescriptionDashboardData } from '@/store/prescribers/types';
import { requestPrescription } from '../standing';

const { USER, PRESCRIBER, NON_PRESCRIBER, NON_REGISTERED_PRESCRIBER } = USER_TYPE;

export type Counts = PrescriptionDashboardData & { unreadMessageCount: number };

export type Entry = Omit<MenuTile, 'badge'> & { count?: keyof Counts };

const STOCKISTS: Entry = {
  label: 'My Stockists',
  icon: 'local-pharmacy',
  onPress: () => openRoute(Routes.PRESCRIBER_PHARMACIES),
};
const SEARCH: Entry = {
  label: 'Search Prescribers',
  icon: 'person-search',
  onPress: () => openRoute(Routes.PRESCRIBER),
};
const WRITE: Entry = {
  label: 'Create Prescription',
  icon: 'edit-note',
  onPress: () => reopenRoute(Routes.CREATE_PRESCRIPTION_REQUEST),
};
const REQUEST: Entry = { label: 'Create a Prescription', icon: 'medication', onPress: requestPrescription };
const STATUS: Entry = {
  label: 'Prescription Status',
  icon: 'description',
  count: 'prescriptionNotificationCount',
  // A client's own list may be open further down.
  onPress: () => openRoute(Routes.PRESCRIPTION_REQUESTS, { clientId: undefined }),
};
const BASKET: Entry = {
  label: 'Prescription Basket',
  icon: 'shopping-cart',
  count: 'pendingPrescriptionPaymentsCount',
  onPress: () => openRoute(Routes.PRESCRIPTION_CART),
};
const ORDERS: Entry = {
  label: 'Prescription Orders',
  icon: 'local-shipping',
  onPress: () => openRoute(Routes.PRESCRIPTION_ORDER),
};
const CHATS: Entry = {
  label: 'Chats',
  icon: 'forum',
  count: 'unreadMessageCount',
  onPress: () => openRoute(Routes.PRESCRIBER_CHAT_LIST),
};
const SETTINGS: Entry = {
  label: 'Prescriber Settings',
  icon: 'settings',
  onPress: () => openRoute(Routes.PRESCRIBER_SETTINGS),
};
const RX_ACCOUNT: Entry = {
  label: 'My Rx Account',
  icon: 'badge',
  onPress: () => openRoute(Routes.NON_PRESCRIBER_SETTINGS),
};

const when = (isShown: boolean, ...entries: Entry[]) => (isShown ? entries : []);

/** Each role adds its own section. */
export const hubMenu = (user: UserRecord | null): Entry[] => [
  ...when(hasRole(user, PRESCRIBER), WRITE, STATUS),
  ...when(hasRole(user, NON_PRESCRIBER), REQUEST, STATUS),
  ...when(hasRole(user, NON_REGISTERED_PRESCRIBER), STOCKISTS, { label: 'Pending Approval', icon: 'hourglass-empty' }),
  ...when(hasRole(user, USER) && !hasRole(user, PRESCRIBER, NON_PRESCRIBER, NON_REGISTERED_PRESCRIBER), SEARCH),
];

const CURRENCY_ICONS: Record<string, IconName | undefined> = {
  '£': 'currency-pound',
  '€': 'euro',
  $: 'attach-money',
};

export const prescriberMenu = (currency: string): Entry[] => [
  STOCKISTS,
  {
    label: 'Prescribing Directory',
    icon: 'contacts',
    count: 'connectRequestsCount',
    onPress: () => openRoute(Routes.PRESCRIBER_DIRECTORY),
  },
  {
    label: 'Prescription Requests',
    icon: 'move-to-inbox',
    count: 'prescriptionRequestsCount',
    onPress: () => openRoute(Routes.PRODUCT_PRESCRIPTION_REQUESTS),
  },
  WRITE,
  STATUS,
  {
    label: 'Prescription Fees',
    icon: CURRENCY_ICONS[currency] ?? 'payments',
    onPress: () => openRoute(Routes.PRESCRIPTION_FEES),
  },
  SEARCH,
  BASKET,
  ORDERS,
  SETTINGS,
  CHATS,
  { label: 'Marketing', icon: 'groups', onPress: () => openRoute(Routes.USER_GROUPS) },
  { label: 'Paid Prescription Fees', icon: 'payments', onPress: () => openRoute(Routes.PAID_PRESCRIPTION_FEES) },
];

export const practitionerMenu = (user: UserRecord | null): Entry[] => [
  RX_ACCOUNT,
  STATUS,
  SEARCH,
  BASKET,
  REQUEST,
  { ...CHATS, label: 'Prescriber Chat' },
  ...when(
    hasRole(user, USER) && !hasRole(user, NON_REGISTERED_PRESCRIBER),
    STOCKISTS,
    { label: 'My Prescribers', icon: 'contacts', onPress: () => openRoute(Routes.NON_PRESCRIBER_DIRECTORY) },
    {
      label: 'Archived Prescriptions',
      icon: 'inventory-2',
      onPress: () => openRoute(Routes.PRESCRIPTION_REQUESTS_ARCHIVED),
    },
    { ...ORDERS, label: 'My Orders' },
  ),
];

/** The applicant's occupation decides which settings apply. */
export function applicantMenu(occupation: Id | null | undefined, lists: Required<OccupationsAnswer>): Entry[] {
  const isAmong = (occupations: Id[]) => occupations.some((it) => sameId(it, occupation));
  return [
    SEARCH,
    STOCKISTS,
    ...when(isAmong(lists.nonPrescriberOccupations), RX_ACCOUNT),
    ...when(isAmong(lists.prescriberOccupations), SETTINGS),
  ];
}
