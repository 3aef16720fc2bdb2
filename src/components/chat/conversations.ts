// What is written to each partner, and what is on its way there. It belongs to the conversation and not to a screen:
// a notification may close that, and another may show the same conversation.
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { type Id, isOn, sameId, sameStored } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import { isInDoubt } from '@/services/envelope';
import { observable } from '@/services/observable';
import { onSignOut } from '@/services/session';
import { Actions, sendInBackground } from '@/store';
import type { ChatMessageRecord, ChatSendPayload } from '@/store/chat/types';
import { tellPartner } from './liveChat';

dayjs.extend(utc);

export const MAX_FILES = 3;

/** In minutes. The clocks of the device and of the web service may be this far apart. */
const CLOCK_GAP = 10;

/** A message that has left the box, until the conversation holds it. */
export type Outgoing = {
  id: number;
  payload: ChatSendPayload;
  /** The newest message when it left: null where there was none, and nothing where that was not known. */
  after?: Id | null;
  leftAt: dayjs.Dayjs;
  /**
   * - lost: it has had no answer. The next look at the conversation tells whether it was made.
   * - failed: it was not made, and goes back to the box when the others have left.
   */
  status: 'sending' | 'lost' | 'failed';
};

/** How many messages the web service makes of it. */
export const countOf = (payload: ChatSendPayload) =>
  'uploadConsentForm' in payload ? payload.uploadConsentForm.length : 1;

const textsIn = (payload: ChatSendPayload) => ('type' in payload ? [] : [payload.message]);
const filesIn = (payload: ChatSendPayload) => ('uploadConsentForm' in payload ? payload.uploadConsentForm : []);

let lastId = 0;

function startConversation(to_usr_id: Id) {
  const state = observable({ text: '', files: [] as PickedFile[], outgoing: [] as Outgoing[], lastSentId: 0 });
  const change = (part: Partial<ReturnType<typeof state.get>>) => state.set({ ...state.get(), ...part });
  const tellers = new Set<(made: ChatMessageRecord[]) => void>();
  let newest: Outgoing['after'];
  /** The ids of which it is known what they were sent as. */
  const claimed = new Set<string>();

  /** The conversation holds it. A look may have found that before its answer came. */
  function arrive({ id }: Outgoing, made: ChatMessageRecord[]) {
    const others = state.get().outgoing.filter((message) => message.id !== id);
    if (others.length === state.get().outgoing.length) return;
    change({ outgoing: others });
    newest = made.at(-1)?.pcm_id ?? newest;
    for (const { pcm_id } of made) claimed.add(String(pcm_id));
    tellers.forEach((tell) => tell(made));
    made.forEach(tellPartner);
    returnFailed();
  }

  const note = ({ id }: Outgoing, status: 'lost' | 'failed') =>
    change({ outgoing: state.get().outgoing.map((message) => (message.id === id ? { ...message, status } : message)) });

  /** All at once, so that they keep their order. */
  function returnFailed() {
    const { outgoing, text, files } = state.get();
    const failed = outgoing.filter(({ status }) => status === 'failed').map(({ payload }) => payload);
    if (!failed.length || outgoing.some(({ status }) => status === 'sending')) return;
    change({
      outgoing: outgoing.filter(({ status }) => status !== 'failed'),
      text: [...failed.flatMap(textsIn), text].filter(Boolean).join('\n'),
      files: [...failed.flatMap(filesIn), ...files].slice(0, MAX_FILES),
    });
  }

  /** What was made of it, oldest first, among the newest messages. */
  function findIn(latest: ChatMessageRecord[], { payload, after, leftAt, status }: Outgoing) {
    const isText = !('type' in payload);
    const isIt = ({ pcm_id, pcm_type, pcm_message }: ChatMessageRecord) =>
      !claimed.has(String(pcm_id)) &&
      (isText ? !isOn(pcm_type) && sameStored(pcm_message, payload.message) : isOn(pcm_type));
    const known = latest.findIndex(({ pcm_id }) => sameId(pcm_id, after));
    const own = latest.slice(0, known < 0 ? undefined : known).filter(({ pcm_to_id }) => sameId(pcm_to_id, to_usr_id));
    // Of a text that left before the conversation was known, only the newest message can be told to be it. The user
    // may have written the same before.
    const isNew = ({ created_at }: ChatMessageRecord) =>
      !dayjs.utc(created_at).isBefore(leftAt.subtract(CLOCK_GAP, 'minute'));
    const candidates = after !== undefined ? own : own.slice(0, isText && status === 'lost' ? 1 : 0).filter(isNew);
    const made = candidates.filter(isIt).reverse().slice(0, countOf(payload));
    return made.length === countOf(payload) ? made : undefined;
  }

  return {
    state,
    change,

    /** Ends with the request, whatever has become of it. */
    send(payload: ChatSendPayload) {
      const message: Outgoing = { id: ++lastId, payload, after: newest, leftAt: dayjs(), status: 'sending' };
      change({ outgoing: [...state.get().outgoing, message], lastSentId: message.id });
      return new Promise<void>((end) => {
        sendInBackground(
          Actions.sendChatMessagesWatcher,
          payload,
          ({ data }) => {
            end();
            arrive(message, Array.isArray(data) ? data.slice(0, countOf(payload)).filter(Boolean) : []);
          },
          (failure) => {
            end();
            note(message, isInDoubt(failure) ? 'lost' : 'failed');
            returnFailed();
          },
        );
      });
    },

    /** Tells of each message that was made, until the returned function is called. */
    onMade(tell: (made: ChatMessageRecord[]) => void) {
      tellers.add(tell);
      return () => void tellers.delete(tell);
    },

    /** Takes a look at the newest messages, newest first: what was sent may be among them. */
    look(latest: ChatMessageRecord[]) {
      for (const message of state.get().outgoing.filter(({ status }) => status !== 'failed')) {
        const made = findIn(latest, message);
        if (made) arrive(message, made);
        else if (message.status === 'lost') note(message, 'failed');
      }
      returnFailed();
      newest = latest.at(0)?.pcm_id ?? null;
    },
  };
}

const conversations = new Map<string, ReturnType<typeof startConversation>>();
onSignOut(() => conversations.clear());

export function conversationWith(partnerId: Id) {
  const conversation = conversations.get(String(partnerId)) ?? startConversation(partnerId);
  conversations.set(String(partnerId), conversation);
  return conversation;
}
