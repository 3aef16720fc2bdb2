// The web service keeps the messages; the event server only hurries them to the partner's device.
import { useEffect, useEffectEvent } from 'react';
import { CHAT_MODE } from '@/constants/config';
import { onForeground } from '@/platform/foreground';
import { SocketClient, type SocketMessage } from '@/services/SocketClient';
import type { ChatMessageRecord } from '@/store/chat/types';

export const tellPartner = (record: ChatMessageRecord) =>
  SocketClient.send({
    to_id: record.pcm_to_id,
    mode: CHAT_MODE,
    message: record.pcm_message ?? '',
    from_id: record.pcm_from_id,
    messageObj: record,
    type: 'new_message',
  });

/**
 * Hears the chat's events, from any sender, until the screen leaves the stack. `onReturn` follows every return of the
 * connection or of the app: events may have been missed.
 */
export function useLiveMessages(onMessage: (event: SocketMessage) => void, onReturn: () => void) {
  const hear = useEffectEvent((event: SocketMessage) => {
    if (event.mode === CHAT_MODE && event.type === 'new_message') onMessage(event);
  });
  const catchUp = useEffectEvent(() => onReturn());
  useEffect(() => SocketClient.subscribe((event) => hear(event)), []);
  useEffect(() => SocketClient.onConnect(() => catchUp()), []);
  useEffect(() => onForeground(() => catchUp()), []);
}
