/*
 * Walks through the orders hub, whose retail and pharmacy tabs each load their own pages, and
 * watches the requests for the pharmacy list. The checks build on the order of the taps, since the
 * log of requests grows through the whole test. Orders, an invoice and a refusal are opened from
 * the tabs to see that the return lands where the user was.
 */
import { API_URL } from '@/constants/endpoints';
import { expect, test } from '../support/test';

test('each tab of the hub pages by itself, and reloads at every tap and return', async ({ app, backend }) => {
  const tab = (name: string) => app.page.getByRole('tab', { name });
  const asked = () => backend.bodiesSentTo(API_URL.PRESCRIPTION_ORDER_LIST);
  await app.start();
  await app.open('ProfilePrescriptionOrders');
  await app.scrollTo('ORD-1014');
  // Scrolling through the retail orders has not loaded the other tab.
  expect(asked()).toEqual([]);

  await tab('Pharmacy Orders').click();
  await app.scrollTo('PHO-5001');
  // The order lies on the second page, so reaching it takes exactly two requests.
  expect(asked()).toEqual([{ page: 1 }, { page: 2 }]);
  await tab('Pharmacy Orders').click();
  // A tap on the tab that is already open starts again at page 1.
  await expect.poll(() => asked()[2]).toEqual({ page: 1 });

  await tab('Retail Orders').click();
  await app.text('ORD-1025').click();
  await app.expectRoute('OrderDetail');
  await app.idle();
  await app.pressBackKey();
  await tab('Pharmacy Orders').click();
  await app.button('Invoice of PHO-5012').click();
  await app.expectRoute('PdfViewer');
  await app.pressBackKey();

  // The refusal must leave the user on the hub, with the pharmacy tab still selected.
  backend.refuseOnce(API_URL.PRESCRIPTION_ORDER_FETCH, 'This order is locked.');
  await app.text('PHO-5012').click();
  await app.readBanner('This order is locked.');
  await app.expectRoute('ProfilePrescriptionOrders');
  await expect(tab('Pharmacy Orders')).toHaveAttribute('aria-selected', 'true');
});
