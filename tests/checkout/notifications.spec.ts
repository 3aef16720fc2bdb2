/*
 * Checks the paging of the notifications list and its recovery from failed loads, by comparing
 * what the screen shows with the request bodies that the test backend has recorded. A failure is
 * armed just before the request that is to meet it, and the request after it is expected to
 * succeed.
 */
import { API_URL } from '@/constants/endpoints';
import { expect, test } from '../support/test';

test('notifications come twenty at a time', async ({ app, backend }) => {
  await app.start();
  await app.open('Notifications');
  await expect(app.text('Order 1025 is complete.')).toBeVisible();

  // The orders run down from 1025 to 1001, twenty-five rows, so the oldest is on page 2. A third
  // request would fail the exact comparison.
  await app.scrollTo('Order 1001 is complete.');
  expect(backend.bodiesSentTo(API_URL.LIST_NOTIFICATIONS)).toEqual([
    { limit: 20, type: 'shop-only', page: 1 },
    { limit: 20, type: 'shop-only', page: 2 },
  ]);
});

test('after a failed further page, the next scroll at the end asks again', async ({ app, backend, page }) => {
  await app.start();
  await app.open('Notifications');
  await expect(app.text('Order 1025 is complete.')).toBeVisible();
  backend.refuseOnce(API_URL.LIST_NOTIFICATIONS, 'Try again later');
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 10_000);
  await app.readBanner('Try again later');
  await app.idle();

  await page.clock.fastForward(1000);
  await page.mouse.move(200, 400);
  // The list already stands at its end, where a further wheel down would move nothing. A small
  // step up still makes it scroll.
  await page.mouse.wheel(0, -20);
  await expect
    .poll(() => backend.bodiesSentTo(API_URL.LIST_NOTIFICATIONS))
    .toMatchObject([{}, { page: 2 }, { page: 2 }]);
  await app.scrollTo('Order 1001 is complete.');
});

test('a failed load of notifications can be tried again', async ({ app, backend }) => {
  await app.start();
  backend.dropOnce(API_URL.LIST_NOTIFICATIONS);
  await app.open('Notifications');
  await app.answer('Oppss, there was a problem, please try again 0', 'OK');
  await expect(app.text('This could not be loaded.')).toBeVisible();
  await expect(app.page.getByRole('progressbar')).toHaveCount(0);

  await app.pullToRefresh();
  await expect(app.text('Order 1025 is complete.')).toBeVisible();
});
