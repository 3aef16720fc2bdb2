import { expect, type Page } from '@playwright/test';
import { findClient } from '../../backend/clients/records';
import type { App } from '../support/App';

/** Starts the app on a device that has seen the hub's tour. */
export const start = (app: App, as: Parameters<App['backend']['account']>[0] = 'practitioner') =>
  app.start({ as, stored: { VIEWED_TOURS: '["ConsentForms"]' } });

export const stored = (app: App, clientId: number) => findClient(app.account, clientId)!;

export async function typeDate(app: App, label: string, date: string) {
  for (const [index, part] of date.split('-').entries())
    await app.group(label).getByRole('textbox').nth(index).fill(part);
}

export async function enterPassword(app: App, password: string) {
  await app.sheet('Enter password').getByLabel('Enter password', { exact: true }).fill(password);
  await app.button('Submit').click();
}

/** Opens the last mail's medical form as the client, and answers every question with "Yes". */
export async function completeMailedForm({ backend, page }: App) {
  const mail = await page.context().newPage();
  await mail.goto(/http\S+/.exec(backend.mails.at(-1)!.text)![0]);
  for (const yes of await mail.getByLabel('Yes').all()) await yes.check();
  await mail.getByRole('button', { name: 'Submit' }).click();
  // A page that is closed while its answer comes in stays open for ever.
  await expect(mail.getByText('has been sent')).toBeVisible();
  await mail.close();
}

/** Taps the notice that the client has completed the medical form. */
export const openMedicalNotification = (page: Page, client_id: string) =>
  page.evaluate((data) => dispatchEvent(new CustomEvent('push-opened', { detail: { id: '1', data } })), {
    custom_type: 'medical-form-completed',
    client_id,
  });
