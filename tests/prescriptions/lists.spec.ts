/*
 * Drives the prescription lists through the page and checks them against the backend's state and
 * the request bodies it has received. Tests set up a case by changing records directly, then act
 * on rows through the shared list steps. The order inside a test matters, since later expectations
 * count on the rows, searches and filters left by earlier steps. Several checks count the requests
 * to the list address, to tell a reload from a list that simply stayed.
 */
import { API_URL } from '@/constants/endpoints';
import { tapNotification } from '../home/steps';
import { expectOpened, search } from '../prescribers/steps';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { sendRequest } from './formSteps';
import { card, cards, closeSheet, detail, held, tap } from './listSteps';

const LIST = API_URL.PRESCRIPTION_REQUESTS_LIST;

/**
 * Drags a row to the left by its edit button, then presses the row's Archive button. The question
 * that follows is left to the caller.
 */
async function swipeAndArchive(app: App, name: string) {
  // Begun on a button, which it must not press.
  const start = card(app, name).getByRole('button', { name: 'Edit request' });
  // Hovering scrolls the button into view and puts the pointer on it, so the box has to be
  // measured afterwards and the press lands on the button.
  await start.hover();
  const { x, y, width, height } = (await start.boundingBox())!;
  await app.page.mouse.down();
  // A button 100 wide at x = 200 has its centre at 250, so the pointer travels to 180. Twelve
  // steps make it a drag with moves in between, not one jump.
  await app.page.mouse.move(x + width / 2 - 70, y + height / 2, { steps: 12 });
  await app.page.mouse.up();
  await app.button(`Archive ${name}`).click();
}

async function chooseOption(app: App, option: string) {
  await app.button('Options').click();
  await app.button(option).click();
}

test('a return to the app shows what the prescriber did meanwhile', async ({ app }) => {
  await app.start();
  await app.open('PrescriptionRequests');
  await expect(card(app, 'Olivia Bennett')).toContainText('Pending');
  // Changed behind the app's back, so the row can only show it after the list is loaded again.
  held(app, 101).status = 'rejected';
  await app.leaveAndReturn();
  await expect(card(app, 'Olivia Bennett').getByRole('button', { name: 'Edit request' })).toBeVisible();
});

test('a row is archived by a swipe and comes back; no list shows the rows of the other', async ({ app, backend }) => {
  await app.start();
  await app.open('PrescriptionRequests');
  await swipeAndArchive(app, 'Ava Clarke');
  await app.answer('Are you sure you want archive this prescription request?', 'YES');
  await app.readBanner('archived successfully');
  await expect(card(app, 'Ava Clarke')).toBeHidden();
  // Lets earlier loads of the list finish, so that the single delay set next is spent on the
  // archived list.
  await app.idle();

  const release = backend.slowOnce(LIST);
  await chooseOption(app, 'Archived Prescriptions');
  await expect(app.heading('Archived Prescriptions')).toBeVisible();
  // While the reply is held back, the new heading must stand over an empty list, not over the rows
  // of the list before.
  await expect(cards(app)).toHaveCount(0);
  release();
  // An array checks the number and the order of the rows as well as their text. The s flag lets
  // the dots run across line breaks.
  await expect(cards(app)).toHaveText([/N\/A.*N\/A.*Ava Clarke/s, /Olivia Young/, /Harry Fraser/]);
  await expect(card(app, 'Olivia Young').getByRole('img')).toHaveAccessibleName(/^Stopped at step 2/);
  await tap(app, 'Ava Clarke', 'Details');
  await expect(detail(app, 'Rejection Note')).toContainText('Please book a consultation first.');
  await closeSheet(app);
  await tap(app, 'Ava Clarke', 'Unarchive');
  await app.answer('Are you sure you want unarchive this prescription request?', 'YES');
  await app.readBanner('unarchived');
  await expect(cards(app)).toHaveCount(2);

  await app.button('Back').click();
  await expect(card(app, 'Ava Clarke')).toContainText('Pending');
  await expect(card(app, 'Olivia Young')).toBeHidden();
  await app.scrollTo(held(app, 114).client.client_name!);
  // Reached by the keyboard, without a swipe. The refusal comes with no question to answer first.
  await app.button(`Archive ${held(app, 112).client.client_name}`).press('Enter');
  await app.readBanner('Sorry but you can not archive this prescription script.');
});

test('the practitioner reads, searches, asks again and edits', async ({ app, backend, page }) => {
  await app.start();
  await app.open('PrescriptionRequests');
  await tap(app, 'Grace Davies', 'Details');
  await expect(app.sheet('Prescription Information of RX#103')).toContainText('PAYMENT-PENDING');
  await expect(detail(app, 'Does the patient have any allergies?')).toContainText('See notes.');
  // The texts of the cells run together without spaces: the product, its quantity 2, the price,
  // then the directions.
  await expect(page.getByRole('row').last()).toHaveText(/^Lidocaine Cream 30g2£ 25\.20Use as directed/);
  await closeSheet(app);
  await tap(app, 'Grace Davies', 'PDF');
  await expectOpened(app, 'PdfViewer', { pdf: expect.stringContaining(held(app, 103).token) });
  // One body means the first load only: neither the details nor the PDF made the list load again.
  expect(backend.bodiesSentTo(LIST)).toHaveLength(1);

  const searchFor = async (text: string) => {
    await chooseOption(app, 'Search Prescriptions');
    await app.field(/^Search by/).fill(text);
    await app.button('Apply').click();
    await expect(app.text(`You are searching with - ${text}`)).toBeVisible();
  };
  const stopped = held(app, 109).client.client_name!;
  await searchFor(stopped);
  await tap(app, stopped, 'Request again');
  await app.answer('Are you sure you want rerequest this prescription to the prescriber?', 'YES');
  await app.readBanner('notified');
  await expect(card(app, stopped).getByRole('button')).toHaveCount(2);

  // One search serves both rows, so the lower-case text has to find Ava Fraser as well as Ava
  // Clarke.
  await searchFor('ava');
  await tap(app, 'Ava Fraser', 'Edit request');
  await app.readBanner('Your client has not filled the consent form');
  await tap(app, 'Ava Clarke', 'Edit request');
  await expect.poll(app.route).toMatchObject({
    name: 'RequestPrescription',
    params: { prescriptionId: 102, recreateFlag: true },
  });
});

