/*
 * Fills in and sends prescription requests, from the full form and from the sheet on a product's
 * page, then compares the last body sent or the stored record with what was entered. The cases
 * turn on what belongs to whom: products decide the pharmacy, while notes, files and forms belong
 * to a patient and must not slip to another. Failures and refusals are armed for one request each,
 * so they have to be set just before the step that triggers the call. Stored records are changed
 * in place, mostly before the form that reads them is opened.
 */
import { API_URL } from '@/constants/endpoints';
import { sameId } from '@/constants/values';
import { memberOf, networkOf } from '../../backend/prescribers/network';
import { prescriptionsOf } from '../../backend/prescriptions/records';
import { catalogueOf } from '../../backend/shop/catalogue';
import { pickClient } from '../payments/steps';
import type { App } from '../support/App';
import { PDF, pickDocument, PICTURE, sign } from '../support/media';
import { expect, test } from '../support/test';
import { mark, sendRequest } from './formSteps';

const DANIEL = 7002;
const SENT = API_URL.PRODUCT_PRESCRIPTION_REQUEST;

const lines = (app: App) => app.page.getByRole('listitem');
const notes = (app: App) => app.field('Notes + special requirements');
const existing = (app: App) => app.page.getByRole('checkbox', { name: 'Existing Client' });
/**
 * Gives undefined when nothing has been sent, and the expectation on it then fails.
 */
const lastSent = (app: App) => app.backend.bodiesSentTo(SENT).at(-1);

/**
 * Only the start of the button's name is matched, as the chosen value may follow it, as in "Select
 * Prescriber, Daniel Osei". The field goes into the pattern unescaped, so it must hold no special
 * characters.
 */
async function choose(app: App, field: string, row: string | RegExp) {
  await app.button(new RegExp(`^${field}`)).click();
  await mark(app, field, row);
}

async function linkMedicalForm(app: App) {
  await app.page.getByRole('switch').click();
  await app.answer('Make sure you have filled all required details', 'OK');
}

/**
 * Expects a file to be accepted. Where the limit on files is reached, tests press the button
 * themselves, as no file is picked then.
 */
async function upload(app: App, file = PDF) {
  await app.button('Upload Consent form').click();
  await pickDocument(app, file);
  await expect(app.sheet()).toHaveCount(0);
}

