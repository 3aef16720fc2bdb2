/*
 * Takes an account through onboarding with a payment provider, then asks for payments by QR code
 * or link and follows them to their result. The provider opens in a page of its own, and its
 * outcome comes back by a return address or by the user simply coming back. A payment's result can
 * be prompted by a delivered message, a repeated check or a return to the app, but the status is
 * asked of the backend before a result is shown. Tests change that status directly in the
 * backend's list of payments, where the newest is read at index 0.
 */
import { API_URL } from '@/constants/endpoints';
import { directPaymentsOf } from '../../backend/merchant/pay';
import type { App } from '../support/App';
import { payByLink } from '../support/payment';
import { expect, test } from '../support/test';

/**
 * Needs a screen that shows ACTIVATE. With `byAddress` the return link is followed and the app
 * learns the outcome from it; without it the page is just closed, and the app has only the user's
 * return to go by.
 */
async function onboard(app: App, choice: 'Connect my bank account' | 'Cancel', { byAddress }: { byAddress: boolean }) {
  const [provider] = await Promise.all([app.page.context().waitForEvent('page'), app.button('ACTIVATE').click()]);
  await provider.getByRole('link', { name: choice }).click();
  const wayBack = provider.getByRole('link', { name: 'Return to the app' });
  // The return link appears after the choice, so closing the page before this could cut the choice
  // off.
  await expect(wayBack).toBeVisible();
  if (!byAddress) return provider.close();
  // The page closes itself, once the app has heard the address.
  await Promise.all([provider.waitForEvent('close'), wayBack.click()]);
}

async function askFor(app: App, amount: string, reference: string) {
  await app.field('Amount').fill(amount);
  await app.field('Reference').fill(reference);
  await app.button('Get Paid').click();
}

test('onboarding fails, then succeeds, each told by the return address', async ({ app, backend }) => {
  await app.start();
  await app.button('TAKE PAYMENT').click();
  await onboard(app, 'Cancel', { byAddress: true });
  await expect(app.text('Your registration with yotta pay has failed!')).toBeVisible();
  // Returning by address sets the flag to true. The plain return in the next test sends false and
  // shows no result page.
  await expect
    .poll(() => backend.bodiesSentTo(API_URL.GET_PROFILE).at(-1))
    .toMatchObject({ 'check-yotta-onboarding': true });
  await app.button('PRESS TO CONTINUE').click();

  await onboard(app, 'Connect my bank account', { byAddress: true });
  await expect(app.text('You are now able to take payments on Nuvela pay!')).toBeVisible();
  await app.button('PRESS TO CONTINUE').click();
  await expect(app.text('Take Payments')).toBeVisible();
});

test('just returning links the account without a result page, and the table pages', async ({ app, backend }) => {
  await app.start();
  await app.open('YottaDirectPaymentList');
  await expect(app.text('Pay as you go')).toBeVisible();
  await onboard(app, 'Connect my bank account', { byAddress: false });
  await expect(app.text('£45.00')).toBeVisible();
  expect(backend.bodiesSentTo(API_URL.GET_PROFILE).at(-1)).toMatchObject({ 'check-yotta-onboarding': false });
  await app.scrollTo('£240.00');
});

