/*
 * Tests booking in the calendar through a browser, against a back end whose records and replies a
 * test can change. A test places entries on one day, works through the booking sheet, waits for
 * the banner and then compares the requests that were sent. Some change the back end's records
 * while the sheet is open, or hold or refuse a reply, to see that no one's work is lost. Expected
 * ids and prices come from the seeded data, so a change there shows up here.
 */
import { API_URL } from '@/constants/endpoints';
import { findFilledForm } from '../../backend/consentForms/records';
import { tapNotification } from '../home/steps';
import { drawStroke } from '../support/media';
import { expect, test } from '../support/test';
import { addEntry, ALL_TOURS, choose, entry, line, openCalendar, pickTime, TODAY } from './steps';

// In London the clocks go from 01:00 straight to 02:00 on 28 March 2027, the day of these tests.
// The first test books a time within that hour.
test.use({ timezoneId: 'Europe/London' });

/**
 * A function, so that a test gets an entry of its own: one of them changes it. Form 14 is the
 * filled form that the tests look up to see the booking's details.
 */
const ava = () => entry(1, 'Ava Clarke', `${TODAY} 09:00`, `${TODAY} 10:00`, { formId: 14 });

test('a client is booked once, in a free slot, and shows in the month, on Home and in the deposits', async ({
  app,
  backend,
  page,
}) => {
  // Set before the app starts, as the Deposit screen, which is opened at the end, asks for a
  // Stripe account when there is none.
  backend.account('practitioner').user.linked_stripe_account = true;
  await openCalendar(app, [ava()]);
  await addEntry(app, 'Booking');
  // Saves an empty booking first, to see that the clinic is asked for.
  await app.button('Save').click();
  await expect(app.text('Please select clinic')).toBeVisible();

  await choose(app, 'Select Clinic', 'Harley Street');
  await choose(app, 'Select Treatments', 'Chemical Peel', 'Lip Filler');
  // Switches from typing in a new client to searching for one.
  await page.getByRole('checkbox', { name: 'Existing Client' }).click();
  await choose(app, 'Search Client', 'Grace Davies');
  await choose(app, 'Select Form', 'Chemical Peel');
  await choose(app, 'Select Prescriber', 'Daniel Osei');
  await app.field('Discount (%)').fill('10');
  await page.getByRole('switch', { name: 'Collect Deposit' }).click();
  await app.field('Deposit Amount').fill('300');
  await expect(line(app, 'The deposit should be not be greater than treatment price!')).toBeVisible();
  // The field is marked as wrong, and must lose the mark when the price rises to 400, without the
  // deposit being touched. The rule compares the two fields, so a change of either has to check it
  // again.
  await app.button('Save').click();
  await expect(app.field('Deposit Amount')).toHaveAttribute('aria-invalid', 'true');
  await app.field('Treatment Price').fill('400');
  await expect(app.field('Deposit Amount')).toHaveAttribute('aria-invalid', 'false');
  // A price with pence tries the rounding: 309.50 less 10% is 278.55, and less the deposit of 50
  // leaves 228.55.
  await app.field('Treatment Price').fill('309.5');
  await app.field('Deposit Amount').fill('50');
  await expect(app.field('Left to Pay')).toHaveValue('228.55');
  await expect(app.sheet().getByRole('alert')).toHaveCount(0);
  await choose(app, 'Send client reminder', '2 days');
  await page.getByRole('switch', { name: 'Remind through text message' }).click();
  await expect(page.getByRole('switch', { name: 'Remind through text message' })).toBeChecked();

  // Starts from the price, so that it is Save that has to bring the signature pad wholly into
  // view.
  await app.field('Treatment Price').scrollIntoViewIfNeeded();
  await app.button('Save').click();
  await expect(line(app, 'Please add your signature before submitting the form!')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Signature pad' })).toBeInViewport({ ratio: 1 });
  await drawStroke(app);
  // Drawing must take the message away at once, before another attempt to save.
  await expect(line(app, 'Please add your signature before submitting the form!')).toHaveCount(0);
  // No single touch throws the signed booking away.
  for (const leave of [() => app.button('Back').click(), app.pressBackKey, () => page.mouse.click(200, 5)]) {
    // The Back button, the back key and a click near the top edge must ask the same question.
    // Cancel keeps the sheet open for the next way of leaving.
    await leave();
    await app.answer('Are you sure you want to go back?', 'Cancel');
  }
  // Ava Clarke has this clinic from 09:00 to 10:00, and the time that the sheet proposes runs into
  // that.
  await app.button('Confirm Booking').click();
  await expect(line(app, 'This time slot is already booked.')).toBeVisible();
  await app.readBanner('already booked');
  // Nothing was sent, so it is the app that found the clash, not the back end.
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_SAVE)).toEqual([]);

  // An hour that the device's own clock skips on this day.
  await pickTime(app, 'Enter Start Time', { Hour: -8, Minute: 1 });
  // Choosing another start clears the message. The end was not picked, yet 01:45 goes out below:
  // it moves along with the start.
  await expect(line(app, 'This time slot is already booked.')).toHaveCount(0);
  await app.idle();
  // The reply is held back so that the second click comes while the first save is still open.
  const release = backend.slowOnce(API_URL.CALENDAR_RECORD_SAVE);
  await app.button('Confirm Booking').dblclick();
  release();
  await app.readBanner('Record saved');
  // The names stand in order of time, with the new booking at 01:15 before the one at 09:00.
  await expect(app.button('28 March 2027, Grace Davies, Ava Clarke')).toBeVisible();
  // The list has one element and must match in length, so a second save from the double click
  // would fail here. The times must go out as they were picked, not moved by the skipped hour.
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_SAVE)).toMatchObject([
    {
      start: `${TODAY} 01:15:00`,
      end: `${TODAY} 01:45:00`,
      client_id: 3,
      treatments: [4, 5],
      'treatment-price': '309.5',
      total_amount: 309.5,
      discount_perc: 10,
      deposit_amount: 50,
      due_amount: 228.55,
      online_deposit: 1,
      prescriber_id: 7002,
      reminderDays: 2,
      sms_reminder: 1,
      apply_loan: 1,
      color: '#2ecc87',
      user_signature_file: expect.stringMatching(/^iVBOR/),
    },
  ]);

  // A new booking must start without the name and price of the last one.
  await addEntry(app, 'Booking');
  await expect(app.field('Enter Name')).toHaveValue('');
  await expect(app.field('Treatment Price')).toHaveValue('0');
  // Nothing has been signed here, so the back key closes the sheet without a question.
  await app.pressBackKey();
  await app.button('Back').click();
  await expect.poll(app.route).toMatchObject({ name: 'Home' });
  await expect(app.button('28 March 2027, Grace Davies, Ava Clarke')).toBeVisible();

  // The deposit list must show the new booking with the same 228.55 that the sheet worked out.
  await app.open('Deposit');
  await app.button(/^Grace Davies Deposit : £50.00 Consent Form Pending/).click();
  await expect(app.sheet().getByRole('group', { name: 'Left to Pay' })).toContainText('£228.55');
});

