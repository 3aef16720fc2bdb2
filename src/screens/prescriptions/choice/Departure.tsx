import { useSyncExternalStore } from 'react';
import { type Form, NoteBox, partOf } from '@/components/ui';
import type { Departing } from './departures';

type Props<Values extends Departing> = { form: Form<Values>; of: (values: Departing) => string };

/** Shows the text of one of `departures.ts` for as long as there is one. */
export function Departure<Values extends Departing>({ form: whole, of }: Props<Values>) {
  const form: Form<Departing> = partOf(whole);
  const text = useSyncExternalStore(form.values.subscribe, () => of(form.read()));
  return !!text && <NoteBox isWarning>{text}</NoteBox>;
}
