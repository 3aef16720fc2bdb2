// What one area hands to another is what the other reads: each target must show the right record.
import type { Locator } from '@playwright/test';
import { tapNotification } from '../home/steps';
import { startWithStripe } from '../payments/steps';
import { card, cards } from '../prescriptions/listSteps';
import { expect, test } from '../support/test';
import { goHome, press } from './steps';

/**
 * Stored values are strings, so the list of tours is written as JSON text. It is in place before
 * the app starts.
 */
const TOURED = { VIEWED_TOURS: '["ConsentForms","PrescriberDirectory"]' };

test("each of a practitioner's notifications shows what it tells of", async ({ app }) => {
  await startWithStripe(app);
  // Locators are looked up when they are used, so the whole table can be built while none of these
  // screens is open yet.
  const shows: Record<string, Locator> = {
    'completed-client-consent-form': app.button('Search Client, Ava Clarke'),
    'deposit-paid': app.button(/^Ava Clarke Deposit.*Paid/).first(),
    'client-booking-created': app.button('Next month'),
    'medical-form-completed': app.page.locator('input[value="Davies"]'),
    'connection-request-update': app.button('Chat: Daniel Osei'),
    'prescription-status-update': card(app, 'Ava Clarke'),
    'create-prescription-to-practitioner': card(app, 'Grace Davies'),
    'chat-message-received': app.text('The prescription is with the pharmacy now.').first(),
  };
  for (const [custom_type, shown] of Object.entries(shows)) {
    // One set of ids goes with all the types, so each target has to pick the id that concerns it
    // and leave the others alone.
    await tapNotification(app, { custom_type, consent_form_id: '2', client_id: '3', from_user_id: '2' });
    // The second argument names the notification type when the check fails, as the loop would
    // otherwise hide which one it was.
    await expect(shown, custom_type).toBeVisible();
    await goHome(app);
  }
});

// Unlike the test before, this one does not go Home between taps, so the screens pile up and each
// must keep its own content.
test("each of a prescriber's notifications shows what it tells of, also one above another", async ({ app }) => {
  await app.start({ as: 'prescriber', stored: TOURED });
  const shows = Object.entries({
    'prescriber-connected': app.button('Chat: Amelia Hart'),
    'prescriber-connection-request': app.button(/^Accept: /).first(),
    'prescription-fees-paid': card(app, 'Harry Evans'),
  });
  // Home has to be there before the first notification, since the screens are stacked on top of
  // it.
  await expect(app.button(/^PRESCRIPTION SERVICES/)).toBeVisible();
  for (const [custom_type, shown] of shows) {
    await tapNotification(app, { custom_type });
    await expect(shown, custom_type).toBeVisible();
  }
  // The last screen opened lies on top, so the order is turned round: the paid fees are checked
  // first, then the connection request, then the new connection, with one press of the back key
  // after each.
  for (const [custom_type, shown] of shows.reverse()) {
    await expect(shown, custom_type).toBeVisible();
    await app.pressBackKey();
  }
});

test("the entries of a client's card open for that client", async ({ app }) => {
  await app.start({ stored: TOURED });
  await press(app, 'CONSENT FORMS');
  // The selector compares the whole value, so "Clarke" finds a field with the surname alone and
  // not one that holds "Ava Clarke".
  const filledIn = (text: string) => app.page.locator(`input[value="${text}"]`);
  const shows: Record<string, Locator> = {
    'New Consent Form': filledIn('Ava Clarke'),
    'Consent Forms': app.button('More for Microneedling'),
    'Client Record Card': filledIn('Clarke'),
    'Forward Consent Form': filledIn('Clarke'),
    'Medical Form': filledIn('Clarke'),
    Deposits: app.button(/^Ava Clarke Deposit/).first(),
  };
  for (const [entry, shown] of Object.entries(shows)) {
    // Each round starts from the client list: the name opens the card, the entry opens its screen,
    // and one "Back" must lead to the list again.
    await press(app, 'Ava Clarke', entry);
    await expect(shown, entry).toBeVisible();
    await press(app, 'Back');
  }

  await press(app, 'Ava Clarke', 'Prescriptions');
  await expect(cards(app)).toHaveText([/Ava Clarke/]);
  // The notification opens the prescriptions of all clients above the list narrowed to Ava Clarke.
  // After the back key the lower list must still be narrowed, so the two may not share one filter.
  await tapNotification(app, { custom_type: 'prescription-status-update' });
  await expect(card(app, 'Olivia Bennett')).toBeVisible();
  await app.pressBackKey();
  await expect(cards(app)).toHaveText([/Ava Clarke/]);
});
