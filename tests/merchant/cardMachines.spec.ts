/*
 * Follows a card machine application from the list of companies through the form to the stored
 * record. The helpers fill in names and addresses, and the tests then send the form under refusals
 * and lost answers. Checks compare the recorded request bodies with the backend's own record,
 * which shows whether a repeated sending changes the stored application or makes another. One
 * application per account is read through `merchantOf`, so tests can also plant one before the
 * form opens.
 */
import { API_URL } from '@/constants/endpoints';
import { merchantOf } from '../../backend/merchant/cardMachines';
import type { App } from '../support/App';
import { expect, test } from '../support/test';

/**
 * Both strings enter a pattern unescaped, so they must hold no special signs. '12 Harley' becomes
 * /^12 Harley/ and picks the suggestion that begins with it.
 */
async function pickPlace(app: App, field: string, typed: string) {
  await app.button(new RegExp(`^${field}`)).click();
  await app.field('Search').fill(typed);
  await app.page.clock.fastForward(1000);
  await app.text(new RegExp(`^${typed}`)).click();
}

/**
 * Leaves the date of birth empty, which the first SUBMIT in the test relies on to be turned down.
 */
async function fillIn(app: App) {
  await app.choose('Which business name is yours?', 'Partnership');
  await app.field('Business Name').fill('Hart & Co');
  await pickPlace(app, 'Business Address', '12 Harley');
  await pickPlace(app, 'Home Address', '5 Park');
}

test('companies page to the last; a detail shows its pictures, opens its own page, or leaves', async ({
  app,
  backend,
  context,
}) => {
  // Removed before the app starts, so the whole run is made without country options. The cast gets
  // undefined past the type.
  backend.account('practitioner').user.user_country_options = undefined as never;
  await app.start();
  await app.open('CardReaderCompanies');
  backend.refuseOnce(API_URL.GET_CARD_READER_COMPANY_DETAIL, 'Company not found.');
  await app.button('Tapwell').click();
  await app.readBanner('Company not found.');

  await app.button('Brightpay').click();
  await app.button('Picture 1 of 1').click();
  await expect(app.sheet('Photograph')).toBeVisible();
  await app.button('Close').click();
  // While it slides away, it still takes the back key.
  await expect(app.page.getByTestId('backdrop')).toHaveCount(0);
  // The wait for the new page starts before the click is awaited; started afterwards, it could
  // miss the event.
  const [ownPage] = await Promise.all([context.waitForEvent('page'), app.button('Apply').click()]);
  await expect(ownPage).toHaveURL(/card-company\/apply/);
  await app.pressBackKey();
  await app.scrollTo('Zestcard');
});

test('an application is filled in, sent and found again; a new clinic then brings no offer', async ({
  app,
  backend,
}) => {
  await app.start();
  await app.open('CardReaderCompanies');
  await app.button('Tillstone').click();
  await app.button('Apply').click();
  await fillIn(app);
  await app.button('SUBMIT').click();
  await app.readBanner('Please enter DOB.');
  // 5-1-2090 is a complete date but lies ahead, so the warning appears without SUBMIT being
  // pressed.
  for (const [box, text] of Object.entries({ Day: '5', Month: '1', Year: '2090' })) await app.field(box).fill(text);
  await expect(app.text('You can not use future date!')).toBeVisible();
  await app.field('Year').fill('1980');
  await app.button('SUBMIT').click();
  // Cancelling must send nothing; the list of two bodies below would otherwise have a third.
  await app.answer('cannnot be changed', 'Cancel');
  // The application is stored but its answer is lost. The app cannot know that at first, so the
  // next attempt has to find the stored record and carry its id.
  backend.dropOnce(API_URL.SAVE_CARD_READER_APPLICATION);
  await app.button('SUBMIT').click();
  await app.answer('cannnot be changed', 'OK');
  await app.answer('close this form and open it again', 'OK');
  await app.button('SUBMIT').click();
  await app.answer('cannnot be changed', 'OK');
  await app.readBanner('Application submitted successfully.');
  // Matching an array also fixes its length. Day 5 and month 1 are padded on the way, giving
  // 1980-01-05.
  expect(backend.bodiesSentTo(API_URL.SAVE_CARD_READER_APPLICATION)).toMatchObject([
    {
      elementId: 0,
      companyId: 3,
      business_name_type: 'partnership_name',
      business_house_no: '12',
      business_street: 'Harley Street',
      business_city: 'London',
      business_latitude: 51.5178,
      owner_street: 'Park Square',
      owner_dob: '1980-01-05',
      merchant_first_name: 'Amelia',
      merchant_phone_country_code: '+44',
    },
    // What was stored is changed, not made again.
    { elementId: merchantOf(app.account).application!.cra_id, business_house_no: '12', owner_dob: '1980-01-05' },
  ]);

  await app.button('Apply').click();
  await expect(app.field('Year')).toHaveValue('1980');
  await expect(app.field('Enter Street Name').first()).toHaveValue('Harley Street');
  await app.open('CardReaderBranchScreen');
  await app.button('Card Machine Application').click();
  await app.answer('Your application has been sent off', 'OK');

  await app.open('SaveClinic', { elementId: 0 });
  await app.fill({ 'Clinic Name': 'Docks', 'Clinic Contact Number': '851234567', Email: 'docks@example.com' });
  await app.button('SAVE').click();
  // The saved clinic is awaited first, since the check for no alert would pass at once while
  // saving is still under way.
  await expect(app.button(/^Docks/)).toBeVisible();
  await expect(app.alert).toHaveCount(0);
});

test('after a failed load, the stored application is fetched before anything is sent', async ({ app, backend }) => {
  await app.start({ as: 'prescriber' });
  const contact = {
    cra_merchant_first_name: 'Dan',
    cra_merchant_last_name: 'Osei',
    cra_merchant_email: 'dan@example.com',
    cra_merchant_phone: '07700900111',
  };
  // Planted before the form opens. Because the first load is refused, the form cannot show the id
  // 7 or the account number, yet both must be in the body that is sent.
  merchantOf(app.account).application = {
    ...contact,
    cra_id: 7,
    cra_owner_dob: '1975-12-25',
    cra_business_city: 'York',
    cra_institute_account_number: '31926819',
  };
  backend.refuseOnce(API_URL.GET_CARD_READER_APPLICATION, 'Try again later.');
  await app.open('CardReaderApplication');
  await app.readBanner('Try again later.');
  await expect(app.button('Identity document')).toBeVisible();

  await app.choose('Which business name is yours?', 'Company');
  await app.field('Business Name').fill('Osei Clinic');
  // Each label occurs once per address, so every match is filled. `all()` does not wait for
  // elements, which is why the form was awaited above.
  for (const name of ['Enter Building name or number', 'Enter Street Name', 'Enter City', 'Enter Full Postcode'])
    for (const field of await app.field(name).all()) await field.fill('Typed');
  await app.button('SUBMIT').click();
  await app.answer('cannnot be changed', 'OK');
  await app.readBanner('Application submitted successfully.');
  // What was typed wins over the stored value ('Typed' replaces 'York'), while values not entered
  // are taken from the stored record.
  expect(backend.bodiesSentTo(API_URL.SAVE_CARD_READER_APPLICATION)).toMatchObject([
    {
      elementId: 7,
      companyId: 0,
      merchant_first_name: 'Dan',
      business_city: 'Typed',
      institute_account_number: '31926819',
    },
  ]);
  // The account number passes through the app during sending but must not stay behind in browser
  // storage.
  expect(await app.page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain('31926819');
});
