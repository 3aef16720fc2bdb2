import { expect } from '@playwright/test';
import { findClient } from '../../backend/clients/records';
import type { App } from '../support/App';

/** Starts the app on a device that has seen the hub's tour. */
export const start = (app: App, as: Parameters<App['backend']['account']>[0] = 'practitioner') =>
  app.start({ as, stored: { VIEWED_TOURS: '["ConsentForms"]' } });

export const stored = (app: App, clientId: number) => findClient(app.account, clientId)!;

export const group = (app: App, name: string) => app.page.getByRole('group', { name, exact: true });

/** Opens a choice field, taps entries and closes its sheet. */
export async function choose(app: App, field: string, ...entries: string[]) {
  await app.button(new RegExp(`^${field}`)).click();
  const sheet = app.page.getByRole('dialog', { name: field, exact: true });
  for (const entry of entries) await sheet.getByText(entry, { exact: true }).click();
  await sheet.getByRole('button', { name: 'Done' }).click();
  await expect(sheet).toHaveCount(0);
}

export async function typeDate(app: App, label: string, date: string) {
  for (const [index, part] of date.split('-').entries())
    await group(app, label).getByRole('textbox').nth(index).fill(part);
}

export async function enterPassword(app: App, password: string) {
  await app.sheet('Enter password').getByLabel('Enter password', { exact: true }).fill(password);
  await app.button('Submit').click();
}
