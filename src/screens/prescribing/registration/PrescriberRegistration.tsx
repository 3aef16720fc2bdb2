/*
 * Runs the pharmacy application as up to three views over one form: basic, advanced and terms.
 * Opening loads the profile, and for someone already registered the stored registration after it;
 * the basic step is refused until that chain has ended. Each submit checks its own fields, sends
 * its own step and changes view from the save's callback. The advanced view is passed over for
 * occupations that do not prescribe, and the terms step leaves the screen.
 */
import { useEffect, useState } from 'react';
import { CountryGate } from '@/components/accounts/CountryGate';
import { FormButton, FormPage, Heading, Screen, SHEET_GONE, useForm } from '@/components/ui';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, dispatch, useSave } from '@/store';
import type { ProfileResponse } from '@/store/accounts/types';
import type { PrescriberSettingsAnswer } from '@/store/prescribing/types';
import { IN_BANNER } from '../profile/checks';
import { DocumentSlots, InsuranceFields, PictureField, TrainerFields } from '../profile/fields';
import { keyIn, type Occupations, occupationsOf } from '../profile/occupations';
import { blankValues, PROFILE_RULES, type Values } from '../profile/values';
import { advancedChecks, basicChecks, termsChecks } from './applicationChecks';
import {
  advancedStepOf,
  answersOf,
  basicStepOf,
  termsStepOf,
  valuesOfAccount,
  valuesOfNewApplicant,
  valuesOfRegistration,
} from './applicationValues';
import { PharmacyTerms, usePharmacies } from './PharmacyTerms';
import { BasicSection, BusinessSection, PrescribingSection } from './sections';
import { useLeaving } from './useLeaving';

/**
 * A template literal, so its line breaks and blank lines appear in the alert as they are typed.
 */
const NOTICE = `You are now registering for the ability to purchase from the Nuvela shop and partner pharmacy.

Once application has been submitted it will be approved by the pharmacy before being able to purchase prescription items.

Prescribers
Prescribers will also need to complete this application to be listed within the search. Once approved prescribers can then create prescriptions for those who need the service.`;

/** The application to the pharmacies in three views, each of which is sent as one step. */
export function PrescriberRegistration() {
  // Held above the views, so values entered in one remain when another replaces it.
  const form = useForm(blankValues());
  const [currentView, setView] = useState<'basic' | 'advanced' | 'terms'>('basic');
  const [occupations, setOccupations] = useState(occupationsOf());
  /** A step replaces what is stored, so none goes out before that has come. */
  const [isLoaded, setLoaded] = useState(false);
  const pharmacies = usePharmacies(form);
  const send = useSave(Actions.prescriberRegistrationWatcher);
  const leave = useLeaving(Routes.NON_REGISTERED_PRESCRIBER_DASHBOARD);

  // Shared by both answers. The lists are passed on directly because the state set here is not
  // readable until the next render.
  function take(lists: Occupations, values: Partial<Values>) {
    setOccupations(lists);
    form.fill(values, PROFILE_RULES);
    // The occupation may be the user's choice by now.
    form.set(answersOf(form.read().occupation, lists));
  }

  // Last link of the chain for a registered user; marking the form as loaded any earlier would let
  // a step go out without the stored values.
  function takeRegistration({ data }: { data: PrescriberSettingsAnswer }) {
    const lists = occupationsOf(data);
    take(lists, valuesOfRegistration(data.element ?? {}, lists));
    setLoaded(true);
  }

  // The user is split off, and the rest of the answer supplies the occupations.
  function takeProfile({ data: { user, ...data } }: { data: ProfileResponse }) {
    const lists = occupationsOf(data);
    // The loose comparison covers both null and undefined.
    const isNew = user.prescriber_registration == null;
    // When isNew is false, spreading it adds nothing. When it is true, the new applicant's values
    // win over the account's on a shared key.
    take(lists, { ...valuesOfAccount(user, lists), ...(isNew && valuesOfNewApplicant(user)) });
    if (isNew) setLoaded(true);
    else dispatch(Actions.prescriberDetailsWatcher({}, takeRegistration));
  }

  const loadValues = () => dispatch(Actions.getProfileWatcher({}, takeProfile));

  // Runs again whenever a change of view mounts a new Screen. After a complete load it requests no
  // values, so going back to the basic view does not fetch them over the user's entries.
  function load() {
    pharmacies.ensure();
    if (!isLoaded) loadValues();
  }
  // The empty dependency list ties the notice to the mounting of this component, so changing views
  // does not repeat it.
  useEffect(() => showAlert('Info', NOTICE), []);

  // Once the list of occupations has slid away.
  const focusRegistrationNo = () => setTimeout(() => form.focus('registrationNo'), SHEET_GONE);

  // Submitting before the values are there restarts the loading and sends nothing; the user has to
  // press Next again.
  function sendBasic() {
    if (!isLoaded) return loadValues();
    if (!form.passes(basicChecks, IN_BANNER)) return;
    // Settled before the request, so the next view follows from the occupation that was sent. A
    // key found in presOccupations leads to the advanced view, null to the terms.
    const prescribes = keyIn(occupations.presOccupations, form.read().occupation) !== null;
    send(basicStepOf(form.read()), () => setView(prescribes ? 'advanced' : 'terms'));
  }

  // A failed check short-circuits the send, and the view stays where it is.
  const sendAdvanced = () =>
    form.passes(advancedChecks, IN_BANNER) && send(advancedStepOf(form.read()), () => setView('terms'));
  // Reached through ensure, because the agreement it checks and the pharmacy ids come with the
  // list.
  const sendTerms = () => form.passes(termsChecks, IN_BANNER) && send(termsStepOf(form.read()), leave);

  // Going back only changes the view: nothing is checked or sent, and the values stay in the form.
  const previous = (
    <FormButton outlined click={() => setView('basic')}>
      Previous
    </FormButton>
  );

  return (
    // With its key, each view starts at its top, and asks again for pharmacies that have not come.
    <Screen key={currentView} scrolls load={load}>
      <CountryGate feature="prescriber">
        {currentView === 'basic' && (
          <FormPage top={<PictureField form={form} />} action="Next" onSubmit={sendBasic}>
            <BasicSection form={form} onlyOldDates />
            <BusinessSection
              form={form}
              occupations={occupations}
              onOccupationChosen={focusRegistrationNo}
              load={load}
            />
            <Heading>Verification</Heading>
            <DocumentSlots form={form} />
            <TrainerFields form={form} />
            <InsuranceFields form={form} onlyFutureDates />
          </FormPage>
        )}
        {currentView === 'advanced' && (
          <FormPage action="Next" onSubmit={sendAdvanced} below={previous}>
            <PrescribingSection form={form} asks />
          </FormPage>
        )}
        {currentView === 'terms' && (
          <FormPage action="Save" onSubmit={() => pharmacies.ensure(sendTerms)}>
            <PharmacyTerms form={form} pharmacies={pharmacies} />
          </FormPage>
        )}
      </CountryGate>
    </Screen>
  );
}
