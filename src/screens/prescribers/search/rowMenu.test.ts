import type { UserRecord } from '@/store/accounts/types';
import type { PrescriberListItem } from '@/store/prescribers/types';
import { rowMenu } from './rowMenu';

const CONNECTED = { status_string: 'Accepted', request_status: 'accepted', user_allow_review: true };

test.each<[number[], Partial<PrescriberListItem>, string[]]>([
  [[0, 4], {}, ['Request to Connect']],
  [[0, 4], { status_string: 'N/A', user_allow_review: '0' }, ['Request to Connect']],
  [[0, 4], { status_string: 'Pending', request_status: 'pending' }, []],
  [[0, 4], CONNECTED, ['Submit Review', 'Chat', 'Create a Prescription']],
  [[0, 3], CONNECTED, ['Contact']],
  [[0, 3], { prr_usr_id: '5' }, []],
  [[3, 4], { prr_id: 5 }, ['Request to Connect', 'Contact']],
])('the roles %j on the row %j', (user_roles, row, titles) => {
  const user = { usr_id: 5, user_roles } as UserRecord;
  const menu = rowMenu({ prr_id: 70, prr_usr_id: 6, ...row }, user, { rate() {}, askToConnect() {} });
  expect(menu.map(({ title }) => title)).toEqual([...titles, 'View Profile']);
});
