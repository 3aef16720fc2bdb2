/*
 * Guards the card reader application from form to request. It covers the order and limits of the
 * checks, the round trip of a stored application, and the removal of bank details from the store
 * at sign-out. The tests use the real store and helpers, with no mocks.
 */
import { runChecks } from '@/components/ui';
import { Actions, dispatch, store } from '@/store';
import { ActionTypes } from '@/store/ActionTypes';
import { applicationOf } from '@/store/merchant/application';
import { applicationChecks } from './applicationChecks';
import { applicationRequestOf, type ApplicationValues, newValuesOf, storedValuesOf } from './applicationValues';

test('the checks come in order, each until its field is mended', () => {
  // Each pair holds the message expected now and the change that clears it, so the next pair
  // proves that the change was enough. A single space passes as a business name and 'any text' as
  // an email. Phone numbers of 7 and 16 characters are refused, while 15 pass, and so do the 8 of
  // '1234 678', where the space counts.
  const steps: [string, Partial<ApplicationValues>][] = [
    ['Please select business type.', { business_name_type: 'company_name' }],
    ['Please enter business name.', { business_name: ' ' }],
    ['Please enter business location.', { business_house_no: '12' }],
    ['Please enter business location street.', { business_street: 'Harley Street' }],
    ['Please enter city.', { business_city: 'London' }],
    ['Please enter zipcode.', { business_postcode: 'W1G 9PG' }],
    ['Please enter first name.', { merchant_first_name: 'Amelia' }],
    ['Please enter last name.', { merchant_last_name: 'Hart' }],
    ['Please enter DOB.', { owner_dob: '05-01-1980' }],
    ['Please enter email.', { merchant_email: 'any text' }],
    ['Please enter mobile number.', { merchant_phone: '1234567' }],
    ['Please enter valid phone no.', { merchant_phone: '1234567890123456' }],
    ['Please enter valid phone no.', { merchant_phone: '123456789012345' }],
    ['Please enter house number.', { owner_house_no: '5', merchant_phone: '1234 678' }],
    ['Please enter street name.', { owner_street: 'Park Square' }],
    ['Please enter city.', { owner_city: 'Leeds' }],
    ['Please enter postcode.', { owner_postcode: 'LS1 2NE' }],
  ];
  const values = newValuesOf(null);
  for (const [message, mend] of steps) {
    expect(runChecks(applicationChecks, values).first).toBe(message);
    // The changes pile up in the same object, so every step starts with all earlier fields filled
    // in.
    Object.assign(values, mend);
  }
  expect(runChecks(applicationChecks, values).first).toBeUndefined();
});

test('a stored application goes back as it came, with no default in place of a missing key', () => {
  const directors = [{ name: 'A. Hart' }];
  // The record arrives with `cra_` before its names, and the request is expected without it. Null
  // and 9 must come back as they are, not as an empty text or a default.
  const stored = applicationOf({
    cra_id: 7,
    cra_owner_dob: '1980-01-05',
    cra_vat_no: null,
    cra_euro_commercial_debit_visa: 9,
    directors,
  });
  const request = applicationRequestOf(storedValuesOf(stored), stored, 3);
  expect(request).toMatchObject({
    elementId: 7,
    companyId: 3,
    owner_dob: '1980-01-05',
    vat_no: null,
    euro_commercial_debit_visa: 9,
    directors,
  });
  // These keys were not in the stored record. Sending blanks for them could overwrite what the
  // server holds, so they have to be absent and not merely empty.
  for (const key of ['entity_type', 'business_address', 'owner_latitude', 'bank_name'])
    expect(request).not.toHaveProperty(key);
});

test('bank details leave the store at sign-out', () => {
  dispatch(Actions.getCardReaderApplicationSuccess({ cra_id: 7, cra_institute_account_number: '31926819' }));
  // Proves that the number was in the store at all; without this the last expectation could pass
  // for the wrong reason.
  expect(JSON.stringify(store.getState())).toContain('31926819');
  dispatch({ type: ActionTypes.LOG_OUT_SUCCESS });
  expect(JSON.stringify(store.getState())).not.toContain('31926819');
});
