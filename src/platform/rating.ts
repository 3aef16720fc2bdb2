import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Constants } from '@/constants/Constants';
import { openInSystemBrowser } from './browser';

const STORE_PAGE = `https://play.google.com/store/apps/details?id=${Constants.APP_GOOGLE_PACKAGE_NAME}`;

/** Leads to the store's rating. True tells that the user was led there: the store keeps to itself what came of it. */
export async function rateApp() {
  try {
    await ((await isAvailableAsync()) ? requestReview() : openInSystemBrowser(STORE_PAGE));
    return true;
  } catch {
    return false;
  }
}
