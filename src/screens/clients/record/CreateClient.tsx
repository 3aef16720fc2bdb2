import { useState } from 'react';
import { PasswordSheet } from '@/components/accounts/PasswordSheet';
import { useCorrecting } from '@/components/address/correction';
import { outdateHub } from '@/components/clients/outdateHub';
import { FormInput, FormPage, PictureStrip, Screen, useForm, useStored } from '@/components/ui';
import { type Id, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, usePickList, useSave, useUser } from '@/store';
import { guardsClients } from '@/store/accounts/user';
import { clientGroupSource } from '@/store/clients/pickSources';
import { FIVE_PICTURES } from './basics';
import { ContactFields, PersonFields } from './BasicFields';
import { Groups, IdentityPhoto, Landline, Portrait } from './CardFields';
import { CARD_ADDRESS, CARD_RULES, cardChecks, cardRequestOf, type CardValues, cardValuesOf } from './cardValues';

/** The record card of a new or a stored client. */
export function CreateClient() {
  const { elementId = 0 } = useParams(Routes.CREATE_CLIENT);
  return <Card key={elementId} elementId={elementId} />;
}

function Card({ elementId }: { elementId: Id }) {
  const form = useForm<CardValues>(cardValuesOf({}));
  const correctAddress = useCorrecting(form, CARD_ADDRESS);
  const groups = usePickList(clientGroupSource);
  const stored = useStored(form, {
    request: Actions.clientDirectoryDetailsWatcher,
    payload: { elementId, 'request-from': 'client_info' },
    valuesOf: ({ data }) => data?.elementObj && cardValuesOf(data.elementObj),
    rules: CARD_RULES,
    isNew: !elementId,
    passes: () => form.passes(cardChecks, { banner: 'Validation', fields: true, onlyFirst: true }),
  });
  /** The change that waits for the password. */
  const [guarded, setGuarded] = useState<() => void>();
  const needsPassword = guardsClients(useUser()) && !!elementId;
  const saveClient = useSave(Actions.createClientWatcher);

  function load() {
    stored.load();
    if (!groups.isLoaded) groups.load();
    // The password may have been turned on from another device.
    dispatch(Actions.getProfileWatcher({}));
  }

  // A new client's card gives way to the medical form: left beneath it, it could create the client again.
  function leave(newId?: Id) {
    outdateHub();
    if (!elementId && newId) closeTo(Routes.MEDICAL_FORM, { elementId: newId });
    else closeTo(Routes.DASHBOARD);
  }

  const doCreateClient = () =>
    stored.saveCurrent(() =>
      saveClient(cardRequestOf(elementId, form.read()), ({ data }) => leave(data?.element?.cl_dt_id)),
    );

  function guard(change: () => void) {
    if (needsPassword) setGuarded(() => change);
    else change();
  }

  function save() {
    if (!elementId || form.isFilled()) guard(doCreateClient);
  }

  return (
    <Screen scrolls load={load} hasFailed={stored.hasFailed}>
      <FormPage top={<Portrait form={form} elementId={elementId} guard={guard} />} action="SAVE" onSubmit={save}>
        <PersonFields form={form} onAddressEdited={correctAddress} />
        <Landline form={form} />
        <IdentityPhoto form={form} />
        <PictureStrip form={form} name="pictures" {...FIVE_PICTURES} />
        <Groups form={form} groups={groups} />
        <FormInput form={form} name="notes" label="Enter your notes" multiline noReturnKey height={size(90, 150)} />
        <ContactFields form={form} who="kin" />
        <ContactFields form={form} who="gp" />
      </FormPage>
      <PasswordSheet visible={!!guarded} onClose={() => setGuarded(undefined)} onPassed={() => guarded?.()} />
    </Screen>
  );
}
