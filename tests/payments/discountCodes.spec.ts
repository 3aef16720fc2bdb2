/*
 * Takes one discount code through its life on the screen: a percentage that is too high, a save, a
 * change of type, a refused delete and one that succeeds. The steps build on each other, as the
 * row left by one is tapped in the next. Two refusals are planned along the way, and the request
 * bodies are compared at the end, so an extra save or list load anywhere in between makes the test
 * fail.
 */
import { API_URL } from '@/constants/endpoints';
import { expect, test } from '../support/test';

test('a discount code is added, edited and deleted', async ({ app, page, backend }) => {
  await app.start({ as: 'newcomer' });
  await app.open('PractitionerDiscountCode');
  await app.button('Add discount code').click();
  await app.fill({ 'Discount Code Name': 'SPRING', 'Amount/Percentage': '150' });
  await app.button('ADD').click();
  await expect(app.text('Please enter percentage less then 100!')).toBeVisible();
  // Moves the page's clock on by three seconds, so the message runs out without a real wait.
  await page.clock.fastForward(3000);
  await expect(app.text('Please enter percentage less then 100!')).toBeHidden();
  await app.fill({ 'Amount/Percentage': '15' });
  await app.button('ADD').click();
  await app.readBanner('Discount code saved');

  await app.button('SPRING 15%').click();
  await app.choose('Discount Type', 'Fixed Amount');
  backend.refuseOnce(API_URL.PRACTITIONER_DISCOUNT_CODE_LIST, 'The list is away.');
  await app.button('UPDATE').click();
  await app.readBanner('The list is away.');
  // The reload after the save was refused, so the new label has to come from the edit itself: 15%
  // has become £15.
  await expect(app.button('SPRING £15')).toBeVisible();
  expect(backend.bodiesSentTo(API_URL.PRACTITIONER_DISCOUNT_CODE_SAVE)).toEqual([
    { name: 'SPRING', type: 'percentage', unit: '15' },
    { name: 'SPRING', type: 'fixed', unit: '15', elementId: '101' },
  ]);

  backend.refuseOnce(API_URL.PRACTITIONER_DISCOUNT_CODE_DELETE, 'It is in use.');
  for (const outcome of ['It is in use.', 'Discount code deleted']) {
    await app.button('Delete SPRING').click();
    await app.answer('to delete this discount code?', 'YES');
    await app.readBanner(outcome);
  }
  // The refusal had the list asked for again, of which the last load had failed.
  await expect(app.text('No discount codes available!')).toBeVisible();
  // The four are the opening, the reload after the add, the refused one after the update, and the
  // one that followed the refused delete. The delete that succeeded asked for none.
  expect(backend.bodiesSentTo(API_URL.PRACTITIONER_DISCOUNT_CODE_LIST)).toHaveLength(4);
});
