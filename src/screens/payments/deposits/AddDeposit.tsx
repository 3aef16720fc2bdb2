import { useState } from 'react';
import { ExistingClient } from '@/components/clients/ExistingClient';
import { outdateHub } from '@/components/clients/outdateHub';
import { onceSameClient } from '@/components/clients/sameClient';
import { EmailInput, FormInput, FormPage, PickOne, Screen, useForm } from '@/components/ui';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, type Choice, pickListOf, usePickList, useSave } from '@/store';
import { clinicSource } from '@/store/practice/pickSources';
import { titled } from '@/store/usePickList';
import { depositChecks, depositRequestOf, NEW_DEPOSIT } from './depositForm';

export function AddDeposit() {
  const form = useForm(NEW_DEPOSIT);
  const submit = useSave(Actions.submitDirectDepositWatcher);
  const [expiries, setExpiries] = useState<Choice[]>([]);
  const clinics = usePickList(clinicSource, {
    query: { 'send-direct-deposit-expire-options': true },
    onLoaded(all, { expire_options }) {
      setExpiries(titled(expire_options, 'value', 'label'));
      if (all.length === 1) form.set({ clinicId: all[0].id });
    },
  });

  function request() {
    submit(depositRequestOf(form.read()), () => {
      // A client who was typed in may join the directory.
      if (!form.read().clientId) outdateHub();
      closeTo(Routes.DEPOSIT, { refreshList: true });
    });
  }

  const send = () => form.passes(depositChecks, { banner: 'Validation' }) && onceSameClient(form, request);

  return (
    <Screen scrolls load={() => clinics.load()} isFresh={clinics.isLoaded}>
      <FormPage action="SEND" onSubmit={send}>
        <ExistingClient form={form} />
        <FormInput form={form} name="clientName" label="Enter Name" autoCapitalize="words" next="clientEmail" />
        <EmailInput form={form} name="clientEmail" label="Enter Email" />
        <PickOne form={form} name="clinicId" list={clinics} label="Select Clinic" />
        <FormInput form={form} name="deposit" isAmount label="Deposit Amount" />
        <PickOne
          form={form}
          name="expiry"
          // They come with the clinics.
          list={{ ...clinics, ...pickListOf(expiries, 'Plese wait while options are being loaded!') }}
          label="Select Expire Option"
          title="Select how long deposit is valid to secure booking!"
        />
      </FormPage>
    </Screen>
  );
}
