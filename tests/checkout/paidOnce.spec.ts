/*
 * Checks that an order is paid for only once when its payment is reported after the app has given
 * up on it. Most tests order, close the payment page unpaid, keep its address, and pay there later
 * behind the app's back. They then check when the app tells of it, what stays in the basket, and
 * how many orders were sent or paid. The backend's records and its log of requests are the
 * evidence, next to the banners.
 */
import { API_URL } from '@/constants/endpoints';
import { ordersOf } from '../../backend/checkout/orders';
import { ordersOf as pharmacyOrdersOf } from '../../backend/pharmacyOrders/orders';
import { expectHome, signIn } from '../accounts/steps';
import type { App } from '../support/App';
import { payByLink, payInApp } from '../support/payment';
import { expect, test } from '../support/test';
import { ARNICA, fillBasket, FILLER, goToCards, SERUM } from './steps';

const LATE = 'Your earlier payment was completed successfully after all';

/** Places an order and closes its page. Gives the page's address, on which it can still be paid. */
async function closePage(app: App, pay: () => Promise<unknown>) {
  // Waiting starts before the payment does, as the event would otherwise be over by the time
  // anyone listened. The promise is awaited last, when the page has closed, and still gives its
  // address.
  const opened = app.page.context().waitForEvent('page');
  await payInApp(app, pay, 'close');
  return (await opened).url();
}

/**
 * A click only flips the box, so the tests have to keep count of which sellers are ticked at the
 * moment.
 */
const tick = (app: App, seller: string) => app.group(seller).getByRole('checkbox').click();
const checkOut = (app: App) => app.sheetButton('CHECKOUT').click();
/**
 * Counts from 1026 on, which leaves out the orders that the account has from the start, the newest
 * being 1025.
 */
const paidOrders = (app: App) => ordersOf(app.account).filter(({ id, isPaid }) => id > 1025 && isPaid).length;
/**
 * Counts the requests to place an order, paid or not, so a second attempt shows here even if it
 * leads to no payment.
 */
const orders = (app: App) => app.backend.bodiesSentTo(API_URL.PERFORM_CHECKOUT).length;

/**
 * Leaves the app on the basket with one unpaid order behind it, and hands back the address for
 * payByLink.
 */
async function orderAndClose(app: App) {
  await app.start();
  fillBasket(app, FILLER);
  await app.open('Cart');
  await goToCards(app);
  const address = await closePage(app, () => checkOut(app));
  await app.readBanner('Your payment was not successful!');
  return address;
}

test('a payment that is reported late is told at the next visit', async ({ app }) => {
  const address = await orderAndClose(app);
  await app.pressBackKey();
  await app.open('Cart');
  await app.idle();
  // Whoever has really not paid hears nothing more.
  await expect(app.banner).toHaveCount(0);
  await app.pressBackKey();
  // Paid while the basket is closed, so the next opening is the first chance to learn of it.
  await payByLink(app, 'Pay', address);
  await app.open('Cart');
  await app.readBanner(LATE);
  await app.expectRoute('Order');
});

test('a payment that is reported late has emptied the basket that is on show', async ({ app }) => {
  // The basket stays open during the late payment and still shows the paid goods, so pressing
  // CHECKOUT has to bring the news instead of a new order.
  await payByLink(app, 'Pay', await orderAndClose(app));
  await app.button('CHECKOUT').click();
  await expect(app.banner).toContainText(LATE);
  await app.expectRoute('Order');
});

test('an order that was paid makes nobody forget the one before it, and keeps what was typed for others', async ({
  app,
}) => {
  await app.start();
  fillBasket(app, FILLER, ARNICA, SERUM);
  await app.open('Cart');
  // All sellers start ticked, so these two clicks leave only Derma Direct in the first order.
  await tick(app, 'Clinic Essentials');
  await tick(app, 'Lumen Skin Lab');
  await goToCards(app);
  const address = await closePage(app, () => checkOut(app));
  await app.readBanner('Your payment was not successful!');
  // Swaps the sellers: Derma Direct goes off and Lumen Skin Lab comes back on, so the second order
  // has nothing in common with the first.
  await tick(app, 'Derma Direct');
  await tick(app, 'Lumen Skin Lab');
  await goToCards(app);
  await payInApp(app, () => checkOut(app));
  await app.readBanner('Your payment was completed successfully!');
  await app.open('Cart');
  await tick(app, 'Clinic Essentials');
  await app.button(`More ${ARNICA.name}`).click();
  // This sum belongs to the seller that is in neither order. It is looked for again at the end, to
  // show that clearing away the paid goods did not undo the tick or the changed quantity.
  const total = app.text('TOTAL (EXCLUDING DELIVERY) : £10.70');
  await expect(total).toBeVisible();

  await payByLink(app, 'Pay', address);
  // Going elsewhere and back makes the basket the current screen again without its being opened
  // anew, and that return must be enough to find the payment.
  await app.open('ComingSoon');
  await app.pressBackKey();
  await app.readBanner(LATE);
  await app.expectRoute('Order');
  await app.open('Cart');
  await expect(total).toBeVisible();
});

