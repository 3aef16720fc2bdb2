// Answers the device's pickers, and signs.
import { readFileSync } from 'node:fs';
import { expect, type Locator, type Page } from '@playwright/test';
import { pdfOf } from '../../backend/pdf';
import type { App } from './App';

export type TestFile = { name: string; mimeType: string; buffer: Buffer };

export const PICTURE = { name: 'face.png', mimeType: 'image/png', buffer: readFileSync('src/assets/images/user.png') };
export const PDF = { name: 'certificate.pdf', mimeType: 'application/pdf', buffer: pdfOf(['Certificate']) };

/** Taps the button that opens a picker, and picks the files; none is a cancel. Gives the media types asked for. */
export async function pickWith(app: App, button: string | RegExp, files: TestFile | TestFile[]) {
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), app.button(button).click()]);
  const types = await chooser.element().getAttribute('accept');
  if ([files].flat().length > 0) await chooser.setFiles(files);
  else await chooser.element().dispatchEvent('cancel');
  return types;
}

/** Answers the open "camera or library" sheet. */
export const pickPicture = (app: App, files: TestFile | TestFile[] = PICTURE) =>
  pickWith(app, 'Choose from Library', files);

/** Answers the open "Select Document Type" sheet. */
export async function pickDocument(app: App, file: TestFile = PDF) {
  if (!file.mimeType.startsWith('image/')) return pickWith(app, 'Select File', file);
  await app.button('Select Image').click();
  return pickPicture(app, file);
}

/** Where a surface lies once its sheet has arrived. On a busy machine it can pause halfway, and a stroke would miss. */
export async function restingBox(page: Page, surface: Locator) {
  const sheet = page.getByRole('dialog').filter({ has: surface });
  await surface.hover();
  if (await sheet.count()) await expect(sheet).toBeInViewport({ ratio: 0.99 });
  return (await surface.boundingBox())!;
}

/** Draws a level stroke on the open signature pad, from a quarter to three quarters of its width. */
export async function drawStroke({ page }: App, shareOfHeight = 0.5) {
  const pad = page.getByRole('img', { name: 'Signature pad' });
  const { x, y, width, height } = await restingBox(page, pad);
  await page.mouse.move(x + width / 4, y + height * shareOfHeight);
  await page.mouse.down();
  await page.mouse.move(x + (width * 3) / 4, y + height * shareOfHeight, { steps: 12 });
  await page.mouse.up();
}

/** Signs on the open signature pad. */
export async function sign(app: App) {
  await drawStroke(app);
  await app.button('Done').click();
  await expect(app.sheet('Signature')).toHaveCount(0);
}
