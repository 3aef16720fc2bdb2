/*
 * Checks how answers change the prescriber state, by dispatching actions to the real store and
 * replying through a fake service. Within a test the steps build on the state the previous one
 * left, so their order matters.
 */
import { sent, settle } from '../../../tests/support/fakeService';
import { Actions, dispatch, store } from '..';
import type { UserRecord } from '../accounts/types';
import { ownPrescriberRecord } from './ownRecord';

const held = () => store.getState().prescriberReducer;

/**
 * The reply goes to the request sent last, so the action has to settle into a sent request first;
 * otherwise an older one could be answered.
 */
async function answered(action: { type: string }, data: object, success = true) {
  dispatch(action);
  await settle();
  await sent.at(-1)!.reply({ success, data });
}

test('an export keeps the fees, and an empty answer empties them', async () => {
  await answered(Actions.prescriptionFeesWatcher({}), { elements: [{ month: 1 }] });
  await answered(Actions.prescriptionFeesWatcher({ action: 'export' }), { elements: [] });
  expect(held().prescriptionFees).toHaveLength(1);
  // Without an action the request counts as a view, so the same empty answer now clears the row.
  await answered(Actions.prescriptionFeesWatcher({ year: 2020 }), { elements: [] });
  expect(held().prescriptionFees).toEqual([]);
});

test("another person's profile is never taken for the user's own", async () => {
  dispatch(Actions.getProfileSuccess({ usr_id: 5 } as UserRecord));
  // The ids differ in type, "5" against 5, and must still match.
  await answered(Actions.prescriberFetchWatcher({}), { element: { id: 70, user_id: '5' } });
  expect(ownPrescriberRecord(store.getState())?.id).toBe(70);
  await answered(Actions.prescriberFetchWatcher({}), { element: { id: 71 } });
  expect(ownPrescriberRecord(store.getState())?.id).toBe(71);
  // The record id equals the user's `usr_id` of 5, but only `user_id` is compared, and 6 is not 5.
  await answered(Actions.prescriberFetchWatcher({ elementId: 5 }), { element: { id: 5, user_id: 6 } });
  expect(ownPrescriberRecord(store.getState())).toBeUndefined();
});
