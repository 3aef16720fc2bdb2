/*
 * Follows finance orders from the link sent to a client to the confirmed, changed or cancelled
 * order. The tests set prices and failures on the backend, work through the dashboards, and
 * compare the amounts on screen with those in the request bodies. Prices are edited in place in
 * the practice's own treatment list, so an edit made in the middle of a test counts for whatever
 * the app loads afterwards. The confirmation test is about a lost answer, the last one about the
 * prices an order already holds.
 */
import { API_URL } from '@/constants/endpoints';
import { CONFIRMATION_CODE } from '../../backend/finance/orders';
import { practiceOf } from '../../backend/practice/clinicSeed';
import type { App } from '../support/App';
import { expect, test } from '../support/test';

const LINK = API_URL.FINANCE_LENDER_SEND_TO_CLIENT;

/**
 * Exact, so that "Status" does not also find a group with a longer name.
 */
const row = (app: App, name: string) => app.page.getByRole('group', { name, exact: true });

/**
 * Checkboxes are clicked and not set, so naming a treatment that is already chosen takes it out.
 * The last test depends on this. The sheet must be gone before the caller goes on.
 */
async function pick(app: App, field: string, role: 'radio' | 'checkbox', ...names: string[]) {
  await app.button(new RegExp(`^${field}`)).click();
  for (const name of names) await app.page.getByRole(role, { name }).click();
  await app.button('Done').click();
  await expect(app.sheet(field)).toHaveCount(0);
}

/** Gives the first two treatments of Harley Street prices that are hard to add. */
function twoTreatments(app: App) {
  // One price is text and the other a number: simply added they would join to "10.1020.2", and as
  // plain numbers they make 30.299999999999997. The screens must show 30.30. Clinic 1 needs at
  // least two treatments, or the assignments throw.
  const [first, second] = practiceOf(app.account).treatments.filter((it) => it.cln_id === 1);
  first.cln_treat_price = '10.10';
  second.cln_treat_price = 20.2;
  return [first, second];
}

test('a link goes to a client, also when the lender came late, and its order is listed', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  const treatments = twoTreatments(app);
  const names = treatments.map((it) => it.cln_treat_name);
  // The dashboard opens without its lender, so the form below has to manage until the lender can
  // be fetched.
  backend.refuseOnce(API_URL.FINANCE_LENDER_DETAILS, 'No lender.');
  await app.open('Payl8rDashboard');
  await app.readBanner('No lender.');
  await app.button('Forward Link To Client').click();
  await app.button('Send').click();
  await expect(page.getByRole('alert')).toHaveText('Please enter client name');
  await page.getByRole('checkbox', { name: 'Existing Client' }).click();
  await app.button(/^Search Client/).click();
  await app.text('Ava Clarke').click();
  await app.button('Done').click();
  await expect(app.field('Enter Name')).toHaveValue('Ava Clarke');

  await pick(app, 'Select Clinic', 'radio', 'Harley Street');
  await app.idle();
  await pick(app, 'Select Treatments', 'checkbox', ...names);
  await expect(app.field('Treatment Price')).toHaveValue('30.30');
  // Send first asks again for the missing lender. When that fails too, no link may go out, which
  // the single body in the later check proves; the next Send succeeds with the form still filled
  // in.
  backend.refuseOnce(API_URL.FINANCE_LENDER_DETAILS, 'Still no lender.');
  await app.button('Send').click();
  await app.readBanner('Still no lender.');
  await app.button('Send').click();
  await app.readBanner('Finance link sent successfully.');
  expect(backend.bodiesSentTo(LINK)).toEqual([
    {
      financeLender: 1,
      clientId: 2,
      clinicId: 1,
      treatmentIds: treatments.map((it) => it.cln_treat_id),
      loanAmount: '30.30',
      name: 'Ava Clarke',
      email: expect.stringContaining('@'),
    },
  ]);

  // Empties the shared list itself, so the clinic picked next has no treatments to offer. The form
  // opened after this must also have forgotten Ava.
  practiceOf(app.account).treatments.length = 0;
  await app.button('Forward Link To Client').click();
  await expect(app.field('Enter Name')).toHaveValue('');
  await pick(app, 'Select Clinic', 'radio', 'Leeds City Centre');
  await expect(app.text('There is no treatment please add one')).toBeVisible();
  await app.button('Close').click();

  await app.button('Finance Application Status').click();
  // The row's text runs together without spaces: order number, client, amount and status. The new
  // order NV-5015 stands first.
  await expect(app.button(/^NV-/).first()).toHaveText('NV-5015Ava Clarke£30.30OPEN');
  await app.scrollTo('NV-5001');
});

