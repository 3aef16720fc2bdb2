import type { App } from '../support/App';
import { expect } from '../support/test';

export async function type(app: App, texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) await app.field(label).fill(text);
}

/** Opens a choice field, taps the entries and closes its sheet. */
export async function choose(app: App, label: string, ...entries: string[]) {
  await app.button(new RegExp(`^${label}`)).click();
  for (const entry of entries) await app.sheet().getByText(entry, { exact: true }).click();
  await app.button('Done').click();
  await expect(app.button('Done')).toHaveCount(0);
}

/** Saves, and goes back when the server has done the work but its answer is still on the way. */
export async function saveAndLeave(app: App, button: string, path: string) {
  let isSaved = false;
  await app.page.route(`**/${path}`, async (route) => {
    await route.fetch();
    isSaved = true;
  });
  await app.button(button).click();
  await expect.poll(() => isSaved).toBe(true);
  await app.button('Back').click();
}
