import { act, renderHook } from '@testing-library/react-native';
import { sent, settle } from '../../tests/support/fakeService';
import { usePickList } from '.';
import { treatmentSource } from './practice/pickSources';

const PEELS = { success: true, data: { elements: [{ cln_treat_id: 7, cln_treat_name: 'Peel' }] } };

test("ids are judged only by a list that has arrived, and never by another clinic's", async () => {
  const { result } = renderHook(() => usePickList(treatmentSource));
  const load = (cln_id: number, reply: object) =>
    act(async () => {
      result.current.load({ cln_id });
      await settle();
      await sent.at(-1)!.reply(reply);
    });
  const judged = () => [result.current.find('7')?.title, result.current.isWhole];

  await load(1, PEELS);
  expect(judged()).toEqual(['Peel', true]);
  await load(1, { success: false });
  expect(judged()).toEqual(['Peel', true]);
  await load(2, { success: false });
  expect(judged()).toEqual([undefined, false]);
});

const treatments = (ids: number[], total: number) =>
  act(async () => {
    await settle();
    await sent
      .at(-1)!
      .reply({ success: true, data: { elements: ids.map((cln_treat_id) => ({ cln_treat_id })), total } });
  });

test('"not loaded yet" differs from "none", and emptying drops a reply on its way', async () => {
  const { result } = renderHook(() => usePickList(treatmentSource));
  act(() => result.current.load());
  await act(() => settle().then(() => sent[0].reply({ success: true, data: {} })));
  expect(result.current).toMatchObject({ isLoaded: true, emptyText: 'There is no treatment please add one' });

  act(() => result.current.load());
  act(() => result.current.clear());
  await treatments([1], 1);
  expect(result.current).toMatchObject({ items: [], emptyText: 'Please wait, treatments are loading...' });
});
