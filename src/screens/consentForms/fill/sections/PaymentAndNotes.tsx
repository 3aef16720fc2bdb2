/*
 * Shows the payment method and the notes of a consent form, each only while the customisation has
 * its field on. The payment choices are built once, when the module loads.
 */
import { FormInput, PickOne } from '@/components/ui';
import { Constants } from '@/constants';
import { pickListOf } from '@/store/usePickList';
import type { Consent } from '../useConsentForm';

const METHODS = pickListOf(Constants.PAYMENT_METHODS);

export const PaymentAndNotes = ({ of: { form, fieldsData } }: { of: Consent }) => (
  <>
    {!!fieldsData.payment_type && (
      <PickOne form={form} name="paymentType" list={METHODS} label="Select Payment Method" />
    )}
    {!!fieldsData.notes && <FormInput multiline form={form} name="notes" label="Enter your notes" />}
  </>
);
