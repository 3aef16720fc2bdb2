import { API_URL } from '@/constants/endpoints';
import { pharmacyLinksOf } from '../../backend/prescribers/pharmacies';
import type { App } from '../support/App';
import { PICTURE, pickPicture, sign } from '../support/media';
import { expect, test } from '../support/test';
import { addDocument, agreeAll, PHOTO_ID, pickPlace, settingsOf, typeCode, typeDate } from './steps';

const SUBMIT = API_URL.PRESCRIBER_REGISTRATION;
const SENT = 'Your application has been sent';
const AGREE = "Please agree to all the pharmacies' terms";
const REGISTRATION_NO = 'Enter PIN / Registration No: HCP Only';

async function openWizard(app: App) {
  await app.open('PrescriberRegistration');
  await app.answer('You are now registering for the ability to purchase', 'OK');
}

async function openOnePage(app: App, subject: string, sections: string[]) {
  await app.open('CompletePrescriberProfile');
  await expect(app.sheet('How it works').getByRole('heading')).toHaveText(sections);
  await app.button('OK').click();
  await expect(app.text(`This page will allow you to apply for ${subject}, see how it works`)).toBeVisible();
}

async function finish(app: App, message: string, route: string) {
  await app.button('Save').click();
  await app.answer(message, 'Ok');
  await expect.poll(app.route).toMatchObject({ name: route });
}

async function fillFinance(app: App) {
  await app.fill({
    'Limited Company/Sole trader name': 'Finch Aesthetics',
    'Business Owner Name': 'Noah Finch',
    'Business Bank Name': 'Harbour Bank',
    'Business Account Number': '12345678',
    'Sort code, first pair': '20',
    'Sort code, second pair': '30',
    'Sort code, third pair': '40',
    'Directors Full Name': 'Nora Finch',
    'Business Address': '12 Harley Street',
  });
  await app.choose('Select Business Status', 'Partnership');
  await app.button('Sign').click();
  await sign(app);
}

async function fillPharmacy(app: App) {
  await app.choose('Select Title', 'Mx');
  await app.choose('Select Occupation', 'Other');
  await pickPlace(app);
  await app.fill({
    'Enter County': 'Middlesex',
    'Training provider': 'Academy',
    'Insurance Company': 'Mutual',
  });
  await typeDate(app, 'Insurance expire', '01-02-2099');
  for (const label of ['Insurance document', PHOTO_ID, 'Training certificate']) await addDocument(app, label);
}

test('a doctor registers in three steps, and must see the terms of pharmacies that were late', async ({
  app,
  backend,
}) => {
  await app.start({ as: 'norole' });
  backend.slowOnce(API_URL.VENDOR_LISTING);
  await openWizard(app);
  await app.button('Select Profile Picture').click();
  await pickPicture(app);
  await app.button('Select Profile Picture').click();
  await app.answer('Do you want to remove or update', 'Remove');
  await app.choose('Select Title', 'Sr');
  await app.choose('Select Occupation', 'Doctor');
  await expect(app.field(REGISTRATION_NO)).toBeFocused();
  await app.field(REGISTRATION_NO).fill('GMC77');
  await typeDate(app, 'Pin Renewal Date', '05-03-2099');
  await pickPlace(app);
  await app.fill({ 'Enter County': 'Middlesex' });
  await app.button('Next').click();
  await app.readBanner(`Please select ${PHOTO_ID}.`);
  await addDocument(app, PHOTO_ID, PICTURE);
  await app.button('Next').click();

  await app.radio('Registered Healthcare Professional').click();
  await app.fill({ 'Display Name': 'Dr Marsh', 'Prescription fees per script (£)': '£32,50' });
  await typeCode(app, '421');
  await app.button('Next').click();
  await app.readBanner('Verification code should be exactly 4 digits long.');
  await app.page.getByLabel('Digit 4').fill('7');
  await app.button('Next').click();

  await expect(app.text('Northgate Pharmacy')).toBeVisible();
  await app.button('Save').click();
  await app.readBanner(AGREE);
  await agreeAll(app).click();
  await agreeAll(app).click();
  await finish(app, SENT, 'NonRegisteredPrescriberDashboard');

  expect(backend.bodiesSentTo(SUBMIT)).toMatchObject([
    {
      form_type: '1',
      profile: '',
      title: 'sir',
      fname: 'Chloe',
      dob: '14-03-1988',
      latitude: '51.5178',
      county: 'Middlesex',
    },
    { form_type: '2', prescription_fees: '32.50', prescribe_for_type: '2', verification_code: '4217' },
    { form_type: '3', selected_pharmacies: ['1', '2'] },
  ]);
  expect(app.account.user.user_roles).toContain(6);
  expect(settingsOf(app)).toMatchObject({ prr_pin_expire: '2099-03-05', prr_house_no: '12' });
});

