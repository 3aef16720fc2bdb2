import { actionsOf } from './rowActions';

const OWN_CLIENT = { requester_id: '7' };

test.each([
  ['all', { status: 'payment-pending', pdf: 'a' }, 'details pay pdf', 'details remind pdf'],
  ['all', { status: 'payment-pending', ...OWN_CLIENT }, 'details pay', 'details pay'],
  ['all', { status: 'rejected', allow_resubmit: '1' }, 'details rerequest edit', 'details recreate'],
  ['all', { status: 'rejected', allow_resubmit: '0' }, 'details edit', 'details'],
  ['all', { status: 'recreated', allow_resubmit: true }, 'details', 'details'],
  ['all', { status: 'accepted' }, 'details', 'details'],
  ['archived', { status: 'rejected', allow_resubmit: true }, 'details unarchive', 'details unarchive'],
  ['unfulfilled', { status: 'accepted', pdf: 'a' }, 'pay pdf', 'remind pdf'],
  ['unfulfilled', { status: 'accepted', ...OWN_CLIENT }, 'pay', 'pay'],
  ['unfulfilled', { status: 'payment-pending' }, '', ''],
  ['fulfilled', { status: 'accepted', pdf: 'a' }, '', ''],
  ['fulfilled', { pdf_url: 'a' }, 'pdf', 'pdf'],
] as const)('in "%s", %j offers the practitioner "%s" and the prescriber "%s"', (section, fields, ...offered) => {
  const row = { id: 1, prescriber_id: 7, requester_id: 8, ...fields };
  expect([true, false].map((isPractitioner) => actionsOf(section, row, isPractitioner).join(' '))).toEqual(offered);
});
