import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { conversationWith } from '@/components/chat/conversations';
import { useLiveMessages } from '@/components/chat/liveChat';
import { type Id, sameId } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { type Failure, listOf, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, quietly, usePagedList, useUser } from '@/store';
import type { ChatMessageRecord } from '@/store/chat/types';
import { type Drawn, drawnAs } from './drawnAs';
import { useReadMark } from './useReadMark';

/** How long after a failure the newest messages are asked for again, in ms. */
const RETRY_TIME = 5000;

/** The messages of one conversation, newest first, with those that are still on their way. */
export function useMessages(partnerId: Id) {
  const user = useUser();
  const [isUserMissing, setUserMissing] = useState(false);
  const whileOnTop = useWhileOnTop();
  const readMark = useReadMark(partnerId);
  const { state, onMade, look } = conversationWith(partnerId);
  const outgoing = useSyncExternalStore(state.subscribe, () => state.get().outgoing);
  const lastSentId = useSyncExternalStore(state.subscribe, () => state.get().lastSentId);
  /** The last load has failed. */
  const hasFailed = useRef(false);

  const list = usePagedList({
    request(...parts: Parameters<typeof Actions.getChatMessagesWatcher>) {
      const load = Actions.getChatMessagesWatcher(...parts);
      // One alert is enough for a connection that is away, and a message that is lost has its own.
      return hasFailed.current || state.get().outgoing.length ? quietly(load) : load;
    },
    query: { to_usr_id: partnerId },
    pageOf: (reply) => reply.data,
    idOf: (message) => message.pcm_id,
    onlyGrows: true,
    onAnswer({ data }, page) {
      hasFailed.current = false;
      if (page > 1) return;
      look(listOf(data).elements);
      readMark.note();
    },
    onFailure: () => void (hasFailed.current = true),
  });
  const rows: Drawn[] = [...outgoing.flatMap((message) => drawnAs(message, user?.usr_id)).reverse(), ...list.rows];

  const show = useEffectEvent((made: ChatMessageRecord[]) => made.forEach(list.prepend));
  useEffect(() => onMade((made) => show(made)), [onMade]);

  // The messages on show do not tell that newer ones are missing, and nothing else may ask for them soon.
  const isBehind = list.status === 'failed' && rows.length > 0;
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

  const catchUp = whileOnTop(reload);

  useLiveMessages(({ from_id, messageObj }) => {
    if (!sameId(from_id, partnerId)) return;
    // The record is whatever the other device has put there.
    const message = messageObj as ChatMessageRecord | null | undefined;
    const isOfThisChat = sameId(message?.pcm_from_id, partnerId) && sameId(message?.pcm_to_id, user?.usr_id);
    if (message?.pcm_id != null && isOfThisChat) list.prepend(message);
    // Others may have been missed before it.
    catchUp();
  }, catchUp);

  return {
    // Without the user nobody can tell whose a message is.
    list: user
      ? { ...list, rows }
      : { ...list, reload, rows: [], status: isUserMissing ? ('failed' as const) : ('unknown' as const) },
    lastSentId,
    onScroll: readMark.onScroll,
  };
}
