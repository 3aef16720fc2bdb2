import { countOf, type Outgoing } from '@/components/chat/conversations';
import type { Id } from '@/constants';
import type { ChatMessageRecord } from '@/store/chat/types';

/** A message as it shows. One that the server has not confirmed says so in place of its time. */
export type Drawn = ChatMessageRecord & { progress?: string };

const PROGRESS = { sending: 'Sending...', lost: 'Not confirmed yet', failed: 'Not sent' };

/** An outgoing message as what it will be, oldest first. */
export const drawnAs = ({ id, payload, status }: Outgoing, pcm_from_id: Id = 0): Drawn[] =>
  Array.from({ length: countOf(payload) }, (_, index) => ({
    pcm_id: `outgoing-${id}-${index}`,
    pcm_from_id,
    pcm_to_id: payload.to_usr_id,
    pcm_type: 'type' in payload ? 1 : 0,
    pcm_message: 'type' in payload ? undefined : payload.message,
    progress: PROGRESS[status],
  }));
