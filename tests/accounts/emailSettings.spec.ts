/*
 * Drives the e-mail settings screen and compares its switches with the `enabled` list that the
 * test backend keeps for the account. A test sets that list before it opens the screen, clicks
 * switches and saves, then reads the same list again, so it serves as both the starting state and
 * the result. The other cases cover which switches a set of roles gets and what happens when the
 * settings cannot be loaded.
 */
import { API_URL } from '@/constants/endpoints';
import { emailSettingsOf } from '../../backend/accounts/emailSettings';
import type { App } from '../support/App';
import { expect, test } from '../support/test';

const email = (app: App, name: string) => app.page.getByRole('switch', { name });

test('e-mails are switched and saved; locked and unseen ones stay as they were', async ({ app, backend }) => {
  await app.start();
  emailSettingsOf(app.account).enabled = ['booking_created', 'prescription_requested'];
  await app.open('ProfileSetting');
  await app.button('Email Settings').click();
  await expect(email(app, 'Account and security notices')).toBeChecked();
  await expect(email(app, 'Account and security notices')).toBeDisabled();
  await email(app, 'New bookings').click();
  await email(app, 'News and offers').click();

  // Visiting another screen and returning must not lose the two unsaved clicks, since nothing is
  // clicked again before the save.
  await app.open('FAQ');
  await app.button('Back').click();
  backend.refuseOnce(API_URL.SAVE_EMAIL_SETTINGS, 'Please try again.');
  await app.button('Save').click();
  await app.readBanner('Please try again.');
  await app.button('Save').click();
  await app.readBanner('Email settings updated successfully.');
  // From the two starting entries, the first click removes booking_created and the second adds
  // newsletter. prescription_requested was never clicked and must survive.
  expect(emailSettingsOf(app.account).enabled).toEqual(['newsletter', 'prescription_requested']);
});

test('a saved switch brings back none that another device has changed', async ({ app }) => {
  await app.start();
  const stored = emailSettingsOf(app.account);
  stored.enabled = ['booking_created', 'deposit_paid'];
  await app.open('EmailSettings');
  await expect(email(app, 'Paid deposits')).toBeChecked();
  // The screen still shows the older list here. Applying only the clicked switch to the new list
  // leaves newsletter, whereas sending the whole screen would bring back deposit_paid.
  stored.enabled = ['booking_created', 'newsletter'];
  await email(app, 'New bookings').click();
  await app.button('Save').click();
  await app.readBanner('Email settings updated successfully.');
  expect(stored.enabled).toEqual(['newsletter']);
  await expect(email(app, 'Paid deposits')).not.toBeChecked();
});

for (const [roles, emails] of [
  [
    [0, 4],
    ['Answered prescriptions', 'Accepted connections'],
  ],
  [
    [0, 4, 3],
    ['New prescription requests', 'New connection requests'],
  ],
  [[0, 6], []],
] as [number[], string[]][]) {
  test(`the e-mails of the roles ${roles}`, async ({ app, backend, page }) => {
    backend.account('practitioner').user.user_roles = roles;
    await app.start();
    await app.open('EmailSettings');
    // Waiting for the heading matters for the row without e-mails: an empty list of switches would
    // also match a screen that has not loaded yet.
    await expect(app.heading('General Emails')).toBeVisible();
    await expect(page.getByRole('group', { name: 'Prescriber Emails' }).getByRole('switch')).toHaveText(emails);
  });
}

test('settings that could not be loaded are not saved over', async ({ app, page }) => {
  await app.start();
  await page.context().setOffline(true);
  await app.open('EmailSettings');
  await app.readBanner('Internet is not available.');
  // Checked after the banner, when the load has already failed, so the missing button is not just
  // a screen that is still loading.
  await expect(app.button('Save')).toHaveCount(0);
  await page.context().setOffline(false);
  await app.button('TRY AGAIN').click();
  await expect(email(app, 'New bookings')).toBeVisible();
  await expect(app.button('Save')).toBeVisible();
});
