import { memberOf } from '../../backend/prescribers/network';
import type { App } from '../support/App';
import { PDF, pickDocument, type TestFile } from '../support/media';
import { expect } from '../support/test';

export const PHOTO_ID = 'Photo ID Driving Licence or passport';

export const settingsOf = ({ account }: Pick<App, 'account'>) => memberOf(account.user).settings;

export const agreeAll = (app: App) => app.page.getByRole('checkbox', { name: /Agree All Terms and Conditions/ });

export async function typeDate(app: App, label: string, date: string) {
  await app.button(new RegExp(`^${label}`)).click();
  const [Day, Month, Year] = date.split('-');
  for (const [box, digits] of Object.entries({ Day, Month, Year })) await app.field(box).fill(digits);
  await app.button('Done').click();
  await expect(app.button(`${label}, ${date}`)).toBeVisible();
}

export async function pickPlace(app: App) {
  await app.button(/^Find address/).click();
  await app.field('Search').fill('Harley');
  await app.text(/^12 Harley Street/).click();
  await expect(app.field('Enter House No')).toHaveValue('12');
  await expect(app.field('Enter Street Name')).toHaveValue('Harley Street');
}

export async function addDocument(app: App, label: string, file: TestFile = PDF) {
  await app.button(`Add ${label}`).click();
  await pickDocument(app, file);
  await expect(app.button(`Remove ${label}`)).toBeVisible();
}

export async function typeCode(app: App, keys: string) {
  await app.page.getByLabel('Digit 1').click();
  await app.page.keyboard.type(keys);
}