test('a booking is viewed, sent again, moved to another clinic and deleted', async ({ app, backend }) => {
  const form = findFilledForm(backend.account('practitioner'), 14)!;
  // Changed on the back end's own record before the app opens, so that the app loads it like this.
  form.fields.deposit_status = 'pending';
  await openCalendar(app, [ava()]);
  await app.button(/^28 March 2027/).click();
  await app.button('View Ava Clarke').click();
  await expect(app.sheet().getByRole('group', { name: 'Treatment Price' })).toContainText('£ 150.00');
  await app.button('Resend consent forms').click();
  await app.answer('resend link to client?', 'YES');
  await app.readBanner(/sent/);
  await app.button('Resend aftercare').click();
  await app.answer('send aftercare to the client?', 'YES');
  await app.readBanner(/aftercare/i);
  await app.button('Back').click();

  await app.button('Edit Ava Clarke').click();
  await expect(app.text('- Anti-Wrinkle, One Area')).toBeVisible();
  // Going to another clinic and back drops the chosen treatments, as they belong to a clinic. That
  // is why Save then asks for one.
  await choose(app, 'Select Clinic', 'Leeds City Centre');
  await choose(app, 'Select Clinic', 'Harley Street');
  await app.button('Save').click();
  await expect(app.text('Please select treatment')).toBeVisible();
  // With no treatment there is nothing left to pay, and the deposit must not turn the amount
  // negative.
  await expect(app.field('Left to Pay')).toHaveValue('0');
  await choose(app, 'Select Treatments', 'Lip Filler');
  // The line's three seconds run while the picker is still sliding out.
  const objection = app.sheet().getByText(/End time can not be lower/);
  // The wait starts together with the picking, or the message could be gone before anyone looks.
  // Three hours off 10:00 gives 07:00, before the start at 09:00, so the choice is refused and
  // 10:00 is what is saved.
  await Promise.all([objection.waitFor({ timeout: 30_000 }), pickTime(app, 'Enter End Time', { Hour: -3 })]);
  await app.button('Save').click();
  await app.readBanner('Record saved');
  // The id of the entry goes along, so it is changed and not added. No signature was asked for
  // either.
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_SAVE)).toMatchObject([
    { elementId: 1, end: `${TODAY} 10:00:00`, treatment_ids: [], user_signature_file: '' },
  ]);
  // Lip Filler alone costs 220.00, and the deposit of 30.00 leaves 190.00 to pay.
  expect(form.fields).toMatchObject({ total_amount: '220.00', due_amount: '190.00' });

  await app.button(/^28 March 2027/).click();
  await expect(app.sheet().getByRole('group', { name: 'Morning' })).toContainText('Lip Filler');
  await app.button('Delete Ava Clarke').click();
  await app.answer('remove this record?', 'YES');
  await app.readBanner('Record deleted');
  // The sheet stays open on the now empty day, and the calendar and Home must both show it as Off.
  await expect(app.text('Events yet to be created')).toBeVisible();
  await app.button('Close').click();
  await expect(app.button('28 March 2027, Off')).toBeVisible();
  await app.button('Back').click();
  await expect.poll(app.route).toMatchObject({ name: 'Home' });
  await expect(app.button('28 March 2027, Off')).toBeVisible();
});

