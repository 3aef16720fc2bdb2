// The one-page application: its modes, its pay-later part, and its body.
import { BUSINESS_STATUSES } from '@/components/finance/businessStatuses';
import { onlineChecks } from '@/components/finance/onlineChecks';
import { type Check, filled, type Signature } from '@/components/ui';
import { type Id, isOn, sameId, USER_TYPE } from '@/constants';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import type { OnePageApplication } from '@/store/prescribing/types';
import { entered } from '../profile/checks';
import { codeToSend, credentialPartsOf, type Values } from '../profile/values';
import { applicantPartsOf, prescribingPartsOf } from './applicationValues';

/** Nobody applies again for what they have, or have applied for. */
export const modeOf = (user: UserRecord | null) => ({
  onlyFinanceForm: hasRole(user, USER_TYPE.PRESCRIBER, USER_TYPE.NON_PRESCRIBER, USER_TYPE.NON_REGISTERED_PRESCRIBER),
  isFinanceDisable: isOn(user?.usr_ridi8ru_status),
});

/**
 * The blank pay-later part, to start a form from. It is also fit to be sent as it stands: a
 * signature without `drawn` goes out as '', and so does a business status that matches no entry of
 * BUSINESS_STATUSES. The two casts widen the types, since Finance is derived from this object and
 * would otherwise allow nothing but null and an empty object there.
 */
export const NO_FINANCE = {
  legalName: '',
  ownerName: '',
  bank_name: '',
  bank_account_number: '',
  bank_sort_code: '',
  directorName: '',
  businessAddress: '',
  website: '',
  facebook_url: '',
  instagram_url: '',
  twitter_url: '',
  businessStatus: null as Id | null,
  signature: {} as Signature,
};

/**
 * A field added to NO_FINANCE joins this type by itself, but it reaches the server only once
 * financePartsOf names it as well.
 */
export type Finance = typeof NO_FINANCE;

/**
 * Each check's `when` tells that the answer is wrong, not that it is right. `entered` returns a
 * list, hence the spreads, and a field may appear in more than one check, as bank_sort_code does.
 * These checks cover the pay-later part alone; the rest of the application has its values in
 * another form. The signature counts as given once it has a `drawn` value, the same one that
 * financePartsOf sends as ridi8ru_esign.
 */
export const financeChecks: Check<Finance>[] = [
  ...entered<Finance>('legalName', 'legal business name', 'validNameNumber'),
  ...entered<Finance>('ownerName', 'business owner name', 'validName'),
  ...entered<Finance>('bank_name', 'business bank name', 'validBasicText'),
  ...entered<Finance>('bank_account_number', 'business account number', 'validDigits'),
  ...entered<Finance>('bank_sort_code', 'business sort code', 'validDigits'),
  {
    field: 'bank_sort_code',
    // Counts characters and leaves their kind to the 'validDigits' check above. So '12345' fails
    // with a length of 5, and '12-34-56' fails with 8, while '123456' passes.
    when: (it) => it.bank_sort_code.length !== 6,
    message: 'Sort code has to be 6 digits number.',
  },
  ...entered<Finance>('directorName', 'director name', 'validName'),
  ...entered<Finance>('businessAddress', 'business address', 'validBasicText'),
  ...onlineChecks,
  filled('businessStatus', 'Please select business status.'),
  { field: 'signature', when: ({ signature }) => !signature.drawn, message: 'Please enter your contract signature.' },
];

/** The server expects the questions that the page does not ask as well. */
const financePartsOf = (finance: Finance) => ({
  ridi8ru_legal_business_name: finance.legalName,
  ridi8ru_business_owner_name: finance.ownerName,
  ridi8ru_bank_name: finance.bank_name,
  ridi8ru_bank_account_number: finance.bank_account_number,
  ridi8ru_bank_sort_code: finance.bank_sort_code,
  clinic_name: '',
  directors_name: finance.directorName,
  business_address: finance.businessAddress,
  website: finance.website,
  facebook_url: finance.facebook_url,
  instagram_url: finance.instagram_url,
  twitter_url: finance.twitter_url,
  business_type: '',
  business_status: BUSINESS_STATUSES.find(({ id }) => sameId(id, finance.businessStatus))?.title ?? '',
  registered_company_number: '',
  six_months_trading: 0,
  medical_professional: 0,
  pin: '',
  work_along_side_prescriber: 0,
  prescriber_name: '',
  credit_brokering: 0,
  appointed_representative_elsewhere: 0,
  ridi8ru_esign: finance.signature.drawn ?? '',
});

/** Every part goes in every mode; those that the page hides go as they started. */
export const onePageBodyOf = (values: Values, finance: Finance, appliesForFinance: boolean): OnePageApplication => ({
  ...applicantPartsOf(values),
  existing_documents: values.documents.map(({ fileName }) => fileName),
  'total-documents-count': 0,
  registration_no: values.registrationNo,
  vat_no: values.vatNo,
  require_items: 1,
  ...prescribingPartsOf(values),
  selected_pharmacies: values.pharmacyIds,
  verification_code: codeToSend(values),
  'process-loan-settings': appliesForFinance,
  ...financePartsOf(finance),
  pin_expire_date: values.pinExpiry,
  ...credentialPartsOf(values),
  insurance_document: values.insuranceDocument.picked ?? null,
  identity_document: values.idDocument.picked ?? null,
  training_certificate: values.trainingCerti.picked ?? null,
});
