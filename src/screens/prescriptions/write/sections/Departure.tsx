import { useSyncExternalStore } from 'react';
import { NoteBox } from '@/components/ui';
import type { Prescription, SectionProps } from '../prescriptionValues';

/** Shows the text of one of `departures.ts` for as long as there is one. */
export function Departure({ form, of }: SectionProps & { of: (values: Prescription) => string }) {
  const text = useSyncExternalStore(form.values.subscribe, () => of(form.read()));
  return !!text && <NoteBox isWarning>{text}</NoteBox>;
}
