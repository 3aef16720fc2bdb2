import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';

export const tab = (app: App, name: string) => app.page.getByRole('tab', { name, exact: true });
export const tile = (app: App, name: string) => app.page.getByRole('article', { name, exact: true });

export const lastProductRequest = (app: App) => () => app.backend.bodiesSentTo(API_URL.SHOP_PRODUCTS_LIST).at(-1);

/** The first page of a list that nobody has sorted or filtered. */
export const UNFILTERED = {
  page: 1,
  'request-from': 'app',
  vendors: [],
  sorting: 3,
  price: 0,
  min_price: '0',
  max_price: '0',
  ratings: [],
  with_vendors: 1,
};
