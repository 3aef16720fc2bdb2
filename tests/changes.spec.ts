// A change happens once and shows its outcome, whatever the user or the server does meanwhile.
import { API_URL } from '@/constants/endpoints';
import { practiceOf } from '../backend/practice/clinicSeed';
import { expect, test } from './support/test';

test('a save that the user does not wait for reaches the store and the list beneath', async ({ app, backend }) => {
  await app.start();
  await app.open('ProfileSetting');
  await app.button(/^Edit profile/).click();
  await expect(app.button('Select Occupation, Aesthetic Practitioner')).toBeVisible();
  await app.field('BusinessName').fill('Philippa');
  let release = backend.slowOnce(API_URL.UPDATE_PROFILE);
  await app.button('UPDATE').click();
  await app.field('BusinessName').press('x');
  await expect(app.field('BusinessName'), 'the overlay holds the keys').toHaveValue('Philippa');
  await app.pressBackKey();
  await app.idle();
  release();
  await app.readBanner('SUCCESS');
  await expect(app.text('Philippa')).toBeVisible();

  await app.open('Clinics');
  await app.button(/^Harley Street/).click();
  await expect(app.field('Clinic Name')).toHaveValue('Harley Street');
  await app.idle();
  await app.field('Clinic Name').fill('Marylebone');
  release = backend.slowOnce(API_URL.CLINICS_SAVE);
  await app.button('SAVE').click();
  const reloaded = app.page.waitForResponse(`**/${API_URL.CLINICS_LIST}`);
  await app.button('Back').click();
  await reloaded;
  release();
  await expect(app.button(/^Marylebone/)).toBeVisible();
});

test('a form that is saved under a notification closes, and cannot be sent again', async ({ app, backend, page }) => {
  await app.start();
  await app.open('Clinics');
  await app.button(/^Harley Street/).click();
  await expect(app.field('Clinic Name')).toHaveValue('Harley Street');
  await app.idle();
  await app.field('Clinic Name').fill('Marylebone');
  const release = backend.slowOnce(API_URL.CLINICS_SAVE);
  await app.button('SAVE').click();
  const detail = { id: '1', data: { custom_type: 'deposit-paid' } };
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('push-opened', { detail })), detail);
  await expect.poll(app.route).toMatchObject({ name: 'Deposit' });
  release();
  await app.readBanner('SUCCESS');
  expect(await app.route()).toMatchObject({ name: 'Deposit' });

  await app.pressBackKey();
  await expect(app.button(/^Marylebone/)).toBeVisible();
  expect(await app.route()).toMatchObject({ name: 'Clinics' });
});

test('two clinics are deleted side by side, and each gets its outcome', async ({ app, backend }) => {
  await app.start();
  await app.open('Clinics');
  await expect(app.button('Delete Harley Street')).toBeVisible();
  // While the list refreshes, no overlay shows.
  backend.slowOnce(API_URL.CLINICS_LIST);
  await app.pullToRefresh();
  const release = backend.slowOnce(API_URL.CLINICS_DELETE);
  for (const name of ['Harley Street', 'Harley Street', 'Leeds City Centre']) {
    await app.button(`Delete ${name}`).click();
    await app.answer('Are you sure', 'YES');
  }
  await expect(app.button('Delete Leeds City Centre')).toHaveCount(0);
  release();
  await expect(app.button('Delete Harley Street')).toHaveCount(0);
  expect(backend.bodiesSentTo(API_URL.CLINICS_DELETE)).toHaveLength(2);
});

test('odd replies end no more than one screen', async ({ app, page }) => {
  await page.route(`**/${API_URL.GET_SOCIAL_LINKS}`, (route) => route.fulfill({ json: { success: true, data: [] } }));
  await app.start();
  await app.open('Notifications');
  await app.pressBackKey();

  const [treatment] = practiceOf(app.account).treatments;
  Object.assign(treatment, { cln_treat_price: null, cln_treat_name: { odd: true } });
  await app.open('ListTreatments');
  await expect(app.text('Sorry, this screen could not be shown.')).toBeVisible();
  await expect(app.button('Back')).toBeVisible();
  expect(app.errors.splice(0)).toEqual(['[problem] A screen broke {"route":"ListTreatments","error":"Error"}']);

  treatment.cln_treat_name = 'Acne Peel';
  await app.button('Try again').click();
  await expect(app.text('Acne Peel')).toBeVisible();
  await expect(app.text(/null/)).toHaveCount(0);
});
