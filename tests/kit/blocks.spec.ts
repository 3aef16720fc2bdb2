/*
 * Exercises the search box, copy link, chips and reviews on their demo pages. Each test works
 * through one visible sequence in which later steps depend on earlier ones, such as text that
 * stays in the search field between openings. Results are read from the page itself, and for the
 * copied link from the clipboard.
 */
import { expect, test } from '../support/test';

test('a search starts at "Apply", keeps what was typed, and reloads when the text is the same', async ({ app }) => {
  await app.start({ query: '?kit=blocks' });
  const field = app.field(/^Search by/);
  await app.button('Search').click();
  await field.fill('amy');
  // Closing without "Apply" starts no search, yet the typed text is still there at the next
  // opening.
  await app.button('Close').click();
  await expect(app.text('Searching for ""')).toBeVisible();

  // The rows must run in this order, as each starts from the search the one before left. The
  // second "Apply" changes no text, so "reloaded" is the sign that it did something.
  for (const [button, outcome] of [
    ['Apply', 'Searching for "amy"'],
    ['Apply', 'Searching for "amy" reloaded'],
    ['Reset', 'Searching for "" reloaded'],
  ]) {
    await app.button('Search').click();
    await expect(field).toHaveValue('amy');
    await app.button(button).click();
    await expect(app.text(outcome)).toBeVisible();
  }
});

test('a link is copied, and a chip removed', async ({ app, page, context }) => {
  // Without this permission the page could not read the clipboard back below.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.start({ query: '?kit=blocks' });
  await app.button(/^Copy link/).click();
  await expect(app.alert).toBeFocused();
  await app.answer('Link copied successfully!', 'Ok');
  // The alert took the focus when it opened and must hand it back to the button that caused it.
  await expect(app.button(/^Copy link/)).toBeFocused();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('https://example.com/book');

  await app.button('Remove amy@example.com').click();
  await expect(page.getByRole('listitem').first()).toContainText('bo@example.com');
});

test('only a long review folds, and a new one needs stars and a text', async ({ app, page }) => {
  await app.start({ query: '?kit=reviews' });
  await expect(page.getByRole('img', { name: '3.5 out of 5 stars' })).toBeVisible();
  // A click demands a single match, so this also shows that the shorter reviews have no such
  // button.
  await app.button('Read more').click();
  await expect(app.button('Show less')).toBeVisible();
  await expect(app.button('Read more')).toHaveCount(0);

  await app.button('Write a review').click();
  // Submitted three times: with nothing, with stars alone, and with both. The stars are asked for
  // before the text.
  await app.button('SUBMIT').click();
  await app.readBanner('Please rate.');
  await page.getByRole('radio', { name: '4 stars' }).click();
  await app.button('SUBMIT').click();
  await app.readBanner('Please write.');
  await app.field('Review').fill('Well taught');
  await app.button('SUBMIT').click();
  await expect(page.getByRole('img', { name: '4 out of 5 stars' })).toBeVisible();
});
