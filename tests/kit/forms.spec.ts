import { drawStroke, pickPicture } from '../support/media';
import { expect, test } from '../support/test';

test('a form scrolls to its first failed row, and its messages go at an edit or by themselves', async ({
  app,
  page,
}) => {
  await app.start({ query: '?kit=forms' });
  const sheet = app.sheet('Questions');
  await app.button('Questions').press('Enter');
  await expect(sheet).toBeFocused();
  await app.field('Question 2').clear();
  await app.field('Question 3').clear();
  await app.button('Save').click();
  await expect(app.field('Question 2')).toBeInViewport({ ratio: 1 });
  await expect(sheet.getByRole('alert')).toHaveText(['Please enter the question!']);
  await app.field('Question 2').fill('Asthma');
  await expect(sheet.getByRole('alert')).toHaveCount(0);

  await app.button('Save').click();
  await expect(app.field('Question 3')).toBeInViewport({ ratio: 1 });
  await app.button('Delete Question 3').click();
  await expect(app.field('Question 3')).toHaveValue('Allergy 4');
  await expect(sheet.getByRole('alert')).toHaveCount(0);

  await app.button('Save').click();
  await expect(app.text('Refused.')).toBeInViewport();
  await page.clock.fastForward(3000);
  await expect(app.text('Refused.')).toHaveCount(0, { timeout: 500 });
  await app.pressBackKey();
  await expect(app.button('Questions')).toBeFocused();
});

test('the boxes of a date and the date that is sent never disagree', async ({ app, page }) => {
  await app.start({ query: '?kit=forms' });
  const sent = page.getByTestId('reported');
  await app.field('Day').fill('7');
  await app.button('Send').click();
  await expect(sent).toHaveText('born: 07-03-1990');

  await app.field('Year').fill('19');
  await app.button('Send').click();
  await expect(page.getByRole('alert')).toHaveText('Please enter valid date!');
  for (const box of ['Day', 'Month', 'Year']) await app.field(box).clear();
  await expect(sent).toHaveText('born: 07-03-1990');
  await app.button('Send').click();
  await expect(sent).toHaveText('born: unknown');

  await app.field('Day').click();
  await page.keyboard.type('01021985');
  await app.button(/^Pin Renewal Date/).click();
  await expect(app.field('Year')).toHaveValue('2040');
  await app.button('Close').click();
  await app.button('Next client').click();
  await expect(app.field('Year')).toHaveValue('');
  await app.button('Pin Renewal Date').click();
  await expect(app.sheet().getByRole('textbox', { name: 'Year' })).toHaveValue('');
});

test('the inline pad holds each stroke, and "Reset" takes it back', async ({ app }) => {
  await app.start({ query: '?kit=forms' });
  const missing = app.text('Please add your signature.');
  await drawStroke(app);
  await app.button('Check signatures').click();
  await expect(app.text('Please add client signature.')).toBeVisible();
  await expect(missing).toHaveCount(0);
  await app.button('Reset').click();
  await app.button('Check signatures').click();
  await expect(missing).toBeVisible();
});

test('a strip takes pictures up to its maximum, shows one, and deletes the one that was meant', async ({
  app,
  page,
}) => {
  await app.start({ query: '?kit=forms' });
  await expect(page.getByTestId('broken-picture')).toHaveCount(1);
  await app.button('Add picture').click();
  await pickPicture(app);
  await expect(app.text('Before Photo')).toBeVisible();
  await expect(app.button('Add picture')).toHaveCount(0);
  await app.button('View picture 2').click();
  await expect(app.sheet('Photograph').locator('img')).toHaveCount(1);
  await app.button('Close').click();

  await app.button('Delete picture 1').click();
  await app.answer('Are you sure you want to delete image?', 'YES');
  await expect(app.button('Add picture')).toBeVisible();
  await expect(app.button(/^View picture/)).toHaveCount(1);
  await expect(page.getByTestId('broken-picture')).toHaveCount(0);
});

test('on a small phone a screen scrolls to its failed field, and a covered sheet keeps its entries', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 480 });
  await app.start();
  await app.open('SaveClinic');
  await app.button('SAVE').click();
  await expect(app.field('Clinic Name')).toBeInViewport({ ratio: 1 });

  await app.banner.click();
  await app.button(/^Country/).click();
  const search = app.sheet().getByRole('textbox');
  await search.fill('Irel');
  await app.open('Notifications');
  await expect(app.sheet()).toHaveCount(0);
  await expect(app.heading('Notifications')).toBeVisible();
  await app.pressBackKey();
  await expect(search).toHaveValue('Irel');
});