test('an order is confirmed with the right code only, also when the answer is lost', async ({ app, backend, page }) => {
  // Types through the keyboard from the first box, so the focus has to move on by itself from
  // digit to digit.
  async function confirmWith(code: string) {
    await app.field('Digit 1').click();
    await page.keyboard.type(code);
    await app.button('Confirm').click();
  }
  await app.start();
  await app.open('FinanceOrderDashboard');
  await app.button('Accepted (pre-booking)').click();
  await app.text('NV-5012').click();
  await app.button('Add 4 digit code here').click();
  await confirmWith('999');
  await expect(app.text('Verification code must be of exactly 4 characters!')).toBeVisible();
  // Completes 999 to 9999, which is long enough to be sent, so this time the backend refuses it
  // and not the form.
  await app.field('Digit 4').fill('9');
  await app.button('Confirm').click();
  await app.readBanner('The confirmation code is not correct.');

  await expect(app.button('Add 4 digit code here')).toBeVisible();
  await expect(app.button('Cancel Order')).toHaveCount(0);
  await app.button('Add 4 digit code here').click();
  // The refused digits must be gone, or the code typed next would mix with them.
  await expect(app.field('Digit 1')).toHaveValue('');
  // The confirmation is carried out but its answer gets lost, so the app cannot tell how it ended.
  // After OK it has to show the order as the backend has it, which is LIVE.
  backend.dropOnce(API_URL.FINANCE_ORDER_CONFIRM);
  await confirmWith(CONFIRMATION_CODE);
  await app.answer('may have gone through', 'OK');
  await expect(row(app, 'Status')).toContainText('LIVE');
  await expect(app.button('Add 4 digit code here')).toHaveCount(0);
});

test('an order of our own gets another amount, and is cancelled', async ({ app, backend }) => {
  await app.start();
  const [first, second] = twoTreatments(app);
  await app.open('Payl8rDashboard');
  await app.button('Finance Application Status').click();
  await app.button(/^NV-5014/).click();
  await app.button('Change Order Amount').click();
  // Nothing was changed, so the order's own amount goes back as a number. A sum of picked
  // treatments is sent as text, as the two bodies below show.
  await app.button('UPDATE ORDER').click();
  await app.readBanner('Order updated successfully.');
  await app.button('Change Order Amount').click();
  // The order already holds this treatment, so the click takes it out and leaves no amount.
  await pick(app, 'Select Treatments', 'checkbox', first.cln_treat_name);
  await app.button('UPDATE ORDER').click();
  await expect(app.text('Please enter amount')).toBeVisible();
  await pick(app, 'Select Treatments', 'checkbox', second.cln_treat_name, first.cln_treat_name);
  await expect(app.text('Please enter amount')).toHaveCount(0);
  await app.button('UPDATE ORDER').click();
  await app.readBanner('Order updated successfully.');
  await expect(row(app, 'Total Loan Amount')).toContainText('£ 30.30');
  // The attempt without an amount adds no body. The treatments are sent with the first one first,
  // although the second was clicked before it.
  expect(backend.bodiesSentTo(API_URL.FINANCE_ORDER_UPDATE_TOTAL)).toEqual([
    expect.objectContaining({ loanAmount: expect.any(Number) }),
    {
      orderId: 'NV-5014',
      loanRequestId: 5014,
      loanAmount: '30.30',
      selectedTreatments: [first.cln_treat_id, second.cln_treat_id],
    },
  ]);

  // What is held keeps its price, also when it is no longer offered.
  const { treatments } = practiceOf(app.account);
  // The object is the one from the list, so indexOf finds it. For a stranger it would give -1, and
  // splice would remove the last treatment instead.
  treatments.splice(treatments.indexOf(second), 1);
  await app.button('Change Order Amount').click();
  // Takes the first treatment out again. What remains is the second at 20.20, although the
  // practice no longer offers it.
  await pick(app, 'Select Treatments', 'checkbox', first.cln_treat_name);
  await expect(app.field('Treatment Price')).toHaveValue('20.20');
  // Raised after the order was made. Added again, the treatment must count with the 10.10 it had
  // in the order: 10.10 + 20.20 = 30.30, and not 70.20.
  first.cln_treat_price = '50.00';
  await pick(app, 'Select Treatments', 'checkbox', first.cln_treat_name);
  await expect(app.field('Treatment Price')).toHaveValue('30.30');
  await app.button('Close').click();

  await app.button('Cancel Order').click();
  await app.answer('Are you sure you want to cancel this order?', 'Yes');
  await expect(row(app, 'Status')).toContainText('CANCELLED');
  // The list must show the new status on return and not the one it was opened with.
  await app.button('Back').click();
  await expect(app.button(/^NV-5014/)).toContainText('CANCELLED');
});
