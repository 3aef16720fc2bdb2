/*
 * Describes the settings menu as data and decides what a user sees and what a press does.
 * `menuFor` drops the entries whose `isFor` refuses the user, then the sections left empty. A
 * press goes through `openEntry`, which diverts partner accounts from marked entries and otherwise
 * calls the entry's `open` with the context. The two rules are separate: a partner still sees a
 * marked entry.
 */
import { isOn, USER_TYPE } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { Actions, sendChange } from '@/store';
import { connectRyft, connectStripe } from '@/store/accounts/onboarding';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole, isPartner } from '@/store/accounts/user';

/**
 * Null while there is no record, so each `isFor` and `open` has to cope with it.
 */
type User = UserRecord | null;
/**
 * What the entries need from the screen. This module holds no component state, so the question
 * before a deletion comes in as a function.
 */
type Context = { user: User; askToDeleteAccount: () => void };

type MenuEntry = {
  title: string;
  /**
   * Call this through `openEntry`; a direct call skips the partner rule.
   */
  open: (context: Context) => void;
  /** Without it, everybody sees the entry. */
  isFor?: (user: User) => boolean;
  /** Partner accounts get `ComingSoon` instead. */
  notForPartners?: true;
  /**
   * Affects only how the screen draws the row, not what happens on a press.
   */
  isDestructive?: true;
};

const { USER, TRAINING_INSTITUTE, PRESCRIBER, NON_PRESCRIBER, NON_REGISTERED_PRESCRIBER } = USER_TYPE;

/** Prescribing is on in the user's country, and the user has not registered in another role. */
const mayBePrescriber = (user: User) =>
  user?.user_country_options?.prescriber_status === 'active' &&
  hasRole(user, USER) &&
  !hasRole(user, NON_PRESCRIBER, NON_REGISTERED_PRESCRIBER);

/**
 * Starts connecting only for a known user without a linked account. With no record the link's
 * state is unknown, so the set-up screen opens instead, as it does for a linked account.
 */
const setUpStripe = ({ user }: Context) =>
  user && !isOn(user.linked_stripe_account) ? connectStripe() : openRoute(Routes.STRIPE_CONNECT_SETUP);

/**
 * A linked account gets a notice instead of a second connection. The entry is not marked
 * `notForPartners`, so a partner who is a prescriber gets here too.
 */
const setUpRyft = ({ user }: Context) =>
  isOn(user?.linked_ryft_account_id)
    ? showAlert('Info', 'You have already connected your Ryft account!')
    : connectRyft();

/**
 * The change is sent only after a yes.
 */
const askToBecomeTrainingProvider = () =>
  askYesOrNo('Warning', 'Would you like to be listed as Training Provider?', () =>
    sendChange(Actions.upgradeToTrainingProviderWatcher, {}),
  );

/**
 * Sections and entries show in the order written here, since `Object.entries` keeps the insertion
 * order of such keys. The settings screen uses the titles as React keys, so they must be unique
 * among the sections and within each section.
 */
