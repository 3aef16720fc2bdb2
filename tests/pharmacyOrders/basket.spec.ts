/*
 * Follows prescriptions through the basket, where two payments come in turn: first the
 * prescriber's fee, then the pharmacy's price with its delivery. Most steps find a prescription's
 * card by its id, pay through a sheet and the payment page, and then compare the screen with the
 * records and requests of the back end. The tests change those records directly to set up a case,
 * or to act as another device. Several also leave the screen and return, to see which choices are
 * kept and which start afresh.
 */
import { API_URL } from '@/constants/endpoints';
import { addressBookOf } from '../../backend/checkout/addresses';
import { checkoutOf } from '../../backend/checkout/cards';
import { basketSettingsOf } from '../../backend/pharmacyOrders/basket';
import { payFee, prescriptionsOf } from '../../backend/prescriptions/records';
import { completeAndSign, submitCode } from '../prescriptions/formSteps';
import { card as requestCard, held, tap as tapRequest } from '../prescriptions/listSteps';
import type { App } from '../support/App';
import { payInApp } from '../support/payment';
import { expect, test } from '../support/test';

/**
 * Ids of prescriptions held by the seeded back end. They also appear on the screen, as in
 * "RX#103".
 */
const REQUESTED = 101;
const FEE_UNPAID = 103;
const SHIPPED = 104;
const CHILLED = 105;
const NOT_SHIPPED = 106;
const RECREATED = 107;
const TERMS = 'Agree to the terms';

const card = (app: App, id: number) => app.group(`Prescription ${id}`);
/**
 * Without `exact`, a name would also match inside a longer one and in other capitals, and the
 * click could find more than one button.
 */
const tap = (app: App, id: number, name: string) => card(app, id).getByRole('button', { name, exact: true }).click();
const box = (app: App, id: number) => card(app, id).getByRole('checkbox');
/**
 * Holds fee and pharmacy checkouts alike, in the order in which they were sent, so counts and
 * `at(-1)` cover both kinds.
 */
const checkouts = (app: App) => app.backend.bodiesSentTo(API_URL.PRESCRIPTION_CHECKOUT);

