import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import type { View } from 'react-native';
import { useReveal } from '../screen/ScrollArea';
import type { FieldPath, RowOf } from './checks';
import { type Control, createForm, type Form, rowOf } from './form';

export type { Form };

/**
 * A form's values and messages. They live outside the screen's state, so that a letter redraws one field. `record` is
 * for a form that opens on what has just been loaded.
 */
export function useForm<Values extends object>(initial: Values, record?: NoInfer<Partial<Values>>) {
  const [form] = useState(() => {
    const opened = createForm(initial);
    if (record) opened.fill(record);
    return opened;
  });
  return form;
}

/**
 * A form as far as shared fields need to know it: `const form: Form<Basics> = partOf(whole)`.
 * Sound because a form merges what is set into its values.
 */
export const partOf = <Part extends object, Values extends Part>(form: Form<Values>) => form as unknown as Form<Part>;

/** Follows the message of a field; without a name, that of the whole form. */
export function useError<Values extends object>(form: Form<Values>, name?: FieldPath<Values>) {
  const { errors } = form.fields;
  return useSyncExternalStore(errors.subscribe, () => errors.get()[form.pathOf(name)]);
}

/** Follows one field: `const [clinic, setClinic, error] = useField(form, 'clinic')`. */
export function useField<Values extends object, Name extends keyof Values>(form: Form<Values>, name: Name) {
  const value = useSyncExternalStore(form.values.subscribe, () => form.read()[name]);
  const error = useError(form, name);
  const set = (next: Values[Name]) => form.set({ [name]: next } as unknown as Partial<Values>);
  return [value, set, error] as const;
}

/** The ref for the view of a field, to which the form scrolls when the field fails. */
export function useFieldPlace<Values extends object>(
  form: Form<Values>,
  name?: FieldPath<Values>,
  control?: Pick<Control, 'focus' | 'problem' | 'tidy'>,
) {
  const view = useRef<View>(null);
  const revealView = useReveal();
  const reveal = useEffectEvent(() => revealView(view.current));
  const focus = useEffectEvent(() => control?.focus?.());
  const problem = useEffectEvent(() => control?.problem?.());
  const tidy = useEffectEvent(() => control?.tidy?.());

  const { controls } = form.fields;
  const path = form.pathOf(name);
  useEffect(() => {
    const own = { path, reveal: () => reveal(), focus: () => focus(), problem: () => problem(), tidy: () => tidy() };
    controls.add(own);
    return () => void controls.delete(own);
  }, [controls, path]);
  return view;
}

/**
 * A list of records as repeated rows, each a form for the usual fields (and for `useRows` again). Key them by index.
 * The caller is drawn again only when their number changes.
 */
export function useRows<Values extends object, Name extends keyof Values>(form: Form<Values>, name: Name) {
  type Row = RowOf<Values[Name]>;
  const count = useSyncExternalStore(form.values.subscribe, () => listOf<Row>(form.read()[name]).length);
  const change = (edit: (rows: Row[]) => Row[]) =>
    form.set({ [name]: edit(listOf(form.read()[name])) } as Partial<Values>);

  return {
    rows: Array.from({ length: count }, (_, index) => rowOf(form, name, index)),
    add: (row: Row) => change((rows) => [...rows, row]),
    remove(index: number) {
      // The rows below move up, and must not inherit a message.
      form.fields.clearUnder(`${form.pathOf(name)}.`);
      change((rows) => rows.filter((_, at) => at !== index));
    },
  };
}

const listOf = <Row>(held: unknown) => (held ?? []) as Row[];
