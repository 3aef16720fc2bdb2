// The one-page application: its modes, its pay-later part, and its body.
import { BUSINESS_STATUSES } from '@/components/finance/businessStatuses';
import type { Check, Signature } from '@/components/ui';
import { type Id, isValidUrl, sameId, USER_TYPE } from '@/constants';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import type { OnePageApplication } from '@/store/prescribing/types';
import { entered, filled, matching } from '../profile/checks';
import { credentialPartsOf, type Values } from '../profile/values';
import { applicantPartsOf, prescribingPartsOf } from './applicationValues';

/** Nobody applies again for what they have, or have applied for. */
export const modeOf = (user: UserRecord | null) => ({
  onlyFinanceForm: hasRole(user, USER_TYPE.PRESCRIBER, USER_TYPE.NON_PRESCRIBER, USER_TYPE.NON_REGISTERED_PRESCRIBER),
  isFinanceDisable: !!Number(user?.usr_ridi8ru_status),
});

export const NO_FINANCE = {
  legalName: '',
  ownerName: '',
  bankName: '',
  accountNumber: '',
  sortCode: '',
  directorName: '',
  businessAddress: '',
  website: '',
  facebook: '',
  instagram: '',
  twitter: '',
  businessStatus: null as Id | null,
  signature: {} as Signature,
};

export type Finance = typeof NO_FINANCE;

const webAddress = (field: 'website' | 'facebook' | 'twitter', message: string): Check<Finance> => ({
  field,
  when: (values) => !!values[field] && !isValidUrl(values[field]),
  message,
});

export const financeChecks: Check<Finance>[] = [
  ...entered<Finance>('legalName', 'legal business name', 'validName'),
  ...entered<Finance>('ownerName', 'business owner name', 'validName'),
  ...entered<Finance>('bankName', 'business bank name', 'validBasicText'),
  ...entered<Finance>('accountNumber', 'business account number', 'validDigits'),
  ...entered<Finance>('sortCode', 'business sort code', 'validDigits'),
  { field: 'sortCode', when: ({ sortCode }) => sortCode.length !== 6, message: 'Sort code has to be 6 digits number.' },
  ...entered<Finance>('directorName', 'director name', 'validName'),
  ...entered<Finance>('businessAddress', 'business address', 'validBasicText'),
  webAddress('website', 'Please enter valid website'),
  webAddress('facebook', 'Please enter valid facebook page'),
  matching<Finance>('instagram', 'validUsername', 'Please enter valid instagram username'),
  webAddress('twitter', 'Please enter valid twitter page'),
  filled<Finance>('businessStatus', 'Please select business status.'),
  { field: 'signature', when: ({ signature }) => !signature.drawn, message: 'Please enter your contract signature.' },
];

/** The server expects the questions that the page does not ask as well. */
const financePartsOf = (finance: Finance) => ({
  ridi8ru_legal_business_name: finance.legalName,
  ridi8ru_business_owner_name: finance.ownerName,
  ridi8ru_bank_name: finance.bankName,
  ridi8ru_bank_account_number: finance.accountNumber,
  ridi8ru_bank_sort_code: finance.sortCode,
  clinic_name: '',
  directors_name: finance.directorName,
  business_address: finance.businessAddress,
  website: finance.website,
  facebook_url: finance.facebook,
  instagram_url: finance.instagram,
  twitter_url: finance.twitter,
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
  verification_code: values.newCode,
  'process-loan-settings': appliesForFinance,
  ...financePartsOf(finance),
  pin_expire_date: values.pinExpiry,
  ...credentialPartsOf(values),
  insurance_document: values.insuranceDocument.picked ?? null,
  identity_document: values.idDocument.picked ?? null,
  training_certificate: values.trainingCerti.picked ?? null,
});
