import { expect, type Page } from '@playwright/test';
import type { App } from './App';

type Choice = 'Pay' | 'Decline' | 'close';

async function answer(page: Page, choice: Choice) {
  await expect(page.getByRole('button', { name: 'Pay' })).toBeVisible();
  const amount = await page.getByRole('heading', { level: 2 }).innerText();
  if (choice !== 'close') {
    await page.getByRole('button', { name: choice }).click();
    await expect(page.getByText(choice === 'Pay' ? 'Payment received' : 'Payment declined')).toBeVisible();
  }
  await page.close();
  return amount;
}

/** Answers the payment page that `open` makes the app open, and closes it. Gives the amount that it asked for. */
export async function payInApp(app: App, open: () => Promise<unknown>, choice: Choice = 'Pay') {
  const [page] = await Promise.all([app.page.context().waitForEvent('page'), open()]);
  return answer(page, choice);
}

/** The same for a client who got the link; without an address, the newest link in the mail box. */
export async function payByLink(app: App, choice: Choice = 'Pay', address?: string) {
  const page = await app.page.context().newPage();
  await page.goto(address ?? `${app.backend.url}mail`);
  if (!address) await page.getByRole('link', { name: '/pay/' }).first().click();
  return answer(page, choice);
}