test('a product tells the pharmacy; nothing of a client goes out with the next', async ({ app, backend, page }) => {
  await app.start();
  await app.open('RequestPrescription', { screen: 'NonPrescriberDashboard' });
  await app.field('Search').fill('numbing');
  // Moves the page's timers on by a second instead of waiting for the search in real time.
  await page.clock.fastForward(1000);
  await expect(page.getByRole('radio')).toHaveCount(1);
  // Has to be armed before the product is marked, because that choice is what loads the
  // prescribers.
  backend.failOnce(API_URL.PRESCRIBER_CONNECT_LIST, 500);
  await mark(app, 'Select Products', /Numbing Gel/);
  await app.answer('there was a problem', 'OK');
  // The tap loads the prescribers again, and they show.
  await app.button('Select Prescriber').click();
  await mark(app, 'Select Prescriber', 'Beatrice Lowe');
  // No leaves the prescriber unchosen, which is why the send that follows is turned down.
  await app.answer('currently on holiday', 'No');
  await app.idle();
  await app.button('Send to Prescriber').click();
  await app.readBanner('Please select a prescriber!');
  await choose(app, 'Select Prescriber', 'Daniel Osei');
  await app.button('Add Product').click();
  await mark(app, 'Select Products', /Relaxa Toxin 100U/);
  // Two at £ 124.99 make the £ 249.98 expected below. This is product 13 of pharmacy 2; request
  // 101 has a product of the same name under id 7, at another price.
  await app.button('More Relaxa Toxin 100U').click();
  await expect(lines(app)).toHaveText([/Numbing Gel.*£ 9\.45/, /Relaxa.*£ 249\.98/]);

  await existing(app).click();
  await expect(page.getByRole('switch')).toBeDisabled();
  await pickClient(app, 'Ava Clarke');
  // Any form will do for Ava Clarke, as what counts is that neither it nor the linked medical form
  // passes to the next client.
  await mark(app, 'Select Consent Form', /./);
  await linkMedicalForm(app);
  await pickClient(app, 'Olivia Bennett');
  await mark(app, 'Select Consent Form', /Anti-Wrinkle/);
  await expect(page.getByRole('switch')).not.toBeChecked();
  await linkMedicalForm(app);
  await notes(app).fill('BMI 27');
  // Leaves the form for another screen and comes back, which must keep the notes and the products.
  await app.open('ComingSoon');
  await app.pressBackKey();
  await expect(notes(app)).toHaveValue('BMI 27');
  await expect(lines(app)).toHaveCount(2);
  await upload(app);

  // The first send is turned down and the second goes through with nothing entered again, so a
  // refusal has to leave the form filled.
  backend.refuseOnce(SENT, 'Not today.');
  await sendRequest(app);
  await app.readBanner('Not today.');
  await sendRequest(app);
  await expect(app.alert).toBeVisible();
  // The back key must not dismiss the thank-you, or there would be nothing left to answer in the
  // next step.
  await app.pressBackKey();
  await app.answer('Thank you for creating your prescription order', 'Ok');
  await expect.poll(app.route).toMatchObject({ name: 'PrescriptionRequests' });
  // A new request goes out with prp_id '0', an edited one with its own id. This form sends ids and
  // quantities as strings, where the sheet on a product's page sends numbers.
  expect(lastSent(app)).toMatchObject({
    prp_id: '0',
    'prescriber-id': String(DANIEL),
    'client-name': 'Olivia Bennett',
    'client-address': '12 Albion Street, Leeds',
    'vendor-id': ['2'],
    is_medical_form_enabled: '1',
    consent_form_id: '1',
    prescription_notes: 'BMI 27',
    uploadConsentForm: [{ name: PDF.name }],
    'product-data': [
      { id: '18', quantity: '1' },
      { id: '13', quantity: '2' },
    ],
  });

  // The list has taken the form's place.
  await app.button('Back').click();
  await expect.poll(app.route).toMatchObject({ name: 'Home' });
});

test('for a known prescriber, a client without forms is sent some, signed', async ({ app, backend, page }) => {
  await app.start();
  // Nobody has to wait for the further pages of a large pharmacy.
  const { products } = catalogueOf(backend);
  const [first] = products.filter(({ vendor }) => sameId(vendor.vnd_id, 1));
  // Adds twenty copies, ids 900 to 919, of a product of pharmacy 1, so that its products run past
  // the first page.
  for (let id = 900; id < 920; id++) products.push({ ...first!, id, name: `No. ${id}`, price: '999' });
  // The first page goes through. A request for a later page is neither continued nor fulfilled,
  // only counted as held back, so the rest of the test has to work with the first page alone.
  await page.route(`**/${API_URL.PRODUCT_LIST}`, (route) => {
    if (route.request().postDataJSON().page === 1) return route.continue();
    backend.heldBack += 1;
  });
  backend.failOnce(API_URL.PRESCRIBER_PHARMACIES_LIST, 500);
  await app.open('RequestPrescription', { prescriberUserId: DANIEL, flag: true });
  await app.answer('there was a problem', 'OK');
  await app.button('TRY AGAIN').click();
  await mark(app, 'Select Products', /Lidocaine/);
  await existing(app).click();
  await pickClient(app, 'Tom Robinson');
  await app.button(/^Select Form/).click();
  await app.sheet('Forward Medical Form').getByRole('checkbox').nth(1).click();
  await mark(app, 'Forward Medical Form');
  await app.idle();
  // Sent too early on purpose: forwarding a form requires a signature, and the request must stop
  // at the banner.
  await app.button('Send to Prescriber').click();
  await app.readBanner('Please add your signature.');
  await app.button('Sign').click();
  await sign(app);
  await sendRequest(app);
  await expect(app.alert).toContainText('Thank you');
  // Looks for the pending record, as the client's name alone might also fit an older request.
  expect(
    prescriptionsOf(backend).all.find((it) => it.client.client_name === 'Tom Robinson' && it.status === 'pending'),
  ).toMatchObject({
    prescriberId: DANIEL,
    vendorIds: [1],
    lines: [{ productId: 10, quantity: 1 }],
  });
  // One box was ticked, so exactly one form type is expected, whichever it is.
  expect(lastSent(app)).toMatchObject({
    form_types: [expect.any(String)],
    user_signature_file: expect.stringMatching(/^iVBOR/),
  });
});

