import { useState } from 'react';
import { showAlert } from '@/services/alerts';
import type { Failure } from '@/services/envelope';
import { refusalOf, useBriefText } from '../messageLine';

/** Sends the link to these recipients, or with `toAll` to every client. */
type Send = (recipients: string[], toAll: boolean, reject: (failure: Failure) => void) => void;

export type Recipients = ReturnType<typeof useRecipients>;

/** The addresses or numbers that get the booking link. "All clients" is never held: it belongs to one sending. */
export function useRecipients(send: Send) {
  const [chosen, setChosen] = useState<string[]>([]);
  const [error, tell] = useBriefText();
  const showRefusal = (failure: Failure) => tell(refusalOf(failure));
  const including = (recipient: string) => [...new Set([...chosen, recipient])];

  return {
    chosen,
    error,
    tell,
    add: (recipient?: string | null) => void (recipient && setChosen(including(recipient))),
    remove: (recipient: string) => setChosen(chosen.filter((other) => other !== recipient)),
    clear: () => setChosen([]),
    send: () => (chosen.length ? send(chosen, false, showRefusal) : tell('Please select a client to send the link!')),
    addAndSend(recipient: string) {
      setChosen(including(recipient));
      send(including(recipient), false, showRefusal);
    },
    sendToAll: () =>
      showAlert('Confirm', 'Are you sure you want to send link to all clients?', [
        { text: 'Cancel' },
        { text: 'Yes', onPress: () => send([], true, showRefusal) },
      ]),
  };
}
