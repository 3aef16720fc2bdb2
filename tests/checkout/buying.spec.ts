/*
 * Follows purchases from the basket through checkout and card choice to the order, including the
 * ways a payment can fail or stay unknown. Tests fill the basket directly in the backend's data,
 * go to the cards, and let payInApp open the payment page, answer it and return the amount shown
 * there. A payment's outcome is learned from a separate status request, so several tests disturb
 * that request or restart the app in between. Counting the checkout requests proves that no order
 * is placed twice.
 */
import { API_URL } from '@/constants/endpoints';
import { addressBookOf } from '../../backend/checkout/addresses';
import { basketOf } from '../../backend/checkout/basket';
import { checkoutOf } from '../../backend/checkout/cards';
import type { App } from '../support/App';
import { payInApp } from '../support/payment';
import { expect, test } from '../support/test';
import { ARNICA, chooseCounty, fillBasket, FILLER, goToCards, SERUM, typeAddress } from './steps';

const expectTotal = (app: App, amount: string) =>
  expect(app.text(`TOTAL (EXCLUDING DELIVERY) : £${amount}`)).toBeVisible();

/**
 * Each seller has a code field of its own, so the search stays within the seller's group. The
 * space after the code is deliberate: the saved basket must carry 'SAVE10' without it.
 */
async function applyCode(app: App, seller: string) {
  await app.group(seller).getByRole('textbox').fill('SAVE10 ');
  await app.group(seller).getByRole('button', { name: 'Apply' }).click();
  await app.readBanner('Discount code applied');
}

test('the basket is edited by seller, and only ticked sellers are saved', async ({ app, backend }) => {
  await app.start();
  fillBasket(app, FILLER, ARNICA);
  // Five is more than the 3 in stock, which the steps below run into. The first total is 64.50 for
  // the filler plus 5 x 5.35 for the arnica, 91.25.
  basketOf(app.account).lines[1].quantity = 5;
  await app.open('ShopCart');
  await app.button(/^Non-prescription Basket/).click();
  await expectTotal(app, '91.25');

  // Unticks the seller. Its arnica no longer counts towards the total, yet too high a quantity
  // there still stops the update.
  await app.group('Clinic Essentials').getByRole('checkbox').click();
  await app.button('UPDATE BASKET').click();
  await app.readBanner('more than what is available');
  // Two taps bring 5 down to the 3 available, so the next one upwards is refused.
  await app.button(`Fewer ${ARNICA.name}`).click({ clickCount: 2 });
  await app.button(`More ${ARNICA.name}`).click();
  await app.readBanner('You can only add 3 quantity to the cart!');

  const derma = app.group('Derma Direct');
  await applyCode(app, 'Derma Direct');
  await app.button(`More ${FILLER.name}`).click();
  // The price is for one piece and the discount for the whole line: 64.50 less 10% is 58.05, and
  // two pieces save 2 x 6.45 = 12.90. The total is then 129.00 - 12.90 = 116.10.
  await expect(derma).toContainText('£58.05Discount: £12.90');
  await expect(derma).toContainText('The discount code SAVE10 will save you £12.90');
  await expectTotal(app, '116.10');
  await app.field('Additional Note').fill('Ring twice');
  await app.button('UPDATE BASKET').click();
  await app.readBanner('Basket updated');
  expect(backend.bodiesSentTo(API_URL.UPDATE_CART)).toEqual([
    {
      cartItems: [{ id: 1, quantity: 2 }],
      'request-from': 'app',
      order_note: 'Ring twice',
      'discount-code': [{ vendor_id: 3, code: 'SAVE10' }],
    },
  ]);

  // The reload keeps the ticks and the codes.
  await app.button(`Delete ${ARNICA.name}`).click();
  await app.answer('Are you sure you want to delete this item?', 'YES');
  await expect(app.group('Clinic Essentials')).toBeHidden();
  await expectTotal(app, '116.10');
});

