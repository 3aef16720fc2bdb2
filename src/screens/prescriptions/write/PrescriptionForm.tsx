import { useRef } from 'react';
import { View } from 'react-native';
import { ClientFields, NotesField } from '@/components/prescriptions';
import { DateField, FormInput, FormPage, SignatureField, useField, useReveal } from '@/components/ui';
import { isOn } from '@/constants';
import { useCurrency, useUser } from '@/store';
import { RyftNotice } from '../GateNotice';
import type { Cascade } from './cascadeRunner';
import { patientChanged, productsLeftOut } from './departures';
import { carriesRequest, isFree, type SectionProps } from './prescriptionValues';
import { Departure } from './sections/Departure';
import { Documents } from './sections/Documents';
import { PharmacyField, PractitionerField, PrescriberCard } from './sections/Parties';
import { Products } from './sections/Products';
import { Questions } from './sections/Questions';

const PATIENT_LABELS = {
  clientFirstName: 'Patient First Name',
  clientSurname: 'Patient Surname',
  clientDob: 'Patient D.O.B',
  clientEmail: 'Patient Email',
  clientHouseNo: 'Patient House name or number',
  clientStreet: 'Patient Street Name',
  clientCity: 'Patient City',
  clientPostcode: 'Patient Full Postcode',
  clientMobile: 'Patient Mobile No',
};

/** The signature takes its room first. */
const SCROLL_DELAY = 100;

export function PrescriptionForm({
  form,
  cascade,
  onSubmit,
}: SectionProps & { cascade: Cascade; onSubmit: () => void }) {
  const user = useUser();
  const currency = useCurrency();
  const [mode] = useField(form, 'mode');
  const [selectedBehalfOf] = useField(form, 'selectedBehalfOf');
  const foot = useRef<View>(null);
  const reveal = useReveal();
  const isOwn = !!selectedBehalfOf?.isSelf;

  return (
    <FormPage
      top={!isOn(user?.linked_ryft_account_id) && <RyftNotice />}
      action={isOwn ? 'Add to Basket' : 'Send to Practitioner'}
      actionNote={isOwn ? undefined : 'to pay you'}
      onSubmit={onSubmit}
      below={<View ref={foot} collapsable={false} />}
    >
      <DateField form={form} name="prescriptionDate" label="Date" title="Select Prescription Date" />
      <PractitionerField form={form} cascade={cascade} />
      <PharmacyField form={form} cascade={cascade} />
      <PrescriberCard form={form} />
      <Products form={form} cascade={cascade} />
      <Departure form={form} of={productsLeftOut} />
      <Departure form={form} of={patientChanged} />
      <ClientFields form={form} labels={PATIENT_LABELS} hidesBox={!isOwn} masksEmail={carriesRequest(mode) && !isOwn} />
      <Questions form={form} />
      <NotesField form={form} />
      <FormInput
        form={form}
        name="prescriptionPrice"
        isAmount
        label="Prescription service Price"
        prefix={currency}
        disabled={isFree({ mode, selectedBehalfOf })}
      />
      <Documents form={form} />
      <SignatureField
        form={form}
        name="signature"
        label="Your Signature"
        action="Capture eSign"
        title="Practitioner Signature"
        onSigned={() => setTimeout(() => reveal(foot.current), SCROLL_DELAY)}
      />
    </FormPage>
  );
}
