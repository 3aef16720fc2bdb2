/*
 * Covers the aftercare templates: adding, renaming, replacing the document, switching a template
 * on and off, searching and sending to a client. Checks go beyond the screen to the back end's
 * records, the stored files, the request bodies and the mails. Several tests change those records
 * while the screen still shows the old ones, to see that a save changes just what the user
 * changed. Others hold, refuse or repeat a request, so the order in which a refusal is planned and
 * a button is tapped matters.
 */
import { API_URL } from '@/constants/endpoints';
import { aftercareOf } from '../../backend/practice/aftercare';
import type { App } from '../support/App';
import { PDF, PICTURE, pickWith } from '../support/media';
import { expect, test } from '../support/test';

const FIRST = 'Anti-Wrinkle Aftercare';
const SAVED = 'Aftercare template saved successfully.';

/** The document that the back end holds for the account's first template. */
async function heldDocument({ account }: App) {
  // Fetches the file itself and not just its record. The two fields returned are named as in the
  // fixtures, so a fixture can be compared with them directly, whatever else it holds, such as its
  // name.
  const answer = await fetch(aftercareOf(account).documents[0].document_file!);
  return { mimeType: answer.headers.get('Content-Type'), buffer: Buffer.from(await answer.arrayBuffer()) };
}

test('a document is uploaded, renamed, and replaced by a picture', async ({ app, backend, page }) => {
  await app.start({ as: 'newcomer' });
  await app.open('AftercareTemplate');
  await expect(app.text('No aftercare available!')).toBeVisible();
  await app.button('Add aftercare template').click();

  // A missing name is reported before a missing file, so the two messages are met one after the
  // other.
  await app.button('SAVE').click();
  await expect(app.text('Please enter the aftercare name!')).toBeVisible();
  await page.clock.fastForward(3000);
  await expect(app.text('Please enter the aftercare name!')).toBeHidden({ timeout: 2000 });
  await app.field('Name').fill('Peel');
  // A picker closed without a choice leaves the template without a file.
  await pickWith(app, 'Choose File', []);
  await app.button('SAVE').click();
  await expect(app.text('Please attach a file to the aftercare!')).toBeVisible();

  // The returned text is the filter of file types that the picker was opened with.
  expect(await pickWith(app, 'Choose File', PDF)).toBe('image/*,application/pdf');
  await expect(app.button(PDF.name)).toBeVisible();
  await app.button('SAVE').click();
  await app.readBanner(SAVED);
  expect(PDF).toMatchObject(await heldDocument(app));

  await app.button('Peel').click();
  // The document is not opened in this page, so the whole browser context is watched, and from
  // before the tap.
  const opening = page.context().waitForEvent('request', (request) => request.url().endsWith(PDF.name));
  await app.button('Open PDF').click();
  await opening;
  await app.field('Name').fill('Deep Peel');
  // The save is held until the refusal of the list has been planned. That way the refusal meets
  // the reload that follows the save.
  const release = backend.slowOnce(API_URL.AFTERCARE_TEMPLATE_SAVE);
  await app.button('SAVE').click();
  await expect.poll(() => backend.bodiesSentTo(API_URL.AFTERCARE_TEMPLATE_SAVE)).toHaveLength(2);
  backend.refuseOnce(API_URL.AFTERCARE_TEMPLATE_LIST, 'The list is away.');
  release();
  await app.readBanner('The list is away.');
  // Only the name was changed, so the request carries no file.
  expect(backend.bodiesSentTo(API_URL.AFTERCARE_TEMPLATE_SAVE)[1]).toEqual({
    name: 'Deep Peel',
    status: '1',
    elementId: '1',
  });

  // Not the old one, although the list could not be loaded again.
  await app.button('Deep Peel').click();
  await pickWith(app, PDF.name, PICTURE);
  // A picture that has just been chosen takes the place of the PDF before anything is saved.
  await expect(app.button('Open PDF')).toBeHidden();
  await app.button('SAVE').click();
  await app.readBanner(SAVED);
  expect(PICTURE).toMatchObject(await heldDocument(app));

  await app.button('Deep Peel').click();
  await app.button('View picture').click();
  await expect(app.sheet('Photograph').locator('img')).toHaveAttribute('src', /face\.png$/);
  await app.pressBackKey();
  // The back key has closed the photograph alone, and the sheet under it is still open.
  await expect(app.field('Name')).toHaveValue('Deep Peel');
});

