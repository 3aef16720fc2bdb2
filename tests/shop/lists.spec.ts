import { API_URL } from '@/constants/endpoints';
import { findProduct } from '../../backend/shop/catalogue';
import { expect, test } from '../support/test';
import { lastProductRequest, tab, tile, UNFILTERED } from './steps';

test('a category is sorted, paged and filtered', async ({ app, backend, page }) => {
  await app.start();
  await app.open('ProductListing', { categoryId: 11 });
  const sent = lastProductRequest(app);
  const first = page.getByRole('article').first();
  await expect.poll(sent).toEqual({ ...UNFILTERED, cat_id: 11 });

  await app.button('Sort By').click();
  await page.getByRole('radio', { name: 'Lowest Price' }).click();
  await app.pressBackKey();
  await expect(first).toContainText('£ 22.00');
  await expect(app.sheet()).toBeHidden();
  await app.scrollTo('£ 125.50');
  expect(sent()).toEqual({ ...UNFILTERED, cat_id: 11, sorting: 2, page: 3 });
  await expect(tab(app, 'Home')).not.toBeInViewport();
  await page.mouse.wheel(0, -200);
  await expect(tab(app, 'Home')).toBeInViewport();

  await app.button('Filter').click();
  for (const name of ['Derma Direct', '4 out of 5 stars', 'Custom']) await app.checkbox(name).click();
  await app.field('Min Price').fill('100');
  await app.field('Max Price').fill('20');
  await app.button('APPLY').click();
  await expect(app.text('Min price can not be higher than max price.')).toBeVisible();
  await app.field('Max Price').fill('110');
  await app.button('APPLY').click();
  await expect(page.getByRole('article')).toHaveText([/Lumi Lips 1ml/]);
  expect(sent()).toMatchObject({ page: 1, vendors: [3], price: 5, min_price: '100', max_price: '110', ratings: [4] });

  await app.button('Filter').click();
  await app.button('RESET').click();
  await expect.poll(sent).toEqual({ ...UNFILTERED, cat_id: 11, ratings: [4] });

  // A tick that was not applied waits for the next reload.
  const asked = backend.bodiesSentTo(API_URL.SHOP_PRODUCTS_LIST).length;
  await app.button('Filter').click();
  await app.checkbox('Lumen Skin Lab').click();
  await app.button('Close').click();
  await expect(app.sheet()).toBeHidden();
  expect(backend.bodiesSentTo(API_URL.SHOP_PRODUCTS_LIST)).toHaveLength(asked);
  await app.pullToRefresh();
  await expect.poll(sent).toMatchObject({ vendors: [5], ratings: [4] });

  // A price range that would find nothing does not.
  await app.button('Filter').click();
  await app.checkbox('Custom').click();
  await app.field('Min Price').fill('100');
  await app.field('Max Price').fill('20');
  await app.button('Close').click();
  await expect(app.sheet()).toBeHidden();
  await app.pullToRefresh();
  await expect.poll(() => backend.bodiesSentTo(API_URL.SHOP_PRODUCTS_LIST)).toHaveLength(asked + 2);
  expect(sent()).toEqual({ ...UNFILTERED, cat_id: 11, vendors: [5], ratings: [4] });
});

test('search results keep their place while a product is looked at', async ({ app, backend }) => {
  await app.start();
  await app.open('ShopSearch', { vendor: 3 });
  const name = 'Lumi Ultra 1ml';
  await app.scrollTo(name);
  await app.idle();
  const asked = backend.bodiesSentTo(API_URL.SHOP_PRODUCTS_LIST).length;
  expect(asked).toBeGreaterThan(1);
  await tile(app, name).getByText(name).click();
  await app.button(`Add ${name} to favourites`).click();
  await app.answer('add this product to your favourites?', 'YES');
  await app.readBanner('added to your favourites');

  await app.field('Search').fill('vel');
  await app.pressBackKey();
  await expect(app.field('Search')).toHaveValue('');
  await app.expectRoute('ProductDetail');
  await app.pressBackKey();
  await expect(app.button(`Remove ${name} from favourites`)).toBeInViewport();
  expect(backend.bodiesSentTo(API_URL.SHOP_PRODUCTS_LIST)).toHaveLength(asked);
});

