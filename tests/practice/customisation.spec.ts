import { API_URL } from '@/constants/endpoints';
import { customisationOf } from '../../backend/practice/customisation';
import type { App } from '../support/App';
import { expect, test } from '../support/test';

const setting = ({ page }: App, name: string) => page.getByRole('switch', { name, exact: true });

test('the chosen fields are saved, and shown again', async ({ app }) => {
  await app.start();
  await app.open('CustomizeConsentForm');
  const before = app.field('Number of Before Treatment Photos');
  await expect(before).toHaveValue('3');
  await expect(setting(app, 'Before Photos')).toHaveCount(0);

  for (const name of ['Clinic', 'Discount', 'After Treatment Photos']) await setting(app, name).click();
  await expect(app.field('Number of After Treatment Photos')).not.toBeEditable();
  await before.fill('');
  await app.button('SAVE').click();
  await app.readBanner('The number of photos must be between 0 and 10.');
  await before.fill('5');
  await app.button('SAVE').click();
  await app.readBanner('Consent form settings saved successfully.');

  const off = Object.entries(customisationOf(app.account)).flatMap(([name, value]) => (value ? [] : name));
  expect(off.join(' ')).toBe('clinic treatments total_amount discount due_amount after_image_file after_image_file_no');

  await app.button('Back').click();
  await app.open('CustomizeConsentForm');
  await expect(before).toHaveValue('5');
  await expect(setting(app, 'Treatments')).not.toBeChecked();
  await expect(setting(app, 'Deposit')).toBeChecked();
});

test('after a failed load nothing can be switched or saved', async ({ app, backend }) => {
  await app.start();
  await app.open('CustomizeConsentForm');
  await expect(setting(app, 'Clinic')).toBeChecked();
  await app.button('Back').click();

  backend.refuseOnce(API_URL.CUSTOMIZE_CONSENT_FORM_GET, 'Try later.');
  await app.open('CustomizeConsentForm');
  await app.readBanner('Try later.');
  await expect(setting(app, 'Clinic')).toBeDisabled();
  await expect(app.button('SAVE')).toHaveCount(0);
});
