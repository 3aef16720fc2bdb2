import { API_URL } from '@/constants/endpoints';
import { expect, test } from '../support/test';
import { card, chooseFor, expectOpened, member, search, TOUR_SEEN } from './steps';

test('a link is asked for, rejected, accepted after all, and archived', async ({ app, otherApp: prescriber }) => {
  test.slow();
  await app.start({ as: 'nopanel' });
  await app.button(/^PRESCRIPTION SERVICES/).click();
  await app.button('Search Prescribers').click();
  await chooseFor(app, 'Daniel Osei', 'Request to Connect');
  await app.answer('Are you sure you want to request to connect with this prescriber?', 'YES');
  await app.readBanner('Connection request sent');
  await app.button('Back').click();
  await app.button('My Prescribers').click();
  await expect(app.text('Please connect with prescribers!')).toBeVisible();
  await app.button('Pending Prescriber Requests').click();
  await app.button('Remind: Daniel Osei').click();
  await app.answer('Are you sure you want to remind the prescriber for the request?', 'YES');
  await app.readBanner('Reminder sent');
  await expect(app.button('Remind: Daniel Osei')).toBeHidden();

  await prescriber.start({ as: 'prescriber', stored: TOUR_SEEN });
  await prescriber.button(/^PRESCRIPTION SERVICES/).click();
  await prescriber.button('Prescribing Directory, 4 waiting').click();
  await expect(prescriber.text('Total: 13')).toBeVisible();
  await prescriber.button('Pending Requests, 4 waiting').click();
  await prescriber.button('Reject: Isla Moss').click();
  await prescriber.answer('Are you sure you want to reject this request?', 'YES');
  await prescriber.readBanner('Request rejected');
  await expect(card(prescriber, 'Isla Moss')).toBeHidden();
  await prescriber.button('Back').click();
  await expect(prescriber.button('Pending Requests, 3 waiting')).toBeVisible();
  await prescriber.button('Rejected Requests').click();
  await expect(card(prescriber, 'Isla Moss').getByRole('button')).toHaveCount(2);
  await prescriber.button('Accept: Isla Moss').click();
  await prescriber.answer('Are you sure you want to accept this request?', 'YES');
  await prescriber.readBanner('Request accepted');
  await prescriber.button('Back').click();
  await expect(prescriber.text('Total: 14')).toBeVisible();

  await app.button('Back').click();
  await expect(app.button('Chat: Daniel Osei')).toBeVisible();

  await prescriber.button('I').click();
  await expect(prescriber.text('Total: 1')).toBeVisible();
  await prescriber.button('Archive: Isla Moss').click();
  await prescriber.answer('Are you sure you want to archive this practitioner?', 'YES');
  await prescriber.readBanner('Practitioner archived');
  await expect(prescriber.text('Total: 0')).toBeVisible();
  await app.pullToRefresh();
  await expect(app.text('Please connect with prescribers!')).toBeVisible();
});

test("the prescriber's directory has its tour, pages, and hands on the right ids", async ({ app, backend }) => {
  await app.start({ as: 'prescriber' });
  await app.open('PrescriberDirectory');
  await expect(app.text(/pending requests received from the practitioners/)).toBeVisible();
  await app.pressBackKey();
  await app.scrollTo('Nina Kapoor');

  await search(app, 'Search Practitioner', 'hart');
  await expect(app.text('Total: 1')).toBeVisible();
  await app.button('A').click();
  await expect
    .poll(() => backend.bodiesSentTo(API_URL.PRESCRIBER_CONNECT_LIST).at(-1))
    .toEqual({ page: 1, status: 'accepted', search: 'hart', alpha_search: 'A' });

  const { id, user } = member(app, 'Amelia Hart');
  await app.button('Chat: Amelia Hart').click();
  await expectOpened(app, 'PrescriberChatSingle', { elementId: user.usr_id, name: 'Amelia Hart' });
  await app.button('Consent forms: Amelia Hart').click();
  await expectOpened(app, 'PrescriberAttachedConsentForms', {
    behalfUserId: user.usr_id,
    behalfUserName: 'Amelia Hart',
  });
  await app.button('Amelia Hart').click();
  await expect(app.page.getByRole('group', { name: 'Phone No' })).toContainText('+44 07700900123');
  await expect(app.text(/Prescription Fee|Reviews:|Verify PIN/)).toHaveCount(0);
  await expectOpened(app, 'PrescriberDetail', { elementId: id });
  await app.button('Create prescription: Amelia Hart').click();
  await expect.poll(app.route).toMatchObject({ name: 'CreatePrescriptionRequest', params: { behalfUserId: id } });
});

test("the practitioner's directory asks only a prescriber who prescribes for the occupation", async ({ app }) => {
  await app.start();
  await app.open('NonPrescriberDirectory');
  await expect(card(app, 'Beatrice Lowe')).toContainText('Holiday: ');
  await app.button('Create prescription: Farah Malik').click();
  await app.answer('no longer prescribes for your occupation', 'OK');

  const { id, user } = member(app, 'Daniel Osei');
  await app.button('Chat: Daniel Osei').click();
  await expectOpened(app, 'PrescriberChatSingle', { elementId: user.usr_id, name: 'Daniel Osei' });
  await app.button('Create prescription: Daniel Osei').click();
  await expect
    .poll(app.route)
    .toMatchObject({ name: 'RequestPrescription', params: { prescriberUserId: id, flag: true } });
});

test('text typed during a reload counts at once, and a refused answer keeps the request', async ({ app, backend }) => {
  await app.start({ as: 'prescriber' });
  const release = backend.slowOnce(API_URL.PRESCRIBER_CONNECT_LIST);
  await app.open('PendingPrescriberConnectRequests');
  await expect.poll(() => backend.bodiesSentTo(API_URL.PRESCRIBER_CONNECT_LIST)).toHaveLength(1);
  await app.field('Search Practitioner').fill('sop');
  await expect(card(app, 'Sophie Lang')).toBeVisible();
  release();

  backend.refuseOnce(API_URL.PRESCRIBER_CONNECT_REQUEST_UPDATE, 'Not now.');
  await app.button('Accept: Sophie Lang').click();
  await app.answer('Update Request', 'YES');
  await app.readBanner('Not now.');
  await expect(app.page.getByRole('listitem')).toHaveText([/Sophie Lang/]);
});
