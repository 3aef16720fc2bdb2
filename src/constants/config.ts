// A build without settings talks to the local back end: in a browser the server that delivered the page,
// on Android the computer that runs the emulator.
const LOCAL_BACKEND = globalThis.location?.origin ?? 'http://10.0.2.2:3000';

const asFolder = (address: string) => (address.endsWith('/') ? address : `${address}/`);

/** The web site. */
export const URL = asFolder(process.env.EXPO_PUBLIC_SITE_URL || LOCAL_BACKEND);
/** The web service. */
export const BASE_URL = asFolder(process.env.EXPO_PUBLIC_API_URL || `${URL}api/`);
/** The event server. */
export const SOCKET_URL = process.env.EXPO_PUBLIC_SOCKET_URL || URL.slice(0, -1);

export const IS_LOCAL_BACKEND = /^http:\/\/(localhost|127\.0\.0\.1|10\.0\.2\.2)[:/]/.test(BASE_URL);

/** The maps service's place search, which the local back end plays too. */
export const PLACES_URL = asFolder(
  process.env.EXPO_PUBLIC_PLACES_URL ||
    (IS_LOCAL_BACKEND ? `${URL}places` : 'https://maps.googleapis.com/maps/api/place'),
);

/** Shown above the lists of orders, when they are set. */
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL;
export const SUPPORT_PHONE = process.env.EXPO_PUBLIC_SUPPORT_PHONE;

/** The agency that the marketing page presents. */
export const MarketingPartner = {
  NAME: process.env.EXPO_PUBLIC_MARKETING_NAME || 'Our marketing partner',
  HANDLE: process.env.EXPO_PUBLIC_MARKETING_HANDLE || 'Instagram',
  PAGE: process.env.EXPO_PUBLIC_MARKETING_PAGE || 'https://www.instagram.com/',
  PORTRAIT: process.env.EXPO_PUBLIC_MARKETING_PORTRAIT,
} as const;

export const CHAT_MODE = 'live';
export const ANDROID_CUSTOM_SCHEME = 'nuvelaconsent';

export const SitePage = {
  TERMS: `${URL}pages/terms-and-conditions`,
  PRIVACY: `${URL}pages/privacy-terms`,
  SUPPORT_GUIDE: `${URL}resources/support-guide/support-guide.pdf?v=1`,
  SUPPORT_GUIDE_DOWNLOAD: `${URL}support-guide.pdf`,
  FINANCE_QUESTIONS: `${URL}faq-categories/finance`,
  PAY_LATER_TERMS: `${URL}payl8r-contract-terms-and-conditions.pdf`,
  DEFAULT_FACE: `${URL}resources/facial-mapping/def-image-app.png?v=2`,
} as const;

export const getDeepLink = (path = '') => `${ANDROID_CUSTOM_SCHEME}-scheme://nuvelaconsent/${path}`;