test('a payment that is reported before the next order leaves keeps that from leaving', async ({ app, backend }) => {
  const address = await orderAndClose(app);
  await goToCards(app);
  // The app asks about the earlier payment before it sends the next order. With no answer it must
  // hold the order back, as it cannot know whether the first was paid.
  backend.failOnce(API_URL.ORDER_CHECK_PAYMENT_STATUS, 500);
  await checkOut(app);
  await app.readBanner('We could not find out yet');
  await payByLink(app, 'Pay', address);
  await app.button('PAY').click();
  await checkOut(app);
  await app.readBanner(/completed successfully/);
  await app.expectRoute('Order');
  // One request and one paid order: neither of the two later attempts at the checkout went out.
  expect([orders(app), paidOrders(app)]).toEqual([1, 1]);
});

test('a payment that is reported late leaves the delivery that was chosen for another seller', async ({ app }) => {
  await app.start();
  fillBasket(app, FILLER, ARNICA);
  await app.open('Cart');
  await tick(app, 'Derma Direct');
  await goToCards(app);
  const address = await closePage(app, () => checkOut(app));
  await app.readBanner('Your payment was not successful!');
  await tick(app, 'Clinic Essentials');
  await tick(app, 'Derma Direct');
  await goToCards(app);
  // goToCards ends on the card sheet, while the delivery is chosen on the screen beneath it. PAY
  // then opens the sheet again without another tick for the terms.
  await app.pressBackKey();
  await app.choose('Shipping Options', 'Next Day');
  await app.button('PAY').click();
  // The declined order is for Derma Direct with Next Day. That choice has to outlive both the
  // decline and the late payment for Clinic Essentials, and is read back as £8.50 at the end.
  await payInApp(app, () => checkOut(app), 'Decline');
  await app.readBanner('Your payment was not successful!');
  await goToCards(app);
  await payByLink(app, 'Pay', address);
  await checkOut(app);
  await app.readBanner(LATE);
  await app.expectRoute('Order');
  await app.open('Cart');
  await app.button('CHECKOUT').click();
  await expect(app.group('Shipping')).toContainText('£8.50');
});

test('a payment that the user was wrongly certain not to have made is found before the next', async ({
  app,
  backend,
}) => {
  await app.start();
  fillBasket(app, FILLER);
  await app.open('Cart');
  await goToCards(app);
  // Makes the question that follows the closing of the page fail, so the app has to ask the user
  // instead of deciding for itself.
  backend.failOnce(API_URL.ORDER_CHECK_PAYMENT_STATUS, 500);
  const address = await closePage(app, () => checkOut(app));
  await app.readBanner('We could not find out yet');
  await app.button('I HAVE NOT PAID').click();
  await app.answer('Are you certain that you have not paid?', 'YES');
  await goToCards(app);
  // The user's word is now wrong. The next checkout must ask the backend again and not rely on
  // that answer, or a second order would leave.
  await payByLink(app, 'Pay', address);
  await checkOut(app);
  await app.readBanner(LATE);
  expect(orders(app)).toBe(1);
});

test('a payment that is reported while the page of the next order is open is told as it closes', async ({ app }) => {
  const first = await orderAndClose(app);
  await goToCards(app);
  await payInApp(
    app,
    async () => {
      // The listener comes first in the list, so it is in place before the click that opens the
      // page. Only once the second page is open is the first order paid.
      await Promise.all([app.page.context().waitForEvent('page'), checkOut(app)]);
      await payByLink(app, 'Pay', first);
    },
    'close',
  );
  await app.readBanner(LATE);
  await app.expectRoute('Order');
  // The second page was closed unpaid, so the one paid order is the first, and it is the one to be
  // told.
  expect(paidOrders(app)).toBe(1);
});

