import { Actions } from '.';
import { ActionTypes } from './ActionTypes';
import { operationTable } from './operation';
import { STEMS } from './stems';

test('every action type has exactly one creator, but for the two reserved operations', () => {
  const creators = Object.values(Actions).filter((it) => typeof it === 'function') as (() => { type: string })[];
  const reserved = /^(GET_TREATMENT_LIST|PRESCRIBER_CONNECT_LIST_COUNT)_/;
  expect(creators.map((create) => create().type).sort()).toEqual(
    Object.keys(ActionTypes)
      .filter((type) => !reserved.test(type))
      .sort(),
  );
});

test('every operation but the two reserved ones has its worker', () => {
  const withoutWorker = STEMS.filter((stem) => !operationTable.has(`${stem}_WATCHER`));
  expect(withoutWorker.sort()).toEqual(['GET_TREATMENT_LIST', 'PRESCRIBER_CONNECT_LIST_COUNT']);
});
