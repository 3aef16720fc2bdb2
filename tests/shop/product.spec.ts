import { API_URL } from '@/constants/endpoints';
import { pharmacyLinksOf } from '../../backend/prescribers/pharmacies';
import { expect, test } from '../support/test';
import { tab, tile } from './steps';

test('a quantity goes into the basket; a suggestion shows in place', async ({ app, backend }) => {
  await app.start();
  await app.open('ProductDetail', { elementId: 4 });
  await expect(app.text('£5.35')).toBeVisible();
  await app.button('Pricing').click();
  await expect(app.text('10 - 19 : £5.19')).toBeVisible();
  await app.button('Fewer').click();
  await app.button('More').click({ clickCount: 3, delay: 20 });
  await app.button('Add to Basket').click();
  await app.readBanner('Only 3 of this product are available.');
  await app.button('Fewer').click();
  await app.button('Add to Basket').click();
  await app.readBanner('Product added to your basket.');
  await expect.poll(app.route).toMatchObject({ name: 'Cart' });
  await app.button('Back').click();
  await expect(tab(app, 'Basket, 1')).toBeVisible();
  // Once at the opening, and once after the refusal.
  expect(backend.bodiesSentTo(API_URL.SHOP_PRODUCT_DETAIL)).toEqual([{ product_id: 4 }, { product_id: 4 }]);

  await app.button('More').click();
  await app.field('Search').fill('lidocaine');
  await app.button('Lidocaine Cream 30g').click();
  await expect(app.heading('Lidocaine Cream 30g')).toBeVisible();
  await app.button('Buy Now').click();
  await app.readBanner('Product added to your basket.');
  await app.button('Back').click();
  await expect(app.heading('Arnica Gel 50g')).toBeVisible();
  expect(backend.bodiesSentTo(API_URL.ADD_CART).slice(1)).toEqual([
    { product: 4, quantity: 3, 'request-from': 'app' },
    { product: 10, quantity: 1, 'request-from': 'app' },
  ]);
});

test('a product that is chosen from the search results is not covered by the old suggestions', async ({ app }) => {
  await app.start();
  await app.open('ProductDetail', { elementId: 4 });
  await app.field('Search').fill('gloves');
  await expect(app.heading('Products')).toBeVisible();
  await app.field('Search').press('Enter');
  await tile(app, 'Nitrile Gloves (100)').click();
  await expect(app.heading('Nitrile Gloves (100)')).toBeVisible();
  await expect(app.field('Search')).toHaveValue('');
});

test('a picked product stays while a sheet is open over it', async ({ app, backend, page }) => {
  await app.start();
  await app.open('ProductDetail', { elementId: 4 });
  await app.field('Search').fill('lidocaine');
  await app.button('Lidocaine Cream 30g').click();
  await app.button('Reviews').click();
  await app.button('Add Review').click();
  await page.getByRole('radio', { name: '4 stars' }).click();
  await app.field('Review').fill('Works well.');
  await app.open('ComingSoon');
  await app.pressBackKey();
  await app.button('SUBMIT').click();
  await app.readBanner('Thank you for your review.');
  expect(backend.bodiesSentTo(API_URL.SHOP_PRODUCT_ADD_REVIEW)).toMatchObject([{ product_id: 10 }]);

  // Another product that is opened meanwhile shows itself, and takes no sheet over.
  await app.button('Add Review').click();
  await app.open('ComingSoon');
  await app.open('ProductDetail', { elementId: 1 });
  await expect(app.heading('Velura Deep 1ml')).toBeVisible();
  await expect(app.sheet()).toHaveCount(0);
});

test('reviews are read and written, and the product is reported', async ({ app, backend, page }) => {
  await app.start();
  await app.open('ProductDetail', { elementId: 1 });
  await app.button('Reviews').click();
  await app.text('See all 5 reviews').click();
  await expect(app.sheet('Reviews').getByRole('article')).toHaveCount(5);
  await app.button('Close').click();

  await app.button('Add Review').click();
  await app.field('Review').fill('  ');
  await app.button('SUBMIT').click();
  await app.readBanner('Please enter rating.');
  await page.getByRole('radio', { name: '4 stars' }).click();
  await app.button('SUBMIT').click();
  await app.readBanner('Please enter review message.');
  await app.field('Review').fill('Smooth and even.');
  backend.refuseOnce(API_URL.SHOP_PRODUCT_ADD_REVIEW, 'Try later.');
  await app.button('SUBMIT').click();
  await app.readBanner('Try later.');
  await app.button('SUBMIT').click();
  await app.readBanner('Thank you for your review.');
  await expect(app.text('6 reviews')).toBeVisible();
  await expect(page.getByRole('article').first()).toContainText('Smooth and even.');

  await app.text('Report Product').click();
  await app.button('SUBMIT').click();
  await app.readBanner('Please enter reason');
  await app.field('Reason').fill('Wrong picture');
  backend.refuseOnce(API_URL.REPORT_PRODUCT, 'Try later.');
  await app.button('SUBMIT').click();
  await app.readBanner('Try later.');
  await app.text('Report Product').click();
  await app.button('SUBMIT').click();
  await app.readBanner('Product reported successfully.');
  expect(backend.bodiesSentTo(API_URL.REPORT_PRODUCT)[1]).toEqual({
    product_id: 1,
    rp_reason: 'Wrong picture',
    'request-from': 'app',
  });
});

test("a pharmacy's approval is asked for; a product that cannot be had closes its page", async ({ app }) => {
  await app.start();
  await app.open('ProductDetail', { elementId: 15 });
  const links = pharmacyLinksOf(app.account.user);
  await expect(app.button('Create Prescription')).toBeVisible();
  await app.open('ComingSoon');
  links[2] = { status: 'requested', date: '2026-01-05' };
  await app.pressBackKey();
  await expect(app.button('Pending Approval')).toBeVisible();
  await app.open('ComingSoon');
  delete links[2];
  await app.pressBackKey();
  await app.button('Create Prescription').click();
  await app.answer('Are you sure you want send request to the Northgate Pharmacy ?', 'YES');
  await app.readBanner('Request sent successfully.');
  await expect(app.button('Pending Approval')).toBeVisible();

  await app.open('ProductDetail', { elementId: 999 });
  await app.readBanner('Product not found.');
  await expect.poll(app.route).toMatchObject({ name: 'Home' });
});

test('someone unverified sees no price on the page, and is led to the documents', async ({ app }) => {
  await app.start({ as: 'newcomer' });
  await app.open('ShopSearch', { searchValue: 'gloves' });
  await app.button('Add Nitrile Gloves (100) to basket').click();
  await app.readBanner('Please verify your account before you buy.');
  await expect.poll(app.route).toMatchObject({ name: 'DocumentsSubmit' });
  await app.button('Back').click();

  await app.text('Nitrile Gloves (100)').click();
  await expect(app.heading('Nitrile Gloves (100)')).toBeVisible();
  await expect(app.text('£7.99')).toBeHidden();
  await app.button('Get Verified').click();
  await expect.poll(app.route).toMatchObject({ name: 'DocumentsSubmit' });
});
