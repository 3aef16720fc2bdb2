import { useState } from 'react';
import {
  askToSend,
  ClientFields,
  ConsentEvidence,
  NotesField,
  thankThen,
  useEvidence,
} from '@/components/prescriptions';
import { FormPage, Label, Screen, useField, useForm } from '@/components/ui';
import { Color, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useSave, useStore } from '@/store';
import { ownPrescriberRecord } from '@/store/prescribers/ownRecord';
import { GateNotice } from '../GateNotice';
import { requestGateOf } from '../gates';
import { startedAnew, startedFrom, type Outcome } from './cascade';
import { ChoiceFields } from './ChoiceFields';
import { createCascade } from './cascadeRunner';
import { newRequest, requestChecks, requestOf, type RequestValues, valuesOf } from './requestValues';
import { Uploads } from './Uploads';

const INTRODUCTION =
  "To create a prescription, enter your clients information below. This information will be sent to the prescriber along with the items you are looking to purchase. Please bear-in-mind that your prescription order may be edited by the prescriber at their\u00a0discretion. All prescription fees and items will appear in your shop checkout under 'prescription items'.";

export function RequestPrescription() {
  const params = useParams(Routes.REQUEST_PRESCRIPTION);
  const gate = requestGateOf(useStore(ownPrescriberRecord));
  const form = useForm(newRequest());
  const [cascade] = useState(() => createCascade(form));
  const [choice] = useField(form, 'choice');
  const evidence = useEvidence(form, 'You do not have any consent forms for this client!');
  const save = useSave(Actions.productPrescriptionRequestWatcher);
  // The page's key: its sheets close, and forget what was marked in them.
  const [round, setRound] = useState(0);
  const [isStarted, setStarted] = useState(false);

  function startWith(values: RequestValues, outcome: Outcome) {
    form.set(values);
    form.clearErrors();
    setRound((count) => count + 1);
    cascade.start(outcome);
    setStarted(true);
  }

  function load() {
    dispatch(Actions.prescriberFetchWatcher({}));
    if (isStarted) cascade.resume();
    else startOver();
  }

  function startOver() {
    const { prescriptionId } = params;
    if (!prescriptionId) {
      startWith(newRequest(), startedAnew(params));
      return evidence.onToggled(false);
    }
    dispatch(
      Actions.prescriptionRequestDetailsWatcher({ elementId: prescriptionId, type: 'prescriber' }, ({ data }) => {
        const request = data?.element;
        if (!request) return;
        startWith(valuesOf(request, prescriptionId), startedFrom(request, params));
        evidence.loadFilledForms(request.client_id ?? 0, request.consent_form_id);
      }),
    );
  }

  function finish() {
    setStarted(false);
    thankThen(() => openRoute(Routes.PRESCRIPTION_REQUESTS, { reloadData: true }));
  }

  function send() {
    if (form.passes(requestChecks, { banner: 'Validation', fields: true, onlyFirst: true, clears: 'soon' }))
      askToSend(() => save(requestOf(form.read()), finish));
  }

  return (
    <Screen scrolls load={load} showsLoader={choice.sheet !== 'products'}>
      {gate ? (
        <GateNotice gate={gate} settings={Routes.NON_PRESCRIBER_SETTINGS} />
      ) : (
        <FormPage key={round} action="Send to Prescriber" onSubmit={send}>
          <Label bolder align="center" color={Color.DARK_GREY} fontSize={size(13, 20)}>
            {INTRODUCTION}
          </Label>
          <ChoiceFields form={form} cascade={cascade} />
          <ClientFields form={form} onToggled={evidence.onToggled} onPicked={evidence.onPicked} />
          <NotesField form={form} />
          <ConsentEvidence of={evidence} />
          <Uploads form={form} />
        </FormPage>
      )}
    </Screen>
  );
}
