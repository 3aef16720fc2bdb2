import type { ComponentProps } from 'react';
import { ExistingClient } from '@/components/clients/ExistingClient';
import { DateField, EmailInput, type Form, FormInput, Label, PhoneInput } from '@/components/ui';
import { Color, Fonts, size } from '@/constants';
import type { RequestClient } from './client';

/** "Existing Client" and the client's fields, for a column that sets the gaps. */
export function ClientFields<Values extends RequestClient>(props: ComponentProps<typeof ExistingClient<Values>>) {
  const form = props.form as unknown as Form<RequestClient>;
  return (
    <>
      <ExistingClient {...props} />
      <FormInput form={form} name="clientFirstName" label="Client First Name" next="clientSurname" />
      <FormInput form={form} name="clientSurname" label="Client Surname" next="clientEmail" />
      <EmailInput form={form} name="clientEmail" label="Client Email" next="clientMobile" />
      <PhoneInput form={form} name="clientMobile" countryName="clientCountry" label="Client Mobile" />
      <DateField form={form} name="clientDob" label="Client D.O.B" title="Select Date of Birth" onlyOldDates />
      <FormInput form={form} name="clientHouseNo" label="Client House name or number" next="clientStreet" />
      <FormInput form={form} name="clientStreet" label="Client Street Name" next="clientCity" />
      <FormInput form={form} name="clientCity" label="Client City" next="clientPostcode" />
      <FormInput form={form} name="clientPostcode" label="Client Full Postcode" autoCapitalize="characters" />
    </>
  );
}

export function NotesField<Values extends { notes: string }>({ form }: { form: Form<Values> }) {
  return (
    <>
      <Label color={Color.DARK_GREY} fontFamily={Fonts.SemiBold} fontSize={size(14, 24)} mt={size(6, 10)}>
        Notes + special requirements
      </Label>
      <FormInput
        multiline
        form={form as unknown as Form<{ notes: string }>}
        name="notes"
        label="example BMI for weightloss"
        returnKeyType="next"
      />
    </>
  );
}