test('a payment is asked for once, shared and paid; a forged result opens nothing', async ({
  app,
  backend,
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.start({ as: 'prescriber' });
  await app.button('TAKE PAYMENT').click();
  await app.text('Take Payments').click();
  // A zero amount and one with two points are both turned down before any request, as the single
  // body below shows.
  for (const amount of ['0.00', '1.2.3']) {
    await askFor(app, amount, '');
    await app.readBanner('Please enter amount!');
  }
  await askFor(app, '120.5', '');
  await app.readBanner('Please enter reference!');
  await app.field('Reference').fill('Olivia Lip Filler');
  // The answer is held so that the second click of the double click falls while the first request
  // is still open.
  const answer = backend.slowOnce(API_URL.YOTTA_NEW_PAYMENT);
  await app.button('Get Paid').dblclick();
  answer();
  await expect(page.getByLabel('QR code')).toBeVisible();
  // Two clicks make one payment. The reference of 17 characters is cut to its first 14, and the
  // amount goes out as typed.
  expect(backend.bodiesSentTo(API_URL.YOTTA_NEW_PAYMENT)).toEqual([{ amount: '120.5', message: 'Olivia Lip Fil' }]);

  // Messages are delivered only once the app is counted as online.
  await expect.poll(() => backend.online.size).toBe(1);
  // Listening starts before the deliveries, or a quick status request could be missed.
  const asked = page.waitForResponse(`**/${API_URL.YOTTA_CHECK_DIRECT_PAYMENT_STATUS}`);
  const result = {
    to_id: app.account.user.usr_id,
    type: 'yotta-direct-payment-webhook',
    payment_response: 'success',
  } as const;
  // The first message has the wrong mode and the second another payment's id. The third fits, but
  // its 'success' is not believed: it only makes the app ask for the status, and the link can
  // still be shared afterwards.
  backend.deliver({ ...result, mode: 'test', direct_payment_id: 15 });
  backend.deliver({ ...result, mode: 'live', direct_payment_id: 14 });
  backend.deliver({ ...result, mode: 'live', direct_payment_id: 15 });
  await asked;
  await app.button('Share Link').click();
  await app.answer('Link copied successfully!', 'Ok');
  expect(backend.bodiesSentTo(API_URL.YOTTA_CHECK_DIRECT_PAYMENT_STATUS)[0]).toEqual({ elementId: 15 });

  // Pays through the link that was really copied, and '120.5' is shown there as £120.50.
  expect(await payByLink(app, 'Pay', await page.evaluate(() => navigator.clipboard.readText()))).toBe('£120.50');
  await expect(app.text('Your payment has been successfully completed!')).toBeVisible();
  await app.button('PRESS TO CONTINUE').click();
  await expect(page.getByRole('row').filter({ hasText: 'Olivia Lip Fil' })).toContainText('Paid£120.50');
  await app.pressBackKey();
  await expect(app.field('Amount')).toHaveValue('');
});

test('the provider can be slower than its message, and the checks can fail', async ({ app, backend, page }) => {
  await app.start({ as: 'prescriber' });
  await app.open('YottaNewPayment');
  await askFor(app, '40', 'Ava');
  await expect(page.getByLabel('QR code')).toBeVisible();
  await expect.poll(() => backend.online.size).toBe(1);
  const path = `**/${API_URL.YOTTA_CHECK_DIRECT_PAYMENT_STATUS}`;
  const { usr_id: to_id } = app.account.user;
  // The message comes while the payment is still unpaid. Waiting for the answer to finish makes
  // sure this check is over before the status changes.
  const pending = page.waitForResponse(path);
  backend.deliver({ to_id, mode: 'live', type: 'yotta-direct-payment-webhook', direct_payment_id: 15 });
  await (await pending).finished();

  // No further message follows, so the app has to find the payment by checking again on its own.
  directPaymentsOf(app.account)[0].yp_pay_status = 'paid';
  let failures = 0;
  // Counts every check: numbers 1 and 2 are aborted, number 3 goes through.
  await page.route(path, (route) => (++failures > 2 ? route.continue() : route.abort()));
  // Each round moves the clock 5 seconds and looks briefly for the result, until a check has
  // succeeded.
  await expect(async () => {
    await page.clock.fastForward(5000);
    await expect(app.text('Your payment has been successfully completed!')).toBeVisible({ timeout: 500 });
  }).toPass();
  expect(failures).toBe(3);
  // Failed checks in the background must not disturb the user with an alert.
  await expect(app.alert).toHaveCount(0);

  // The code is spent, so the back key leads to the next payment.
  await app.pressBackKey();
  await expect(app.field('Amount')).toHaveValue('');
  await expect(page.getByLabel('QR code')).toBeHidden();
});

test('without a message, the return to the app finds the failure; the back key goes on waiting', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ as: 'prescriber' });
  await app.open('YottaNewPayment');
  backend.refuseOnce(API_URL.YOTTA_NEW_PAYMENT, 'The bank is not answering.');
  await askFor(app, '40', 'Ava');
  await app.readBanner('The bank is not answering.');
  // The form is not filled in again, so amount and reference must have outlasted the refusal.
  await app.button('Get Paid').click();
  await expect(page.getByLabel('QR code')).toBeVisible();

  // Changed without a message, which leaves the return to the app to bring the failure to light.
  directPaymentsOf(app.account)[0].yp_pay_status = 'expired';
  await app.leaveAndReturn();
  await expect(app.text('Your payment has failed!')).toBeVisible();
  // After a failure the back key leads to the same code again, unlike after a payment, where it
  // leads to an empty form.
  await app.pressBackKey();
  await expect(app.button('Share Link')).toBeVisible();
});
