import { API_URL } from '@/constants/endpoints';
import { expect, test } from '../support/test';
import { lastProductRequest, tab, tile, UNFILTERED } from './steps';

test('from Home through the categories into the basket, and back by the tabs', async ({ app, backend, page }) => {
  await app.start();
  await app.button('PHARMACY').click();
  await expect(app.button(/^Banner/)).toBeVisible();
  const banner = await app.button(/^Banner/).getAttribute('aria-label');
  await page.clock.fastForward(4000);
  await expect(app.button(banner!)).toBeHidden();

  await app.button('Consumables').click();
  await expect(app.heading('Consumables')).toBeVisible();
  await app.button('Gloves').click();
  await expect(tab(app, 'Basket, 0')).toBeVisible();
  await app.button('Add Nitrile Gloves (100) to basket').click();
  await app.readBanner('Product added to your basket.');
  await expect(tab(app, 'Basket, 1')).toBeVisible();

  await tab(app, 'Categories').click();
  await app.button('Skincare').click();
  await expect(app.button('Serums')).toBeVisible();
  await expect(app.button('Gloves')).toBeHidden();

  await tab(app, 'Home').click();
  await page.getByRole('group', { name: 'Best Sellers' }).getByRole('button', { name: 'Vitamin C Serum 30ml' }).click();
  await expect(tile(app, 'Vitamin C Serum 30ml')).toContainText('£ 24.95');
  expect(backend.bodiesSentTo(API_URL.SHOP_HOME)).toHaveLength(1);
});

test('suggestions come from three characters on, and each kind leads to its place', async ({ app, backend }) => {
  await app.start();
  await app.open('Product');
  const field = app.field('Search anything in shop');

  const release = backend.slowOnce(API_URL.SHOP_SEARCH);
  await field.pressSequentially('der');
  await expect(app.text('No matching product found!')).toBeVisible();
  await expect
    .poll(() => backend.bodiesSentTo(API_URL.SHOP_SEARCH))
    .toEqual([{ search: 'der', 'request-from-section': 'search-autocomplete' }]);
  await field.press('Backspace');
  release();
  await expect(app.page.getByRole('progressbar')).toBeHidden();
  await expect(app.heading('Sellers')).toBeHidden();
  await app.button('Close search').click();
  await expect(app.heading('Best Sellers')).toBeVisible();
  await expect(field).toHaveValue('');

  for (const [text, name, params] of [
    ['Relaxa Toxin 100U', 'ShopSearch', { searchValue: 'Relaxa Toxin 100U', exact: 1 }],
    ['Relaxa Toxin 50U', 'ProductDetail', { elementId: 8 }],
    ['Derma Direct', 'ShopSearch', { vendor: 3 }],
    ['Skincare', 'SubCategory', { parentId: 3, parentName: 'Skincare' }],
    ['Serums', 'ProductListing', { categoryId: 31 }],
  ] as const) {
    await field.fill(text);
    await app.button(text).click();
    await expect.poll(app.route).toMatchObject({ name, params });
    await app.idle();
    await app.button('Back').click();
  }

  await field.fill('zz');
  await field.press('Enter');
  await expect(app.text('Sorry, there are no related results for the search!')).toBeVisible();
  expect(lastProductRequest(app)()).toEqual({ ...UNFILTERED, cat_id: 0, search: 'zz' });
});

test('a paid order opens the orders once', async ({ app }) => {
  await app.start();
  await app.open('Product', { orderId: 12 });
  await expect.poll(app.route).toMatchObject({ name: 'Order' });
  await app.button('Back').click();
  await expect(app.heading('Best Sellers')).toBeVisible();
});

test('categories go back after a failure, but not when the user went on', async ({ app, backend, page }) => {
  await app.start();
  await app.open('Product');
  const release = backend.slowOnce(API_URL.SHOP_CATEGORY_LIST);
  await tab(app, 'Categories').click();
  await expect
    .poll(() => backend.bodiesSentTo(API_URL.SHOP_CATEGORY_LIST))
    .toEqual([{ page: 1, 'request-from': 'app' }]);
  await tab(app, 'Profile').click();
  release();
  await expect(app.button('Favourites')).toBeVisible();
  await app.button('Back').click();
  await expect(app.button('Medicines')).toBeVisible();

  await page.context().setOffline(true);
  await app.button('Medicines').click();
  await expect(app.banner).toContainText('Internet is not available.');
  await expect.poll(app.route).toMatchObject({ name: 'Product' });
});

test('a closed shop asks for nothing that it would sell', async ({ app, backend }) => {
  backend.account('practitioner').user.user_country_options!.shop_status = 'inactive';
  await app.start();
  for (const route of ['Product', 'ShopCategory', 'ProductListing', 'ShopSearch', 'ProductWishlist'] as const) {
    await app.open(route);
    await expect.poll(app.route).toMatchObject({ name: route });
    await expect(app.text('Coming soon...')).toBeVisible();
  }
  await app.open('SubCategory', { parentId: 1, parentName: 'Injectables' });
  await expect(app.text('No categories added yet!')).toBeVisible();
  expect(backend.requests.filter(({ path }) => path.startsWith('shop/'))).toEqual([]);
});
