/*
 * Registers a practitioner for pay-later finance and checks what is sent, what is kept on the
 * device and which pages open at which status. One table of labels, request names and texts both
 * fills the form and builds the expected body, so the two cannot drift apart. The first test goes
 * on to a second visit, where the stored registration is loaded, changed and saved through several
 * failures. The second test changes the account's status behind the app's back and opens the
 * dashboard again.
 */
import { API_URL } from '@/constants/endpoints';
import { PICTURE, pickDocument, sign } from '../support/media';
import { expect, test } from '../support/test';

/**
 * Keyed by the label on screen; the pair holds the name in the request and the text to type. A new
 * text field needs just one entry here.
 */
const TYPED = {
  'Limited Company/Sole trader name': ['ridi8ru_legal_business_name', 'Shaw Ltd'],
  Email: ['email', 'office@example.com'],
  'Phone No': ['phone_no', '07700900123'],
  'Business Owner Name': ['ridi8ru_business_owner_name', 'Ella Shaw'],
  'Business Trading Name': ['ridi8ru_business_name', 'Shaw Skin'],
  'House / Building Number': ['ridi8ru_house_no', '4'],
  'Street Name': ['ridi8ru_street_name', 'Mill Lane'],
  City: ['ridi8ru_city', 'York'],
  Postcode: ['ridi8ru_zipcode', 'YO1 7HH'],
  'Business Bank Name': ['ridi8ru_bank_name', 'Northern'],
  'Business Account Number': ['ridi8ru_bank_account_number', '87654321'],
  'Directors Full name': ['directors_name', 'Tom Shaw'],
  'Business Address': ['business_address', '4 Mill Lane, York'],
};
/**
 * The pairs turn into the body's fields, so City gives ridi8ru_city: "York". The links that stay
 * empty are still sent, as empty texts.
 */
const TEXTS = {
  ...Object.fromEntries(Object.values(TYPED)),
  ridi8ru_bank_sort_code: '012345',
  website: '',
  facebook_url: '',
  instagram_url: '',
  twitter_url: '',
  business_status: 'Partnership',
  'provider-type': 'ridi8ru',
  'request-from': 'app',
};

test('a practitioner registers, waits for approval, and later sends only what is new', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ as: 'paylater0' });
  await app.open('Payl8rDashboard');
  await expect(app.button('Register')).toBeVisible();
  await app.pressBackKey();
  await app.button('SAVE').click();
  await app.readBanner('Please enter legal business name');

  for (const [label, [, text]] of Object.entries(TYPED)) await app.field(label).fill(text);
  // All six digits are typed from the first pair on, so the focus must move along. They are sent
  // as text, which keeps the leading zero.
  await app.field('Sort code, first pair').click();
  await page.keyboard.type('012345');
  await app.button(/^Select Business Status/).click();
  await page.getByRole('radio', { name: 'Partnership' }).click();
  await app.button('Done').click();
  // Waiting for the Remove button makes sure that a file has been taken before the next one is
  // chosen. The proof of ID is a picture, the other two use the helper's default document.
  for (const slot of ['Training Certificate', 'Insurance document', 'Proof of ID']) {
    await app.button(`Add ${slot}`).click();
    await pickDocument(app, slot === 'Proof of ID' ? PICTURE : undefined);
    await expect(app.button(`Remove ${slot}`)).toBeVisible();
  }
  await app.button('Sign').click();
  await sign(app);
  await app.button('SAVE').click();
  await app.readBanner('Your finance details have been submitted.');
  await app.button('Refunds').click();
  await app.answer('currently pending approval', 'OK');
  const file = expect.any(File);
  expect(backend.bodiesSentTo(API_URL.LS_SUBMIT)).toEqual([
    {
      ...TEXTS,
      certificate: file,
      insurance_document: file,
      identity_document: file,
      ridi8ru_esign: expect.stringMatching(/^iVBOR/),
    },
  ]);
  // Bank details must not stay behind in the browser's storage, so the whole of it is searched for
  // the account number.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('87654321');

  await app.idle();
  // The stored registration cannot be shown without the profile, so the page offers TRY AGAIN in
  // place of the form.
  backend.refuseOnce(API_URL.GET_PROFILE, 'Try later.');
  await app.button('Registration Details').click();
  await app.readBanner('Try later.');
  await app.button('TRY AGAIN').click();
  await expect(page.getByRole('link', { name: 'Contact us' })).toBeVisible();
  await app.field('City').fill('Leeds');
  // Another device moves the business to another account meanwhile.
  Object.assign(app.account.user.usr_additional_data!.ridi8ru_loan_settings!, { bank_account_number: '11112222' });
  backend.refuseOnce(API_URL.LS_SUBMIT, 'Not now.');
  // SAVE reads the profile again before it submits. While that reply is held back, the back key
  // must not leave the page, as the steps below go on in the same form.
  const release = backend.slowOnce(API_URL.GET_PROFILE);
  await app.button('SAVE').click();
  await expect(page.getByRole('status')).toBeVisible();
  await app.pressBackKey();
  release();
  await app.readBanner('Not now.');
  // The number changed elsewhere is taken over, while the city typed here is kept. Sending the old
  // number would undo the other device's change.
  await expect(app.field('Business Account Number')).toHaveValue('11112222');
  // Neither files nor signature are in this body, because none of them was replaced.
  expect(backend.bodiesSentTo(API_URL.LS_SUBMIT).at(-1)).toEqual({
    ...TEXTS,
    ridi8ru_city: 'Leeds',
    ridi8ru_bank_account_number: '11112222',
  });
  // A stored document may be left alone but not removed without a successor, so this SAVE is
  // stopped.
  await app.button('Remove Insurance document').click();
  await app.button('SAVE').click();
  await app.readBanner('Please select insurance document');

  await app.button('Add Insurance document').click();
  await pickDocument(app);
  await expect(app.button('Remove Insurance document')).toBeVisible();
  // Answers in the backend's place with a success that has no data. The profile refusal is armed
  // inside the handler, because SAVE reads the profile once before submitting; armed earlier, it
  // would hit that reading and not the one afterwards.
  await page.route(`**/${API_URL.LS_SUBMIT}`, (route) => {
    backend.refuseOnce(API_URL.GET_PROFILE, 'Try later.');
    return route.fulfill({ json: { success: true } });
  });
  await app.button('SAVE').click();
  await expect
    .poll(app.route, 'a reply without data is a success, and so is one without a new profile')
    .toMatchObject({ name: 'Payl8rDashboard' });
});

test('without a registration the orders stay closed, until the visit after an approval', async ({ app }) => {
  await app.start({ as: 'paylater0' });
  await app.open('Payl8rAccountDetails');
  await app.button('Completed Applications').click();
  await app.answer('You have not set up your profile for buy now, pay later.', 'OK');
  await app.open('Payl8rDashboard');
  // Back in the sheet leaves the dashboard as well, and does not uncover the registration form.
  await app.sheet('How Buy Now').getByRole('button', { name: 'Back' }).click();
  await expect.poll(app.route).toMatchObject({ name: 'Payl8rAccountDetails' });

  // Changed on the backend without the app being told. Opening the dashboard again has to pick it
  // up, so that Refunds now leads to the orders.
  app.account.user.usr_ridi8ru_status = 2;
  await app.open('Payl8rDashboard');
  await app.button('Refunds').click();
  await expect.poll(app.route).toMatchObject({ name: 'FinanceOrder' });
});
