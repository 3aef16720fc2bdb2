/*
 * Gives the checkout tests their products and the steps they share. The basket is filled directly
 * in the backend's records, so this is done before the app opens it; the other steps work on the
 * screen.
 */
import { putInBasket } from '../../backend/checkout/basket';
import { findProduct } from '../../backend/shop/catalogue';
import type { App } from '../support/App';

export const FILLER = { id: 1, name: 'Velura Deep 1ml' };
export const SERUM = { id: 3, name: 'Vitamin C Serum 30ml' };
/** Three are in stock. */
export const ARNICA = { id: 4, name: 'Arnica Gel 50g' };

export function fillBasket(app: App, ...products: { id: number }[]) {
  // The id has to exist in the catalogue, as the exclamation mark silences the compiler but checks
  // nothing.
  for (const { id } of products) putInBasket(app.account, findProduct(app.backend, id)!);
}

/** From the basket to the card sheet. */
export async function goToCards(app: App) {
  await app.button('CHECKOUT').click();
  await app.readBanner('Basket updated');
  // A click flips the box, so the terms must not be ticked yet when this is called.
  await app.checkbox('Agree to the terms').click();
  await app.button('PAY').click();
}

export const chooseCounty = (app: App, county: string) => app.choose(app.button(/^Select County/).last(), county);

/** Fills the last address on the screen, all but its county. */
export async function typeAddress(app: App, name: string) {
  // The anchored patterns accept labels that go on after these words. Filling replaces whatever a
  // field held before.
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
