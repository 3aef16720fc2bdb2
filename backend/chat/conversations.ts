/*
 * Keeps one list of chat messages for the whole backend and derives each conversation from it by
 * filtering on the two user ids. New messages go to the front and into a set of unread ones. The
 * list must stay newest first, because a connection's preview takes the first match as its latest
 * message.
 */
import { type Id, sameId } from '@/constants/values';
import type { UserRecord } from '@/store/accounts/types';
import type { ChatMessageRecord } from '@/store/chat/types';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import { shared } from '../area';
import type { Backend } from '../Backend';

/** The practitioner and the prescriber take turns. */
const EXCHANGE = [
  'Morning Daniel, do you have time for a video consultation this week?',
  'Of course. Thursday after two is free.',
  'Perfect. She is a returning client, with no change in her medical history.',
  'Please send me her consent form beforehand.',
  'Will do, thank you!',
  'The prescription is with the pharmacy now.',
];
const SEEDED = 66;

function seedMessages(backend: Backend) {
  const people = [backend.account('practitioner').user.usr_id, backend.account('prescriber').user.usr_id];
  // Even turns come from the practitioner and odd ones from the prescriber, which fits the six
  // alternating lines however often they repeat. Messages lie five hours apart: turn 0 is 66 × 5 =
  // 330 hours old and turn 65 five hours. They are made oldest first, hence the reversal.
  return Array.from({ length: SEEDED }, (_, turn): ChatMessageRecord => ({
    pcm_id: turn + 1,
    pcm_from_id: people[turn % 2],
    pcm_to_id: people[1 - (turn % 2)],
    pcm_type: 0,
    pcm_message: turn === 0 ? 'Thank you for accepting my request.' : EXCHANGE[turn % EXCHANGE.length],
    created_at: new Date(Date.now() - (SEEDED - turn) * 5 * 3_600_000).toISOString(),
  })).reverse();
}

/** Everybody's messages, newest first. */
export const chatOf = shared((backend) => ({ messages: seedMessages(backend), unread: new Set<ChatMessageRecord>() }));

/** With a `link` it is a document. */
export function addMessage(backend: Backend, from: Id, to: Id, text: string, link?: string) {
  const { messages, unread } = chatOf(backend);
  // The id follows from the list's length, so it stays unique only as long as messages are never
  // removed.
  const message: ChatMessageRecord = {
    pcm_id: messages.length + 1,
    pcm_from_id: Number(from),
    pcm_to_id: Number(to),
    pcm_type: link ? 1 : 0,
    pcm_message: text,
    additional_data: link ? { link } : null,
    created_at: new Date().toISOString(),
  };
  messages.unshift(message);
  // The set holds the same object as the list, so marking a message read means deleting that very
  // object.
  unread.add(message);
  return message;
}

/**
 * Checks one direction only; a conversation asks for both, while unread messages count just
 * towards the reader.
 */
const goes = (message: ChatMessageRecord, from: Id, to: Id) =>
  sameId(message.pcm_from_id, from) && sameId(message.pcm_to_id, to);

export const conversationOf = (backend: Backend, one: Id, other: Id) =>
  chatOf(backend).messages.filter((message) => goes(message, one, other) || goes(message, other, one));

/** What the user has not read, of one partner or of all. */
export const unreadOf = (backend: Backend, userId: Id, partnerId?: Id) =>
  [...chatOf(backend).unread].filter((message) => goes(message, partnerId ?? message.pcm_from_id, userId));

/** What a connection's row says of its conversation. */
export function chatFieldsOf(backend: Backend, { usr_id }: UserRecord, row: ConnectRequestRecord) {
  // The user may stand on either side of the connection, and the partner is whoever is on the
  // other.
  const partnerId = sameId(row.prescriber_user_id, usr_id) ? row.request_user_id : row.prescriber_user_id;
  // Undefined when the two have never written, which turns the preview fields into null.
  const last = conversationOf(backend, usr_id, partnerId).at(0);
  return {
    last_message: last?.pcm_message ?? null,
    message_sent_date: last?.created_at ?? null,
    unread_count: unreadOf(backend, usr_id, partnerId).length,
  };
}
