// A load that fails, is cancelled or comes late never passes for an answer, and never takes what was typed.
import { API_URL } from '@/constants/endpoints';
import { clientsOf } from '../backend/clients/records';
import { tapNotification } from './home/steps';
import { expect, test } from './support/test';

const PROBLEM = 'Oppss, there was a problem, please try again 0';
const FAILED = 'This could not be loaded.';

for (const { route, params, path, none, shown, as } of [
  { route: 'Clinics', path: API_URL.CLINICS_LIST, none: 'No clinics available!', shown: 'Harley Street' },
  {
    route: 'PrescriptionFees',
    path: API_URL.PRESCRIPTION_FEES,
    none: 'No data found!',
    shown: 'Clear',
    as: 'prescriber',
  },
  { route: 'BookingOverlapToggle', path: API_URL.GET_PROFILE, none: 'Update', shown: 'Update' },
  {
    route: 'RequestPrescription',
    params: { screen: 'NonPrescriberDashboard' },
    path: API_URL.PRODUCT_LIST,
    none: 'No product available!',
    shown: 'Hyaluronidase 1500IU',
  },
] as const)
  test(`what ${route} could not load shows as that, and loads at the next try`, async ({ app, backend }) => {
    await app.start({ as });
    backend.dropOnce(path);
    await app.open(route, params);
    await app.answer(PROBLEM, 'OK');
    await expect(app.text(FAILED)).toBeVisible();
    await expect(app.text(none)).toHaveCount(0);
    await app.button('TRY AGAIN').click();
    await expect(app.text(FAILED)).toHaveCount(0);
    await expect(app.text(shown).first()).toBeVisible();
  });

test('the shop loads again on return, where its first load has failed', async ({ app, backend }) => {
  await app.start();
  for (const [route, path] of [
    ['Product', API_URL.SHOP_HOME],
    ['ProductListing', API_URL.SHOP_PRODUCTS_LIST],
  ] as const) {
    backend.dropOnce(path);
    await app.open(route);
    await app.answer(PROBLEM, 'OK');
    await expect(app.text(FAILED)).toBeVisible();
    await app.open('Notifications');
    await app.pressBackKey();
    await expect(app.text(FAILED)).toHaveCount(0);
    await expect.poll(() => backend.bodiesSentTo(path)).toHaveLength(2);
  }
});

test('a search that was typed just before another screen opened waits for the return', async ({
  app,
  backend,
  page,
}) => {
  const searches = () => backend.bodiesSentTo(API_URL.PRESCRIBER_PHARMACIES_LIST);
  await app.start();
  await app.open('PrescriberPharmacies');
  await app.field('Search Pharmacies').fill('north');
  await app.open('Notifications');
  const before = searches().length;
  await page.clock.fastForward(3000);
  await app.idle();
  expect(searches()).toHaveLength(before);

  await app.pressBackKey();
  await app.idle();
  await page.clock.fastForward(1000);
  await expect.poll(() => searches().at(-1)).toMatchObject({ search: 'north' });
});

test('a client search never says that there is none when the clients have not come', async ({ app, backend }) => {
  await app.start();
  clientsOf(app.account).clients[0]!.cl_dt_name = 'Zoë O’Neill';
  await app.open('AddDeposit');
  backend.dropOnce(API_URL.GET_CLIENT_LIST);
  await app.button(/^Search Client/).click();
  await app.answer(PROBLEM, 'OK');
  await app.field('Search').fill('zoe oneill ');
  await expect(app.text('No client found!')).toHaveCount(0);
  await app.button('TRY AGAIN').click();
  await app.radio('Zoë O’Neill').click();
});

test('a choice whose load has failed loads when it is tapped', async ({ app, backend }) => {
  await app.start();
  backend.dropOnce(API_URL.CLINICS_LIST);
  await app.open('AddDeposit');
  await app.answer(PROBLEM, 'OK');
  await app.choose('Select Clinic', 'Harley Street');
});

test('a form that was covered comes back as it was left, also without a connection', async ({ app, context }) => {
  await app.start();
  for (const [route, params, field] of [
    ['SaveClinic', { elementId: 1 }, 'City'],
    ['SaveTreatment', { elementId: 1, name: 'Peel', clinicId: 1 }, 'Treatment Name'],
    ['Addresses', {}, 'Street name'],
    ['CustomizeConsentForm', {}, 'Number of Before Treatment Photos'],
    ['PrescriberContact', { elementId: 2 }, 'Full Name'],
  ] as const) {
    await app.open(route, params);
    await app.field(field).first().fill('7');
    await app.open('ComingSoon');
    await context.setOffline(true);
    await app.pressBackKey();
    await app.idle();
    await context.setOffline(false);
    await expect(app.field(field).first(), route).toHaveValue('7');
  }
});

test('a list keeps its place while another screen covers it', async ({ app }) => {
  await app.start({ stored: { VIEWED_TOURS: '["ConsentForms"]' } });
  await app.open('Dashboard');
  await app.scrollTo('Tom Robinson');
  await app.open('ComingSoon');
  await app.pressBackKey();
  await expect(app.text('Tom Robinson')).toBeInViewport();
});

test('a load that another screen interrupts comes back with its own', async ({ app, backend }) => {
  await app.start({ stored: { VIEWED_TOURS: '["ConsentForms"]' } });
  await app.open('AddConsentFormFull');
  await app.button('Select Form').click();
  await app.checkbox('Lip Augmentation').click();
  backend.slowOnce(API_URL.GET_CONSENT_FORMS);
  await app.sheetButton('Done').click();
  await expect.poll(() => backend.heldBack).toBe(1);
  await tapNotification(app, { custom_type: 'deposit-paid' });
  await app.expectRoute('Deposit');
  await app.idle();
  await app.pressBackKey();
  await expect(app.group('Do you have any allergies?')).toBeVisible();
  await expect(app.text('- Lip Augmentation')).toBeVisible();
});

test('a list that a save has refreshed keeps its place at later visits', async ({ app, backend }) => {
  await app.start();
  await app.open('Clinics');
  await app.button(/^Harley Street/).click();
  await expect(app.field('Clinic Name')).toHaveValue('Harley Street');
  await app.button('SAVE').click();
  await app.answer('card machine', 'No');
  await app.idle();
  const { length } = backend.bodiesSentTo(API_URL.CLINICS_LIST);
  await app.open('ComingSoon');
  await app.pressBackKey();
  await app.expectRoute('Clinics');
  await app.idle();
  expect(backend.bodiesSentTo(API_URL.CLINICS_LIST)).toHaveLength(length);
});

test('a search that failed does not show the old rows as its result', async ({ app, backend }) => {
  await app.start();
  await app.open('ConsentFormList');
  await expect(app.button('Anti-Wrinkle Injections')).toBeVisible();
  backend.refuseOnce(API_URL.GET_CONSENT_FORM_LIST, 'Try later.');
  await app.field('Search Consent Form').fill('peel');
  await app.readBanner('Try later.');
  await expect(app.button('Anti-Wrinkle Injections')).toHaveCount(0);
  await app.button('TRY AGAIN').click();
  await expect(app.text(FAILED)).toHaveCount(0);
});
