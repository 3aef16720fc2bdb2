/*
 * Checks the client hub and what is reached from it: search, trash, groups, the password, the
 * client's card and its entries. Tests often change the backend's records while the hub is open,
 * to see whether the app works with fresh data or with what it loaded before. Screens are checked
 * together with the requests and mails that the backend has recorded, since a right screen can
 * hide a wrong request.
 */
import { API_URL } from '@/constants/endpoints';
import { clientsOf } from '../../backend/clients/records';
import { makeClients } from '../../backend/clients/seed';
import { PASSWORD } from '../../backend/seed';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { showOnly } from '../consentForms/steps';
import { completeMailedForm, enterPassword, start } from './steps';

test('the hub shows its tour, then finds clients by group, text and letter', async ({ app, backend }) => {
  // A function and not a value, so that polling sees requests which arrive later.
  const lastQuery = () => backend.bodiesSentTo(API_URL.CLIENT_DIRECTORY).at(-1);
  await app.start();
  await app.button('CONSENT FORMS').click();
  await expect(app.text(/^Here you will be able to create/)).toBeVisible();
  // The back key closes the tour and must leave the hub itself open beneath it.
  await app.pressBackKey();
  await expect(app.heading('Client Directory (30)')).toBeVisible();
  await expect(app.heading('A')).toBeVisible();

  await app.button('Search').click();
  await app.choose('Select Client Group', 'Skin boosters', 'Regulars');
  await app.field('Search Client').fill('bennett');
  await app.button('Apply').click();
  await expect(app.heading('Search With (1)')).toBeVisible();
  // The line is cut after fifteen characters: of "Skin boosters, Regulars" there remains "Skin
  // boosters, " before the dots.
  await expect(app.text('- Skin boosters, ...')).toBeVisible();
  await expect.poll(lastQuery).toMatchObject({ page: 1, search: 'bennett', filter_group: '2,1' });

  // The letter narrows the search that is already applied, and no Bennett is found under Z.
  await app.button('Z').click();
  await expect(app.text('No client available!')).toBeVisible();
  await app.button('Search').click();
  await app.button('Reset').click();
  // Reset clears the text and the groups but leaves the letter, so the count is the 3 clients
  // under Z and not all 30.
  await expect(app.heading('Client Directory (3)')).toBeVisible();

  // What was typed, but not applied, goes out with the next load.
  await app.button('Search').click();
  await app.field('Search Client').fill('clarke');
  await app.button('Close').click();
  await app.button('All').click();
  await expect(app.heading('Search With (3)')).toBeVisible();
  await expect.poll(lastQuery).toMatchObject({ search: 'clarke', alpha_search: '', filter_group: '' });
});

test('of 10,000 clients one page is loaded, and the next ones while scrolling', async ({ app, backend }) => {
  await start(app);
  // Swapped in after the start but before the hub opens, so the first load already meets all of
  // them.
  clientsOf(app.account).clients = makeClients(10_000);
  await app.open('Dashboard');
  await expect(app.heading('Client Directory (10000)')).toBeVisible();
  // The heading knows the full number after a single request, so the count must come from the
  // backend and not from the rows loaded.
  expect(backend.bodiesSentTo(API_URL.CLIENT_DIRECTORY)).toHaveLength(1);
  await app.scrollTo('Aisha Adeyemi 50');
});

test('a trashed client is restored, and is back in the hub', async ({ app, backend }) => {
  await start(app);
  await app.open('Dashboard');
  backend.refuseOnce(API_URL.CLIENT_UPDATE_STATUS, 'Not now.');
  // The first attempt is refused and must leave the client in place, so that the same button can
  // be pressed again. Only the second one succeeds.
  for (const message of ['Not now.', 'Client deleted']) {
    await app.button('Trash Aisha Walsh').click();
    await app.answer('trash this client?', 'YES');
    await app.readBanner(message);
  }
  await expect(app.heading('Client Directory (29)')).toBeVisible();

  await app.button('Menu').click();
  await app.button('Deleted Clients').click();
  await app.button('Search').click();
  // An empty result must leave the search within reach, as Reset is the way back to the client who
  // is restored below.
  await app.field('Search Client').fill('nobody of that name');
  await app.button('Apply').click();
  await expect(app.text('No client available!')).toBeVisible();
  await expect(app.text('- nobody of that ...')).toBeVisible();
  await app.button('Search').click();
  await app.button('Reset').click();
  await app.button('Restore Aisha Walsh').click();
  await app.answer('restore this client?', 'YES');
  await app.readBanner('Client restored');
  // The list of deleted clients shares its address with the hub, but must not send the hub's group
  // filter.
  expect(backend.bodiesSentTo(API_URL.CLIENT_DIRECTORY).at(-1)).not.toHaveProperty('filter_group');
  await app.pressBackKey();
  // The hub was open underneath all the while and has to count the restored client without being
  // asked to reload.
  await expect(app.heading('Client Directory (30)')).toBeVisible();
});

