/*
 * Drives the clinic list and the clinic editor through the user interface, and checks what the
 * screen shows against what the backend received or stored. The tests begin with app.start, since
 * practiceOf and merchantOf look records up by app.account. Those lookups return the backend's
 * live objects, so a test can alter a record to set up a case and read the same object after a
 * save. Refusals are queued with backend.refuseOnce before the press that is to meet them, and
 * bodiesSentTo then tells which requests were made and with what content.
 */
import { API_URL } from '@/constants/endpoints';
import { merchantOf } from '../../backend/merchant/cardMachines';
import { practiceOf } from '../../backend/practice/clinicSeed';
import type { App } from '../support/App';
import { PICTURE, pickPicture } from '../support/media';
import { expect, test } from '../support/test';

/**
 * The keys are the labels of the fields, so the object goes into app.fill as it is or spread with
 * further fields.
 */
const NEW = { 'Clinic Name': 'Dublin Docks', 'Clinic Contact Number': '851234567', Email: 'dublin@example.com' };
const OFFER = 'Would you like to apply for card machine for your clinic?';
const DELETE_QUESTION = 'Are you sure you want to delete this clinic?';
const PICTURE_QUESTION = 'Do you want to remove or update your profile picture?';

/**
 * The pattern is tied to the start alone, because the button's accessible name may go on after the
 * clinic's name. The name is inserted unescaped and must hold no regular expression characters;
 * "Branch 2" would also find "Branch 25".
 */
const tile = (app: App, name: string) => app.button(new RegExp(`^${name}`));
/**
 * A picture kept by the backend is told by "/files/" in its address. The helper also serves for
 * the editor's "Select Picture" button, as tile matches a button by the start of its name.
 */
const storedPictureIn = (app: App, name: string) => tile(app, name).locator('img[src*="/files/"]');

/**
 * Waits until the stored name stands in the form and the app has come to rest, so that a caller
 * can start typing without the arriving record getting in its way.
 */
async function openClinic(app: App, name: string) {
  await tile(app, name).click();
  await expect(app.field('Clinic Name')).toHaveValue(name);
  await app.idle();
}

test('a clinic is added with its picture, from the settings menu', async ({ app, backend, page }) => {
  await app.start({ as: 'newcomer' });
  await app.open('ProfileSetting');
  await app.button('My Clinics').click();
  await expect(app.text('No clinics available!')).toBeVisible();
  await app.button('Add clinic').click();
  await app.button('SAVE').click();
  await app.readBanner('Please enter valid name!');
  await expect(app.text('Please enter valid email address!')).toBeVisible();
  await expect(app.text('Please enter valid contact no!')).toBeVisible();

  // Neither picker may wipe what was typed before it.
  await app.fill({ ...NEW, City: 'Dublin' });
  // The button's name includes the dialling code, so finding it also proves that a new form starts
  // at +44. The choice below has to reach the request as both '353' and 'ie'.
  await app.button('Country, +44').click();
  await app.field('Search').fill('irel');
  await page.getByRole('radio', { name: 'Ireland +353' }).click();
  await app.button('Select Picture').click();
  await pickPicture(app);
  // The placeholder has "clinic" in its address; its absence shows that the picked picture is
  // displayed before anything is saved.
  await expect(app.button('Select Picture').locator('img[src*="clinic"]')).toHaveCount(0);
  await app.button('SAVE').click();
  await app.answer(OFFER, 'No');

  await expect(storedPictureIn(app, 'Dublin Docks')).toHaveCount(1);
  // The comparison covers the whole body: an elementId of 0 for a new clinic, empty strings for
  // fields left alone, and the picture as base64 text of at least 100 characters.
  expect(backend.bodiesSentTo(API_URL.CLINICS_SAVE)).toEqual([
    {
      elementId: 0,
      name: 'Dublin Docks',
      email: 'dublin@example.com',
      contact_no: '851234567',
      phone_no_country: '353',
      country_code: 'ie',
      building_no: '',
      street: '',
      address: '',
      city: 'Dublin',
      zipcode: '',
      clinic_image: expect.stringMatching(/^[\w+/=]{100,}$/),
      treatments: [],
    },
  ]);
  // Polled because this request is not tied to the tile seen above and may come later. Other
  // requests to the same address are allowed beside it.
  await expect
    .poll(() => backend.bodiesSentTo(API_URL.CLINICS_LIST))
    .toContainEqual({ limit: -1, 'request-from': 'filter-clinics' });
});