test('a refused save keeps the sheet with what was entered, and a new template starts empty', async ({
  app,
  backend,
}) => {
  await app.start();
  await app.open('AftercareTemplate');
  await app.button('Add aftercare template').click();
  // Brings up the message about the name on purpose, to see that it is gone when another template
  // is opened right after.
  await app.button('SAVE').click();
  await app.button('Cancel').click();
  await app.button(FIRST).click();
  await expect(app.text('Please enter the aftercare name!')).toHaveCount(0);
  backend.refuseOnce(API_URL.AFTERCARE_TEMPLATE_SAVE, 'The name is taken.');
  await app.field('Name').fill('Taken');
  await app.button('SAVE').click();
  await app.readBanner('The name is taken.');
  await expect(app.field('Name')).toHaveValue('Taken');
  await app.button('Cancel').click();

  await app.button('Add aftercare template').click();
  await app.field('Name').fill('Acne Care');
  // Switches the new template off before its first save, so it should join the list unticked
  // without touching the others.
  await app.toggle('Shown').click();
  await pickWith(app, 'Choose File', PDF);
  await expect(app.button(PDF.name)).toBeVisible();
  await app.button('SAVE').click();
  await expect(app.toggle('Acne Care')).not.toBeChecked();
  await expect(app.toggle(FIRST)).toBeChecked();
});

test('a tap on "SAVE" while the sheet slides away saves nothing twice', async ({ app, backend, page }) => {
  await app.start();
  await app.open('AftercareTemplate');
  await app.button('Add aftercare template').click();
  await app.field('Name').fill('Acne Care');
  await pickWith(app, 'Choose File', PDF);
  await expect(app.button(PDF.name)).toBeVisible();
  // Holds the save, which leaves time to set up the two kinds of late tap below.
  const release = backend.slowOnce(API_URL.AFTERCARE_TEMPLATE_SAVE);
  await app.button('SAVE').click();
  await expect.poll(() => backend.bodiesSentTo(API_URL.AFTERCARE_TEMPLATE_SAVE)).toHaveLength(1);
  // A slow phone, and a key that comes down in the very moment in which the overlay lifts.
  await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 6 });
  // The overlay hides the button from roles, so `includeHidden` is needed to find it.
  await page.getByRole('button', { name: 'SAVE', includeHidden: true }).evaluate((button: HTMLElement) => {
    // Watches the page for the moment when the element with the role "status" is gone, and presses
    // the key right then. It stops watching first, so the key is pressed once.
    new MutationObserver((_, watcher) => {
      if (document.querySelector('[role=status]')) return;
      watcher.disconnect();
      // As the browser does it: a key that nothing holds back clicks the focused button.
      const key = new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true });
      // `dispatchEvent` returns false when a listener has prevented the key. A key made by a
      // script does not click by itself, so the click is added by hand.
      if (button.dispatchEvent(key)) button.click();
    }).observe(document.body, { childList: true, subtree: true });
  });
  // With the clock stopped, the sheet stays on its way out.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 5000);
  // The save may finish only now, with the clock already stopped, or the sheet could be gone
  // before the next taps.
  release();
  await expect(app.banner).toContainText(SAVED);
  // The mouse and the keyboard's focus are still on the button.
  await page.keyboard.press('Enter');
  await page.mouse.down();
  await page.mouse.up();
  await page.clock.resume();
  await expect(app.sheet()).toHaveCount(0);
  await expect(app.toggle('Acne Care')).toBeVisible();
  // Neither the key at the lifting of the overlay nor the later key and mouse have sent a second
  // save.
  expect(backend.bodiesSentTo(API_URL.AFTERCARE_TEMPLATE_SAVE)).toHaveLength(1);
});

test('a switch that is refused goes back', async ({ app, backend }) => {
  await app.start();
  // Marks the second template as made from the first. This is what makes its row disappear later,
  // when the first one is saved.
  aftercareOf(app.account).documents[1].aftcr_dc_parent_id = '1';
  await app.open('AftercareTemplate');

  backend.refuseOnce(API_URL.AFTERCARE_TEMPLATE_SAVE, 'It is in use.');
  await app.toggle(FIRST).click();
  await app.readBanner('It is in use.');
  // The switch had moved with the tap, and the refusal puts it back.
  await expect(app.toggle(FIRST)).toBeChecked();

  await app.toggle(FIRST).click();
  await app.readBanner(SAVED);
  // A hidden template can be neither opened nor forwarded.
  await expect(app.button(FIRST)).toBeDisabled();
  await expect(app.button(`Forward ${FIRST}`)).toBeHidden();
  // The row that was made from it has given way to the saved one.
  await expect(app.toggle('Chemical Peel Aftercare')).toBeHidden();
  expect(aftercareOf(app.account).documents[0]).toMatchObject({ aftcr_dc_name: FIRST, aftcr_dc_status: 'hidden' });
});

