import { clientValuesOf } from '@/components/clients/clientValues';
import { ExistingClient } from '@/components/clients/ExistingClient';
import { ClinicField, TreatmentsField } from '@/components/treatments/ClinicTreatmentFields';
import { type ClinicTreatmentValues, useClinicTreatments } from '@/components/treatments/useClinicTreatments';
import { FormInput, useForm } from '@/components/ui';
import { Example } from './Example';

/** The blocks that choose among the records of whoever is signed in. */
export function Trade() {
  const client = useForm({ isExisting: false, ...clientValuesOf() });
  const visit = useForm<ClinicTreatmentValues>({ clinicId: null, treatmentIds: [], price: '' });
  const choice = useClinicTreatments(visit);
  return (
    <>
      <Example title="Client">
        <ExistingClient form={client} />
        <FormInput form={client} name="clientSurname" label="Client Surname" />
        <FormInput form={client} name="clientEmail" label="Client Email" />
      </Example>
      <Example title="Clinic, treatments and their sum">
        <ClinicField of={choice} loadsOnOpening />
        <TreatmentsField of={choice} />
        <FormInput form={visit} name="price" label="Treatment Price" />
      </Example>
    </>
  );
}
