import type { Form } from '@/components/ui';
import { goBack, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import * as rules from './choice';
import type { Choice, ProductPage, Step } from './choice';
import type { RequestValues } from './requestValues';

const HOLIDAY =
  'This prescriber is currently on holiday, but you can still request to them. Do you want to select this prescriber?';
const MISSING_DETAILS =
  'Sorry but there are some details missing from your profile, please go to your Rx account and provide missing details, after that pharmacy will verify your account and then you will be able to create prescription!';
const MAINTENANCE = 'Pharmacy is currently under maintenance and will be back online early next week!';

/** Applies the rules of `choice.ts` to the form's choice as it then stands, and loads and asks what they call for. */
export function chooserOf(form: Form<RequestValues>) {
  const patch = (change: Partial<Choice>) => form.set({ choice: { ...form.read().choice, ...change } });

  const apply = <Facts extends unknown[]>(rule: (choice: Choice, ...facts: Facts) => Step, ...facts: Facts) =>
    follow(rule(form.read().choice, ...facts));

  function follow({ choice, connections, pharmacies, products, alert }: Step) {
    form.set({ choice });
    if (connections) loadConnections(choice);
    if (pharmacies) loadPharmacies(choice);
    if (products) loadProducts(choice, products);
    if (alert) warn(alert);
  }

  function loadConnections({ chosen }: Choice) {
    const query = { limit: -1, status: 'accepted', vendorId: chosen[0]?.id ?? 0 } as const;
    dispatch(Actions.prescriberConnectListWatcher(query, ({ data }) => apply(rules.connectionsArrived, data)));
  }

  function loadPharmacies({ prescriber }: Choice) {
    const query = {
      page: 1,
      'request-from': 'create-prescription',
      limit: -1,
      'behalf-of-prescriber': prescriber?.prescriber_id,
      vendorId: 0,
    } as const;
    dispatch(Actions.prescriberPharmaciesListWatcher(query, ({ data }) => apply(rules.pharmaciesArrived, data)));
  }

  function loadProducts(choice: Choice, asked: ProductPage) {
    const query = {
      page: asked.page,
      vendor: rules.vendorOf(choice),
      'request-from': 'create-prescription-app',
      action: 'create-prescription-list',
      sortBy: 'prd_price',
      sortOrder: 'asc',
      alpha_search: asked.search,
    } as const;
    patch({ isLoadingProducts: true, search: asked.search });
    dispatch(
      Actions.productListingWatcher(
        query,
        ({ data }) => apply(rules.productsArrived, asked, data),
        (failure) => wasAbandoned(failure) || patch({ isLoadingProducts: false }),
      ),
    );
  }

  function warn(alert: NonNullable<Step['alert']>) {
    switch (alert) {
      case 'holiday':
        return showAlert('Warning', HOLIDAY, [
          { text: 'No', onPress: () => apply(rules.prescriberDropped) },
          { text: 'Yes', onPress: () => apply(rules.prescriberKept) },
        ]);
      case 'missingDetails':
        return showAlert('Warning', MISSING_DETAILS, [
          { text: 'Cancel', onPress: goBack },
          { text: 'Ok', onPress: () => openRoute(Routes.NON_PRESCRIBER_SETTINGS) },
        ]);
      case 'maintenance':
        return showAlert('Warning', MAINTENANCE, [{ text: 'Ok', onPress: () => apply(rules.pharmacyDropped) }]);
    }
  }

  return { follow, apply, patch };
}
