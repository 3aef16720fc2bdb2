import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Screen, useForm } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, dispatch, useStore, useUser } from '@/store';
import { ownPrescriberRecord } from '@/store/prescribers/ownRecord';
import { GateNotice } from '../GateNotice';
import { writingGateOf } from '../gates';
import { createCascade } from './cascadeRunner';
import { passesChecks } from './prescriptionChecks';
import { PrescriptionForm } from './PrescriptionForm';
import { newPrescription, type Params } from './prescriptionValues';
import { VerificationSheet } from './VerificationSheet';

export function CreatePrescriptionRequest() {
  const params = useParams(Routes.CREATE_PRESCRIPTION_REQUEST);
  return <Writing key={JSON.stringify(params)} params={params} />;
}

function Writing({ params }: { params: Params }) {
  const user = useUser();
  const own = useStore(ownPrescriberRecord);
  const isFocused = useIsFocused();
  const form = useForm(newPrescription(params));
  const [cascade] = useState(() => createCascade(form, params));
  const [showVerificationModal, setShowVerificationModal] = useState(false);
  const gate = user && writingGateOf(user, own);
  const mayWrite = !!user && !gate;

  function load() {
    if (!user || writingGateOf(user)) dispatch(Actions.getProfileWatcher({}));
    dispatch(Actions.prescriberFetchWatcher({}));
  }

  // Not in `load`: a gate can also open while the screen keeps the focus.
  useEffect(() => {
    if (!isFocused || !mayWrite) return;
    cascade.resume();
    return cascade.suspend;
  }, [cascade, isFocused, mayWrite]);

  const leave = () => closeTo(Routes.PRESCRIPTION_REQUESTS, { clientId: undefined, reloadData: true });

  function initiateCreatePrescription() {
    const askForCode = () => setShowVerificationModal(true);
    // What is missing may be the matter of a load that failed.
    if (!passesChecks(form)) return cascade.resume();
    if (!cascade.awaits('questions')) return askForCode();
    showAlert('Warning', "The pharmacy's questions could not be loaded, so this prescription has no answers to them.", [
      { text: 'Continue', onPress: askForCode },
      { text: 'Try again', onPress: () => cascade.run('questions') },
    ]);
  }

  return (
    <Screen scrolls load={load} showsLoader={!showVerificationModal}>
      {gate && <GateNotice gate={gate} settings={Routes.PRESCRIBER_SETTINGS} />}
      {mayWrite && <PrescriptionForm form={form} cascade={cascade} onSubmit={initiateCreatePrescription} />}
      <VerificationSheet
        prescription={form}
        visible={showVerificationModal && mayWrite}
        onClose={() => setShowVerificationModal(false)}
        onSent={leave}
      />
    </Screen>
  );
}
