// A change happens once and shows its outcome, whatever the user or the server does meanwhile.
import { API_URL } from '@/constants/endpoints';
import { practiceOf } from '../backend/practice/clinicSeed';
import { expect, test } from './support/test';

test('while a save runs its screen stays, and a tapped notification opens afterwards', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await app.open('Clinics');
  await app.button(/^Harley Street/).click();
  await expect(app.field('Clinic Name')).toHaveValue('Harley Street');
  await app.idle();
  await app.field('Clinic Name').fill('Marylebone');
  const back = (await app.button('Back').boundingBox())!;
  const release = backend.slowOnce(API_URL.CLINICS_SAVE);
  await app.button('SAVE').click();
  await expect(page.getByRole('status')).toBeVisible();
  await page.mouse.click(back.x + back.width / 2, back.y + back.height / 2);
  await app.pressBackKey();
  await page.keyboard.press('Enter');
  const detail = { id: '1', data: { custom_type: 'deposit-paid' } };
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('push-opened', { detail })), detail);
  await app.expectRoute('SaveClinic');
  release();
  await app.expectRoute('Deposit');
  await app.pressBackKey();
  await app.answer('Would you like to apply for card machine', 'No');
  await expect(app.button(/^Marylebone/)).toBeVisible();
  expect(backend.bodiesSentTo(API_URL.CLINICS_SAVE)).toHaveLength(1);
});

test('a change that never left can be sent again; one whose answer is lost says where to look first', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await app.open('Clinics');
  await app.button(/^Harley Street/).click();
  await expect(app.field('Clinic Name')).toHaveValue('Harley Street');
  await app.idle();
  await app.field('Clinic Name').fill('Marylebone');
  await page.route(`**/${API_URL.CLINICS_SAVE}`, (route) => route.abort('connectionfailed'), { times: 1 });
  await app.button('SAVE').click();
  await app.answer('there was a problem, please try again', 'OK');
  backend.dropOnce(API_URL.CLINICS_SAVE);
  await app.field('Clinic Name').press('Enter');
  await app.button('SAVE').click();
  await app.answer('may have gone through. Please check your clinics', 'OK');
  await expect(app.button('SAVE')).toBeFocused();
  await expect(app.field('Clinic Name')).toHaveValue('Marylebone');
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

test('after a refusal, what is gone already leaves the screen', async ({ app, backend }) => {
  await app.start();
  await app.open('Clinics');
  await expect(app.text('Harley Street')).toBeVisible();
  const { clinics } = practiceOf(app.account);
  clinics.splice(
    clinics.findIndex(({ cln_name }) => cln_name === 'Harley Street'),
    1,
  );
  backend.refuseOnce(API_URL.CLINICS_DELETE, 'There is no such clinic.');
  await app.button('Delete Harley Street').click();
  await app.answer('Are you sure', 'YES');
  await app.readBanner('There is no such clinic.');
  await expect(app.text('Harley Street')).toHaveCount(0);
});