test('a double tap asks before it deletes, also where "YES" comes under the finger', async ({ app, page }) => {
  await app.start();
  fillBasket(app, FILLER, ARNICA, SERUM);
  await app.open('Cart');
  const bin = app.button(`Delete ${ARNICA.name}`);
  await bin.click();
  // The place of "YES" is measured on a first dialog, which is then declined, because the bin has
  // to be scrolled to that very spot before the double tap.
  const yes = (await app.alert.getByRole('button', { name: 'YES' }).boundingBox())!;
  await app.answer('Are you sure', 'NO');
  await page.mouse.wheel(0, (await bin.boundingBox())!.y - yes.y);
  // The wheel call returns before the scrolling has finished, so the position is polled until bin
  // and "YES" overlap closely enough.
  await expect.poll(async () => Math.abs((await bin.boundingBox())!.y - yes.y)).toBeLessThan(10);
  // The first tap hits the bin and opens the dialog, the second lands where "YES" appears. It must
  // not confirm: the dialog still has to be there to be answered with NO.
  await page.mouse.dblclick(yes.x + yes.width / 2, yes.y + yes.height / 2);
  await app.answer('Are you sure', 'NO');
  await expect(bin).toBeVisible();
});

test('a first order: address, delivery, a new card, the order and its invoice', async ({ app, backend }) => {
  // The clock is fixed because the delivery date is checked: an order on 30 December is promised
  // for 2 January, written day first and with the new year.
  await app.start({ time: '2030-12-30T10:00' });
  addressBookOf(app.account).addresses = [];
  checkoutOf(app.account).cards = [];
  fillBasket(app, SERUM, FILLER);
  await app.open('Cart');
  await app.button('CHECKOUT').click();
  await expect(app.text('Sorry, there is no address available!')).toBeVisible();
  await app.readBanner('Please add an address first.');

  await app.button('ADD NEW ADDRESS').click();
  await app.idle();
  await typeAddress(app, 'Studio 2');
  await chooseCounty(app, 'West Yorkshire');
  await app.button('ADD ADDRESS').click();
  await app.readBanner('Address saved');
  await app.button('SAVE').click();
  await app.readBanner('Please select address first');
  await app.checkbox('Studio 2').click();
  await app.button('SAVE').click();
  await app.readBanner('Default address updated');

  await expect(app.group('BILLING ADDRESS')).toContainText('5 Mill Road, Leeds, West Yorkshire');
  await expect(app.text('Delivered any time on 02-01-2031')).toBeVisible();
  await expect(app.text(/Chrismas couriers/)).toHaveCount(1);
  // Goods of 89.45 plus 20% make 107.34, and the preselected delivery adds 4.95. With Next Day at
  // 8.50 the same goods come to 115.84.
  await expect(app.group('Basket Total')).toContainText('£112.29');
  await app.choose('Shipping Options', 'Next Day');
  await expect(app.group('Shipping')).toContainText('£8.50');
  await expect(app.group('Basket Total')).toContainText('£115.84');
  await app.button('PAY').click();
  await app.readBanner('Please tick terms and conditions before making payment!');
  await app.checkbox('Agree to the terms').click();
  await app.button('PAY').click();
  // Five quick taps must place one order only; the list of requests below would show a second.
  expect(await payInApp(app, () => app.sheetButton('Checkout').click({ clickCount: 5 }))).toBe('£115.84');
  // Shipping options and seller ids go by position: seller 5 has no option and sends null, seller
  // 3 sends Next Day. With no saved card the account id is 0 and registration of a new card is
  // requested.
  expect(backend.bodiesSentTo(API_URL.PERFORM_CHECKOUT)).toEqual([
    {
      'request-from': 'app',
      order_note: '',
      'selected-shipping-options': [
        null,
        { id: 2, name: 'Next Day', amount: '8.50', shippingDays: 1, isFreezeOption: false },
      ],
      'item-type': 'normal',
      'zing-payment-linked-account-id': 0,
      'vendor-ids': [5, 3],
      'initiate-card-registration': 1,
    },
  ]);

  await app.readBanner('Your card has been added and payment was completed successfully!');
  await app.sheet('Congratulations').getByRole('button', { name: 'Close' }).click();
  await app.text('ORD-1026').click();
  await expect(app.group('Products')).toContainText('£89.45');
  await expect(app.group('Total')).toContainText('£115.84');
  await expect(app.text('Same as Billing')).toBeVisible();
  await app.pressBackKey();
  await app.button('Invoice of ORD-1026').click();
  await expect
    .poll(app.route)
    .toMatchObject({ name: 'PdfViewer', params: { pdf: expect.stringContaining('1026.pdf') } });
});

