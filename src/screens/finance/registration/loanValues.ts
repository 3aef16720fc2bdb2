import { BUSINESS_STATUSES } from '@/components/finance/businessStatuses';
import type { MergeRules, Signature, SlotContent } from '@/components/ui';
import type { Id } from '@/constants';
import type { UserRecord } from '@/store/accounts/types';
import { LOAN_TEXT_KEYS, type LoanSettingsSubmission, type LoanText } from '@/store/finance/types';

export type LoanValues = Record<LoanText, string> & {
  statusId: Id | null;
  certificate: SlotContent;
  insurance: SlotContent;
  identity: SlotContent;
  signature: Signature;
};

const TEXTS = Object.keys(LOAN_TEXT_KEYS) as LoanText[];

const textsOf = (textOf: (name: LoanText) => string) =>
  Object.fromEntries(TEXTS.map((name) => [name, textOf(name)])) as Record<LoanText, string>;

export const EMPTY_LOAN: LoanValues = {
  ...textsOf(() => ''),
  statusId: null,
  certificate: {},
  insurance: {},
  identity: {},
  signature: {},
};

const slotOf = (url?: string | null): SlotContent => (url ? { url } : {});

/** The user's stored registration. Without one not even the e-mail is filled in. */
export function loanValuesOf(user: UserRecord): LoanValues {
  const stored = user.usr_additional_data?.ridi8ru_loan_settings;
  if (!stored) return EMPTY_LOAN;
  const own: Partial<Record<LoanText, string | null>> = { email: user.usr_email, phone_no: user.usr_phone_no };
  return {
    ...textsOf((name) => String(stored[name] ?? '') || String(own[name] ?? '')),
    statusId: BUSINESS_STATUSES.find((it) => it.title === stored.business_status)?.id ?? null,
    certificate: slotOf(stored.certificate_doc_url),
    insurance: slotOf(stored.insurance_doc_url),
    identity: slotOf(stored.identity_doc_url),
    signature: { stored: typeof stored.signature_url === 'string' ? stored.signature_url : null },
  };
}

/** No bank account and no address is ever made of two. */
export const LOAN_RULES: MergeRules<LoanValues> = {
  together: [
    ['bank_name', 'bank_account_number', 'bank_sort_code'],
    ['house_no', 'street_name', 'city', 'zipcode'],
  ],
  uploads: ['certificate', 'insurance', 'identity', 'signature'],
};

export const submissionOf = (values: LoanValues) =>
  ({
    ...Object.fromEntries(TEXTS.map((name) => [LOAN_TEXT_KEYS[name], values[name]])),
    business_status: BUSINESS_STATUSES.find((it) => it.id === values.statusId)?.title ?? '',
    certificate: values.certificate.picked,
    insurance_document: values.insurance.picked,
    identity_document: values.identity.picked,
    ridi8ru_esign: values.signature.drawn,
    'provider-type': 'ridi8ru',
    'request-from': 'app',
  }) as LoanSettingsSubmission;
