/*
 * Draws on the facial map, inside a consent form and on its own screen, and checks what leaves the
 * app. In a form there are two saves: the one in the sheet keeps the map, and the form's own then
 * uploads it. The upload holds the background as `image`, the drawing as `canvas_image`, and
 * `facial_map_update`, which says whether the map counts as changed. `inspect` decodes these
 * pictures in the page to read their size and ink. The stored list FACIALIMAGES tracks temporary
 * picture files and must be empty once the work is done.
 */
import { API_URL } from '@/constants/endpoints';
import type { ConsentFormImageUploadPayload } from '@/store/consentForms/types';
import { FACE, SIGNATURE } from '../../backend/consentForms/seed';
import type { App } from '../support/App';
import { PICTURE, pickPicture, pickWith } from '../support/media';
import { expect, test } from '../support/test';
import { drawOnFace, formsOf, saveMap, showOnly } from './steps';

const WARNING = 'You will not be able to undo your changes';

/** A picture's size, and what is drawn where its middle column meets these rows. */
const inspect = (app: App, base64: string, rows: number[]) =>
  app.page.evaluate(
    async ([data, ys]) => {
      const picture = await createImageBitmap(await (await fetch(`data:image/jpeg;base64,${data}`)).blob());
      const pen = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!;
      pen.drawImage(picture, 0, 0);
      const inks = ys.map((y) => {
        const [red, green, blue] = pen.getImageData(picture.width / 2, y, 1, 1).data;
        // A pixel of 200, 190, 185 is 'none', one of 60, 50, 40 is 'black', and 200, 30, 30 is
        // 'colour'. The background must therefore be light at the rows checked. A row outside the
        // picture reads as zeros and would pass for 'black'.
        return Math.min(red, green, blue) > 180 ? 'none' : Math.max(red, green, blue) < 70 ? 'black' : 'colour';
      });
      return { size: [picture.width, picture.height], inks };
    },
    [base64, rows] as const,
  );