test('unpaid pages leave the basket; saved cards pay and can be removed', async ({ app, backend, page }) => {
  await app.start();
  // The details of this card are broken JSON. It must not spoil the list, but appear under the
  // plain name "Saved card" and still be removable.
  checkoutOf(app.account).cards.push({ usla_id: 9, usla_additional_data: '{' });
  fillBasket(app, FILLER);
  await app.open('Cart');
  await applyCode(app, 'Derma Direct');
  // Declining and closing the page count alike as unpaid. The code is applied once, before the
  // loop, so the second round also shows that it outlives a failed payment: 58.05 plus 20% is
  // 69.66, and 4.95 for delivery gives 74.61.
  for (const choice of ['Decline', 'close'] as const) {
    await goToCards(app);
    expect(await payInApp(app, () => app.sheetButton('CHECKOUT').click(), choice)).toBe('£74.61');
    await app.readBanner('Your payment was not successful!');
    await expectTotal(app, '58.05');
  }

  // Coming back with the last order in the parameters opens no page.
  await app.open('ComingSoon');
  await app.pressBackKey();
  await goToCards(app);
  // The app's own page is the only one left open.
  expect(page.context().pages()).toHaveLength(1);

  await page.getByRole('radio', { name: 'Saved card' }).click();
  await app.button('Remove Saved card').click();
  await app.answer('Are you sure you want to remove this card?', 'Yes');
  await app.readBanner('Card removed');
  // When the chosen card is removed, the choice passes to a remaining one instead of staying
  // empty.
  await expect(page.getByRole('radio', { name: 'VISA ending in 4242 expires on 08/2031' })).toBeChecked();
  await page.getByRole('radio', { name: /^MASTER/ }).click();
  backend.refuseOnce(API_URL.PERFORM_CHECKOUT, 'Try again');
  await app.sheetButton('CHECKOUT').click();
  await app.readBanner('Try again');
  await app.button('PAY').click();
  // No card is picked again after the refusal; the id 2 checked below shows that the choice of
  // MASTER was kept.
  await payInApp(app, () => app.sheetButton('CHECKOUT').click());
  await app.readBanner('Your payment was completed successfully!');
  await app.expectRoute('Order');

  const sent = backend.bodiesSentTo(API_URL.PERFORM_CHECKOUT).at(-1);
  expect(sent).toMatchObject({ 'zing-payment-linked-account-id': 2 });
  // Registration is asked for with new cards only, so the key has to be absent here, not merely 0.
  expect(sent).not.toHaveProperty('initiate-card-registration');

  // The code was for that purchase.
  fillBasket(app, FILLER);
  await app.open('Cart');
  await expectTotal(app, '64.50');
});

test('a declined payment is repeated as it was, and the next purchase starts afresh', async ({ app, page }) => {
  const master = page.getByRole('radio', { name: /^MASTER/ });
  const note = app.text(/^IMPORTANT DELIVERY INFORMATION/);
  await app.start();
  await app.open('ShopCart');
  await expect(app.button('Non-prescription Basket, 0 waiting')).toBeVisible();
  fillBasket(app, FILLER);
  await app.open('Cart');
  await app.button('CHECKOUT').click();
  // Height of the note while it is folded, taken before Next Day is chosen, as the measure for the
  // unfolded one.
  const line = (await note.boundingBox())!.height;
  await app.choose('Shipping Options', 'Next Day');
  // The note on the option that is chosen needs no tap.
  await expect.poll(async () => (await note.boundingBox())!.height).toBeGreaterThan(3 * line);
  await app.checkbox('Agree to the terms').click();
  await app.button('PAY').click();
  await master.click();
  const withNextDay = await payInApp(app, () => app.sheetButton('CHECKOUT').click(), 'Decline');
  await app.readBanner('Your payment was not successful!');

  await app.button('Back').click();
  await app.button('Non-prescription Basket, 1 waiting').click();
  await goToCards(app);
  await expect(master).toBeChecked();
  // An equal amount means that Next Day was kept along with the card. At the prices used here that
  // is 77.40 + 8.50 = 85.90, against 82.35 with the preselected delivery.
  expect(await payInApp(app, () => app.sheetButton('CHECKOUT').click())).toBe(withNextDay);
  await app.readBanner('Your payment was completed successfully!');

  fillBasket(app, FILLER);
  await app.open('Cart');
  await goToCards(app);
  // A completed payment ends what a declined one keeps: card and delivery both return to their
  // defaults.
  await expect(master).not.toBeChecked();
  expect(await payInApp(app, () => app.sheetButton('CHECKOUT').click())).not.toBe(withNextDay);
});

