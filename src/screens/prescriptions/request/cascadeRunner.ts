import type { Form } from '@/components/ui';
import { goBack, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import { MAINTENANCE, pharmacyQuery, productQuery } from '../pharmacies';
import * as rules from './cascade';
import type { Choice, ProductPage, Outcome } from './cascade';
import type { RequestValues } from './requestValues';

const HOLIDAY =
  'This prescriber is currently on holiday, but you can still request to them. Do you want to select this prescriber?';
const MISSING_DETAILS =
  'Sorry but there are some details missing from your profile, please go to your Rx account and provide missing details, after that pharmacy will verify your account and then you will be able to create prescription!';

export type Cascade = ReturnType<typeof createCascade>;

/** Applies the rules of `cascade.ts` to the form's choice as it then stands, and loads and asks what they call for. */
export function createCascade(form: Form<RequestValues>) {
  /** The loads that have no answer yet: they failed, were cancelled, or are on their way. */
  const due = new Map<'connections' | 'pharmacies' | 'products', () => void>();
  const patch = (change: Partial<Choice>) => form.set({ choice: { ...form.read().choice, ...change } });

  const apply = <Facts extends unknown[]>(rule: (choice: Choice, ...facts: Facts) => Outcome, ...facts: Facts) =>
    follow(rule(form.read().choice, ...facts));

  function follow({ choice, connections, pharmacies, products, alert }: Outcome) {
    form.set({ choice });
    if (connections) loadConnections(choice);
    if (pharmacies) loadPharmacies(choice);
    if (products) loadProducts(choice, products);
    if (alert) warn(alert);
  }

  function begin(step: 'connections' | 'pharmacies' | 'products', load: () => void) {
    due.set(step, load);
    load();
  }

  function loadConnections({ chosen }: Choice) {
    const query = { limit: -1, status: 'accepted', vendorId: chosen[0]?.id ?? 0 } as const;
    begin('connections', () =>
      dispatch(
        Actions.prescriberConnectListWatcher(query, ({ data }) => {
          due.delete('connections');
          apply(rules.connectionsArrived, data);
        }),
      ),
    );
  }

  function loadPharmacies({ prescriber }: Choice) {
    const query = pharmacyQuery(prescriber?.prescriber_id);
    begin('pharmacies', () =>
      dispatch(
        Actions.prescriberPharmaciesListWatcher(query, ({ data }) => {
          due.delete('pharmacies');
          apply(rules.pharmaciesArrived, data);
        }),
      ),
    );
  }

  function loadProducts(choice: Choice, asked: ProductPage) {
    const query = productQuery(rules.vendorOf(choice), asked.search, asked.page);
    begin('products', () => {
      patch({ isLoadingProducts: true, search: asked.search });
      dispatch(
        Actions.productListingWatcher(
          query,
          ({ data }) => {
            due.delete('products');
            apply(rules.productsArrived, asked, data);
          },
          (failure) => wasAbandoned(failure) || patch({ isLoadingProducts: false }),
        ),
      );
    });
  }

  function warn(alert: NonNullable<Outcome['alert']>) {
    switch (alert) {
      case 'holiday':
        return showAlert('Warning', HOLIDAY, [
          { text: 'No', onPress: () => apply(rules.prescriberDropped) },
          { text: 'Yes', onPress: () => apply(rules.prescriberKept) },
        ]);
      case 'missingDetails':
        return showAlert('Warning', MISSING_DETAILS, [
          { text: 'Cancel', onPress: goBack },
          {
            text: 'Ok',
            onPress() {
              // The return shows whether they are complete.
              due.set('pharmacies', () => loadPharmacies(form.read().choice));
              openRoute(Routes.NON_PRESCRIBER_SETTINGS);
            },
          },
        ]);
      case 'maintenance':
        return showAlert('Warning', MAINTENANCE, [{ text: 'Ok', onPress: () => apply(rules.pharmacyDropped) }]);
    }
  }

  return {
    apply,
    patch,
    start(outcome: Outcome) {
      due.clear();
      follow(outcome);
    },
    /** Asks again for whatever has no answer yet. */
    resume: () => Array.from(due.values()).forEach((load) => load()),
  };
}
