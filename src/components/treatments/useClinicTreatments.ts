import { useEffect, useEffectEvent } from 'react';
import { type Form, partOf, useField } from '@/components/ui';
import { type Amount, type Id, pennies, penniesOf, sameId, twoDecimals } from '@/constants';
import { type Choice, type PickList, usePickList } from '@/store';
import { clinicSource, treatmentSource } from '@/store/practice/pickSources';
import type { ClinicListAnswer, ClinicListRequest } from '@/store/practice/types';

type TreatmentChoice = Choice & { cln_treat_price: Amount };

export type ClinicTreatmentValues = { clinicId: Id | null; treatmentIds: Id[]; price: string };

type Settings = {
  /** Joins the request for the clinics. */
  clinicQuery?: ClinicListRequest;
  /** An only clinic is chosen by itself when the list arrives, which may be late: a typed price stays. */
  choosesOnlyClinic?: boolean;
  /** The treatments of a stored record keep the price that was agreed, whatever they cost today. */
  stored?: { id: Id; price?: Amount | null }[] | null;
  /** What was agreed for all of these together, where that can differ from their sum. */
  storedPrice?: Amount | null;
  /** How the sum is written: `twoDecimals`, or `shortAmount`. */
  priceText?: (pennies: number) => string;
  onClinicsLoaded?: (answer: ClinicListAnswer) => void;
  onTreatmentsLoaded?: (treatments: TreatmentChoice[]) => void;
  /** These follow a choice; the form has its new `price` already. */
  onClinicChosen?: () => void;
  onTreatmentsChosen?: () => void;
};

/**
 * A clinic, then its treatments, then their sum as `price`. `ClinicField` and `TreatmentsField` show it.
 * The screen calls `clinics.load()`; the treatments follow the form's `clinicId`, whoever sets it.
 */
export function useClinicTreatments<Values extends ClinicTreatmentValues>(
  whole: Form<Values>,
  settings: Settings = {},
) {
  const form: Form<ClinicTreatmentValues> = partOf(whole);
  const { priceText = twoDecimals } = settings;
  const [clinicId] = useField(form, 'clinicId');
  const treatments = usePickList(treatmentSource, { onLoaded: settings.onTreatmentsLoaded });
  const clinics = usePickList(clinicSource, {
    query: settings.clinicQuery,
    onLoaded(all, answer) {
      if (settings.choosesOnlyClinic && all.length === 1 && !form.read().clinicId) chooseOnly(all[0]);
      settings.onClinicsLoaded?.(answer);
    },
  });

  const loadTreatments = () => (clinicId ? treatments.load({ cln_id: clinicId }) : treatments.clear());
  const onClinicChanged = useEffectEvent(loadTreatments);
  useEffect(() => onClinicChanged(), [clinicId]);

  function chooseClinic(clinic: Choice) {
    form.set({ clinicId: clinic.id, treatmentIds: [], price: '0' });
    form.setError('treatmentIds', '');
    settings.onClinicChosen?.();
  }

  function chooseOnly(clinic: Choice) {
    if (form.read().price) form.set({ clinicId: clinic.id });
    else chooseClinic(clinic);
  }

  function chooseTreatments(chosen: TreatmentChoice[]) {
    const { stored = [], storedPrice } = settings;
    const storedAs = (treatment: Choice) => stored?.find(({ id }) => sameId(id, treatment.id));
    const sumOf = (treatments: TreatmentChoice[]) =>
      treatments.reduce((sum, it) => sum + (penniesOf(storedAs(it)?.price) ?? pennies(it.cln_treat_price)), 0);

    const old = chosen.filter(storedAs);
    const agreed = old.length > 0 && old.length === stored?.length ? penniesOf(storedPrice) : null;
    const added = chosen.filter((it) => !storedAs(it));
    form.set({ price: priceText((agreed ?? sumOf(old)) + sumOf(added)) });
    form.setError('price', '');
    settings.onTreatmentsChosen?.();
  }

  const offered: PickList<TreatmentChoice> = clinicId
    ? treatments
    : { ...treatments, emptyText: 'Please select clinic first' };
  return {
    form,
    clinics,
    treatments: offered,
    chooseClinic,
    chooseTreatments,
    /** After a failed load nothing else would end "Please wait". After an empty one, a treatment may have been added. */
    retryTreatments: () => !treatments.isLoading && loadTreatments(),
  };
}