test('a switch and a new name bring back nothing that another device has changed', async ({ app }) => {
  await app.start();
  // These are the back end's own objects, so changing them below acts like another device, and
  // they show afterwards what was saved.
  const [first, second] = aftercareOf(app.account).documents;
  await app.open('AftercareTemplate');
  await expect(app.toggle(FIRST)).toBeChecked();
  // Renamed after the list was loaded, so the screen still shows the old name when the switch is
  // tapped.
  Object.assign(first, { aftcr_dc_name: 'Anti-Wrinkle Advice' });
  await app.toggle(FIRST).click();
  await app.readBanner(SAVED);
  // The switch changed the status and left the newer name alone.
  expect(first).toMatchObject({ aftcr_dc_name: 'Anti-Wrinkle Advice', aftcr_dc_status: 'hidden' });

  await app.button(second.aftcr_dc_name).click();
  // The other way round: the template is hidden elsewhere while its sheet is open, and saving a
  // new name must not show it again.
  second.aftcr_dc_status = 'hidden';
  await app.field('Name').fill('Peel Care');
  await app.button('SAVE').click();
  await app.readBanner(SAVED);
  expect(second).toMatchObject({ aftcr_dc_name: 'Peel Care', aftcr_dc_status: 'hidden' });
});

test('a template that has moved to another page is still changed, and one that has gone is not lost in silence', async ({
  app,
}) => {
  await app.start();
  const { documents } = aftercareOf(app.account);
  const [first, second] = documents;
  await app.open('AftercareTemplate');
  await expect(app.toggle(FIRST)).toBeChecked();
  // The new name gives the template another place in the order, so it is no longer on the page
  // where the app first saw it.
  first.aftcr_dc_name = 'Wrinkle Aftercare';
  await app.toggle(FIRST).click();
  await app.readBanner(SAVED);
  expect(first).toMatchObject({ aftcr_dc_name: 'Wrinkle Aftercare', aftcr_dc_status: 'hidden' });

  await app.button(second.aftcr_dc_name).click();
  // Removes the template from the back end while its sheet is open.
  documents.splice(documents.indexOf(second), 1);
  await app.field('Name').fill('Peel Care');
  // The second try has to give the same message: the first must neither close the sheet nor turn
  // the template into a new one.
  for (let time = 1; time <= 2; time++) {
    await app.button('SAVE').click();
    await app.readBanner('this template is no longer listed');
  }
  await expect(app.field('Name')).toHaveValue('Peel Care');
});

test('aftercare comes page by page, and is searched', async ({ app, page }) => {
  await app.start();
  await app.open('AftercareTemplate');
  await app.scrollTo('Vitamin Injection Aftercare');
  await app.field('Search Aftercare Template').fill('filler');
  // The search waits for a pause in the typing, which the page's clock skips here.
  await page.clock.fastForward(1000);
  await expect(page.getByRole('switch')).toHaveCount(2);
  // The list was scrolled far down before the search, and still the result has to be in view.
  await expect(app.button('Dermal Filler Aftercare')).toBeInViewport();
});

test('a document is sent to a client of the directory, and to a new one', async ({ app, backend }) => {
  await app.start();
  await app.open('AftercareTemplate');
  await app.button(`Forward ${FIRST}`).click();
  // The empty form is sent all the same and refused by the back end, which is why its body heads
  // the list at the end.
  await app.button('SEND').click();
  await app.readBanner('The client name field is required.');

  // Picks a client from the directory, and waits until the address is filled in so that what
  // follows does not overtake it.
  async function chooseAva() {
    await app.button('Search Client').click();
    await app.text('Ava Clarke').click();
    await app.button('Done').click();
    await expect(app.field('Enter Email')).toHaveValue('ava.clarke@example.com');
  }
  await chooseAva();
  // The name belongs to the directory's client and cannot be changed here.
  await expect(app.field('Name')).not.toBeEditable();
  await app.button('SEND').click();
  await app.readBanner('Aftercare document sent successfully.');
  await expect(app.sheet()).toHaveCount(0);

  await app.button('Forward Chemical Peel Aftercare').click();
  await chooseAva();
  // Unticking the box lets go of the client and empties the name, so a new one can be typed.
  await app.page.getByRole('checkbox', { name: 'Existing Client' }).click();
  await expect(app.field('Name')).toHaveValue('');
  await app.field('Name').fill('Nina Ross');
  await app.field('Enter Email').fill('nina@example.com');
  // Ticked by mistake.
  for (let tap = 1; tap <= 2; tap++) await app.checkbox('Existing Client').click();
  // Ticking the box and unticking it again must neither lose what was typed nor bring Ava back:
  // the request has client 0 with the new name.
  await app.button('SEND').click();
  await app.readBanner('Aftercare document sent successfully.');

  expect(backend.bodiesSentTo(API_URL.AFTERCARE_TEMPLATE_FORWARD)).toEqual([
    { template_id: 1, client_id: 0, client_name: '', client_email: '' },
    { template_id: 1, client_id: 2, client_name: 'Ava Clarke', client_email: 'ava.clarke@example.com' },
    { template_id: 2, client_id: 0, client_name: 'Nina Ross', client_email: 'nina@example.com' },
  ]);
  // Three requests but two mails, as the refused one sent nothing.
  expect(backend.mails.map(({ to }) => to)).toEqual(['ava.clarke@example.com', 'nina@example.com']);
});
