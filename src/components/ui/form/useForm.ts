import { useState, useSyncExternalStore } from 'react';
import { showMessage } from '@/constants';
import { observable } from '@/services/observable';
import { type Check, type FieldErrors, runChecks } from './checks';

/** How failed checks show: under their fields (the default), the first in the banner with this title, or both. */
type Showing = { fields?: boolean; banner?: string };

function createForm<Values extends object>(initial: Values) {
  const values = observable(initial);
  const errors = observable<FieldErrors<Values>>({});
  const inputs = new Map<keyof Values, { focus(): void } | null>();

  return {
    values,
    errors,
    /** The current values, for handlers. What is drawn follows a value with `useField`. */
    read: values.get,
    set: (change: Partial<Values>) => values.set({ ...values.get(), ...change }),
    setError: (name: keyof Values, error: string) => errors.set({ ...errors.get(), [name]: error }),
    register: (name: keyof Values, input: { focus(): void } | null) => void inputs.set(name, input),
    focus: (name: keyof Values) => inputs.get(name)?.focus(),

    /** Runs the checks, shows what failed, and tells whether all passed. */
    passes(checks: Check<Values>[], { fields, banner }: Showing = { fields: true }) {
      const result = runChecks(checks, values.get());
      if (fields) errors.set(result.errors);
      if (banner !== undefined && result.first) showMessage('error', banner, result.first);
      return !result.first;
    },
  };
}

export type Form<Values extends object> = ReturnType<typeof createForm<Values>>;

/** A form's values and messages. They live outside the screen's state, so that a letter redraws one field. */
export const useForm = <Values extends object>(initial: Values) => useState(() => createForm(initial))[0];

/** Follows one field: `const [clinic, setClinic, error] = useField(form, 'clinic')`. */
export function useField<Values extends object, Name extends keyof Values>(form: Form<Values>, name: Name) {
  const value = useSyncExternalStore(form.values.subscribe, () => form.read()[name]);
  const error = useSyncExternalStore(form.errors.subscribe, () => form.errors.get()[name]);
  const set = (next: Values[Name]) => form.set({ [name]: next } as unknown as Partial<Values>);
  return [value, set, error] as const;
}
