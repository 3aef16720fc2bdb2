import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Screen, useForm } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useStore, useUser } from '@/store';
import { ownPrescriberRecord } from '@/store/prescribers/ownRecord';
import { createCascade } from './cascadeRunner';
import { GateNotice } from './GateNotice';
import { gateOf } from './gates';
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
  const gate = user && gateOf(user, own);
  const mayWrite = !!user && !gate;

  function load() {
    if (!user || gateOf(user)) dispatch(Actions.getProfileWatcher({}));
    dispatch(Actions.prescriberFetchWatcher({}));
  }

  // Not in `load`: a gate can also open while the screen keeps the focus.
  useEffect(() => {
    if (!isFocused || !mayWrite) return;
    cascade.resume();
    return cascade.suspend;
  }, [cascade, isFocused, mayWrite]);

  const initiateCreatePrescription = () => setShowVerificationModal(passesChecks(form));

  return (
    <Screen scrolls load={load} showsLoader={!showVerificationModal}>
      {gate && <GateNotice gate={gate} />}
      {mayWrite && <PrescriptionForm form={form} cascade={cascade} onSubmit={initiateCreatePrescription} />}
      <VerificationSheet
        prescription={form}
        visible={showVerificationModal && mayWrite}
        onClose={() => setShowVerificationModal(false)}
      />
    </Screen>
  );
}
