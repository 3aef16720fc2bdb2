/*
 * Holds the unsent email texts per client and counts the messages under way, so that the screen
 * can show that something is being sent. Every send goes through `countIf`, and its success and
 * failure callbacks both lead to `end`.
 */
import { useState } from 'react';
import { createForm, type Form } from '@/components/ui';
import type { Id } from '@/constants';
import { Actions, sendInBackground } from '@/store';
import type { EmailText } from './EmailSheet';

const NO_TEXT: EmailText = { subject: '', message: '' };

/** The three things that a client's card sends. */
export function useClientMessages() {
  /** What is written to a client stays theirs until it has been sent. */
  const [emailForms, setEmailForms] = useState<Record<Id, Form<EmailText>>>({});
  // A count and not a flag, as sends may overlap: with two under way the first to end leaves 1,
  // and `isSending` stays true.
  const [running, setRunning] = useState(0);

  const end = () => setRunning((count) => count - 1);
  // A send that did not start must not be counted, or `isSending` could stay true for good.
  const countIf = (hasStarted: boolean) => hasStarted && setRunning((count) => count + 1);

  function email(clientId: Id) {
    const emailForm = emailForms[clientId];
    // Kept to compare by identity in `onSent`: the form is emptied only if it still holds this
    // very object.
    const text = emailForm.read();
    const onSent = () => {
      // The next mail may have been begun meanwhile.
      if (emailForm.read() === text) emailForm.set(NO_TEXT);
      end();
    };
    countIf(
      sendInBackground(
        Actions.sendClientPromotionalEmailWatcher,
        { clients: [clientId], ...text, 'request-from': 'app' },
        onSent,
        end,
      ),
    );
  }

  return {
    isSending: running > 0,
    emailForms,
    // The existing forms are spread last and win, so opening the email again keeps a text already
    // begun.
    writeTo: (clientId: Id) => setEmailForms((forms) => ({ [clientId]: createForm(NO_TEXT), ...forms })),
    email,
    forwardToClient: (elementId: Id) =>
      countIf(sendInBackground(Actions.clientForwardMedicalWatcher, { elementId }, end, end)),
    forwardToPrescriber: (elementId: Id, prescriber_id: Id) =>
      countIf(sendInBackground(Actions.clientSendMedicalToPrescriberWatcher, { elementId, prescriber_id }, end, end)),
  };
}
