import { BankFields, ContractFields, OnlineFields } from '@/components/finance/applicationFields';
import { BUSINESS_STATUSES } from '@/components/finance/businessStatuses';
import { DocumentField, EmailInput, type Form, FormInput, PickOne } from '@/components/ui';
import { pickListOf } from '@/store';
import type { LoanValues } from './loanValues';

export const LoanFields = ({ form }: { form: Form<LoanValues> }) => (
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
    <BankFields form={form} />
    <FormInput form={form} name="directors_name" label="Directors Full name" next="business_address" />
    <FormInput form={form} name="business_address" label="Business Address" next="website" />
    <OnlineFields form={form} />
    <PickOne
      form={form}
      name="statusId"
      list={pickListOf(BUSINESS_STATUSES)}
      title="Business status"
      label="Select Business Status"
    />
    <DocumentField form={form} name="certificate" label="Training Certificate" />
    <DocumentField form={form} name="insurance" label="Insurance document" />
    <DocumentField form={form} name="identity" label="Proof of ID" />
    <ContractFields form={form} />
  </>
);
