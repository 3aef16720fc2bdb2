import type { ClientForm } from '@/components/clients/sameClient';
import type { Check } from '@/components/ui';
import { type Id, penniesOf } from '@/constants';
import type { ClientSubscriptionSendRequest } from '@/store/payments/types';

export const newSubscription = (clientId: Id = 0) => ({
  clientId,
  clientName: '',
  clientEmail: '',
  namedClient: undefined as ClientForm['namedClient'],
  name: '',
  clinicId: null as Id | null,
  treatmentIds: [] as Id[],
  price: '',
  interval: null as Id | null,
});

type Values = ReturnType<typeof newSubscription>;

export const subscriptionChecks: Check<Values>[] = [
  { field: 'clientId', when: (it) => !it.clientId, message: 'Please select the client to create subscription for!' },
  { field: 'clientName', when: (it) => !it.clientName.trim(), message: 'Please enter client name!' },
  { field: 'clientEmail', when: (it) => !it.clientEmail.trim(), message: 'Please enter client email!' },
  { field: 'name', when: (it) => !it.name.trim(), message: 'Please enter subscription name!' },
  { field: 'price', when: (it) => !penniesOf(it.price), message: 'Please enter subscription amount!' },
  { field: 'interval', when: (it) => !it.interval, message: 'Please select the interval of the subscription!' },
];

export const subscriptionRequestOf = (values: Values): ClientSubscriptionSendRequest => ({
  subscription_name: values.name,
  subscription_amount: values.price,
  subscription_interval: values.interval ?? '',
  client_id: values.clientId,
  client_name: values.clientName,
  client_email: values.clientEmail,
  clinic_id: values.clinicId ?? 0,
  // The server expects 0, not an empty list.
  treatments: values.treatmentIds.length ? values.treatmentIds : 0,
});
