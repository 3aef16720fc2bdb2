import { API_URL } from '@/constants/endpoints';
import { search } from '../prescribers/steps';
import { expect, test } from '../support/test';
import { card, cards, detail, held, tap } from './listSteps';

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
