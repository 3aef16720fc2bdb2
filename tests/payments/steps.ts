import type { AccountName } from '../../backend/seed';
import type { App } from '../support/App';

/** Starts the app for someone whose Stripe account is connected. */
export async function startWithStripe(app: App, as: AccountName = 'practitioner') {
  await fetch(`${app.backend.url}onboarding/stripe/${app.backend.account(as).user.usr_id}`);
  await app.start({ as });
}

export async function pickClient(app: App, name: string) {
  await app.button(/^Search Client/).click();
  await app.page.getByRole('radio', { name }).click();
  await app.button('Done').click();
}

/** Follows a link to Stripe, and comes back. */
export async function connectStripe(app: App, link: string) {
  const tap = app.page.getByRole('link', { name: link }).first().click();
  const [onboarding] = await Promise.all([app.page.waitForEvent('popup'), tap]);
  await onboarding.getByText('Your Stripe account is connected').waitFor();
  await onboarding.close();
}
