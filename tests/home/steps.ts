import type { Push } from '@/platform/push';
import type { App } from '../support/App';
import { expect } from '../support/test';

export { expectHome } from '../accounts/steps';

/** Waits until the user record is in the store and nothing is loading. */
export async function settled(app: App) {
  await expect(app.text(app.account.user.usr_name)).toBeVisible();
  await app.idle();
}

/** Leaves Home and comes back to it. */
export async function refocus(app: App) {
  await app.open('ComingSoon');
  await app.button('Back').click();
  await expect(app.text('CONSENT FORMS')).toBeVisible();
}

export const ring = (app: App, name: string) => app.page.getByRole('progressbar', { name, exact: true });

export const onlineUsers = (app: App) => [...app.backend.online.values()].map(Number);

export const tapNotification = (app: App, data: Push['data']) =>
  app.page.evaluate((detail) => dispatchEvent(new CustomEvent('push-opened', { detail })), { id: 'later', data });
