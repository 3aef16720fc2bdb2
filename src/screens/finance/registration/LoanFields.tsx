import { BUSINESS_STATUSES } from '@/components/finance/businessStatuses';
import {
  BankSortCode,
  DocumentSlot,
  EmailInput,
  type Form,
  FormField,
  FormInput,
  PickOne,
  useField,
} from '@/components/ui';
import { pickListOf } from '@/store';
import type { LoanValues } from './loanValues';

type Props = { form: Form<LoanValues> };

export const LoanFields = ({ form }: Props) => (
  <>
    <FormInput form={form} name="legal_business_name" label="Limited Company/Sole trader name" next="email" />
    <EmailInput form={form} name="email" label="Email" next="phone_no" />
    <FormInput form={form} name="phone_no" label="Phone No" keyboardType="phone-pad" next="business_owner_name" />
    <FormInput form={form} name="business_owner_name" label="Business Owner Name" next="business_name" />
    <FormInput form={form} name="business_name" label="Business Trading Name" next="house_no" />
    <FormInput form={form} name="house_no" label="House / Building Number" next="street_name" />
    <FormInput form={form} name="street_name" label="Street Name" next="city" />
    <FormInput form={form} name="city" label="City" next="zipcode" />
    <FormInput form={form} name="zipcode" label="Postcode" next="bank_name" />
    <FormInput form={form} name="bank_name" label="Business Bank Name" next="bank_account_number" />
    <FormInput
      form={form}
      name="bank_account_number"
      label="Business Account Number"
      keyboardType="number-pad"
      maxLength={8}
    />
    <SortCode form={form} />
    <FormInput form={form} name="directors_name" label="Directors Full name" next="business_address" />
    <FormInput form={form} name="business_address" label="Business Address" next="website" />
    <EmailInput form={form} name="website" label="Website" next="facebook_url" />
    <EmailInput form={form} name="facebook_url" label="Facebook Page" next="instagram_url" />
    <EmailInput form={form} name="instagram_url" label="Instagram User Name" next="twitter_url" />
    <EmailInput form={form} name="twitter_url" label="Twitter Page" />
    <PickOne
      form={form}
      name="statusId"
      list={pickListOf(BUSINESS_STATUSES)}
      title="Business status"
      label="Select Business Status"
    />
    <Document form={form} name="certificate" label="Training Certificate" />
    <Document form={form} name="insurance" label="Insurance document" />
    <Document form={form} name="identity" label="Proof of ID" />
  </>
);

function SortCode({ form }: Props) {
  const [code, setCode] = useField(form, 'bank_sort_code');
  return (
    <FormField form={form} name="bank_sort_code">
      <BankSortCode value={code} onValueChange={setCode} />
    </FormField>
  );
}

function Document({ form, name, label }: Props & { name: 'certificate' | 'insurance' | 'identity'; label: string }) {
  const [content, setContent] = useField(form, name);
  return (
    <FormField form={form} name={name}>
      <DocumentSlot label={label} value={content} onChange={setContent} />
    </FormField>
  );
}
