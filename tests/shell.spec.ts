// Start-up, navigation, headers and the two small screens.
import { API_URL } from '@/constants/endpoints';
import { expect, TABLET, test } from './support/test';

const HOME = 'CONSENT FORMS';

test('the token leaves the key-value store, and still serves after a restart', async ({ app, page }) => {
  await app.start();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(app.session.token);
  await app.restart();
  await app.open('Notifications');
  await expect(app.text('Order 1025 is complete.')).toBeVisible();
});

test('a forced sign-out leaves no way back to the records', async ({ app, page }) => {
  await app.start();
  await app.open('Notifications');
  await expect(app.text('Order 1025 is complete.')).toBeVisible();
  app.session.isEnded = true;
  await app.pullToRefresh();

  await app.readBanner('Something unexpected happen, please login again to use the app!');
  await app.pressBackKey();
  await expect(app.text('Welcome Back')).toBeVisible();
  await expect(page.getByText('Order 1025')).toHaveCount(0);
  await app.restart();
  await expect(app.text('Welcome Back')).toBeVisible();
});

test('opening a route that is open returns to it and merges the parameters', async ({ app }) => {
  await app.start();
  await app.open('EditConsentFormFull', { elementId: 3 });
  await app.button('History').click();
  await expect(app.heading('Consent Form History')).toBeVisible();

  await app.open('EditConsentFormFull', { duplicateElement: true });
  await expect(app.heading('Duplicate')).toBeVisible();
  await expect(app.button('History')).toHaveCount(0);
  await app.open('EditConsentFormFull', { duplicateElement: false });
  await expect(app.button('History')).toBeVisible();

  await app.open('EditConsentForm');
  await app.button('Back').click();
  await expect(app.text(HOME)).toBeVisible();
});

test('the back button and the back key ask the leaving warning', async ({ app }) => {
  await app.start();
  await app.open('AddConsentForm');
  await app.button('Back').click();
  await app.answer('All your changes on consent form will be lost!', 'Cancel');
  await app.button('Back').click();
  await app.answer('Warning', 'OK');
  await expect(app.text(HOME)).toBeVisible();

  await app.open('AddConsentForm');
  await expect(app.heading('Fill Consent Form')).toBeVisible();
  await app.pressBackKey();
  await app.answer('All your changes on consent form will be lost!', 'OK');
  await expect(app.text(HOME)).toBeVisible();
});

test('a home button opens its target, or else a fresh Home', async ({ app }) => {
  await app.start();
  await app.open('YottaDirectPaymentList');
  await app.button('Home').click();
  await expect(app.heading('Transactions')).toHaveCount(0);
  await app.button('Home').click();
  await expect(app.text(HOME)).toBeVisible();
  await app.pressBackKey();
  await expect(app.page.getByText('Transactions')).toHaveCount(0);
});

test("the next screen's focus cancels a request without a word", async ({ app, backend }) => {
  await app.start();
  const release = backend.slowOnce(API_URL.LIST_NOTIFICATIONS);
  await app.open('Notifications');
  await expect.poll(() => backend.bodiesSentTo(API_URL.LIST_NOTIFICATIONS)).toHaveLength(1);
  const cancelled = app.page.waitForEvent('requestfailed');
  await app.button('Back').click();
  await cancelled;
  release();
  await app.idle();
  await expect(app.alert).toHaveCount(0);
});

test('the PDF viewer draws a document, and stays empty for anything else', async ({ app, backend, page }) => {
  await app.start();
  await app.open('PdfViewer', { pdf: `${backend.url}resources/support-guide/support-guide.pdf` });
  const pages = page.getByRole('img', { name: /^Page \d/ });
  await expect(pages).toHaveCount(3, { timeout: 30_000 });
  const blueness = (canvas: HTMLCanvasElement) => {
    const [red, , blue] = canvas.getContext('2d')!.getImageData(5, 5, 1, 1).data;
    return blue - red;
  };
  await expect.poll(() => pages.first().evaluate(blueness)).toBeGreaterThan(100);

  for (const pdf of [`${backend.url}mail`, `${backend.url}missing.pdf`, 'javascript:alert(1)']) {
    await app.open('PdfViewer', { pdf });
    await expect(pages).toHaveCount(0);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
  }
  await app.button('Back').click();
  await expect(app.text(HOME)).toBeVisible();
});

test('a tablet gets its own sizes, and keeps them when its window changes', async ({ app, page }) => {
  await page.setViewportSize(TABLET);
  await app.start();
  await page.setViewportSize({ width: 400, height: 800 });
  await app.open('ComingSoon');
  await expect(app.heading('Coming Soon')).toHaveCSS('font-size', '34px');
});

test('the app says when it was ended in the middle of a pick, as the form is gone', async ({ app, page }) => {
  await app.start();
  await app.open('EditProfile');
  await app.button('Select Profile Picture').first().click();
  await Promise.all([page.waitForEvent('filechooser'), app.button('Choose from Library').click()]);
  await app.restart();
  await app.answer('What you had not saved is lost', 'OK');
  await app.restart();
  await expect(app.text(HOME)).toBeVisible();
  await expect(app.alert).toHaveCount(0);
});
