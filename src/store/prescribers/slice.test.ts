import { sent, settle } from '../../../tests/support/fakeService';
import { Actions, dispatch, store } from '..';
import type { UserRecord } from '../accounts/types';
import { ownPrescriberRecord } from './ownRecord';

const held = () => store.getState().prescriberReducer;

async function answered(action: { type: string }, data: object, success = true) {
  dispatch(action);
  await settle();
  await sent.at(-1)!.reply({ success, data });
}

const requestsPage = (page: number, elements: object[]) =>
  answered(Actions.prescriptionRequestsListWatcher({ page, search: '', 'request-from-section': 'all' }), {
    elements,
    total: 9,
    listType: 'prescriber',
  });

test('a later page updates known rows in place, an export changes nothing, and page 1 starts afresh', async () => {
  await requestsPage(1, [{ id: 1, name: 'A', note: 'kept' }, { id: 2 }]);
  await requestsPage(2, [{ id: '1', name: 'B' }, { id: 3 }]);
  const exported = { limit: -1, search: '', 'request-from-section': 'fulfilled', action: 'export' } as const;
  await answered(Actions.prescriptionRequestsListWatcher(exported), {});
  expect(held()).toMatchObject({ totalPrescriptionRequests: 9, prescriptionRequestsDataType: 'prescriber' });
  expect(held().prescriptionRequests).toEqual([{ id: '1', name: 'B', note: 'kept' }, { id: 2 }, { id: 3 }]);

  await answered(Actions.prescriptionRerequestNotifyWatcher({ elementId: 1 }), { element: { id: 1, name: 'C' } });
  await answered(Actions.prescriptionRequestsArchiveWatcher({ elementId: 2 }), { element: { id: '2' } });
  await answered(Actions.prescriptionRequestPaymentReminderWatcher({ elementId: 3 }), {});
  expect(held().prescriptionRequests).toEqual([{ id: 1, name: 'C' }, { id: 3 }]);
  expect(held().totalPrescriptionRequests).toBe(8);

  await requestsPage(1, [{ id: 4 }]);
  expect(held().prescriptionRequests).toEqual([{ id: 4 }]);
});

test('a request leaves the inbox only when the server has taken the rejection', async () => {
  await answered(Actions.productPrescriptionRequestsListWatcher({ page: 1, search: '', status: 'pending' }), {
    elements: [{ id: 1 }, { id: 2 }],
    total: 2,
  });
  const reject = (success: boolean) =>
    answered(Actions.productPrescriptionRejectWatcher({ elementId: '1', note: 'No' }), {}, success);
  await reject(false);
  expect(held().productPrescriptionRequests).toHaveLength(2);
  await reject(true);
  expect(held().productPrescriptionRequests).toEqual([{ id: 2 }]);
});

test.each([
  [true, { newStatus: 'resubmitted', newStatusReadable: 'Resubmitted' }, 'Resubmitted'],
  [false, { newStatus: 'accepted', newStatusReadable: 'Approved' }, 'Approved'],
  [false, {}, 'Rejected'],
])('a resubmit with success %s and %j leaves the pharmacy %s', async (success, data, display_status) => {
  const elements = [1, 2].map((vnd_id) => ({ vnd_id, vnd_name: `Pharmacy ${vnd_id}`, display_status: 'Rejected' }));
  await answered(Actions.prescriberPharmaciesListWatcher({ page: 1, search: '' }), { elements, total: 2 });
  await answered(Actions.prescriberPharmaciesRequestResubmitWatcher({ vendorId: '2' }), data, success);
  expect(held().prescriberPharmacies).toMatchObject([
    { display_status: 'Rejected' },
    { id: 2, name: 'Pharmacy 2', display_status },
  ]);
});

test('an export keeps the fees, and an empty answer empties them', async () => {
  await answered(Actions.prescriptionFeesWatcher({}), { elements: [{ month: 1 }] });
  await answered(Actions.prescriptionFeesWatcher({ action: 'export' }), { elements: [] });
  expect(held().prescriptionFees).toHaveLength(1);
  await answered(Actions.prescriptionFeesWatcher({ year: 2020 }), { elements: [] });
  expect(held().prescriptionFees).toEqual([]);
});

test("another person's profile is never taken for the user's own", async () => {
  dispatch(Actions.getProfileSuccess({ usr_id: 5 } as UserRecord));
  await answered(Actions.prescriberFetchWatcher({}), { element: { id: 70, user_id: '5' } });
  expect(ownPrescriberRecord(store.getState())?.id).toBe(70);
  await answered(Actions.prescriberFetchWatcher({ elementId: 5 }), { element: { id: 5, user_id: 6 } });
  expect(ownPrescriberRecord(store.getState())).toBeUndefined();
});
