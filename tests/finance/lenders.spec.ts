/*
 * Takes a practitioner through a lender's page: sending a client the finance link, writing to the
 * lender, and registering while the lender's details are still loading. The first test fills the
 * link form field by field and ends with the message that reached the backend. The second holds a
 * reply back to settle the order of events, and lets it go only once the registration is open.
 */
import { API_URL } from '@/constants/endpoints';
import { expect, test } from '../support/test';

test('an approved practitioner sends a client to the lender, and writes to it', async ({ app, backend, page }) => {
  await app.start();
  await app.open('FinanceLender');
  await app.button('Evenpay').click();
  await app.button('OK').click();
  await expect(app.heading('Evenpay')).toBeVisible();
  await app.button('Send to Client').click();
  await app.button('Send').click();
  await expect(app.text('Please select client')).toBeVisible();

  await page.getByRole('checkbox', { name: 'Existing Client' }).click();
  // The client and the clinic are picked alike: open the field, choose the radio, close with Done.
  // The treatments come later because their list has to be fetched.
  for (const [field, name] of [
    ['Search Client', 'Olivia Bennett'],
    ['Select Clinic', 'Harley Street'],
  ]) {
    await app.button(new RegExp(`^${field}`)).click();
    await page.getByRole('radio', { name }).first().click();
    await app.button('Done').click();
  }
  // Waits until the list has been asked for, and then until the app is idle. Idle alone could
  // return before the request has even started.
  await expect.poll(() => backend.bodiesSentTo(API_URL.LIST_TREATMENTS)).not.toEqual([]);
  await app.idle();
  await app.button(/^Select Treatments/).click();
  await app.sheet('Select Treatments').getByRole('checkbox').last().click();
  await app.button('Done').click();
  await expect(app.field('Treatment Price')).toHaveValue(/\.\d\d$/);
  // Somebody new is typed over the picked client, but the lender takes only clients of the directory.
  await app.fill({ 'Enter Name': 'Nora Quinn', 'Enter Email': 'nora@example.com' });
  await app.button('Send').click();
  // No lets go of Olivia, and Nora's typed name does not replace her. Send stays blocked until a
  // client of the directory is picked again.
  await app.answer('The name or date of birth is not that of Olivia Bennett.', 'No');
  await expect(app.text('Please select client')).toBeVisible();
  await app.button(/^Search Client/).click();
  await page.getByRole('radio', { name: 'Olivia Bennett' }).first().click();
  await app.button('Done').click();
  await app.button('Send').click();
  await app.readBanner('Finance link sent successfully.');
  await expect(app.sheet()).toHaveCount(0);

  await app.button('Contact').click();
  await app.field('Your Message').fill('What are your fees?');
  await app.button('Submit').click();
  await expect.poll(app.route).toMatchObject({ name: 'FinanceLenderDetail' });
  expect(backend.bodiesSentTo(API_URL.FINANCE_LENDER_CONTACT)).toMatchObject([{ financeLender: 1, name: 'Amelia' }]);
});

test('the registration stays open when it cancels the lender request, which runs again on return', async ({
  app,
  backend,
}) => {
  await app.start({ as: 'paylater0' });
  await app.open('FinanceLender');
  // The reply is held until release is called, so Register is pressed while the details are still
  // on their way.
  const release = backend.slowOnce(API_URL.FINANCE_LENDER_DETAILS);
  await app.button('Payl8r').click();
  await app.button('Register').click();
  await expect(app.heading('Payl8r Details')).toBeVisible();
  // Let go only after the registration shows: a late end of the first request must not close the
  // page.
  release();
  await app.idle();
  await app.button('Back').click();

  // This text belongs to the lender's details. Their first request was cut off, so it can appear
  // only if returning asks for them again.
  await expect(app.text(/^Let your clients spread/)).toBeVisible();
  await app.button('Send to Client').click();
  await app.answer('currently pending approval', 'OK');
  await expect(app.sheet()).toHaveCount(0);
});