test('a request that was sent again is pending in every list on the way back', async ({ app, backend }) => {
  await app.start();
  await app.open('PrescriptionRequests', { clientId: 2 });
  // A locator is looked up afresh at each use, so this one serves both the client's list and the
  // full list opened over it.
  const edit = card(app, 'Ava Clarke').getByRole('button', { name: 'Edit request' });
  await expect(edit).toBeVisible();
  // Opens the full list on top of the client's own, which stays behind it until the Back button
  // further down.
  await tapNotification(app, { custom_type: 'prescription-status-update' });
  await expect(card(app, 'Olivia Bennett')).toBeVisible();
  await edit.click();
  await sendRequest(app);
  await app.answer('Thank you', 'Ok');
  await expect(card(app, 'Olivia Bennett')).toBeVisible();
  await expect(edit).toBeHidden();
  await app.idle();

  // Loaded once, the list keeps its place at later visits.
  const loads = backend.bodiesSentTo(LIST).length;
  await tap(app, 'Grace Davies', 'PDF');
  await app.expectRoute('PdfViewer');
  await app.pressBackKey();
  await app.expectRoute('PrescriptionRequests');
  await app.idle();
  expect(backend.bodiesSentTo(LIST)).toHaveLength(loads);

  // Back in the client's list, where Olivia Bennett has no row. Ava Clarke's has lost its edit
  // button too, although the request was sent from the other list.
  await app.button('Back').click();
  await expect(card(app, 'Olivia Bennett')).toBeHidden();
  await expect(card(app, 'Ava Clarke')).toBeVisible();
  await expect(edit).toBeHidden();
});

test("one client's list has no options, and the prescriber reminds and re-creates", async ({ app, otherApp }) => {
  await app.start();
  await app.open('PrescriptionRequests', { clientId: 1 });
  await expect(cards(app)).toHaveText([/Olivia Bennett/, /Olivia Bennett/]);
  await expect(app.button('Options')).toBeHidden();

  await otherApp.start({ as: 'prescriber' });
  await otherApp.open('PrescriptionRequests');
  await expect(card(otherApp, 'Grace Davies')).toContainText('Prescribing on behalf of : Amelia Hart');
  await tap(otherApp, 'Grace Davies', 'Payment reminder');
  await otherApp.answer('Are you sure you want to remind practitioner for the prescription payment?', 'YES');
  await otherApp.readBanner('Reminder sent');
  // The name is read through the practitioner's app and looked up in the prescriber's, as both
  // show the same records.
  const name = held(app, 109).client.client_name!;
  await otherApp.scrollTo(name);
  await tap(otherApp, name, 'Create again');
  await expect
    .poll(otherApp.route)
    .toMatchObject({ name: 'CreatePrescriptionRequest', params: { prescriptionId: 109 } });
});

test('the unfulfilled are searched, and the fulfilled filtered and exported', async ({ app, backend }) => {
  // Set before the app starts, so that exactly one fulfilled request falls in February 2023, the
  // month chosen below.
  held(app, 114).date = '2023-02-10';
  await app.start({ as: 'prescriber' });
  await app.open('UnfulfilledPrescriptionRequests');
  await search(app, 'Search', 'harry');
  await expect(cards(app)).toHaveText([/^RX#104Harry EvansAmelia HartACCEPTED/]);
  await tap(app, 'Harry Evans', 'Payment reminder');
  await app.answer('Are you sure you want reminder user for the prescription payment?', 'YES');
  await app.readBanner('Reminder sent');
  await app.text('RX#104').click();
  await expect(app.sheet('Request Info of RX#104')).toContainText('Prescription Products:');
  await closeSheet(app);

  await app.open('FulfilledPrescriptionRequests');
  await expect(cards(app)).toHaveCount(3);
  await app.choose('Select Year', '2023');
  await app.choose('Select Month', '2');
  await expect(cards(app)).toHaveText([/RX#114.*10 Feb 2023\s\(Paid on /]);
  await app.button('Export').click();
  await app.answer('Are you sure you want export prescriptions?', 'YES');
  await app.readBanner('The export has been sent');
  // The export goes to the same address as the list and carries the chosen year and month along.
  expect(backend.bodiesSentTo(LIST).at(-1)).toMatchObject({ limit: -1, action: 'export', year: 2023, month: 2 });
  // The reply to the export must not replace the one row that the filter left.
  await expect(cards(app)).toHaveCount(1);

  // A new year drops the chosen month: the next request carries 2022 and no month at all.
  await app.choose('Select Year', '2022');
  await expect(app.text('No fulfilled prescription requests found!')).toBeVisible();
  expect(backend.bodiesSentTo(LIST).at(-1)).not.toHaveProperty('month');
  await app.button('Clear').click();
  await expect(cards(app)).toHaveCount(3);
  // The month is offered only with a year chosen, so clearing the filters takes its button away.
  await expect(app.button(/^Select Month/)).toBeHidden();
});
