import { API_URL } from '@/constants/endpoints';
import { ordersOf } from '../../backend/checkout/orders';
import { expect, test } from '../support/test';

test('orders come page by page, and open with their refunds and back orders', async ({ app, backend }) => {
  await app.start();
  const [newest, second] = ordersOf(app.account);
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
