import { useSyncExternalStore } from 'react';
import { FormInput, InputText } from '@/components/ui';
import { size } from '@/constants';
import { useCurrency } from '@/store';
import { isFree, type SectionProps } from '../prescriptionValues';

/** A fee that was typed waits while the prescription is free. */
export function Fee({ form }: SectionProps) {
  const field = { label: 'Prescription service Price', prefix: useCurrency() };
  const costsNothing = useSyncExternalStore(form.values.subscribe, () => isFree(form.read()));
  if (costsNothing) return <InputText {...field} disabled value="0" fontSize={size(14, 24)} />;
  return <FormInput {...field} form={form} name="prescriptionPrice" isAmount />;
}