test('new notes keep a form that was switched off since, and no answers are lost unasked', async ({ app, backend }) => {
  // The booking holds the forms 1 and 4 and an aftercare document, 99, that is offered no more. An
  // edit must not drop them just because the lists no longer have them.
  const form = findFilledForm(backend.account('practitioner'), 14)!;
  const form_types = [
    { id: 1, name: 'Anti-Wrinkle Injections', content: '' },
    { id: 4, name: 'Dermaplaning', content: '' },
  ];
  // A filled form is what makes the app ask before the client's answers are lost.
  form.status = 'filled';
  Object.assign(form.fields, { form_types, aftercare_ids: [99] });
  await openCalendar(app, [ava()]);
  // Opens the booking afresh for each change, and waits for the banner so that one save has ended
  // before the next begins.
  const saveAnew = async (change: () => Promise<void>) => {
    await app.button(/^28 March 2027/).click();
    await app.button('Edit Ava Clarke').click();
    await change();
    await app.button('Save').click();
    await app.readBanner('Record saved');
  };

  await saveAnew(() => app.field('Notes').fill('Prefers mornings'));
  // In another order, they would be other forms to the server.
  await saveAnew(async () => {
    // The first choice takes the form out and the second puts it back. The ids must still go out
    // as 1, 4 and not as 4, 1, or the answers would be asked about.
    await choose(app, 'Select Form', 'Anti-Wrinkle Injections');
    await choose(app, 'Select Form', 'Anti-Wrinkle Injections');
  });
  await app.button(/^28 March 2027/).click();
  await app.button('Edit Ava Clarke').click();
  await expect(app.text('- No longer offered')).toBeVisible();
  // Choosing what is chosen already removes it, here a form and then the aftercare document.
  await choose(app, 'Select Form', 'Dermaplaning');
  await choose(app, 'Select Aftercare', 'No longer offered');
  // NO must send nothing and leave the sheet as it was, so that the same Save can be answered with
  // YES.
  for (const answer of ['NO', 'YES']) {
    await app.button('Save').click();
    await app.answer('Ava Clarke has filled in the forms of this booking already.', answer);
  }
  await app.readBanner('Record saved');
  // Three bodies for four presses of Save: the one that was answered with NO is not among them.
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_SAVE)).toMatchObject([
    { notes: 'Prefers mornings', form_types: [1, 4], aftercare_docs: [99] },
    { form_types: [1, 4], aftercare_docs: [99] },
    { form_types: [1], aftercare_docs: [] },
  ]);
});

