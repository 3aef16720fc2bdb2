import { storage } from '@/platform/storage';
import type * as OpenOrders from './openOrders';

const signIn = (usr_id: number) => storage.setItem('USER', JSON.stringify({ usr_id }));

/** The module as it is after the app has been ended and started. */
function restarted() {
  let fresh!: typeof OpenOrders;
  jest.doMock('@/platform/storage', () => ({ storage }));
  jest.isolateModules(() => (fresh = require('./openOrders')));
  return fresh;
}

const order = (id: number, wasUnpaid = false, placedAt = Date.now()) => ({ id, wasUnpaid, placedAt });

test('each user and basket has a note, which outlives the sign-out and the end of the app', async () => {
  await signIn(7);
  const { keepOpenOrders, openOrdersOf } = restarted();
  const open = order(1);
  await keepOpenOrders('shop', [open]);
  await keepOpenOrders('pharmacy', [order(2, true)]);
  await signIn(8);
  expect(await openOrdersOf('shop')).toEqual([]);
  await keepOpenOrders('shop', []);

  await signIn(7);
  await keepOpenOrders('pharmacy', []);
  for (const module of [{ openOrdersOf }, restarted()])
    expect([await module.openOrdersOf('shop'), await module.openOrdersOf('pharmacy')]).toEqual([[open], []]);
});

test('an old order that was not paid is forgotten; one of which nobody knows is not', async () => {
  const { keepOpenOrders, openOrdersOf } = restarted();
  await keepOpenOrders('shop', [order(3, true), order(2, true, 0), order(1, false, 0)]);
  expect((await openOrdersOf('shop')).map(({ id }) => id)).toEqual([3, 1]);
});

test('a full store does not make the running app forget, and old tries go', async () => {
  const { keepOpenOrders, openOrdersOf } = restarted();
  jest.mocked(storage.setItem).mockRejectedValueOnce(new Error('full'));
  await keepOpenOrders(
    'shop',
    [5, 4, 3, 2].map((id) => order(id)),
  );
  expect((await openOrdersOf('shop')).map(({ id }) => id)).toEqual([5, 4, 3]);
});