test('a prescriber who accepts while the form is open can be chosen', async ({ app, backend }) => {
  await app.start();
  const { connections } = networkOf(backend);
  // Puts a new empty array in place instead of emptying the old one, so that the saved connections
  // can be put back later.
  networkOf(backend).connections = [];
  await app.open('RequestPrescription', { screen: 'NonPrescriberDashboard' });
  await mark(app, 'Select Products', /Lidocaine/);
  await app.readBanner('You have not connected with any prescribers!');
  networkOf(backend).connections = connections;
  // Coming back to the form is what makes it ask for the connections again; until then it would
  // know of none.
  await app.open('ComingSoon');
  await app.pressBackKey();
  await app.idle();
  await choose(app, 'Select Prescriber', 'Daniel Osei');
  await expect(app.button('Select Prescriber, Daniel Osei')).toBeVisible();

  // The same case on a product's page: without connections it shows an apology, and after a return
  // it offers the prescriber.
  networkOf(backend).connections = [];
  await app.open('ProductDetail', { elementId: 9 });
  await app.button('Create a Prescription').click();
  await expect(app.text(/^Sorry, you are not connected/)).toBeVisible();
  networkOf(backend).connections = connections;
  await app.open('ComingSoon');
  await app.pressBackKey();
  await app.button('Choose Daniel Osei').click();
});

test('a rejected request is restored, changed and sent again', async ({ app, backend }) => {
  await app.start();
  // Keeps hold of the stored record itself, so that the checks at the end see what the sending did
  // to it.
  const request = prescriptionsOf(backend).all.find((it) => it.id === 101)!;
  request.status = 'rejected';
  // The capital inside the surname shows whether the name survives the way through the form
  // exactly as it was written.
  request.client.client_name = 'Olivia McDonald';
  // Product 18 belongs to pharmacy 2 in the first test, while this request is for pharmacy 1. It
  // is therefore named in a message, gets no line, and is missing from what is sent.
  request.lines.push({ productId: 18, quantity: 3 });
  await app.open('RequestPrescription', { prescriptionId: 101, recreateFlag: true });
  await expect(lines(app)).toHaveText([/Relaxa.*£ 129\.00/, /Hyaluronidase.*£ 36\.80/]);
  await expect(app.text(/not on this prescription:\s+3 × Numbing Gel 15g$/)).toBeVisible();
  await expect(app.text('- Medical form is attached.')).toBeVisible();
  await app.button('More Relaxa Toxin 100U').click();
  await choose(app, 'Select Prescriber', 'Beatrice Lowe');
  await app.answer('currently on holiday', 'Yes');

  // The request brings one file of its own, so the picture is the second and the PDF below the
  // third, which reaches the limit.
  await upload(app, PICTURE);
  await app.button('Back').click();
  await app.answer('Are you sure you want to go back?', 'Cancel');
  await upload(app);
  await app.button('Upload Consent form').click();
  await app.readBanner('You can add maximum upto 3 consent forms');
  // Takes away the PDF, which has not been sent yet. File 1 is already stored, so its removal is a
  // request that can be refused, and the file must stay until a second try succeeds. The picture
  // is left.
  await app.button('Remove consent form 3').click();
  backend.refuseOnce(API_URL.DELETE_UPLOADED_CONSENT_FORM, 'It is in use.');
  await app.button('Remove consent form 1').click();
  await app.readBanner('It is in use.');
  await app.button('Remove consent form 1').click();
  await app.readBanner('Consent form removed successfully.');
  await sendRequest(app);
  await expect(app.alert).toContainText('Thank you');
  expect(request).toMatchObject({
    status: 'pending',
    prescriberId: memberOf(networkOf(backend).users.find((user) => user.usr_name === 'Beatrice Lowe')!).id,
    client: { client_name: 'Olivia McDonald' },
    consentFormId: 1,
    lines: [
      { productId: 7, quantity: 2 },
      { productId: 9, quantity: 2 },
    ],
    uploads: [{ prescription_media: expect.stringContaining('face') }],
  });
});

