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
  await app.fill({ 'Enter Country': 'Middlesex' });
  await app.button('Next').click();
  await app.readBanner(`Please select ${PHOTO_ID}.`);
  await addDocument(app, PHOTO_ID, PICTURE);
  await app.button('Next').click();

  await app.radio('Registered Healthcare Professional').click();
  await app.fill({ 'Display Name': 'Dr Marsh', 'Prescription fees per script (£)': '£32,50' });
  await typeCode(app, '42');
  await app.button('Next').click();

  await expect(app.text('Northgate Pharmacy')).toBeVisible();
  await app.button('Save').click();
  await app.readBanner(AGREE);
  await agreeAll(app).click();
  await agreeAll(app).click();
  await finish(app, SENT, 'NonRegisteredPrescriberDashboard');

  expect(backend.bodiesSentTo(SUBMIT)).toMatchObject([
    { form_type: '1', profile: '', title: 'sir', fname: 'Chloe', dob: '14-03-1988', address: '', county: 'Middlesex' },
    { form_type: '2', prescription_fees: '32.50', prescribe_for_type: '2', verification_code: '42' },
    { form_type: '3', selected_pharmacies: ['1', '2'] },
  ]);
  expect(app.account.user.user_roles).toContain(6);
  expect(settingsOf(app)).toMatchObject({ prr_pin_expire: '2099-03-05', prr_house_no: '12' });
});

test('a returning applicant keeps documents and code; without pharmacies, saving loads them', async ({
  app,
  backend,
  page,
}) => {
  const account = backend.account('unregistered');
  account.user.usr_verification_code = '4821';
  account.user.usr_occupation = 5;
  Object.assign(settingsOf({ account }), {
    ...{ prr_dt_title: 'mrs', prr_dob: '1990-01-31', prr_occupation: '5', prr_county: 'Kent' },
    ...{ address_string: '4 Market Street', prr_prescription_fee: '25.00', prr_prescribe_for_type: 1 },
  });
  await app.start({ as: 'unregistered' });
  const vendors = `**/${API_URL.VENDOR_LISTING}`;
  await page.route(vendors, (route) => route.fulfill({ json: { success: false, data: {} } }));
  await openWizard(app);
  await expect(app.button('D.O.B, 31-01-1990')).toBeVisible();
  await app.button('Next').click();
  await expect(app.field('Prescription fees per script (£)')).toHaveValue('25.00');
  await expect(page.getByLabel('Digit 1')).toHaveValue('');
  await app.button('Next').click();
  await expect(agreeAll(app)).not.toBeChecked();
  await agreeAll(app).click();
  await expect(agreeAll(app)).not.toBeChecked();

  await page.route(vendors, (route) => route.fulfill({ json: { success: true, data: { elements: [] } } }));
  await finish(app, SENT, 'NonRegisteredPrescriberDashboard');
  const [basic, advanced, terms] = backend.bodiesSentTo(SUBMIT);
  expect(basic).not.toHaveProperty('identity_document');
  expect(advanced).toMatchObject({ verification_code: '4821' });
  expect(terms).toEqual({ form_type: '3' });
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

test('an applicant whose stored registration did not load still keeps the code', async ({ app, backend }) => {
  backend.account('unregistered').user.usr_verification_code = '4821';
  await app.start({ as: 'unregistered' });
  backend.refuseOnce(API_URL.PRESCRIBER_SETTINGS_DETAIL, 'Not now.');
  await openWizard(app);
  await app.readBanner('Not now.');
  await app.choose('Select Title', 'Dr');
  await app.choose('Select Occupation', 'Nurse');
  await expect(app.field(REGISTRATION_NO)).toBeFocused();
  await typeDate(app, 'D.O.B', '31-01-1990');
  await typeDate(app, 'Pin Renewal Date', '05-03-2099');
  // The return from the places asks for it again.
  backend.refuseOnce(API_URL.PRESCRIBER_SETTINGS_DETAIL, 'Not now.');
  await pickPlace(app);
  await app.readBanner('Not now.');
  await app.fill({
    ...{ 'First name': 'Priya', 'Last name': 'Nair', 'Enter Email': 'priya@example.com', 'Enter Mobile': '12345678' },
    ...{
      [REGISTRATION_NO]: 'N1',
      'Enter Country': 'Avon',
      'Enter Business / Brand Name': 'Nair',
    },
  });
  await addDocument(app, PHOTO_ID);
  await app.button('Next').click();
  await app.radio('No').click();
  await app.button('Next').click();
  await expect(agreeAll(app)).toBeVisible();
  expect(backend.bodiesSentTo(SUBMIT)[1]).toMatchObject({ prescribe_for_others: '0', verification_code: '4821' });
});

test('one page applies for pharmacy and finance at once', async ({ app, backend }) => {
  await app.start({ as: 'newcomer' });
  await openOnePage(app, 'pharmacy and finance', ['Pharmacy', 'Prescribers', 'Finance (Buy Now, Pay Later)']);
  await fillPharmacy(app);
  await agreeAll(app).click();
  await app.button('Save').click();
  await app.readBanner('Please enter legal business name.');
  await fillFinance(app);
  await finish(app, SENT, 'NonRegisteredPrescriberDashboard');
  expect(backend.bodiesSentTo(SUBMIT)).toMatchObject([
    { prescribe_for_others: '0', ridi8ru_bank_sort_code: '203040', business_status: 'Partnership' },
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