test('a change keeps what the editor does not show, and a refusal keeps what was typed', async ({ app, backend }) => {
  await app.start();
  // An application that is already submitted means no card machine offer after the save, which the
  // alert count of 0 checks below.
  merchantOf(app.account).application = { cra_id: 1, cra_app_submitted: 1 };
  const [clinic] = practiceOf(app.account).clinics;
  // The stored picture has to survive a save that never touches it, while the missing country code
  // is expected to come back as 'gb'.
  Object.assign(clinic, { image_url: backend.keepPicture(PICTURE.buffer.toString('base64')), cln_country_code: null });
  // A copy is needed because the save changes the clinic object in place; without it the final
  // comparison would set the object against itself.
  const before = { ...clinic };
  await app.open('Clinics');
  await openClinic(app, 'Harley Street');
  await expect(app.heading('Edit Clinic')).toBeVisible();

  // Another clinic of this account has that name, so the save is refused. The postcode is typed
  // just this once and must still be in the form when the second save goes out.
  await app.fill({ 'Clinic Name': 'Leeds City Centre', Postcode: 'W1G 7JU' });
  await app.button('SAVE').click();
  await expect(app.banner).toContainText('You already have a clinic with this name.');
  await app.fill({ 'Clinic Name': 'Marylebone' });
  await app.button('SAVE').click();

  // The clock would take it away too, but not so soon.
  await expect(app.banner.getByText('You already have a clinic')).toHaveCount(0, { timeout: 1000 });
  await expect(tile(app, 'Marylebone')).toBeVisible();
  await expect(app.alert).toHaveCount(0);
  // Spreading the old record makes the check fail if the save alters any field besides these
  // three.
  expect(clinic).toEqual({ ...before, cln_name: 'Marylebone', cln_zipcode: 'W1G 7JU', cln_country_code: 'gb' });
});

test('"Remove" drops a picked picture first, and only then asks the server for the stored one', async ({
  app,
  backend,
}) => {
  await app.start();
  const [clinic] = practiceOf(app.account).clinics;
  clinic.image_url = backend.keepPicture(PICTURE.buffer.toString('base64'));
  await app.open('Clinics');
  await expect(storedPictureIn(app, 'Harley Street')).toHaveCount(1);
  await openClinic(app, 'Harley Street');
  await app.fill({ City: 'Westminster' });
  // With a picture in place the button asks this question first. With none it leads straight to
  // the picture sheet, as the other tests use it.
  const onPicture = async (answer: string) => {
    await app.button('Select Picture').click();
    await app.answer(PICTURE_QUESTION, answer);
  };

  await onPicture('Update');
  await pickPicture(app);
  // A picture that was just picked is not yet a backend file, so the count falls to 0. "Remove"
  // then uncovers the stored one again and the count returns to 1.
  await expect(storedPictureIn(app, 'Select Picture')).toHaveCount(0);
  await onPicture('Remove');
  await expect(storedPictureIn(app, 'Select Picture')).toHaveCount(1);

  backend.refuseOnce(API_URL.CLINICS_REMOVE_IMAGE, 'Not now.');
  await onPicture('Remove');
  await app.readBanner('Not now.');
  await expect(storedPictureIn(app, 'Select Picture')).toHaveCount(1);
  await onPicture('Remove');
  await app.readBanner('Clinic picture removed successfully.');
  await expect(storedPictureIn(app, 'Select Picture')).toHaveCount(0);
  // The city was typed before the pictures were handled, so neither the refusal nor the removal
  // may reset the form.
  await expect(app.field('City')).toHaveValue('Westminster');
  // The clinic's id is part of the address and no body is sent, hence undefined. Two entries stand
  // for the refused and the accepted removal; dropping the picked picture made no request.
  expect(backend.bodiesSentTo(`${API_URL.CLINICS_REMOVE_IMAGE}1`)).toEqual([undefined, undefined]);

  // Leaving without a save still has to show the placeholder on the tile, since the removal took
  // effect at once.
  await app.button('Back').click();
  await expect(tile(app, 'Harley Street').locator('img[src*="clinic"]')).toHaveCount(1);
});

test('the picture sheet belongs to its screen, and a picture on its way holds the form', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await app.open('Clinics');
  await openClinic(app, 'Harley Street');
  await app.button('Select Picture').click();
  await expect(app.sheet('Select Picture')).toBeVisible();
  // Another screen on top must hide the sheet. After the back key the picture is picked without a
  // new press of "Select Picture", so the sheet has to return with the editor.
  await app.open('ComingSoon');
  await expect(app.sheet()).toHaveCount(0);
  await app.pressBackKey();

  // Encoding a photograph takes a phone a second or more.
  await page.evaluate(() => {
    const canvas = HTMLCanvasElement.prototype;
    const { toBlob } = canvas;
    // Parks a single encoding until the page receives an "encode" event, then puts the real method
    // back for later calls. It must be a plain function so that `this` is the canvas, which the
    // inner arrow function keeps.
    canvas.toBlob = function (...call) {
      addEventListener('encode', () => toBlob.apply(this, call));
      canvas.toBlob = toBlob;
    };
  });
  await pickPicture(app);
  await expect(app.text('Please wait while we perform your request!')).toBeVisible();
  // A locator click would wait until the button can receive it. Raw mouse coordinates press at
  // once, while the wait message is up, and that press must do nothing: the list of saves below
  // has one entry, not two.
  const save = (await page.getByText('SAVE', { exact: true }).boundingBox())!;
  await page.mouse.click(save.x + 5, save.y + 5);
  await page.evaluate(() => dispatchEvent(new Event('encode')));
  await app.button('SAVE').click();
  await app.expectRoute('Clinics');
  expect(backend.bodiesSentTo(API_URL.CLINICS_SAVE)).toMatchObject([{ clinic_image: expect.stringMatching(/^iVBOR/) }]);
});

