import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';
import { PDF, PICTURE, pickDocument, pickPicture } from '../support/media';
import { expect, test } from '../support/test';
import { addDocument, PHOTO_ID, pickPlace, settingsOf, typeCode } from './steps';

const SAVE = API_URL.PRESCRIBER_SAVE_SETTINGS_SAVE;

async function save(app: App) {
  await app.button('SAVE').click();
  await app.readBanner('Settings saved successfully.');
  await app.idle();
}

async function pickDay(app: App, label: string) {
  await app.button(new RegExp(`^${label}`)).click();
  await app.button('Confirm').click();
  await expect(app.button('Confirm')).toHaveCount(0);
}

test('a prescriber saves only what was loaded, changes much, and finds it again', async ({ app, backend, page }) => {
  await app.start({ as: 'prescriber', time: '2020-06-30T12:00:00' });
  const before = structuredClone(settingsOf(app));
  backend.refuseOnce(API_URL.PRESCRIBER_SETTINGS_DETAIL, 'Not now.');
  await app.open('PrescriberSettings');
  await app.readBanner('Not now.');
  await app.button('TRY AGAIN').click();
  await expect(app.field('Display Name')).toHaveValue('Daniel Osei');
  expect(backend.bodiesSentTo(SAVE)).toEqual([]);

  await save(app);
  expect(settingsOf(app)).toMatchObject(before);
  expect(app.account.user.usr_verification_code).toBe('1234');
  await expect(page.getByLabel('Digit 1')).toHaveValue('');

  await pickPlace(app);
  await app.fill({ 'Prescription Fees': '32.50', 'Holiday message': 'Back soon' });
  await app.radio('Only me').click();
  await app.toggle('Auto connect me to a Practitioner Request').click();
  await typeCode(app, '9x0817');
  await app.button('Remove Training certificate').click();
  for (const file of [PDF, PICTURE, { ...PDF, name: 'award.pdf' }]) {
    await app.button('Add document').click();
    await pickDocument(app, file);
  }
  await app.button('Back').click();
  await app.answer('Are you sure you want to go back?', 'Cancel');
  await app.button('Delete certificate.pdf').click();
  await app.answer('Are you sure you want to delete this document?', 'YES');
  await pickDay(app, 'Select holiday start date');
  await pickDay(app, 'Select holiday end date');

  backend.refuseOnce(SAVE, 'Try again.');
  await app.button('SAVE').click();
  await app.readBanner('Try again.');
  backend.dropOnce(SAVE);
  await app.button('SAVE').click();
  await app.answer('may have gone through', 'OK');
  await save(app);
  expect(backend.bodiesSentTo(SAVE).slice(-2)).toMatchObject([
    { 'total-documents-count': '2', address: '12 Harley Street' },
    { 'total-documents-count': '0' },
  ]);
  expect(app.account.user.usr_verification_code).toBe('9081');
  expect(settingsOf(app)).toMatchObject({ ph_from_date: '2020-06-30', ph_to_date: '2020-07-01' });
  await expect(page.getByLabel('Digit 1')).toHaveValue('');
  await expect(app.button('Remove Training certificate')).toBeVisible();

  await app.button('Back').click();
  await app.open('PrescriberSettings');
  await expect(app.field('Prescription Fees')).toHaveValue('32.50');
  await expect(app.radio('Only me')).toBeChecked();
  await expect(app.toggle('Auto connect me to a Practitioner Request')).toBeChecked();
  await expect(app.button('Select holiday end date, 01-07-2020')).toBeVisible();
  await expect(page.getByRole('group', { name: 'Verification Documents' }).getByRole('link')).toHaveCount(3);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('"9081');
});

test('a stray digit is no new code', async ({ app, backend }) => {
  await app.start({ as: 'prescriber' });
  for (const route of ['PrescriberSettings', 'NonPrescriberSettings'] as const) {
    await app.open(route);
    await typeCode(app, '7');
    await app.button('SAVE').click();
    await app.readBanner('Verification code should be exactly 4 digits long.');
    await app.button('Back').click();
  }
  expect(backend.bodiesSentTo(SAVE)).toEqual([]);
});

