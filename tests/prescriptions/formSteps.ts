// Steps on the request form and the prescription form.
import type { App } from '../support/App';
import { sign } from '../support/media';
import { expect } from '../support/test';

/** Marks rows of the sheet with this title, and closes it. */
export async function mark(app: App, title: string, ...rows: (string | RegExp)[]) {
  const sheet = app.sheet(title);
  for (const name of rows)
    await sheet.getByRole('radio', { name }).or(sheet.getByRole('checkbox', { name })).first().click();
  await sheet.getByRole('button', { name: 'Done' }).click();
  await expect(sheet).toHaveCount(0);
}

export async function sendRequest(app: App) {
  await app.idle();
  await app.button('Send to Prescriber').click();
  await app.answer('Are you sure you want to send prescription request with the selected details?', 'YES');
}

/** Writes all directions, answers the pharmacy's questions, and signs. */
export async function completeAndSign(app: App) {
  const questions = app.field(/\?$/);
  await expect(questions.first()).toBeVisible();
  await app.idle();
  for (const field of await app.field('Directions').all()) await field.fill('As directed');
  for (const field of await questions.all()) await field.fill('Yes');
  await app.button('Capture eSign').click();
  await sign(app);
}

export async function submitCode(app: App, code: string) {
  for (const [index, digit] of [...code].entries()) await app.field(`Digit ${index + 1}`).fill(digit);
  await app.button('Submit').click();
}
