/*
 * Plays the consent form that is sent off to a client, from the practice's screen to the request
 * body, the mail and the stored record. A test sets up the account, opens ClientConsentForm either
 * blank or with a client handed in, and drives it through the app helper. What came of it is then
 * read on the backend side, in the bodies it received, its mails and the newest form record. The
 * later tests are about ownership: what was typed for one client must not pass to another unasked.
 * Settings and client data are changed before the screen opens.
 */
import { API_URL } from '@/constants/endpoints';
import { findClient } from '../../backend/clients/records';
import { drawStroke, restingBox } from '../support/media';
import { expect, test } from '../support/test';
import { newestForm, showOnly, start } from './steps';

test('a form goes to a new client, who completes it through the mailed link', async ({
  app,
  backend,
  page,
  context,
}) => {
  await start(app, { as: 'prescriber' });
  await app.open('ClientConsentForm');
  await drawStroke(app);
  // The missing-signature banner further down can only appear if Reset has really removed this
  // first stroke.
  await app.button('Reset').click();
  // Meant to scroll.
  const { x, y, height } = await restingBox(page, page.getByRole('img', { name: 'Signature pad' }));
  // The drag starts on the pad, but goes 15 points sideways and nearly the whole height upwards.
  // It must not count as a signature, or the first Send would not be stopped.
  await page.mouse.move(x + 80, y + height - 10);
  await page.mouse.down();
  await page.mouse.move(x + 95, y + 10, { steps: 8 });
  await page.mouse.up();
  await app.button('Send').click();
  await app.readBanner('Please add practitioner signature.');
  await drawStroke(app);
  await app.choose('Select Form', 'Chemical Peel');
  await app.fill({ 'Enter First name': 'Nora', 'Enter Last name': 'Quinn', 'Enter Email': 'nora@example.com' });
  await app.choose('Select Treatments', 'Chemical Peel');
  await page.getByRole('switch', { name: 'Collect online deposit' }).click();
  await app.button('Send').click();
  await app.readBanner('Please enter deposit amount.');
  await app.fill({ 'Deposit Amount': '20' });
  await app.button('Send').click();
  await app.expectRoute('Dashboard');
  // Matching against an array compares its length too, so the two refused attempts must not have
  // posted anything. The amounts belong together: 89.5 less the deposit of 20 leaves 69.50.
  expect(backend.bodiesSentTo(API_URL.CONSENT_FORM_SUBMIT_TO_CLIENT)).toMatchObject([
    {
      client_name: 'Nora Quinn',
      clinic_id: 1,
      total_amount: '89.5',
      deposit_amount: '20',
      due_amount: '69.50',
      online_deposit: 1,
      apply_loan: 1,
    },
  ]);
  expect(newestForm(app).status).toBe('sent');

  // The client's side runs in a second page, so the practice's page stays as it is. The click on
  // the link expects exactly one link in the mail page, as a locator that finds several throws.
  const home = await context.newPage();
  await home.goto(`${backend.url}mail`);
  await home.getByRole('link').click();
  await home.getByLabel('No').first().check();
  await home.getByRole('button', { name: 'Sign and submit' }).click();
  await expect(home.getByText('Thank you')).toBeVisible();
  // The record is looked up again rather than kept from before. It has moved from sent to filled,
  // and the ticked No is stored as 0.
  expect([newestForm(app).status, newestForm(app).fields.qas[0].answer]).toEqual(['filled', 0]);
});

