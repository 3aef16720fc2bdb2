/*
 * Checks sheets, the banner and text fields on small demo pages, which the "kit" part of the query
 * selects. Each test acts on such a page and then reads the element "reported", where the page
 * lists the callbacks it received, or looks at what is still on screen. The tests about sliding
 * sheets steer the page's clock, so that a tap falls at a chosen moment of the movement.
 */
import type { Locator } from '@playwright/test';
import type { App } from '../support/App';
import { restingBox } from '../support/media';
import { expect, test } from '../support/test';

/**
 * The loop below makes one test from each entry, so a new way to close a sheet needs just a line
 * here.
 */
const waysToClose: Record<string, (app: App) => Promise<void>> = {
  'its tick': (app) => app.button('Done').click(),
  'the back key': (app) => app.pressBackKey(),
  'the backdrop': (app) => app.page.getByTestId('backdrop').click({ position: { x: 20, y: 20 } }),
  async 'a downward swipe'(app) {
    // The sheet must have come to rest first, or the swipe would start where the heading no longer
    // is.
    const { x, y } = await restingBox(app.page, app.heading('Outer'));
    await app.page.mouse.move(x + 10, y + 10);
    await app.page.mouse.down();
    // The pointer goes 90 pixels to the right and 150 down, so the swipe counts as downward
    // although it is slanted.
    await app.page.mouse.move(x + 100, y + 160, { steps: 8 });
    await app.page.mouse.up();
  },
};

for (const [way, close] of Object.entries(waysToClose)) {
  test(`a sheet closes once by ${way}`, async ({ app, page }) => {
    await app.start({ query: '?kit=basics' });
    await app.button('Open a sheet').click();
    await close(app);
    // The text holds the full list of reports, so a sheet that closed twice would add to it and
    // fail.
    await expect(page.getByTestId('reported')).toHaveText('closed, hidden');
    await expect(app.sheet()).toHaveCount(0);
  });
}

/**
 * Gives a point for page.mouse, which clicks there whatever lies on top, whereas a locator's click
 * would wait until its target is uncovered. The target must be visible, as boundingBox gives null
 * otherwise.
 */
const middleOf = async (target: Locator) => {
  const { x, y, width, height } = (await target.boundingBox())!;
  return [x + width / 2, y + height / 2] as const;
};

test('an arriving sheet takes no tap; a leaving one lets all through but the second half of a double tap', async ({
  app,
  page,
}) => {
  await app.start({ query: '?kit=choices' });
  const show = await middleOf(app.button('Show'));
  await app.button(/^Clinic/).click();
  const row = page.getByRole('radio', { name: 'Leeds City Centre' });
  // The row's place is measured once the sheet rests, because it is used later while a sheet is
  // still moving.
  await restingBox(page, row);
  const rowPlace = await middleOf(row);

  // The button lies behind the backdrop.
  for (let tap = 0; tap < 2; tap++) await page.mouse.click(...show);
  // The first click closes the sheet by its backdrop. Had the second reached "Show", a sheet would
  // be open again after these 600 ms.
  await page.clock.runFor(600);
  await expect(app.sheet()).toHaveCount(0);

  await app.button(/^Clinic/).click();
  await app.button('Done').click();
  await page.mouse.click(...show);
  // The click on "Show" has passed through the leaving sheet and opened a new one. After 250 ms
  // that one is still arriving, so the click on the row's later place must not mark it.
  await page.clock.runFor(250);
  await page.mouse.click(...rowPlace);
  await page.clock.runFor(600);
  await expect(app.sheet()).toBeVisible();
  await expect(row).not.toBeChecked();
});

test('a browser cannot scroll an arriving sheet into sight, past its guard', async ({ app, page }) => {
  await app.start({ query: '?kit=choices' });
  // A trial click waits until the button is ready but does not press it, so that the press can
  // follow once the clock stands still.
  await app.button(/^Clinic/).click({ trial: true });
  // The clock can only be paused at a moment ahead, hence the added second. The sheet opened next
  // is then held at the start of its arrival.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await app.button(/^Clinic/).dispatchEvent('click');
  const row = page.getByRole('radio', { name: 'Leeds City Centre' });
  await row.evaluate((element) => element.scrollIntoView());
  await expect(row).not.toBeInViewport();
});

test('the back key closes the upper sheet only; the banner shows above sheets for six seconds', async ({
  app,
  page,
}) => {
  await app.start({ query: '?kit=basics' });
  await app.button('Open a sheet').click();
  await app.button('Open another').click();
  // The lower sheet is not closed but cannot be found while the other covers it. It is used again
  // after the back key.
  await expect(app.sheet('Outer')).toHaveCount(0);
  await app.pressBackKey();

  await app.sheet('Outer').getByRole('button', { name: 'Show a banner' }).click();
  // The trial click succeeds only if nothing covers the banner, and leaves it in place.
  await app.banner.click({ trial: true });
  await page.clock.fastForward(6000);
  // The short timeout matters: a banner that stayed much longer than six seconds would otherwise
  // still pass.
  await expect(app.banner).toBeHidden({ timeout: 1000 });
  await expect(app.sheet('Outer')).toBeVisible();
});

test('a field keeps the cursor while typing in the middle, and follows a value set from outside', async ({
  app,
  page,
}) => {
  await app.start({ query: '?kit=fields' });
  // Typing starts before "Amelia Hart". If the cursor jumped to the end after the first letter,
  // the result would be "DAmelia Hartr ".
  await app.field('Name').press('Home');
  await page.keyboard.type('Dr ');
  await expect(app.field('Name')).toHaveValue('Dr Amelia Hart');
  await app.button('Clear').click();
  await expect(app.field('Name')).toHaveValue('');

  await app.button('Date, 05-03-2024').click();
  await expect(page.getByTestId('reported')).toHaveText('taps: 1');
});
