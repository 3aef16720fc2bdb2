/*
 * Checks the month and week calendars at fixed times, so that the marks, the current day and the
 * edges of a month are known beforehand. Days are found by the start of their accessible names.
 * What was tapped or turned is read from the list of reports inside each calendar.
 */
import { expect, test } from '../support/test';

test('the month calendar shows its marks, turns by arrow and by swipe, and reports days', async ({ app, page }) => {
  await app.start({ query: '?kit=calendars', time: '2025-12-10T12:00:00Z' });
  const month = page.getByRole('group', { name: 'Month', exact: true });
  // The pattern is tied to the start of the name, so "2 January" does not also find "12 January".
  const day = (name: string) => month.getByRole('button', { name: new RegExp(`^${name}`) });

  await expect(day('10 December')).toHaveText(/^10Amelia Hart.*Lunch\+2$/);
  await expect(day('11 December')).toHaveText('11');
  await expect(day('13 December')).toHaveText('13Off');
  await day('10 December').click();
  // December's sheet also shows this day. The tap is reported as disabled and does not turn the
  // month.
  await day('2 January').click();

  await app.button('Next month').click();
  await expect(month.getByRole('heading')).toHaveText('January 2026');
  // The days may still be sliding in.
  const { x, y, height } = (await month.boundingBox())!;
  await page.mouse.move(x + 100, y + height / 2);
  await page.mouse.down();
  // The pointer goes 180 pixels to the right and just 10 down, which turns back to the month
  // before.
  await page.mouse.move(x + 280, y + height / 2 + 10, { steps: 10 });
  await page.mouse.up();
  await expect(month.getByRole('heading')).toHaveText('December 2025');
  await day('13 December').click();

  // The list is in the order of the actions, and the swipe adds a month but no day.
  await expect(month.getByTestId('reported')).toHaveText(
    'day 2025-12-10 today, day 2026-01-02 disabled, month 2026-01-01, month 2025-12-01, day 2025-12-13',
  );
});

// 30 December 2025 is a Tuesday. Its week runs from Monday the 29th to 4 January, and without the
// four January days three buttons are left.
test('the current week starts on Monday and leaves out the days of another month', async ({ app, page }) => {
  await app.start({ query: '?kit=calendars', time: '2025-12-30T12:00:00Z' });
  const week = page.getByRole('group', { name: 'Current week' });
  await expect(week.getByRole('button')).toHaveText([/^29/, /^30.*\+2$/, '31']);
  await week.getByRole('button').first().click();
  await expect(week.getByTestId('reported')).toHaveText('2025-12-29');
});