test('what was noted, corrected and moved elsewhere stays when an open booking is saved', async ({ app, backend }) => {
  // Kept in a variable, because the test later moves this same entry on the back end.
  const booking = ava();
  await openCalendar(app, [booking]);
  await app.button(/^28 March 2027/).click();
  await app.button('Edit Ava Clarke').click();
  // The treatment and the discount are not saved yet, and must outlast the changes that come from
  // elsewhere.
  await choose(app, 'Select Treatments', 'Lip Filler');
  await app.field('Discount (%)').fill('10');
  const form = findFilledForm(app.account, 14)!;
  const { treatments, total_amount } = form.fields;
  // The record still has one treatment at 150.00, so what was chosen above is known to the sheet
  // alone.
  expect([treatments.length, total_amount]).toEqual([1, '150.00']);

  // As a tapped notification does, another screen covers the booking.
  await app.open('BookingOverlapToggle');
  // Written while the booking is covered; coming back must look it up again and show the note.
  form.fields.notes = 'Lidocaine reaction, use none';
  await app.pressBackKey();
  await expect(app.field('Notes')).toHaveValue('Lidocaine reaction, use none');
  // These changes come after that look, with the sheet open, so Save itself has to fetch the
  // booking anew before it sends.
  Object.assign(form.fields, { client_mobile: '7700900999', deposit_amount: '40.00' });
  Object.assign(booking, { cld_rc_start: `${TODAY} 14:00:00`, cld_rc_end: `${TODAY} 15:30:00` });
  await app.button('Save').click();
  await app.readBanner('Record saved');
  // Both sides are in one request: 150 and the added 220 make 370, less 10% is 333, and less the
  // corrected deposit of 40 leaves 293.
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_SAVE)).toMatchObject([
    {
      notes: 'Lidocaine reaction, use none',
      client_mobile: '7700900999',
      start: `${TODAY} 14:00:00`,
      end: `${TODAY} 15:30:00`,
      total_amount: 370,
      discount_perc: 10,
      deposit_amount: 40,
      due_amount: 293,
    },
  ]);
});

test('a save goes on when a late list has the booking looked at anew', async ({ app, backend }) => {
  // Held before the calendar opens, so that the list of colours arrives in the middle of the save.
  const sendColours = backend.slowOnce(API_URL.CALENDAR_COLORS);
  await openCalendar(app, [ava()]);
  await app.button(/^28 March 2027/).click();
  await app.button('Edit Ava Clarke').click();
  await app.field('Notes').fill('Prefers mornings');
  // Holds the look that Save makes; the one for opening the sheet has been asked for before.
  const answerLook = backend.slowOnce(API_URL.CALENDAR_RECORD_DETAILS);
  await app.button('Save').click();
  // One request came from opening the booking, the second from Save, which now waits for its
  // answer.
  await expect.poll(() => backend.bodiesSentTo(API_URL.CALENDAR_RECORD_DETAILS)).toHaveLength(2);
  sendColours();
  // The late colours cause a third look. The save, still waiting for the second, must not be given
  // up because of it.
  await expect.poll(() => backend.bodiesSentTo(API_URL.CALENDAR_RECORD_DETAILS)).toHaveLength(3);
  answerLook();
  await app.readBanner('Record saved');
});

