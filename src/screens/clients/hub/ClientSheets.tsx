/*
 * Shows what follows the tap on a client's row: each sheet compares `view` with its own name, so
 * no two are visible together. The card's entries either switch the view or send a message through
 * `messages`, and closing changes only the view, so the client stays known to the callbacks. In
 * the view `passed` all sheets are hidden, until `useOpenedClient` moves on to `card`.
 */
import { PasswordSheet } from '@/components/accounts/PasswordSheet';
import { useUser } from '@/store';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import { hubCardOf } from '../directory/cardEntries';
import { ClientCard } from '../directory/ClientCard';
import { askToForwardMedicalForm } from '../medical/askToForward';
import { EmailSheet } from './EmailSheet';
import { PrescriberSheet } from './PrescriberSheet';
import type { useClientMessages } from './useClientMessages';
import type { useOpenedClient } from './useOpenedClient';

type Props = {
  opened: ReturnType<typeof useOpenedClient>;
  messages: ReturnType<typeof useClientMessages>;
  prescribers: ConnectRequestRecord[];
};

/** What a tap on a client leads to: the password, the card, and the card's messages. */
export function ClientSheets({ opened: { client, view, show, close }, messages, prescribers }: Props) {
  const user = useUser();
  // No client until the first row is opened. The return must stay below `useUser`, since hooks
  // have to run in every render.
  if (!client) return null;

  // Undefined until `writeTo` has made a form for this client, and the email sheet is not rendered
  // before that.
  const emailForm = messages.emailForms[client.id];
  const entries = hubCardOf(client, user, {
    // `writeTo` comes along with `show`: without a form the view `email` would have no sheet to
    // show.
    email() {
      messages.writeTo(client.id);
      show('email');
    },
    forwardToClient: () =>
      askToForwardMedicalForm(() => {
        close();
        messages.forwardToClient(client.id);
      }),
    forwardToPrescriber: () => show('prescriber'),
    hasPrescribers: prescribers.length > 0,
  });

  return (
    <>
      <PasswordSheet visible={view === 'password'} onClose={close} onPassed={() => show('passed')} />
      <ClientCard visible={view === 'card'} name={client.name ?? ''} entries={entries} onClose={close} />
      {emailForm && (
        <EmailSheet
          key={`email ${client.id}`}
          visible={view === 'email'}
          form={emailForm}
          onSend={() => {
            close();
            messages.email(client.id);
          }}
          onClose={close}
        />
      )}
      <PrescriberSheet
        // Who is chosen, is chosen for this client.
        key={client.id}
        visible={view === 'prescriber'}
        prescribers={prescribers}
        onSend={(prescriberId) => {
          close();
          messages.forwardToPrescriber(client.id, prescriberId);
        }}
        onClose={close}
      />
    </>
  );
}