test('a returning applicant who changes nothing changes nothing, though nothing loaded at first', async ({
  app,
  backend,
  page,
}) => {
  const account = backend.account('unregistered');
  Object.assign(account.user, { usr_verification_code: '4821', usr_occupation: 'other', documentsList: [] });
  const stored = Object.assign(settingsOf({ account }), {
    ...{ prr_dt_title: 'mrs', prr_dob: '1990-01-31', prr_occupation: 5, prr_county: 'Kent', prr_vat_no: 'GB123' },
    ...{ address_string: '4 Market Street', prr_prescription_fee: '32.50', prr_prescribe_for_type: '2' },
  });
  const before = structuredClone(stored);
  await app.start({ as: 'unregistered' });
  const vendors = `**/${API_URL.VENDOR_LISTING}`;
  await page.route(vendors, (route) => route.fulfill({ json: { success: false, data: {} } }));
  backend.refuseOnce(API_URL.GET_PROFILE, 'No profile.');
  await openWizard(app);
  await app.readBanner('No profile.');
  backend.refuseOnce(API_URL.PRESCRIBER_SETTINGS_DETAIL, 'No record.');
  await app.button('Next').click();
  await app.readBanner('No record.');
  await app.button('Next').click();
  await expect(app.button('D.O.B, 31-01-1990')).toBeVisible();
  expect(backend.bodiesSentTo(SUBMIT)).toEqual([]);

  await app.choose('Select Occupation', 'Other');
  await app.choose('Select Occupation', 'Nurse');
  await app.fill({ [REGISTRATION_NO]: before.prr_registration_no! });
  await app.button('Next').click();
  await expect(app.radio('Yes')).toBeChecked();
  const fee = app.field('Prescription fees per script (£)');
  await fee.press('End');
  await fee.press('Backspace');
  await expect(fee).toHaveValue('32.5');
  await fee.press('0');
  await app.button('Next').click();
  await expect(app.text('This could not be loaded.')).toBeVisible();
  await page.unroute(vendors);
  const release = backend.slowOnce(API_URL.VENDOR_LISTING);
  await app.button('TRY AGAIN').click();
  await expect(app.text('The terms are loading...')).toBeVisible();
  release();
  await agreeAll(app).click();
  await finish(app, SENT, 'NonRegisteredPrescriberDashboard');

  const comparable = (record: object) =>
    JSON.parse(JSON.stringify(record, (_, it) => (typeof it === 'number' ? `${it}` : it)));
  expect(comparable(stored)).toMatchObject(comparable(before));
  expect(account.user.usr_verification_code).toBe('4821');
});

test('a returning applicant who may not prescribe finds the occupation again, and owes its proofs', async ({
  app,
  backend,
}) => {
  const account = backend.account('unregistered');
  account.user.usr_occupation = 5;
  Object.assign(settingsOf({ account }), {
    ...{ prr_dt_title: 'mrs', prr_dob: '1990-01-31', prr_occupation: 'other', prr_county: 'Kent' },
    ...{ address_string: '4 Market Street', prr_training_provider: null },
  });
  await app.start({ as: 'unregistered' });
  await openWizard(app);
  await expect(app.button('Select Occupation, Other')).toBeVisible();
  await app.button('Next').click();
  await app.readBanner('Please enter training provider.');
  await app.fill({ 'Training provider': 'Academy' });
  await app.button('Next').click();
  await expect(agreeAll(app)).toBeVisible();
});

