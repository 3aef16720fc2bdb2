import { act, renderHook } from '@testing-library/react-native';
import { sent, settle } from '../../tests/support/fakeService';
import { alerts, dropAlerts } from '@/services/alerts';
import { Actions, dispatch, usePagedList } from '.';
import type { NotificationQuery, NotificationRecord } from './home/types';

type Query = Pick<NotificationQuery, 'type'> & { search?: string };
type More = Pick<Parameters<typeof usePagedList<object, unknown, NotificationRecord>>[0], 'cursorOf' | 'onlyGrows'>;

function setUp({ hasIds = true, ...more }: More & { hasIds?: boolean } = {}) {
  const { result, rerender } = renderHook(
    (query: Query) =>
      usePagedList({
        request: Actions.listNotificationsWatcher,
        query: { ...query, limit: 3 },
        ...more,
        pageOf: (reply) => reply.data,
        idOf: hasIds ? (row) => row.notf_id : undefined,
      }),
    { initialProps: { type: 'shop-only' } as Query },
  );
  const run = (step: (list: typeof result.current) => void) =>
    act(async () => {
      step(result.current);
      await settle();
    });
  return { result, rerender, run, ids: () => result.current.rows.map((row) => row.notf_id) };
}

const answer = (ids: unknown[], total: number, request = sent.at(-1)!) =>
  act(() => request.reply({ success: true, data: { elements: ids.map((notf_id) => ({ notf_id })), total } }));

const pagesAsked = () => sent.map(({ config }) => JSON.parse(config.data).page);

test('later pages add unseen rows, a failure keeps rows and page, and page 1 replaces', async () => {
  const { run, ids } = setUp();
  await run((list) => list.reload());
  await answer([1, 2, 3], 5);
  await run((list) => [list.loadMore(), list.loadMore()]);
  await act(() => sent[1].drop());
  await run((list) => list.loadMore());
  await answer(['3', 4], 5);
  await run((list) => list.loadMore());
  expect([ids(), pagesAsked()]).toEqual([
    [1, 2, 3, 4],
    [1, 2, 2],
  ]);

  await run((list) => list.reload());
  await answer([9], 1);
  expect(ids()).toEqual([9]);
});

test('a conversation keeps its older pages under a new page 1, unless that leaves a gap', async () => {
  const { run, ids } = setUp({ onlyGrows: true });
  await run((list) => list.reload());
  await answer([6, 5, 4], 6);
  await run((list) => list.loadMore());
  await answer([3, 2, 1], 6);
  await run((list) => list.prepend({ notf_id: 8 } as NotificationRecord));
  await run((list) => list.reload());
  await answer([8, 7, 6], 8);
  expect(ids()).toEqual([8, 7, 6, 5, 4, 3, 2, 1]);
  await run((list) => list.reload());
  await answer([12, 11, 10], 12);
  expect(ids()).toEqual([12, 11, 10]);
  await run((list) => list.loadMore());
  expect(pagesAsked()).toEqual([1, 2, 1, 1, 2]);
});

test('a new query starts at page 1 at once, and never mixes with the old one', async () => {
  const { run, rerender, ids } = setUp();
  await run((list) => list.reload());
  await answer([1, 2, 3], 6);
  await run((list) => list.loadMore());
  rerender({ type: 'shop-purchase' });
  await act(settle);
  await answer([4, 5, 6], 6, sent[1]);
  expect(ids()).toEqual([]);
  await answer([7], 1);
  expect([ids(), pagesAsked()]).toEqual([[7], [1, 2, 1]]);
});

test.each([true, false])('the row that moves up after a deletion is not skipped (ids: %s)', async (hasIds) => {
  const { run, ids } = setUp({ hasIds });
  await run((list) => list.reload());
  await answer([1, 2, 3], 5);
  await run((list) => list.remove((row) => row.notf_id === 2));
  await run((list) => list.loadMore());
  await answer([1, 3, 4], 4);
  await run((list) => list.loadMore());
  await answer([5], 4);
  expect([ids(), pagesAsked()]).toEqual([
    [1, 3, 4, 5],
    [1, 1, 2],
  ]);
});