test('the fee is paid first, then the pharmacy with a delivery, and the order shows', async ({ app, backend }) => {
  await app.start();
  await app.open('PrescriptionCart');
  // While its fee is open, a prescription has no box and cannot be taken to the pharmacy's
  // checkout.
  await expect(box(app, FEE_UNPAID)).toHaveCount(0);
  await tap(app, FEE_UNPAID, 'UNPAID');
  await app.answer('Pay Prescriber before pharmacy payment is accepted.', 'Ok');

  await tap(app, FEE_UNPAID, 'QUICK PAY');
  // The first tap comes before the terms are ticked. It gets a message and sends nothing, as the
  // single checkout compared below confirms.
  await app.sheetButton('Checkout').click();
  await expect(app.text('Please tick terms and conditions before making payment!')).toBeVisible();
  await app.checkbox(TERMS).click();
  await app.text('MASTER ending in 4444 expires on 08/2031,').click();
  // Makes the reload of the basket after the payment fail, so the screen is left with a list from
  // before the fee was paid.
  backend.refuseOnce(API_URL.PRESCRIPTION_CART, 'Not now.');
  // Five fast clicks must start one payment. The comparison below would show a second checkout.
  expect(await payInApp(app, () => app.sheetButton('Checkout').click({ clickCount: 5 }))).toBe('£25.00');
  await app.readBanner('Your payment was completed successfully!');
  expect(checkouts(app)).toEqual([
    {
      elementId: 1030,
      type: 'individual',
      'request-from': 'app',
      parentId: 0,
      'selected-shipping-options': [],
      'zing-payment-linked-account-id': 2,
      'initiate-card-registration': 0,
    },
  ]);
  // The back end counts the fee as paid and has moved to step 3, although the basket could not be
  // loaded again. Paying the pharmacy leads to step 4.
  expect(held(app, FEE_UNPAID).step).toBe(3);
  // The old list would offer the fee again.
  await expect(app.button('QUICK PAY')).toHaveCount(0);
  await app.button('TRY AGAIN').click();

  await box(app, FEE_UNPAID).click();
  // The button of the single card gives way once its box is ticked, as the payment then goes
  // through the shared "Checkout".
  await expect(app.button('PAY PHARMACY')).toBeHidden();
  await expect(app.text('Basket Total: £ 43.60')).toBeVisible();
  await app.button('Checkout').click();
  // Next Day costs £8.50, which turns the basket's £43.60 into the £52.10 expected below.
  await app.choose('Shipping Options', 'Next Day');
  await app.button('PAY').click();
  await app.readBanner('Please tick terms');
  await app.checkbox(TERMS).click();
  // A delivery needs an address as well as the ticked terms, so one is picked before "PAY" is
  // tapped again.
  await app.group('DELIVERY ADDRESS').getByRole('button').click();
  await app.checkbox('Home').click();
  await app.button('SAVE').click();
  await app.readBanner('Default address updated');
  await expect(app.group('DELIVERY ADDRESS')).toContainText('Orchard Lane');
  await expect(app.group('Basket Total')).toContainText('£52.10');
  await app.button('PAY').click();
  // Again five clicks for one payment: with the fee's checkout, the count below must come to two.
  expect(await payInApp(app, () => app.sheetButton('CHECKOUT').click({ clickCount: 5 }))).toBe('£52.10');
  await app.readBanner('Your payment was completed successfully!');
  expect(checkouts(app)).toHaveLength(2);
  expect(held(app, FEE_UNPAID).step).toBe(4);

  await app.button(/^PHO-5014.*£52\.10/).click();
  await expect(app.text('RX#103(Meridian Pharmacy)')).toBeVisible();
  await expect(app.text('Lidocaine Cream 30g X 2')).toBeVisible();
  await expect(app.text(/^8 Orchard Lane/)).toBeVisible();
  await expect(app.group('Total Shipping')).toContainText('£8.50');
  await expect(app.group('VAT')).toBeHidden();
});

test('a prescription that has just been signed is paid, and its track moves on', async ({ app, otherApp }) => {
  // The prescriber works in a second app against the same back end, so what is signed there turns
  // up in the practitioner's lists.
  await otherApp.start({ as: 'prescriber' });
  await otherApp.open('CreatePrescriptionRequest', { productPrescriptionId: REQUESTED, behalfUserId: 7001 });
  await completeAndSign(otherApp);
  await otherApp.button(/^Send to Practitioner/).click();
  await submitCode(otherApp, '1234');
  await otherApp.readBanner('Prescription created successfully.');

  // What was signed is looked up in the records instead of being taken as REQUESTED. The lookup
  // has to wait until the banner has confirmed the signing.
  const { id } = prescriptionsOf(app.backend).all.find((it) => it.isWritten && it.consentFormId === 1)!;
  const expectStep = (step: number) =>
    expect(requestCard(app, 'Olivia Bennett').getByRole('img', { name: `Step ${step} of 5` })).toBeVisible();
  await app.start();
  await app.open('PrescriptionRequests');
  // The track stands at 2 after the signing, at 3 once the fee is paid and at 4 once the pharmacy
  // is paid.
  await expectStep(2);
  await tapRequest(app, 'Olivia Bennett', 'Pay');
  await tap(app, id, 'QUICK PAY');
  await app.checkbox(TERMS).click();
  expect(await payInApp(app, () => app.sheetButton('Checkout').click())).toBe('£25.00');
  await app.readBanner('Your payment was completed successfully!');
  await expect(box(app, id)).toBeVisible();
  // The list of requests was open underneath all the time, so step 3 shows that it is refreshed on
  // return.
  await app.pressBackKey();
  await expectStep(3);

  await app.open('PrescriptionCart');
  await box(app, id).click();
  await app.button('Checkout').click();
  await app.checkbox(TERMS).click();
  // 129.00 and twice 18.40, in a chilled box for 12.99.
  await expect(app.group('Basket Total')).toContainText('£178.79');
  await app.button('PAY').click();
  expect(await payInApp(app, () => app.sheetButton('CHECKOUT').click())).toBe('£178.79');
  await app.readBanner('Your payment was completed successfully!');
  await expect(app.button(/^PHO-.*£178\.79/)).toBeVisible();
  // Back leads from the order to the basket, which has dropped the paid prescription and kept the
  // one that was not part of the payment.
  await app.pressBackKey();
  await expect(card(app, SHIPPED)).toBeVisible();
  await expect(card(app, id)).toBeHidden();
  await app.pressBackKey();
  await expectStep(4);
});

