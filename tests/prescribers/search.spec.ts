import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { card, chooseFor, expectOpened, member, search } from './steps';

async function rate(app: App, stars: string, review: string) {
  await app.page.getByRole('radio', { name: stars }).click();
  await app.field('Review').fill(review);
  await app.button('Submit').click();
}

test('prescribers are found near a picked place and by name', async ({ app, backend }) => {
  const searches = () => backend.bodiesSentTo(API_URL.PRESCRIBER_SEARCH);
  const first = app.page.getByRole('listitem').first();
  await app.start();
  await app.open('Prescriber');
  await expect(first).toContainText(/Daniel Osei.*£25.00.*Doctor.*Fast & Reliable.*London/);
  await app.scrollTo('Alan Birch');

  await app.button(/^Select Location/).click();
  await search(app, 'Search', 'george');
  await app.text(/^33 George Street/).click();
  await expect
    .poll(searches)
    .toContainEqual(expect.objectContaining({ page: 1, latitude: 55.9536, longitude: -3.1972 }));
  await expect(card(app, 'Farah Malik')).toBeInViewport();
  await expect(card(app, 'Daniel Osei')).not.toBeInViewport();

  await search(app, 'Search Prescriber', 'nobody');
  await expect(app.text('No prescriber available!')).toBeVisible();
  await search(app, 'Search Prescriber', 'osei');
  await app.button('Clear location').click();
  await expect
    .poll(() => searches().at(-1))
    .toMatchObject({ page: 1, latitude: 0, longitude: 0, 'search-keyword': 'osei' });

  const { id, user } = member(app, 'Daniel Osei');
  await chooseFor(app, 'Daniel Osei', 'Chat');
  const count = searches().length;
  await expectOpened(app, 'PrescriberChatSingle', { elementId: user.usr_id, prescriberId: id, from_profile_pic: '' });
  await app.button('Reviews of Daniel Osei').click();
  await expectOpened(app, 'PrescriberReview', { elementId: id });
  expect(searches()).toHaveLength(count);
});

test('a review is written on the profile and deleted in the list', async ({ app, backend }) => {
  await app.start();
  await app.open('Prescriber');
  await chooseFor(app, 'Daniel Osei', 'Submit Review');
  await app.button('Submit').click();
  await app.readBanner('Please rate prescriber.');
  await rate(app, '1 star', 'Slow.');
  await app.readBanner('once it has been checked');
  await expect.poll(() => backend.bodiesSentTo(API_URL.PRESCRIBER_SEARCH)).toHaveLength(2);

  await chooseFor(app, 'Daniel Osei', 'View Profile');
  await expect(app.heading('Daniel Osei')).toBeVisible();
  await expect(app.text('Prescription Fee: £25.00')).toBeVisible();
  await app.button('Submit Review').click();
  await rate(app, '4 stars', '');
  await app.readBanner('Please enter prescriber message.');
  await rate(app, '4 stars', 'Quick and kind.');
  await app.readBanner('Review submitted');
  await expect(app.page.getByRole('article').first()).toContainText(/Amelia Hart.*Quick and kind\./);
  await expect(app.button('Submit Review')).toBeHidden();

  await app.text('See all').click();
  await app.button('Delete review').click();
  await app.answer('Are you sure you want to delete this review?', 'YES');
  await app.readBanner('Review deleted');
  await expect(app.text('Quick and kind.')).toBeHidden();
  await app.scrollTo('Nina Kapoor');
});

test('a profile follows a request to connect, and closes when it cannot be loaded', async ({ app, backend }) => {
  await app.start();
  await app.open('Prescriber');
  backend.refuseOnce(API_URL.PRESCRIBER_DETAILS, 'Not available.');
  await app.text('Callum Frost').click();
  await app.readBanner('Not available.');
  await expect.poll(app.route).toMatchObject({ name: 'Prescriber' });

  await app.text('Callum Frost').click();
  await app.button('Request to Connect').click();
  await app.answer('request to connect', 'YES');
  await app.readBanner('Connection request sent');
  await expect(app.button('Request to Connect')).toBeHidden();
  await expect(app.button('Create a Prescription')).toBeHidden();

  await app.button('Back').click();
  await app.idle();
  await app.button('Options for Callum Frost').click();
  await expect(app.sheet('Options').getByRole('button')).toHaveText(['View Profile', 'Cancel']);
});

