import { API_URL } from '@/constants/endpoints';
import { prescriptionsOf } from '../../backend/prescriptions/records';
import { pickClient } from '../payments/steps';
import { search, TOUR_SEEN } from '../prescribers/steps';
import type { App } from '../support/App';
import { sign } from '../support/media';
import { expect, test } from '../support/test';
import { completeAndSign, mark, submitCode } from './formSteps';
import { tap } from './listSteps';

const ROUTE = 'CreatePrescriptionRequest';
const sentBy = (app: App) => app.backend.bodiesSentTo(API_URL.CREATE_PRESCRIPTION_REQUEST).at(-1);
const pick = (app: App, product: RegExp) => mark(app, 'Select Product', product);

test('a request is answered, and signed once the code is right', async ({ app, backend, page }) => {
  await app.start({ as: 'prescriber' });
  await app.open(ROUTE, { productPrescriptionId: 101, behalfUserId: 7001, latitude: 53.8, longitude: -1.5 });
  await expect(page.getByRole('listitem')).toHaveText([/Relaxa Toxin 100U.*129\.00/, /Hyaluronidase.*36\.80/]);
  await expect(app.field('Select Practitioner')).toHaveValue('Amelia Hart');
  await expect(app.field('Patient Email')).toHaveValue('oli**********t@example.com');
  await app.idle();
  await app.button(/^Send to Practitioner/).click();
  await app.readBanner('Please write answer for all questions!');

  await completeAndSign(app);
  await app.button('View consent form').click();
  await expect.poll(app.route).toMatchObject({ name: 'PdfViewer' });
  await app.pressBackKey();
  await app.button(/^Send to Practitioner/).click();
  await submitCode(app, '12x');
  await expect(app.sheet('Verification')).toContainText('Verification code must be of exactly 4 characters!');
  await submitCode(app, '9999');
  await expect(app.sheet('Verification')).toContainText('Invalid verification code.');
  await app.readBanner('Invalid verification code.');
  await submitCode(app, '1234');
  await expect.poll(app.route).toMatchObject({ name: 'PrescriptionRequests' });

  expect(backend.bodiesSentTo(API_URL.CREATE_PRESCRIPTION_REQUEST)).toHaveLength(2);
  expect(sentBy(app)).toMatchObject({
    'prescription-request-id': 101,
    'parent-prescription-request-id': 0,
    'behalf-of-prescriber': 7001,
    'vendor-id': [1],
    'prescription-price': 25,
    'client-id': 1,
    'client-name': 'Olivia Bennett',
    'client-email': 'olivia.bennett@example.com',
    latitude: '53.8',
    'product-data': [
      { id: 7, quantity: 1, direction: 'As directed' },
      { id: 9, quantity: 2, direction: 'As directed' },
    ],
    qas: { 1: [{ question: 'Have you seen the patient face to face?', answer: 'Yes' }, { answer: 'Yes' }] },
  });
});

test('a missing product, another patient and lost questions do not go unnoticed', async ({ app, backend, page }) => {
  const request = prescriptionsOf(backend).all.find((it) => it.id === 101)!;
  request.lines.push({ productId: 18, quantity: 3 });
  await app.start({ as: 'prescriber' });
  backend.failOnce(API_URL.PHARMACY_QUESTIONS, 500);
  await app.open(ROUTE, { productPrescriptionId: 101, behalfUserId: 7001 });
  await app.answer('there was a problem', 'OK');
  await expect(page.getByRole('listitem')).toHaveCount(2);
  await expect(app.text(/not on this prescription:\s+3 × Numbing Gel 15g$/)).toBeVisible();
  await expect(app.button('View consent form')).toBeVisible();
  await pickClient(app, 'Ava Clarke');
  await expect(app.text(/The request for Olivia Bennett stays as it is/)).toBeVisible();
  await expect(app.button('View consent form')).toBeHidden();
  // A practitioner's client is in no other directory.
  await app.button('Back to Olivia Bennett').click();
  await expect(app.button('View consent form')).toBeVisible();
  await pickClient(app, 'Ava Clarke');

  await expect(app.field('Directions')).toHaveCount(2);
  for (const field of await app.field('Directions').all()) await field.fill('As directed');
  await app.button('Capture eSign').click();
  await sign(app);
  await app.button(/^Send to Practitioner/).click();
  await app.readBanner('Not everything has been loaded yet.');
  await expect(app.field(/face to face/)).toBeVisible();
  await app.button(/^Send to Practitioner/).click();
  await app.readBanner('Please write answer for all questions!');
});

