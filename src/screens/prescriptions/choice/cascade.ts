// The machine of both prescription forms, in which each choice leads to the next load. The rules of a form take its
// values and an answer or a choice, and give what changes and which steps follow. This carries the steps out.
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { type Form, useField, useFieldPlace } from '@/components/ui';
import { type Id, showMessage } from '@/constants';
import { goBack } from '@/navigation/openRoute';
import { showAlert } from '@/services/alerts';
import { type Failure, listOf, SERVER_ERROR, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import type { PharmacyProductRecord } from '@/store/shop/types';
import { type PharmacyChoice, type ChoiceStep, needsProducts, pharmacyDropped, productsArrived } from './choice';

export type Outcome<Values, Step> = Partial<Values> & { next?: (Step | ChoiceStep)[] };
/** The rules of `choice.ts` serve every form. */
type Rule<Values, Input, Step> = (
  values: Values,
  input: Input,
) => Outcome<Values, Step> | Outcome<PharmacyChoice, never>;

export type Cascade<Values extends PharmacyChoice, Step extends string = never> = ReturnType<
  typeof createCascade<Values, Step>
>;

type Tools<Values, Step> = {
  apply: <Input>(rule: Rule<Values, Input, Step>, input: Input) => void;
  /** Notes that a step has begun, and gives the callbacks for its answer and its failure. */
  awaiting: <Data>(
    step: Step,
    rule: Rule<Values, Data, Step>,
  ) => readonly [take: (reply: { data: Data }) => void, fail: (failure: Failure) => void];
  /** The next return to the screen repeats the step. */
  repeatLater: (step: Step) => void;
  /** Closes the screen, unless the user has gone on. */
  leave: () => void;
  /** Takes the record of an answer; without one it says so, and closes the screen. */
  takeElement: <Data>(take: (reply: { data: Data }) => void) => (reply: { data?: { element?: Data } | null }) => void;
};

const UNSETTLED = 'Not everything has been loaded yet. Please check the form, and send it again.';
export const MAINTENANCE = 'Pharmacy is currently under maintenance and will be back online early next week!';

export function createCascade<Values extends PharmacyChoice, Step extends string>(
  form: Form<Values>,
  firstStep: Step | ChoiceStep,
  ownStepsOf: (tools: Tools<Values, Step>) => Record<Step, (values: Values) => void>,
  /** Asks again who is connected. That changes only what can be chosen. */
  renewConnections: (values: Values) => void,
) {
  type AnyStep = Step | ChoiceStep;
  /** The steps that have no answer yet: they failed, or are on their way. */
  const due = new Set<AnyStep>([firstStep]);
  let isRunning = false;
  let hasConnections = false;

  const run = (step: AnyStep) => steps[step](form.read());

  function apply<Input>(rule: Rule<Values, Input, Step>, input: Input) {
    const { next = [], ...change } = rule(form.read(), input);
    form.set(change as Partial<Values>);
    next.forEach(run);
  }

  function awaiting<Data>(step: AnyStep, rule: Rule<Values, Data, Step>) {
    due.add(step);
    function take({ data }: { data: Data }) {
      if (!isRunning) return;
      due.delete(step);
      hasConnections ||= step === 'connections';
      if (!due.size) note({ hasFailed: false });
      apply(rule, data);
    }
    const fail = (failure: Failure) =>
      wasAbandoned(failure) || note({ hasFailed: true, ...(step === 'products' && { isLoadingProducts: false }) });
    return [take, fail] as const;
  }

  const leave = () => isRunning && goBack();

  const takeElement: Tools<Values, Step>['takeElement'] =
    (take) =>
    ({ data }) => {
      if (data?.element) return take({ data: data.element });
      if (isRunning) showMessage('error', 'ERROR', SERVER_ERROR);
      leave();
    };

  const note = (change: Partial<PharmacyChoice>) => form.set(change as Partial<Values>);

  const steps: Record<AnyStep, (values: Values) => void> = {
    products(values: Values) {
      const [take, fail] = awaiting('products', productsArrived);
      // Asked for the products of no pharmacy, the server would list those of all.
      if (values.hasNoPharmacies) return take({ data: listOf<PharmacyProductRecord>(undefined) });
      note({ isLoadingProducts: true });
      dispatch(Actions.productListingWatcher(productQuery(values), take, fail));
    },
    warnOfMaintenance: () =>
      showAlert('Warning', MAINTENANCE, [{ text: 'Ok', onPress: () => apply(pharmacyDropped, undefined) }]),
    ...ownStepsOf({ apply, awaiting, repeatLater: (step) => void due.add(step), leave, takeElement }),
  };

  /** Starts, or asks again for whatever has no answer yet. */
  function resume() {
    isRunning = true;
    Array.from(due).forEach(run);
  }

  return {
    apply,
    run,
    resume,
    /** A connection may have been accepted while another screen was open. */
    renew() {
      if (hasConnections && !due.has('connections' as Step)) renewConnections(form.read());
    },
    suspend() {
      isRunning = false;
    },
    /**
     * Asked before the checks of a form that is to be sent. What it lacks or holds may be the matter of a load that
     * failed, such as the pharmacy of an earlier prescriber. So that is loaded first, for the user to look at.
     */
    isSettled() {
      if (Array.from(due).every((step) => step === 'products' && !needsProducts(form.read()))) return true;
      showMessage('warn', '', UNSETTLED);
      resume();
      return false;
    },
  };
}

/** Runs the cascade while its screen has the focus and nothing keeps the user from the form. */
export function useCascade(
  { resume, renew, suspend }: Pick<Cascade<PharmacyChoice>, 'resume' | 'renew' | 'suspend'>,
  mayRun: boolean,
) {
  const isRunning = useIsFocused() && mayRun;
  // Not in the screen's `load`: what keeps the user out can also end while the screen keeps the focus.
  useEffect(() => {
    if (!isRunning) return;
    resume();
    renew();
    return suspend;
  }, [resume, renew, suspend, isRunning]);
}

/** What the dropdown of a choice shows of its failures. A list may be missing as its load failed: a tap repeats that. */
export function useCascadeField<Values extends PharmacyChoice>(
  form: Form<Values>,
  { resume }: Pick<Cascade<Values>, 'resume'>,
  name: keyof Values & string,
) {
  const [hasFailed] = useField(form, 'hasFailed');
  const [, , error] = useField(form, name);
  const ref = useFieldPlace(form, name);
  return { ref, error, showError: hasFailed, onShowError: resume };
}

/** `partyId` is the record id of the other party. */
export const pharmacyQuery = (partyId: Id | undefined) =>
  ({
    page: 1,
    'request-from': 'create-prescription',
    limit: -1,
    'behalf-of-prescriber': partyId,
    vendorId: 0,
  }) as const;

/** Asks for the products of the first chosen pharmacy, else of all on offer; 0 stands for every pharmacy. */
function productQuery({ selectedPharmacy, prescriberPharmaciesData, productPage, productSearch }: PharmacyChoice) {
  const vendors = selectedPharmacy.length ? selectedPharmacy.slice(0, 1) : prescriberPharmaciesData;
  return {
    page: productPage,
    vendor: vendors.length ? vendors.map(({ id }) => id) : 0,
    'request-from': 'create-prescription-app',
    action: 'create-prescription-list',
    sortBy: 'prd_price',
    sortOrder: 'asc',
    alpha_search: productSearch,
  } as const;
}