test('a suggested category keeps the order; opened for a seller, the listing starts afresh', async ({ app, page }) => {
  await app.start();
  await app.open('ProductListing', { categoryId: 11 });
  const sent = lastProductRequest(app);
  await app.button('Filter').click();
  await app.checkbox('Derma Direct').click();
  await app.checkbox('25 to 50').click();
  await app.button('APPLY').click();

  await app.field('Search').fill('serums');
  await app.button('Serums').click();
  await expect(page.getByRole('article')).toHaveText([/Peptide Serum/]);
  expect(sent()).toEqual({ ...UNFILTERED, cat_id: 31, price: 2, min_price: 25, max_price: 50 });

  await tile(app, 'Peptide Serum 30ml').click();
  await page.getByRole('link', { name: 'Lumen Skin Lab' }).click();
  await expect(app.heading('Lumen Skin Lab')).toBeVisible();
  await expect(app.button('Filter')).toBeHidden();
  await expect.poll(sent).toEqual({ ...UNFILTERED, vendors: [5] });
});

test("a seller's results always name the seller, and go when another choice could not be loaded", async ({
  app,
  backend,
}) => {
  await app.start();
  await app.open('ShopSearch', { vendor: 1 });
  await expect(tile(app, 'Lidocaine Cream 30g')).toBeAttached();
  await expect(app.button(/to basket$/)).toHaveAccessibleName('Add Lidocaine Cream 30g to basket');

  await app.button('Filter').click();
  await expect(app.checkbox('Meridian Pharmacy')).toBeChecked();
  await app.checkbox('Meridian Pharmacy').click();
  await app.checkbox('Derma Direct').click();
  backend.refuseOnce(API_URL.SHOP_PRODUCTS_LIST, 'Try later.');
  await app.button('APPLY').click();
  await app.readBanner('Try later.');
  expect(lastProductRequest(app)()).toEqual({ ...UNFILTERED, cat_id: 0, vendors: [3, 1] });
  await expect(tile(app, 'Lidocaine Cream 30g')).toHaveCount(0);
  await app.button('TRY AGAIN').click();
  await expect(app.button(/to basket$/).first()).toBeVisible();
});

test('favourites are added in a list and removed from the wishlist', async ({ app, backend }) => {
  await app.start();
  await app.open('ShopSearch', { searchValue: 'velura' });
  await expect(tile(app, 'Velura Kiss 1ml')).toContainText('SOLD OUT');
  await expect(app.button('Add Velura Kiss 1ml to basket')).toBeHidden();
  await app.button('Add Velura Deep 1ml to favourites').click();
  await app.answer('Are you sure you want to add this product to your favourites?', 'YES');
  await app.readBanner('added to your favourites');
  await expect(app.button('Remove Velura Deep 1ml from favourites')).toBeVisible();

  findProduct(backend, 7)!.name = null as never;
  await tab(app, 'Profile').click();
  await app.button('Favourites').click();
  await expect(tile(app, 'Vitamin C Serum 30ml')).toContainText('Best SellerVitamin C Serum...');
  backend.refuseOnce(API_URL.TOGGLE_PRODUCT_INTO_WISHLIST, 'Not now.');
  for (const message of ['Not now.', 'removed from your favourites']) {
    await app.button('Remove Velura Deep 1ml from favourites').click();
    await app.answer('Are you sure you want to remove this product from your favourites?', 'YES');
    await app.readBanner(message);
  }
  await expect(tile(app, 'Velura Deep 1ml')).toBeHidden();
  await expect(tile(app, 'Velura Kiss 1ml')).toBeVisible();
});

test('a listing whose first load was cancelled loads at the return', async ({ app, backend }) => {
  await app.start();
  backend.slowOnce(API_URL.SHOP_PRODUCTS_LIST);
  await app.open('SubCategory', { parentId: 3, parentName: 'Skincare' });
  await app.button('Serums').click();
  await expect.poll(lastProductRequest(app)).toBeDefined();
  await app.open('ShopProfile');
  await app.button('Back').click();
  await expect(tile(app, 'Peptide Serum 30ml')).toBeVisible();
});