test('a tablet that was left open undoes nothing that the phone has changed', async ({ app, otherApp: tablet }) => {
  await app.start({ as: 'prescriber' });
  await tablet.start({ as: 'prescriber' });
  await tablet.open('PrescriberSettings');
  await tablet.fill({ 'Profile Description': 'Aesthetics only.' });

  await app.open('PrescriberSettings');
  await app.fill({ 'Prescription Fees': '40', 'Holiday message': 'Back soon' });
  await typeCode(app, '9081');
  await app.button('Add document').click();
  await pickDocument(app);
  await pickDay(app, 'Select holiday start date');
  await pickDay(app, 'Select holiday end date');
  await app.button('Select Profile Picture').click();
  await pickPicture(app);
  await save(app);

  await save(tablet);
  expect(settingsOf(app)).toMatchObject({
    prr_bio: 'Aesthetics only.',
    prr_prescription_fee: '40',
    ph_message: 'Back soon',
    documentsList: [{ fileName: 'diploma.pdf' }, { fileName: 'certificate.pdf' }],
  });
  expect(app.account.user.usr_verification_code).toBe('9081');

  // What the phone had picked does not leave again.
  await tablet.button('Select Profile Picture').click();
  await pickPicture(tablet);
  await save(tablet);
  const picture = app.account.user.usr_profile_img;
  await tablet.pressBackKey();
  await expect(tablet.page.locator(`img[src="${picture}"]`)).toBeAttached();
  await save(app);
  expect(app.account.user.usr_profile_img).toBe(picture);
  expect(settingsOf(app).documentsList).toHaveLength(2);
});

test('a holiday cannot end before it starts', async ({ app, backend }) => {
  Object.assign(settingsOf({ account: backend.account('prescriber') }), { ph_to_date: '2020-01-01' });
  await app.start({ as: 'prescriber' });
  await app.open('PrescriberSettings');
  await pickDay(app, 'Select holiday start date');
  await app.answer('Start date can not be higher than end date!', 'OK');
  await expect(app.button('Select holiday start date')).toBeVisible();
});

test('a practitioner changes occupation, a document and the picture', async ({ app, backend }) => {
  await app.start();
  const before = structuredClone(settingsOf(app));
  await app.open('NonPrescriberSettings');
  await expect(app.field('Prescription Fees')).toHaveCount(0);
  await app.choose('Select Occupation', 'Healthcare Assistant');
  await expect(app.button(/^Pin Renewal Date/)).toHaveCount(0);
  await app.button(`Remove ${PHOTO_ID}`).click();
  await app.button('SAVE').click();
  await app.readBanner(`Please select ${PHOTO_ID}.`);
  await addDocument(app, PHOTO_ID, PICTURE);
  await app.button('Select Profile Picture').click();
  await pickPicture(app);
  await save(app);
  expect(settingsOf(app)).toMatchObject({
    ...before,
    prr_occupation: 'healthcare',
    identity_document_url: expect.stringContaining('/files/'),
  });
  expect(app.account.user.usr_profile).not.toBe('');

  await app.button('Select Profile Picture').click();
  await app.answer('Do you want to remove or update your profile picture?', 'Remove');
  await app.readBanner('Profile picture removed successfully.');
  await save(app);
  expect(backend.bodiesSentTo(SAVE).at(-1)).toMatchObject({ profile: '' });
});

test('in the Rx account a prescriber also chooses whom to prescribe for', async ({ app }) => {
  await app.start({ as: 'prescriber' });
  const before = structuredClone(settingsOf(app));
  await app.open('NonPrescriberSettings');
  await save(app);
  expect(settingsOf(app)).toMatchObject(before);

  await app.toggle('Aesthetic Practitioner').click();
  await app.toggle('Other').click();
  await app.choose('Select Occupation', 'Nurse');
  await save(app);
  expect(settingsOf(app)).toMatchObject({ prescribe_for_roles: ['2', 'other'], prr_prescribe_for_type: 1 });
  await expect(app.toggle('Other')).toBeChecked();
  await expect(app.button('Select Occupation, Nurse')).toBeVisible();
});

test('the holiday calendar has every day off, and follows a tap into the next month', async ({ app }) => {
  await app.start({ time: '2026-09-15T12:00:00' });
  await app.open('HolidaySetting');
  await app.button('1 October 2026, Off').click();
  await expect(app.heading('October 2026')).toBeVisible();
});
