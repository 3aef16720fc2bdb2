import { useState } from 'react';
import { type Id, sameId } from '@/constants/values';
import type { Failure, ResponseEnvelope } from '@/services/envelope';
import type { RequestCreator } from './creators';
import { dispatch } from './store';

type Choice = { id: Id; title: string };

type PickSource<Query, Data, Item> = {
  request: RequestCreator<Query, ResponseEnvelope<Data>>;
  query: NoInfer<Query>;
  itemsOf: (data: Data) => Item[];
  /** What a tap on the field says while there is nothing to choose. */
  emptyText?: string;
};

/** Declares where the choices for one kind of record come from. */
export const pickSource = <Query, Data, Item extends Choice>(source: PickSource<Query, Data, Item>) => source;

/** Gives each row the `id` and `title` that the choice fields read. */
export const titled = <Row>(rows: Row[], idField: keyof Row, titleField: keyof Row) =>
  rows.map((row) => ({ ...row, id: row[idField] as Id, title: String(row[titleField] ?? '') }));

export type PickList<Item extends Choice = Choice> = {
  /** Empty until the list has arrived. */
  items: Item[];
  emptyText?: string;
  find: (id: Id | null | undefined) => Item | undefined;
  findAll: (ids: Id[]) => Item[];
  /** The ids that still exist. While the list is missing that is all of them, so that a save loses none. */
  idsToSave: (ids: Id[]) => Id[];
};

/** A whole list to choose from. Forms hold only ids, so a stored choice shows as soon as its list has arrived. */
export function usePickList<Query, Data, Item extends Choice>(source: PickSource<Query, Data, Item>) {
  const [loaded, setLoaded] = useState<{ key: string; items: Item[] }>();
  const items = loaded?.items ?? [];
  const findAll = (ids: Id[]) => items.filter((item) => ids.some((id) => sameId(id, item.id)));

  /** `extra` joins the source's query. A failure keeps the items, unless they answered another query. */
  function load(
    extra?: Partial<Query>,
    resolve?: (items: Item[], data: Data) => void,
    reject?: (failure: Failure) => void,
  ) {
    const key = JSON.stringify(extra ?? {});
    setLoaded((old) => (old?.key === key ? old : undefined));
    const take = ({ data }: ResponseEnvelope<Data>) => {
      const arrived = source.itemsOf(data);
      setLoaded({ key, items: arrived });
      resolve?.(arrived, data);
    };
    dispatch(source.request({ ...source.query, ...extra }, take, reject));
  }

  const list: PickList<Item> = {
    items,
    emptyText: source.emptyText,
    find: (id) => items.find((item) => sameId(item.id, id)),
    findAll,
    idsToSave: (ids) => (loaded ? findAll(ids).map((item) => item.id) : ids),
  };
  return { ...list, load };
}
