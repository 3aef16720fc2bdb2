/*
 * Covers client deposits from connecting Stripe to the payment, and the book that lists them.
 * Requests are made in the app, paid through the link outside it, and then looked for in the book,
 * its totals and its detail sheet. Refused, delayed and lost answers are set up just before the
 * action they affect, and recorded bodies show how often and with what a request was sent. Steps
 * shared with other payment tests, such as connecting Stripe and picking a client, come from
 * `./steps`.
 */
import { API_URL } from '@/constants/endpoints';
import { addFilledForm } from '../../backend/consentForms/records';
import { askFormDeposit, depositsOf } from '../../backend/payments/book';
import type { App } from '../support/App';
import { payByLink } from '../support/payment';
import { expect, test } from '../support/test';
import { connectStripe, pickClient, startWithStripe } from './steps';

/**
 * Matches from the start of the button's name, where the client's name stands. Buttons such as
 * 'Receipt of ...' hold the name further on and are left out.
 */
const rows = (app: App, name: string) => app.button(new RegExp(`^${name}`));
/**
 * The exact match keeps 'Deposit' from also finding longer labels that contain the word.
 */
const detail = (app: App, label: string) => app.sheet().getByRole('group', { name: label, exact: true });

test('Stripe is connected, a new client is asked once and pays, and the book shows it', async ({ app, backend }) => {
  await app.start({ as: 'newcomer' });
  await app.open('Deposit');
  await app.button('About Stripe').click();
  await app.answer('world leading payment gateways', 'OK');
  await connectStripe(app, 'Click here');
  await expect(app.text('No deposit available!')).toBeVisible();

  await app.button('REQUEST CLIENT DEPOSIT').click();
  await app.button('SEND').click();
  await app.readBanner('Please enter your name.');
  await app.button(/^Select Clinic/).click();
  await app.readBanner('You have not created any clinics!');
  await app.fill({ 'Enter Name': 'Nina Ford', 'Enter Email': 'nina@example.com', 'Deposit Amount': '100' });
  // Holding the answer lets the second click arrive while the first request is open; the one body
  // below shows that it asked for nothing more.
  const release = backend.slowOnce(API_URL.DIRECT_DEPOSIT_SUBMIT);
  await app.button('SEND').dblclick();
  release();
  await app.readBanner('Deposit request sent successfully.');
  await expect(app.button('Unpaid Deposit £100.00')).toBeVisible();
  // Without a chosen clinic or client both ids are 0. The whole price is asked as deposit, so 100
  // - 100 leaves '0.00' due.
  expect(backend.bodiesSentTo(API_URL.DIRECT_DEPOSIT_SUBMIT)).toEqual([
    {
      clinic_id: 0,
      client_id: 0,
      client_name: 'Nina Ford',
      client_email: 'nina@example.com',
      total_amount: '100',
      deposit_amount: '100',
      due_amount: '0.00',
      toggle_finance: 0,
      expire_after: '',
    },
  ]);

  expect(await payByLink(app)).toBe('£100.00');
  await app.button(/^Paid Deposit/).click();
  // The payout is £3.69 less than the £100.00 paid; the detail sheet lists £1.99 as admin fees.
  await expect(app.text('Payout Amount: £ 96.31')).toBeVisible();
  await app.button('Back').click();
  await expect(app.button('Receipt of Nina Ford')).toBeVisible();
  // Once paid, a deposit offers its receipt and no longer a new link.
  await expect(app.button('Resend link to Nina Ford')).toBeHidden();
  await app.button('Paid Deposit £100.00').click();
  await rows(app, 'Nina Ford').click();
  await expect(detail(app, 'Admin Fees')).toContainText('£1.99');
  await expect(app.text('RECEIVABLE £ 96.31')).toBeVisible();
  await app.button('Close').click();
  await app.button('Receipt of Nina Ford').click();
  await expect
    .poll(app.route)
    .toMatchObject({ name: 'PdfViewer', params: { pdf: expect.stringContaining('/receipts/') } });
});

