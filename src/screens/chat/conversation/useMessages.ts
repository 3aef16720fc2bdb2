import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { sendToChat, tellPartner, useLiveMessages } from '@/components/chat/liveChat';
import { type Id, sameId } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { type Failure, listOf, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, quietly, usePagedList, useUser } from '@/store';
import type { ChatMessageRecord, ChatSendPayload } from '@/store/chat/types';
import { madeFrom } from './madeFrom';
import { useReadMark } from './useReadMark';

/** A payload whose answer was lost, the messages from before it, and who waits to hear what became of it. */
type Lost = {
  payload: ChatSendPayload;
  before?: Set<string>;
  /** One look at the conversation has failed. */
  isMissed?: true;
  end: (made?: ChatMessageRecord[]) => void;
};

/** How long after a failure the newest messages are asked for again, in ms. */
const RETRY_TIME = 5000;

/** The messages of one conversation, newest first. */
export function useMessages(partnerId: Id) {
  const user = useUser();
  const [isUserMissing, setUserMissing] = useState(false);
  const [lastSentId, setLastSentId] = useState<Id>();
  const whileOnTop = useWhileOnTop();
  const readMark = useReadMark(partnerId);
  /** The ids that have been here; none before the first answer. */
  const known = useRef<Set<string>>(undefined);
  /** The ids of which it is known what they were sent as. */
  const claimed = useRef(new Set<string>());
  const lost = useRef<Lost[]>([]);
  const isOpen = useRef(false);
  /** The last load has failed. */
  const hasFailed = useRef(false);

  // A closed screen hears of no turned-up message, so what it could not send goes back to the draft.
  useEffect(() => {
    const waiting = lost.current;
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      waiting.splice(0).forEach(({ end }) => end());
    };
  }, []);

  const list = usePagedList({
    request(...parts: Parameters<typeof Actions.getChatMessagesWatcher>) {
      const load = Actions.getChatMessagesWatcher(...parts);
      // One message is enough for a connection that is away.
      return hasFailed.current ? quietly(load) : load;
    },
    query: { to_usr_id: partnerId },
    pageOf: (reply) => reply.data,
    idOf: (message) => message.pcm_id,
    onlyGrows: true,
    onAnswer({ data }, page) {
      hasFailed.current = false;
      const { elements } = listOf(data);
      if (page === 1) {
        takeTurnedUp(elements);
        readMark.note();
      }
      known.current ??= new Set();
      for (const { pcm_id } of elements) known.current.add(String(pcm_id));
    },
    onFailure() {
      hasFailed.current = true;
      for (const one of lost.current.splice(0)) {
        // A second look may find it yet; an empty conversation gets none by itself.
        if (one.isMissed || !known.current?.size) one.end();
        else lost.current.push({ ...one, isMissed: true });
      }
    },
  });

  // The messages on show do not tell that newer ones are missing, and nothing else may ask for them soon.
  const isBehind = list.status === 'failed' && list.rows.length > 0;
  const retry = useEffectEvent(whileOnTop(list.reload));
  useEffect(() => {
    if (!isBehind) return;
    const timer = setTimeout(() => retry(), RETRY_TIME);
    return () => clearTimeout(timer);
  }, [isBehind]);

  function reload() {
    const fail = (failure: Failure) => setUserMissing(!wasAbandoned(failure));
    if (!user) dispatch(Actions.getProfileWatcher({}, () => setUserMissing(false), fail));
    list.reload();
  }

  /** Own messages that turn up by themselves have lost their answer, so the partner's device was not told either. */
  function takeTurnedUp(latest: ChatMessageRecord[]) {
    const own = latest.filter((message) => sameId(message.pcm_to_id, partnerId)).reverse();
    own.filter(({ pcm_id }) => known.current && !known.current.has(String(pcm_id))).forEach(tellPartner);
    endLost(own);
  }

  function endLost(own: ChatMessageRecord[]) {
    for (const { payload, before, end } of lost.current.splice(0)) {
      // Not those new to the list: a look at it may have come between the message and the loss of its answer.
      const isFree = (id: string) => !!before && !before.has(id) && !claimed.current.has(id);
      const made = madeFrom(
        payload,
        own.filter(({ pcm_id }) => isFree(String(pcm_id))),
      );
      made?.forEach(claim);
      end(made);
    }
  }

  const claim = ({ pcm_id }: ChatMessageRecord) => void claimed.current.add(String(pcm_id));

  function show(message: ChatMessageRecord) {
    if (known.current?.has(String(message.pcm_id))) return;
    known.current?.add(String(message.pcm_id));
    list.prepend(message);
  }

  /** Gives nothing when no message was made. */
  async function send(payload: ChatSendPayload) {
    const before = known.current && new Set(known.current);
    const sent = await sendToChat(payload);
    if (sent === 'failed') return undefined;
    if (sent !== 'noAnswer') {
      sent.forEach(claim);
      sent.forEach(show);
    }
    const made = sent === 'noAnswer' ? await whatTurnsUp(payload, before) : sent;
    if (made) setLastSentId(made.at(-1)?.pcm_id);
    return made;
  }

  /** Waits for the next look at the conversation, which the list takes at once after a lost answer. */
  const whatTurnsUp = (payload: ChatSendPayload, before?: Set<string>) =>
    new Promise<ChatMessageRecord[] | undefined>((end) => {
      if (isOpen.current) lost.current.push({ payload, before, end });
      else end(undefined);
    });

  const catchUp = whileOnTop(reload);

  useLiveMessages(({ from_id, messageObj }) => {
    if (!sameId(from_id, partnerId)) return;
    // The record is whatever the other device has put there.
    const message = messageObj as ChatMessageRecord | null | undefined;
    const isOfThisChat = sameId(message?.pcm_from_id, partnerId) && sameId(message?.pcm_to_id, user?.usr_id);
    if (message?.pcm_id != null && isOfThisChat) show(message);
    // Others may have been missed before it.
    catchUp();
  }, catchUp);

  return {
    // Without the user nobody can tell whose a message is.
    list: user
      ? list
      : { ...list, reload, rows: [], status: isUserMissing ? ('failed' as const) : ('unknown' as const) },
    lastSentId,
    send,
    onScroll: readMark.onScroll,
  };
}
