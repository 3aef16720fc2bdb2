/*
 * Checks which screen a push notification opens, with what parameters, and whether it is pushed or
 * raised. The navigation calls are mocked, so the tests read the route and its parameters from the
 * mock's last call.
 */
import { pushRoute, raiseRoute } from '@/navigation/openRoute';
import { screenOfNotification } from './notificationScreens';

// `tellRoute` needs a mock too, because the consent form case calls it before it pushes.
jest.mock('@/navigation/openRoute', () => ({ pushRoute: jest.fn(), raiseRoute: jest.fn(), tellRoute: jest.fn() }));

/**
 * The three ids differ, so an id read from the wrong field fails the test.
 */
const fields = { consent_form_id: '11', client_id: '22', from_user_id: '33', user_name: 'Daniel Osei' };
const chat = (picture: string) => [
  'PrescriberChatSingle',
  { elementId: '33', name: 'Daniel Osei', to_profile_pic: picture, from_profile_pic: picture },
];

test.each([
  ['completed-client-consent-form', undefined, ['EditConsentFormFull', { elementId: '11' }]],
  ['deposit-paid', undefined, ['Deposit']],
  ['client-booking-created', undefined, ['CalendarRecords']],
  ['medical-form-completed', undefined, ['MedicalForm', { elementId: '22', returns: true }]],
  ['prescriber-connection-request', undefined, ['PendingPrescriberConnectRequests']],
  ['connection-request-update', undefined, ['NonPrescriberDirectory']],
  ['prescription-status-update', undefined, ['PrescriptionRequests']],
  ['create-prescription-to-practitioner', undefined, ['PrescriptionRequests']],
  ['prescription-fees-paid', undefined, ['PrescriptionRequests']],
  ['prescriber-connected', undefined, ['PrescriberDirectory']],
  ['chat-message-received', { image: 'a.png' }, chat('a.png')],
  ['chat-message-received', '{"image":"a.png"}', chat('a.png')],
  ['chat-message-received', '{"ima', chat('')],
  ['chat-message-received', undefined, chat('')],
])('%s, with the user data %j', (custom_type, to_user_data, opened) => {
  // If no screen is found, nothing opens, `lastCall` stays undefined and the comparison below
  // fails.
  screenOfNotification({ ...fields, custom_type, to_user_data })?.open();
  // What a client has sent opens above a form that may be half filled in.
  const open = custom_type.includes('completed') ? pushRoute : raiseRoute;
  expect(jest.mocked(open).mock.lastCall).toEqual(opened);
  // Several rows in succession expect the same route. Without this, a row that opened nothing
  // could pass on the call of the row before.
  jest.clearAllMocks();
});

// `constructor` is a name that plain objects inherit, so it shows that only the table's own keys
// count. The last row has a known type but no `client_id`.
test.each([
  null,
  '' as const,
  {},
  { custom_type: 'new-kind' },
  { custom_type: 'constructor' },
  { custom_type: 'medical-form-completed' },
])('%j names no screen', (data) => expect(screenOfNotification(data)).toBeUndefined());
