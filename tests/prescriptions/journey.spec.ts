import { prescriptionsOf } from '../../backend/prescriptions/records';
import { pickClient } from '../payments/steps';
import { expect, test } from '../support/test';
import { completeAndSign, mark, sendRequest, submitCode } from './formSteps';
import { card, cards, tap } from './listSteps';

const CLIENT = 'Grace Davies';

test('a request is rejected, sent again and prescribed, and both sides follow it', async ({
  app,
  otherApp,
  backend,
}) => {
  const [practitioner, prescriber] = [app, otherApp];
  prescriptionsOf(backend).all.length = 0;

  await practitioner.start();
  await practitioner.open('RequestPrescription', { prescriberUserId: 7002, flag: true });
  await mark(practitioner, 'Select Products', /Numbing Gel/);
  await practitioner.button('Add Product').click();
  await mark(practitioner, 'Select Products', /Relaxa Toxin 100U/);
  await practitioner.page.getByRole('checkbox', { name: 'Existing Client' }).click();
  await pickClient(practitioner, CLIENT);
  await mark(practitioner, 'Select Consent Form', /./);
  await sendRequest(practitioner);
  await practitioner.answer('Thank you', 'Ok');
  await expect(card(practitioner, CLIENT)).toBeVisible();

  await prescriber.start({ as: 'prescriber' });
  await prescriber.open('ProductPrescriptionRequests');
  await tap(prescriber, CLIENT, 'delete');
  await prescriber.answer('Are you sure', 'YES');
  await prescriber.field('Enter reason').fill('One vial is too little');
  await prescriber.button('Update').click();
  await prescriber.readBanner('rejected successfully');

  await practitioner.pullToRefresh();
  await tap(practitioner, CLIENT, 'Edit request');
  await practitioner.button('More Relaxa Toxin 100U').click();
  await sendRequest(practitioner);
  await practitioner.answer('Thank you', 'Ok');

  await prescriber.pullToRefresh();
  await card(prescriber, CLIENT)
    .getByRole('button', { name: /^(Approve|Create)$/ })
    .click();
  await completeAndSign(prescriber);
  await prescriber.button(/^Send to Practitioner/).click();
  await submitCode(prescriber, '1234');
  await prescriber.readBanner('Prescription created successfully.');
  await expect(card(prescriber, CLIENT).getByRole('button', { name: 'Payment reminder' })).toBeVisible();
  await prescriber.button('Back').click();
  await expect(prescriber.heading('Prescription Requests')).toBeVisible();
  await expect(cards(prescriber)).toHaveCount(0);

  await practitioner.pullToRefresh();
  await expect(card(practitioner, CLIENT).getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  expect(prescriptionsOf(backend).all.find((it) => it.isWritten)).toMatchObject({
    client: { client_name: CLIENT },
    vendorIds: [2],
    fee: 2500,
    lines: [
      { productId: 18, quantity: 1 },
      { productId: 13, quantity: 2 },
    ],
  });
});