test('an appointment that is given to another client takes nothing of the first along', async ({ app, backend }) => {
  await openCalendar(app, [ava()]);
  const form = findFilledForm(app.account, 14)!;
  // What belongs to Ava Clarke alone, and has to be on her form untouched at the end.
  const own = { notes: 'Allergic to lidocaine', deposit_amount: '40.00', deposit_status: 'paid' };
  Object.assign(form.fields, own);
  await app.button(/^28 March 2027/).click();
  await app.button('Edit Ava Clarke').click();
  // Changing the client empties the notes and the deposit, so that Grace Davies gets neither.
  await choose(app, 'Search Client', 'Grace Davies');
  await expect(app.field('Notes')).toHaveValue('');
  await expect(app.field('Deposit Amount')).toHaveValue('0');
  // Emptied by hand for the other client, which must not reach Ava Clarke: choosing her again
  // brings back her 40.00.
  await app.field('Deposit Amount').fill('');
  await choose(app, 'Search Client', 'Ava Clarke');
  await expect(app.field('Deposit Amount')).toHaveValue('40.00');
  // A line is added to the old note. On changing the client, the app asks about the notes, and a
  // Yes takes along just the added line, not the allergy.
  await app.field('Notes').fill('Allergic to lidocaine\nUse the back door');
  await choose(app, 'Search Client', 'Grace Davies');
  await app.answer('Are the notes meant for Grace Davies too?', 'Yes');
  await expect(app.field('Notes')).toHaveValue('Use the back door');

  await app.button('Save').click();
  // Another client means a new booking, so a signature is needed although an existing one was
  // opened.
  await expect(line(app, 'Please add your signature before submitting the form!')).toBeVisible();
  await drawStroke(app);
  await app.button('Confirm Booking').click();
  const question = 'Grace Davies gets a new booking, and that of Ava Clarke is removed.';
  // The question names the paid deposit, because the old booking is removed along with the change.
  await app.answer(`${question} Ava Clarke has paid a deposit for it. Is that right?`, 'YES');
  await expect(app.button('28 March 2027, Grace Davies')).toBeVisible();
  await app.readBanner('Record saved');
  // An id of 0 makes it a new record. The treatment stays, hence the 150, while the deposit starts
  // again from 0.
  expect(backend.bodiesSentTo(API_URL.CALENDAR_RECORD_SAVE)).toMatchObject([
    {
      elementId: 0,
      client_id: 3,
      notes: 'Use the back door',
      deposit_amount: 0,
      deposit_status: '',
      total_amount: 150,
    },
  ]);
  // The form of the first client still has her name, notes and deposit, even though her entry has
  // left the calendar.
  expect(findFilledForm(app.account, 14)?.fields).toMatchObject({ ...own, client_name: 'Ava Clarke' });
});

