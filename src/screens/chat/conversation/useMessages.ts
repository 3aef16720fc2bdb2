import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { sendToChat, tellPartner, useLiveMessages } from '@/components/chat/liveChat';
import { type Id, sameId } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { type Failure, listOf, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, usePagedList, useUser } from '@/store';
import { quietly } from '@/store/creators';
import type { ChatMessageRecord, ChatSendPayload } from '@/store/chat/types';
import { madeFrom } from './lostAnswers';
import { useReadMark } from './useReadMark';

/** A payload whose answer was lost, and who waits to hear what became of it. */
type Lost = { payload: ChatSendPayload; end: (made?: ChatMessageRecord[]) => void };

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
  const lost = useRef<Lost[]>([]);
  const isOpen = useRef(false);
  const isRetry = useRef(false);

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
      return isRetry.current ? quietly(load) : load;
    },
    query: { to_usr_id: partnerId },
    pageOf: (reply) => reply.data,
    idOf: (message) => message.pcm_id,
    onlyGrows: true,
    onAnswer({ data }, page) {
      const { elements } = listOf(data);
      if (page === 1) {
        takeTurnedUp(elements);
        readMark.note();
      }
      known.current ??= new Set();
      for (const { pcm_id } of elements) known.current.add(String(pcm_id));
    },
    onFailure: () => endLost([]),
  });

  // The messages on show do not tell that newer ones are missing, and nothing else may ask for them soon.
  const isBehind = list.status === 'failed' && list.rows.length > 0;
  const retry = useEffectEvent(() => {
    isRetry.current = true;
    whileOnTop(list.reload)();
    isRetry.current = false;
  });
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
    const isNew = ({ pcm_id }: ChatMessageRecord) => !!known.current && !known.current.has(String(pcm_id));
    const turnedUp = latest.filter((message) => sameId(message.pcm_to_id, partnerId) && isNew(message)).reverse();
    turnedUp.forEach(tellPartner);
    endLost(turnedUp);
  }

  function endLost(turnedUp: ChatMessageRecord[]) {
    let left = turnedUp;
    for (const { payload, end } of lost.current.splice(0)) {
      const made = madeFrom(payload, left);
      left = left.filter((message) => !made?.includes(message));
      end(made);
    }
  }

  function show(message: ChatMessageRecord) {
    if (known.current?.has(String(message.pcm_id))) return;
    known.current?.add(String(message.pcm_id));
    list.prepend(message);
  }

  /** Gives nothing when no message was made. */
  async function send(payload: ChatSendPayload) {
    const sent = await sendToChat(payload);
    sent?.forEach(show);
    const made =
      sent ??
      (await new Promise<ChatMessageRecord[] | undefined>((end) => {
        if (!isOpen.current) return end(undefined);
        lost.current.push({ payload, end });
        // Else the next visit tells.
        whileOnTop(list.reload)();
      }));
    if (made) setLastSentId(made.at(-1)?.pcm_id);
    return made;
  }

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
