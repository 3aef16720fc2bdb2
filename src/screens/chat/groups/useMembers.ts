import { useState } from 'react';
import { type Form, useField } from '@/components/ui';
import { type Id, sameId } from '@/constants';
import { listOf } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { Actions, answerTo, type Choice, usePagedList, useSave } from '@/store';
import type { GroupValues } from './groupChecks';

/** A group's members, as the editor handles them. */
export type Members = {
  shown: Choice[];
  /** Those not loaded yet included. */
  count: number;
  load?: () => void;
  hasFailed?: boolean;
  loadMore?: () => void;
  /** For the list to pick from, which marks the members. */
  loadAll?: () => void;
  change: (chosen: Choice[]) => void;
  remove: (member: Choice) => void;
  /** Those of now. `then` is not called when some of them could not be had. */
  withAllIds: (then: (ids: Id[]) => void) => void;
};

const idsOf = (members: Choice[]) => members.map(({ id }) => id);
const without = (members: Choice[], others: Choice[]) =>
  members.filter(({ id }) => !others.some((other) => sameId(other.id, id)));

/** Nothing is sent until the group is saved. */
export function useNewMembers(form: Form<GroupValues>): Members {
  const [shown, change] = useField(form, 'members');
  return {
    shown,
    count: shown.length,
    change,
    remove: (member) => change(without(shown, [member])),
    withAllIds: (then) => then(idsOf(shown)),
  };
}

/** They come page by page, and every change is sent at once. */
export function useStoredMembers(elementId: Id): Members {
  const save = useSave(Actions.createUserGroupsWatcher);
  const query = { elementId, limit: 20, 'dont-provide-users': true, 'users-list': true } as const;
  const [loadsAll, setLoadsAll] = useState(false);
  const list = usePagedList({
    request: Actions.getUserGroupWatcher,
    query,
    pageOf: (reply) => reply.data,
    idOf: (member) => member.ugu_usr_id,
    onAnswer: () => loadsAll && list.loadMore(),
  });
  const shown = list.rows.map(({ ugu_usr_id, user }) => ({ id: ugu_usr_id, title: user?.user_name ?? '' }));

  function change(chosen: Choice[]) {
    const [selected_users, remove_users] = [idsOf(without(chosen, shown)), idsOf(without(shown, chosen))];
    const showNew = () => {
      // Should the reload fail, a save must not bring the old members back.
      list.clear();
      list.reload();
    };
    // It may have gone through although its answer was lost.
    save({ 'request-from-type': 'update-users', selected_users, remove_users, elementId }, showNew, list.reload);
  }

  function loadAll() {
    setLoadsAll(true);
    list.loadMore();
  }

  const remove = ({ id }: Choice) =>
    save(
      { 'request-from-type': 'remove-users', user_id: id, elementId },
      () => list.remove((member) => sameId(member.ugu_usr_id, id)),
      list.reload,
    );

  /**
   * A save replaces the members by those it names. So all are read first: nobody may have scrolled to the later pages,
   * and another device may have removed somebody.
   */
  function withAllIds(then: (ids: Id[]) => void) {
    async function readOn(page: number, ids: Id[]): Promise<void> {
      const reply = await answerTo(Actions.getUserGroupWatcher, { ...query, page });
      if (!reply) return;
      const { elements, total } = listOf(reply.data);
      const unseen = elements.map((member) => member.ugu_usr_id).filter((id) => !ids.some((it) => sameId(it, id)));
      const all = [...ids, ...unseen];
      if (elements.length > 0 && all.length < total) await readOn(page + 1, all);
      else then(all);
    }
    // Held, as whoever left meanwhile would believe the group saved.
    void holdScreen(readOn(1, []));
  }

  return {
    shown,
    count: list.total,
    load: list.reload,
    hasFailed: list.status === 'failed' && shown.length === 0,
    loadMore: list.loadMore,
    loadAll,
    change,
    remove,
    withAllIds,
  };
}
