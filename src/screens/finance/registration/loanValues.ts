import { BUSINESS_STATUSES } from '@/components/finance/businessStatuses';
import { isSlotFilled, type Signature, type SlotContent } from '@/components/ui';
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

const slotWith = (slot: SlotContent, url?: string | null) => (isSlotFilled(slot) || !url ? slot : { url });

/** The form with the user's stored registration, wherever nothing has been entered meanwhile. */
export function withStored(values: LoanValues, user: UserRecord): LoanValues {
  const stored = user.usr_additional_data?.ridi8ru_loan_settings;
  if (!stored) return values;
  const own: Partial<Record<LoanText, string | null>> = { email: user.usr_email, phone_no: user.usr_phone_no };
  return {
    ...textsOf((name) => values[name] || String(stored[name] ?? '') || String(own[name] ?? '')),
    statusId: values.statusId ?? BUSINESS_STATUSES.find((it) => it.title === stored.business_status)?.id ?? null,
    certificate: slotWith(values.certificate, stored.certificate_doc_url),
    insurance: slotWith(values.insurance, stored.insurance_doc_url),
    identity: slotWith(values.identity, stored.identity_doc_url),
    signature: { ...values.signature, stored: typeof stored.signature_url === 'string' ? stored.signature_url : null },
  };
}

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
