import type { ComponentProps } from 'react';
import { correcting } from '@/components/address/correction';
import { CLIENT_ADDRESS } from '@/components/clients/clientValues';
import { ExistingClient } from '@/components/clients/ExistingClient';
import { DateField, EmailInput, type Form, FormInput, InputText, partOf, PhoneInput, useField } from '@/components/ui';
import { size } from '@/constants';
import { asKnown, CLIENT_LABELS, type ClientField, maskedEmail, type RequestClient } from './client';

type Props<Values extends RequestClient> = ComponentProps<typeof ExistingClient<Values>> & {
  /** The fields show in the order of their labels. */
  labels?: Record<ClientField, string>;
  /** The address belongs to someone else's client: it shows in part, and cannot be changed. */
  masksEmail?: boolean;
};

/** "Existing Client" and the client's fields, for a column that sets the gaps. */
export function ClientFields<Values extends RequestClient>({
  labels = CLIENT_LABELS,
  masksEmail: isOthers,
  onPicked,
  onToggled,
  ...existing
}: Props<Values>) {
  const form: Form<RequestClient> = partOf(existing.form);
  const [knownClient] = useField(form, 'knownClient');
  const masksEmail = isOthers && !!knownClient;
  const names = Object.keys(labels) as ClientField[];

  const correct = correcting(form, CLIENT_ADDRESS);

  function fieldOf(name: ClientField, index: number) {
    const field = { form, name, label: labels[name] };
    const next = names.slice(index + 1).find((it) => it !== 'clientDob' && !(masksEmail && it === 'clientEmail'));
    switch (name) {
      case 'clientEmail':
        return masksEmail ? <MaskedEmail key={name} {...field} /> : <EmailInput key={name} {...field} next={next} />;
      case 'clientMobile':
        return <PhoneInput key={name} {...field} countryName="clientCountry" />;
      case 'clientDob':
        return <DateField key={name} {...field} title="Select Date of Birth" onlyOldDates />;
      case 'clientPostcode':
        return <FormInput key={name} {...field} next={next} autoCapitalize="characters" onEdited={correct} />;
      case 'clientHouseNo':
      case 'clientStreet':
      case 'clientCity':
        return <FormInput key={name} {...field} next={next} onEdited={correct} />;
      default:
        return <FormInput key={name} {...field} next={next} />;
    }
  }

  return (
    <>
      <ExistingClient
        {...existing}
        onPicked={(client) => {
          form.set(asKnown(form.read()));
          onPicked?.(client);
        }}
        onToggled={(isExisting) => {
          form.set({ knownClient: undefined });
          onToggled?.(isExisting);
        }}
      />
      {names.map(fieldOf)}
    </>
  );
}

function MaskedEmail({ form, label }: { form: Form<RequestClient>; label: string }) {
  const [email] = useField(form, 'clientEmail');
  return <InputText disabled label={label} value={maskedEmail(email)} fontSize={size(14, 24)} />;
}

export const NotesField = <Values extends { notes: string }>({ form }: { form: Form<Values> }) => (
  <FormInput
    multiline
    form={partOf<{ notes: string }, Values>(form)}
    name="notes"
    caption="Notes + special requirements"
    placeholder="example BMI for weightloss"
    returnKeyType="next"
  />
);