test('a request that was taken shows as one, though nothing can be read again', async ({ app, backend }) => {
  await app.start();
  await app.open('Prescriber');
  await app.text('Callum Frost').waitFor();
  backend.refuseOnce(API_URL.PRESCRIBER_SEARCH, 'No list.');
  await chooseFor(app, 'Callum Frost', 'Request to Connect');
  await app.answer('request to connect', 'YES');
  await app.readBanner('No list.');
  await app.button('Options for Callum Frost').click();
  await expect(app.sheet('Options').getByRole('button')).toHaveText(['View Profile', 'Cancel']);

  await app.open('PrescriberDetail', { elementId: member(app, 'Keira Doyle').id });
  backend.refuseOnce(API_URL.PRESCRIBER_DETAILS, 'No profile.');
  await app.button('Request to Connect').click();
  await app.answer('request to connect', 'YES');
  await app.readBanner('No profile.');
  await expect(app.button('Request to Connect')).toBeHidden();
});

test('a review keeps its text when it cannot be sent, and stays with its prescriber', async ({ app, backend }) => {
  await app.start();
  await app.open('PrescriberDetail', { elementId: member(app, 'Daniel Osei').id });
  await app.button('Submit Review').click();
  backend.refuseOnce(API_URL.SUBMIT_PRESCRIBER_REVIEW, 'Not now.');
  await rate(app, '4 stars', 'Quick and kind.');
  await app.readBanner('Not now.');
  await expect(app.field('Review')).toHaveValue('Quick and kind.');

  await app.open('PrescriberDetail', { elementId: member(app, 'Beatrice Lowe').id });
  await expect(app.heading('Beatrice Lowe')).toBeVisible();
  await expect(app.sheet('Rate Prescriber')).toHaveCount(0);
});

test('after a request to connect far down the list, the user is still there', async ({ app }) => {
  await app.start();
  await app.open('Prescriber');
  await app.scrollTo('Alan Birch');
  await chooseFor(app, 'Alan Birch', 'Request to Connect');
  await app.answer('request to connect', 'YES');
  await app.readBanner('Connection request sent');
  await app.idle();
  await expect(card(app, 'Alan Birch')).toBeInViewport();
  await app.button('Options for Alan Birch').click();
  await expect(app.sheet('Options').getByRole('button', { name: 'View Profile' })).toBeVisible();
  await expect(app.sheet('Options').getByRole('button', { name: 'Request to Connect' })).toHaveCount(0);
});

test('a prescriber writes to a colleague and invites another', async ({ app, backend }) => {
  await app.start({ as: 'prescriber' });
  await app.open('Prescriber');
  await chooseFor(app, 'Beatrice Lowe', 'Contact');
  await app.button('Send').click();
  await app.readBanner('Please enter the message.');
  await app.field('Message').fill('Can you cover for me?');
  await app.button('Send').click();
  await app.readBanner('Your message has been sent.');
  expect(backend.bodiesSentTo(API_URL.PRESCRIBER_CONTACT)).toEqual([
    {
      name: 'Daniel',
      email: 'prescriber@example.com',
      phone: '07700900123',
      message: 'Can you cover for me?',
      prescriber: member(app, 'Beatrice Lowe').id,
      phone_no_country: '44',
      user_country_code: 'gb',
      is_prescriber: 1,
    },
  ]);

  const email = app.field("Enter prescriber's email");
  await app.button('Invite').click();
  for (const [address, message] of [
    ['colleague', 'Please enter valid email.'],
    ['beatrice.lowe@example.com', 'already joined'],
    ['colleague@example.com', 'Invitation sent'],
  ]) {
    await email.fill(address);
    await app.button('Send').click();
    await app.readBanner(message);
  }
  await expect(email).toBeHidden();
  await app.button('Invite').click();
  await expect(email).toHaveValue('');
});

test('a plain user sees nobody by name, and is led to the registration', async ({ app }) => {
  await app.start({ as: 'norole' });
  await app.button(/^PRESCRIPTION SERVICES/).click();
  await expect(app.button('Register')).toBeVisible();
  await expect(app.text('Daniel Osei').locator('..')).toHaveCSS('filter', /blur/);
  await expect(app.button(/Daniel/)).toHaveCount(0);
  await chooseFor(app, 'prescriber', 'Contact me');
  await app.answer('Apply for registration in order to use this feature!', 'OK');

  await app.open('PrescriberDetail', { elementId: member(app, 'Daniel Osei').id });
  await app.button('Connect with me').click();
  await app.answer('Apply for registration', 'Apply');
  await expect.poll(app.route).toMatchObject({ name: 'PrescriberRegistration' });
});
