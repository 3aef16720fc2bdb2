import { useCorrecting } from '@/components/address/correction';
import { CLIENT_ADDRESS } from '@/components/clients/clientValues';
import { ExistingClient, SearchClient } from '@/components/clients/ExistingClient';
import {
  DateField,
  EmailInput,
  type Form,
  FormInput,
  groupOf,
  InputText,
  partOf,
  PhoneInput,
  useField,
} from '@/components/ui';
import { size } from '@/constants';
import type { ClientRecord } from '@/store/clients/types';
import { CLIENT_LABELS, type ClientField, clientOfRecord, maskedEmail, type RequestClient } from './client';
import type { Patients } from './patient';
import { turnTo } from './turnTo';

type Props = {
  form: Form<Patients>;
  /** The fields show in the order of their labels. */
  labels?: Record<ClientField, string>;
  /** Whether the client can be searched for: when "Existing Client" is ticked, unless the form decides it. */
  search?: 'whenTicked' | 'always' | 'never';
  /** The address belongs to someone else's client: it shows in part, and cannot be changed. */
  masksEmail?: boolean;
};

/** "Existing Client" and the client's fields, for a column that sets the gaps. */
export function ClientFields({ form: whole, labels = CLIENT_LABELS, search = 'whenTicked', masksEmail }: Props) {
  const form: Form<RequestClient> = partOf(groupOf(whole, 'patient'));
  const names = Object.keys(labels) as ClientField[];

  const correct = useCorrecting(form, CLIENT_ADDRESS);
  const existing = {
    form,
    beforeTurn: (_: () => void, client?: ClientRecord) => turnTo(whole, client && clientOfRecord(client)),
  };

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
      {search === 'whenTicked' && <ExistingClient {...existing} />}
      {search === 'always' && <SearchClient {...existing} />}
      {names.map(fieldOf)}
    </>
  );
}

function MaskedEmail({ form, label }: { form: Form<RequestClient>; label: string }) {
  const [email] = useField(form, 'clientEmail');
  return <InputText disabled label={label} value={maskedEmail(email)} fontSize={size(14, 24)} />;
}

export const NotesField = ({ form }: { form: Form<Patients> }) => (
  <FormInput
    multiline
    form={groupOf(form, 'patient')}
    name="notes"
    caption="Notes + special requirements"
    placeholder="example BMI for weightloss"
    returnKeyType="next"
  />
);
