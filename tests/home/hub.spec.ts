// What Home shows, loads and leads to.
import { API_URL } from '@/constants/endpoints';
import { calendarOf } from '../../backend/calendar/records';
import { homeOf } from '../../backend/home';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { expectHome, onlineUsers, refocus, ring, settled, tapNotification } from './steps';

const PRESCRIPTIONS = /^PRESCRIPTION SERVICES/;
const NOON = '2027-03-17T12:00';
const TODAY = /^17 March 2027/;

const LOADS = [
  API_URL.APP_GENERAL_DATA,
  API_URL.GET_PROFILE,
  API_URL.GET_DASHBOARD_DATA,
  API_URL.CALENDAR_RECORD_LISTING,
  API_URL.PRESCRIPTION_DASHBOARD_DATA,
  API_URL.GET_SOCIAL_LINKS,
];
const loadCounts = (app: App) => LOADS.map((path) => app.backend.bodiesSentTo(path).length);

async function expectToOpen(app: App, button: string | RegExp, route: string) {
  await app.button(button).click();
  await expect.poll(app.route).toMatchObject({ name: route });
  await app.open('Home');
}

test('the figures are loaded once, and again when pulled; the week and the badge at each visit too', async ({
  app,
}) => {
  await app.start();
  await expect(app.text('Hart Aesthetics')).toBeVisible();
  for (const name of ['Daily: £420, up', 'Weekly: £1860, down', 'Monthly: £7250, up', '12 CPD points']) {
    await expect(app.group(name)).toBeVisible();
  }
  await expect(ring(app, 'Treatment Sales')).toHaveText('£7,250 / £10,000');
  await expect(ring(app, 'Consent Forms')).toHaveText('34 / 40');
  await expect(ring(app, 'Purchase History')).toHaveAttribute('aria-valuenow', '64');
  await settled(app);

  const changes = { 'current-day': '310', 'previous-day': '310', 'current-week': '1000', 'previous-week': '900' };
  Object.assign(homeOf(app.account).figures.sales, changes);
  await refocus(app);
  await app.pullToRefresh();
  await expect(app.group('Daily: £310, down')).toBeVisible();
  await expect(app.group('Weekly: £1000, up')).toBeVisible();
  await expect.poll(() => loadCounts(app)).toEqual([1, 1, 2, 3, 3, 1]);

  homeOf(app.account).figures.forms = 35;
  await tapNotification(app, { custom_type: 'completed-client-consent-form', consent_form_id: '14' });
  await expect(app.button('Search Client, Ava Clarke')).toBeVisible();
  await app.button('Back').click();
  await expect(ring(app, 'Consent Forms')).toHaveText('35 / 40');
});

test('the week strip shows three labels a day, follows what clients book, and moves on with the week', async ({
  app,
  backend,
  page,
}) => {
  const record = (title: string, ...days: number[]) => ({
    cld_rc_id: days[0],
    cld_rc_type: 'personal' as const,
    cld_rc_title: title,
    cld_rc_start: `2027-03-${days[0]} 09:00:00`,
    cld_rc_end: `2027-03-${days.at(-1)} 17:00:00`,
  });
  const records = [
    ...['Ava', 'Ava', 'Bea', 'Cy'].map((name) => record(name, 16)),
    record('Course', 16, 17),
    record('Tom', 22),
  ];
  calendarOf(backend.account('practitioner')).records = records;
  await app.start({ time: '2027-03-21T12:00' });
  await expect(app.button('16 March 2027, Ava, Ava, Bea, 2 more')).toContainText('+2');
  await expect(app.button('17 March 2027, Course')).toBeVisible();
  await expect(app.button('21 March 2027, Off')).toHaveAttribute('aria-current', 'date');
  await expect(app.text('MARCH')).toBeVisible();
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_LISTING)).toMatchObject([
    { start: '2027-03-15', end: '2027-03-21' },
  ]);

  records.push(record('Uma', 21));
  await app.leaveAndReturn();
  await expect(app.button('21 March 2027, Uma')).toBeVisible();
  records.push(record('Vic', 20));
  await refocus(app);
  await expect(app.button('20 March 2027, Vic')).toBeVisible();

  // A phone may find its connection only after its user is back.
  records.push(record('Wes', 19));
  await page.context().setOffline(true);
  await app.leaveAndReturn();
  await page.context().setOffline(false);
  await expect(app.button('19 March 2027, Wes')).toBeVisible();

  // The app was left open for a night.
  homeOf(app.account).figures.sales['current-day'] = 0;
  await page.clock.setSystemTime('2027-03-22T08:00');
  await page.clock.fastForward(60_000);
  await expect(app.button('22 March 2027, Tom')).toHaveAttribute('aria-current', 'date');
  await expect(app.group('Daily: £0, down')).toBeVisible();
});

