import { useRef, useState } from 'react';
import { sendToChat } from '@/components/chat/liveChat';
import type { Id } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import type { ChatMessageRecord } from '@/store/chat/types';

export const MAX_FILES = 3;

/** What is being written to a partner, and its sending. */
export function useDraft(to_usr_id: Id, onSent: (message: ChatMessageRecord) => void) {
  const [text, setText] = useState('');
  const [files, setFiles] = useState<PickedFile[]>([]);
  const [isSending, setSending] = useState(false);
  const outbox = useRef({ running: 0, failed: [] as string[] });

  /** A text leaves the box at once, so that the next can follow. Those that failed come back in their order. */
  function sendText(message: string) {
    setText('');
    setSending(true);
    outbox.current.running += 1;
    sendToChat({ to_usr_id, message }, (sent) => {
      if (sent) sent.forEach(onSent);
      else outbox.current.failed.push(message);
      outbox.current.running -= 1;
      if (outbox.current.running > 0) return;
      const failed = outbox.current.failed.splice(0);
      setText((typed) => [...failed, typed].filter(Boolean).join('\n'));
      setSending(false);
    });
  }

  function sendFiles() {
    setSending(true);
    sendToChat(
      { message: 'message', to_usr_id, type: 'upload-filled-consent-form', uploadConsentForm: files },
      (sent) => {
        sent?.forEach(onSent);
        if (sent) setFiles([]);
        setSending(false);
      },
    );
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
      if (files.length > 0) sendFiles();
      else sendText(text);
    },
  };
}
