import { showMessage } from '@/services/banner';
import { openOutsideUntilBack } from '@/services/links';
import { endSession, startSession } from '@/services/session';
import { Actions, dispatch } from '@/store';
import { payOnPage } from './payOnPage';

jest.mock('@/services/links', () => ({ openPage: async () => false, openOutsideUntilBack: jest.fn() }));
jest.mock('@/services/banner');
jest.mock('@/store', () => ({ ...jest.requireActual('@/store'), dispatch: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

test('without an in-app browser the page opens outside, and the status is asked on return', async () => {
  let comeBack = (_: boolean) => {};
  const hasLeft = new Promise<void>((leave) =>
    jest.mocked(openOutsideUntilBack).mockImplementation(() => {
      leave();
      return new Promise((resolve) => (comeBack = resolve));
    }),
  );
  const onPaid = jest.fn();
  const paying = payOnPage({
    url: 'https://pay.example/7',
    orderId: 7,
    askStatus: Actions.orderCheckPaymentStatusWatcher,
    onPaid,
  });
  await hasLeft;
  expect(dispatch).not.toHaveBeenCalled();

  jest.mocked(dispatch).mockImplementation((action) => {
    const asked = action as ReturnType<typeof Actions.orderCheckPaymentStatusWatcher>;
    expect(asked.payload).toEqual({ elementId: 7 });
    asked.resolve?.({ success: true, data: { paymentCompleted: '0' } });
  });
  comeBack(true);
  await paying;
  expect(showMessage).toHaveBeenCalledWith('error', 'ERROR', 'Your payment was not successful!');
  expect(onPaid).not.toHaveBeenCalled();
});

test('the page does not open for an account that has been signed out while its sheet slid away', async () => {
  await startSession('token', {});
  const paying = payOnPage({
    url: 'https://pay.example/8',
    pause: 50,
    orderId: 8,
    askStatus: Actions.orderCheckPaymentStatusWatcher,
    onPaid() {},
  });
  await endSession();
  await paying;
  expect(openOutsideUntilBack).not.toHaveBeenCalled();
});
