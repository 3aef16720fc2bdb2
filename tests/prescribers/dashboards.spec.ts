import { API_URL } from '@/constants/endpoints';
import { addMessage } from '../../backend/chat/conversations';
import { expect, test } from '../support/test';
import { card, search } from './steps';

test('an applicant follows the pharmacies, and is moved on once approved', async ({ app, backend }) => {
  await app.start({ as: 'unregistered' });
  await app.button(/^PRESCRIPTION SERVICES/).click();
  await expect(app.button('My Rx Account')).toBeVisible();
  await app.button('Search Prescribers').click();
  await app.button('Reviews of prescriber').first().click();
  await app.answer('You are waiting for the pharmacies approval', 'OK');
  await expect(app.button('Register')).toBeHidden();
  await app.button('Back').click();

  await app.button('My Stockists').click();
  await app.button('Note: Northgate Pharmacy').click();
  await app.answer('Your insurance certificate has expired.', 'OK');
  await app.button('Remind: Meridian Pharmacy').click();
  await app.answer('Are you sure you want send reminder to this pharmacy for your request?', 'YES');
  await app.readBanner('Reminder sent');
  await expect(card(app, 'Meridian Pharmacy').getByRole('button')).toHaveCount(1);
  await app.button('Details: Northgate Pharmacy').click();
  await expect(app.sheet('Northgate Pharmacy')).toContainText('northgate@example.com');
  await app.button('Close').click();

  await search(app, 'Search Pharmacies', 'north');
  await expect(app.page.getByRole('listitem')).toHaveText([/Northgate Pharmacy.*Rejected/]);
  const release = backend.slowOnce(API_URL.GET_PROFILE);
  await app.button('Back').click();
  await app.open('PrescriberPharmacies');
  await expect(app.field('Search Pharmacies')).toHaveValue('north');
  await expect(app.page.getByRole('listitem')).toHaveText([/Northgate/]);

  app.account.user.user_roles = [0, 4];
  release();
  await expect(app.heading('Practitioner Dashboard')).toBeVisible();
  await expect(app.button('Prescription Basket, 0 waiting')).toBeVisible();
});

test('in a country without prescribing the dashboard still loads, and the search does not', async ({
  app,
  backend,
}) => {
  backend.account('prescriber').user.user_country_options!.prescriber_status = 'inactive';
  await app.start({ as: 'prescriber' });
  await app.open('PrescriberDashboard');
  await expect(app.text('Coming soon...')).toBeVisible();
  await expect.poll(() => backend.bodiesSentTo(API_URL.GET_PRESCRIBER_CHAT_UNREAD_COUNT)).toHaveLength(1);

  await app.open('Prescriber');
  await app.button('Invite').click();
  await expect(app.text('Coming soon...')).toBeVisible();
  await expect(app.sheet()).toHaveCount(0);
  expect(backend.bodiesSentTo(API_URL.PRESCRIBER_SEARCH)).toEqual([]);
});

test('the chat badge shows the unread messages', async ({ app, backend }) => {
  const [from, to] = [backend.account('prescriber').user.usr_id, backend.account('practitioner').user.usr_id];
  for (const text of ['Hello', 'Are you there?']) addMessage(backend, from, to, text);
  await app.start();
  await app.open('NonPrescriberDashboard');
  await expect(app.button('Prescriber Chat, 2 waiting')).toBeVisible();
  await app.idle();
  addMessage(backend, from, to, 'One more');
  await app.leaveAndReturn();
  await app.button('Prescriber Chat, 3 waiting').click();
  await expect.poll(app.route).toMatchObject({ name: 'PrescriberChatList' });
});