test('for a client handed in, the back key only closes the mail sheet, and its close icon sends', async ({
  app,
  backend,
}) => {
  await start(app);
  // With the other fields off, Send is not held up by a missing signature as it is in the first
  // test.
  showOnly(app, 'deposit_amount');
  Object.assign(findClient(app.account, 1)!, { cl_dt_name: 'Olivia', cl_dt_email: 'olivia@example.com' });
  await app.open('ClientConsentForm', {
    clientId: 1,
    clientName: 'Olivia',
    clientEmail: 'olivia@example.com',
  });
  await expect(app.field('Enter Email')).not.toBeEditable();
  await app.fill({ 'Enter Last name': 'Bennett' });
  await app.page.getByRole('switch').click();
  // The switch has no effect without a linked account: the record ends with online_deposit 0. The
  // last test links one first and meets no such notice.
  await app.answer('Connect your stripe', 'Ok');
  await app.choose('Select Form', 'Chemical Peel');
  await app.button('Send').click();
  await app.fill({ 'Enter your custom email content': 'See you on Friday.' });
  await app.pressBackKey();
  await expect(app.sheet()).toHaveCount(0);
  // This check does not wait, so it comes after the sheet has gone. A mail sent by the back key
  // would show here.
  expect(backend.mails).toEqual([]);
  await app.button('Send').click();
  await app.button('Close and send').click();
  await app.expectRoute('Dashboard');
  // The text was typed before the back key closed the sheet and not typed again, so it has to
  // survive the closing.
  expect(backend.mails).toMatchObject([
    { to: 'olivia@example.com', text: expect.stringContaining('See you on Friday.') },
  ]);
  expect(newestForm(app).fields).toMatchObject({ client_id: 1, online_deposit: 0 });
});

test('a personal text for one client never reaches the next', async ({ app, backend }) => {
  await start(app);
  showOnly(app);
  await app.open('ClientConsentForm', { clientId: 2, clientName: 'Ava Clarke', clientEmail: 'ava@example.com' });
  await app.choose('Select Form', 'Chemical Peel');
  await app.button('Send').click();
  await app.fill({ 'Enter your custom email content': 'Sorry about your divorce.' });
  await app.pressBackKey();
  await expect(app.sheet()).toHaveCount(0);
  // Two clicks put the box back as it was, but let go of Ava: the body ends with client_id 0 and
  // an empty custom_mail_content.
  await app.checkbox('Existing Client').click();
  await app.checkbox('Existing Client').click();
  await app.fill({ 'Enter First name': 'Nora', 'Enter Last name': 'Quinn', 'Enter Email': 'nora@example.com' });
  // Send goes straight to the dashboard for a client who is not in the directory. No mail sheet
  // opens on which a left-over text could be noticed.
  await app.button('Send').click();
  await app.expectRoute('Dashboard');
  expect(backend.bodiesSentTo(API_URL.CONSENT_FORM_SUBMIT_TO_CLIENT)).toMatchObject([
    { client_name: 'Nora Quinn', client_id: 0, custom_mail_content: '' },
  ]);
});

test('a deposit that was typed for a new client is not meant for another without a word', async ({ app, backend }) => {
  // Set before the start, so that the deposit switch can be turned on without the stripe notice.
  backend.account('practitioner').user.linked_stripe_account = true;
  await start(app);
  showOnly(app, 'deposit_amount');
  await app.open('ClientConsentForm');
  await app.fill({ 'Enter First name': 'Nora', 'Enter Last name': 'Quinn', 'Deposit Amount': '20' });
  await app.toggle('Collect online deposit').click();
  await app.checkbox('Existing Client').click();
  await app.choose('Search Client', 'Grace Davies');
  // No has to clear both the amount and the switch, which the next two checks confirm.
  await app.answer(/Grace Davies too\?/, 'No');
  await expect(app.field('Deposit Amount')).toHaveValue('');
  await expect(app.toggle('Collect online deposit')).not.toBeChecked();

  // Who was typed over her is not her, when she is picked again.
  await app.choose('Select Form', 'Chemical Peel');
  await app.fill({ 'Enter First name': 'Nora', 'Enter Last name': 'Quinn', 'Deposit Amount': '20' });
  await app.button('Send').click();
  // The first answer says that the typed name is not Grace, the second that the deposit of 20 is
  // for Nora. Yes keeps the amount, so there is still something to ask about when Grace is picked
  // again.
  await app.answer('Is this still the same', 'No');
  await app.answer('meant for Nora Quinn too?', 'Yes');
  await app.choose('Search Client, Nora Quinn', 'Grace Davies');
  await app.answer('meant for Grace Davies too?', 'No');
  await expect(app.field('Deposit Amount')).toHaveValue('');
});
