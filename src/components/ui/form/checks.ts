import { type FieldValue, type RuleName, validate } from '@/constants';

/** One check of a form. A message that depends on the values is a function of them. */
export type Check<Values> = {
  /** The field under which the message shows. */
  field?: keyof Values;
  when: (values: Values) => boolean;
  message: string | ((values: Values) => string);
};

export type FieldErrors<Values> = Partial<Record<keyof Values, string>>;

/** The check of a field by one of `validate`'s rules. */
export function rule<Values>(field: keyof Values, name: RuleName): Check<Values> {
  const message = (values: Values) => validate(name, values[field] as FieldValue) ?? '';
  return { field, when: (values) => message(values) !== '', message };
}

/** Runs all checks in order. Gives each field's first message, and the first of all. */
export function runChecks<Values>(checks: Check<Values>[], values: Values) {
  const errors: FieldErrors<Values> = {};
  let first: string | undefined;
  for (const { field, when, message } of checks) {
    if (!when(values)) continue;
    const text = typeof message === 'string' ? message : message(values);
    first ??= text;
    if (field) errors[field] ??= text;
  }
  return { errors, first };
}
