/*
 * Gathers the endpoint areas of the feature modules into one flat array, the single list in which
 * the backend's features meet. A module that exports one area is listed as it is, and one that
 * exports an array of areas is spread.
 */
import { accounts } from './accounts';
import type { Area } from './area';
import { calendar } from './calendar';
import { chat } from './chat';
import { checkout } from './checkout';
import { clients } from './clients';
import { consentForms } from './consentForms';
import { finance } from './finance';
import { home } from './home';
import { marketplace } from './marketplace';
import { merchant } from './merchant';
import { paymentPage } from './paymentPage';
import { payments } from './payments';
import { pharmacyOrders } from './pharmacyOrders';
import { placeSearch } from './places';
import { practice } from './practice';
import { prescribers } from './prescribers';
import { prescribing } from './prescribing';
import { prescriptions } from './prescriptions';
import { shop } from './shop';
import { site } from './site';

/**
 * A new module has to be listed here as well as imported. An array left unspread would not fit the
 * element type.
 */
export const areas: Area[] = [
  site,
  paymentPage,
  home,
  placeSearch,
  ...accounts,
  ...practice,
  ...clients,
  ...consentForms,
  ...calendar,
  ...payments,
  ...shop,
  ...checkout,
  ...prescribers,
  ...prescribing,
  ...prescriptions,
  ...pharmacyOrders,
  ...chat,
  ...merchant,
  ...finance,
  ...marketplace,
];
