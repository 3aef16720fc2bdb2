import { sameStored } from '@/constants';
import type { MedicalValues } from './medicalValues';

/**
 * What the client has changed since the form was `loaded`, where it was changed here too: the client has the last word.
 * New pictures stay beside the client's.
 */
export function newerDetails(stored: MedicalValues, { held, loaded }: Record<'held' | 'loaded', MedicalValues>) {
  const isContested = (name: keyof MedicalValues) =>
    held[name] !== loaded[name] && !sameStored(stored[name], loaded[name]) && !sameStored(stored[name], held[name]);
  const contested = (Object.keys(stored) as (keyof MedicalValues)[]).filter(isContested);
  const added = stored.pictures.filter((picture) => !loaded.pictures.some((old) => sameStored(old, picture)));
  const merged = { ...stored, pictures: [...held.pictures, ...added] };
  return Object.fromEntries(contested.map((name) => [name, merged[name]])) as Partial<MedicalValues>;
}
