import { API_URL } from '@/constants/endpoints';
import { calendarOf } from '../../backend/calendar/records';
import { practiceOf } from '../../backend/practice/clinicSeed';
import { expect, test } from '../support/test';
import { addEntry, ALL_TOURS, choose, entry, line, openCalendar, pickTime, TODAY } from './steps';

test.use({ timezoneId: 'America/Los_Angeles' });

test('months are paged and searched, and a day opens only when its list has come', async ({
  app,
  backend,
  context,
}) => {
  const april = Array.from({ length: 600 }, (_, index) => {
    const day = `2027-04-${String((index % 30) + 1).padStart(2, '0')}`;
    return entry(index + 1, index === 44 ? 'zara khan' : 'ava', `${day} 13:00`, `${day} 14:00`);
  });
  await openCalendar(app, april, []);
  await app.button('Next month').click();
  await expect(app.button('15 April 2027, Ava, Zara Khan, Ava, 17 more')).toBeVisible();

  await app.field('Search').fill('zara');
  await app.field('Search').press('Enter');
  // A day that the search leaves empty need not be free.
  await expect(app.button('16 April 2027')).toBeVisible();
  await context.setOffline(true);
  await app.button('15 April 2027, Zara Khan').click();
  await app.readBanner('Internet is not available');
  await expect(app.sheet()).toHaveCount(0);
  await context.setOffline(false);

  await app.button('15 April 2027, Zara Khan').click();
  await expect(app.text(/^Here you can start creating client bookings/)).toBeVisible();
  await app.button('Finish').click();
  await expect(app.heading('Thu 15 Apr 2027')).toBeVisible();
  await expect(app.button(/^Edit /)).toHaveCount(1);
  await app.pressBackKey();
  await app.button('Back').click();
  await expect(app.button(/^16 April 2027, Ava/)).toBeVisible();
  await expect
    .poll(() => backend.bodiesSentTo(API_URL.CALENDAR_RECORD_LISTING).at(-1))
    .toMatchObject({
      visibleMonth: '2027-04-01',
      referenceDate: '2027-04-15',
      search: '',
    });
});

test('a month that could not be loaded does not read "Off", and comes with the connection', async ({
  app,
  context,
}) => {
  await openCalendar(app, [entry(1, 'ava', '2027-04-15 13:00', '2027-04-15 14:00')]);
  await context.setOffline(true);
  await app.button('Next month').click();
  await expect(app.text('This month could not be loaded.')).toBeVisible();
  await expect(app.button('16 April 2027')).toBeVisible();
  await app.button('TRY AGAIN').click();
  await expect(app.text('This month could not be loaded.')).toBeVisible();
  await context.setOffline(false);
  await expect(app.button('15 April 2027, Ava')).toBeVisible();
  await expect(app.button('16 April 2027, Off')).toBeVisible();
  await expect(app.text('This month could not be loaded.')).toHaveCount(0);
});

test('the diary does not wait for the lists of its editors, which fill in what they decide', async ({
  app,
  backend,
}) => {
  practiceOf(backend.account('practitioner')).clinics.length = 1;
  const release = [API_URL.CALENDAR_COLORS, API_URL.CLINICS_LIST].map((path) => backend.slowOnce(path));
  await openCalendar(app);
  await addEntry(app, 'Booking');
  await app.field('Notes').fill('Prefers mornings');
  release.forEach((answer) => answer());
  await expect(app.button(/^Select Clinic.* Harley Street/)).toBeVisible();
  await expect(app.button(/^Select Colour.* Green/)).toBeVisible();
  await expect(app.field('Notes')).toHaveValue('Prefers mornings');
});

