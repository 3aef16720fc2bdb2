// What a prescription loads, and of what it warns the prescriber.
import type { Form } from '@/components/ui';
import { goBack } from '@/navigation/openRoute';
import { showAlert } from '@/services/alerts';
import { type Failure, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, unseen } from '@/store';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';
import { type Cascade, createCascade, MAINTENANCE, pharmacyQuery } from '../choice/cascade';
import { pharmacyDropped } from '../choice/choice';
import { objectionOf } from './prescriptionChecks';
import { type Params, type Prescription, valuesOfRequest } from './prescriptionValues';
import * as rules from './rules';

export type WritingCascade = Cascade<Prescription, rules.Step>;

/**
 * Missing ids go out as 0: no pharmacy gives vendorId 0, no preselected party gives
 * selectedBehalfId 0. For the last entry, Number of a missing id is NaN, which is falsy, so the
 * parent request's id is tried next and then undefined.
 */
const connectionsQuery = (state: Prescription) =>
  ({
    status: 'accepted',
    limit: -1,
    vendorId: state.selectedPharmacy[0]?.id ?? 0,
    page: state.behalfUsersPage,
    selectedBehalfId: state.preSelectedData.partyId ?? 0,
    search: state.behalfUserSearch,
    'request-from': 'create-prescription',
    'single-practitioner-needed':
      Number(state.productPrescriptionRequestId) || state.parentPrescriptionRequestId || undefined,
  }) as const;

/**
 * Builds the cascade from three parts: the first step, judged from the form as it stands now, the
 * handlers for the steps, and the connection refresh.
 */
export function createWritingCascade(form: Form<Prescription>, params: Params): WritingCascade {
  // Asks for page 1 whatever page the form has reached. The reply is worked into form.read() at
  // the time it arrives, not into the state the query was built from.
  const renewConnections = (state: Prescription) =>
    dispatch(
      unseen(
        Actions.prescriberConnectListWatcher(connectionsQuery({ ...state, behalfUsersPage: 1 }), ({ data }) =>
          form.set(rules.connectionsRenewed(form.read(), data)),
        ),
      ),
    );
  return createCascade<Prescription, rules.Step>(
    form,
    rules.firstStepOf(form.read()),
    ({ apply, awaiting, leave, takeElement }) => ({
      // A productPrescriptionId wins over a prescriptionId and adds the prescriber type. The
      // loaded values replace the form's, and next names connections as the step to follow. Only
      // the success half of awaiting is taken, because a failure here leaves the screen unless the
      // request was abandoned.
      request() {
        const { productPrescriptionId, prescriptionId = 0 } = params;
        const payload = productPrescriptionId
          ? { elementId: productPrescriptionId, type: 'prescriber' }
          : { elementId: prescriptionId };
        const [take] = awaiting('request', (_, request: PrescriptionRequestRecord) => ({
          ...valuesOfRequest(request, params),
          next: ['connections'],
        }));
        dispatch(
          Actions.prescriptionRequestDetailsWatcher(
            payload,
            takeElement(take),
            (failure) => wasAbandoned(failure) || leave(),
          ),
        );
      },
      connections(state) {
        const [take, fail] = awaiting('connections', rules.connectionsArrived);
        // Turns the loading flag off before passing the failure on. An abandoned request leaves
        // the flag alone, but fail still hears of it.
        const stop = (failure: Failure) => {
          if (!wasAbandoned(failure)) form.set({ isLoadingUsers: false });
          fail(failure);
        };
        dispatch(Actions.prescriberConnectListWatcher(connectionsQuery(state), take, stop));
      },
      // With nobody selected to act for, the pharmacies are asked for with id 0.
      pharmacies({ selectedBehalfOf }) {
        const query = pharmacyQuery(selectedBehalfOf?.id ?? 0);
        dispatch(Actions.prescriberPharmaciesListWatcher(query, ...awaiting('pharmacies', rules.pharmaciesArrived)));
      },
      questions({ selectedPharmacy }) {
        const ids = selectedPharmacy.map(({ id }) => id);
        const [take, fail] = awaiting('questions', rules.questionsArrived);
        // Passes an empty reply through the same take as a real one, so having no pharmacy and
        // being refused both end the step as a success without questions.
        const haveNone = () => take({ data: {} });
        // The server refuses where a pharmacy has no questions.
        const stop = (failure: Failure) => (failure.kind === 'refused' ? haveNone() : fail(failure));
        if (ids.length) dispatch(Actions.pharmacyQuestionsWatcher({ ids }, take, stop));
        else haveNone();
      },
      warnOfPractitioner: (state) => showAlert('Warning', objectionOf(state), [{ text: 'Ok', onPress: goBack }]),
      // Ok goes back when the pharmacies came preselected, since dropping one would undo what the
      // screen was opened with. With an empty pharmacyIds the prescriber stays here and only the
      // pharmacy is dropped.
      warnOfMaintenance({ preSelectedData }) {
        const dropPharmacy = () => apply(pharmacyDropped, undefined);
        showAlert('Warning', MAINTENANCE, [
          { text: 'Ok', onPress: preSelectedData.pharmacyIds.length ? goBack : dropPharmacy },
        ]);
      },
    }),
    renewConnections,
  );
}
