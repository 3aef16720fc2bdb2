import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SearchClient } from '@/components/clients/ExistingClient';
import { onceSameClient } from '@/components/clients/sameClient';
import { ClinicField, TreatmentsField } from '@/components/treatments/ClinicTreatmentFields';
import { useClinicTreatments } from '@/components/treatments/useClinicTreatments';
import {
  EmailInput,
  FormField,
  FormInput,
  FormPage,
  PickOne,
  Screen,
  TourContainer,
  TourStep,
  useForm,
} from '@/components/ui';
import { isOn, shortAmount } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePickList, useSave, useUser } from '@/store';
import { intervalSource } from '@/store/payments/pickSources';
import { Notice } from '../Notice';
import { newSubscription, subscriptionChecks, subscriptionRequestOf } from './subscriptionForm';

const TOUR = {
  name: {
    name: 'subscription_name',
    order: 1,
    text: 'Add the name of the treatment that the client will be paying for on subscription',
  },
  amount: {
    name: 'subscription_amount',
    order: 2,
    text: 'Add the cost of the treatment that the client will be paying for on subscription',
  },
  interval: { name: 'subscription_interval', order: 3, text: 'Select when subscription payment is due' },
};

export function NewClientSubscription() {
  const { elementId } = useParams(Routes.NEW_CLIENT_SUBSCRIPTION);
  const hasStripe = isOn(useUser()?.linked_stripe_account);
  const form = useForm(newSubscription(elementId));
  const [pickedName, setPickedName] = useState('');
  const practice = useClinicTreatments(form, { choosesOnlyClinic: true, priceText: shortAmount });
  const intervals = usePickList(intervalSource);
  const submit = useSave(Actions.clientSubscriptionSendWatcher);

  function load() {
    if (!intervals.isLoaded) intervals.load();
    if (!practice.clinics.isLoaded) practice.clinics.load();
  }

  const passes = () => form.passes(subscriptionChecks, { banner: 'Validate' });

  function submitSubscription() {
    // Whoever is not the same client has to be picked first.
    if (passes()) submit(subscriptionRequestOf(form.read()), () => closeTo(Routes.CLIENT_SUBSCRIPTIONS));
  }

  const send = () => passes() && onceSameClient(form, submitSubscription);

  return (
    <Screen scrolls load={load}>
      {hasStripe ? (
        <TourContainer runsOnceAs="NewClientSubscription" style={styles.page}>
          <FormPage action="SEND TO CLIENT" onSubmit={send}>
            {!elementId && (
              <FormField form={form} name="clientId">
                <SearchClient
                  form={form}
                  text={pickedName}
                  onPicked={(client) => setPickedName(client.cl_dt_name ?? '')}
                />
              </FormField>
            )}
            <FormInput form={form} name="clientName" label="Client Name" autoCapitalize="words" next="clientEmail" />
            <EmailInput form={form} name="clientEmail" label="Client Email" next="name" />
            <TourStep {...TOUR.name}>
              <FormInput form={form} name="name" label="Subscription Name" />
            </TourStep>
            <ClinicField of={practice} />
            <TreatmentsField of={practice} />
            <TourStep {...TOUR.amount}>
              <FormInput form={form} name="price" isAmount label="Subscription Amount" />
            </TourStep>
            <TourStep {...TOUR.interval}>
              <PickOne form={form} name="interval" list={intervals} label="Select interval" />
            </TourStep>
          </FormPage>
        </TourContainer>
      ) : (
        <Notice>Please connect the stripe account in order to create a subcription!</Notice>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
