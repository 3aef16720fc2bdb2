import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';
import { expect, test } from '../support/test';

const SENT = 'Your enquiry has been sent.';
const tick = (app: App, name: string) => app.page.getByRole('checkbox', { name }).first().click();

test('an insurer on the second page is asked for a quote', async ({ app, backend }) => {
  await app.start();
  await app.button('SERVICES').click();
  await app.button('INSURANCE').click();
  await app.scrollTo('Larkfield Insurance');
  await app.button('Larkfield Insurance').click();
  await app.button('CONTACT').click();
  await app.button('SUBMIT').click();
  await app.readBanner('Please enter title.');

  await app.field('Title').fill('Dr');
  await app.field('Full Name').fill('Jo Hart');
  await app.field('Profession').fill('Nurse');
  await app.field('Email address').fill('jo@example.com');
  for (const name of ['Yes', 'No', 'Cyber', 'Medical', 'Cyber', 'Friday', 'Monday']) await tick(app, name);
  await app.choose('What time shall we call you', 'Evening');
  backend.refuseOnce(API_URL.INSURANCE_CONTACT, 'Try again later');
  await app.button('SUBMIT').click();
  await app.readBanner('Try again later');
  await app.button('SUBMIT').click();
  await app.readBanner(SENT);

  await app.expectRoute('InsuranceDetail');
  expect(backend.bodiesSentTo(API_URL.INSURANCE_CONTACT).at(-1)).toEqual({
    title: 'Dr',
    name: 'Jo Hart',
    email: 'jo@example.com',
    phone: '',
    profession: 'Nurse',
    insurance: 12,
    operate_clinic: 0,
    completed_training: -1,
    interested_policies: ['Medical Malpractice Insurance'],
    callback_days: ['Friday', 'Monday'],
    callback_time: 'Evening',
    phone_no_country: '44',
    user_country_code: 'gb',
  });
});

test('a refused insurer leads back to a reloaded list, and one with a page of its own opens that', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await app.open('Insurance');
  backend.refuseOnce(API_URL.INSURANCE_DETAILS, 'Provider not found.');
  await app.button('Albion Insurance').click();
  await app.readBanner('Provider not found.');
  await expect
    .poll(() => backend.bodiesSentTo(API_URL.INSURANCE_LIST).filter((body) => JSON.stringify(body) === '{"page":1}'))
    .toHaveLength(2);

  await app.button('Brightwell Insurance').click();
  await expect(app.text(/^Brightwell covers/)).toBeVisible();
  const opened = page.context().waitForEvent('request', (request) => request.url().endsWith('terms-and-conditions'));
  await app.button('CONTACT').click();
  await opened;
  await app.expectRoute('InsuranceDetail');
});

test('where insurance and training are not offered, nothing is asked', async ({ app, backend }) => {
  const options = backend.account('practitioner').user.user_country_options!;
  Object.assign(options, { insurance_status: 'inactive', training_status: 'inactive' });
  await app.start();
  for (const route of ['Insurance', 'TrainingCategory', 'Training'] as const) {
    await app.open(route, { categoryId: 1 });
    await expect(app.text('Coming soon...')).toBeVisible();
    await expect(app.button(/^Enquiries/)).toHaveCount(0);
  }
  expect(backend.requests.filter(({ path }) => /^(insurances|trainings)/.test(path))).toEqual([]);
});

test('a collector and the marketing partner are written to', async ({ app, backend }) => {
  await app.start();
  await app.open('Service');
  await app.button('SHARP BOX COLLECTION').click();
  await app.button('Kingsmead Waste').click();
  await expect(app.heading('Kingsmead Waste')).toBeVisible();
  await app.button('Contact').click();
  await app.field('Postcode').fill('M1 2AB');
  await app.field('Message').fill('Two boxes a month');
  await app.button('Send').click();
  await app.readBanner(SENT);
  expect(backend.bodiesSentTo(API_URL.SHARP_SERVICE_CONTACT)).toMatchObject([
    { name: 'Amelia', postcode: 'M1 2AB', sc_id: 2 },
  ]);

  await app.open('Service');
  await app.button('SOCIAL MEDIA MARKETING').click();
  await app.button('BOOK A FREE CALL').click();
  await app.field('Full Name').fill("Zoë O'Neil-Иванова2!");
  await app.field('Phone No').fill('07700 900x123');
  await app.field('Social media handle').fill('@zoe');
  await app.field('Additional information').fill('A new site');
  await app.button('Submit').click();
  await app.expectRoute('SocialMediaMarketing');
  expect(backend.bodiesSentTo(API_URL.SOCIAL_MEDIA_CONTACT)).toMatchObject([
    { full_name: "Zoë O'Neil-Иванова", phone: '07700900123' },
  ]);
});

test('a CPD call is booked for another package, and a detail that is refused closes at the return to it', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await app.open('Service');
  await app.button('CPD Service').click();
  const release = backend.slowOnce(API_URL.CPD_SERVICE_DETAILS);
  await app.open('CpdServiceDetail', { elementId: 404 });
  await app.button('Book a Call').click();
  release();
  await app.field('Message').fill('Mornings suit me');
  await app.expectRoute('CpdServiceContact');
  await app.pressBackKey();
  await app.readBanner('Provider not found.');
  await app.expectRoute('CpdService');

  await page.getByRole('listitem', { name: 'Anatomy Refresher' }).getByRole('button', { name: 'MORE INFO' }).click();
  await expect(app.text('PRICE: £ 45')).toBeVisible();
  await app.button('Book a Call').click();
  await app.choose('Select Package, Anatomy Refresher', 'Consent Refresher');
  await app.field('Message').fill('Mornings suit me');
  await app.button('Send').click();
  await app.expectRoute('CpdServiceDetail');
  expect(backend.bodiesSentTo(API_URL.CPD_SERVICE_CONTACT)).toMatchObject([
    { cs_id: 1, selectedPackage: 'Consent Refresher' },
  ]);
});
