// Carries out what the rules of `cascade.ts` ask for: the requests, the pause and the alerts.
import type { Form } from '@/components/ui';
import { goBack } from '@/navigation/openRoute';
import { showAlert } from '@/services/alerts';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import { MAINTENANCE, pharmacyQuery, productQuery, vendorsOf } from '../pharmacies';
import * as rules from './cascade';
import { type Params, type Prescription, valuesOfRequest } from './prescriptionValues';

/** Lets a sheet slide away before the next one, or an alert, comes. */
export const PAUSE = 1000;

type Rule<Input> = (state: Prescription, input: Input) => rules.Outcome;

export type Cascade = ReturnType<typeof createCascade>;

export function createCascade(form: Form<Prescription>, params: Params) {
  /** The loads that have no answer yet: they failed, were cancelled, or are on their way. */
  const due = new Set([rules.firstStepOf(form.read())]);
  // Answers count only while this is true. One that comes after `suspend` is ignored and its step
  // stays due, so `resume` asks again.
  let isRunning = false;
  let pause: ReturnType<typeof setTimeout> | undefined;

  // The change is stored before the next steps run, because each of them reads the form afresh.
  // After a pharmacy is chosen, for example, the product load must already see the new one.
  function apply<Input>(rule: Rule<Input>, input: Input) {
    const { next = [], ...change } = rule(form.read(), input);
    form.set(change);
    next.forEach(run);
  }

  // The table of steps is defined further down; that works because it is looked up only when a
  // step runs, after the setup has finished.
  const run = (step: rules.Step) => void STEPS[step](form.read());

  /** Notes that the step has begun, and gives the callback for its answer. */
  function awaiting<Data>(step: rules.Step, rule: Rule<Data>) {
    due.add(step);
    return ({ data }: { data: Data }) => {
      // Returning before the delete is what keeps the step due.
      if (!isRunning) return;
      due.delete(step);
      apply(rule, data);
    };
  }

  // The page is left when the details can't be had, by failure or by an answer without an element.
  // An abandoned request does not leave it: the step is still due and can be repeated. While
  // suspended, nothing navigates.
  function getRequestDetails() {
    const { productPrescriptionId, prescriptionId = 0 } = params;
    const payload = productPrescriptionId
      ? { elementId: productPrescriptionId, type: 'prescriber' }
      : { elementId: prescriptionId };
    const take = awaiting<Partial<Prescription>>('request', (_, values) => ({ ...values, next: ['practitioners'] }));
    const leave = () => isRunning && goBack();
    dispatch(
      Actions.prescriptionRequestDetailsWatcher(
        payload,
        ({ data }) => (data?.element ? take({ data: valuesOfRequest(data.element, params) }) : leave()),
        (failure) => wasAbandoned(failure) || leave(),
      ),
    );
  }

  // Only the first selected pharmacy goes into the query, or 0 if there is none. For the single
  // practitioner, a request id that is zero or not a number falls through to the parent id, and
  // then to undefined.
  function getPrescriberConnectList(state: Prescription) {
    const payload = {
      status: 'accepted',
      limit: -1,
      vendorId: state.selectedPharmacy[0]?.id ?? 0,
      page: state.behalfUsersPage,
      selectedBehalfId: state.preSelectedData.behalfOfUserId ?? 0,
      search: state.behalfUserSearch,
      'request-from': 'create-prescription',
      'single-practitioner-needed':
        Number(state.productPrescriptionRequestId) || state.parentPrescriptionRequestId || undefined,
    } as const;
    dispatch(Actions.prescriberConnectListWatcher(payload, awaiting('practitioners', rules.practitionersArrived)));
  }

  function getPrescriberPharmacies(state: Prescription) {
    const payload = pharmacyQuery(state.selectedBehalfOf?.id ?? 0);
    dispatch(Actions.prescriberPharmaciesListWatcher(payload, awaiting('pharmacies', rules.pharmaciesArrived)));
  }

  function getProductList(state: Prescription) {
    const vendors = vendorsOf(state.selectedPharmacy, state.prescriberPharmaciesData);
    // Without vendors a 0 is sent in place of an empty list.
    const payload = productQuery(vendors.length ? vendors : 0, state.productSearch);
    // An answer clears this flag through `productsArrived`, a real failure clears it below. After
    // an abandoned load it stays set, as the step is still due.
    form.set({ isLoadingProducts: true });
    dispatch(
      Actions.productListingWatcher(payload, awaiting('products', rules.productsArrived), (failure) => {
        if (!wasAbandoned(failure)) form.set({ isLoadingProducts: false });
      }),
    );
  }

  // Without a pharmacy nothing is sent and the step is not marked as due, so `resume` has no
  // question load to repeat on its account.
  function getPharmacyQuestions({ selectedPharmacy }: Prescription) {
    const ids = selectedPharmacy.map(({ id }) => id);
    if (ids.length) dispatch(Actions.pharmacyQuestionsWatcher({ ids }, awaiting('questions', rules.questionsArrived)));
  }

  const STEPS: Record<rules.Step, (state: Prescription) => void> = {
    request: getRequestDetails,
    practitioners: getPrescriberConnectList,
    pharmacies: getPrescriberPharmacies,
    products: getProductList,
    questions: getPharmacyQuestions,
    pause() {
      // Pharmacies that arrive twice within a second restart the wait, so it ends once. The pause
      // counts as due like a load: after `suspend` has cleared the timer, `resume` runs it from
      // the start.
      clearTimeout(pause);
      const end = awaiting('pause', rules.pauseEnded);
      pause = setTimeout(() => end({ data: undefined }), PAUSE);
    },
    warnOfPractitioner: ({ selectedBehalfOf }) =>
      showAlert('Warning', selectedBehalfOf?.invalid_non_prescriber_message ?? '', [{ text: 'Ok', onPress: goBack }]),
    // With a pre-selected pharmacy there is no other to turn to, so the prescriber is taken back.
    // Otherwise the pharmacy and what hangs on it are dropped, which makes room for another pick.
    warnOfMaintenance({ preSelectedData }) {
      const dropPharmacy = () => form.set({ selectedPharmacy: [], selectedProductsList: [], pharmacyQuestions: [] });
      showAlert('Warning', MAINTENANCE, [
        { text: 'Ok', onPress: preSelectedData.pharmacyIds.length ? goBack : dropPharmacy },
      ]);
    },
  };

  return {
    apply,
    run,
    awaits: (step: rules.Step) => due.has(step),
    /** Starts, or asks again for whatever has no answer yet. */
    resume() {
      isRunning = true;
      // Looping over a copy matters: a step that becomes due meanwhile is started by its own rule,
      // and the live set could hand it out a second time.
      Array.from(due).forEach(run);
    },
    // Requests under way are not cancelled here; their answers are merely ignored, while the timer
    // is really stopped.
    suspend() {
      isRunning = false;
      clearTimeout(pause);
    },
  };
}