test('while nobody knows whether a payment went through, no second one is offered', async ({ app, backend, page }) => {
  await app.start();
  fillBasket(app, FILLER);
  await app.open('Cart');
  await goToCards(app);
  // Only the first status request is cut off; later ones reach the backend. It has to be set
  // before paying, as the app asks as soon as the payment page is done.
  await page.route(`**/${API_URL.ORDER_CHECK_PAYMENT_STATUS}`, (route) => route.abort(), { times: 1 });
  await payInApp(app, () => app.sheetButton('CHECKOUT').click());
  await app.readBanner('We could not find out yet whether your payment went through.');
  // The basket shows nothing to buy while the outcome is open, so the same goods cannot be paid
  // for twice.
  await expect(app.text('No product available in basket!')).toBeVisible();
  await expect(app.button('CHECKOUT')).toBeHidden();
  backend.refuseOnce(API_URL.ORDER_CHECK_PAYMENT_STATUS, 'The bank is not answering.');
  await app.button('CHECK AGAIN').click();
  await app.readBanner('The bank is not answering.');
  // A refused check again leaves the matter open and is reported by banner alone, with no dialog
  // to answer.
  await expect(app.alert).toHaveCount(0);

  // Coming back to the app asks for the status by itself, without a tap on CHECK AGAIN.
  await app.leaveAndReturn();
  await app.readBanner('Your payment was completed successfully!');
  await app.expectRoute('Order');
  await app.open('Cart');
  await expect(app.button('UPDATE BASKET')).toBeVisible();
  expect(backend.bodiesSentTo(API_URL.PERFORM_CHECKOUT)).toHaveLength(1);
});

test('an app that was ended on the payment page asks what became of the order', async ({ app, backend, page }) => {
  await app.start();
  fillBasket(app, FILLER);
  await app.open('Cart');
  await goToCards(app);
  await payInApp(app, async () => {
    // Waiting for the new page starts together with the tap, so its opening cannot be missed. The
    // restart comes only after that, when the order exists but its outcome has not been asked for.
    await Promise.all([page.context().waitForEvent('page'), app.sheetButton('CHECKOUT').click()]);
    await app.restart();
  });
  await app.open('Cart');
  await app.readBanner('Your payment was completed successfully!');
  await app.expectRoute('Order');
  await app.restart();
  await app.open('Cart');
  // One request in all: the order number survives the first restart, and is forgotten once the
  // outcome is known, so opening the basket after the second asks nothing.
  expect(backend.bodiesSentTo(API_URL.ORDER_CHECK_PAYMENT_STATUS)).toEqual([{ elementId: 1026 }]);
});

test('an order without a payment page, unknown to the server, does not block the basket', async ({ app, page }) => {
  await app.start();
  fillBasket(app, FILLER);
  await app.open('Cart');
  await goToCards(app);
  // A route added later takes precedence over an earlier one for the same path, which lets the
  // second checkout answer below replace the first.
  const answer = (path: string, json: object) => page.route(`**/${path}`, (route) => route.fulfill({ json }));
  await answer(API_URL.PERFORM_CHECKOUT, { success: true });
  await app.sheetButton('CHECKOUT').click();
  // This answer reports success but names no order, so there is nothing to ask the status of, and
  // the user is told to look.
  await app.answer('Please check your orders before you try again.', 'OK');
  await app.button('PAY').click();
  // Now there is an order number, sent as text, but no payment page to open. The app goes straight
  // to the status request.
  await answer(API_URL.PERFORM_CHECKOUT, { success: true, data: { 'payment-redirect-url': null, 'order-id': '9' } });
  await answer(API_URL.ORDER_CHECK_PAYMENT_STATUS, { success: false, message: 'Order not found!' });
  await app.sheetButton('CHECKOUT').click();
  await app.readBanner('Order not found!');
  await expect(app.button('CHECKOUT')).toBeHidden();
  // The server cannot settle this order, so the user's own word has to, after a further question.
  // Otherwise the basket would stay closed for good.
  await app.button('I HAVE NOT PAID').click();
  await app.answer('Are you certain that you have not paid?', 'YES');
  await goToCards(app);
});

