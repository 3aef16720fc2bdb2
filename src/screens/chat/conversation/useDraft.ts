import { useRef, useState } from 'react';
import type { Id } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import type { ChatMessageRecord, ChatSendPayload } from '@/store/chat/types';

export const MAX_FILES = 3;

/** What is being written to a partner, and its sending. */
export function useDraft(
  to_usr_id: Id,
  sendMessages: (payload: ChatSendPayload) => Promise<ChatMessageRecord[] | undefined>,
) {
  const [text, setText] = useState('');
  const [files, setFiles] = useState<PickedFile[]>([]);
  const [isSending, setSending] = useState(false);
  const outbox = useRef({ running: 0, failed: [] as string[] });

  /** A text leaves the box at once, so that the next can follow. Those that failed come back in their order. */
  async function sendText(message: string) {
    setText('');
    setSending(true);
    outbox.current.running += 1;
    const sent = await sendMessages({ to_usr_id, message });
    if (!sent) outbox.current.failed.push(message);
    outbox.current.running -= 1;
    if (outbox.current.running > 0) return;
    const failed = outbox.current.failed.splice(0);
    setText((typed) => [...failed, typed].filter(Boolean).join('\n'));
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
    type: (typed: string) => setText(files.length > 0 ? '' : typed),
    attach: (picked: PickedFile[]) => setFiles((held) => [...held, ...picked].slice(0, MAX_FILES)),
    detach: (file: PickedFile) => setFiles((held) => held.filter((other) => other !== file)),
    send() {
      if (!canSend) return;
      void (files.length > 0 ? sendFiles() : sendText(text));
    },
  };
}