test('an appointment that two clients are left with, as its change broke off, is told', async ({ app, backend }) => {
  await openCalendar(app, [ava()]);
  await app.button(/^28 March 2027/).click();
  await app.button('Edit Ava Clarke').click();
  await choose(app, 'Search Client', 'Grace Davies');
  // Drawn once for three attempts: a failed save must keep the signature.
  await drawStroke(app);
  // The change takes two requests, a save for the new client and then a deletion for the old one.
  // The attempts below break it off at different points.
  const confirm = async () => {
    await app.button('Confirm Booking').click();
    await app.answer('Grace Davies gets a new booking', 'YES');
  };

  // A refusal is a clear answer: nothing was saved, so the old client still has the appointment.
  backend.refuseOnce(API_URL.CALENDAR_RECORD_SAVE, 'This time slot is already booked.');
  await confirm();
  await expect(line(app, 'This time slot is already booked. Ava Clarke still has the appointment.')).toBeVisible();
  // After a 502 nobody can tell whether the booking was saved, so the app asks to check the
  // calendar instead of saying that it failed.
  backend.failOnce(API_URL.CALENDAR_RECORD_SAVE, 502);
  await confirm();
  await app.answer('Please check the calendar', 'OK');
  await app.answer('If Grace Davies has it too, please remove the old booking.', 'OK');
  // This status ends the session.
  backend.failOnce(API_URL.CALENDAR_RECORD_DELETE, 400);
  // This time the save succeeds and the deletion fails, which leaves both clients booked.
  await confirm();
  // The message must still be there to answer, although the session is ending and Login comes
  // next.
  await app.answer('Grace Davies is booked, but Ava Clarke may still be, too.', 'OK');
  await app.expectRoute('Login');
});

test('a client who is booked above the client list is in it', async ({ app }) => {
  // Marks the tours as seen, including that of the client list, which would otherwise cover the
  // screen.
  const VIEWED_TOURS = JSON.stringify([...ALL_TOURS, 'ConsentForms']);
  await app.start({ time: `${TODAY}T12:00Z`, stored: { VIEWED_TOURS } });
  // The list is opened first, so that it has already loaded its 30 clients when the calendar comes
  // on top of it.
  await app.button('CONSENT FORMS').click();
  await expect(app.heading('Client Directory (30)')).toBeVisible();
  await tapNotification(app, { custom_type: 'client-booking-created' });
  await addEntry(app, 'Booking');
  await choose(app, 'Select Clinic', 'Harley Street');
  await choose(app, 'Select Treatments', 'Chemical Peel');
  await choose(app, 'Select Form', 'Chemical Peel');
  // Typed in and not searched for, so saving the booking also creates the client.
  await app.fill({ 'Enter Name': 'Nora Quinn', 'Enter Email': 'nora@example.com' });
  await drawStroke(app);
  await app.button('Save').click();
  await app.readBanner('Record saved');
  // Uncovers the same list, which has to count the new client without being opened again.
  await app.pressBackKey();
  await expect(app.heading('Client Directory (31)')).toBeVisible();
});

test('with overlapping allowed, a taken slot can be booked', async ({ app, page }) => {
  // The second entry starts at 09:30, within the first, which lasts until 10:00.
  await openCalendar(app, [ava(), entry(2, 'Grace Davies', `${TODAY} 09:30`, `${TODAY} 10:30`, { formId: 15 })]);
  await app.button(/^28 March 2027/).click();
  await app.button('Edit Grace Davies').click();
  await app.button('Save').click();
  await app.readBanner('already booked');
  // Slots are compared within a clinic, so choosing another one clears the message.
  await choose(app, 'Select Clinic', 'Leeds City Centre');
  await expect(line(app, 'This time slot is already booked.')).toHaveCount(0);
  await choose(app, 'Select Clinic', 'Harley Street');
  // Chosen again, as the change of clinic dropped the treatments.
  await choose(app, 'Select Treatments', 'Lip Filler');

  // Opened over the booking, which stays as it is underneath. After Update, the same sheet must
  // follow the new setting and save.
  await app.open('BookingOverlapToggle');
  const overlap = page.getByRole('switch', { name: 'Allow Bookings to Overlap?' });
  await expect(overlap).not.toBeChecked();
  await overlap.click();
  await app.button('Update').click();
  await app.readBanner(/./);
  await app.pressBackKey();
  await app.button('Save').click();
  await app.readBanner('Record saved');
});