test('parts paid together travel cold, and a declined payment can be tried again', async ({ app, backend }) => {
  await app.start();
  await app.open('PrescriptionCart');
  // The boxes are ticked in the order 106, 105, 104, while the request further down lists the
  // items as 1041, 1051, 1061. One delivery, option 3, covers them together.
  for (const id of [NOT_SHIPPED, CHILLED, SHIPPED]) await box(app, id).click();
  await app.button('Checkout').click();
  await expect(app.text(/^Items that must stay cold/)).toBeVisible();
  await app.checkbox(TERMS).click();
  await app.button('PAY').click();
  // Removes a card while the sheet is open. The payment then goes to account 2, the same one that
  // the first test sends for the MASTER card.
  await app.button(/^Remove VISA/).click();
  await app.answer('remove this card?', 'Yes');
  await app.readBanner('Card removed');

  // The sheet waits under the addresses.
  backend.refuseOnce(API_URL.PRESCRIPTION_CHECKOUT, 'Your address is incomplete.', { invalid_address: true });
  // The refusal carries `invalid_address`, which brings up the addresses. Once one is saved, the
  // sheet is there again and "CHECKOUT" can be tapped without starting over.
  await app.sheetButton('CHECKOUT').click();
  await app.readBanner('Your address is incomplete.');
  await app.checkbox('Home').click();
  await app.button('SAVE').click();
  await app.readBanner('Default address updated');
  await expect(app.text(/Orchard Lane/)).toBeVisible();
  expect(await payInApp(app, () => app.sheetButton('CHECKOUT').click(), 'Decline')).toBe('£182.24');
  await app.readBanner('Your payment was not successful!');
  // Looks at the last checkout, as the refused one from before the change of address is in the
  // list too.
  expect(checkouts(app).at(-1)).toMatchObject({
    cartItemIds: [1041, 1051, 1061],
    'selected-shipping-options': [{ id: 3 }],
    'zing-payment-linked-account-id': 2,
  });
  // A declined payment leads back to a basket without ticks, so the next checkout is put together
  // anew.
  await expect(box(app, CHILLED)).not.toBeChecked();

  // Neither the cold filter nor the removed card has stayed behind.
  await box(app, SHIPPED).click();
  await app.button('Checkout').click();
  // Paid alone, this prescription is offered the £4.95 delivery again, which the cold basket did
  // not use.
  await expect(app.group('Shipping')).toContainText('£4.95');
  await app.checkbox(TERMS).click();
  await app.button('PAY').click();
  // One card is left after the removal.
  await expect(app.sheet().getByRole('radio')).toHaveCount(1);
});

test('a declined payment keeps its delivery and its card', async ({ app }) => {
  await app.start();
  await app.open('ShopCart');
  await app.button(/^Prescription Basket/).click();
  // Goes from the basket to the point where a delivery and a card can be chosen. The box has to be
  // ticked each time, as a declined payment clears it.
  const goToCards = async () => {
    await box(app, SHIPPED).click();
    await app.button('Checkout').click();
    await app.checkbox(TERMS).click();
  };
  await goToCards();
  await app.choose('Shipping Options', 'Next Day');
  await app.button('PAY').click();
  await app.radio('MASTER ending in 4444 expires on 08/2031').click();
  // The declined payment is the case under test: the Next Day delivery and the MASTER card chosen
  // before it have to outlive it.
  await payInApp(app, () => app.sheetButton('CHECKOUT').click(), 'Decline');
  await app.readBanner('Your payment was not successful!');

  // A fee that is paid in between takes the same card, and has no delivery.
  await tap(app, FEE_UNPAID, 'QUICK PAY');
  await expect(app.radio('MASTER ending in 4444 expires on 08/2031,')).toBeChecked();
  await app.checkbox(TERMS).click();
  await payInApp(app, () => app.sheetButton('Checkout').click());
  await app.readBanner('Your payment was completed successfully!');
  // Leaves the basket and enters it again, so what is still chosen afterwards was not merely left
  // standing on an open screen.
  await app.button('Back').click();
  await app.button(/^Prescription Basket/).click();
  await goToCards();
  // £8.50 is Next Day. Had the choice been lost, the £4.95 seen in the test above would be
  // expected here.
  await expect(app.group('Shipping')).toContainText('£8.50');
  await app.button('PAY').click();
  await expect(app.radio('MASTER ending in 4444 expires on 08/2031')).toBeChecked();
});