test('the password, once turned on, opens only the card for which it was asked', async ({ app, backend, page }) => {
  await start(app);
  await app.open('ClientDirectoryPassword');
  await page.getByRole('switch').click();
  // The setting itself is saved, and only the reading of the profile after it is refused. The
  // password must be on in the stored user all the same, or the directory would stay open.
  backend.refuseOnce(API_URL.GET_PROFILE, 'Busy.');
  await app.button('Update').click();
  await app.readBanner('Busy.');
  expect(await app.stored('USER')).toContain('"usr_use_password_for_directory":1');
  await app.open('Dashboard');

  await app.button('Aisha Walsh').click();
  await enterPassword(app, 'wrong');
  await app.readBanner('Incorrect password.');
  // Typed into the same sheet, which a wrong password must not close.
  await enterPassword(app, PASSWORD);
  await expect(app.sheet('Aisha Walsh')).toBeVisible();
  await app.button('Close').click();

  // The same client again: a password that was right once does not open the card a second time.
  await app.button('Aisha Walsh').click();
  // The clock stands, so that another row is tapped between the check and the card.
  await expect(app.sheet('Enter password')).toBeVisible();
  await app.sheet('Enter password').getByLabel('Enter password', { exact: true }).fill(PASSWORD);
  // Holds the answer back until the returned function is called, which leaves time to stop the
  // clock first.
  const answer = backend.slowOnce(API_URL.CHECK_PASSWORD);
  await app.button('Submit').click();
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 20_000);
  answer();
  // Moves the time on in steps of 50 ms until the password sheet is gone, and no further, so that
  // the test stops in the gap before the card opens. The short timeout and the zero interval keep
  // each try from waiting on its own.
  await expect(async () => {
    await page.clock.runFor(50);
    await expect(app.sheet('Enter password')).toHaveCount(0, { timeout: 20 });
  }).toPass({ intervals: [0] });
  // Sent straight to the row, without the checks by which a normal click waits until its target is
  // visible, still and uncovered.
  await app.button('Ava Clarke').dispatchEvent('click');
  await page.clock.runFor(3000);
  await expect(app.sheet('Enter password')).toBeVisible();
  // Ava's row must ask for the password again. A second sheet would be a card opened with the
  // password meant for Aisha.
  await expect(app.sheet()).toHaveCount(1);
});

test('a form that is opened from a card starts from the client as they are now, and the hub follows it', async ({
  app,
  backend,
}) => {
  await start(app);
  showOnly(app, 'city');
  await app.button('CONSENT FORMS').click();
  const clock = app.button('Ava Clarke has not been back');
  await expect(clock).toBeVisible();
  const ava = clientsOf(app.account).clients[1];
  // Changed after the hub has loaded, so the old address in the form would show that it was filled
  // from the hub's copy.
  Object.assign(ava, { cl_dt_email: 'ava@new.example.com', isOverdue: false });
  await app.button('Ava Clarke').click();
  await app.button('New Consent Form').click();
  await expect(app.field('Email')).toHaveValue('ava@new.example.com');
  // Ticked by mistake.
  for (let tap = 1; tap <= 2; tap++) await app.checkbox('Existing Client').click();
  // Ticking and unticking the box must not empty the fields that came from the client.
  await expect(app.field('City')).toHaveValue('Manchester');
  await app.choose('Select Form', 'Chemical Peel');
  await app.button('Save').click();
  await expect(app.text('ava@new.example.com')).toBeVisible();
  // The record stopped being overdue while the hub still showed the clock. The mark goes only if
  // the hub loads again after the form is saved.
  await expect(clock).toHaveCount(0);

  // Changed once more, so that the second form cannot pass with the address fetched for the first.
  ava.cl_dt_email = 'ava@newest.example.com';
  await app.button('Ava Clarke').click();
  await app.button('Forward Consent Form').click();
  await expect(app.field('Enter Email')).toHaveValue('ava@newest.example.com');
  await expect(app.field('Enter Email')).not.toBeEditable();
  await app.choose('Select Form', 'Chemical Peel');
  await app.button('Send').click();
  await app.button('Close and send').click();
  await app.expectRoute('Dashboard');
  expect(backend.mails.map(({ to }) => to)).toEqual(['ava@newest.example.com']);
});

