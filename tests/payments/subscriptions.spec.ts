/*
 * Sells, pays, cancels and deletes client subscriptions through the screens, and checks both the
 * rows and the bodies that reach the back end. The first test begins without Stripe and connects
 * it on the way, while the others start with it connected, because without it no subscription can
 * be created. Clients come from the search in the first test, and from the `elementId` of the
 * route in the other two, where the client search is not used.
 */
import { API_URL } from '@/constants/endpoints';
import { findTreatment } from '../../backend/practice/treatments';
import { payByLink } from '../support/payment';
import { expect, test } from '../support/test';
import { connectStripe, pickClient, startWithStripe } from './steps';

test('Stripe is connected, and a subscription is sold after its tour, paid and cancelled', async ({ app, backend }) => {
  await app.start();
  // The prices are set before the screen opens. Together they make 19.99 + 9.99 = 29.98, the
  // amount expected in the request and on the row.
  findTreatment(app.account, 3)!.cln_treat_price = '19.99';
  findTreatment(app.account, 4)!.cln_treat_price = '9.99';
  await app.open('ClientSubscriptions');
  await app.button('Add subscription').click();
  await expect(app.text('Please connect the stripe account in order to create a subcription!')).toBeVisible();
  await app.button('Back').click();
  await connectStripe(app, 'Stripe');
  // The popup is closed before the app has necessarily heard of the connection. Without this wait,
  // the next tap on "Add subscription" could still meet the message about Stripe.
  await expect.poll(() => app.stored('USER')).toContain('"linked_stripe_account":true');

  await app.button('Add subscription').click();
  // Two taps on "Next" and one on "Finish" walk through the tour that comes before the form.
  await app.button('Next').click();
  await app.button('Next').click();
  await expect(app.text('Select when subscription payment is due')).toBeVisible();
  await app.button('Finish').click();
  // Nothing has been entered yet, so the form has to stop this tap itself. The single body
  // expected below shows that no request went out.
  await app.button('SEND TO CLIENT').click();
  await app.readBanner('Please select the client to create subscription for!');
  await pickClient(app, 'Ava Clarke');
  await app.fill({ 'Subscription Name': 'Peel Plan' });
  await app.choose('Select Clinic', 'Harley Street');
  await app.choose('Select Treatments', 'Cheek Filler', 'Chemical Peel');
  await app.choose('Select interval', 'Monthly');
  // A double click must still sell one subscription: `toMatchObject` also compares the length of
  // an array, so a second request would fail the check below.
  await app.button('SEND TO CLIENT').dblclick();
  await app.readBanner('Subscription sent successfully.');
  expect(backend.bodiesSentTo(API_URL.SEND_CLIENT_SUBSCRIPTION)).toMatchObject([
    { subscription_amount: '29.98', subscription_interval: 'month', client_id: 2, clinic_id: 1, treatments: [3, 4] },
  ]);
  await expect(app.button(/^Ava Clarke £29.98 per month.*Pending/)).toBeVisible();

  await payByLink(app);
  await app.pullToRefresh();
  await expect(app.button(/^Ava Clarke £29.98 per month.*Monthly/)).toBeVisible();
  await app.button('Options of Peel Plan').click();
  await app.button('Cancel Subscription').click();
  // The first answer backs out of the question. The options are still open afterwards, so the
  // button is tapped again without opening them anew.
  await app.answer('to cancel this subscription?', 'Cancel');
  await app.button('Cancel Subscription').click();
  await app.answer('to cancel this subscription?', 'Yes');
  await expect(app.button(/^Ava Clarke £29.98 per month.*Cancelled/)).toBeVisible();
  await app.button('Options of Peel Plan').click();
  // The list has to match in full and in order, which proves that a cancelled subscription no
  // longer offers "Cancel Subscription".
  await expect(app.sheet('Options').getByRole('button')).toHaveText(['View Info', 'Payments', 'Cancel']);
  await app.button('View Info').click();
  await expect(app.text('Cheek Filler, Chemical Peel')).toBeVisible();
});

test("one client's subscriptions: payments page by cursor, and a new one is sent and deleted", async ({
  app,
  page,
  backend,
}) => {
  await startWithStripe(app, 'prescriber');
  await app.open('ClientSubscriptions', { elementId: 1 });
  await expect(app.button(/^Options of/)).toHaveCount(2);
  await page.getByRole('link', { name: 'Stripe' }).last().click();
  await app.answer('You have already linked your stripe!', 'OK');

  await app.button(/^Skin Club/).click();
  await expect(app.heading('Skin Club transactions')).toBeVisible();
  // The wheel acts on what lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(200, 500);
  // A turn of the wheel does nothing while a page is still loading, so it is repeated until three
  // requests are there. The first has an empty cursor, and the next two continue after 26 and 6,
  // which are 20 apart, like the limit.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(backend.bodiesSentTo(API_URL.GET_CLIENT_SUBSCRIPTION_PAYMENTS)).toEqual(
      ['', 26, 6].map((after) => ({ limit: 20, elementId: 1, after })),
    );
  }).toPass({ intervals: [100] });
  await app.button('Back').click();

  await app.button('Add subscription').click();
  await app.button('Skip').click();
  // The list was opened for one client, so the form has nobody to search for.
  await expect(app.button(/^Search Client/)).toBeHidden();
  await expect(app.field('Subscription Amount')).toHaveValue('0');
  await app.fill({
    'Client Name': 'Liv',
    'Client Email': 'liv@example.com',
    'Subscription Name': 'Glow',
    'Subscription Amount': '65.5',
  });
  await app.choose('Select interval', 'Yearly');
  await app.button('SEND TO CLIENT').click();
  await app.readBanner('Subscription sent successfully.');
  // The client is the `elementId` the list was opened with. With no treatment chosen, `treatments`
  // is 0 and not an empty list, and the typed amount is sent as it is.
  expect(backend.bodiesSentTo(API_URL.SEND_CLIENT_SUBSCRIPTION)).toMatchObject([
    { subscription_amount: '65.5', client_id: 1, clinic_id: 1, treatments: 0 },
  ]);
  await app.button('Options of Glow').click();
  await app.button('Delete').click();
  await app.answer('to delete this subscription?', 'Yes');
  // Back to the two that were there at the start.
  await expect(app.button(/^Options of/)).toHaveCount(2);
});

test('an amount that was typed stays when the only clinic comes late', async ({ app, backend }) => {
  await startWithStripe(app, 'prescriber');
  // The failure is planned before the form opens, so its first load of the clinics goes wrong and
  // the form stands there without any.
  backend.failOnce(API_URL.CLINICS_LIST, 500);
  await app.open('NewClientSubscription', { elementId: 1 });
  await app.answer('there was a problem', 'OK');
  await app.button('Skip').click();
  await app.fill({ 'Subscription Amount': '65.5' });
  // No option is named here, as the tap is there to have the clinics asked for again. The pattern
  // below needs text after the label, so it matches once a clinic has been filled in.
  await app.choose('Select Clinic');
  await expect(app.button(/^Select Clinic.+/)).toBeVisible();
  // The clinic was filled in after the amount was typed, and must not put another amount in its
  // place.
  await expect(app.field('Subscription Amount')).toHaveValue('65.5');
});