test('a changed address keeps the options; a failed load leads back, a cancelled one does not', async ({
  app,
  backend,
}) => {
  await app.start();
  fillBasket(app, FILLER);
  await app.open('Cart');
  backend.refuseOnce(API_URL.GET_CHECKOUT, 'The shop is closed');
  await app.button('CHECKOUT').click();
  await app.readBanner('The shop is closed');
  await app.expectRoute('Cart');

  const slow = backend.slowOnce(API_URL.GET_CHECKOUT);
  await app.button('CHECKOUT').click();
  // The refused load was the first request, so a count of two means the slow one is under way.
  // Leaving earlier might cancel nothing.
  await expect.poll(() => backend.bodiesSentTo(API_URL.GET_CHECKOUT)).toHaveLength(2);
  await app.open('ComingSoon');
  slow();
  // The late answer belongs to a page that was left and must not move the user anywhere.
  await app.expectRoute('ComingSoon');
  await app.pressBackKey();

  await app.choose('Shipping Options', 'Next Day');
  await app.group('DELIVERY ADDRESS').getByRole('button').click();
  await expect(app.checkbox('Clinic')).toBeChecked();
  await app.checkbox('Home').click();
  await app.button('SAVE').click();
  await expect(app.group('DELIVERY ADDRESS')).toContainText('Orchard Lane');
  // Only the delivery address follows the new choice; billing stays, and so does Next Day with its
  // 8.50.
  await expect(app.group('BILLING ADDRESS')).toContainText('Harley Street');
  await expect(app.group('Shipping')).toContainText('£8.50');
});

test('taps that go on after the order is placed start no second checkout', async ({ app, backend, page }) => {
  await app.start();
  fillBasket(app, FILLER);
  await app.open('Cart');
  // Measured while the basket is on show, since the taps further down aim at this place after the
  // button may have gone.
  const { x, y } = (await app.button('CHECKOUT').boundingBox())!;
  await goToCards(app);
  await payInApp(app, async () => {
    await Promise.all([page.waitForResponse(`**/${API_URL.CART}`), app.sheetButton('CHECKOUT').click()]);
    await expect(app.sheet()).toHaveCount(0);
    // The taps fall between the placing of the order and the end of the payment, just where
    // CHECKOUT was in the basket. Each holds for 100 ms, like a finger.
    for (let tap = 0; tap < 4; tap++) await page.mouse.click(x + 20, y + 20, { delay: 100 });
  });
  await app.expectRoute('Order');
  // The one update comes from the real checkout, which saves the basket first. A stray tap that
  // got through would add another.
  expect(backend.bodiesSentTo(API_URL.UPDATE_CART)).toHaveLength(1);
  expect(backend.bodiesSentTo(API_URL.PERFORM_CHECKOUT)).toHaveLength(1);
});

test('a checkout answer that cannot be read leads back', async ({ app, page }) => {
  await app.start();
  await app.open('ShopCart');
  await page.route(`**/${API_URL.GET_CHECKOUT}`, (route) =>
    route.fulfill({ json: { success: true, data: { elements: [] } } }),
  );
  // The route expected at the end is also the one the test starts from, so the unreadable answer
  // must have arrived first; otherwise the check could pass before Checkout was even opened.
  await Promise.all([page.waitForResponse(`**/${API_URL.GET_CHECKOUT}`), app.open('Checkout', { itemType: 'normal' })]);
  await app.expectRoute('ShopCart');
});
