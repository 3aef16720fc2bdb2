import type { Flag, Id } from '@/constants';
import { showMessage } from '@/services/banner';
import type { Failure } from '@/services/envelope';
import { openOutsideUntilBack } from '@/services/links';
import { endSession, startSession } from '@/services/session';
import { Actions } from '@/store';
import { keepOpenOrders, openOrdersOf } from './openOrders';
import { askBeforeOrder, confirmPayment, payOnPage } from './payOnPage';

jest.mock('@/services/links', () => ({ openPage: async () => false, openOutsideUntilBack: jest.fn() }));
jest.mock('@/services/banner');
jest.mock('@/store', () => ({ ...jest.requireActual('@/store'), answerTo: jest.fn() }));

const askStatus = Actions.orderCheckPaymentStatusWatcher;
const basket = askStatus.type;
const { answerTo } = jest.requireMock('@/store');

/** What the server says of each order. */
function serverSays(answers: Record<string, Flag | Failure['kind']>) {
  answerTo.mockImplementation(async (_: unknown, { elementId }: { elementId: Id }, reject: (why: Failure) => void) => {
    const answer = answers[elementId];
    if (typeof answer === 'string') return reject({ kind: answer as Failure['kind'] });
    return { success: true, data: { paymentCompleted: answer } };
  });
}

beforeEach(async () => {
  jest.clearAllMocks();
  await startSession('token', { usr_id: 7 } as object);
  await keepOpenOrders(basket, []);
});

test('without an in-app browser the page opens outside, and the status is asked on return', async () => {
  let comeBack = (_: boolean) => {};
  const hasLeft = new Promise<void>((leave) =>
    jest.mocked(openOutsideUntilBack).mockImplementation(() => {
      leave();
      return new Promise((resolve) => (comeBack = resolve));
    }),
  );
  const paying = payOnPage({ url: 'https://pay.example/7', orderId: 7, askStatus });
  await hasLeft;
  expect(answerTo).not.toHaveBeenCalled();
  serverSays({ 7: 0 });
  comeBack(true);
  expect(await paying).toEqual({});
  expect(showMessage).toHaveBeenCalledWith('error', 'ERROR', 'Your payment was not successful!');
});

test('the page does not open for an account that has been signed out while its sheet slid away', async () => {
  const paying = payOnPage({ url: 'https://pay.example/8', pause: 50, orderId: 8, askStatus });
  await endSession();
  await paying;
  expect(openOutsideUntilBack).not.toHaveBeenCalled();
});

const placedAt = Date.now();
const tries = (...unpaid: boolean[]) => unpaid.map((wasUnpaid, place) => ({ id: 9 - place, wasUnpaid, placedAt }));

test.each<[string, boolean[], Parameters<typeof serverSays>[0], 'free' | 'paid' | 'unknown']>([
  ['nothing is open', [], {}, 'free'],
  ['the last is unpaid still', [true], { 9: 0 }, 'free'],
  ['the one before has been reported', [true, true], { 9: 0, 8: 1 }, 'paid'],
  ['the server has dropped what was never paid', [true, true], { 9: 'refused', 8: 0 }, 'free'],
  ['the server refuses to tell of one that may be paid', [false], { 9: 'refused' }, 'unknown'],
  ['there is no answer', [true, true], { 9: 'broken', 8: 1 }, 'unknown'],
])('before the next order: %s', async (_, unpaid, answers, expected) => {
  await keepOpenOrders(basket, tries(...unpaid));
  serverSays(answers);
  expect(await askBeforeOrder(askStatus)).toBe(expected);
  const isLeftOpen = (await openOrdersOf(basket)).some(({ wasUnpaid }) => !wasUnpaid);
  expect([isLeftOpen, jest.mocked(showMessage).mock.calls.length]).toEqual(
    expected === 'unknown' ? [true, 1] : [false, 0],
  );
});

test('an order that the user has given up is still asked about, but holds up no other', async () => {
  await keepOpenOrders(basket, [{ ...tries(true)[0], isGivenUp: true }]);
  serverSays({ 9: 'broken' });
  expect(await askBeforeOrder(askStatus)).toBe('free');
  serverSays({ 9: 1 });
  expect(await askBeforeOrder(askStatus)).toBe('paid');
});

test('an unpaid order is remembered until it is reported, and then the message tells that it was the earlier', async () => {
  await keepOpenOrders(basket, tries(false, true));
  serverSays({ 9: 0, 8: 0 });
  expect(await confirmPayment(askStatus)).toEqual({});
  expect(await openOrdersOf(basket)).toEqual(tries(true, true));
  serverSays({ 9: 0, 8: 1 });
  expect(await confirmPayment(askStatus)).toEqual({ paidId: 8 });
  expect(showMessage).toHaveBeenLastCalledWith('success', 'SUCCESS', expect.stringMatching(/^Your earlier payment/));
  // The other may have been for other things.
  expect(await openOrdersOf(basket)).toEqual(tries(true));
});
