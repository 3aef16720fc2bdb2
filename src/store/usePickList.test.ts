import { sent, settle } from '../../tests/support/fakeService';
import { act, renderHook } from '@testing-library/react-native';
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
  const judged = () => [result.current.find('7')?.title, result.current.idsToSave(['7', 8])];

  await load(1, PEELS);
  expect(judged()).toEqual(['Peel', [7]]);
  await load(1, { success: false });
  expect(judged()).toEqual(['Peel', [7]]);
  await load(2, { success: false });
  expect(judged()).toEqual([undefined, ['7', 8]]);
});