test('a row is read again on its own page, and all others stay', async () => {
  const { run, ids, result } = setUp();
  await run((list) => list.reload());
  await answer([1, 2, 3], 9);
  await run((list) => list.loadMore());
  await answer([4, 5, 6], 9);
  await run((list) => list.reloadRow('5'));
  expect(pagesAsked().at(-1)).toBe(2);
  await act(() =>
    sent
      .at(-1)!
      .reply({ success: true, data: { elements: [{ notf_id: 5, notf_text: 'new' }, { notf_id: 7 }], total: 9 } }),
  );
  expect(ids()).toEqual([1, 2, 3, 4, 5, 6]);
  expect(result.current.rows[4]).toMatchObject({ notf_text: 'new' });
});

test('rows that are patched into the same record show once', async () => {
  const { run, ids } = setUp();
  await run((list) => list.reload());
  await answer([1, 2, 3], 3);
  await run((list) => list.patch((row) => (row.notf_id === 2 ? row : { ...row, notf_id: 9 })));
  expect(ids()).toEqual([9, 2]);
});

test('a search keeps the old rows until it has ended, and adds no page to them', async () => {
  const { run, rerender, ids, result } = setUp();
  await run((list) => list.reload());
  await answer([1, 2, 3], 6);
  rerender({ type: 'shop-only', search: 'a' });
  await act(settle);
  await run((list) => list.loadMore());
  expect([ids(), pagesAsked(), result.current.isFresh]).toEqual([[1, 2, 3], [1, 1], false]);
  await act(() => sent[1].drop());
  expect([ids(), result.current.status]).toEqual([[], 'failed']);

  await run((list) => list.reload());
  await answer([2], 1);
  expect([ids(), result.current.isFresh]).toEqual([[2], true]);
});

test('a reply that was asked for before a change does not undo it, also after a new search', async () => {
  const { run, rerender, ids, result } = setUp();
  await run((list) => list.reload());
  await answer([1, 2, 3], 3);
  const { remove } = result.current;
  rerender({ type: 'shop-only', search: 'a' });
  await act(settle);
  await run(() => remove((row) => row.notf_id === 2));
  await answer([1, 2], 2, sent[1]);
  expect(ids()).toEqual([1, 3]);
  await answer([1], 1);
  expect(ids()).toEqual([1]);
});

test('a renewal shows only what it brings, undoes no change, and leaves a list that was read further', async () => {
  const { run, ids, result } = setUp();
  await run((list) => list.reload());
  await answer([1, 2, 3], 5);
  dropAlerts();
  await run((list) => list.renew());
  await act(() => sent[1].drop());
  expect([ids(), result.current.status, alerts.get()]).toEqual([[1, 2, 3], 'settled', []]);

  await run((list) => list.renew());
  await run((list) => list.remove((row) => row.notf_id === 2));
  await answer([1, 2, 3], 5);
  expect(ids()).toEqual([1, 3]);
  await run((list) => list.renew());
  expect(result.current.status).toBe('settled');
  await answer([8, 1, 3], 6);
  expect(ids()).toEqual([8, 1, 3]);

  await run((list) => list.loadMore());
  await run((list) => list.renew());
  await answer([4, 5, 6], 6);
  await run((list) => list.renew());
  expect([ids(), pagesAsked()]).toEqual([
    [8, 1, 3, 4, 5, 6],
    [1, 1, 1, 1, 2],
  ]);
});

test.each([[{}], [[]], [null], [{ elements: null, total: 4 }]])('the reply %j is an empty list', async (data) => {
  const { run, result } = setUp();
  await run((list) => list.reload());
  await act(() => sent[0].reply({ success: true, data }));
  expect(result.current).toMatchObject({ rows: [], status: 'settled', hasMore: false });
});

test('a cursor takes the place of the page', async () => {
  const { run, ids } = setUp({ cursorOf: (row) => row.notf_id });
  await run((list) => list.reload());
  for (const [notf_id, hasMore] of [
    [7, true],
    [8, false],
  ]) {
    await act(() => sent.at(-1)!.reply({ success: true, data: { elements: [{ notf_id }], hasMore } }));
    await run((list) => list.loadMore());
  }
  expect(ids()).toEqual([7, 8]);
  expect(sent.map(({ config }) => JSON.parse(config.data))).toEqual([
    { type: 'shop-only', limit: 3, after: '' },
    { type: 'shop-only', limit: 3, after: 7 },
  ]);
});

test('a cancelled load is not taken for an empty list', async () => {
  const { run, result } = setUp();
  await run((list) => list.reload());
  await run(() => dispatch(Actions.cancelAllActiveRequest()));
  expect(result.current.status).toBe('unknown');
});
