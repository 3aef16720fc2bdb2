import { listOf, type ListOf } from '@/services/envelope';

/** What the success of a paged list carries into the store. */
export function heldPage<Row>(data: ListOf<Row>, page = 1) {
  const { elements, total } = listOf(data);
  return { elementList: elements, totalCount: total, page };
}
