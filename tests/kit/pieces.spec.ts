import { expect, test } from '../support/test';

test.beforeEach(({ app }) => app.start({ query: '?kit=pieces' }));

test('switches and accordions follow a tap, unless they are fixed', async ({ app, page }) => {
  const reminders = page.getByRole('switch', { name: 'Reminders' });
  await page.getByRole('switch', { name: 'Locked' }).click({ force: true });
  await expect(reminders).toBeChecked();
  await reminders.click();
  await expect(reminders).not.toBeChecked();
  await reminders.press('Space');
  await expect(reminders).toBeChecked();

  const accordions = page.getByRole('group', { name: 'Accordions' });
  const body = accordions.getByText(/^A very long text/);
  await app.button('Terms').click();
  await expect(body).toBeVisible();
  await app.button('Terms').click();
  await expect(body).toHaveCount(0);
  await accordions.getByText(/^Fixed/).click();
  await expect(app.text('Never shown')).toHaveCount(0);
});

test('a progress ring stays between empty and full', async ({ page }) => {
  for (const [name, percent] of Object.entries({ 'Under way': '35', Passed: '100', 'No goal': '0' })) {
    await expect(page.getByRole('progressbar', { name })).toHaveAttribute('aria-valuenow', percent);
  }
});

test('a menu closes by an option, "Cancel" or the back key, but not by a tap beside it', async ({ app, page }) => {
  await app.button('Add').click();
  await page.getByTestId('backdrop').click({ position: { x: 20, y: 20 } });
  await app.button('Delete').click();
  await expect(app.sheet()).toHaveCount(0);

  for (const close of [() => app.button('Cancel').click(), app.pressBackKey]) {
    await app.button('Add').click();
    await close();
    await expect(app.sheet()).toHaveCount(0);
  }
  await expect(page.getByTestId('reported')).toHaveText('Delete');
});