test('a fee of which nobody knows whether it is paid cannot be paid again', async ({ app, page }) => {
  await app.start();
  await app.open('PrescriptionCart');
  // "Decline" has to come first: once the fee is paid, there is no "QUICK PAY" left for a second
  // round.
  for (const choice of ['Decline', 'Pay'] as const) {
    await tap(app, FEE_UNPAID, 'QUICK PAY');
    await app.checkbox(TERMS).click();
    // The connection breaks while the payment page is open.
    const pay = async () => {
      // Waits for the answer to the checkout before the connection is cut. Cut any earlier, the
      // payment would not have begun, and its outcome would not be in doubt.
      await Promise.all([
        page.waitForResponse(`**/${API_URL.PRESCRIPTION_CHECKOUT}`),
        app.sheetButton('Checkout').click(),
      ]);
      await page.route('**/api/**', (route) => route.abort());
    };
    await payInApp(app, pay, choice);
    await expect(app.text('Your payment is being confirmed')).toBeVisible();
    // Neither way of paying may be offered while the outcome is unknown, or the same fee could be
    // paid twice.
    await expect(app.button(/^(QUICK PAY|PAY PHARMACY)$/)).toHaveCount(0);
    await app.idle();
    await expect(app.alert).toHaveCount(0);
    await app.expectRoute('PrescriptionCart');
    // The connection is restored before the screen is left, so the next visit can learn the
    // outcome.
    await page.unroute('**/api/**');

    // Another visit asks by itself.
    await app.pressBackKey();
    await app.open('PrescriptionCart');
    await app.readBanner(choice === 'Pay' ? 'completed successfully' : 'Your payment was not successful!');
  }
  await expect(box(app, FEE_UNPAID)).toBeVisible();
  // One checkout for each round: asking for the outcome did not start another payment.
  expect(checkouts(app)).toHaveLength(2);
});

test('a first card is added, also when a link is missing; the next checkout starts afresh', async ({ app }) => {
  await app.start();
  // Both records are changed after the start and before the basket is opened, so that its first
  // load already finds no card and no privacy page.
  checkoutOf(app.account).cards = [];
  basketSettingsOf(app.account).hasPrivacyPage = false;
  await app.open('PrescriptionCart');
  await tap(app, RECREATED, 'PAY PHARMACY');
  await app.checkbox(TERMS).click();
  // Closing the payment page counts as a payment that failed.
  await payInApp(app, () => app.sheetButton('Add New Card').click(), 'close');
  await app.readBanner('Your payment was not successful!');

  // Another prescription is tried in between, to see that nothing of the abandoned payment reaches
  // its sheet. It is not shipped, so the sheet follows the basket directly, with no delivery to
  // choose.
  await box(app, NOT_SHIPPED).click();
  await app.button('Checkout').click();
  await expect(app.sheet()).toHaveText(/Total Amount: £ 9\.45Checkout$/);
  await app.pressBackKey();
  // Takes the tick away again, so that the basket is as it was before the next payment.
  await box(app, NOT_SHIPPED).click();

  await tap(app, RECREATED, 'PAY PHARMACY');
  // The terms were ticked for the payment that was given up, and have to be accepted anew.
  await expect(app.checkbox(TERMS)).not.toBeChecked();
  await app.checkbox(TERMS).click();
  await payInApp(app, () => app.sheetButton('Add New Card').click());
  await app.readBanner('New card has been added and your payment was completed successfully!');
  // A payment that also registers a card sends 1 here, where paying with a stored card sends 0.
  // `parentId` is 111 for this prescription and 0 for the fee in the first test.
  expect(checkouts(app).at(-1)).toMatchObject({ parentId: 111, 'initiate-card-registration': 1 });
  await app.expectRoute('PrescriptionOrder');
});

