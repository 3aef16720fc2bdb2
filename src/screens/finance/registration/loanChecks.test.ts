import { runChecks } from '@/components/ui';
import type { UserRecord } from '@/store/accounts/types';
import type { LoanSettings } from '@/store/finance/types';
import { loanChecks } from './loanChecks';
import { EMPTY_LOAN, loanValuesOf } from './loanValues';

const STORED: LoanSettings = {
  legal_business_name: 'Shaw Ltd',
  business_owner_name: 'Ella Shaw',
  business_name: 'Shaw Skin',
  house_no: 4,
  street_name: 'Mill Lane',
  city: 'York',
  zipcode: 'YO1 7HH',
  bank_name: 'Northern',
  bank_account_number: 12345678,
  bank_sort_code: '012345',
  directors_name: 'Ella Shaw',
  business_address: '4 Mill Lane, York',
  website: null,
  business_status: 'Partnership',
  certificate_doc_url: 'https://example.com/1',
  insurance_doc_url: 'https://example.com/2',
  identity_doc_url: 'https://example.com/3',
  signature_url: 'https://example.com/4',
};

const userWith = (ridi8ru_loan_settings: LoanSettings | null) =>
  ({
    usr_email: 'ella@example.com',
    usr_phone_no: '7700900123',
    usr_additional_data: { ridi8ru_loan_settings },
  }) as UserRecord;

test.each<[LoanSettings, string | undefined]>([
  [{}, undefined],
  [{ legal_business_name: '3D Skin & Co. Ltd', instagram_url: '@ella.shaw1' }, undefined],
  [{ legal_business_name: 'No_1', email: 'x' }, 'Please enter valid legal business name!'],
  [{ phone_no: '07700 90012x' }, 'Please enter valid phone!'],
  [{ bank_sort_code: '' }, 'Please enter business sort code'],
  [{ bank_sort_code: '12-34' }, 'Please enter valid sort code!'],
  [{ bank_sort_code: '12345', directors_name: '' }, 'Sort code has to be 6 digits number.'],
  [{ directors_name: 'Ella 2' }, 'Please enter valid director name.'],
  [{ website: 'shaw' }, 'Please enter valid website'],
  [{ facebook_url: 'facebook.com/shaw', instagram_url: 'ella shaw' }, 'Please enter valid instagram username'],
  [{ business_status: 'Charity' }, 'Please select business status'],
  [{ insurance_doc_url: '' }, 'Please select insurance document'],
  [{ signature_url: true }, 'Signature is required!'],
])('a registration stored with %j gives %s', (change, message) => {
  const values = loanValuesOf(userWith({ ...STORED, ...change }));
  expect(runChecks(loanChecks, values).first).toBe(message);
});

test('without a stored registration not even the e-mail is filled in', () => {
  expect(loanValuesOf(userWith(null))).toEqual(EMPTY_LOAN);
});
