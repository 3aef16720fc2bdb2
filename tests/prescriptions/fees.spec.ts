import { API_URL } from '@/constants/endpoints';
import { expect, test } from '../support/test';
import { card, cards, closeSheet, detail, held, tap } from './listSteps';

test('the fees of a year show by month, and an export leaves them', async ({ app, backend }) => {
  for (const id of [103, 113, 114]) held(app, id).date = '2023-02-10';
  await app.start({ as: 'prescriber' });
  await app.open('PrescriptionFees');
  await app.choose('Select Year', '2023');
  await app.button('Export').click();
  await app.answer('Are you sure you want export prescription fees?', 'YES');
  await app.readBanner('The export has been sent');
  await expect(cards(app)).toHaveText([/February 2023.*£ 45\.00/s]);
  await app.text('February 2023').click();
  await expect(detail(app, 'Prescription Unclaimed')).toContainText('1');
  await expect(detail(app, 'Prescription Claimed')).toContainText('2');
  await expect(detail(app, 'Prescription Rejected')).toContainText('0');
  await closeSheet(app);

  await app.choose('Select Year', '2022');
  await expect(app.text('No data found!')).toBeVisible();
  await app.button('Clear').click();
  await expect
    .poll(() => backend.bodiesSentTo(API_URL.PRESCRIPTION_FEES))
    .toEqual([{}, { year: 2023 }, { action: 'export', year: 2023 }, { year: 2022 }, {}]);
});

test('a paid fee is refunded, and keeps its button when that is refused', async ({ app, backend }) => {
  await app.start({ as: 'prescriber' });
  await app.open('PaidPrescriptionFees');
  await expect(card(app, 'RX#105')).toContainText('£25.00');
  backend.refuseOnce(API_URL.REFUND_PRESCRIPTION_FEES, 'Your balance is too low.');
  for (const outcome of ['Your balance is too low.', 'Fee refunded']) {
    await tap(app, 'RX#105', 'Refund');
    backend.slowOnce(API_URL.PAID_PRESCRIPTION_FEES_LIST);
    await app.answer('Are you sure you want to refund this fee?', 'YES');
    await app.readBanner(outcome);
  }
  // The list has not come again yet.
  await expect(card(app, 'RX#105')).toContainText('REFUNDED');
  expect([104, 105].map((id) => !!held(app, id).isFeeRefunded)).toEqual([false, true]);
});