test('strokes, colour, undo and note reach the map, and its files go with the form', async ({ app, backend, page }) => {
  await app.start({ stored: { FACIALIMAGES: '["blob:left-over"]' } });
  showOnly(app);
  await app.open('EditConsentFormFull', { elementId: 1 });
  // Exactly one entry without a comma may be left, and it must start with `blob:http`, so the
  // left-over entry from the start has to be gone.
  await expect.poll(() => app.stored('FACIALIMAGES')).toMatch(/^\["blob:http[^,]*\]$/);
  await app.button('Facial Mapping').click();
  await drawOnFace(app);
  // Turns distances on the screen into picture pixels, and must be measured while the surface is
  // showing. If it is 375 wide, the scale is 2, and a stroke 80 higher lies at row 500 - 160 =
  // 340.
  const scale = 750 / (await page.getByRole('img', { name: 'Drawing surface' }).boundingBox())!.width;
  await drawOnFace(app, -100);
  await app.button('Undo').click();
  await app.button('Colour').click();
  await app.answer(WARNING, 'Cancel');
  await app.button('Colour').click();
  await app.answer(WARNING, 'OK');
  await page.getByRole('group', { name: 'Colour wheel' }).click({ position: { x: 130, y: 15 } });
  await app.button('Take this colour').click();
  await expect(app.sheet('Colour')).toHaveCount(0);
  await drawOnFace(app, -80);
  await app.button('Add Note').click();
  await app.answer(WARNING, 'OK');
  await app.field('Enter text').fill('0.5 ml each side');
  await app.button('Done').click();
  await expect(app.button('Edit Note')).toBeVisible();
  // Not saved, so it is dropped.
  await drawOnFace(app, -120);
  await app.button('Close').click();
  await app.answer('Are you sure you want to go back?', 'OK');
  await app.button('Save').click();
  await app.expectRoute('Home');

  const [{ mapdata, facial_map_update }] = backend.bodiesSentTo(
    API_URL.CONSENT_FORM_UPLOAD_IMAGE,
  ) as ConsentFormImageUploadPayload[];
  // In the order of the expected inks: the first black stroke, the coloured one, the one undone
  // and the one dropped on closing.
  const rows = [0, -80, -100, -120].map((down) => Math.round(500 + down * scale));
  expect([mapdata!.canvas_text, facial_map_update]).toEqual(['0.5 ml each side', 1]);
  expect(await inspect(app, mapdata!.canvas_image, rows)).toEqual({
    size: [750, 1000],
    inks: ['black', 'colour', 'none', 'none'],
  });
  // The background is uploaded without any strokes; only `canvas_image` has them.
  expect((await inspect(app, mapdata!.image, rows)).inks).toEqual(['none', 'none', 'none', 'none']);
  await expect.poll(() => app.stored('FACIALIMAGES')).toBe('[]');
});

test('the back key that comes just after "Save" does not leave the form', async ({ app, page }) => {
  await app.start();
  await app.open('EditConsentFormFull', { elementId: 1 });
  await app.button('Facial Mapping').click();
  await drawOnFace(app);
  // The sheet slides no further until the key has come.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await app.sheet('Facial Mapping').getByRole('button', { name: 'Save' }).click();
  await expect(app.sheet()).toHaveCount(0, { timeout: 5000 });
  // Not `pressBackKey`, which waits until the sheet has gone.
  await page.keyboard.press('Escape');
  await page.clock.resume();
  // Once the sheet has gone, the form asks first, and its question covers the map.
  await expect(page.getByLabel('Saved facial map')).toBeAttached();
  await app.expectRoute('EditConsentFormFull');
});

test('a drawing waits for a face that comes late', async ({ app, backend, page }) => {
  let sendFace = () => {};
  // The promise runs its function at once, so `sendFace` is already the real resolver when the
  // timer below takes it. Until then the request for the face is held.
  const isDue = new Promise<void>((resolve) => (sendFace = resolve));
  await page.route('**/def-image-app.png*', (route) => isDue.then(() => route.continue()));
  await app.start();
  showOnly(app);
  await app.open('EditConsentFormFull', { elementId: 1 });
  await app.button('Facial Mapping').click();
  await app.button('Clear').click();
  // The timer is started, not awaited, so that drawing begins while the face is still missing.
  setTimeout(sendFace, 500);
  await drawOnFace(app);
  await saveMap(app);
  await app.button('Save').click();
  await app.expectRoute('Home');
  const [{ mapdata }] = backend.bodiesSentTo(API_URL.CONSENT_FORM_UPLOAD_IMAGE) as ConsentFormImageUploadPayload[];
  expect((await inspect(app, mapdata!.canvas_image, [500])).inks).toEqual(['black']);
  expect(mapdata!.image).not.toBe('');
});

test('a stored drawing is cleared only by a save, and that is a change of the map', async ({ app, backend }) => {
  await app.start();
  showOnly(app);
  const [form] = formsOf(app);
  const [image, canvas_image] = [FACE, SIGNATURE].map((path) => backend.url + path);
  form.fields.facialMap = { image, canvas_image, canvas_text: '' };
  // "Close" has to run first, as it must leave the stored drawing in place for the "Save" round.
  // The changed width proves that "Clear" took effect, and the sheet must be gone before the
  // form's own "Save" is tapped.
  const uploadAfter = async (button: 'Close' | 'Save') => {
    await app.open('EditConsentFormFull', { elementId: 1 });
    await app.button('Facial Mapping').click();
    const surface = app.page.getByRole('img', { name: 'Drawing surface' });
    const width = await surface.evaluate((canvas: HTMLCanvasElement) => canvas.width);
    await app.button('Clear').click();
    await expect(surface).not.toHaveJSProperty('width', width);
    await app.sheet('Facial Mapping').getByRole('button', { name: button }).click();
    await expect(app.sheet()).toHaveCount(0);
    await app.button('Save').click();
    await app.expectRoute('Home');
    return backend.bodiesSentTo(API_URL.CONSENT_FORM_UPLOAD_IMAGE).at(-1) as ConsentFormImageUploadPayload;
  };

  const kept = await uploadAfter('Close');
  const cleared = await uploadAfter('Save');
  expect([kept.facial_map_update, cleared.facial_map_update]).toEqual([0, 1]);
  const sizeOf = async (base64: string) => (await inspect(app, base64, [])).size;
  // The stored drawing and the face differ in size, so size tells them apart: the kept drawing has
  // its own, the cleared one that of the face.
  expect(await sizeOf(kept.mapdata!.canvas_image)).not.toEqual(await sizeOf(kept.mapdata!.image));
  expect(await sizeOf(cleared.mapdata!.canvas_image)).toEqual(await sizeOf(cleared.mapdata!.image));
});

test('a photograph becomes the background at its own size, and alone is no change of the map', async ({
  app,
  backend,
}) => {
  await app.start();
  showOnly(app);
  await app.open('EditConsentFormFull', { elementId: 1 });
  await app.button('Facial Mapping').click();
  await pickWith(app, 'Choose from Library', PICTURE);
  // A PNG file holds its width at byte 16 and its height at byte 20, both big-endian.
  const size = [PICTURE.buffer.readUInt32BE(16), PICTURE.buffer.readUInt32BE(20)];
  await expect(app.page.getByRole('img', { name: 'Drawing surface' })).toHaveJSProperty('width', size[0]);
  await saveMap(app);
  await app.button('Save').click();
  await app.expectRoute('Home');
  const [{ mapdata, facial_map_update }] = backend.bodiesSentTo(
    API_URL.CONSENT_FORM_UPLOAD_IMAGE,
  ) as ConsentFormImageUploadPayload[];
  // '/9j/' is how the first three bytes of a JPEG read in base64, so the PNG was converted on the
  // way.
  expect([mapdata!.image.slice(0, 4), facial_map_update]).toEqual(['/9j/', 0]);
  expect((await inspect(app, mapdata!.canvas_image, [])).size).toEqual(size);
});

test('a photograph in place of a stored map that cannot be loaded is a change of the map', async ({ app, backend }) => {
  await app.start();
  showOnly(app);
  const missing = `${backend.url}files/missing.png`;
  formsOf(app)[0].fields.facialMap = { image: missing, canvas_image: missing, canvas_text: '' };
  await app.open('EditConsentFormFull', { elementId: 1 });
  await app.button('Save').click();
  await app.answer('could not be loaded', 'Start a new map');
  await pickWith(app, 'Choose from Library', PICTURE);
  await saveMap(app);
  await app.button('Save').click();
  await app.expectRoute('Home');
  // A photograph alone gave 0 in the test before; here it replaces a stored map, so the flag must
  // be 1.
  expect(backend.bodiesSentTo(API_URL.CONSENT_FORM_UPLOAD_IMAGE)).toMatchObject([{ facial_map_update: 1 }]);
});

test('the drawing board by itself saves a file, and deletes it on leaving', async ({ app }) => {
  await app.start();
  await app.open('FacialMapping');
  await app.button('Select Image').click();
  await pickPicture(app);
  await app.radio('Red').click();
  await drawOnFace(app);
  await app.button('Save').click();
  await app.readBanner('Drawing saved.');
  // Saving leaves two files in the list, and going back must remove both.
  await expect.poll(async () => JSON.parse((await app.stored('FACIALIMAGES'))!)).toHaveLength(2);
  await app.button('Back').click();
  await expect.poll(() => app.stored('FACIALIMAGES')).toBe('[]');
});
