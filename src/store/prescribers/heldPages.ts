// How the slice takes the pages of its three lists. Which page is asked for next is `usePagedList`'s matter.
import { type Id, sameId } from '@/constants/values';
import { listOf, type ListOf } from '@/services/envelope';

export type HeldPage<Row> = { elementList: Row[]; totalCount: number; page: number };

export function heldPage<Row>(data: ListOf<Row>, page = 1): HeldPage<Row> {
  const { elements, total } = listOf(data);
  return { elementList: elements, totalCount: total, page };
}

/** Page 1 starts afresh. A row that is held already is updated in its place. */
export function withPage<Row extends { id: Id }>(held: Row[], page: number, rows: Row[]) {
  const byId = new Map((page > 1 ? held : []).map((row) => [String(row.id), row]));
  for (const row of rows) byId.set(String(row.id), { ...byId.get(String(row.id)), ...row });
  return [...byId.values()];
}

/** The rows and their total, once the server has dropped one. */
export function withoutRow<Row extends { id: Id }>(held: Row[], total: number, id: Id | undefined) {
  const rows = held.filter((row) => !sameId(row.id, id));
  return { rows, total: total - (held.length - rows.length) };
}