test('opened from elsewhere, a save ends on the list, with the card-machine form above it', async ({ app }) => {
  await app.start();
  await app.open('Notifications');
  await app.open('SaveClinic', { elementId: 0 });
  await app.fill(NEW);
  await app.button('SAVE').click();
  await app.answer(OFFER, 'Yes');
  await expect(app.heading('Card Machine Application')).toBeVisible();

  // The list was never opened in this test, so the save must have put it beneath the card machine
  // form. One more step back reaches the notifications, which shows that the editor is gone from
  // the stack.
  await app.pressBackKey();
  await expect(tile(app, 'Dublin Docks')).toBeVisible();
  await app.pressBackKey();
  await expect(app.text('Order 1025 is complete.')).toBeVisible();
});

test('the back arrow closes the editor, also when the list was not open', async ({ app }) => {
  await app.start();
  await app.open('Notifications');
  await app.open('SaveClinic', { elementId: 0 });
  await app.button('Back').click();
  await expect(tile(app, 'Harley Street')).toBeVisible();
  await app.pressBackKey();
  await expect(app.text('Order 1025 is complete.')).toBeVisible();
});

test('an editor that stayed open passes nothing on to the next clinic', async ({ app, backend }) => {
  await app.start();
  await app.open('SaveClinic', { elementId: 1 });
  await app.button('Select Picture').click();
  await pickPicture(app);
  await expect(app.button('Select Picture').locator('img[src*="clinic"]')).toHaveCount(0);
  // The list opens on top, so the editor for clinic 1 stays alive beneath it with a picked picture
  // it never saved.
  await app.open('Clinics');

  // A failed look-up of the application may not block the form. It shows a banner, and the save
  // below then ends without an offer.
  backend.refuseOnce(API_URL.GET_CARD_READER_APPLICATION, 'No card machines today.');
  await app.button('Add clinic').click();
  await app.readBanner('No card machines today.');
  await expect(app.heading('Add Clinic')).toBeVisible();
  await app.fill(NEW);
  await app.button('SAVE').click();
  await expect(tile(app, 'Dublin Docks')).toBeVisible();
  await expect(app.alert).toHaveCount(0);
  expect(backend.bodiesSentTo(API_URL.CLINICS_SAVE)).toMatchObject([{ elementId: 0, street: '', clinic_image: null }]);
});

test('a clinic that cannot be loaded leads back to the list', async ({ app }) => {
  await app.start();
  await app.open('Clinics');
  await expect(tile(app, 'Harley Street')).toBeVisible();
  // Taken away behind the list's back, so the tile on screen now points at a record the backend no
  // longer has.
  practiceOf(app.account).clinics.shift();
  await tile(app, 'Harley Street').click();
  await app.readBanner('Clinic not found.');
  await expect(app.heading('My Clinics')).toBeVisible();
});

test('clinics come page by page, and a deletion makes the list skip none', async ({ app }) => {
  await app.start();
  const { clinics } = practiceOf(app.account);
  for (let number = 4; number <= 25; number++)
    clinics.push({ ...clinics[0], cln_id: number, cln_name: `Branch ${number}` });
  await app.open('Clinics');
  // With ten to a page, page 1 holds branches 25 to 16. After the deletion it holds 24 to 15, so
  // simply asking for page 2 next would start at 14 and lose Branch 15.
  await app.button('Delete Branch 25').click();
  await app.answer(DELETE_QUESTION, 'YES');
  await expect(tile(app, 'Branch 25')).toHaveCount(0);

  // The newest come first, so this one has moved up from page 2 into page 1.
  await app.scrollTo('Branch 15');
  await app.scrollTo('Harley Street');
  await openClinic(app, 'Harley Street');
});

test('a partner account can delete a clinic, but neither add nor open one', async ({ app, backend }) => {
  await app.start({ as: 'partner' });
  await app.open('Clinics');
  await expect(tile(app, 'Harley Street')).toBeDisabled();
  await expect(app.button('Add clinic')).toHaveCount(0);
  const remove = async (answer: string) => {
    await app.button('Delete Harley Street').click();
    await app.answer(DELETE_QUESTION, answer);
  };

  await remove('NO');
  backend.refuseOnce(API_URL.CLINICS_DELETE, 'The clinic has bookings.');
  await remove('YES');
  await app.readBanner('The clinic has bookings.');
  await remove('YES');
  await expect(app.text('No clinics available!')).toBeVisible();
  // One entry for the refused attempt and one for the accepted; answering NO sent nothing.
  expect(backend.bodiesSentTo(API_URL.CLINICS_DELETE)).toEqual([{ elementId: 1 }, { elementId: 1 }]);
});
