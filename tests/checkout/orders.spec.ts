/*
 * Checks the list of orders and the page of a single order against the backend's records. The
 * tests change those records, or the answer on its way to the app, before the screen that shows
 * them is opened.
 */
import { API_URL } from '@/constants/endpoints';
import { ordersOf } from '../../backend/checkout/orders';
import { expect, test } from '../support/test';

test('orders come page by page, and open with their refunds and back orders', async ({ app, backend }) => {
  await app.start();
  const [newest, second] = ordersOf(app.account);
  // These edits reach the app because they are made on the backend's own objects, and they must
  // come before the list loads. The empty parcel without a delivery option is the one expected to
  // show "Free delivery".
  newest.parcels.push({ seller: 'Lumen Skin Lab', lines: [], option: null });
  second.isPaid = false;
  await app.open('Order');
  await expect(app.button('Invoice of ORD-1025')).toBeVisible();
  await expect(app.button('Invoice of ORD-1024')).toBeHidden();

  backend.refuseOnce(API_URL.ORDER_FETCH, 'Not found');
  await app.text('ORD-1024').click();
  await app.readBanner('Not found');
  await app.expectRoute('Order');

  await app.text('ORD-1025').click();
  await expect(app.group('Derma Direct')).toContainText('Velura Deep 1ml X 2£0.00£129.00');
  await expect(app.text('Aqualis Booster 2ml... X 1 (Refunded)')).toBeVisible();
  await expect(app.text(/it will be delivered on 14 March$/)).toBeVisible();
  await expect(app.group('Lumen Skin Lab')).toContainText('Free delivery');
  await expect(app.group('Refunded Amount')).toContainText('£ 82.25');
  await expect(app.group('Products')).toContainText('£129.00');
  await expect(app.group('Discount')).toBeHidden();

  await app.pressBackKey();
  await app.scrollTo('ORD-1014');
});

test('the products of an order add up, whichever sign its discount has', async ({ app, page }) => {
  await app.start();
  const gloves = { name: 'Nitrile Gloves (100)', quantity: 2, price: 799, discount: 160 };
  const [order] = ordersOf(app.account);
  order.parcels = [{ seller: 'Clinic Essentials', lines: [gloves], option: null }];
  // Two pairs at 799 pence make £15.98, and the discount of 2 x 160 pence must not change that sum
  // under either sign.
  for (const discount of ['3.20', '-3.20']) {
    // Playwright asks the route registered last first, so the second pass gets its own discount
    // although the first handler is still there.
    await page.route(`**/${API_URL.ORDER_FETCH}`, async (route) => {
      const response = await route.fetch();
      const json = await response.json();
      json.data.element.ord_discount_amount = discount;
      await route.fulfill({ response, json });
    });
    await app.open('OrderDetail', { elementId: order.id });
    await expect(app.group('Discount')).toContainText(discount);
    await expect(app.group('Products')).toContainText('£15.98');
    await app.pressBackKey();
  }
});
