import { expect } from '@playwright/test';
import { putInBasket } from '../../backend/checkout/basket';
import { findProduct } from '../../backend/shop/catalogue';
import type { App } from '../support/App';

export const FILLER = { id: 1, name: 'Velura Deep 1ml' };
export const SERUM = { id: 3, name: 'Vitamin C Serum 30ml' };
/** Three are in stock. */
export const ARNICA = { id: 4, name: 'Arnica Gel 50g' };

export const group = (app: App, name: string) => app.page.getByRole('group', { name, exact: true });
export const tick = (app: App, name: string) => app.page.getByRole('checkbox', { name, exact: true });
export const expectRoute = (app: App, name: string) => expect.poll(app.route).toMatchObject({ name });

export function fillBasket(app: App, ...products: { id: number }[]) {
  for (const { id } of products) putInBasket(app.account, findProduct(app.backend, id)!);
}

export async function choose(app: App, field: ReturnType<App['button']>, title: string, entry: string) {
  await field.click();
  await app.sheet(title).getByText(entry, { exact: true }).click();
  await app.sheet(title).getByRole('button', { name: 'Done' }).click();
  await expect(app.sheet(title)).toBeHidden();
}

export const chooseCounty = (app: App, county: string) =>
  choose(app, app.button(/^Select County/).last(), 'Select County', county);

/** Fills the last address on the screen, all but its county. */
export async function typeAddress(app: App, name: string) {
  const texts: [string | RegExp, string][] = [
    ['Address name', name],
    ['House no or name', '5'],
    ['Street name', 'Mill Road'],
    [/^City/, 'Leeds'],
    [/^Full Post/, 'LS1 4AB'],
    ['Phone No', '7700900555'],
  ];
  for (const [label, text] of texts) await app.field(label).last().fill(text);
}