test('a patient who is typed over another gets nothing of theirs', async ({ app, backend }) => {
  await app.start();
  prescriptionsOf(backend).all.find((it) => it.id === 101)!.status = 'rejected';
  await app.open('RequestPrescription', { prescriptionId: 101, recreateFlag: true });
  await expect(app.text('- Medical form is attached.')).toBeVisible();
  // Only the surname and the email are typed over. The form still holds the rest of Olivia
  // Bennett's details, and the question comes when the request is sent.
  await app.fill({ 'Client Surname': 'Hart', 'Client Email': 'ada@example.com' });
  await app.button('Send to Prescriber').click();
  await app.answer('not that of Olivia Bennett. Is this still the same patient?', 'No');
  await app.readBanner('What belonged to Olivia Bennett has been removed.');
  await expect(app.text('- Medical form is attached.')).toBeHidden();
  await expect(notes(app)).toHaveValue('');
  await expect(app.link('Uploaded consent form 1')).toHaveCount(0);
  await expect(existing(app)).not.toBeChecked();
  // The typed email stays, while the street that came with Olivia Bennett's record is cleared.
  await expect(app.field('Client Email')).toHaveValue('ada@example.com');
  await expect(app.field('Client Street Name')).toHaveValue('');

  // The request is back with its patient.
  await existing(app).click();
  await pickClient(app, 'Olivia Bennett');
  await expect(app.text('- Medical form is attached.')).toBeVisible();
  // The same change of surname, answered with Yes this time, counts as a correction: the request
  // keeps its id 101 and its consent form, and goes out for Olivia Hart.
  await app.fill({ 'Client Surname': 'Hart' });
  await app.button('Send to Prescriber').click();
  await app.answer('Is this still the same patient?', 'Yes');
  await app.answer('Are you sure', 'YES');
  await expect(app.alert).toContainText('Thank you');
  expect(lastSent(app)).toMatchObject({ prp_id: '101', 'client-name': 'Olivia Hart', consent_form_id: '1' });
});

/**
 * Waits for the sheet before the back key, which would otherwise act on the form itself.
 */
async function pickAnother(app: App) {
  await pickClient(app, 'Ava Clarke');
  await expect(app.sheet('Select Consent Form')).toBeVisible();
  await app.pressBackKey();
}

// Makes one test for each way of leaving the patient: picking another from the directory, or
// unticking the box, which is ticked when the request is restored.
for (const [whom, turnTo] of Object.entries({
  'another client': pickAnother,
  'a new one': (app: App) => existing(app).click(),
}))
  test(`an edited request that is made out to ${whom} starts afresh, and returns with its patient`, async ({
    app,
    backend,
  }) => {
    await app.start();
    prescriptionsOf(backend).all.find((it) => it.id === 101)!.status = 'rejected';
    await app.open('RequestPrescription', { prescriptionId: 101, recreateFlag: true });
    await expect(app.text('- Medical form is attached.')).toBeVisible();
    // Waits for the restored notes, because inputValue reads the field once without trying again
    // and could catch it empty.
    await expect(notes(app)).not.toHaveValue('');
    const hers = await notes(app).inputValue();
    await turnTo(app);
    await expect(notes(app)).toHaveValue('');
    await expect(app.link('Uploaded consent form 1')).toHaveCount(0);

    // After "a new one" the box is unticked and has to be ticked again; after "another client" it
    // still is, and a click would untick it.
    if (!(await existing(app).isChecked())) await existing(app).click();
    await pickClient(app, 'Olivia Bennett');
    await expect(notes(app)).toHaveValue(hers);
    await sendRequest(app);
    await expect(app.alert).toContainText('Thank you');
    // Id 101 shows that the old request was sent again, and not a new one made for the same
    // patient.
    expect(lastSent(app)).toMatchObject({ prp_id: '101', is_medical_form_enabled: '1', consent_form_id: '1' });
  });

