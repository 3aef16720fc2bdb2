// From two strangers to a paid pharmacy order.
import { chooseCounty, typeAddress } from '../checkout/steps';
import { ring } from '../home/steps';
import { pickClient } from '../payments/steps';
import { chooseFor, search } from '../prescribers/steps';
import { completeAndSign, mark, sendRequest, submitCode } from '../prescriptions/formSteps';
import { card, cards, tap } from '../prescriptions/listSteps';
import type { App } from '../support/App';
import { pickPicture } from '../support/media';
import { payInApp } from '../support/payment';
import { expect } from '../support/test';
import { CLIENT, goHome, PRACTITIONER, press, refresh, TEMPLATE } from './steps';

/**
 * Both apps rely on this name: the practitioner picks it in the directory, the chat list and the
 * forwarding form, so it has to belong to the account that the second app is signed in as.
 */
const PRESCRIBER = 'Daniel Osei';
const SERVICES = /^PRESCRIPTION SERVICES/;
/**
 * Both texts are exported because the sign-out check later searches the device for them.
 */
export const QUESTION = 'Could you see Wilhelmina on Friday?';
export const ANSWER = 'Gladly, at half past nine.';

/**
 * Needs an open chat. The field's label ends in the other party's name, so matching just its start
 * lets both sides use this helper.
 */
export async function say(app: App, text: string) {
  await app.field(/^Message to /).fill(text);
  await press(app, 'Send');
}

/**
 * Expects both apps at Home. The request has to be sent before the prescriber opens the pending
 * ones, and accepted before the practitioner finds a chat button under "My Prescribers".
 * Afterwards the practitioner is at Home while the prescriber stays in the chat, which is where
 * forwardForm picks up with "Back".
 */
export async function connectAndChat(app: App, prescriber: App) {
  await press(app, SERVICES, 'Search Prescribers');
  await chooseFor(app, PRESCRIBER, 'Request to Connect');
  await app.answer('request to connect', 'YES');
  await app.readBanner('Connection request sent');

  await press(prescriber, SERVICES, /^Prescribing Directory/, /^Pending Requests/, `Accept: ${PRACTITIONER}`);
  await prescriber.answer('accept this request', 'YES');
  await prescriber.readBanner('Request accepted');
  await press(prescriber, 'Back');
  await search(prescriber, 'Search Practitioner', 'finch');
  // A total of one shows that the lower-case "finch" found the new connection alone, before its
  // chat is opened.
  await expect(prescriber.text('Total: 1')).toBeVisible();
  await press(prescriber, `Chat: ${PRACTITIONER}`);
  // The chat is open and settled before the question is sent, so the question has to turn up there
  // without a further tap on this side.
  await prescriber.idle();

  await press(app, 'Back', 'My Prescribers', `Chat: ${PRESCRIBER}`);
  await say(app, QUESTION);
  await expect(prescriber.text(QUESTION)).toBeVisible();
  await say(prescriber, ANSWER);
  await expect(app.text(ANSWER)).toBeVisible();
  await press(app, 'Attach', 'Upload Image');
  await pickPicture(app);
  // The delete button shows that the picture is attached. Pressing "Send" before that could send
  // the message without it.
  await expect(app.button(/^Delete /)).toBeVisible();
  await press(app, 'Send');
  await expect(prescriber.button('Open document')).toBeVisible();
  await goHome(app);
}

/**
 * Needs the client's consent form from the earlier part of the day, and the prescriber still in
 * the chat. Both apps end at Home.
 */
export async function forwardForm(app: App, prescriber: App) {
  await press(app, 'CONSENT FORMS', CLIENT, 'Consent Forms', `More for ${TEMPLATE}`, 'Forward');
  await app.idle();
  await app.choose('Select Prescriber', PRESCRIBER);
  await press(app, 'Send');
  await app.readBanner('forwarded successfully');
  await goHome(app);

  await press(prescriber, 'Back', `Consent forms: ${PRACTITIONER}`);
  // A list with one pattern demands exactly one card, so a form forwarded twice would fail here as
  // well.
  await expect(cards(prescriber)).toHaveText([new RegExp(CLIENT)]);
  await goHome(prescriber);
}

