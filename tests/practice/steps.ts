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
