// The web service keeps the messages; the event server only hurries them to the partner's device.
import { useEffect, useEffectEvent } from 'react';
import { CHAT_MODE } from '@/constants/config';
import { SocketClient, type SocketMessage } from '@/services/SocketClient';
import { Actions, sendInBackground } from '@/store';
import type { ChatMessageRecord, ChatSendPayload } from '@/store/chat/types';

const tellPartner = (record: ChatMessageRecord) =>
  SocketClient.send({
    to_id: record.pcm_to_id,
    mode: CHAT_MODE,
    message: record.pcm_message ?? '',
    from_id: record.pcm_from_id,
    messageObj: record,
    type: 'new_message',
  });

/** `onEnd` gets the messages that were made, oldest first, or nothing after a failure. */
export function sendToChat(payload: ChatSendPayload, onEnd: (sent?: ChatMessageRecord[]) => void) {
  const count = 'uploadConsentForm' in payload ? payload.uploadConsentForm.length : 1;
  sendInBackground(
    Actions.sendChatMessagesWatcher,
    payload,
    ({ data }) => {
      const sent = Array.isArray(data) ? data.slice(0, count).filter(Boolean) : [];
      sent.forEach(tellPartner);
      onEnd(sent);
    },
    () => onEnd(),
  );
}

/** Hears the chat's events, from any sender, until the screen leaves the stack. */
export function useLiveMessages(onMessage: (event: SocketMessage) => void) {
  const hear = useEffectEvent((event: SocketMessage) => {
    if (event.mode === CHAT_MODE && event.type === 'new_message') onMessage(event);
  });
  useEffect(() => SocketClient.subscribe((event) => hear(event)), []);
}