test('who has applied is told to wait, though the answer was lost', async ({ app, backend }) => {
  await app.start({ as: 'norole' });
  await app.open('Prescriber');
  await app.button('Register').click();
  await app.answer('You are now registering', 'OK');
  await fillPharmacy(app);
  await app.button('Next').click();
  await agreeAll(app).click();
  backend.dropOnce(SUBMIT);
  await app.button('Save').click();
  await app.answer('Please check My Stockists before you try again.', 'OK');
  await app.idle();
  await app.button('Back').click();
  await expect(app.button('Register')).toBeHidden();
  await app.button('Reviews of prescriber').first().click();
  await app.answer('You are waiting for the pharmacies approval', 'OK');
});

test('one page applies for pharmacy and finance at once', async ({ app, backend }) => {
  await app.start({ as: 'newcomer' });
  await openOnePage(app, 'pharmacy and finance', ['Pharmacy', 'Prescribers', 'Finance (Buy Now, Pay Later)']);
  await fillPharmacy(app);
  await agreeAll(app).click();
  await app.button('Save').click();
  await app.readBanner('Please enter legal business name.');
  await fillFinance(app);
  await app.field('Sort code, second pair').fill('');
  await expect(app.field('Sort code, third pair')).toHaveValue('40');
  await app.button('Save').click();
  await app.readBanner('Sort code has to be 6 digits number.');
  await app.field('Sort code, second pair').fill('35');
  await finish(app, SENT, 'NonRegisteredPrescriberDashboard');
  expect(backend.bodiesSentTo(SUBMIT)).toMatchObject([
    { prescribe_for_others: '0', ridi8ru_bank_sort_code: '203540', business_status: 'Partnership' },
  ]);
  expect(app.account.user).toMatchObject({ user_roles: [0, 6], usr_ridi8ru_status: 1 });
});

test('one page applies for pharmacy alone, though the place search cut the pharmacies off', async ({
  app,
  backend,
}) => {
  await app.start({ as: 'norole' });
  backend.slowOnce(API_URL.VENDOR_LISTING);
  await openOnePage(app, 'pharmacy', ['Pharmacy', 'Prescribers']);
  await fillPharmacy(app);
  await app.button('Save').click();
  await app.readBanner(AGREE);
  await agreeAll(app).click();
  await finish(app, SENT, 'NonRegisteredPrescriberDashboard');
  expect(Object.keys(pharmacyLinksOf(app.account.user))).toEqual(['1', '2']);
  expect(app.account.user.usr_ridi8ru_status).toBe(2);
});

test('one page applies for finance alone, and afterwards only takes documents', async ({ app, backend }) => {
  await app.start({ as: 'paylater0' });
  await openOnePage(app, 'finance', ['Finance (Buy Now, Pay Later)']);
  await expect(app.button(`Remove ${PHOTO_ID}`)).toBeVisible();
  await fillFinance(app);
  await finish(app, 'Info', 'ProfileSetting');
  await expect.poll(() => app.stored('USER')).toContain('"usr_ridi8ru_status":1');

  await openOnePage(app, 'finance', []);
  await app.button(`Remove ${PHOTO_ID}`).click();
  await addDocument(app, PHOTO_ID);
  await finish(app, 'Info', 'ProfileSetting');
  expect(backend.bodiesSentTo(API_URL.ONBOARD_LOAN_SETTINGS)).toMatchObject([
    { 'process-loan-settings': 'true', fname: '', latitude: 'null', identity_document: 'null', country_code: 'gb' },
    { 'process-loan-settings': 'false', prescribe_for_others: '1', prescription_fees: '0', insurance_document: 'null' },
  ]);
  expect(settingsOf(app).identity_document_url).toContain('certificate.pdf');
});
