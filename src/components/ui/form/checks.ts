import { type FieldValue, type RuleName, validate } from '@/constants';

/** A field of the form, or of one of its rows: "questions.2.text". */
export type FieldPath<Values> = keyof Values | `${string}.${string}`;

/** One check of a form. A message that depends on the values is a function of them. */
export type Check<Values> = {
  /** The field under which the message shows. Without one it shows in the form's `FormMessage`. */
  field?: FieldPath<Values>;
  /** The field that gets a red frame when its message shows in the `FormMessage`. */
  marks?: keyof Values;
  when: (values: Values) => boolean;
  message: string | ((values: Values) => string);
};

type FieldErrors<Values> = Partial<Record<FieldPath<Values>, string>>;

/** The names of the fields that hold a `Held`. */
export type FieldOf<Values, Held> = { [Name in keyof Values]: Values[Name] extends Held ? Name : never }[keyof Values];

export type RowOf<List> = List extends readonly (infer Row extends object)[] ? Row : never;

const textOf = <Values>({ message }: Check<Values>, values: Values) =>
  typeof message === 'string' ? message : message(values);

/** The check of a field by one of `validate`'s rules. */
export function rule<Values>(field: keyof Values, name: RuleName): Check<Values> {
  const message = (values: Values) => validate(name, values[field] as FieldValue) ?? '';
  return { field, when: (values) => message(values) !== '', message };
}

/** A text of blanks passes. */
export const filled = <Values>(field: keyof Values, message: string): Check<Values> => ({
  field,
  when: (values) => !values[field],
  message,
});

/** Like `rule`, with a message of the form's own. An empty field passes. */
export const matching = <Values>(field: keyof Values, name: RuleName, message: string): Check<Values> => ({
  field,
  when: (values) => !!values[field] && !!validate(name, values[field] as FieldValue),
  message,
});

/** The checks of a record among the values (`groupOf`). */
export const ofGroup = <Name extends string, Group>(name: Name, checks: Check<Group>[]): Check<Record<Name, Group>>[] =>
  checks.map((check) => ({
    field: check.field && (`${name}.${String(check.field)}` as const),
    when: (values) => check.when(values[name]),
    message: (values) => textOf(check, values[name]),
  }));

/** The checks of every row that a list holds now, row by row. For rows within rows, call it again in `checksOf`. */
export const eachRow = <Values, Name extends keyof Values>(
  values: Values,
  name: Name,
  checksOf: (row: RowOf<Values[Name]>) => Check<RowOf<Values[Name]>>[],
): Check<Values>[] =>
  (values[name] as RowOf<Values[Name]>[]).flatMap((row, index) =>
    checksOf(row).map((check) => {
      // The form may have put its texts right since.
      const rowNow = (now: Values) => (now[name] as RowOf<Values[Name]>[])[index];
      return {
        field: check.field && (`${String(name)}.${index}.${String(check.field)}` as const),
        when: (now) => check.when(rowNow(now)),
        message: (now) => textOf(check, rowNow(now)),
      };
    }),
  );

/** The checks that fail, in order. */
export const failuresOf = <Values>(checks: Check<Values>[], values: Values) =>
  checks.filter(({ when }) => when(values)).map((check) => ({ ...check, text: textOf(check, values) }));

/** Runs all checks in order. Gives each field's first message, and the first of all. */
export function runChecks<Values>(checks: Check<Values>[], values: Values) {
  const failures = failuresOf(checks, values);
  const errors: FieldErrors<Values> = {};
  for (const { field, text } of failures) if (field) errors[field] ??= text;
  return { errors, first: failures.at(0)?.text };
}
