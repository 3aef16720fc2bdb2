/*
 * Checks the address book and the form that holds billing and shipping together. Both tests
 * prepare or read the backend's data, work through the forms, and end by comparing the bodies sent
 * to one endpoint. Since those comparisons cover the whole list of requests, they also show that
 * input refused by the form was never sent.
 */
import { API_URL } from '@/constants/endpoints';
import { addressBookOf } from '../../backend/checkout/addresses';
import { expect, test } from '../support/test';
import { chooseCounty, typeAddress } from './steps';

test('the address book sets defaults, edits, adds and deletes', async ({ app, backend, page }) => {
  await app.start();
  await app.open('AddressList');
  const rows = page.getByRole('listitem');
  const pick = async (name: string, option: string) => {
    await app.button(`Options for ${name}`).click();
    await app.button(option).click();
  };
  // An array of patterns fixes the number and order of the rows as well as their text. The default
  // badges follow directly after the name.
  await expect(rows).toHaveText([
    /^ClinicBillingShipping/,
    /^Home.*8, Orchard Lane, Guildford, Surrey, United Kingdom, GU1 3AA/,
  ]);
  await pick('Home', 'Set as billing address');
  await app.readBanner('Default address updated');
  // The new billing address moves to the top, while Clinic keeps its shipping badge.
  await expect(rows).toHaveText([/^HomeBilling/, /^ClinicShipping/]);

  await pick('Home', 'Edit');
  await app.field('House no or name').fill('1=2');
  await app.button('UPDATE ADDRESSES').click();
  await app.answer('Please enter billing house no', 'OK');
  await app.field('House no or name').fill('9');
  await chooseCounty(app, 'West Yorkshire');
  await app.button('UPDATE ADDRESSES').click();
  await app.readBanner('Address saved');

  // The county stays for the next address, and all that was typed after a refusal.
  await app.button('ADD NEW ADDRESS').click();
  await expect(app.field('Address name')).toHaveValue('');
  await typeAddress(app, 'Studio');
  backend.refuseOnce(API_URL.UPDATE_ADDRESS, 'Not now');
  await app.button('ADD ADDRESS').click();
  await app.readBanner('Not now');
  await expect(app.field('Address name')).toHaveValue('Studio');
  await app.pressBackKey();
  expect(backend.bodiesSentTo(API_URL.UPDATE_ADDRESS)).toMatchObject([
    { address_id: 1, 'form-type': 'edit', address_house_no: '9', address_state: 'West Yorkshire' },
    {
      address_id: 0,
      'form-type': 'add',
      address_state: 'West Yorkshire',
      address_phone_no_country: '44',
      address_country_code: 'gb',
    },
  ]);

  await pick('Clinic', 'Delete');
  // One row is left, so the refused Studio was not stored, and the edited house number 9 has
  // reached the list.
  await expect(rows).toHaveText([/^HomeBilling.*9, Orchard Lane/]);
});

test('billing and shipping are saved together, with the value of their county', async ({ app, backend }) => {
  await app.start();
  const book = addressBookOf(app.account);
  // With no default shipping address, the shipping part starts as a new one, sent with id 0.
  book.shipping = 0;
  Object.assign(book.addresses[1], { state: 'West Yorkshire', address: 'Second floor', phone_no: '' });
  backend.refuseOnce(API_URL.STATE_LIST, 'No counties');
  await app.open('Addresses');
  await app.readBanner('No counties');
  // The form cannot be used without the counties, so a failed load leads away. Only one answer is
  // refused, and the second opening succeeds.
  await app.expectRoute('Home');

  await app.open('Addresses');
  // The stored address has no phone number, so the user's own is filled in.
  await expect(app.field('Phone No')).toHaveValue(app.account.user.usr_phone_no!);
  await app.button('UPDATE ADDRESSES').click();
  // The stored county name does not count as a choice. Picking it from the list supplies the value
  // that is sent, 'WYK'.
  await app.readBanner('Please select billing address state');
  await chooseCounty(app, 'West Yorkshire');
  await app.checkbox('Shipping Same as Billing').click();
  await typeAddress(app, 'Studio_2');
  await chooseCounty(app, 'Kent');
  await app.button('UPDATE ADDRESSES').click();
  await app.readBanner('Please enter valid shipping address name');
  // Both forms are on the page and shipping comes second. The underscore was refused; "&" and "."
  // pass, and the space at the end is trimmed before sending.
  await app.field('Address name').last().fill('Studio & Co. 2 ');
  await app.button('UPDATE ADDRESSES').click();
  await app.expectRoute('Home');
  expect(backend.bodiesSentTo(API_URL.UPDATE_ADDRESS)).toMatchObject([
    {
      billing_address: { id: 2, address: 'Second floor', state: 'WYK' },
      shipping_address: { id: 0, usr_adrs_name: 'Studio & Co. 2', address: '', state: 'Kent', zipcode: 'LS1 4AB' },
      'shipping-same-as-billing': 0,
    },
  ]);
});
