/*
 * Takes the product picker through its two modes. With no product yet, radio buttons hold a choice
 * that Done takes; later, checkboxes add products without Done.
 */
import { expect, test } from '../support/test';

test('one product is taken at the tick, further ones at once, and the last one stays', async ({ app, page }) => {
  await app.start({ query: '?kit=products' });
  const lines = page.getByRole('listitem');
  await app.button('Add Product').click();
  await app.button('Done').click();
  await app.pressBackKey();
  await page.getByRole('radio', { name: /Relaxa/ }).click();
  // Replaces the choice of Relaxa. The capitals must still find the cream, and leave a single
  // radio button to click.
  await app.field('Search').fill('CREAM');
  await page.getByRole('radio').click();
  await app.button('Done').click();
  await app.button('More Lidocaine Cream 30g').click();
  await app.field('Directions').fill('Apply thinly');
  // On the only line, Remove neither asks nor takes it away; with a second line it asks first, as
  // below.
  await app.button('Remove Lidocaine Cream 30g').click();
  await expect(app.alert).toBeHidden();
  await expect(lines).toHaveText([/Lidocaine.*£ 25\.00/]);

  await page.clock.fastForward(2000);
  await app.button('Add Product').click();
  await expect(page.getByRole('checkbox')).toHaveCount(3);
  await app.button('Z').click();
  await expect(app.text('No product available!')).toBeVisible();
  await app.button('B').click();
  await page.getByRole('checkbox').click();
  await app.button('Close').click();
  await expect(lines).toHaveText([/Lidocaine.*£ 25\.00/, /Saline.*delivered on 2 April.*£ 6\.20/]);

  await app.button('Remove Bacteriostatic Saline 30ml').click();
  await app.answer('Are you sure you want to remove this product from the prescription?', 'Yes');
  await expect(app.field('Directions')).toHaveValue('Apply thinly');
});
