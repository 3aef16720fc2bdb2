// What shows a prescriber that the client consents: forms that are filled already, or forms sent to be filled.
import type { Signature } from '@/components/ui';
import type { Id } from '@/constants';

export const MEDICAL_FORM = 'add_medical_form';

export type Evidence = {
  /** One of the client's filled forms. */
  consentFormId: Id | null;
  linksMedicalForm: boolean;
  forwardedIds: Id[];
  signature: Signature;
};

export const NO_EVIDENCE: Evidence = {
  forwardedIds: [],
  signature: {},
  consentFormId: null,
  linksMedicalForm: false,
};

export const SIGNATURE_MISSING = 'Please add your signature.';

export const forwardsUnsigned = ({ forwardedIds, signature }: Evidence) => forwardedIds.length > 0 && !signature.drawn;
