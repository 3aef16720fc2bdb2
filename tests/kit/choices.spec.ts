/*
 * Checks the fields that open a sheet of choices: for one entry, for several, from a server, for
 * clients and for phone countries. A test opens a field, marks entries and closes the sheet, then
 * reads the page's list of reports, since a choice counts when the sheet closes and not at the
 * tap. Some tests also prepare the back end's records or look at the requests it received. Each
 * group starts its demo page anew for each test, so the reports begin empty.
 */
import type { Page } from '@playwright/test';
import { API_URL } from '@/constants/endpoints';
import { clientsOf } from '../../backend/clients/records';
import { makeClients } from '../../backend/clients/seed';
import { expect, test } from '../support/test';

/**
 * The exact match keeps "Practitioner 1" from also finding "Practitioner 10". It has no effect on
 * a pattern.
 */
const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', { name, exact: true });
const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const reported = (page: Page) => page.getByTestId('reported');

test.describe('the two fields', () => {
  test.beforeEach(({ app }) => app.start({ query: '?kit=choices' }));

  test('one choice is reported on closing, when it is new and accepted, or was cleared', async ({ app, page }) => {
    // Opens the field, taps the entries in turn and closes with the back key. Only the last mark
    // can count, as these are radio buttons.
    async function pick(...names: (string | RegExp)[]) {
      await app.button(/^Clinic/).click();
      for (const name of names) await radio(page, name).click();
      await app.pressBackKey();
    }
    // Harley Street is already the current entry, so ending on it reports just the closing.
    await pick('Leeds City Centre', 'Harley Street');
    // This entry can be marked but is not accepted, so again nothing but the closing is reported.
    await pick(/^A very long/);
    await expect(reported(page)).toHaveText('closed, closed');

    await pick('Manchester Deansgate');
    // The button cuts the name of 20 characters after the 18th.
    await expect(app.button('Clinic, Manchester Deansga...')).toBeVisible();
    await app.button('Clear').click();
    // The same entry is reported a second time because the field was cleared in between. The
    // clearing itself adds no report.
    await pick('Manchester Deansgate');
    await expect(reported(page)).toHaveText(
      'closed, closed, Manchester Deansgate, closed, Manchester Deansgate, closed',
    );
  });

  test('`visible` opens with nothing marked, `forceOpenModal` on the current entry', async ({ app, page }) => {
    await app.button('Show').click();
    // Harley Street is the current entry, as the forced opening shows below, yet this way of
    // opening leaves it unmarked.
    await expect(radio(page, 'Harley Street')).not.toBeChecked();
    await app.button('Done').click();
    await app.button('Force open').click();
    await expect(radio(page, 'Harley Street')).toBeChecked();
    await app.button('Done').click();
    await expect(app.sheet()).toHaveCount(0);
    await expect(reported(page)).toHaveText('closed, closed');
  });

  test('opened by `visible` and closed without a tap, it reports no earlier mark', async ({ app, page }) => {
    await app.button('Force open').click();
    // Marks the second entry from the keyboard instead of by a tap.
    await page.getByRole('radio').nth(1).press('Space');
    await expect(page.getByRole('radio').nth(1)).toBeChecked();
    await app.button('Done').click();
    await app.button('Choose the first').click();
    await app.button('Show').click();
    await app.button('Done').click();
    // One name and two closings: the second closing must not repeat the mark left by the first,
    // although the value has been changed in between.
    await expect(reported(page)).toHaveText(/^[^,]+, closed, closed$/);
  });

  test('the local filter ignores capitals and starts afresh at each opening', async ({ app, page }) => {
    await app.button('Filtered').click();
    // The text is found across the space and inside a word: "NER 45" fits the end of "Practitioner
    // 45".
    await app.field('Search').fill('NER 45');
    await expect(page.getByRole('radio')).toHaveText(['Practitioner 45']);
    await app.field('Search').fill('nobody');
    await expect(app.text('No results found!')).toBeVisible();
    await app.pressBackKey();
    await app.button('Filtered').click();
    await expect(radio(page, 'Practitioner 1')).toBeVisible();
  });

  test('entries load once; with none, the banner shows in place of the sheet', async ({ app, page }) => {
    await app.button('Loaded on opening').click();
    await radio(page, 'Harley Street').click();
    await app.pressBackKey();

    // The second tap repeats the banner but must not load again. Each field has its own report,
    // and a second loading would lengthen it.
    for (let tap = 0; tap < 2; tap++) {
      await app.button('Loads nothing').click();
      await app.readBanner('Items is not loaded yet. Please try again');
      await expect(app.sheet()).toHaveCount(0);
    }
    // The list stands for two elements, one for each field, and not for two entries in one report.
    await expect(reported(page)).toHaveText(['loading', 'loading']);
  });

  test('several choices are reported in the order of the taps, and only when changed', async ({ app, page }) => {
    // The summary is part of the button's name, so each call also checks how many entries the last
    // one left. Leeds City Centre is selected at each opening, and waiting for its mark makes sure
    // that the taps meet the current selection.
    async function toggle(summary: string, ...names: string[]) {
      await app.button(`Treatments, ${summary}`).click();
      await expect(checkbox(page, 'Leeds City Centre')).toBeChecked();
      for (const name of names) await checkbox(page, name).click();
      await app.button('Done').click();
    }
    // Two taps on the same entry cancel out, so this round reports nothing.
    await toggle('1 items selected', 'Harley Street', 'Harley Street');
    await toggle('1 items selected', 'Manchester Deansgate', 'Harley Street');
    await toggle('3 items selected', 'Harley Street', 'Leeds City Centre', 'Manchester Deansgate');
    // The ids follow the taps: 2 was there already, then 3 and 1 were added. The last round
    // removes all three, which is reported as an empty list.
    await expect(reported(page)).toHaveText('[2,3,1], []');
    await expect(app.button('Treatments')).toBeVisible();
  });

  test('the server pages, and searches after a pause; a search without result can be changed', async ({
    app,
    page,
  }) => {
    await app.button('Practitioners').click();
    await app.scrollTo('Practitioner 45');

    // Stops the clock a minute ahead, so that from here time passes only as the test lets it.
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 60_000));
    for (const letter of 'xy') {
      await app.field('Search').press(letter);
      // 900 ms between letters is still too short to start a search. The report therefore holds
      // "xy" and no search for "x".
      await page.clock.runFor(900);
    }
    await page.clock.resume();
    await expect(app.text('No items found!')).toBeVisible();
    await app.pressBackKey();
    await expect(reported(page)).toHaveText('search xy');

    await app.button('Practitioners').click();
    // The field keeps the text that found nothing, so it can be corrected instead of leaving an
    // empty list for good.
    await expect(app.field('Search')).toHaveValue('xy');
  });
});

