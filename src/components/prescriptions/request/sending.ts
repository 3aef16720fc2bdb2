// What the request screen and the product page's sheet do alike when they send.
import type { Check } from '@/components/ui';
import { askYesOrNo, showAlert } from '@/services/alerts';
import type { Patient } from '../patient';
import type { PrescriptionLineItem } from '../products';

export const lineChecks = <Values>(
  field: Check<Values>['field'],
  linesOf: (values: Values) => PrescriptionLineItem[],
): Check<Values>[] => [
  { field, when: (it) => !linesOf(it).length, message: 'Please select at least 1 product for prescription!' },
  { field, when: (it) => linesOf(it).some((line) => line.quantity < 1), message: 'Quantity can not be less than 1!' },
];

export const productDataOf = (lines: PrescriptionLineItem[]) =>
  lines.map(({ product, quantity }) => ({ id: product.id, quantity }));

export const evidencePartsOf = (values: Patient) =>
  ({
    is_consent_form_enabled: 1,
    is_medical_form_enabled: values.linksMedicalForm ? 1 : 0,
    consent_form_id: values.consentFormId ?? 0,
    prescription_notes: values.notes,
    // The day of the treatment, for which neither form asks.
    date: '',
    form_types: values.forwardedIds,
    user_signature_file: values.signature.drawn ?? '',
  }) as const;

export const askToSend = (send: () => void) =>
  askYesOrNo('Warning', 'Are you sure you want to send prescription request with the selected details?', send);

const THANKS = [
  'Thank you for creating your prescription order, your prescription has now been submitted to your prescriber to check and approve. Your prescriber may contact you for any details needed. Once approved, you will be able to pay the prescription fee and then purchase the pharmacy items via the checkout in shop.',
  'Please note that the prescriber may edit the prescription to their or the pharmacy guidelines. You will be notified by the email once approved.',
].join('\n\n');

export const thankThen = (onPress: () => void) => showAlert('Info', THANKS, [{ text: 'Ok', onPress }]);
