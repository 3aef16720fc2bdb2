/*
 * Gathers the pharmacy application and the pay-later finance application in two separate forms and
 * sends them as one body. The mode taken from the user decides which parts are drawn, loaded,
 * checked and sent. Opening the page fills the profile form, from the profile when pharmacies are
 * involved and otherwise with the stored documents. On a save, the pharmacy list has to arrive
 * first, then the checks of the profile form run, then those of the finance form, and only then
 * does the request go out.
 */
import { useState } from 'react';
import { CountryGate } from '@/components/accounts/CountryGate';
import { FormPage, Heading, Screen, useField, useForm } from '@/components/ui';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useSave, useUser } from '@/store';
import type { ProfileResponse } from '@/store/accounts/types';
import type { PrescriberSettingsAnswer } from '@/store/prescribing/types';
import { IN_BANNER } from '../profile/checks';
import { InlineLink, Note } from '../profile/controls';
import { DocumentSlots, InsuranceFields, PictureField, TrainerFields } from '../profile/fields';
import { keyIn, occupationsOf } from '../profile/occupations';
import { blankValues, documentsOf, PROFILE_RULES } from '../profile/values';
import { onePageChecks } from './applicationChecks';
import { answersOf, valuesOfAccount, valuesOfNewApplicant } from './applicationValues';
import { FinanceSection } from './FinanceSection';
import { financeChecks, modeOf, NO_FINANCE, onePageBodyOf } from './onePage';
import { PharmacyTerms, usePharmacies } from './PharmacyTerms';
import { BasicSection, BusinessSection, PrescribingSection } from './sections';
import { useLeaving } from './useLeaving';
import { CompleteProfileInfoPopup } from './CompleteProfileInfoPopup';

/** The application to the pharmacies and that for pay-later finance, on one page and in one request. */
export function CompletePrescriberProfile() {
  // Fixed at the opening, as a successful save changes the user record.
  const [mode] = useState(modeOf(useUser()));
  // Both flags of the mode are negative, so they are turned round here. With onlyFinanceForm false
  // and isFinanceDisable true, the page shows and sends the pharmacy part alone.
  const forPharmacy = !mode.onlyFinanceForm;
  const forFinance = !mode.isFinanceDisable;

  // Also used when applying for finance alone, because the documents under Verification live in
  // this form and not in the finance one.
  const form = useForm(blankValues());
  const finance = useForm(NO_FINANCE);
  // Followed as a field because the choice decides whether PrescribingSection asks its questions
  // further down.
  const [occupation] = useField(form, 'occupation');
  const [occupations, setOccupations] = useState(occupationsOf());
  const [isExplaining, setExplaining] = useState(true);
  const pharmacies = usePharmacies(form);
  const register = useSave(Actions.prescriberRegistrationWatcher);
  const applyForFinance = useSave(Actions.onboardLoanSettingsWatcher);
  const leave = useLeaving(forPharmacy ? Routes.NON_REGISTERED_PRESCRIBER_DASHBOARD : Routes.PROFILE_SETTING);

  // The lists go into state for the picker, but the same lists are also used directly below, since
  // the state variable still holds the old ones until the next render.
  function takeProfile({ data }: { data: ProfileResponse }) {
    const lists = occupationsOf(data);
    setOccupations(lists);
    // On a key that both sources give, the account's value wins, as it is spread last.
    form.fill({ ...valuesOfNewApplicant(data.user), ...valuesOfAccount(data.user, lists) }, PROFILE_RULES);
    // It may be the user's choice by now.
    form.set(answersOf(form.read().occupation, lists));
  }
  const takeDocuments = ({ data }: { data: PrescriberSettingsAnswer }) => form.fill(documentsOf(data.element ?? {}));

  // Can be called repeatedly: a pharmacy list that is there is not requested again, and a filled
  // form returns before a second request could be made.
  function load() {
    if (forPharmacy) pharmacies.ensure();
    if (form.isFilled()) return;
    if (forPharmacy) dispatch(Actions.getProfileWatcher({}, takeProfile));
    else dispatch(Actions.prescriberDetailsWatcher({}, takeDocuments));
  }

  // For pharmacies this runs after ensure, so the ids and the agreement that come with the list
  // are already in the form.
  function send() {
    // Without the profile there is no occupation to choose.
    if (forPharmacy && !form.isFilled()) return load();
    // The first form to fail ends the attempt, so finance messages wait until the pharmacy part
    // passes.
    if (forPharmacy && !form.passes(onePageChecks, IN_BANNER)) return;
    if (forFinance && !finance.passes(financeChecks, IN_BANNER)) return;
    // When both parts apply, the registration action carries the finance values too; the loan
    // settings action serves finance alone.
    (forPharmacy ? register : applyForFinance)(onePageBodyOf(form.read(), finance.read(), forFinance), leave);
  }

  const subject = forPharmacy ? (forFinance ? 'pharmacy and finance' : 'pharmacy') : 'finance';

  return (
    <Screen scrolls load={load}>
      <CountryGate feature="prescriber">
        <FormPage action="Save" onSubmit={() => (forPharmacy ? pharmacies.ensure(send) : send())}>
          <Note>
            {`This page will allow you to apply for ${subject}, `}
            <InlineLink onPress={() => setExplaining(true)}>see how it works</InlineLink>
          </Note>
          {forPharmacy && (
            <>
              <PictureField form={form} />
              <BasicSection form={form} />
              <BusinessSection form={form} occupations={occupations} load={load} />
              <Heading>Trainer details</Heading>
              <TrainerFields form={form} />
              <Heading>Insurance details</Heading>
              <InsuranceFields form={form} />
            </>
          )}
          {forFinance && <FinanceSection form={finance} />}
          <Heading>Verification</Heading>
          <DocumentSlots form={form} />
          {forPharmacy && (
            <>
              <PrescribingSection form={form} asks={keyIn(occupations.presOccupations, occupation) !== null} />
              <Heading>Pharmacy</Heading>
              <PharmacyTerms form={form} pharmacies={pharmacies} />
            </>
          )}
        </FormPage>
        <CompleteProfileInfoPopup {...mode} visible={isExplaining} onClose={() => setExplaining(false)} />
      </CountryGate>
    </Screen>
  );
}
