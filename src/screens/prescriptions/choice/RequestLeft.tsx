import { useSyncExternalStore } from 'react';
import { nameOf } from '@/components/clients/clientValues';
import { requestedIn, turnTo } from '@/components/prescriptions';
import { type Form, FormButton, partOf } from '@/components/ui';
import { Departure } from './Departure';
import { type Departing, requestLeftOpen } from './departures';

/** Tells that the form has left the patient of its request, and leads back to them. */
export function RequestLeft<Values extends Departing>({ form: whole }: { form: Form<Values> }) {
  const form: Form<Departing> = partOf(whole);
  const find = () => requestedIn(form.read());
  const name = useSyncExternalStore(form.values.subscribe, () => nameOf(find()));
  return (
    <>
      <Departure form={form} of={requestLeftOpen} />
      {!!name && (
        <FormButton outlined click={() => turnTo(partOf(form), find())}>
          {`Back to ${name}`}
        </FormButton>
      )}
    </>
  );
}