const MENU: Record<string, MenuEntry[]> = {
  'Business Settings': [
    { title: 'Consent Form Templates', open: () => openRoute(Routes.CONSENT_FORM_LIST) },
    { title: 'After Care Templates', open: () => openRoute(Routes.AFTERCARE_TEMPLATE) },
    { title: 'My Clinics', open: () => openRoute(Routes.CLINICS) },
    { title: 'My Treatments', open: () => openRoute(Routes.LIST_TREATMENTS) },
    { title: 'Medical Questions', open: () => openRoute(Routes.MEDICAL_QUESTIONS) },
    { title: 'Customise Consent Form', open: () => openRoute(Routes.CUSTOMIZE_CONSENT_FORM) },
    { title: 'Stripe Set Up', notForPartners: true, open: setUpStripe },
    { title: 'Ryft Set Up', isFor: (user) => hasRole(user, PRESCRIBER), open: setUpRyft },
    { title: 'Subscriptions', notForPartners: true, open: () => openRoute(Routes.CLIENT_SUBSCRIPTIONS) },
    { title: 'Make Money From Nuvela', notForPartners: true, open: () => openRoute(Routes.AFFILIATION_LINK) },
    { title: 'Card Machine Application', notForPartners: true, open: () => openRoute(Routes.CARD_READER_COMPANIES) },
    { title: 'Discount Codes', notForPartners: true, open: () => openRoute(Routes.PRACTITIONER_DISCOUNT_CODE) },
    { title: 'Booking Settings', notForPartners: true, open: () => openRoute(Routes.BOOKING_OVERLAP_TOGGLE) },
    {
      title: 'Register as a Training Provider',
      // In the tests' roles, [0] sees this entry and [0, 2] does not.
      isFor: (user) => hasRole(user, USER) && !hasRole(user, TRAINING_INSTITUTE),
      notForPartners: true,
      open: askToBecomeTrainingProvider,
    },
    { title: 'Require password for client directory', open: () => openRoute(Routes.CLIENT_DIRECTORY_PASSWORD) },
    { title: 'Support', open: () => openRoute(Routes.CONTACT_INQUIRY) },
    { title: 'FAQ', open: () => openRoute(Routes.FAQ) },
  ],
  'Shop Settings': [
    {
      title: 'Billing / Shipping Addresses',
      notForPartners: true,
      open: () => openRoute(Routes.ADDRESS_LIST, { isBilling: true }),
    },
    { title: 'Orders', notForPartners: true, open: () => openRoute(Routes.PROFILE_PRESCRIPTION_ORDER) },
    {
      title: 'Register with Pharmacy',
      // 'Prescriber Profile' has the same condition with the last part reversed, so no user sees
      // both. With prescribing active, the roles [0] get this entry and [0, 3] get the profile.
      isFor: (user) => mayBePrescriber(user) && !hasRole(user, PRESCRIBER),
      notForPartners: true,
      open: () => openRoute(Routes.PRESCRIBER_REGISTRATION),
    },
  ],
  'Prescriber Settings': [
    {
      title: 'Prescriber Profile',
      // The roles [3] alone are not enough, because `mayBePrescriber` also asks for the user role.
      // This is the section's only entry, so a refusal removes the heading as well.
      isFor: (user) => mayBePrescriber(user) && hasRole(user, PRESCRIBER),
      open: () => openRoute(Routes.PRESCRIBER_SETTINGS),
    },
  ],
  'Account Settings': [
    { title: 'Change Password', open: () => openRoute(Routes.CHANGE_PASSWORD) },
    { title: 'Email Settings', open: () => openRoute(Routes.EMAIL_SETTINGS) },
    { title: 'Active Sessions', open: () => openRoute(Routes.USER_SESSIONS) },
    { title: 'Delete Account', isDestructive: true, open: ({ askToDeleteAccount }) => askToDeleteAccount() },
  ],
  'Finance Settings': [
    { title: 'Payl8r Details', notForPartners: true, open: () => openRoute(Routes.PAYL8R_FORM) },
    {
      title: 'Finance Orders',
      // `Number` accepts the status as text or as a number: '2' and 2 pass, while 1, null (0) and
      // undefined (NaN) do not.
      isFor: (user) => Number(user?.usr_ridi8ru_status) === 2,
      notForPartners: true,
      open: () => openRoute(Routes.FINANCE_ORDER_DASHBOARD),
    },
  ],
};

/** The sections that hold anything for this user, with the entries that the user sees. */
export const menuFor = (user: User) =>
  Object.entries(MENU)
    .map(([title, entries]) => ({ title, entries: entries.filter(({ isFor }) => !isFor || isFor(user)) }))
    .filter(({ entries }) => entries.length > 0);

/**
 * Both conditions must hold for the detour, so a partner still opens an unmarked entry such as
 * 'Change Password', and other users open marked entries as usual. A new entry is open to partners
 * unless it carries the mark.
 */
export const openEntry = (entry: MenuEntry, context: Context) =>
  entry.notForPartners && isPartner(context.user) ? openRoute(Routes.COMING_SOON) : entry.open(context);