test('what can be chosen renews at each return, and an interrupted load runs again', async ({ app, backend }) => {
  await app.start({ as: 'newcomer', stored: { VIEWED_TOURS: JSON.stringify(ALL_TOURS) } });
  const release = backend.slowOnce(API_URL.GET_CONSENT_FORMS);
  await app
    .button(/, Off$/)
    .first()
    .click();
  await expect.poll(() => backend.bodiesSentTo(API_URL.GET_CONSENT_FORMS)).toHaveLength(1);
  await app.open('BookingOverlapToggle');
  release();
  await app.pressBackKey();
  await app.answer('You have not created any clinics. Do you want to create it now?', 'Take Me!');
  await expect.poll(app.route).toMatchObject({ name: 'SaveClinic' });
  expect(backend.bodiesSentTo(API_URL.GET_CONSENT_FORMS)).toHaveLength(2);
  practiceOf(app.account).clinics = practiceOf(backend.account('practitioner')).clinics;
  await app.pressBackKey();
  await app.answer('You have not created any treatments', 'NO');
  await app
    .button(/, Off$/)
    .first()
    .click();
  await app.button('Add').click();
  await app.button('Booking').click();
  await app.choose('Select Clinic', 'Harley Street');
});

test('a personal event is entered, and changed to a whole day', async ({ app, backend, page }) => {
  calendarOf(backend.account('practitioner')).textCredits = 0;
  await openCalendar(app);
  await addEntry(app, 'Personal');
  await app.button('Save').click();
  await expect(app.text('Please enter title')).toBeVisible();
  await app.field('Enter Title').fill('dentist');
  await choose(app, 'Send client reminder', '1 day');
  await page.getByRole('switch', { name: 'Remind through text message' }).click();
  await expect(app.text(/^You need to top up your text credits/)).toBeVisible();
  await app.button('Finish').click();
  backend.refuseOnce(API_URL.CALENDAR_RECORD_SAVE, 'Not today.');
  await app.button('Save').click();
  await expect(line(app, 'Not today.')).toBeVisible();
  await app.readBanner('Not today.');
  await app.button('Save').click();
  await app.readBanner('Record saved');

  await app.button('28 March 2027, Dentist').click();
  await app.button('Edit Dentist').click();
  await page.getByRole('switch', { name: 'All Day Event' }).click();
  await page.getByRole('switch', { name: 'Block Booking' }).click();
  await pickTime(app, 'Enter Date', { Day: 2 });
  await app.button('Save').click();
  await expect(app.button('30 March 2027, Dentist')).toBeVisible();
  const times = (date: string) => ({ date, start: `${date} 09:00:00`, end: `${date} 10:00:00` });
  const reminder = { reminderDays: 1, sms_reminder: 0 };
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_SAVE).slice(1)).toMatchObject([
    { ...times(TODAY), ...reminder, total_amount: 0, client_name: '', phone_no_country: '44', country_code: 'gb' },
    { ...times('2027-03-30'), ...reminder, total_amount: null, country_code: '', 'all-day-event': 1, block_booking: 1 },
  ]);
});

test('what a client books and another device moves meanwhile shows, and is not undone', async ({
  app,
  backend,
  context,
}) => {
  const dentist = entry(1, 'Dentist', `${TODAY} 10:00`, `${TODAY} 11:30`, { cld_rc_type: 'personal' });
  await openCalendar(app, [dentist]);
  const { records } = calendarOf(app.account);
  records.push(entry(2, 'Ava Clarke', '2027-03-29 09:00', '2027-03-29 10:00', { formId: 14 }));
  // The connection is back a moment after the user.
  await context.setOffline(true);
  await app.leaveAndReturn();
  await context.setOffline(false);
  await expect(app.button('29 March 2027, Ava Clarke')).toBeVisible();

  await app.button('28 March 2027, Dentist').click();
  await expect(app.heading('Sun 28 Mar 2027')).toBeVisible();
  records.push(entry(3, 'Grace Davies', '2027-03-30 09:00', '2027-03-30 10:00', { formId: 15 }));
  Object.assign(dentist, { cld_rc_start: `${TODAY} 14:00:00`, cld_rc_end: `${TODAY} 15:30:00` });
  await app.button('Edit Dentist').click();
  await app.field('Notes').fill('Bring the X-ray');
  dentist.cld_rc_title = 'Dentist in Leeds';
  await app.button('Save').click();
  await app.readBanner('Record saved');
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_SAVE)).toMatchObject([
    { title: 'Dentist in Leeds', start: `${TODAY} 14:00:00`, end: `${TODAY} 15:30:00`, notes: 'Bring the X-ray' },
  ]);
  await expect(app.button('30 March 2027, Grace Davies')).toBeVisible();
});

