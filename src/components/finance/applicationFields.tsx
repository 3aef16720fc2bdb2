// What the two forms that apply for pay-later finance have in common.
import {
  BankSortCode,
  EmailInput,
  type Form,
  FormButton,
  FormField,
  FormInput,
  partOf,
  type Signature,
  SignatureField,
  useField,
} from '@/components/ui';
import { SitePage } from '@/constants/config';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { Online } from './onlineChecks';

type Bank = Record<'bank_name' | 'bank_account_number' | 'bank_sort_code', string>;

export function BankFields<Values extends Bank>(props: { form: Form<Values> }) {
  const form: Form<Bank> = partOf(props.form);
  const [sortCode, setSortCode] = useField(form, 'bank_sort_code');
  return (
    <>
      <FormInput form={form} name="bank_name" label="Business Bank Name" next="bank_account_number" />
      <FormInput
        form={form}
        name="bank_account_number"
        label="Business Account Number"
        keyboardType="number-pad"
        maxLength={8}
      />
      <FormField form={form} name="bank_sort_code">
        <BankSortCode value={sortCode} onValueChange={setSortCode} />
      </FormField>
    </>
  );
}

export function OnlineFields<Values extends Online>(props: { form: Form<Values> }) {
  const form: Form<Online> = partOf(props.form);
  return (
    <>
      <EmailInput form={form} name="website" label="Website" next="facebook_url" />
      <EmailInput form={form} name="facebook_url" label="Facebook Page" next="instagram_url" />
      <EmailInput form={form} name="instagram_url" label="Instagram User Name" next="twitter_url" />
      <EmailInput form={form} name="twitter_url" label="Twitter Page" />
    </>
  );
}

type Contract = { signature: Signature };

export function ContractFields<Values extends Contract>(props: { form: Form<Values> }) {
  const form: Form<Contract> = partOf(props.form);
  return (
    <>
      <FormButton outlined click={() => openRoute(Routes.PDF_VIEWER, { pdf: SitePage.PAY_LATER_TERMS })}>
        View Terms and Conditions
      </FormButton>
      <SignatureField
        form={form}
        name="signature"
        label="Please sign terms and conditions below"
        title="Contract Signature"
      />
    </>
  );
}
