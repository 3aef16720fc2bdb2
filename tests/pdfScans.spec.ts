/*
 * Opens a PDF of three scanned pages in the app's viewer and reads pixels from the drawn canvases,
 * to see that each kind of compression is decoded.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from './support/test';

// Its three pages are black above and white below, as JBIG2, as a fax and as JPEG 2000.
const content = readFileSync('tests/fixtures/scans.pdf');

test('scanned pages are drawn, also by an older WebView', async ({ app, backend, page }) => {
  // Runs before the page's own scripts and removes two newer built-ins, so the viewer has to
  // manage without them.
  await page.addInitScript('delete Promise.withResolvers; delete ArrayBuffer.prototype.transferToFixedLength');
  await app.start();
  await app.open('PdfViewer', { pdf: backend.keepFile('scans.pdf', { type: 'application/pdf', content }) });
  // Reads the red value five pixels from the top and five from the bottom, and rounds it to 0 for
  // dark or 1 for light, so small losses of compression do not matter. A canvas that is still
  // blank gives [0, 0], as its pixels are transparent black, and does not pass for a drawn page.
  const shades = (canvases: HTMLCanvasElement[]) =>
    canvases.map((canvas) =>
      [5, canvas.height - 5].map((y) => Math.round(canvas.getContext('2d')!.getImageData(5, y, 1, 1).data[0] / 255)),
    );
  const pages = page.getByRole('img', { name: /^Page \d/ });
  // Pages are drawn one after another and decoding can be slow, hence the polling and the long
  // limit.
  await expect.poll(() => pages.evaluateAll(shades), { timeout: 30_000 }).toEqual(Array(3).fill([0, 1]));
});
