/*
 * Sends clinic deletions through the fake service and checks when the full clinic list is
 * requested afterwards, and that its answer still reaches the store after a cancel.
 */
import { sent, settle } from '../../../tests/support/fakeService';
import { Actions, dispatch, sendChange, store } from '..';

test('the full clinic list that follows a change outlives the next focus; a refusal is followed by none', async () => {
  sendChange(Actions.clinicDeleteWatcher, { elementId: 1 });
  await settle();
  await sent[0].reply({ success: false });
  // A list request after the refusal would make this two.
  expect(sent).toHaveLength(1);

  sendChange(Actions.clinicDeleteWatcher, { elementId: 1 });
  await settle();
  await sent[1].reply({ success: true });
  // The list request, `sent[2]`, is still unanswered here. Without `survivesFocus` its answer
  // would be dropped and the store would not change.
  dispatch(Actions.cancelAllActiveRequest());
  await sent[2].reply({ success: true, data: { elements: [{ cln_id: 2 }] } });
  expect(store.getState().generalReducer.clinics).toEqual([{ cln_id: 2 }]);
});
