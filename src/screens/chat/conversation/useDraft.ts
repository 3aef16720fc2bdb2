import { useRef, useState, useSyncExternalStore } from 'react';
import type { Id } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import { observable } from '@/services/observable';
import { onSignOut } from '@/services/session';
import type { ChatMessageRecord, ChatSendPayload } from '@/store/chat/types';

export const MAX_FILES = 3;

/** What was typed to each partner. It outlives the screen, which a notification may close. */
const texts = new Map<string, ReturnType<typeof observable<string>>>();
onSignOut(() => texts.clear());

function textTo(partnerId: Id) {
  const text = texts.get(String(partnerId)) ?? observable('');
  texts.set(String(partnerId), text);
  return text;
}

/** What is being written to a partner, and its sending. */
export function useDraft(
  to_usr_id: Id,
  sendMessages: (payload: ChatSendPayload) => Promise<ChatMessageRecord[] | undefined>,
) {
  const [typed] = useState(() => textTo(to_usr_id));
  const text = useSyncExternalStore(typed.subscribe, typed.get);
  const [files, setFiles] = useState<PickedFile[]>([]);
  const [isSending, setSending] = useState(false);
  const outbox = useRef({ running: 0, failed: [] as string[] });

  /** A text leaves the box at once, so that the next can follow. Those that failed come back in their order. */
  async function sendText(message: string) {
    typed.set('');
    setSending(true);
    outbox.current.running += 1;
    const sent = await sendMessages({ to_usr_id, message });
    if (!sent) outbox.current.failed.push(message);
    outbox.current.running -= 1;
    if (outbox.current.running > 0) return;
    const failed = outbox.current.failed.splice(0);
    typed.set([...failed, typed.get()].filter(Boolean).join('\n'));
    setSending(false);
  }

  async function sendFiles() {
    setSending(true);
    const type = 'upload-filled-consent-form';
    const sent = await sendMessages({ message: 'message', to_usr_id, type, uploadConsentForm: files });
    if (sent) setFiles([]);
    setSending(false);
  }

  const canSend = files.length > 0 ? !isSending : text.trim() !== '';

  return {
    text,
    files,
    isSending,
    canSend,
    type: (latest: string) => typed.set(files.length > 0 ? '' : latest),
    attach: (picked: PickedFile[]) => setFiles((held) => [...held, ...picked].slice(0, MAX_FILES)),
    detach: (file: PickedFile) => setFiles((held) => held.filter((other) => other !== file)),
    send() {
      if (!canSend) return;
      void (files.length > 0 ? sendFiles() : sendText(text));
    },
  };
}
