import type { App } from '../support/App';
import { expect, test } from '../support/test';

test('a tour goes through its steps in order, as often as it is asked for', async ({ app, page }) => {
  await app.start({ query: '?kit=tours' });
  const buttons = app.sheet('Tour').getByRole('button');
  const icon = (await app.button('Show the tour').boundingBox())!;

  await app.button('Show the tour').click();
  await expect(app.sheet('Tour')).toContainText('Type the name here.');
  await expect(page.getByLabel('Subscription Name')).toBeInViewport({ ratio: 1 });
  await expect(buttons).toHaveText(['Skip', 'Next']);
  await app.button('Next').click();
  await expect(buttons).toHaveText(['Skip', 'Previous', 'Next']);
  await app.button('Next').click();
  await expect(buttons).toHaveText(['Previous', 'Finish']);
  await expect(page.getByTestId('spotlight')).toHaveAttribute('d', new RegExp(` M${icon.x - 4} [\\d.]+h52v52`));
  await app.button('Finish').click();
  await expect(app.button('Show the tour')).toBeFocused();

  await app.button('Show the tour').click();
  await app.button('Skip').click();
  await expect(app.sheet('Tour')).toHaveCount(0);
  expect(await app.stored('VIEWED_TOURS')).toBeNull();
});

async function openSheetWithTour(app: App) {
  await app.button('Open a sheet with a tour').click();
  await expect(app.text('Your booking link')).toBeVisible();
  await app.page.clock.runFor(1000);
}

test('a tour that starts by itself is recorded, and does not start again', async ({ app }) => {
  await app.start({ query: '?kit=tours', stored: { VIEWED_TOURS: '["ConsentForms"]' } });
  await openSheetWithTour(app);
  await expect(app.sheet('Tour')).toBeVisible();
  expect(await app.stored('VIEWED_TOURS')).toBe('["ConsentForms","ShareLink"]');
  await app.pressBackKey();
  await expect(app.sheet('Link')).toBeVisible();

  await app.restart('?kit=tours');
  await openSheetWithTour(app);
  await expect(app.sheet('Link')).toBeVisible();
});

test('a list of tours that cannot be read starts none and is left alone', async ({ app }) => {
  await app.start({ query: '?kit=tours', stored: { VIEWED_TOURS: '["Consent' } });
  await openSheetWithTour(app);
  await expect(app.sheet('Link')).toBeVisible();
  expect(await app.stored('VIEWED_TOURS')).toBe('["Consent');
});
