import { FormInput, FormPage, PickMany, PickOne, Screen, useForm, useStored } from '@/components/ui';
import { editorParamsOf } from '@/components/treatments/openTreatmentEditor';
import { sameId, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { ParamsOf } from '@/navigation/types';
import { Actions, type Choice, usePickList, useSave, useUser } from '@/store';
import { isPartner } from '@/store/accounts/user';
import { aftercareSource, clinicSource, templateSource, timingSource } from '@/store/practice/pickSources';
import { Illustration, TREATMENT_PICTURE } from '../ListPanel';
import { choiceChecks, fieldChecks } from './treatmentChecks';
import { treatmentRequestOf, type TreatmentValues, treatmentValuesOf } from './treatmentValues';

export function SaveTreatment() {
  const params = useParams(Routes.SAVE_TREATMENT);
  // The route can be opened again for another treatment, which must inherit nothing.
  return <Editor key={params.elementId} params={params} />;
}

function Editor({ params }: { params: ParamsOf<'SaveTreatment'> }) {
  const user = useUser();
  const form = useForm(treatmentValuesOf(params));
  const clinics = usePickList(clinicSource);
  const timings = usePickList(timingSource);
  const templates = usePickList(templateSource);
  const aftercare = usePickList(aftercareSource);
  const saveTreatment = useSave(Actions.treatmentUpdateWatcher);
  const isNew = !params.elementId;
  const requestNow = () => treatmentRequestOf(form.read(), { clinics, timings });
  // No request reads one treatment, so it is found among those of its clinic.
  const stored = useStored(form, {
    request: Actions.treatmentListWatcher,
    payload: { cln_id: params.clinicId, limit: -1, sortBy: 'cln_treat_name', sortOrder: 'ASC' },
    valuesOf({ treatments }) {
      const treatment = treatments.find(({ id }) => sameId(id, params.elementId));
      return treatment && treatmentValuesOf(editorParamsOf(treatment));
    },
    rules: { together: [['price', 'deposit']], amounts: ['price', 'deposit'] },
    isNew,
    passes() {
      const checks = [...fieldChecks, ...choiceChecks(requestNow(), isPartner(user))];
      return form.passes(checks, { fields: true, banner: 'Validation' });
    },
  });

  const load = () => {
    stored.load();
    if (!clinics.isLoaded)
      clinics.load({}, (all) => isNew && all.length === 1 && form.fill({ clinicIds: [all[0].id] }));
    for (const list of [templates, timings, aftercare]) if (!list.isLoaded) list.load();
  };

  const save = () =>
    stored.saveCurrent(() => {
      const request = requestNow();
      saveTreatment(request, () => closeTo(Routes.LIST_TREATMENTS, { refreshList: true, saved: request }));
    });

  return (
    <Screen scrolls load={load} hasFailed={stored.hasFailed}>
      <FormPage
        top={<Illustration picture={TREATMENT_PICTURE} />}
        action={isNew ? 'SAVE TREATMENT' : 'UPDATE TREATMENT'}
        onSubmit={save}
      >
        <FormInput form={form} name="name" label="Treatment Name" next="description" />
        <FormInput
          form={form}
          name="description"
          label="Treatment Description"
          multiline
          noReturnKey
          height={size(96, 150)}
        />
        <FormInput form={form} name="price" isAmount label="Treatment Price" next="deposit" />
        <FormInput form={form} name="deposit" isAmount label="Treatment Deposit" />
        {isNew ? (
          <PickMany form={form} name="clinicIds" list={clinics} label="Select Clinic" />
        ) : (
          <PickOne<TreatmentValues, Choice>
            form={form}
            name="clinicId"
            list={clinics}
            stored={[{ id: params.clinicId, title: params.clinicName ?? '' }]}
            label="Select Clinic"
            disabled={!!params.clinicId}
          />
        )}
        <PickOne form={form} name="time" list={timings} label="Select Treatment Time" />
        <PickMany form={form} name="templateIds" list={templates} label="Select Consent Form" title="Consent Forms" />
        <PickMany form={form} name="aftercareIds" list={aftercare} label="Select Aftercare Documents" />
      </FormPage>
    </Screen>
  );
}
