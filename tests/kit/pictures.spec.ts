import type { Page } from '@playwright/test';
import type { App } from '../support/App';
import { drawStroke, PDF, pickDocument, pickPicture, PICTURE, pickWith, sign } from '../support/media';
import { expect, test } from '../support/test';

test.beforeEach(({ app }) => app.start({ query: '?kit=pictures' }));

const reported = (page: Page) => page.getByTestId('reported');

/** Decodes a picture, and tells for points (as shares of width and height) whether they are ink or white paper. */
const inkAt = (page: Page, address: string, points: number[][]) =>
  page.evaluate(
    async ([src, shares]) => {
      const image = Object.assign(new Image(), { src });
      await image.decode();
      const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
      canvas.drawImage(image, 0, 0);
      return shares.map(([x, y]) => {
        const column = canvas.getImageData(x * image.width, y * image.height - 4, 1, 8).data;
        return column.every((value) => value === 255) ? 'paper' : Math.min(...column) < 100 && column[3] ? 'ink' : '?';
      });
    },
    [address, points] as const,
  );

test('a signature is a PNG of the strokes since the last reset, saved once', async ({ app, page }) => {
  await app.button('Sign').click();
  await drawStroke(app, 0.2);
  await app.button('Reset').click();
  await sign(app);
  await expect(reported(page)).toHaveText('saved');

  const address = (await page.getByAltText('Signed').getAttribute('src'))!;
  expect(address).toMatch(/^data:image\/png;base64,iVBORw0KGgo/);
  const points = [0.1, 0.3, 0.5, 0.7, 0.9].map((x) => [x, 0.5]);
  expect(await inkAt(page, address, points)).toEqual(['paper', 'ink', 'ink', 'ink', 'paper']);
  expect(await inkAt(page, address, [[0.5, 0.2]])).toEqual(['paper']);
});

test('a signature stays whole when the tablet is turned under it', async ({ app, page }) => {
  const pad = page.getByRole('img', { name: 'Signature pad' });
  const narrow = page.viewportSize()!;
  await page.setViewportSize({ width: 1180, height: 820 });
  await app.button('Sign').click();
  await drawStroke(app);
  const before = (await pad.boundingBox())!;
  await page.setViewportSize(narrow);
  await expect.poll(async () => (await pad.boundingBox())!.width).toBeLessThan(narrow.width);
  const after = (await pad.boundingBox())!;
  await app.button('Done').click();

  const address = (await page.getByAltText('Signed').getAttribute('src'))!;
  const height = (0.5 * before.height * after.width) / before.width / after.height;
  const points = [0.1, 0.3, 0.5, 0.7, 0.9].map((x) => [x, height]);
  expect(await inkAt(page, address, points)).toEqual(['paper', 'ink', 'ink', 'ink', 'paper']);
});

const waysOut: Record<string, (app: App) => Promise<void>> = {
  'the close icon': (app) => app.button('Close').click(),
  'the back key': (app) => app.pressBackKey(),
  'the backdrop': (app) => app.page.getByTestId('backdrop').click({ position: { x: 20, y: 20 } }),
  async '"Done" after a mere tap'(app) {
    await app.button('Reset').click();
    await app.page.getByRole('img', { name: 'Signature pad' }).click();
    await app.button('Done').click();
  },
};

for (const [way, leave] of Object.entries(waysOut)) {
  test(`${way} saves no signature, and leaves none for the next person`, async ({ app, page }) => {
    await app.button('Sign').click();
    await drawStroke(app);
    await leave(app);
    await app.button('Sign').click();
    await app.button('Done').click();
    await expect(reported(page)).toHaveText('closed, closed');
  });
}

test('a picture is picked, viewed, updated and removed', async ({ app, page }) => {
  const editable = app.button('Select Profile Picture');
  const picked = /^data:image\/png;base64,iVBOR/;
  await editable.click();
  await pickPicture(app);
  await expect(editable.locator('img')).toHaveAttribute('src', picked);
  await expect(page.getByAltText('Source')).toHaveAttribute('src', /icon/);

  await app.button('Delete').click();
  await expect(reported(page)).toHaveText('removals: 1');
  await app.button('View').click();
  await expect(app.text('Added on: 05-03-2024')).toBeVisible();
  await expect(app.sheet().locator('img')).toHaveAttribute('src', picked);
  await app.pressBackKey();

  await editable.click();
  await app.answer('Do you want to remove or update your profile picture?', 'Update');
  await pickWith(app, 'Take Photo', []);
  await editable.click();
  await app.answer('Profile Picure', 'Remove');
  await expect(editable.locator('img')).toHaveAttribute('src', /user/);
});

test('a document is a PDF or a picture; a cancelled or broken pick changes nothing', async ({ app, page }) => {
  const chooser = app.button('Picture or PDF, Choose File');
  await chooser.click();
  expect(await pickDocument(app, PDF)).toBe('application/pdf');
  await expect(reported(page)).toHaveText('certificate.pdf (application/pdf)');

  await chooser.click();
  await pickWith(app, 'Select File', []);
  await chooser.click();
  const failure = page.waitForEvent('console', (message) => message.text().includes('A picker failed'));
  await pickDocument(app, { ...PICTURE, buffer: Buffer.from('no picture') });
  await failure;
  await expect(reported(page)).toHaveText('certificate.pdf (application/pdf)');

  await chooser.click();
  await pickDocument(app, PICTURE);
  await expect(reported(page)).toHaveText('face.png (image/png)');
});

test('of several pictures no more than the limit are taken, as PNG or JPEG', async ({ app, page }) => {
  await app.button('Up to two pictures').click();
  await pickPicture(app, [{ ...PICTURE, name: 'scan.1.webp', mimeType: 'image/webp' }, PICTURE, PICTURE]);
  await expect(reported(page)).toHaveText('scan.1.jpg (image/jpeg), face.png (image/png)');
});

test('a document slot opens what is stored, is emptied, and takes a new file', async ({ app, page }) => {
  const document = page.getByRole('link', { name: 'Open Proof of ID' });
  await Promise.all([page.context().waitForEvent('request', (it) => it.url().includes('.pdf')), document.click()]);
  await app.button('Remove Proof of ID').click();
  await app.button('Add Proof of ID').click();
  expect(await pickDocument(app)).toBe('application/pdf');
  await expect(app.text(PDF.name)).toBeVisible();
  await expect(document).toBeDisabled();
});