test('what was entered for one client goes out with the next only when it was meant for them', async ({ app }) => {
  await app.start();
  await app.open('RequestPrescription', { prescriberUserId: DANIEL, flag: true });
  await mark(app, 'Select Products', /Lidocaine/);
  await existing(app).click();
  await pickClient(app, 'Ava Clarke');
  await mark(app, 'Select Consent Form', /./);
  await notes(app).fill('Allergic to penicillin');
  await upload(app);

  // The notes and the file were entered for Ava Clarke, so the change has to ask. No takes them
  // out for Olivia Bennett but keeps them for Ava Clarke's return.
  await pickClient(app, 'Olivia Bennett');
  await app.answer(
    'Are the notes and files meant for Olivia Bennett too? If not, they will be removed. The products stay.',
    'No',
  );
  await mark(app, 'Select Consent Form', /Anti-Wrinkle/);
  await expect(notes(app)).toHaveValue('');
  await expect(app.link('Uploaded consent form 1')).toHaveCount(0);

  // Nobody is asked where nothing was entered, and nothing of hers is lost.
  await pickClient(app, 'Ava Clarke');
  await expect(notes(app)).toHaveValue('Allergic to penicillin');
  await pickClient(app, 'Olivia Bennett');
  // Yes carries Ava Clarke's notes and file over. No form is marked this time, so the
  // consent_form_id '1' below is the one chosen for Olivia Bennett earlier.
  await app.answer('meant for Olivia Bennett too?', 'Yes');
  await sendRequest(app);
  await expect(app.alert).toContainText('Thank you');
  expect(lastSent(app)).toMatchObject({
    'client-name': 'Olivia Bennett',
    prescription_notes: 'Allergic to penicillin',
    uploadConsentForm: [{ name: PDF.name }],
    consent_form_id: '1',
  });
});

test('who is typed, and then found in the directory, is asked about nowhere', async ({ app }) => {
  await app.start();
  await app.open('RequestPrescription', { prescriberUserId: DANIEL, flag: true });
  await mark(app, 'Select Products', /Lidocaine/);
  await app.fill({ 'Client First Name': 'Olivia', 'Client Surname': 'Bennett' });
  await notes(app).fill('Asthma');
  // Ticked by mistake.
  for (let tap = 1; tap <= 2; tap++) await existing(app).click();
  await expect(existing(app)).not.toBeChecked();
  await expect(app.field('Client First Name')).toHaveValue('Olivia');
  // The person picked has the name already typed, so the notes stay without a question and the
  // directory adds the address.
  await existing(app).click();
  await pickClient(app, 'Olivia Bennett');
  await mark(app, 'Select Consent Form', /Anti-Wrinkle/);
  await expect(notes(app)).toHaveValue('Asthma');
  await expect(app.field('Client City')).toHaveValue('Leeds');
});

test('a request that is edited meanwhile leaves a half-filled one alone', async ({ app }) => {
  await app.start();
  await app.open('RequestPrescription', { prescriberUserId: DANIEL, flag: true });
  await mark(app, 'Select Products', /Lidocaine/);
  await notes(app).fill('BMI 27');
  await app.open('PrescriptionRequests');
  await app.button('Edit request').first().click();
  // The edited request opens in a form of its own, over the half-filled one.
  await expect(notes(app)).not.toHaveValue('BMI 27');
  await sendRequest(app);
  await app.answer('Thank you', 'Ok');
  await expect.poll(app.route).toMatchObject({ name: 'PrescriptionRequests' });
  // The list was opened from the half-filled form, so Back leads to it, with its notes and its one
  // product still there.
  await app.button('Back').click();
  await expect(notes(app)).toHaveValue('BMI 27');
  await expect(lines(app)).toHaveText([/Lidocaine/]);
});