test('a save whose answer was lost shows in the day and in the month', async ({ app, backend }) => {
  await openCalendar(app);
  await addEntry(app, 'Personal');
  await app.field('Enter Title').fill('dentist');
  backend.dropOnce(API_URL.CALENDAR_RECORD_SAVE);
  await app.button('Save').click();
  await app.answer('Please check the calendar', 'OK');
  await app.button('Back').click();
  await expect(app.button('Edit Dentist')).toBeVisible();
  await app.button('Close').click();
  await expect(app.button('28 March 2027, Dentist')).toBeVisible();
});

test('opening times are entered for several clinics at once', async ({ app, backend }) => {
  await openCalendar(app);
  await addEntry(app, 'Clinic');
  await expect(app.button('Delete opening times')).toHaveCount(0);
  await app.button('Add opening times').click();
  await app.button('Add opening times').click();
  await choose(app, 'Select Clinic', 'Leeds City Centre');
  await choose(app, 'Select Colour', 'Sky');
  await pickTime(app, 'Enter Start Time', { Day: 1, Hour: 1 });
  await pickTime(app, 'Enter End Time', { Hour: -2, Minute: 2 });
  await app.button('Save').click();
  await expect(app.sheet().getByRole('group', { name: 'Opening times 2' })).toContainText('Please select a clinic!');
  await app.button('Delete opening times').nth(1).click();
  await app.answer('delete this clinic appointment?', 'YES');
  await app.button('Save').click();
  await app.readBanner('Record saved');
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_SAVE)).toEqual([
    {
      type: 'clinic',
      elementId: 0,
      clinicIds: [1, 2],
      start: [`${TODAY} 09:00:00`, '2027-03-29 10:00:00'],
      end: [`${TODAY} 18:00:00`, '2027-03-29 16:30:00'],
      color: ['#2ecc87', '#3fb6f0'],
    },
  ]);

  await app.button('29 March 2027, Leeds City Centre').click();
  await app.button('Edit Leeds City Centre').click();
  await choose(app, 'Select Clinic', 'Manchester Deansgate');
  await expect(app.button('Add opening times')).toHaveCount(0);
  await app.button('Save').click();
  await expect(app.button('29 March 2027, Manchester Deansgate')).toBeVisible();
});

test('the booking link is copied, mailed and texted', async ({ app, backend, context, page }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openCalendar(app);
  await app.button('Calendar link').click();
  await app.button('Copy link').click();
  await app.answer('Link copied successfully!', 'Ok');
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe(`${backend.url}book/1`);

  await app.button('Email link').click();
  await app.button('Enter email address').click();
  await app.field('Enter New Email').fill('zara@');
  await app.button('Send').click();
  await expect(line(app, 'Please enter correct email!')).toBeVisible();
  await app.field('Enter New Email').fill('zara@example.com');
  backend.refuseOnce(API_URL.SEND_LINK_EMAIL, 'Not now.');
  await app.button('Send').click();
  await app.readBanner('Not now.');
  // The diary then loads again, though no day was ever opened.
  backend.dropOnce(API_URL.SEND_LINK_EMAIL);
  await app.button('Send').click();
  await app.answer('may have gone through', 'OK');
  await app.button('Send').click();
  await app.readBanner('Link sent');
  expect(backend.mails).toMatchObject([{ to: 'zara@example.com' }, { to: 'zara@example.com' }]);

  await app.button('Calendar link').click();
  await app.button('Text link').click();
  backend.refuseOnce(API_URL.SEND_LINK_SMS, 'No credits.');
  await app.button('Text all clients').click();
  await app.answer('send link to all clients?', 'Yes');
  await app.readBanner('No credits.');
  await app.button('Select clients').click();
  for (const name of ['Ava Clarke', 'Olivia Bennett', 'Ava Clarke']) await choose(app, 'Select Client', name);
  await app.button('Send').click();
  await app.readBanner('Link sent');
  expect(backend.bodiesSentTo(API_URL.SEND_LINK_SMS)).toEqual([
    { 'select-all-client': true },
    { phoneNos: [expect.stringMatching(/^\+44/), expect.stringMatching(/^\+44/)], 'select-all-client': false },
  ]);
});
