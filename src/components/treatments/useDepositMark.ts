import { useEffect } from 'react';
import type { Form } from '@/components/ui';

/** A deposit that was marked as too high loses its mark once another treatment or price has made it valid. */
export function useDepositMark<Values extends { deposit: string }>(form: Form<Values>, isTooHigh: boolean) {
  useEffect(() => (isTooHigh ? () => form.setError('deposit', '') : undefined), [form, isTooHigh]);
}
