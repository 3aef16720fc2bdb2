import { countOf } from '@/components/chat/liveChat';
import { isOn } from '@/constants';
import type { ChatMessageRecord, ChatSendPayload } from '@/store/chat/types';

/** What was made of a payload whose answer was lost, among own messages that have turned up since, oldest first. */
export function madeFrom(payload: ChatSendPayload, turnedUp: ChatMessageRecord[]) {
  const isMade = ({ pcm_type, pcm_message }: ChatMessageRecord) =>
    'type' in payload ? isOn(pcm_type) : !isOn(pcm_type) && String(pcm_message).trim() === payload.message.trim();
  const made = turnedUp.filter(isMade).slice(0, countOf(payload));
  return made.length === countOf(payload) ? made : undefined;
}
