import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  askToSend,
  ClientFields,
  ConsentEvidence,
  NOTHING_FORWARDED,
  NotesField,
  thankThen,
  useEvidence,
} from '@/components/prescriptions';
import { FormPage, Label, Ripple, Screen, useField, useForm } from '@/components/ui';
import { Color, size, TOUCH_TARGET } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useSave, useStore } from '@/store';
import { ownPrescriberRecord } from '@/store/prescribers/ownRecord';
import { startedAnew, startedFrom, type Step } from './choice';
import { ChoiceFields } from './ChoiceFields';
import { chooserOf } from './chooser';
import { gateOf } from './gate';
import { newRequest, requestChecks, requestOf, type RequestValues, valuesOf } from './requestValues';
import { Uploads } from './Uploads';

const INTRODUCTION =
  "To create a prescription, enter your clients information below. This information will be sent to the prescriber along with the items you are looking to purchase. Please bear-in-mind that your prescription order may be edited by the prescriber at their\u00a0discretion. All prescription fees and items will appear in your shop checkout under 'prescription items'.";

export function RequestPrescription() {
  const params = useParams(Routes.REQUEST_PRESCRIPTION);
  const gate = gateOf(useStore(ownPrescriberRecord));
  const form = useForm(newRequest());
  const [choice] = useField(form, 'choice');
  const evidence = useEvidence(form, 'You do not have any consent forms for this client!');
  const save = useSave(Actions.productPrescriptionRequestWatcher);
  // The page's key: its sheets close, and forget what was marked in them.
  const [round, setRound] = useState(0);

  function startWith(values: RequestValues, step: Step) {
    form.set(values);
    form.clearErrors();
    setRound((count) => count + 1);
    chooserOf(form).follow(step);
  }

  function startOver() {
    dispatch(Actions.prescriberFetchWatcher({}));
    const { prescriptionId } = params;
    if (!prescriptionId) {
      const { notes, uploads } = form.read();
      startWith({ ...newRequest(), notes, uploads }, startedAnew(params));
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
    // They were this client's, and would outlast the next start.
    form.set({ ...NOTHING_FORWARDED, notes: '', uploads: [] });
    thankThen(() => openRoute(Routes.PRESCRIPTION_REQUESTS, { reloadData: true }));
  }

  function send() {
    if (form.passes(requestChecks, { banner: 'Validation', fields: true, onlyFirst: true, clears: 'soon' }))
      askToSend(() => save(requestOf(form.read()), finish));
  }

  return (
    <Screen scrolls load={startOver} showsLoader={choice.sheet !== 'products'}>
      {gate ? (
        <Notice gate={gate} />
      ) : (
        <FormPage key={round} action="Send to Prescriber" onSubmit={send}>
          <Label bolder align="center" color={Color.DARK_GREY} fontSize={size(13, 20)}>
            {INTRODUCTION}
          </Label>
          <ChoiceFields form={form} />
          <ClientFields form={form} onToggled={evidence.onToggled} onPicked={evidence.onPicked} />
          <NotesField form={form} />
          <ConsentEvidence of={evidence} />
          <Uploads form={form} />
        </FormPage>
      )}
    </Screen>
  );
}

const NOTICE = { align: 'center', color: Color.DARK_GREY, fontSize: size(17, 28) } as const;

const Notice = ({ gate }: { gate: NonNullable<ReturnType<typeof gateOf>> }) => (
  <View style={styles.notice}>
    {gate === 'blocked' ? (
      <Label {...NOTICE}>Sorry but your account is blocked, so you can not create prescription!</Label>
    ) : (
      <>
        <Label {...NOTICE}>Please add your PIN expiry in order to create prescription.</Label>
        <Ripple role="link" onPress={() => openRoute(Routes.NON_PRESCRIBER_SETTINGS)} style={styles.link}>
          <Label {...NOTICE} color={Color.PRIMARY} style={styles.underlined}>
            Click here to add your PIN expiry
          </Label>
        </Ripple>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', gap: size(10, 20), padding: size(24, 64) },
  link: { justifyContent: 'center', minHeight: TOUCH_TARGET },
  underlined: { textDecorationLine: 'underline' },
});
