import { API_URL } from '@/constants/endpoints';
import { search } from '../prescribers/steps';
import { expect, test } from '../support/test';
import { card, cards, closeSheet, detail, held, tap } from './listSteps';

test('a request is read and rejected; a refused rejection keeps the row and the note', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ as: 'prescriber' });
  await app.open('ProductPrescriptionRequests');
  await card(app, 'Olivia Bennett').getByText('Relaxa Toxin 100U, Hyaluronidase 1500IU').click();
  await expect(detail(app, 'Practitioner Name')).toContainText('Amelia Hart');
  await expect(detail(app, 'Medical Form PDF')).toContainText('VIEW');
  await expect(page.getByRole('row')).toHaveText(['ProductQuantity', 'Relaxa Toxin 100U1', 'Hyaluronidase 1500IU2']);
  await app.button('Reject').click();
  await app.answer('Are you sure you want reject this prescription request?', 'YES');

  await app.button('Update').click();
  await expect(app.text('Please enter your reason for rejection!')).toBeVisible();
  await app.field('Enter reason').fill('Too soon');
  backend.refuseOnce(API_URL.PRODUCT_PRESCRIPTION_REJECT, 'Not now.');
  await app.button('Update').click();
  await app.readBanner('Not now.');
  await app.pressBackKey();
  await cards(app).filter({ hasText: 'Abigail Stone' }).getByRole('button', { name: 'delete' }).click();
  await app.answer('Are you sure', 'YES');
  await expect(app.sheet('Add reason')).toContainText('Abigail Stone');
  await expect(app.field('Enter reason')).toHaveValue('');
  await app.pressBackKey();
  await tap(app, 'Olivia Bennett', 'delete');
  await app.answer('Are you sure', 'YES');
  await expect(app.field('Enter reason')).toHaveValue('Too soon');
  await app.button('Update').click();
  await app.readBanner('rejected successfully');
  await expect(cards(app)).toHaveText([/Abigail Stone/]);
  expect(held(app, 101)).toMatchObject({ status: 'rejected', rejectionNote: 'Too soon' });

  await page.getByRole('tab', { name: 'Rejected' }).click();
  // The last one waits for its client's form, and offers nothing.
  await expect(cards(app)).toHaveText([/Olivia Bennett.*Create$/, /Ava Clarke.*Create$/, /Ava Fraser.*\d$/]);
  await search(app, 'Search', 'nobody');
  await expect(app.text('No product prescription requests found!')).toBeVisible();
});

test('the chat gets the user id, and the form the record id', async ({ app }) => {
  Object.assign(held(app, 101).client, { latitude: '53.8', longitude: '-1.5' });
  await app.start({ as: 'prescriber' });
  await app.open('ProductPrescriptionRequests');
  await tap(app, 'Olivia Bennett', 'Chat');
  await expect
    .poll(app.route)
    .toMatchObject({ name: 'PrescriberChatSingle', params: { elementId: 1, name: 'Amelia Hart' } });
  await app.open('ProductPrescriptionRequests');
  await tap(app, 'Olivia Bennett', 'Create');
  await expect.poll(app.route).toMatchObject({
    name: 'CreatePrescriptionRequest',
    params: { productPrescriptionId: 101, behalfUserId: 7001, pharmacyId: 1, latitude: '53.8', longitude: '-1.5' },
  });
});

test('a return to the app shows what was sent and withdrawn meanwhile, but not under an open sheet', async ({
  app,
  backend,
  context,
}) => {
  const path = API_URL.PRODUCT_PRESCRIPTION_REQUESTS_LIST;
  const [olivia, harry] = [held(app, 101), held(app, 116)];
  await app.start({ as: 'prescriber' });
  await expect(app.button('PRESCRIPTION SERVICES, 7 waiting')).toBeVisible();
  harry.isArchived = false;
  await app.leaveAndReturn();
  await app.button('PRESCRIPTION SERVICES, 8 waiting').click();
  await expect(app.button('Prescription Requests, 3 waiting')).toBeVisible();
  await app.idle();
  harry.isArchived = true;
  await app.leaveAndReturn();
  await app.button('Prescription Requests, 2 waiting').click();

  await card(app, 'Olivia Bennett').getByText('Amelia Hart').click();
  await expect(app.sheet()).toBeVisible();
  await app.idle();
  olivia.isArchived = true;
  await app.leaveAndReturn();
  await app.idle();
  expect(backend.bodiesSentTo(path)).toHaveLength(1);
  const release = backend.slowOnce(path);
  await closeSheet(app);
  await expect.poll(() => backend.heldBack).toBe(1);
  await expect(app.page.getByRole('status')).toHaveCount(0);
  await expect(cards(app)).toHaveText([/Olivia Bennett/, /Abigail Stone/]);
  release();
  await expect(cards(app)).toHaveText([/Abigail Stone/]);

  // The connection is back a moment after the user.
  harry.isArchived = false;
  await context.setOffline(true);
  await app.leaveAndReturn();
  await app.idle();
  await expect(app.banner).toHaveCount(0);
  await context.setOffline(false);
  await expect(card(app, 'Harry Fraser')).toBeVisible();
});