test('a prescription is looked at and archived; only its document keeps the ticks', async ({ app }) => {
  await app.start();
  await app.open('PrescriptionRequests');
  await tapRequest(app, 'Grace Davies', 'Pay');
  await box(app, SHIPPED).click();
  // "View" has two outcomes: this prescription opens as a document on a screen of its own, while
  // the recreated one below shows its details in a sheet.
  await tap(app, SHIPPED, 'View');
  await app.expectRoute('PdfViewer');
  await app.pressBackKey();
  await tap(app, RECREATED, 'View');
  await expect(app.sheet('Prescription Information of RX#107')).toContainText('Lidocaine Cream 30g');
  await app.sheetButton('Close').click();
  await tap(app, CHILLED, 'See All Items');
  await expect(app.sheet()).toContainText('Bacteriostatic Saline 30ml£ 6.20QTY : 2');
  await app.sheetButton('Close').click();
  // The tick has survived the trip to the document and both sheets.
  await expect(box(app, SHIPPED)).toBeChecked();

  await tap(app, CHILLED, 'ARCHIVE');
  await app.answer('Are you sure you want archive this prescription request?', 'YES');
  await expect(card(app, CHILLED)).toBeHidden();
  // Archiving clears the tick on the other prescription too, so there is nothing left to check
  // out.
  await expect(app.button('Checkout')).toBeHidden();

  await app.idle();
  await app.pressBackKey();
  // The list underneath is refreshed on return: one client is still there, and the one whose
  // prescription was archived has gone.
  await expect(app.text('Harry Evans')).toBeVisible();
  await expect(app.text('Tom Robinson')).toBeHidden();
});

test('the basket asks for what is missing, and closes when it cannot be had', async ({ app, backend }) => {
  await app.start();
  // Two things are missing at once. The basket asks for the address first, and brings up the
  // missing details of the profile when that is saved.
  addressBookOf(app.account).billing = 0;
  basketSettingsOf(app.account).lacksDetails = true;
  await app.open('PrescriptionCart');
  await app.readBanner('Please add an address first.');
  await app.checkbox('Home').click();
  await app.button('SAVE').click();
  await app.answer('some details missing from your profile', 'Ok');
  await app.expectRoute('NonPrescriberSettings');

  await app.idle();
  backend.refuseOnce(API_URL.PRESCRIPTION_CART, 'The pharmacy is closed.');
  await app.open('PrescriptionCart');
  // Without a basket to show, the screen does not stay open.
  await app.expectRoute('Home');
});

test('the sheet of a payment closes when another device has made it', async ({ app, backend }) => {
  await app.start();
  await app.open('PrescriptionCart');
  await tap(app, FEE_UNPAID, 'QUICK PAY');
  await app.text('MASTER ending in 4444 expires on 08/2031,').click();
  // Any other screen would do here. The first trip is for comparison: nothing has changed
  // meanwhile, so the sheet and its card are still there on return.
  await app.open('ComingSoon');
  await app.pressBackKey();
  await expect(app.radio('MASTER ending in 4444 expires on 08/2031,')).toBeChecked();
  await app.open('ComingSoon');
  // Pays directly in the records, as another device would, while the basket is covered and cannot
  // notice.
  payFee(held(app, FEE_UNPAID));
  await app.pressBackKey();
  await expect(app.sheet()).toHaveCount(0);
  // The fee was paid elsewhere, so this device must not have sent a checkout of its own.
  expect(backend.bodiesSentTo(API_URL.PRESCRIPTION_CHECKOUT)).toEqual([]);
});
