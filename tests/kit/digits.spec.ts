import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../support/test';

const example = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
const box = (within: Locator, index: number) => within.getByRole('textbox').nth(index);
const reported = (within: Locator) => within.getByTestId('reported');

async function expectBoxes(within: Locator, texts: string[]) {
  for (const [index, text] of texts.entries()) await expect(box(within, index)).toHaveValue(text);
}

test.beforeEach(({ app }) => app.start({ query: '?kit=digits', time: '2025-06-15T12:00:00Z' }));

test('a code is typed box by box, corrected in its place, or pasted whole', async ({ page }) => {
  const code = example(page, 'Code');
  await box(code, 0).click();
  await page.keyboard.type('123456');
  await expect(box(code, 5)).not.toBeFocused();

  await box(code, 2).clear();
  await expectBoxes(code, ['1', '2', '', '4', '5', '6']);
  await page.keyboard.type('9');
  await expect(reported(code)).toHaveText('129456');

  await box(code, 1).fill('654 321');
  await expectBoxes(code, ['6', '5', '4', '3', '2', '1']);
  await expect(reported(code)).toHaveText('654321');

  const pin = example(page, 'PIN');
  await pin.getByLabel('Digit 1').click();
  await page.keyboard.type('1a2 34');
  await expect(reported(pin)).toHaveText('1234');
  // A digit that stays the same is typed too.
  await pin.getByLabel('Digit 1').click();
  await page.keyboard.type('1239');
  await expect(reported(pin)).toHaveText('1239');
  // The last one too, and is corrected then.
  for (const digit of '98') {
    await pin.getByLabel('Digit 4').click();
    await page.keyboard.type(digit);
  }
  await expect(reported(pin)).toHaveText('1238');
  // What the menu of a right click pastes takes its place too.
  await pin.getByLabel('Digit 4').click();
  await pin.getByLabel('Digit 4').click({ button: 'right' });
  await page.keyboard.insertText('7');
  await expect(reported(pin)).toHaveText('1237');
  await pin.getByLabel('Digit 4').click();
  for (const key of ['Delete', 'Backspace', 'Backspace', 'Backspace']) await page.keyboard.press(key);
  await page.keyboard.type('5678');
  await expect(reported(pin)).toHaveText('5678');
  await expect(pin.getByLabel('Digit 1')).toHaveAttribute('type', 'password');
});

test('a sort code takes digits only, and keeps its pairs when one is deleted', async ({ page }) => {
  const sortCode = example(page, 'Sort code');
  await box(sortCode, 0).click();
  await page.keyboard.type('1a.2 3456');
  await expect(reported(sortCode)).toHaveText('123456');
  await box(sortCode, 0).fill('1');
  await expectBoxes(sortCode, ['1', '34', '56']);
});

test('the inline date reports what its boxes show', async ({ page }) => {
  await expect(reported(example(page, 'Inline: Starts today'))).toHaveText('2025-06-15');

  const birth = example(page, 'Inline: Date of birth');
  await expectBoxes(birth, ['05', '03', '2024']);
  await box(birth, 0).fill('1');
  await box(birth, 0).fill('12');
  await expect(reported(birth)).toHaveText('2024-03-01, 2024-03-12');
  await expect(box(birth, 1)).toBeFocused();

  await box(birth, 2).fill('2030');
  await expect(birth.getByRole('alert')).toHaveText('You can not use future date!');
  await box(birth, 2).fill('1990');
  await expect(birth.getByRole('alert')).toHaveCount(0);

  await box(birth, 1).fill('7');
  await page.keyboard.press('Enter');
  await expect(reported(birth)).toHaveText('2024-03-01, 2024-03-12, none, 1990-03-12, 1990-07-12');
  await expectBoxes(birth, ['12', '7', '1990']);
});

test('the date card checks on "Done", and starts from its value at each opening', async ({ app, page }) => {
  const card = app.sheet('Treatment Date');
  await app.button('Pick a date').click();
  await box(card, 2).clear();
  await app.button('Done').click();
  await expect(card.getByRole('alert')).toHaveCount(0);
  await box(card, 2).fill('24');
  await app.button('Done').click();
  await expect(card.getByRole('alert')).toHaveText('Please enter valid date!');

  await app.button('Close').click();
  await app.button('Pick a date').click();
  await expectBoxes(card, ['5', '3', '2024']);
  await expect(card.getByRole('alert')).toHaveCount(0);
  await box(card, 0).fill('9');
  await app.button('Done').click();
  await expect(reported(example(page, 'Date on a card'))).toHaveText('2024-03-09');
});
