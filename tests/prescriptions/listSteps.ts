/*
 * Finds the rows of a prescription list by role and accessible name, presses the buttons inside
 * them, and reaches past the page to the records the backend holds.
 */
import { prescriptionsOf } from '../../backend/prescriptions/records';
import type { App } from '../support/App';
import { expect } from '../support/test';

export const cards = (app: App) => app.page.getByRole('listitem');

export const card = (app: App, name: string) => app.page.getByRole('listitem', { name, exact: true }).first();

export const tap = (app: App, name: string, action: string) =>
  card(app, name).getByRole('button', { name: action, exact: true }).click();

export const detail = (app: App, label: string) => app.sheet().getByRole('group', { name: label, exact: true });

/**
 * Tests also write to this record; an unknown id gives undefined in spite of the `!`.
 */
export const held = (app: App, id: number) => prescriptionsOf(app.backend).all.find((it) => it.id === id)!;

export async function closeSheet(app: App) {
  await app.sheet().getByRole('button', { name: 'Close' }).click();
  await expect(app.sheet()).toHaveCount(0);
}
