import { useState } from 'react';
import { onceSamePatient } from '@/components/prescriptions';
import { partOf, Screen, useForm } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useStore, useUser } from '@/store';
import { ownPrescriberRecord } from '@/store/prescribers/ownRecord';
import { useCascade } from '../choice/cascade';
import { GateNotice } from '../GateNotice';
import { writingGateOf } from '../gates';
import { leaveForStatus } from '../leaveForStatus';
import { passesChecks } from './prescriptionChecks';
import { PrescriptionForm } from './PrescriptionForm';
import { newPrescription, type Params } from './prescriptionValues';
import { createWritingCascade } from './steps';
import { VerificationSheet } from './VerificationSheet';

export function CreatePrescriptionRequest() {
  const params = useParams(Routes.CREATE_PRESCRIPTION_REQUEST);
  return <Writing key={JSON.stringify(params)} params={params} />;
}

function Writing({ params }: { params: Params }) {
  const user = useUser();
  const own = useStore(ownPrescriberRecord);
  const form = useForm(newPrescription(params));
  const [cascade] = useState(() => createWritingCascade(form, params));
  const [showVerificationModal, setShowVerificationModal] = useState(false);
  const gate = user && writingGateOf(user, own);
  const mayWrite = !!user && !gate;

  function load() {
    if (!user || writingGateOf(user)) dispatch(Actions.getProfileWatcher({}));
    dispatch(Actions.prescriberFetchWatcher({}));
  }

  useCascade(cascade, mayWrite);

  function initiateCreatePrescription() {
    if (!cascade.isSettled() || !passesChecks(form)) return;
    onceSamePatient(partOf(form), () => setShowVerificationModal(true));
  }

  return (
    <Screen scrolls load={load} showsLoader={!showVerificationModal}>
      {gate && <GateNotice gate={gate} settings={Routes.PRESCRIBER_SETTINGS} />}
      {mayWrite && <PrescriptionForm form={form} cascade={cascade} onSubmit={initiateCreatePrescription} />}
      <VerificationSheet
        prescription={form}
        visible={showVerificationModal && mayWrite}
        onClose={() => setShowVerificationModal(false)}
        onSent={leaveForStatus}
      />
    </Screen>
  );
}
