// What a practitioner's request loads, and what it asks and tells the user.
import type { Form } from '@/components/ui';
import { showMessage } from '@/constants';
import { goBack, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { listOf } from '@/services/envelope';
import { Actions, dispatch, unseen } from '@/store';
import { type Cascade, createCascade, pharmacyQuery } from '../choice/cascade';
import type { RequestValues } from './requestValues';
import * as rules from './rules';

const HOLIDAY =
  'This prescriber is currently on holiday, but you can still request to them. Do you want to select this prescriber?';
const MISSING_DETAILS =
  'Sorry but there are some details missing from your profile, please go to your Rx account and provide missing details, after that pharmacy will verify your account and then you will be able to create prescription!';
export const NOBODY = 'You have not connected with any prescribers!';

const connectionsQuery = ({ selectedPharmacy }: RequestValues) =>
  ({ limit: -1, status: 'accepted', vendorId: selectedPharmacy[0]?.id ?? 0 }) as const;

export type RequestCascade = Cascade<RequestValues, rules.Step>;

export const createRequestCascade = (form: Form<RequestValues>): RequestCascade =>
  createCascade<RequestValues, rules.Step>(
    form,
    rules.firstStepOf(form.read()),
    ({ apply, awaiting, repeatLater, takeElement }) => ({
      request({ requestId }) {
        const [take, fail] = awaiting('request', rules.requestArrived);
        dispatch(
          Actions.prescriptionRequestDetailsWatcher(
            { elementId: requestId, type: 'prescriber' },
            takeElement(take),
            fail,
          ),
        );
      },
      connections: (values) =>
        dispatch(
          Actions.prescriberConnectListWatcher(
            connectionsQuery(values),
            ...awaiting('connections', rules.connectionsArrived),
          ),
        ),
      pharmacies({ selectedPrescriber }) {
        const query = pharmacyQuery(selectedPrescriber?.prescriber_id);
        dispatch(Actions.prescriberPharmaciesListWatcher(query, ...awaiting('pharmacies', rules.pharmaciesArrived)));
      },
      askAboutHoliday: () =>
        showAlert('Warning', HOLIDAY, [
          { text: 'No', onPress: () => apply(rules.prescriberDropped, undefined) },
          { text: 'Yes', onPress: () => apply(rules.prescriberKept, undefined) },
        ]),
      tellOfNobody: () => showMessage('warn', '', NOBODY),
      tellOfMissingDetails() {
        repeatLater('pharmacies');
        showAlert('Warning', MISSING_DETAILS, [
          { text: 'Cancel', onPress: goBack },
          { text: 'Ok', onPress: () => openRoute(Routes.NON_PRESCRIBER_SETTINGS) },
        ]);
      },
    }),
    (values) =>
      dispatch(
        unseen(
          Actions.prescriberConnectListWatcher(connectionsQuery(values), ({ data }) =>
            form.set({ connections: listOf(data).elements }),
          ),
        ),
      ),
  );