test('a re-creation keeps its answers and is free, also at another pharmacy', async ({ app, page }) => {
  await app.start({ as: 'prescriber' });
  await app.open(ROUTE, { prescriptionId: 109 });
  await expect(app.field('Directions')).toHaveValue('Use as directed by the prescriber.');
  await expect(app.field(/face to face/)).toHaveValue('See notes.');
  await expect(app.field('Prescription service Price')).not.toBeEditable();

  await app.button(/^Select Pharmacy/).click();
  await mark(app, 'Select Pharmacy', 'Northgate Pharmacy');
  await expect(app.field('What is the treatment area?')).toHaveValue('');
  await app.button('Add Product').click();
  await page.getByRole('checkbox', { name: /Relaxa Toxin 100U/ }).click();
  await app.button('Done').click();
  await completeAndSign(app);
  await app.button(/^Send to Practitioner/).click();
  await submitCode(app, '1234');
  await app.readBanner('Prescription created successfully.');
  expect(sentBy(app)).toMatchObject({
    'parent-prescription-request-id': 109,
    'vendor-id': [2],
    'prescription-price': 0,
    'product-data': [{ id: 13 }],
    qas: { 2: [{ question: 'What is the treatment area?' }] },
  });
});

test('the first pick settles the pharmacy, then the practitioners are offered', async ({ app, page }) => {
  await app.start({ as: 'prescriber' });
  await app.open(ROUTE);
  await pick(app, /Numbing Gel/);
  await expect(app.sheet('Select Practitioner').getByRole('radio').first()).toContainText('Own clients');
  await mark(app, 'Select Practitioner', 'Erin Walsh');
  await app.readBanner('previous fees are pending!');
  await expect(app.button('Select Pharmacy, Northgate Pharmacy')).toBeVisible();

  await app.fill({ 'Patient First Name': 'Zoe' });
  await app.button('Select Practitioner').click();
  await mark(app, 'Select Practitioner', 'Own clients');
  await app.answer('meant for the new client too?', 'Cancel');
  await app.button('Select Practitioner').click();
  await mark(app, 'Select Practitioner', 'Own clients');
  await app.answer('meant for the new client too?', 'No');
  await expect(app.field('Patient First Name')).toHaveValue('');
  await expect(page.getByRole('checkbox', { name: 'Existing Client' })).toBeChecked();
  await expect(app.button('Add to Basket')).toBeVisible();
  await app.button('Add Product').click();
  await expect(app.sheet('Select Product').getByRole('checkbox')).toHaveText(Array(6).fill(/Northgate/));
});

test('the directory leads to no prescription for a practitioner whose fees are pending', async ({ app }) => {
  await app.start({ as: 'prescriber', stored: TOUR_SEEN });
  await app.open('PrescriberDirectory');
  await search(app, 'Search Practitioner', 'erin');
  await app.button('Create prescription: Erin Walsh').click();
  await app.answer('previous fees are pending!', 'Ok');
  await app.expectRoute('PrescriberDirectory');
});

test("from the directory the practitioner is chosen, and from a product's page own clients", async ({ app, page }) => {
  await app.start({ as: 'prescriber' });
  await app.open(ROUTE, { behalfUserId: 7001 });
  await pick(app, /Lidocaine/);
  await expect(app.button('Select Practitioner, Amelia Hart')).toBeVisible();
  await expect(app.button('Select Pharmacy, Meridian Pharmacy')).toBeVisible();
  await expect(app.field('Prescription service Price')).toHaveValue('25.00');

  await app.open(ROUTE, { behalfUserId: null, productId: 8, pharmacyId: 1 });
  await expect(page.getByRole('listitem')).toHaveText([/Relaxa Toxin 50U/]);
  await app.button(/^Search Client/).click();
  await page.getByRole('radio', { name: 'Ava Clarke' }).first().click();
  await app.button('Done').click();
  await completeAndSign(app);
  await app.fill({ 'Patient First Name': 'Ada' });
  await app.button('Add to Basket').click();
  await app.answer('not that of Ava Clarke. Is this still the same patient?', 'Yes');
  await submitCode(app, '1234');
  await app.readBanner('Prescription created successfully.');
  expect(sentBy(app)).toMatchObject({
    'behalf-of-prescriber': 7002,
    'prescription-price': 0,
    'client-id': 2,
    'client-name': 'Ada Clarke',
    'product-data': [{ id: 8, quantity: 1 }],
  });
});

