import { useState } from 'react';
import {
  askToSend,
  ClientFields,
  ConsentEvidence,
  NotesField,
  onceSamePatient,
  type Patients,
  thankThen,
} from '@/components/prescriptions';
import { type Form, FormPage, groupOf, Label, partOf, Screen, useForm } from '@/components/ui';
import { Color, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import type { ParamsOf } from '@/navigation/types';
import { Actions, dispatch, useSave, useStore } from '@/store';
import { ownPrescriberRecord } from '@/store/prescribers/ownRecord';
import { useCascade } from '../choice/cascade';
import { Departure } from '../choice/Departure';
import { productsLeftOut } from '../choice/departures';
import { PharmacyField } from '../choice/PharmacyField';
import { Products } from '../choice/Products';
import { RequestLeft } from '../choice/RequestLeft';
import { GateNotice } from '../GateNotice';
import { requestGateOf } from '../gates';
import { leaveForStatus } from '../leaveForStatus';
import { PrescriberField } from './PrescriberField';
import { newRequest, requestChecks, requestOf } from './requestValues';
import { pharmacyChosen, productsPicked } from './rules';
import { createRequestCascade } from './steps';
import { Uploads } from './Uploads';

const INTRODUCTION =
  "To create a prescription, enter your clients information below. This information will be sent to the prescriber along with the items you are looking to purchase. Please bear-in-mind that your prescription order may be edited by the prescriber at their\u00a0discretion. All prescription fees and items will appear in your shop checkout under 'prescription items'.";

export function RequestPrescription() {
  const params = useParams(Routes.REQUEST_PRESCRIPTION);
  return <Requesting key={JSON.stringify(params)} params={params} />;
}

function Requesting({ params }: { params: ParamsOf<'RequestPrescription'> }) {
  const gate = requestGateOf(useStore(ownPrescriberRecord));
  const form = useForm(newRequest(params));
  const [cascade] = useState(() => createRequestCascade(form));
  const patients: Form<Patients> = partOf(form);
  const patient = groupOf(patients, 'patient');
  const save = useSave(Actions.productPrescriptionRequestWatcher);
  useCascade(cascade, !gate);

  function send() {
    const showing = { banner: 'Validation', fields: true, onlyFirst: true, clears: 'soon' } as const;
    if (!cascade.isSettled() || !form.passes(requestChecks, showing)) return;
    onceSamePatient(patients, () => askToSend(() => save(requestOf(form.read()), () => thankThen(leaveForStatus))));
  }

  return (
    <Screen scrolls load={() => dispatch(Actions.prescriberFetchWatcher({}))}>
      {gate ? (
        <GateNotice gate={gate} settings={Routes.NON_PRESCRIBER_SETTINGS} />
      ) : (
        <FormPage action="Send to Prescriber" onSubmit={send}>
          <Label bolder align="center" color={Color.DARK_GREY} fontSize={size(13, 20)}>
            {INTRODUCTION}
          </Label>
          <PrescriberField form={form} cascade={cascade} />
          <PharmacyField
            form={form}
            cascade={cascade}
            onChoose={(pharmacy) => cascade.apply(pharmacyChosen, pharmacy)}
          />
          <Products
            form={form}
            cascade={cascade}
            title="Select Products"
            onPicked={(lines) => cascade.apply(productsPicked, lines)}
          />
          <Departure form={form} of={productsLeftOut} />
          <RequestLeft form={form} />
          <ClientFields form={patients} />
          <NotesField form={patients} />
          <ConsentEvidence form={patient} noFormsText="You do not have any consent forms for this client!" />
          <Uploads form={patient} />
        </FormPage>
      )}
    </Screen>
  );
}
