// The date and the client, as the one-page forms ask for them.
import { ExistingClient } from '@/components/clients/ExistingClient';
import { DateField, EmailInput, FormInput, Heading, PhoneInput } from '@/components/ui';
import { useUser } from '@/store';
import { isPartner } from '@/store/accounts/user';
import type { Consent } from '../useConsentForm';

export const TreatmentDate = ({ of: { form, fieldsData, kind } }: { of: Consent }) =>
  !!fieldsData.treatment_date && (
    <DateField
      form={form}
      name="date"
      label="Enter Treatment Date"
      title="Select Treatment Date"
      showToday
      onlyFutureDates={kind === 'full'}
    />
  );

export function ClientFields({ of: { form, fieldsData, kind } }: { of: Consent }) {
  const user = useUser();
  const isNew = kind === 'full';
  return (
    <>
      <ExistingClient form={form} disabled={isPartner(user)} />
      <Heading>New Client Information</Heading>
      <FormInput form={form} name="clientName" label="Name" autoCapitalize="words" />
      {!!fieldsData.dob && (
        <DateField form={form} name="clientDob" label="D.O.B" title="Select Date of Birth" onlyOldDates={isNew} />
      )}
      {!!fieldsData.address && <FormInput multiline form={form} name="clientAddress" label="Address" />}
      {!!fieldsData.house_no && <FormInput form={form} name="clientHouseNo" label="House name or number" />}
      {!!fieldsData.street_name && <FormInput form={form} name="clientStreet" label="Street Name" />}
      {!!fieldsData.city && <FormInput form={form} name="clientCity" label="City" />}
      {!!fieldsData.postcode && (
        <FormInput form={form} name="clientPostcode" label={isNew ? 'Full Postcode' : 'Postcode'} />
      )}
      <EmailInput form={form} name="clientEmail" label="Email" />
      {!!fieldsData.phone_no && (
        <PhoneInput form={form} name="clientMobile" countryName="clientCountry" label="Mobile" />
      )}
    </>
  );
}