test('a session that ends on the payment page: the next user hears nothing, the payer does', async ({ app }) => {
  await app.start();
  fillBasket(app, FILLER);
  await app.open('Cart');
  await goToCards(app);
  // Ends the session while the payment page is still open, so the app that comes back has no user
  // to tell of the result.
  const signOut = async () => {
    app.session.isEnded = true;
    await app.restart();
    await expect(app.button('SIGN IN')).toBeVisible();
  };
  await payInApp(app, async () => {
    await Promise.all([app.page.context().waitForEvent('page'), checkOut(app)]);
    await signOut();
  });
  await signIn(app, app.backend.account('prescriber').user.usr_email);
  await expectHome(app);
  await app.open('Cart');
  await app.idle();
  await expect(app.banner).toHaveCount(0);
  // Silence alone would not do: the app must not even ask about a payment that belongs to another
  // account.
  expect(app.backend.bodiesSentTo(API_URL.ORDER_CHECK_PAYMENT_STATUS)).toEqual([]);

  // Ends the second user's session as well, so that the payer can sign in again and open the
  // basket.
  app.backend.sessions.forEach((session) => (session.isEnded = true));
  await app.restart();
  await signIn(app);
  await expectHome(app);
  await app.open('Cart');
  await app.readBanner('Your payment was completed successfully!');
  await app.expectRoute('Order');
  expect(paidOrders(app)).toBe(1);
});

test('both baskets have an open payment at once, and each tells of its own', async ({ app }) => {
  const address = await orderAndClose(app);
  await app.open('PrescriptionCart');
  await app.button('QUICK PAY').first().click();
  await app.checkbox('Agree to the terms').click();
  const fee = await closePage(app, () => app.sheetButton('Checkout').click());
  await app.readBanner('Your payment was not successful!');
  await payByLink(app, 'Pay', address);
  await payByLink(app, 'Pay', fee);
  // Tries to pay for the same prescription again. The question before the checkout finds the late
  // payment, so the sheet closes and the count below stays at one order.
  await app.button('QUICK PAY').first().click();
  await app.checkbox('Agree to the terms').click();
  await app.sheetButton('Checkout').click();
  await app.readBanner(LATE);
  await expect(app.sheet()).toHaveCount(0);
  expect(pharmacyOrdersOf(app.account, app.backend).filter(({ id }) => id > 5012)).toHaveLength(1);
  // The news about the pharmacy order must not have used up the news about the shop order, which
  // is still waiting here.
  await app.open('Cart');
  await app.readBanner(LATE);
  expect(paidOrders(app)).toBe(1);
});

test('what was typed and applied stays until it is paid', async ({ app }) => {
  await app.start();
  fillBasket(app, FILLER, SERUM);
  await app.open('Cart');
  await app.button(`More ${FILLER.name}`).click();
  await app.group('Derma Direct').getByRole('textbox').fill('SAVE10');
  await app.group('Derma Direct').getByRole('button', { name: 'Apply' }).click();
  await app.readBanner('Discount code applied');
  await app.field('Additional Note').fill('Ring twice');
  await app.button(`Delete ${SERUM.name}`).click();
  await app.answer('Are you sure you want to delete this item?', 'YES');
  await app.readBanner('Item removed');
  await app.pressBackKey();
  await app.open('Cart');
  // Two fillers at £64.50 make £129.00, and SAVE10 takes off £12.90, which leaves £116.10. The sum
  // shows that quantity, code and deletion all survived the reopening.
  await expect(app.text('TOTAL (EXCLUDING DELIVERY) : £116.10')).toBeVisible();
  await expect(app.field('Additional Note')).toHaveValue('Ring twice');
});

test('the card and the delivery on show are those of the order, also after a look elsewhere', async ({ app }) => {
  await app.start();
  fillBasket(app, FILLER);
  await app.open('Cart');
  // goToCards is not used here, because the delivery must be chosen on the way and PAY is first
  // pressed without the terms.
  await app.button('CHECKOUT').click();
  await app.choose('Shipping Options', 'Next Day');
  await app.button('PAY').click();
  await app.readBanner('Please tick terms and conditions before making payment!');
  await app.checkbox('Agree to the terms').click();
  await app.button('PAY').click();
  await app.page.getByRole('radio', { name: /^MASTER/ }).click();
  await app.open('ComingSoon');
  await app.pressBackKey();
  await app.idle();
  await expect(app.page.getByRole('radio', { name: /^MASTER/ })).toBeChecked();
  expect(await payInApp(app, () => checkOut(app))).toBe('£85.90');
  // What the screen shows is not enough: the order that is sent must name the same card and the
  // same delivery.
  expect(app.backend.bodiesSentTo(API_URL.PERFORM_CHECKOUT)).toMatchObject([
    { 'zing-payment-linked-account-id': 2, 'selected-shipping-options': [{ name: 'Next Day' }] },
  ]);
});