async function tap(app: App, entry: string) {
  await app.button('Aisha Walsh').click();
  await app.button(entry).click();
}

test("the card's entries open the other areas' screens for that client", async ({ app, backend }) => {
  await start(app);
  await app.open('Dashboard');
  // Narrows the list to one letter, which brings Olivia's row onto the screen.
  await app.button('O').click();
  // Opens the card anew for each entry and goes back at the end, so each visit starts from the
  // hub. The check runs before Back, while the other screen is still open.
  async function visit(entry: string, check: () => Promise<void>) {
    await app.button('Olivia Bennett').click();
    // Matched exactly, as Playwright otherwise accepts any name that contains the text.
    await app.sheet().getByRole('button', { name: entry, exact: true }).click();
    await check();
    await app.idle();
    await app.button('Back').click();
  }
  // Returns a function, so the polling starts only after the entry has been tapped. A list of one
  // body also means that exactly one request was sent. The key is client_id or clientId, depending
  // on the address.
  const asks = (path: string, body: Record<string, number>) => () =>
    expect.poll(() => backend.bodiesSentTo(path)).toMatchObject([body]);

  await visit('New Consent Form', () => expect(app.button(/^D.O.B.*21-05-1990/)).toBeVisible());
  await visit('Forward Consent Form', () => expect(app.field('Enter Last name')).toHaveValue('Bennett'));
  await visit('Deposits', asks(API_URL.DIRECT_DEPOSIT_LIST, { client_id: 1 }));
  await visit('Subscriptions', asks(API_URL.GET_CLIENT_SUBSCRIPTION_LIST, { client_id: 1 }));
  await visit('Prescriptions', asks(API_URL.PRESCRIPTION_REQUESTS_LIST, { clientId: 1 }));
});

test('an e-mail stays with its client until it has been sent', async ({ app, backend }) => {
  await start(app);
  await app.open('Dashboard');

  await tap(app, 'Email Client');
  await app.button('Send').click();
  await app.answer('Please enter email subject!', 'Ok');
  await app.field('Subject').fill('Spring offer');
  await app.button('Send').click();
  await app.answer('Please enter email message!', 'Ok');
  await app.field('Message').fill('Come and see us.');
  // A refused mail must keep its text, because the sheet is later opened and sent again without
  // typing anything.
  backend.refuseOnce(API_URL.SEND_CLIENT_PROMOTIONAL_EMAIL, 'Try later.');
  await app.button('Send').click();
  await app.readBanner('Try later.');
  await app.button('Ava Clarke').click();
  await app.button('Email Client').click();
  // Aisha's unsent text must not appear under another client, or it could go to the wrong person.
  await expect(app.field('Subject')).toHaveValue('');
  await app.button('Close').click();
  await tap(app, 'Email Client');
  await app.button('Send').click();
  await app.readBanner('Email sent');
  // Exactly one mail, with the text typed before the refusal. Once it has gone, the draft is empty
  // for Aisha too.
  expect(backend.mails).toEqual([{ to: 'aisha.walsh@example.com', subject: 'Spring offer', text: 'Come and see us.' }]);
  await tap(app, 'Email Client');
  await expect(app.field('Subject')).toHaveValue('');
});

