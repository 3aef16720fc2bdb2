import { stockistControls } from './stockistControls';

test.each([
  [{ vendor_request_status: null, allow_reminder: true }, ['arrow-upward Details', 'notifications-active Remind']],
  [{ vendor_request_status: 'requested' }, []],
  [{ vendor_request_status: 'rejected', rejection_note: '' }, ['sync Details']],
  [{ vendor_request_status: 'rejected', rejection_note: 'No' }, ['sync Details', 'visibility Note']],
  [{ vendor_request_status: 'accepted', rejection_note: 'Old' }, ['visibility Details']],
])('%j offers %j', (row, expected) => {
  const controls = stockistControls({ vnd_id: 1, vnd_name: 'A', ...row }, jest.fn(), jest.fn());
  expect(controls.map(({ icon, label }) => `${icon} ${label}`)).toEqual(expected);
});