test('a prescription that is written meanwhile leaves a half-filled one alone', async ({ app }) => {
  await app.start({ as: 'prescriber' });
  await app.open('PrescriptionRequests');
  await app.open(ROUTE, { productId: 8, pharmacyId: 1 });
  await app.fill({ 'Notes + special requirements': 'BMI 27' });
  await app.open('ProductPrescriptionRequests');
  await tap(app, 'Olivia Bennett', 'Create');
  await completeAndSign(app);
  await app.button(/^Send to Practitioner/).click();
  await submitCode(app, '1234');
  await expect.poll(app.route).toMatchObject({ name: 'PrescriptionRequests' });
  for (const name of ['ProductPrescriptionRequests', ROUTE]) {
    await app.button('Back').click();
    await expect.poll(app.route).toMatchObject({ name });
  }
  await expect(app.field('Notes + special requirements')).toHaveValue('BMI 27');
});

test("one's own clients are told from those of a practitioner, and a code can be typed at once", async ({
  app,
  page,
}) => {
  const noQuestions = { success: false, message: 'No questions found' };
  await page.route(`**/${API_URL.PHARMACY_QUESTIONS}`, (route) => route.fulfill({ json: noQuestions }));
  await app.start({ as: 'prescriber' });
  await app.open(ROUTE, { productId: 8, pharmacyId: 1 });
  await expect(page.getByRole('listitem')).toHaveText([/Relaxa Toxin 50U/]);
  await pickClient(app, 'Ava Clarke');
  await app.fill({ Directions: 'Half dose, as pregnant', 'Notes + special requirements': 'Allergic to penicillin' });
  await pickClient(app, 'Olivia Bennett');
  await app.answer('meant for Olivia Bennett too?', 'No');
  await expect(app.field('Directions')).toHaveValue('');
  await app.fill({ Directions: '2 ml' });
  await app.button('Capture eSign').click();
  await sign(app);

  await app.button('Select Practitioner, Own clients').click();
  await mark(app, 'Select Practitioner', 'Amelia Hart');
  await app.answer(/meant for the new client too\?.* The products stay, unless the pharmacy/, 'Yes');
  await expect(app.field('Patient First Name')).toHaveValue('');
  await expect(app.field('Directions')).toHaveValue('2 ml');
  await app.button('Select Practitioner, Amelia Hart').click();
  await mark(app, 'Select Practitioner', 'Own clients');
  await pickClient(app, 'Olivia Bennett');
  await app.idle();
  await app.button('Add to Basket').click();
  await expect(app.sheet('Verification')).toBeVisible();
  await page.keyboard.type('1234');
  await app.button('Submit').click();
  await app.readBanner('Prescription created successfully.');
  expect(sentBy(app)).toMatchObject({
    'client-name': 'Olivia Bennett',
    'product-data': [{ id: 8, direction: '2 ml' }],
    prescription_notes: '',
    qas: {},
  });
});

test('the gates give way to the form; a request that cannot be read leaves it', async ({ app, backend, page }) => {
  const { user } = backend.account('prescriber');
  Object.assign(user, { usr_verification_code: null, allow_prescription_creation: false });
  await app.start({ as: 'prescriber' });
  await app.open(ROUTE, { productId: 8, pharmacyId: 1 });
  await expect(app.text('Click here to add your verification code')).toBeVisible();

  await app.open('ManageVerificationCode');
  await expect(app.field('Existing Verification Code')).toHaveCount(0);
  await app.field('New Verification Code').pressSequentially('43a215');
  await app.field('Confirm Verification Code').fill('4322');
  await app.button('Save').click();
  await app.readBanner("Confirm Verification Code doesn't match");
  await app.field('Confirm Verification Code').fill('4321');
  await app.button('Save').click();
  await app.readBanner('Verification code updated successfully.');
  expect(user.usr_verification_code).toBe('4321');

  const opened = page.waitForEvent('popup');
  await app.text('Click here').click();
  const ryft = await opened;
  await expect(ryft.getByText('Your Ryft account is connected')).toBeVisible();
  await ryft.close();
  await expect(page.getByRole('listitem')).toHaveText([/Relaxa Toxin 50U/]);

  await app.open(ROUTE, { prescriptionId: 999 });
  await expect.poll(app.route).toMatchObject({ name: 'Home' });
});
