import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DEPOSIT_TOO_HIGH, duePennies } from '@/components/treatments/amounts';
import { offerSetUp } from '@/components/treatments/offerSetUp';
import { useClinicTreatments } from '@/components/treatments/useClinicTreatments';
import { useForm } from '@/components/ui';
import { type Id, isOn, showMessage, twoDecimals } from '@/constants';
import { closeTo, tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { type ElementOf, type Failure, type ResponseEnvelope, wasAbandoned } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { Actions, answerTo, dispatch, usePickList, useUser } from '@/store';
import { isPartner } from '@/store/accounts/user';
import type { ClientRouteParams } from '@/store/clients/types';
import type { FilledConsentFormRecord } from '@/store/consentForms/types';
import { aftercareSource, templateSource } from '@/store/practice/pickSources';
import type { ConsentFormTemplateList } from '@/store/practice/templateTypes';
import type { ClinicListAnswer } from '@/store/practice/types';
import { useFieldsData } from '@/store/practice/useFieldsData';
import { activeChecks, type ConsentCheck } from './consentChecks';
import { AS_DUPLICATE, type ConsentValues, newValuesOf, storedValuesOf, withOwnSignatures } from './consentValues';
import { type Kind, KINDS } from './kinds';
import { newsOf } from './news';

export const toDashboard = () => closeTo(Routes.DASHBOARD);

/** A client who was typed in joins the directory. The hub is told. */
export const announceClient = (clientId: Id) => !isOn(clientId) && tellRoute(Routes.DASHBOARD, { refreshList: true });

const CHANGED_MEANWHILE = 'This form has been changed meanwhile. Please check it, then save it.';
const RECORD_MISSING = 'The stored form could not be loaded. Please try again.';
const FIELDS_CAME_LATE = 'Some fields have only just loaded. Please check the form and try again.';

/** A form starts from the client that was handed in, or from the stored form `elementId`. */
type Start = { client?: Partial<ClientRouteParams>; elementId?: Id; isDuplicate?: boolean };

/** What all four forms have in common: the values, the lists to choose from, and the customisation. */
export function useConsentForm(kind: Kind, { client, elementId, isDuplicate }: Start) {
  const rules = KINDS[kind];
  const user = useUser();
  const form = useForm(newValuesOf(client, rules.startsExisting || isPartner(user)));
  const [stored, setStored] = useState<FilledConsentFormRecord>();
  /** The record that must arrive before the form may show. */
  const [awaitedId, setAwaitedId] = useState(elementId);
  const [hasFailed, setFailed] = useState(false);
  /** What a save of this form has sent since the record was loaded. */
  const sent = useRef<ConsentValues>(undefined);
  const [firstClinics, setFirstClinics] = useState<ClinicListAnswer>();

  const customisation = useFieldsData();
  const { fieldsData } = customisation;
  const templates = usePickList(templateSource, { onLoaded: (_, answer) => tellOfRestriction(answer) });
  const aftercare = usePickList(aftercareSource);
  const practice = useClinicTreatments(form, {
    clinicQuery: rules.offersSetUp ? { 'has-no-clinic-treatments': true } : undefined,
    choosesOnlyClinic: rules.startsWithClinics,
    stored: stored?.treatments,
    priceText: rules.priceText,
    onClinicsLoaded: (answer) => setFirstClinics((first) => first ?? answer),
    onClinicChosen: () => form.set({ amountDue: '0' }),
    onTreatmentsChosen: () => calculateDueAmount(),
  });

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

  function getConsentFormDetails(id: Id) {
    function fill({ data }: ResponseEnvelope<Partial<ElementOf<FilledConsentFormRecord>>>) {
      const record = data?.element;
      if (!record) return setFailed(true);
      const values = withOwnSignatures(storedValuesOf(record, id), form.read());
      form.set({ ...values, ...(isDuplicate && AS_DUPLICATE) });
      setStored(record);
      setAwaitedId(undefined);
      if (record.aftercare_ids?.length) aftercare.load();
    }

    setFailed(false);
    const giveUp = (failure: Failure) => wasAbandoned(failure) || setFailed(true);
    dispatch(Actions.getConsentFormDetailsWatcher({ elementId: id }, fill, giveUp));
  }

  /**
   * Takes what has changed in a stored form while it is open here: its client may complete it, and a notification can
   * open it a second time above this one. Tells whether the form was current.
   */
  async function loadNews() {
    const id = form.read().elementId;
    const reply = await answerTo(Actions.getConsentFormDetailsWatcher, { elementId: id });
    if (!reply) return false;
    const record = (reply.data as Partial<typeof reply.data> | undefined)?.element;
    if (!record || !stored) {
      showMessage('error', '', RECORD_MISSING);
      return false;
    }
    const [now, loaded] = [record, stored].map((it) => storedValuesOf(it, id));
    const news = newsOf(now, { loaded, held: form.read(), sent: sent.current });
    sent.current = undefined;
    form.set(news);
    setStored(record);
    if (news.aftercareIds) aftercare.load();
    const isCurrent = Object.keys(news).length === 0;
    if (!isCurrent) showMessage('warn', '', CHANGED_MEANWHILE);
    return isCurrent;
  }

  const canBeOutdated = () => kind === 'edit' && !awaitedId && !!form.read().elementId;

  /** For a save of the whole form, which would undo what it has not seen. */
  function saveIfCurrent(save: () => void) {
    if (canBeOutdated()) void holdScreen(loadNews().then((isCurrent) => isCurrent && save()));
    else save();
  }

  /** At each focus, whatever has not arrived yet, and what has changed. */
  function load() {
    if (!user) dispatch(Actions.getProfileWatcher({}));
    if (awaitedId) getConsentFormDetails(awaitedId);
    else if (canBeOutdated()) void loadNews();
    if (!templates.isLoaded) templates.load();
    if (rules.startsWithClinics && !practice.clinics.isLoaded) practice.clinics.load();
    if (!customisation.isLoaded) customisation.load();
  }

  function passes(checks: ConsentCheck[]) {
    if (customisation.isLoaded) return form.passes(activeChecks(checks, fieldsData), { banner: 'Validation' });
    // Only the customisation tells whether signatures are required, and without it none can be drawn.
    customisation.load(() => showMessage('warn', '', FIELDS_CAME_LATE));
    return false;
  }

  return {
    kind,
    form,
    fieldsData,
    hasFieldsData: customisation.isLoaded,
    stored,
    /** The stored form could not be loaded. An empty one must never stand in for it: a save would overwrite it. */
    hasFailed: !!awaitedId && hasFailed,
    /** False while a stored form is on its way. */
    isReady: !awaitedId && (!!stored || kind !== 'edit'),
    templates,
    aftercare,
    practice,
    load,
    /** Another screen is changing the record, and a save of the old values would undo that. */
    outdate: () => setAwaitedId(form.read().elementId),
    calculateDueAmount,
    passes,
    saveIfCurrent,
    /** A save of this form has reached the record, or may have. */
    noteOwnChange: () => void (sent.current = form.read()),
  };
}

export type Consent = ReturnType<typeof useConsentForm>;
