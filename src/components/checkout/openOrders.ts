// The note of what may still be paid: a bank can report a payment late, and Android may end the app on its page.
import { type Id, StorageKey } from '@/constants';
import { storage } from '@/platform/storage';
import { readStoredUser } from '@/services/session';

/**
 * An order whose payment page was opened. `wasUnpaid`: since then the server has said once that it is not paid, or the
 * user has, while the server could not tell (`isGivenUp`).
 */
export type OpenOrder = { id: Id; wasUnpaid: boolean; isGivenUp?: boolean; placedAt: number };

/** Of several tries in a row. An older one is reported by now. */
const KEPT = 3;

/** In ms. What was unpaid for a week stays so, and is asked about no more. */
const WEEK = 7 * 24 * 60 * 60 * 1000;

const canBePaid = ({ wasUnpaid, placedAt }: OpenOrder) => !wasUnpaid || Date.now() - placedAt < WEEK;

/** What the device's store holds too, for when that fails. */
const held = new Map<string, OpenOrder[]>();

/** Each user has a note for each basket. It outlives a sign-out, and no other user sees it. */
async function keyOf(basket: string) {
  const { usr_id } = JSON.parse((await readStoredUser()) || '{}') as { usr_id?: Id };
  return `${StorageKey.OPEN_PAYMENT} ${usr_id ?? ''} ${basket}`;
}

/** The newest first. */
export async function openOrdersOf(basket: string): Promise<OpenOrder[]> {
  const key = await keyOf(basket);
  const stored = held.has(key) ? null : await storage.getItem(key).catch(() => null);
  return (held.get(key) ?? (JSON.parse(stored ?? '[]') as OpenOrder[])).filter(canBePaid);
}

export async function keepOpenOrders(basket: string, orders: OpenOrder[]) {
  const key = await keyOf(basket);
  const kept = orders.slice(0, KEPT);
  held.set(key, kept);
  await (kept.length > 0 ? storage.setItem(key, JSON.stringify(kept)) : storage.removeItem(key)).catch(() => {});
}
