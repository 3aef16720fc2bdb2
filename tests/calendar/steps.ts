import { calendarOf, type StoredEntry } from '../../backend/calendar/records';
import type { App } from '../support/App';
import { expect } from '../support/test';

/** On this Sunday the British clocks go forward. */
export const TODAY = '2027-03-28';

export const entry = (
  id: number,
  title: string,
  start: string,
  end: string,
  more?: Partial<StoredEntry>,
): StoredEntry => ({
  cld_rc_id: id,
  cld_rc_type: 'booking',
  cld_rc_title: title,
  cld_rc_start: `${start}:00`,
  cld_rc_end: `${end}:00`,
  cld_rc_color: '#2ecc87',
  ...more,
});

export const ALL_TOURS = ['AddEvent', 'CalendarRequestDeposit', 'ShareLink'];

/** Starts with these entries, and goes from Home's week strip to the calendar. */
export async function openCalendar(app: App, records: StoredEntry[] = [], viewedTours = ALL_TOURS) {
  calendarOf(app.backend.account('practitioner')).records = records;
  await app.start({ time: `${TODAY}T12:00Z`, stored: { VIEWED_TOURS: JSON.stringify(viewedTours) } });
  await app.button(/^28 March 2027/).click();
  await expect(app.heading('March 2027')).toBeVisible();
  await app.idle();
}

export async function addEntry(app: App, kind: 'Booking' | 'Clinic' | 'Personal') {
  await app.button(/^28 March 2027/).click();
  await app.button('Add').click();
  await app.button(kind).click();
  await expect(app.button('Save')).toBeVisible();
}

/** The day's list lies under the editor, and may hold a button of the same name. */
export const choose = (app: App, label: string, ...entries: string[]) =>
  app.choose(app.button(new RegExp(`^${label}`)).last(), ...entries);

/** Opens a time field, turns each named wheel by so many rows, and confirms. */
export async function pickTime(app: App, label: string, turns: Record<string, number>) {
  await app
    .button(new RegExp(`^${label}`))
    .last()
    .click();
  for (const [name, rows] of Object.entries(turns)) {
    const wheel = app.page.getByRole('slider', { name });
    for (let row = 0; row < Math.abs(rows); row++) await wheel.press(rows > 0 ? 'ArrowDown' : 'ArrowUp');
  }
  await app.button('Confirm').click();
  await expect(app.page.locator('[role=dialog]')).toHaveCount(1);
}

/** The red or green line of the sheet, as opposed to the banner. */
export const line = (app: App, text: string) => app.sheet('Calendar').getByText(text, { exact: true });
