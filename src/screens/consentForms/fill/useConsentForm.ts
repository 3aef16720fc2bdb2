import { useEffect, useEffectEvent, useState } from 'react';
import { DEPOSIT_TOO_HIGH, duePennies } from '@/components/treatments/amounts';
import { offerSetUp } from '@/components/treatments/offerSetUp';
import { useClinicTreatments } from '@/components/treatments/useClinicTreatments';
import { useField, useForm, useStored } from '@/components/ui';
import { type Id, isOn, showMessage, twoDecimals } from '@/constants';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, dispatch, usePickList, useUser } from '@/store';
import { isPartner } from '@/store/accounts/user';
import type { ClientRouteParams } from '@/store/clients/types';
import { aftercareSource, templateSource } from '@/store/practice/pickSources';
import type { ConsentFormTemplateList } from '@/store/practice/templateTypes';
import type { ClinicListAnswer } from '@/store/practice/types';
import { useFieldsData } from '@/store/practice/useFieldsData';
import { activeChecks, type ConsentCheck, editChecks } from './consentChecks';
import { consentRules } from './consentMerge';
import { duplicateOf, newValuesOf, storedValuesOf } from './consentValues';
import { type Kind, KINDS } from './kinds';
import { beforeTurnOf } from './otherClient';
import { useClientCard } from './useClientCard';

export const toDashboard = () => closeTo(Routes.DASHBOARD);

/** A form starts from the client that was handed in, or from the stored form `elementId`. */
type Start = { client?: Partial<ClientRouteParams>; elementId?: Id; isDuplicate?: boolean };

/** What all four forms have in common: the values, the lists to choose from, and the customisation. */
export function useConsentForm(kind: Kind, { client, elementId, isDuplicate }: Start) {
  const rules = KINDS[kind];
  const user = useUser();
  const form = useForm({
    ...newValuesOf(client, rules.startsExisting || isPartner(user)),
    elementId: (!isDuplicate && elementId) || 0,
  });
  const [recordId] = useField(form, 'elementId');
  /** The record may be changed elsewhere. One that was made here is in no other hands yet. */
  const [isShared, setShared] = useState(!!elementId);
  const [storedTreatments] = useField(form, 'storedTreatments');
  const [firstClinics, setFirstClinics] = useState<ClinicListAnswer>();

  const customisation = useFieldsData();
  const { fieldsData } = customisation;
  const templates = usePickList(templateSource, { onLoaded: (_, answer) => tellOfRestriction(answer) });
  const aftercare = usePickList(aftercareSource);
  const practice = useClinicTreatments(form, {
    clinicQuery: rules.offersSetUp ? { 'has-no-clinic-treatments': true } : undefined,
    choosesOnlyClinic: rules.startsWithClinics,
    stored: storedTreatments,
    priceText: rules.priceText,
    onClinicsLoaded: (answer) => setFirstClinics((first) => first ?? answer),
    onClinicChosen: () => form.set({ amountDue: '0' }),
    onTreatmentsChosen: () => calculateDueAmount(),
  });

  /** Until it has been saved, a duplicate takes the first form only once. */
  const isUnsavedCopy = !!isDuplicate && !recordId;
  const stored = useStored(form, {
    request: Actions.getConsentFormDetailsWatcher,
    payload: { elementId: recordId || elementId! },
    valuesOf: ({ data }) => {
      const values = data?.element && storedValuesOf(data.element, recordId);
      return values && isUnsavedCopy ? duplicateOf(values) : values;
    },
    rules: consentRules((id) => practice.treatments.find(id)?.cln_treat_price),
    isNew: !isShared,
    passes: () => kind !== 'edit' || passes(editChecks),
  });
  const card = useClientCard(form, isOn(client?.clientId) || (isUnsavedCopy && stored.isLoaded));

  const [aftercareIds] = useField(form, 'aftercareIds');
  const lacksAftercare = aftercareIds.length > 0 && !aftercare.isLoaded;
  const loadAftercare = useEffectEvent(() => aftercare.load());
  useEffect(() => {
    if (lacksAftercare) loadAftercare();
  }, [lacksAftercare]);

  // Once, when the later of the clinics and the customisation has come.
  const showClinicTreatmentWarning = useEffectEvent(() => {
    if (rules.offersSetUp && fieldsData.clinic && firstClinics)
      offerSetUp(firstClinics, { needsTreatments: !!fieldsData.treatments });
  });
  useEffect(() => showClinicTreatmentWarning(), [firstClinics, fieldsData]);

  function tellOfRestriction(answer: ConsentFormTemplateList) {
    if (!rules.isRestricted || isOn(answer['allow-consent-form-fill'] ?? true)) return;
    showAlert('Warning', answer['consent-form-restriction-message'], [{ text: 'OK', onPress: toDashboard }]);
  }

  function calculateDueAmount() {
    const due = duePennies(form.read());
    form.set({ amountDue: twoDecimals(due) });
    if (due < 0) showMessage('error', 'Validation', DEPOSIT_TOO_HIGH);
  }

  const passes = (checks: ConsentCheck[]) => form.passes(activeChecks(checks, fieldsData), { banner: 'Validation' });

  /** At each focus, whatever has not arrived yet, and what has changed. */
  function load() {
    if (!user) dispatch(Actions.getProfileWatcher({}));
    if (!isUnsavedCopy || !stored.isLoaded) void stored.load();
    card.load();
    if (!templates.isLoaded) templates.load();
    if (rules.startsWithClinics && !practice.clinics.isLoaded) practice.clinics.load();
    if (!customisation.isLoaded) customisation.load();
  }

  return {
    kind,
    form,
    fieldsData,
    /** A stored form that is missing would be overwritten. Without the customisation, a form lacks what it requires. */
    hasFailed: stored.hasFailed || card.hasFailed || customisation.hasFailed,
    isReady: (!elementId || stored.isLoaded) && !card.isAwaited && customisation.isLoaded,
    templates,
    aftercare,
    practice,
    load,
    calculateDueAmount,
    passes,
    /** Another form is about to change the record. */
    share: () => setShared(true),
    saveCurrent: isUnsavedCopy ? (send: () => void) => send() : stored.saveCurrent,
    /** For whatever turns the form to another client. */
    beforeTurn: beforeTurnOf(form, isShared && !!recordId),
  };
}

export type Consent = ReturnType<typeof useConsentForm>;