test('a prescriber without pharmacies offers no products', async ({ app, page }) => {
  await page.route(`**/${API_URL.PRESCRIBER_PHARMACIES_LIST}`, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    // Empties only the elements and the total of the real reply, so the app sees a well-formed
    // answer with no pharmacies in it.
    await route.fulfill({ response, json: { ...reply, data: { ...reply.data, elements: [], total: 0 } } });
  });
  await app.start();
  await app.open('RequestPrescription', { prescriberUserId: DANIEL, flag: true });
  await expect(app.text('No product available!')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
});

test('what a failed load leaves unconfirmed is not sent', async ({ app, backend }) => {
  await app.start();
  prescriptionsOf(backend).all.find((it) => it.id === 101)!.status = 'rejected';
  // The client's details fail to load while the request itself arrives, so its two products are on
  // show without a confirmed patient.
  backend.failOnce(API_URL.CLIENT_DIRECTORY_DETAILS, 500);
  await app.open('RequestPrescription', { prescriptionId: 101, recreateFlag: true });
  await app.answer('there was a problem', 'OK');
  await expect(lines(app)).toHaveCount(2);

  // Whoever comes next may not work with the pharmacy on show.
  backend.failOnce(API_URL.PRESCRIBER_PHARMACIES_LIST, 500);
  await choose(app, 'Select Prescriber', 'Beatrice Lowe');
  await app.answer('currently on holiday', 'Yes');
  await app.answer('there was a problem', 'OK');
  // With the client and the new prescriber's pharmacies both unconfirmed, the send must stop at
  // the banner, before any question is asked.
  await app.button('Send to Prescriber').click();
  await app.readBanner('Not everything has been loaded yet.');
  await expect(app.alert).toBeHidden();
  // Both failures were for one request each. Once the app is idle the form has caught up, and the
  // next send carries the client, the consent form and the pharmacy.
  await app.idle();
  await sendRequest(app);
  await expect(app.alert).toContainText('Thank you');
  expect(lastSent(app)).toMatchObject({ 'vendor-id': ['1'], consent_form_id: '1', 'client-name': 'Olivia Bennett' });
});

test('missing details and a missing PIN expiry lead to the settings', async ({ app }) => {
  await app.start();
  // These are the account's stored settings, so emptying a field here is what the next form to
  // open finds missing.
  const { settings } = memberOf(app.account.user);
  settings.prr_zipcode = '';
  await app.open('RequestPrescription', { prescriberUserId: DANIEL, flag: true });
  await app.answer('there are some details missing from your profile', 'Cancel');
  await expect.poll(app.route).toMatchObject({ name: 'Home' });

  settings.prr_pin_expire = '';
  await app.open('RequestPrescription', { screen: 'NonPrescriberDashboard' });
  await app.text('Click here to add your PIN expiry').click();
  await expect.poll(app.route).toMatchObject({ name: 'NonPrescriberSettings' });
});

test("a product's page asks for its products again where they failed to load", async ({ app, backend }) => {
  await app.start();
  await app.open('ProductDetail', { elementId: 9 });
  await app.button('Create a Prescription').click();
  // Armed between the two clicks, since choosing the prescriber is what loads the products.
  backend.failOnce(API_URL.PRODUCT_LIST, 500);
  await app.button('Choose Daniel Osei').click();
  await app.answer('there was a problem', 'OK');
  await app.button('Add Product').click();
  // Opening the picker asks for the products again, and the one on the page, product 9, is already
  // ticked.
  await expect(app.sheet('Select Product').getByRole('checkbox', { name: /Hyaluronidase/ })).toBeChecked();
});

