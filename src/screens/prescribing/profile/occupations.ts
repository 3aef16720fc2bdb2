import { type Id, sameId } from '@/constants';
import type { Choice } from '@/store';

type Answer = { occupationsList?: Record<string, string> | null; prescriberOccupations?: Id[] | null };

export type Occupations = Record<'all' | 'presOccupations' | 'nonPresOccupations', Choice[]>;

export function occupationsOf({ occupationsList, prescriberOccupations }: Answer = {}): Occupations {
  const all = Object.entries(occupationsList ?? {}).map(([id, title]) => ({ id, title }));
  const prescribes = ({ id }: Choice) => prescriberOccupations?.some((key) => sameId(key, id));
  return { all, presOccupations: all.filter(prescribes), nonPresOccupations: all.filter((it) => !prescribes(it)) };
}

/** The key, if the list has it. */
export const keyIn = (list: readonly Choice[], key?: Id | null) => list.find(({ id }) => sameId(id, key))?.id ?? null;
