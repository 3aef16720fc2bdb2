import { EmailInput, FormInput, FormPage, PhoneInput, Screen, useForm, useStored } from '@/components/ui';
import type { Id } from '@/constants';
import { useParams, useWhileOnTop } from '@/navigation/hooks';
import { closeTo, goBack, tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useSave } from '@/store';
import { clinicChecks } from './clinicChecks';
import { ClinicPicture } from './ClinicPicture';
import { clinicRequestOf, clinicValuesOf, NEW_CLINIC } from './clinicValues';
import { useCardMachineOffer } from './useCardMachineOffer';

export function SaveClinic() {
  const { elementId = 0 } = useParams(Routes.SAVE_CLINICS);
  // The route can be opened again for another clinic, which must inherit nothing.
  return <Editor key={elementId} elementId={elementId} />;
}

function Editor({ elementId }: { elementId: Id }) {
  const form = useForm(clinicValuesOf(NEW_CLINIC));
  const saveClinic = useSave(Actions.clinicSaveWatcher);
  const cardMachine = useCardMachineOffer();
  const whileOnTop = useWhileOnTop();

  const stored = useStored(form, {
    request: Actions.clinicDetailWatcher,
    payload: { elementId },
    valuesOf: clinicValuesOf,
    isNew: !elementId,
    passes: () => form.passes(clinicChecks, { fields: true, banner: 'Validation' }),
    onMissing: whileOnTop(goBack),
  });

  const load = () => {
    stored.load();
    cardMachine.lookUp();
  };

  const leave = () => {
    // That list names the clinic too.
    tellRoute(Routes.LIST_TREATMENTS, { refreshList: true });
    // First, so that no answer to the offer leaves a saved clinic in the form.
    closeTo(Routes.CLINICS, { refreshList: true });
    cardMachine.offer();
  };

  const save = () => stored.saveCurrent(() => saveClinic(clinicRequestOf(form.read()), leave));

  return (
    <Screen scrolls load={load}>
      <FormPage top={<ClinicPicture form={form} />} action="SAVE" onSubmit={save}>
        <FormInput form={form} name="name" label="Clinic Name" next="contact_no" />
        <PhoneInput
          form={form}
          name="contact_no"
          countryName="country"
          label="Clinic Contact Number"
          next="building_no"
        />
        <FormInput form={form} name="building_no" label="Building Number" next="city" />
        <FormInput form={form} name="city" label="City" next="zipcode" />
        <FormInput form={form} name="zipcode" label="Postcode" next="email" />
        <EmailInput form={form} name="email" label="Email" />
      </FormPage>
    </Screen>
  );
}
