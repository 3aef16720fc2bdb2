import type { Page } from '@playwright/test';

/** What the measures must know of an app. */
export type Subject = {
  url: string;
  /** A text that shows as soon as `Home` can be used. */
  home: string;
  /** How long the app waits on purpose before `Home`, in ms. */
  splash: number;
  /** The address of the page with the client search, and the text to tap there. */
  clients: { query: string; tap: string };
};

export function median(values: number[]) {
  const sorted = values.toSorted((a, b) => a - b);
  return (sorted[(sorted.length - 1) >> 1] + sorted[sorted.length >> 1]) / 2;
}

// Code that runs in the page is given as text, because the TypeScript runner adds helpers of its own to functions.

/** From opening the app to the painted `Home`, less the splash. */
export async function timeToHome(page: Page, { url, home, splash }: Subject) {
  await page.addInitScript(`window.homeShown = new Promise((done) => {
    const look = () => {
      const text = document.body?.textContent ?? '';
      if (text.includes(${JSON.stringify(home)})) setTimeout(() => done(performance.now()));
      else requestAnimationFrame(look);
    };
    look();
  })`);
  await page.goto(url, { waitUntil: 'commit' });
  return (await page.evaluate<number>('homeShown')) - splash;
}

/** From a key to the painted result, while a name is typed and deleted again. */
export async function timeOfALetter(page: Page, { url, clients }: Subject) {
  await page.goto(url + clients.query);
  await page.getByText(clients.tap, { exact: true }).last().click();
  await page.getByText('Olivia Bennett', { exact: true }).waitFor();
  await page.getByRole('textbox', { name: 'Search' }).click();
  await page.waitForTimeout(500);
  await page.evaluate(`window.keyTimes = []; document.addEventListener('input', () => {
    const pressed = performance.now();
    requestAnimationFrame(() => setTimeout(() => keyTimes.push(performance.now() - pressed)));
  }, true)`);
  for (const key of [...'ava k', ...Array<string>(5).fill('Backspace')]) {
    await page.keyboard.press(key);
    await page.waitForTimeout(150);
  }
  return median(await page.evaluate<number[]>('keyTimes'));
}
