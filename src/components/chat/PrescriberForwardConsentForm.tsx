/*
 * A sheet with two steps for one chat: it lists the clients, then the filled consent forms of the
 * picked one. `clientId` alone decides the step, and with it the title. Each list has three
 * states: undefined while it loads, null after a failure, and an array once it is there. A picked
 * form comes back to `forward`, which asks first, then closes the sheet and hands both ids to the
 * partner's conversation.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import {
  ApiLoader,
  CARD_LIST,
  ChoiceList,
  EmptyText,
  LoadFailed,
  NoteBox,
  Sheet,
  TypingHeading,
} from '@/components/ui';
import { type Id, isOn, size } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { listOf } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { Actions, dispatch } from '@/store';
import type { ClientConsentFormEntry, ClientRecord } from '@/store/clients/types';
import { FilledFormCard } from '../consentForms/FilledFormCard';
import { conversationWith } from './conversations';

type Props = {
  showModal: boolean;
  /** The user id of the chat partner. */
  prescriberId?: Id;
  /** Turn `showModal` off here. */
  onClose: () => void;
};

/**
 * Spread into both requests, so the client list and the client's details are asked for with the
 * same origin.
 */
const ORIGIN = { 'request-from': 'prescriber-forward-filled-consent-forms' } as const;

const nameOf = (client: ClientRecord) => client.cl_dt_name ?? '';

/** Sends a filled consent form into a chat: first the client is chosen, then the form. */
export function PrescriberForwardConsentForm({ showModal, prescriberId, onClose }: Props) {
  /** Missing while they load, and null when that failed. */
  const [clients, setClients] = useState<ClientRecord[] | null>();
  const [clientId, setClientId] = useState<Id>();
  const title = clientId === undefined ? 'Select Client' : 'Select Consent Form';

  function loadClients() {
    // Only a list with clients in it is kept for later openings. A missing, failed or empty one is
    // asked for again.
    if (clients?.length) return;
    dispatch(
      Actions.getClientListWatcher(
        { limit: -1, ...ORIGIN },
        ({ data }) => setClients(listOf(data).elements),
        ({ kind }) => kind !== 'replaced' && setClients(null),
      ),
    );
  }
  // Reads the clients of the latest render, so the effect below can depend on `showModal` alone
  // and does not run again when the list arrives.
  const onShown = useEffectEvent(loadClients);
  useEffect(() => {
    if (showModal) onShown();
  }, [showModal]);

  // Undefined swaps the failure for the loading state. `loadClients` still sees the null of this
  // render, which passes its length check just as well.
  function retryClients() {
    setClients(undefined);
    loadClients();
  }

  // Follows `onHidden` and not `onClose`: the step goes back to the clients only then. An empty or
  // failed list is dropped too, so that the next opening starts as loading and not with the old
  // result.
  function reset() {
    setClientId(undefined);
    if (!clients?.length) setClients(undefined);
  }

  function forward(client_id: Id, filled_consent_form_id: Id) {
    if (prescriberId === undefined) return;
    askYesOrNo('Warning', 'Are you sure you want to send this consent form to prescriber?', () => {
      onClose();
      // The conversation takes a payload with a `type` for something other than text, and looks
      // for it among the typed messages.
      const type = 'forward-filled-consent-form';
      const { send } = conversationWith(prescriberId);
      // `send` resolves after success and failure alike, so the hold ends either way and the
      // outcome is left to the conversation.
      void holdScreen(send({ to_usr_id: prescriberId, type, client_id, filled_consent_form_id }));
    });
  }

  return (
    <Sheet
      label={title}
      visible={showModal}
      onClose={onClose}
      onHidden={reset}
      heading={<TypingHeading title={title} icon="close" iconLabel="Close" onPress={onClose} />}
      style={styles.fill}
    >
      {clientId === undefined ? (
        <>
          <NoteBox style={styles.note}>
            Select client to access their consent form to upload to the prescriber chat for the prescriber to view.
          </NoteBox>
          <ChoiceList
            items={clients ?? []}
            isLoading={clients === undefined}
            onRetry={clients === null ? retryClients : undefined}
            textOf={nameOf}
            search={{ noMatchText: 'No client found!' }}
            emptyText="No clients found!"
            isMarked={() => false}
            onPick={(client) => setClientId(client.cl_dt_id)}
          />
        </>
      ) : (
        <FormsOfClient clientId={clientId} onPick={(formId) => forward(clientId, formId)} />
      )}
    </Sheet>
  );
}

function FormsOfClient({ clientId, onPick }: { clientId: Id; onPick: (formId: Id) => void }) {
  const [forms, setForms] = useState<ClientConsentFormEntry[] | null>();
  function load() {
    // A reply without `consent_data` counts as an empty list. A request that ended as 'replaced'
    // changes nothing; any other failure stores null, which brings up the retry.
    dispatch(
      Actions.clientDirectoryDetailsWatcher(
        { elementId: clientId, ...ORIGIN },
        ({ data }) => setForms(data?.consent_data ?? []),
        ({ kind }) => kind !== 'replaced' && setForms(null),
      ),
    );
  }
  const onChosen = useEffectEvent(load);
  // `clientId` goes back to undefined between two clients, so each choice mounts this component
  // anew, with no forms of the client before.
  useEffect(() => onChosen(), [clientId]);

  function retry() {
    setForms(undefined);
    load();
  }

  return (
    <View style={styles.fill}>
      <FlatList
        data={forms}
        keyExtractor={(form) => String(form.consent_id)}
        contentContainerStyle={CARD_LIST}
        ListEmptyComponent={
          forms ? (
            <EmptyText text="No consent form available!" />
          ) : forms === null ? (
            <LoadFailed onRetry={retry} />
          ) : null
        }
        renderItem={({ item }) => (
          <FilledFormCard
            left={[item.consent_form_name, item.clinic_name]}
            right={[item.date]}
            isDraft={isOn(item.is_draft)}
            onPress={() => onPick(item.consent_id)}
          />
        )}
      />
      {forms === undefined && <ApiLoader />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  note: { marginHorizontal: size(16, 28), marginBottom: size(10, 16) },
});
