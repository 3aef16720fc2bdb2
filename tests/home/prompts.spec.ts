import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { refocus, settled } from './steps';

const DAY = 86_400_000;
const VERIFY = 'VERIFY YOUR ACCOUNT';
const ASKS_TO_VERIFY = { VERIFY_ACCOUNT_POPUP: '0' };
const PHONE = 'Enter mobile number to complete your profile';
const REVIEW = 'would you mind taking a moment to review it?';

const BOTH = 'Apply to offer clients finance and pharmacy.';
const PHARMACY = 'Apply for pharmacy only.';
const FINANCE = 'Apply to offer clients finance only.';

/** Moves the clock until Home's timed check has run, which it shows by setting the next date of the review. */
async function runCheck(app: App, datedBefore: string | null = null) {
  await expect(async () => {
    await app.page.clock.fastForward(1000);
    expect(await app.stored('APP_REVIEW_WARNING')).not.toBe(datedBefore);
  }).toPass();
}

async function returnLater(app: App, days: number) {
  const dated = await app.stored('APP_REVIEW_WARNING');
  await app.open('ComingSoon');
  await app.page.clock.setSystemTime((await app.page.evaluate(() => Date.now())) + days * DAY);
  await app.button('Back').click();
  await runCheck(app, dated);
}

test('the store review is asked for every five days until it is declined', async ({ app }) => {
  await app.start({ stored: ASKS_TO_VERIFY });
  await runCheck(app);
  await expect.poll(() => app.stored('APP_REVIEW_PROCESSED')).toBe('0');
  await expect(app.sheet().or(app.alert)).toHaveCount(0);

  await returnLater(app, 5.1);
  await expect(app.alert.getByRole('button')).toHaveText(['No thanks', 'Remind me later', 'Review Now']);
  await app.answer(REVIEW, 'Remind me later');
  await returnLater(app, 5.1);
  await app.answer(REVIEW, 'No thanks');
  await returnLater(app, 5.1);
  await expect(app.alert).toHaveCount(0);
});

for (const { as, options, route } of [
  { as: 'newcomer', options: [BOTH, PHARMACY, FINANCE], route: 'CompletePrescriberProfile' },
  { as: 'norole', options: [PHARMACY], route: 'PrescriberRegistration' },
  { as: 'paylater0', options: [FINANCE], route: 'Payl8rForm' },
] as const) {
  test(`the verification prompt leads ${as} to ${route}`, async ({ app, page }) => {
    await app.start({ as, stored: ASKS_TO_VERIFY });
    await runCheck(app);
    await expect(page.getByRole('checkbox')).toContainText([...options]);
    await expect(page.getByRole('checkbox')).toHaveCount(options.length);
    await expect(page.getByRole('checkbox', { checked: true })).toContainText(options[0]);
    await app.button('COMPLETE PROFILE').click();
    await expect.poll(app.route).toMatchObject({ name: route });
  });
}

test('the verification prompt waits for the loads, takes a choice, and comes once a day', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ as: 'newcomer', stored: ASKS_TO_VERIFY });
  await runCheck(app);
  await app.pressBackKey();
  await app.button('LATER').click();

  await page.evaluate(() => localStorage.removeItem('APP_REVIEW_WARNING'));
  await app.restart();
  await runCheck(app);
  await expect(app.sheet(VERIFY)).toHaveCount(0);

  await page.clock.fastForward(DAY);
  // The new day asks for its own figures.
  await expect.poll(() => backend.bodiesSentTo(API_URL.GET_DASHBOARD_DATA)).toHaveLength(3);
  const releaseFigures = backend.slowOnce(API_URL.GET_DASHBOARD_DATA);
  await page.reload();
  await expect(app.text('Noah Finch')).toBeVisible();
  await page.clock.runFor(3000);
  await expect(app.sheet(VERIFY)).toHaveCount(0);
  releaseFigures();

  await page.getByRole('checkbox', { name: FINANCE }).click();
  await expect(page.getByRole('checkbox', { checked: true })).toContainText(FINANCE);
  await app.button('COMPLETE PROFILE').click();
  await expect.poll(app.route).toMatchObject({ name: 'Payl8rForm' });
});

test('a missing phone number is asked for, in place of the verification', async ({ app, backend }) => {
  backend.account('nophone').user.usr_ridi8ru_status = 0;
  await app.start({ as: 'nophone', stored: ASKS_TO_VERIFY });
  await runCheck(app);
  expect(await app.stored('APP_DATE')).not.toBeNull();
  await app.pressBackKey();

  const number = app.field('Enter Phone Number');
  await number.pressSequentially('08x5123 4567');
  await expect(number).toHaveValue('085123 4567');
  await app.button('SAVE').click();
  await app.answer('Please enter valid phone no!', 'OK');
  await expect(number).toHaveValue('0851234567');

  await app.button('Country, +44').click();
  await app.field('Search').fill('Ireland');
  await app.text('Ireland').click();
  backend.refuseOnce(API_URL.UPDATE_PROFILE, 'Please try again.');
  await app.button('SAVE').click();
  await app.readBanner('Please try again.');
  await expect(app.sheet()).toHaveCount(0);

  await app.pullToRefresh();
  await app.sheet(PHONE).getByRole('button', { name: 'SAVE' }).click();
  await app.readBanner('Profile updated successfully.');
  await expect(app.sheet()).toHaveCount(0);
  expect(app.account.user).toMatchObject({
    usr_phone_no: '0851234567',
    usr_phone_country: '353',
    usr_country_code: 'ie',
    usr_country: 'ie',
    usr_name: 'Omar Reid',
    usr_company_name: 'Reid Aesthetics',
    usr_readable_dob: '14-03-1988',
  });
});

test('milestones are paged through, and marked read at the opening', async ({ app, backend }) => {
  await app.start({ as: 'milestones' });
  const prompt = app.sheet('Congratulations!!!');
  await expect(prompt).toContainText('You have filled in 30 consent forms!');
  await expect.poll(() => backend.bodiesSentTo(API_URL.READ_NOTIFICATIONS)).toEqual([{ readAll: 1 }]);
  await app.button('Next').click();
  await app.button('Next').click();
  await expect(prompt).toContainText('You have made your first £500 of purchases!');
  await app.button('Close').click();
  await expect(prompt).toHaveCount(0);

  await app.pullToRefresh();
  await expect.poll(() => backend.bodiesSentTo(API_URL.GET_DASHBOARD_DATA)).toHaveLength(2);
  await app.idle();
  await expect(prompt).toHaveCount(0);
});

test('a newer version is announced once in a run', async ({ app, backend, page }) => {
  await app.start({ as: 'outdated' });
  const opened = page.context().waitForEvent('request', (request) => request.url() === `${backend.url}store`);
  await app.button('App Update').click();
  await opened;
  await expect(app.sheet('App Update Available')).toBeVisible();

  await app.pressBackKey();
  await settled(app);
  await refocus(app);
  await expect(app.sheet()).toHaveCount(0);
});
