import { useState } from 'react';
import { onceSameClient } from '@/components/clients/sameClient';
import { ApiLoader, FormButton, FormPage, runChecks, Screen } from '@/components/ui';
import { Color, showMessage } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { reopenRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { ParamsOf } from '@/navigation/types';
import { useFacialMap } from '../../facialMap/useFacialMap';
import { activeChecks } from '../consentChecks';
import { toDashboard, useConsentForm } from '../useConsentForm';
import { StepBar } from './StepBar';
import { StepContent } from './StepContent';
import { stepsOf } from './steps';
import { useStepSaves } from './useStepSaves';

/** A consent form step by step. It is saved whenever a step is left whose checks pass. */
export function AddConsentForm() {
  const params = useParams(Routes.ADD_CONSENT_FORM);
  // The route can be opened again for another client or form, which must inherit nothing.
  return <Wizard key={`${params.clientId} ${params.elementId}`} {...params} />;
}

function Wizard({ elementId, ...client }: ParamsOf<'AddConsentForm'>) {
  const storedId = client.clientId ? undefined : elementId;
  const consent = useConsentForm('steps', { client, elementId: storedId });
  const { form, fieldsData } = consent;
  const map = useFacialMap(form);
  const { saveStep, saveAll } = useStepSaves(consent, map, !storedId);

  const steps = stepsOf(fieldsData);
  const [place, setPlace] = useState(0);
  const current = Math.min(place, steps.length - 1);
  const step = steps[current];
  const checks = step.checks ?? [];

  function complete() {
    showMessage('success', 'Success', 'You have completed the filling of consent form successfully.');
    toDashboard();
  }

  const onceSame = (goOn: () => void) => onceSameClient(form, goOn, consent.beforeTurn);

  /** Back is always allowed; forward only past the step's checks, and by one step. */
  function moveTo(target: number) {
    if (target < current) {
      form.tidy();
      setPlace(target);
      if (!runChecks(activeChecks(checks, fieldsData), form.read()).first) onceSame(() => saveStep(step));
      return;
    }
    if (!consent.passes(checks) || target > current + 1) return;
    onceSame(() => {
      if (target === steps.length) return saveAll(step, complete);
      setPlace(target);
      saveStep(step);
    });
  }

  /** The page works on the record, so that gets all of the wizard's entries first, and gives back what the page saved. */
  function seeAllSteps() {
    const { elementId } = form.read();
    if (!elementId) return reopenRoute(Routes.ADD_CONSENT_FORM_FULL);
    function openPage() {
      consent.share();
      reopenRoute(Routes.EDIT_CONSENT_FORM_FULL, { elementId });
    }
    if (consent.passes(checks)) onceSame(() => saveAll(step, openPage));
  }

  return (
    <Screen scrolls load={consent.load} hasFailed={consent.hasFailed} showsLoader={consent.isReady}>
      {consent.isReady ? (
        <FormPage
          top={<StepBar count={steps.length} current={current} onPress={moveTo} />}
          action="NEXT"
          onSubmit={() => moveTo(current + 1)}
          beside={
            current > 0 && (
              <FormButton outlined borderColor={Color.TRANSPARENT} click={() => moveTo(current - 1)}>
                BACK
              </FormButton>
            )
          }
        >
          <StepContent key={step.key} step={step} of={consent} map={map} onSeeAllSteps={seeAllSteps} />
        </FormPage>
      ) : (
        <ApiLoader />
      )}
    </Screen>
  );
}