/**
 * The practitioner's request must exist before the prescriber can tap "Create" on it. The
 * practitioner's app is left on the status list, because payFeeAndPharmacy refreshes that list,
 * while the prescriber goes back to Home.
 */
export async function requestAndWrite(app: App, prescriber: App) {
  await press(app, SERVICES, 'My Prescribers', `Create prescription: ${PRESCRIBER}`);
  await mark(app, 'Select Products', /Lidocaine Cream/);
  await app.page.getByRole('checkbox', { name: 'Existing Client' }).click();
  await pickClient(app, CLIENT);
  await mark(app, 'Select Consent Form', TEMPLATE);
  await sendRequest(app);
  await app.answer('Thank you', 'Ok');
  await expect(card(app, CLIENT).getByRole('img', { name: /^Step 1 of 5/ })).toBeVisible();

  await press(prescriber, SERVICES, /^Prescription Requests/);
  await tap(prescriber, CLIENT, 'Create');
  // Nobody types the street in this function: it has to arrive with the client chosen in the
  // request, as does the consent form below.
  await expect(prescriber.field('Patient Street Name')).toHaveValue('Rope Walk');
  await expect(prescriber.button('View consent form')).toBeVisible();
  await completeAndSign(prescriber);
  await press(prescriber, /^Send to Practitioner/);
  await submitCode(prescriber, '1234');
  await prescriber.readBanner('Prescription created');
  await goHome(prescriber);
}

/**
 * The tap is passed as a callback, so payInApp decides when it happens. The amount comes back as
 * text, such as "£25.00", for the caller to compare.
 */
async function pay(app: App, button: string) {
  const amount = await payInApp(app, () => press(app, button));
  await app.readBanner('payment was completed successfully');
  return amount;
}

/**
 * Pays twice, in a fixed order: first the prescriber's fee of £25.00, then the items for £17.55.
 * It starts on the practitioner's status list, which needs a refresh because the prescription was
 * written in the other app.
 */
export async function payFeeAndPharmacy(app: App, prescriber: App) {
  await refresh(app);
  // Without an address this first tap gets no further than the banner, which is why the payment
  // itself starts at "QUICK PAY" below.
  await tap(app, CLIENT, 'Pay');
  await app.readBanner('Please add an address first.');
  await press(app, 'ADD NEW ADDRESS');
  await typeAddress(app, 'Studio');
  await chooseCounty(app, 'West Yorkshire');
  await press(app, 'ADD ADDRESS');
  await app.readBanner('Address saved');
  // Saving an address does not yet make it the default: it is ticked and saved in a second step
  // with its own banner.
  await app.checkbox('Studio').click();
  await press(app, 'SAVE');
  await app.readBanner('Default address updated');

  await press(app, 'QUICK PAY');
  await app.checkbox('Agree to the terms').click();
  expect(await pay(app, 'Add New Card')).toBe('£25.00');
  await app.checkbox('PAY PRESCRIPTION ITEMS').click();
  await press(app, 'Checkout');
  await expect(app.group('Basket Total')).toContainText('£17.55');
  await app.checkbox('Agree to the terms').click();
  await press(app, 'PAY');
  expect(await pay(app, 'CHECKOUT')).toBe('£17.55');

  // The pattern skips the order number but ties the amount and the paid state to the same row.
  await press(app, /^PHO-.*£17\.55 Paid/);
  await expect(app.text(`Prescribed for ${CLIENT}`)).toBeVisible();
  await press(app, 'Back', 'Back', 'Back');
  // The same card stood at step 1 after the request, so the writing and both payments have moved
  // it to step 4.
  await expect(card(app, CLIENT).getByRole('img', { name: /^Step 4 of 5/ })).toBeVisible();
  // The status list has taken the place of the request form.
  await press(app, 'Back');
  await expect(app.button(`Chat: ${PRESCRIBER}`)).toBeVisible();
  await goHome(app);
  // The ring counts the pharmacy order alone. With the £25.00 fee included it would read £42.55.
  await expect(ring(app, 'Purchase History')).toHaveText('£17.55 / £1,000');

  await press(prescriber, SERVICES, 'Paid Prescription Fees');
  await expect(cards(prescriber).filter({ hasText: PRACTITIONER })).toContainText('£25.00');
  await goHome(prescriber);
}
