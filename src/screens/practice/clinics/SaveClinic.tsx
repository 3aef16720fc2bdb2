import { EmailInput, FormInput, FormPage, PhoneInput, Screen, useForm } from '@/components/ui';
import type { Id } from '@/constants';
import { useParams, useWhileOnTop } from '@/navigation/hooks';
import { closeTo, goBack, tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { type Failure, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, useSave } from '@/store';
import type { ClinicForm } from '@/store/practice/types';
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

  const isMissing = () => !!elementId && !form.isFilled();

  const giveUp = (failure: Failure) => {
    if (!wasAbandoned(failure)) whileOnTop(goBack)();
  };

  const load = () => {
    const fill = (clinic: ClinicForm) => form.fill(clinicValuesOf(clinic));
    if (isMissing()) dispatch(Actions.clinicDetailWatcher({ elementId }, fill, giveUp));
    cardMachine.lookUp();
  };

  const leave = () => {
    // That list names the clinic too.
    tellRoute(Routes.LIST_TREATMENTS, { refreshList: true });
    // First, so that no answer to the offer leaves a saved clinic in the form.
    closeTo(Routes.CLINICS, { refreshList: true });
    cardMachine.offer();
  };

  const save = () => {
    // Else a blank form could go out in place of a clinic that is still on its way.
    if (isMissing()) return;
    if (!form.passes(clinicChecks, { fields: true, banner: 'Validation' })) return;
    saveClinic(clinicRequestOf(form.read()), leave);
  };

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