test("a product's page asks for the product that it shows", async ({ app, backend }) => {
  await app.start();
  await app.open('ProductDetail', { elementId: 9 });
  async function openSheet() {
    await app.button('Create a Prescription').click();
    await app.button('Choose Daniel Osei').click();
  }
  async function close() {
    await app.button('Close').click();
    await expect(app.sheet()).toHaveCount(0);
  }
  await openSheet();
  await app.button('More Hyaluronidase 1500IU').click();
  await notes(app).fill('Urgent');
  await app.field('Client First Name').fill('Someone');
  await close();
  await openSheet();
  // The quantity outlives the closed sheet, but the client and the notes do not: £ 36.80 is the
  // price of two at £ 18.40, as in request 101.
  await expect(lines(app)).toHaveText([/Hyaluronidase.*£ 36\.80/]);
  await expect(app.field('Client First Name')).toHaveValue('');
  await expect(notes(app)).toHaveValue('');
  await close();

  await app.field('Search').fill('numbing');
  await app.button('Numbing Gel 15g').click();
  await expect(app.heading('Numbing Gel 15g')).toBeVisible();
  await openSheet();
  // The page has moved on to another product, and the sheet must follow it instead of keeping the
  // Hyaluronidase line.
  await expect(lines(app)).toHaveText([/Numbing Gel/]);
  await app.button('More Numbing Gel 15g').click();
  await existing(app).click();
  await pickClient(app, 'Tom Robinson');
  await app.button(/^Select Form/).click();
  await mark(app, 'Forward Medical Form', 'Attach medical form');
  await app.button('Send to Prescriber').click();
  // In the sheet the message is part of its own text, and no banner may appear with it.
  await expect(app.text('Please add your signature.')).toBeVisible();
  await expect(app.banner).toBeHidden();
  await app.button('Sign').click();
  await sign(app);
  await app.button('Close').click();
  // Cancel keeps the sheet open with its signature, so the request can be sent without signing
  // again.
  await app.answer('Are you sure you want to go back?', 'Cancel');
  backend.refuseOnce(SENT, 'Not today.');
  await sendRequest(app);
  // A refusal by the backend, unlike the missing signature, shows both in the sheet and as a
  // banner.
  await expect(app.sheet('Add Client Info for Daniel Osei')).toContainText('Not today.');
  await app.readBanner('Not today.');
  await sendRequest(app);
  await app.answer('Thank you', 'Ok');
  expect(lastSent(app)).toMatchObject({
    'prescriber-id': DANIEL,
    'vendor-id': 2,
    'client-id': 8,
    'product-data': [{ id: 18, quantity: 2 }],
    prescription_notes: '',
    form_types: ['add_medical_form'],
  });
  // The array also fixes the number of loads: the sheet was opened three times, but the
  // prescribers were asked for once per pharmacy.
  expect(backend.bodiesSentTo(API_URL.PRESCRIBER_CONNECT_LIST)).toMatchObject([{ vendorId: 1 }, { vendorId: 2 }]);

  await app.button('Back').click();
  await app.open('ProductDetail', { elementId: 18 });
  await openSheet();
  // £ 9.45 is the price of one, so the quantity of two ended with the request that was sent.
  await expect(lines(app)).toHaveText([/Numbing Gel.*£ 9\.45/]);
  await expect(notes(app)).toHaveValue('');
});

for (const [as, route] of [
  ['practitioner', 'RequestPrescription'],
  ['prescriber', 'CreatePrescriptionRequest'],
] as const)
  test(`${route} closes when the request that it should show is missing`, async ({ app, page }) => {
    await app.start({ as });
    // The reply reports success but holds no record, so the screen has to notice the gap itself,
    // as no request fails.
    const withoutRecord = { json: { success: true, data: {} } };
    await page.route(`**/${API_URL.PRESCRIPTION_REQUEST_DETAILS}`, (call) => call.fulfill(withoutRecord));
    await app.open(route, { prescriptionId: 101 });
    await app.readBanner('Server Error.');
    await app.expectRoute('Home');
  });
