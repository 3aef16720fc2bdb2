/*
 * Covers the three ways to get help: the inquiry form, the downloadable guide and the FAQ. The
 * form is followed from its own checks through a server refusal to the mail that the test backend
 * collects. The FAQ is checked by counting closed sections and visible list items after each group
 * of clicks.
 */
import { API_URL } from '@/constants/endpoints';
import { expect, test } from '../support/test';
import { EMAIL, submit } from './steps';

test('a message reaches support, after its own and the server’s refusal', async ({ app, backend, page }) => {
  await app.start();
  await app.open('ProfileSetting');
  await app.button('Support').click();
  // Four bad values at once, so that all messages appear together and in field order. The single
  // space shows that a blank message counts as missing.
  await submit(app, 'Submit', { 'Full Name': 'A_Hart', 'Email address': 'a@b', 'Phone No': '', Message: ' ' });
  await expect(page.getByRole('alert')).toHaveText([
    'Enter valid name.',
    'Please enter a valid email address.',
    'Only valid phone no is allowed.',
    'Message is required',
  ]);

  await app.button('Back').click();
  await app.button('Feedback').click();
  backend.refuseOnce(API_URL.CONTACT_INQUIRY, 'Please try again.');
  // Only the message is filled this time. The name and phone number in the mail below therefore
  // come from what the reopened form offered, not from the bad values typed before.
  await submit(app, 'Submit', { Message: 'How do I add a clinic?' });
  await app.readBanner('Please try again.');
  await app.button('Submit').click();
  await app.readBanner('We will be in touch soon.');
  await expect(app.heading('Profile Setting')).toBeVisible();
  expect(backend.mails).toMatchObject([
    { subject: `Inquiry from Amelia (${EMAIL}, 07700900123)`, text: 'How do I add a clinic?' },
  ]);
});

test('the support guide opens outside the app', async ({ app, page }) => {
  await app.start();
  await app.open('ContactInquiry');
  // The wait has to begin before the click, or a quick request could pass unnoticed.
  await Promise.all([
    page.context().waitForEvent('request', (request) => request.url().endsWith('/support-guide.pdf?v=1')),
    app.button('Download Support Guide').click(),
  ]);
});

test('the 27 sections of the FAQ open and close each by itself', async ({ app, page }) => {
  await app.start();
  await app.open('ProfileSetting');
  await app.button('FAQ').click();
  const closed = page.getByRole('button', { expanded: false }).and(page.locator('[aria-expanded]'));
  await expect(closed).toHaveCount(4);
  for (const section of ['Finance', 'General', 'Merchant', 'Shop']) await app.button(section).click();
  // Opening the four outer sections reveals the rest: 27 sections less the 4 now open leaves 23
  // closed.
  await expect(closed).toHaveCount(23);

  await app.button('Clinic').click();
  await expect(page.getByRole('listitem')).toHaveCount(18);
  await app.button('Client').click();
  await expect(page.getByRole('listitem')).toHaveCount(38);
  await app.button('Deposit').click();
  // This second click closes Finance, and the 38 list items (18, then 20 more) go with it. The
  // Deposit answer stays, so closing one section leaves another open.
  await app.button('Finance').click();
  await expect(page.getByRole('listitem')).toHaveCount(0);
  await expect(app.text(/What do I need to take deposits\? A Stripe account/)).toBeVisible();
});
