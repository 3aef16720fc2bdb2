// From an empty practice to a signed consent form.
import { choose as chooseInBooking } from '../calendar/steps';
import { typeDate } from '../clients/steps';
import { signAs } from '../consentForms/steps';
import { ring } from '../home/steps';
import type { App } from '../support/App';
import { drawStroke, pickPicture } from '../support/media';
import { payByLink } from '../support/payment';
import { expect } from '../support/test';
import { CLIENT, CLINIC, goHome, press, refresh, TEMPLATE, TREATMENT } from './steps';

const DAY = '17 March 2027';
export const MORNING = '2027-03-17T08:00';

export async function setUpPractice(app: App) {
  await press(app, 'Settings');
  const [stripe] = await Promise.all([app.page.context().waitForEvent('page'), press(app, 'Stripe Set Up')]);
  await stripe.getByText('Your Stripe account is connected').waitFor();
  await stripe.close();
  await expect.poll(() => app.stored('USER')).toContain('"linked_stripe_account":true');

  await press(app, 'My Clinics', 'Add clinic');
  await app.fill({ 'Clinic Name': CLINIC, 'Clinic Contact Number': '7700900321', Email: 'quayside@example.com' });
  await press(app, 'SAVE');
  await app.answer('apply for card machine', 'No');
  await app.readBanner('Clinic saved');

  await press(app, 'Back', 'Consent Form Templates', 'Add consent form');
  await app.idle();
  await app.choose('Select Category', 'Skin');
  await press(app, 'Add Question');
  await app.fill({
    'Consent Form Name': TEMPLATE,
    'Disclaimer Text': 'I know the risks.',
    'Type your question here': 'Any allergies?',
  });
  await press(app, 'Save');
  await app.readBanner('Consent form saved');

  await press(app, 'Back', 'My Treatments', 'Add treatment');
  await expect(app.text(`- ${CLINIC}`)).toBeVisible();
  await app.fill({
    'Treatment Name': TREATMENT,
    'Treatment Description': 'Lifts the brow.',
    'Treatment Price': '180',
  });
  await app.choose('Select Treatment Time', '45 minutes');
  await app.choose('Select Consent Form', TEMPLATE);
  await press(app, 'SAVE TREATMENT');
  await app.readBanner('Treatment saved');
  await goHome(app);
}

export async function addClientWithMedicalForm(app: App) {
  await press(app, 'CONSENT FORMS', 'Menu', 'Create New Client');
  await app.choose('Select Name Prefix', 'Ms');
  await app.fill({
    'First name': 'Wilhelmina',
    'Last name': 'Quarrie',
    'Enter House name or number': '7',
    'Enter Street Name': 'Rope Walk',
    'Enter City': 'Bristol',
    'Enter Full Postcode': 'BS1 6ZJ',
    'Enter Email': 'wilhelmina@example.com',
    'Enter Mobile': '07700900555',
  });
  await typeDate(app, 'Select Date of Birth', '03-04-1985');
  await press(app, /^Select Profile Picture/);
  await pickPicture(app);
  await expect(app.button(/^Select Profile Picture/).locator('img[src^="blob:"], img[src^="data:"]')).toHaveCount(1);
  await press(app, 'SAVE');
  await app.readBanner('Client saved');

  await expect(app.text('Cold sores')).toBeVisible();
  for (const no of await app.page.getByRole('checkbox', { name: 'No', exact: true }).all()) await no.click();
  await signAs(app, 'Patient');
  await signAs(app, 'Practitioner');
  await press(app, 'SAVE');
  await app.readBanner('Medical form saved');
  await expect(app.button(CLIENT)).toBeVisible();
  await goHome(app);
}

export async function bookWithDeposit(app: App) {
  await press(app, `${DAY}, Off`);
  await expect(app.heading('March 2027')).toBeVisible();
  await press(app, new RegExp(`^${DAY}`), 'Add', 'Booking');
  await expect(app.button(`Select Clinic, ${CLINIC}`)).toBeVisible();
  await chooseInBooking(app, 'Select Treatments', TREATMENT);
  await app.page.getByRole('checkbox', { name: 'Existing Client' }).click();
  await chooseInBooking(app, 'Search Client', CLIENT);
  await chooseInBooking(app, 'Select Form', TEMPLATE);
  await app.page.getByRole('switch', { name: 'Collect Deposit' }).click();
  await app.fill({ 'Deposit Amount': '40' });
  await expect(app.field('Left to Pay')).toHaveValue('140.00');
  await drawStroke(app);
  await press(app, 'Confirm Booking');
  await app.readBanner('Record saved');
  await goHome(app);
  await expect(app.button(`${DAY}, ${CLIENT}`)).toBeVisible();

  await press(app, 'CONSENT FORMS', 'DEPOSITS');
  await expect(app.button(`${CLIENT} Deposit : £40.00 Consent Form Pending`)).toBeVisible();
  expect(await payByLink(app)).toBe('£40.00');
  await refresh(app);
  await expect(app.button(`${CLIENT} Deposit : £40.00 Consent Form Paid`)).toBeVisible();
  await expect(app.button('Paid Deposit £40.00')).toBeVisible();
  await goHome(app);
}

export async function haveConsentSigned(app: App) {
  const atHome = await app.page.context().newPage();
  await atHome.goto(`${app.backend.url}mail`);
  await atHome.getByRole('link', { name: '/consent-forms/' }).click();
  await atHome.getByRole('group', { name: 'Any allergies?' }).getByLabel('No').check();
  await atHome.getByRole('button', { name: 'Sign and submit' }).click();
  await atHome.getByText('Thank you').waitFor();
  await atHome.close();

  await press(app, 'CONSENT FORMS', CLIENT, 'Consent Forms', `More for ${TEMPLATE}`);
  const [pdf] = await Promise.all([app.page.waitForResponse(/\/pdf$/), press(app, 'Download')]);
  expect(await (await fetch(pdf.url())).text()).toContain(`Client: ${CLIENT}`);
  await expect(app.page.getByRole('img', { name: 'Page 1' })).toBeVisible({ timeout: 30_000 });
  await goHome(app);

  await expect(ring(app, 'Consent Forms')).toHaveText('0 / 40');
  await refresh(app);
  await expect(ring(app, 'Consent Forms')).toHaveText('1 / 40');
  await expect(ring(app, 'Treatment Sales')).toHaveText('£180 / £10,000');
  await expect(app.group('Daily: £180, up')).toBeVisible();
}
