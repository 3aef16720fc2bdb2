/*
 * Lays out the page on which a prescription is written. One form is handed down to the sections,
 * and patient details, notes and directions are nested groups cut from it, so the sections read
 * and write a single set of values. Choosing a practitioner, pharmacy or products goes through the
 * cascade, which works out what else has to change and which loads follow. The page itself reads
 * only a few values, to pick labels and the patient search, and leaves submitting to the caller's
 * onSubmit.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { ClientFields, NotesField, type Patients } from '@/components/prescriptions';
import {
  DateField,
  type Form,
  FormInput,
  FormPage,
  groupOf,
  partOf,
  SignatureField,
  useField,
  useReveal,
} from '@/components/ui';
import { isOn } from '@/constants';
import { useUser } from '@/store';
import { Departure } from '../choice/Departure';
import { productsLeftOut } from '../choice/departures';
import { PharmacyField } from '../choice/PharmacyField';
import { Products } from '../choice/Products';
import { RequestLeft } from '../choice/RequestLeft';
import { RyftNotice } from '../GateNotice';
import { carriesRequest, type SectionProps } from './prescriptionValues';
import { pharmacyChosen, productsPicked } from './rules';
import { Documents } from './sections/Documents';
import { Fee } from './sections/Fee';
import { PractitionerField, PrescriberCard } from './sections/Parties';
import { Questions } from './sections/Questions';
import type { WritingCascade } from './steps';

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
}: SectionProps & { cascade: WritingCascade; onSubmit: () => void }) {
  const user = useUser();
  const [mode] = useField(form, 'mode');
  const [selectedBehalfOf] = useField(form, 'selectedBehalfOf');
  // An empty view below the form, used as the target to scroll to after signing. It is marked as
  // not collapsable because Android may otherwise drop a view that draws nothing, leaving no
  // target.
  const foot = useRef<View>(null);
  const reveal = useReveal();
  // While no practitioner is chosen this is false, so the button reads "Send to Practitioner"
  // until own clients are picked.
  const isOwn = !!selectedBehalfOf?.isSelf;
  const patients: Form<Patients> = partOf(form);
  // Directions are keyed by product id as text: the field for product 7 is named '7', not by its
  // position among the lines.
  const directions = groupOf(groupOf(patients, 'patient'), 'directions');
  const [isRequested] = useField(groupOf(patients, 'patient'), 'isRequested');

  // The order of the tests for the patient search matters: own clients give 'whenTicked' even in a
  // mode that carries a request, and only then does the mode decide between 'always' and 'never'.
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
      <PharmacyField form={form} cascade={cascade} onChoose={(pharmacy) => cascade.apply(pharmacyChosen, pharmacy)} />
      <PrescriberCard form={form} />
      <Products
        form={form}
        cascade={cascade}
        title="Select Product"
        renderBelow={({ id }) => <FormInput multiline form={directions} name={String(id)} label="Directions" />}
        onPicked={(lines) => cascade.apply(productsPicked, lines)}
      />
      <Departure form={form} of={productsLeftOut} />
      <RequestLeft form={form} />
      <ClientFields
        form={patients}
        labels={PATIENT_LABELS}
        search={isOwn ? 'whenTicked' : carriesRequest(mode) ? 'always' : 'never'}
        masksEmail={isRequested && !isOwn}
      />
      <Questions form={form} />
      <NotesField form={patients} />
      <Fee form={form} />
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
