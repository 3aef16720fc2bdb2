/*
 * Checks the consent form settings: loading them, switching fields, saving, and recovering from a
 * failed load. The tests compare the screen with customisationOf(app.account), the backend's
 * stored settings, and one test changes that object while the screen is open to play a second
 * device.
 */
import { API_URL } from '@/constants/endpoints';
import { customisationOf } from '../../backend/practice/customisation';
import { expect, test } from '../support/test';

test('the chosen fields are saved, and shown again', async ({ app }) => {
  await app.start();
  await app.open('CustomizeConsentForm');
  const before = app.field('Number of Before Treatment Photos');
  await expect(before).toHaveValue('3');
  await expect(app.toggle('Before Photos')).toHaveCount(0);

  for (const name of ['Clinic', 'Discount', 'After Treatment Photos']) await app.toggle(name).click();
  // Switching the photos off locks their number field.
  await expect(app.field('Number of After Treatment Photos')).not.toBeEditable();
  await before.fill('');
  await app.button('SAVE').click();
  await app.readBanner('The number of photos must be between 0 and 10.');
  await before.fill('5');
  await app.button('SAVE').click();
  await app.readBanner('Consent form settings saved successfully.');

  // Collects the names of settings with a falsy value. flatMap drops the empty arrays and keeps a
  // plain string whole.
  const off = Object.entries(customisationOf(app.account)).flatMap(([name, value]) => (value ? [] : name));
  // Three switches were tapped, yet seven names are off, and deposit_amount is not among them.
  expect(off.join(' ')).toBe('clinic treatments total_amount discount due_amount after_image_file after_image_file_no');

  await app.button('Back').click();
  await app.open('CustomizeConsentForm');
  await expect(before).toHaveValue('5');
  await expect(app.toggle('Treatments')).not.toBeChecked();
  await expect(app.toggle('Deposit')).toBeChecked();
});

test('a save keeps what another device has switched meanwhile', async ({ app }) => {
  await app.start();
  await app.open('CustomizeConsentForm');
  await expect(app.toggle('Deposit')).toBeChecked();
  // The screen still shows this as on, so sending back its whole state would undo the change.
  customisationOf(app.account).deposit_amount = false;
  await app.toggle('Discount').click();
  await app.button('SAVE').click();
  await app.readBanner('Consent form settings saved successfully.');
  expect(customisationOf(app.account)).toMatchObject({ deposit_amount: false, discount: false });
  await expect(app.toggle('Deposit')).not.toBeChecked();
});

test('a failed load can be tried again', async ({ app, backend }) => {
  await app.start();
  await app.open('CustomizeConsentForm');
  await expect(app.toggle('Clinic')).toBeChecked();
  await app.button('Back').click();

  backend.refuseOnce(API_URL.CUSTOMIZE_CONSENT_FORM_GET, 'Try later.');
  await app.open('CustomizeConsentForm');
  await app.readBanner('Try later.');
  // Settings seen on the earlier visit must not stand in for the ones that failed to load.
  await expect(app.toggle('Clinic')).toHaveCount(0);
  await app.button('TRY AGAIN').click();
  await expect(app.toggle('Clinic')).toBeChecked();
});