test('a request to a known client outlasts a cancelled load and a refusal', async ({ app, backend }) => {
  await startWithStripe(app, 'prescriber');
  await app.open('Deposit');
  const release = backend.slowOnce(API_URL.CLINICS_LIST);
  await app.button('REQUEST CLIENT DEPOSIT').click();
  await expect(app.heading('Request Deposit')).toBeVisible();
  // Leaving while the clinic list is held cancels that load. The answer comes when the form is out
  // of view, and the form must still work on return.
  await app.open('StripeConnectSetup');
  release();
  await app.button('Back').click();

  await pickClient(app, 'Ava Clarke');
  // The name is changed from that of the picked client, which is why SEND asks whether it is the
  // same patient.
  await app.fill({ 'Enter Name': 'Ava C', 'Deposit Amount': '12.5' });
  // Typed key by key, since `fill` would replace the value. The 0 makes 12.50, and the 5 would be
  // a third decimal and is dropped.
  await app.field('Deposit Amount').pressSequentially('05');
  await expect(app.field('Deposit Amount')).toHaveValue('12.50');
  await app.choose('Select Expire Option', '48 hours');
  backend.refuseOnce(API_URL.DIRECT_DEPOSIT_SUBMIT, 'Stripe is busy.');
  await app.button('SEND').click();
  await app.answer('Is this still the same patient?', 'Yes');
  await app.readBanner('Stripe is busy.');
  // The question about the patient is not asked again, and the form still holds what was entered.
  await app.button('SEND').click();
  await expect(rows(app, 'Ava C Deposit : £12.50')).toBeVisible();
  const sent = { client_id: 2, client_name: 'Ava C', clinic_id: 1, expire_after: 48 };
  expect(backend.bodiesSentTo(API_URL.DIRECT_DEPOSIT_SUBMIT)).toMatchObject([sent, sent]);
});

test('a request whose answer was lost stands in the book, which tells of its payment after a return', async ({
  app,
  backend,
}) => {
  await startWithStripe(app);
  await app.open('Deposit');
  await app.button('REQUEST CLIENT DEPOSIT').click();
  await app.fill({ 'Enter Name': 'Zoë Ford', 'Enter Email': 'zoe@example.com', 'Deposit Amount': '40' });
  // The deposit is made but its answer is lost, so the user is sent to the book to look instead of
  // being told that it failed.
  backend.dropOnce(API_URL.DIRECT_DEPOSIT_SUBMIT);
  await app.button('SEND').click();
  await app.answer('Please check your deposits', 'OK');
  await app.button('Back').click();
  await expect(rows(app, 'Zoë Ford Deposit : £40.00')).toBeVisible();

  await payByLink(app);
  // The link was paid outside the app, and coming back to it is what refreshes the book.
  await app.leaveAndReturn();
  await expect(app.button('Receipt of Zoë Ford')).toBeVisible();
  // The total takes in the new £40.00 on top of £406.00 paid before.
  await expect(app.button('Paid Deposit £446.00')).toBeVisible();
});

test('the book is paged and searched, and a deposit is archived and restored', async ({ app, backend }) => {
  await startWithStripe(app);
  await app.open('Deposit');
  await rows(app, 'Olivia Bennett').click();
  await expect(detail(app, 'Date Paid')).toContainText('NA');
  await expect(detail(app, 'Expires On')).toBeVisible();
  await app.button('Close').click();
  await expect(app.sheet()).toBeHidden();
  // The last deposit is reached only by scrolling through the pages. The list must not be empty,
  // or there is no name to scroll to.
  await app.scrollTo(depositsOf(app.account).at(-1)!.client.name);

  await app.button('Search').click();
  await app.field('Search Deposit').fill('Olivia Bennett-Smith');
  // Closing the sheet keeps the search as Apply does; the title shows its first 15 characters.
  await app.button('Close').click();
  await expect(app.text('Search With - Olivia Bennett-...')).toBeVisible();
  await expect(app.text('No deposit available!')).toBeVisible();
  await app.button('Search').click();
  await app.field('Search Deposit').fill('olivia b');
  await app.button('Apply').click();

  await app.button('Archive deposit of Olivia Bennett').click();
  await app.answer('to archive this deposit?', 'YES');
  await app.readBanner('Deposit archived');
  // Archiving takes £50.00 off the unpaid total (240.50 to 190.50), and restoring it below brings
  // the total back.
  await expect(app.button('Unpaid Deposit £190.50')).toBeVisible();
  await app.button('Menu').click();
  await app.button('Show Archived Deposits').click();
  await app.button('Unarchive deposit of Olivia Bennett').click();
  await app.answer('to unarchive this deposit?', 'YES');
  await expect(app.button('Unpaid Deposit £240.50')).toBeVisible();
  // The search stays in force when the view changes to the archive.
  expect(backend.bodiesSentTo(API_URL.DIRECT_DEPOSIT_LIST).at(-1)).toEqual({
    page: 1,
    search: 'olivia b',
    status: 'archived',
  });
  await app.button('Search').click();
  await app.button('Reset').click();
  // Reset clears the search but does not leave the archived view.
  await expect(app.heading('Archived Deposits')).toBeVisible();
});