test.describe('the client search', () => {
  test.beforeEach(({ app }) => app.start({ query: '?kit=clients' }));

  test('finds one of 10,000 clients, and reports the one tapped last', async ({ app, page }) => {
    // The first record has no name, which neither the list nor its filter may stumble over.
    const clients = [{ cl_dt_id: 0, cl_dt_name: null }, ...makeClients(10_000)];
    // Replaces the account's records before the field is first opened, and puts the one client to
    // be found at the very end.
    clientsOf(app.account).clients = [...clients, { cl_dt_id: 10_001, cl_dt_name: 'Xenia Quill' }];
    await app.button('All clients').click();
    await expect(radio(page, 'Ava Clarke')).toBeChecked();
    await radio(page, 'Grace Davies').click();
    // Just the rows near the visible part are in the page, although the list has over 10,000
    // entries.
    expect(await page.getByRole('radio').count()).toBeLessThan(60);

    await app.scrollTo('Olivia Patel');
    await app.field('Search').fill('a');
    // The list was scrolled far down, so a new filter has to bring its first matches back into
    // view.
    await expect(radio(page, 'Olivia Bennett')).toBeInViewport();
    await app.field('Search').fill('nobody');
    await expect(app.text('No client found!')).toBeVisible();
    // Matches across the space in "Xenia Quill", whatever the capitals.
    await app.field('Search').fill('A qUI');
    await radio(page, 'Xenia Quill').click();
    await app.button('Done').click();
    await expect(reported(page)).toHaveText('Xenia Quill, dismissed, dismissed');
  });

  test('asks for the clients that its flags name', async ({ app, page, backend }) => {
    for (const name of ['All clients', 'By e-mail', 'By text message']) {
      await app.button(name).click();
      // Waiting for a client makes sure that the request was answered before the sheet closes. The
      // requests are compared in the order of the openings.
      await radio(page, 'Ava Clarke').waitFor();
      await app.pressBackKey();
    }
    expect(backend.bodiesSentTo(API_URL.GET_CLIENT_LIST)).toEqual([
      { limit: -1 },
      { limit: -1, 'request-for': 'promotional-email' },
      { limit: -1, 'request-for': 'promotional-message' },
    ]);
  });

  test('after a refusal, the last list stands in', async ({ app, page, backend }) => {
    await app.button('All clients').click();
    await radio(page, 'Ava Clarke').click();
    await app.pressBackKey();
    await expect(reported(page)).toHaveText('Ava Clarke, dismissed, dismissed');

    // The first opening has filled the list. Just the next request is refused, so the banner and
    // the old entries, which can still be searched, appear together.
    backend.refuseOnce(API_URL.GET_CLIENT_LIST, 'Try again later');
    await app.button('All clients').click();
    await app.readBanner('Try again later');
    await app.field('Search').fill('grace d');
    await expect(radio(page, 'Grace Davies')).toBeVisible();
  });
});

test('a phone row opens its picker on the current country, also inside a sheet', async ({ app, page }) => {
  await app.start({ query: '?kit=phones' });
  await app.button('Ask in a sheet').click();
  await app.field('Enter Phone Number').fill('0851234567');
  await app.button('Country, +44').click();
  // The list opens at the current country, which lies far from its start.
  await expect(radio(page, 'United Kingdom +44')).toBeInViewport();
  // A letter button jumps to the countries that begin with it and keeps the choice as it was.
  await app.button('D').click();
  await expect(radio(page, 'Dominican Republic +1809')).toBeInViewport();
  // Closes the picker alone; the sheet with the phone row stays open below it.
  await app.pressBackKey();

  await app.button('Country, +44').click();
  await app.field('Search').fill('irel');
  await expect(radio(page, 'Ireland +353')).toBeVisible();
  await app.field('Search').clear();
  // Clearing the filter brings the whole list back from its start, not from the current country.
  await expect(radio(page, 'Afghanistan +93')).toBeInViewport();
  await app.field('Search').fill('irel');
  await radio(page, 'Ireland +353').click();
  // While the picker slides out, it still takes the key.
  await expect(page.locator('[role=dialog]')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await app.button('Save').click();
  // The number keeps its leading zero, and the country is reported both as a dialling code and as
  // letters.
  await expect(reported(page)).toHaveText('353 ie 0851234567');
});
