/*
 * Prepares consent forms for a client and mails them. The client either comes with the route or is
 * typed in or searched for here, and that decides the path. For one handed in, the submit button
 * first opens the sheet for the mail text, whose Done button and close icon both send. Otherwise
 * the button sends directly, by way of onceSameClient. Both paths pass the same checks and end in
 * sendForm.
 */
import { useState } from 'react';
import { ExistingClient } from '@/components/clients/ExistingClient';
import { outdateHub } from '@/components/clients/outdateHub';
import { onceSameClient } from '@/components/clients/sameClient';
import {
  EmailInput,
  FormButton,
  FormInput,
  FormPage,
  InlineDateField,
  InlineSignatureField,
  Screen,
  Sheet,
  SheetHeading,
  Toggle,
  useField,
} from '@/components/ui';
import { isOn } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, useSave, useUser } from '@/store';
import { countryAllows, isPartner } from '@/store/accounts/user';
import type { ClientRouteParams } from '@/store/clients/types';
import { sendBodyOf } from './consentBodies';
import { sendChecks } from './consentChecks';
import { type ConsentForm, type ConsentValues, newValuesOf } from './consentValues';
import { Amounts } from './sections/Amounts';
import { Disclaimers, FormsField } from './sections/Forms';
import { Aftercare, ClinicAndTreatments } from './sections/Treatments';
import { toDashboard, useConsentForm } from './useConsentForm';

/** Mails consent forms to a client, who completes and signs them at home. */
export function ClientConsentForm() {
  const client = useParams(Routes.CLIENT_CONSENT_FORM);
  // The route can be opened again for another client, who must inherit nothing.
  return <FormToSend key={client.clientId} client={client} />;
}

function FormToSend({ client }: { client: Partial<ClientRouteParams> }) {
  const consent = useConsentForm('send', { client });
  // fieldsData decides which optional parts appear: the treatment date and the practitioner's
  // signature are left out unless it asks for them.
  const { form, fieldsData } = consent;
  const user = useUser();
  // Starts from the route, and can only go from true to false here, when the existing-client box
  // is unticked.
  const [isHandedIn, setHandedIn] = useState(!!client.clientId);
  const [isWriting, setWriting] = useState(false);
  const [namedClient] = useField(form, 'namedClient');
  // The client's card as it was handed over, laid over the values of a new form, so a field
  // missing from the card counts as empty. isLocked runs the checks on this and not on what is
  // being typed. If the card lacks an email, that field stays open while an address is typed,
  // instead of locking as soon as it passes.
  const handedIn = { ...newValuesOf(), ...namedClient };
  /** What the directory lacks, or what the form would refuse, can be put right here. */
  const isLocked = (field: keyof ConsentValues) =>
    isHandedIn && !sendChecks.some((check) => check.field === field && check.when(handedIn));
  const sendToClient = useSave(Actions.sendConsentFormToClientWatcher);

  // Closes the mail sheet before the checks, so that the form is in view again when one of them
  // refuses.
  function send() {
    setWriting(false);
    if (!consent.passes(sendChecks)) return;
    // Of a client who was handed in, only what the card lacks can be typed.
    if (isHandedIn) sendForm();
    else onceSameClient(form, sendForm, consent.beforeTurn);
  }

  // The form is read at the moment of sending, so changes made on the way through onceSameClient
  // are included.
  const sendForm = () =>
    sendToClient(sendBodyOf(form.read(), user), () => {
      // Comes before the move to the dashboard, so the hub is already marked as outdated when it
      // is shown.
      outdateHub();
      toDashboard();
    });

  return (
    <Screen scrolls load={consent.load} hasFailed={consent.hasFailed}>
      <FormPage action="Send" onSubmit={isHandedIn ? () => setWriting(true) : send}>
        <FormsField of={consent} />
        {!!fieldsData.treatment_date && (
          <InlineDateField form={form} name="date" label="Enter Treatment Date" onlyFutureDates />
        )}
        <ExistingClient
          form={form}
          disabled={isPartner(user)}
          hidesSearch={isHandedIn}
          beforeTurn={consent.beforeTurn}
          // Unticking empties the fields, so they must not stay locked.
          onToggled={(isExisting) => isExisting || setHandedIn(false)}
        />
        <FormInput
          form={form}
          name="clientFirstName"
          label="Enter First name"
          editable={!isLocked('clientFirstName')}
          next="clientSurname"
        />
        <FormInput
          form={form}
          name="clientSurname"
          label="Enter Last name"
          editable={!isLocked('clientSurname')}
          next="clientEmail"
        />
        <EmailInput form={form} name="clientEmail" label="Enter Email" editable={!isLocked('clientEmail')} />
        <Disclaimers of={consent} />
        {!!fieldsData.user_signature_file && (
          <InlineSignatureField form={form} name="practitionerSignature" label="Practitioner Signature" />
        )}
        <ClinicAndTreatments of={consent} />
        <Amounts of={consent} underDeposit={<OnlineDeposit form={form} />} />
        <Aftercare of={consent} />
      </FormPage>

      <Sheet
        scrolls
        label="Custom Mail Content"
        visible={isWriting}
        onClose={() => setWriting(false)}
        heading={<SheetHeading title="Custom Mail Content" icon="close" iconLabel="Close and send" onPress={send} />}
      >
        <FormInput multiline form={form} name="mailText" label="Enter your custom email content" />
        <FormButton click={send}>Done</FormButton>
      </Sheet>
    </Screen>
  );
}

const CONNECT_STRIPE =
  'Connect your stripe by logging into your account on our website in order to enable the deposit feature, For more feature please contact us.';

/**
 * Offers the switch for an online deposit, but not to partners or in countries that do not allow
 * it.
 */
function OnlineDeposit({ form }: { form: ConsentForm }) {
  const user = useUser();
  const [isOnline, setOnline] = useField(form, 'isDepositOnline');
  if (!countryAllows(user, 'strip_connect') || isPartner(user)) return null;
  // Takes the place of setOnline while no account is linked. The form's value is left alone, so
  // the switch stays where it was and the user learns why.
  const warn = () => showAlert('Warning', CONNECT_STRIPE, [{ text: 'Ok' }]);
  return (
    <Toggle
      label="Collect online deposit"
      value={isOnline}
      onValueChange={isOn(user?.linked_stripe_account) ? setOnline : warn}
    />
  );
}
