// Steps on the prescriber's form.
import type { App } from '../support/App';
import { sign } from '../support/media';
import { expect } from '../support/test';

export async function chooseIn(app: App, title: string, name: string | RegExp) {
  await app.sheet(title).getByRole('radio', { name }).click();
  await app.sheet(title).getByRole('button', { name: 'Done' }).click();
  await expect(app.sheet(title)).toHaveCount(0);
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