test('the medical form goes to a prescriber, and to the client, whose answers come back', async ({ app, backend }) => {
  await start(app);
  await app.open('Dashboard');
  const forwardOf = async (client: string) => {
    await app.button(client).click();
    await app.button('Forward medical form to prescriber').click();
  };
  await forwardOf('Ava Clarke');
  await app.choose('Select Prescriber', 'Daniel Osei');
  // Leaves without sending. The prescriber chosen for Ava must not still be chosen when Aisha's
  // form is opened next.
  await app.pressBackKey();
  await forwardOf('Aisha Walsh');
  await expect(app.text('Daniel Osei')).toHaveCount(0);
  await app.choose('Select Prescriber', 'Daniel Osei');
  await app.button('Send').click();
  await app.answer('send medical form to prescriber?', 'YES');
  await app.readBanner('sent to the prescriber');
  expect(backend.mails.at(-1)).toMatchObject({ to: 'prescriber@example.com', subject: 'Medical form of Aisha Walsh' });

  await tap(app, 'Forward medical to client');
  await app.answer('Forward Medical Form to client?', 'YES');
  await app.readBanner('sent to the client');
  // Answers as the client would, through the mail sent a step earlier, so the form opened
  // afterwards has to show answers that were never entered in the app.
  await completeMailedForm(app);
  await tap(app, 'Medical Form');
  await expect(app.page.getByRole('checkbox', { name: 'Yes', checked: true })).toHaveCount(4);
});

test('groups are created and switched, and narrow the plain directory', async ({ app, backend, page }) => {
  await start(app);
  await app.open('CDDashboard');
  await app.button('Groups').click();
  await expect(app.text('04 Participants')).toBeVisible();
  await app.button('Add group').click();
  await app.field('Client group name').fill('Brides');
  await app.button('SAVE').click();
  await app.readBanner('Group saved');
  await page.getByRole('switch', { name: 'Brides' }).click();
  await app.readBanner('Group saved');
  await expect(page.getByRole('switch', { name: 'Brides' })).not.toBeChecked();
  await app.text('Brides').click();
  await app.sheet('Edit Group').getByRole('textbox').fill('Weddings');
  await app.button('SAVE').click();
  await app.readBanner('Group saved');
  // Creating sends no id, while later changes carry the new group's id. The renaming must also
  // send the status 0 that was set before it, or it would switch the group on again.
  expect(backend.bodiesSentTo(API_URL.SAVE_CLIENT_GROUP)).toEqual([
    { name: 'Brides', status: 1 },
    { name: 'Brides', status: 0, elementId: 101 },
    { name: 'Weddings', status: 0, elementId: 101 },
  ]);

  await app.button('Back').click();
  await app.button('Directory').click();
  await expect(app.text('Total Clients: 30')).toBeVisible();
  await app.choose('Select Client Group', 'Skin boosters');
  await expect(app.text('Total Clients: 4')).toBeVisible();
  await app.field('Search Client').fill('olivia');
  // The typed text takes effect without a button and works within the chosen group: 30 clients
  // become 4, and then 1.
  await expect(app.text('Total Clients: 1')).toBeVisible();
  await app.button('Olivia Bennett').click();
  await app.button('Edit').click();
  await expect(app.field('First name')).toHaveValue('Olivia');
});

test('the client search hands back a client, or the typed name', async ({ app, page }) => {
  const open = () =>
    page.evaluate(
      `dispatchEvent(new CustomEvent('open-route', { detail: { route: 'ClientSearch', params: { onGoBack: (it) => (window.handed = it) } } }))`,
    );
  await start(app);
  await open();
  await app.idle();
  // Nobody is listed before something is typed.
  await expect(app.button('Olivia Bennett')).toHaveCount(0);
  // Matches across the space between first and last name and ignores case: "A BENN" is found in
  // "Olivia Bennett".
  await app.field('Name').fill('A BENN');
  await app.button('Olivia Bennett').click();
  expect(await page.evaluate('handed')).toMatchObject({ cl_dt_id: 1, readable_dob: '21-05-1990' });
  // The search must have closed by itself before it is opened a second time.
  await expect.poll(app.route).toMatchObject({ name: 'Home' });
  await open();
  await app.field('Name').fill('Someone New');
  await app.button('Use this name').click();
  // A typed name comes back in the same shape but with a null id, by which the caller can tell it
  // from a client on record.
  expect(await page.evaluate('handed')).toEqual({ cl_dt_id: null, cl_dt_name: 'Someone New' });
});

test("a partner's account has no deposits and creates no client", async ({ app }) => {
  await start(app, 'partner');
  await app.open('Dashboard');
  await expect(app.button('CREATE CONSENT FORM')).toBeVisible();
  await expect(app.button('DEPOSITS')).toHaveCount(0);
  await app.button('Menu').click();
  // Compared as a whole and in order, so an added entry, such as one for creating a client, would
  // fail here.
  await expect(app.sheet().getByRole('button')).toHaveText([
    'Sent Consent Forms',
    'Groups',
    'Deleted Clients',
    'Cancel',
  ]);
});