test("a form's deposit stands beside a direct one of the same id, and each is resent its own way", async ({
  app,
  backend,
}) => {
  await app.start();
  const { id, client } = depositsOf(app.account)[0];
  // The amounts fit together: 200 in total less 30 as deposit leaves 170 due.
  const fields = {
    client_id: client.id,
    client_name: client.name,
    total_amount: 200,
    deposit_amount: 30,
    due_amount: 170,
    online_deposit: 1 as const,
  };
  // Overwrites the new form's id with that of the direct deposit, so the two differ in kind but
  // not in number. A list that told rows apart by id alone would confuse them.
  askFormDeposit(app.account, Object.assign(addFilledForm(app.account, 'sent', fields), { id }), backend);

  // Needs both rows on the screen. Each run sends one link of each kind, so the two runs below
  // give two bodies per endpoint.
  async function resendBoth() {
    for (const place of [0, 1]) {
      await app.button('Resend link to Olivia Bennett').nth(place).click();
      await app.answer('resend link to client?', 'YES');
      await app.readBanner('Link resent');
    }
  }
  await app.open('Payout', { status: 'pending' });
  await resendBoth();
  await app.open('CDDeposit', { elementId: client.id });
  await resendBoth();
  // The same number travels under different keys: `elementId` for the form's deposit, `dir_dep_id`
  // for the direct one.
  const [ofForm, direct] = [
    { elementId: id, type: 'consent_form' },
    { dir_dep_id: id, type: 'direct_deposit' },
  ];
  expect(backend.bodiesSentTo(API_URL.RESEND_CONSENT_FORM_DEPOSIT_LINK)).toEqual([ofForm, ofForm]);
  expect(backend.bodiesSentTo(API_URL.RESEND_DIRECT_DEPOSIT_LINK)).toEqual([direct, direct]);

  await app.button('Archive deposit of Olivia Bennett').first().click();
  await app.answer('to archive this deposit?', 'YES');
  // An array of one pattern also demands that one row is left. It is the direct deposit, so the
  // form's stood first and was the one archived.
  await expect(rows(app, 'Olivia Bennett')).toHaveText([/Direct Deposit/]);
  await rows(app, 'Olivia Bennett').click();
  // £50.00 belongs to the direct deposit; the form's was £30. That confirms that the right one of
  // the two opens.
  await expect(detail(app, 'Deposit')).toContainText('£50.00');
  await expect(detail(app, 'Expires On')).toBeHidden();
});

test('a country without deposits has no book, though its Stripe account shows', async ({ app, backend }) => {
  // Set before the start, so the app meets the country as inactive from its first load.
  backend.account('practitioner').user.user_country_options!.strip_connect_status = 'inactive';
  await startWithStripe(app);
  await app.open('Deposit');
  await expect(app.text('Coming soon...')).toBeVisible();
  await expect(app.button('REQUEST CLIENT DEPOSIT')).toBeHidden();

  // The account is linked directly on the backend. The setup screen must show it even though the
  // book is closed for this country.
  app.account.user.linked_account_details = { email: 'new@example.com' };
  await app.open('StripeConnectSetup');
  await expect(app.text('You have connected your stripe account (new@example.com) in our system!')).toBeVisible();
});

test("Stripe's page does not open over another screen", async ({ app, page, context }) => {
  await app.start();
  await app.open('Deposit');
  // The clock can only be paused at a moment still to come, hence the 20 seconds ahead. With
  // timers standing still, the link and Back are both pressed before anything delayed can run.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 20_000));
  // The event is sent directly, without the checks and waiting of an ordinary click.
  await page.getByRole('link', { name: 'Click here' }).dispatchEvent('click');
  await app.button('Back').dispatchEvent('click');
  // Now the delayed work gets its second to run, with the screen already left.
  await page.clock.runFor(1000);
  await page.clock.resume();
  await app.open('CDDeposit', { elementId: 1 });
  await expect(rows(app, 'Olivia Bennett')).toBeVisible();
  // Only the app's own page exists, so no Stripe page was opened after leaving.
  expect(context.pages()).toHaveLength(1);
});
