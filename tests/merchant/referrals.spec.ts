/*
 * Checks the referral screens: copying the link, requesting a payout and searching the earnings.
 * The commission is set directly on the backend, and the screens have to pick it up when they load
 * or are returned to. Request bodies show what was sent and what the app held back.
 */
import { API_URL } from '@/constants/endpoints';
import { commissionOf } from '../../backend/merchant/referrals';
import { expect, test } from '../support/test';

test('the link is copied; a payout is sent at the threshold and refused below it', async ({
  app,
  backend,
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.start();
  // Exactly 50 is the lowest amount that still passes; the 49.99 set later is just below it.
  commissionOf(app.account).amount = 50;
  await app.open('AffiliationLink');
  await app.button('COPY THE AFFILIATION LINK').click();
  await app.answer('Link copied successfully!', 'Ok');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(app.account.user.affiliation_link);

  await expect(app.text('£ 50')).toBeVisible();
  await app.button('REQUEST PAYOUT').click();
  await app.answer('Are you sure you want to request payout?', 'YES');
  await app.readBanner('Payout requested successfully.');
  await expect(app.text('£ 0')).toBeVisible();

  commissionOf(app.account).amount = 49.99;
  await app.button('Prescription Earnings').click();
  await expect(page.getByRole('listitem').filter({ hasText: 'RX-2400' })).toContainText(/£1\.20.*Hannah Price/);
  // Coming back makes the screen read the commission again, so the amount changed meanwhile
  // appears.
  await app.pressBackKey();
  await expect(app.text('£ 49.99')).toBeVisible();
  await app.button('REQUEST PAYOUT').click();
  await app.answer('more than or equal to 50 to request for a payout!', 'Ok');
  // Still the one request from before: the second was stopped in the app.
  expect(backend.bodiesSentTo(API_URL.AFFILIATION_PAYOUT_REQUEST)).toHaveLength(1);
});

test('earnings page, and are searched at a pause, also during a reload', async ({ app, backend, page }) => {
  await app.start();
  await app.open('AffiliationOrders');
  await app.scrollTo('ORD-2387');

  // The reload is held while a search is typed, so its late answer must not undo the search.
  const answer = backend.slowOnce(API_URL.AFFILIATION_ORDER_LISTING);
  await app.pullToRefresh();
  await app.button('Search').click();
  await app.field('Search by name').fill('sofia');
  await page.clock.fastForward(1000);
  // Close is pressed, not Apply: the pause in typing has already started the search.
  await app.button('Close').click();
  await expect(page.getByRole('listitem')).toHaveCount(2);
  answer();
  expect(backend.bodiesSentTo(API_URL.AFFILIATION_ORDER_LISTING).at(-1)).toEqual({ page: 1, search: 'sofia' });

  await app.button('Search').click();
  await app.field('Search by name').fill('Nobody of that name');
  await app.button('Apply').click();
  // The heading shows the first 15 characters of the search, then dots.
  await expect(app.heading('Search With - Nobody of that ...')).toBeVisible();
  await expect(app.text('No earnings available!')).toBeVisible();
  await app.button('Search').click();
  await app.button('Reset').click();
  await expect(app.text('ORD-2400')).toBeVisible();
});