test('the info buttons explain the figures', async ({ app, backend, page }) => {
  await app.start();
  await expect(app.group('12 CPD points')).toBeVisible();
  await app.button('About Consent Forms').click();
  await app.answer('10 consent forms = 4 CPD points.', 'OK');
  await app.button('About CPD Points Earned').click();
  const opened = page.context().waitForEvent('request', (request) => request.url() === `${backend.url}cpd.pdf`);
  await app.answer('Continuing Professional Development', 'Learn More');
  await opened;
});

/** The tour of the client hub would cover the way back. */
const TOURED = { VIEWED_TOURS: '["ConsentForms"]' };

test('every control leads to its screen', async ({ app }) => {
  await app.start({ stored: TOURED, time: NOON });
  await settled(app);
  await expectToOpen(app, 'Settings', 'ProfileSetting');
  await expectToOpen(app, TODAY, 'CalendarRecords');
  await expectToOpen(app, 'TAKE PAYMENT', 'YottaDashboard');
  await expectToOpen(app, 'CONSENT FORMS', 'Dashboard');
  await expectToOpen(app, 'FINANCE', 'Payl8rDashboard');
  await expectToOpen(app, 'SERVICES', 'Service');
  await expectToOpen(app, 'PHARMACY', 'Product');
  await app.text('2027').click();
  await expect.poll(app.route).toMatchObject({ name: 'CalendarRecords' });
});

for (const [roles, route] of [
  [[6, 4, 3], 'PrescriberDashboard'],
  [[6, 4], 'NonPrescriberDashboard'],
  [[0, 6], 'NonRegisteredPrescriberDashboard'],
  [[0], 'NonRegisteredPrescriber'],
] as const) {
  test(`the roles ${roles} lead to ${route}`, async ({ app, backend }) => {
    backend.account('practitioner').user.user_roles = [...roles];
    await app.start();
    await settled(app);
    await expectToOpen(app, PRESCRIPTIONS, route);
  });
}

test("a partner's account has consent forms and settings only", async ({ app }) => {
  await app.start({ as: 'partner', stored: TOURED, time: NOON });
  await settled(app);
  await expect(app.button('TAKE PAYMENT')).toHaveCount(0);
  await expectToOpen(app, 'CONSENT FORMS', 'Dashboard');
  await expectToOpen(app, 'Settings', 'ProfileSetting');
  for (const button of [TODAY, PRESCRIPTIONS, 'FINANCE', 'SERVICES', 'PHARMACY']) {
    await expectToOpen(app, button, 'ComingSoon');
  }
});

test('the panel can be off', async ({ app }) => {
  await app.start({ as: 'nopanel' });
  await settled(app);
  await expect(app.text('Treatment sales')).toHaveCount(0);
  await expect(ring(app, 'Consent Forms')).toHaveCount(0);
});

test('what a start without connection missed comes at the next focus', async ({ app, page }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false, configurable: true }));
  await app.start({ time: NOON });
  await app.readBanner('Internet is not available.');
  await app.button('PRESCRIPTION SERVICES, 0 waiting').click();
  await expectHome(app);
  expect(loadCounts(app)).toEqual([0, 0, 0, 0, 0, 0]);
  // Nothing is known of the week, so no day is called free.
  await expect(app.button(TODAY)).toHaveText('17');

  await page.evaluate(() => Reflect.deleteProperty(navigator, 'onLine'));
  await refocus(app);
  await expect(app.group('Daily: £420, up')).toBeVisible();
  await expect.poll(() => loadCounts(app)).toEqual([1, 1, 1, 1, 1, 1]);
  await expect.poll(() => onlineUsers(app)).toEqual([app.account.user.usr_id]);
});

test('of what is loaded once, only what failed is asked for again', async ({ app, backend }) => {
  backend.refuseOnce(API_URL.GET_PROFILE, 'Please try again.');
  backend.refuseOnce(API_URL.GET_DASHBOARD_DATA, 'Please try again.');
  await app.start({ as: 'prescriber' });
  await app.readBanner('Please try again.');
  await expect(app.button('PRESCRIPTION SERVICES, 7 waiting')).toBeVisible();
  await app.idle();
  await refocus(app);
  await settled(app);
  await expect.poll(() => loadCounts(app)).toEqual([1, 2, 2, 2, 2, 1]);
});
