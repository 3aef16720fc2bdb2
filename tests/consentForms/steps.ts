/*
 * Shared moves for the consent form tests: starting the app, reading the account's form records,
 * narrowing the customisation, and working with pictures, signatures and the face map. The readers
 * and showOnly work directly on the backend's data for the account, while the others go through
 * the screen. Those that add a picture or save a map return once the sheet has closed, so the
 * caller can go on with the page below.
 */
import { filledFormsOf } from '../../backend/consentForms/records';
import { customisationOf } from '../../backend/practice/customisation';
import type { App } from '../support/App';
import { pickPicture, restingBox, sign } from '../support/media';
import { expect } from '../support/test';

/** Without the hub's tour, which would cover the screen on which the forms end. */
export const start = (app: App, options?: Parameters<App['start']>[0]) =>
  app.start({ stored: { VIEWED_TOURS: '["ConsentForms"]' }, ...options });

export const formsOf = (app: App) => filledFormsOf(app.account).forms;
/**
 * Relies on new records being added at the end. With no records it yields undefined despite the
 * type, and the caller's first property access throws.
 */
export const newestForm = (app: App) => formsOf(app).at(-1)!;

/**
 * The exact match matters for numbered buttons: "View picture 1" would otherwise also find "View
 * picture 10".
 */
export const inGroup = (app: App, name: string | RegExp, button: string) =>
  app.group(name).getByRole('button', { name: button, exact: true });
export const box = (app: App, question: string, name: 'Yes' | 'No') =>
  app.group(question).getByRole('checkbox', { name });

/** Switches every field of the customisation off, but for these. */
export function showOnly(app: App, ...names: string[]) {
  const settings = customisationOf(app.account);
  // The settings are changed in place. Image counts such as before_image_file_no become 1 or 0,
  // while the rest, such as batch_no_files, become true or false. A name that is not among the
  // keys is ignored without an error, so a typing mistake just leaves that field off.
  for (const name of Object.keys(settings))
    settings[name] =
      name.endsWith('_no') && name.includes('image') ? Number(names.includes(name)) : names.includes(name);
}

export async function addPicture(app: App, strip: string | RegExp) {
  await inGroup(app, strip, 'Add picture').click();
  await pickPicture(app);
  await expect(inGroup(app, strip, 'View picture 1')).toBeVisible();
  await expect(app.sheet()).toHaveCount(0);
}

export async function signAs(app: App, who: 'Client' | 'Patient' | 'Practitioner') {
  await inGroup(app, new RegExp(`^${who} Signature`), 'Sign').click();
  await sign(app);
}

/** Draws a level stroke across the middle of the face; `down` moves it by so many points. */
export async function drawOnFace({ page }: App, down = 0) {
  const surface = page.getByRole('img', { name: 'Drawing surface' });
  const { x, y, width, height } = await restingBox(page, surface);
  // The stroke runs from a quarter to three quarters of the width: on a surface 400 wide, from 100
  // to 300.
  await page.mouse.move(x + width / 4, y + height / 2 + down);
  await page.mouse.down();
  await page.mouse.move(x + (width * 3) / 4, y + height / 2 + down, { steps: 6 });
  await page.mouse.up();
}

export async function saveMap(app: App) {
  await app.sheet('Facial Mapping').getByRole('button', { name: 'Save' }).click();
  await expect(app.sheet()).toHaveCount(0);
}
