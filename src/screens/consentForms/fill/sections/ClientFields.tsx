// The date and the client, as the one-page forms ask for them.
import { useCorrecting } from '@/components/address/correction';
import { CLIENT_ADDRESS } from '@/components/clients/clientValues';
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

/** The parts of the address, each by the key with which a practitioner leaves it out of the form. */
const PARTS = {
  house_no: 'clientHouseNo',
  street_name: 'clientStreet',
  city: 'clientCity',
  postcode: 'clientPostcode',
} as const;

export function ClientFields({ of: { form, fieldsData, kind, beforeTurn } }: { of: Consent }) {
  const user = useUser();
  const isNew = kind === 'full';
  const correctPart = useCorrecting(form, {
    ...CLIENT_ADDRESS,
    whole: fieldsData.address ? undefined : 'clientAddress',
  });
  const hiddenParts = Object.entries(PARTS).flatMap(([key, name]) => (fieldsData[key] ? [] : [name]));
  const correctWhole = useCorrecting(form, { ofPlace: [...CLIENT_ADDRESS.ofPlace, ...hiddenParts] });
  return (
    <>
      <ExistingClient form={form} disabled={isPartner(user)} beforeTurn={beforeTurn} />
      <Heading>New Client Information</Heading>
      <FormInput form={form} name="clientName" label="Name" autoCapitalize="words" />
      {!!fieldsData.dob && (
        <DateField form={form} name="clientDob" label="D.O.B" title="Select Date of Birth" onlyOldDates={isNew} />
      )}
      {!!fieldsData.address && (
        <FormInput multiline form={form} name="clientAddress" label="Address" onEdited={correctWhole} />
      )}
      {!!fieldsData.house_no && (
        <FormInput form={form} name="clientHouseNo" label="House name or number" onEdited={correctPart} />
      )}
      {!!fieldsData.street_name && (
        <FormInput form={form} name="clientStreet" label="Street Name" onEdited={correctPart} />
      )}
      {!!fieldsData.city && <FormInput form={form} name="clientCity" label="City" onEdited={correctPart} />}
      {!!fieldsData.postcode && (
        <FormInput
          form={form}
          name="clientPostcode"
          label={isNew ? 'Full Postcode' : 'Postcode'}
          onEdited={correctPart}
        />
      )}
      <EmailInput form={form} name="clientEmail" label="Email" />
      {!!fieldsData.phone_no && (
        <PhoneInput form={form} name="clientMobile" countryName="clientCountry" label="Mobile" />
      )}
    </>
  );
}
