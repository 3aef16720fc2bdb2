// A form without React: its values, its messages, and how failed checks show.
import { sameStored, showMessage } from '@/constants';
import { showAlert } from '@/services/alerts';
import { observable } from '@/services/observable';
import { type Check, failuresOf, type FieldPath, type RowOf } from './checks';
import { merge, type MergeRules } from './merge';

/** A message goes as its field is edited. It may go by itself, after three seconds, or stay until the next check. */
type Clearing = { clears?: 'soon' | 'atNextCheck' };

type Showing = Clearing & {
  /** The first message shows in the banner, or in an alert, with this title. */
  banner?: string;
  alert?: string;
  /**
   * Messages show under their fields. So they do unless a banner or an alert is asked for.
   * Every field that failed gets a red frame in any case.
   */
  fields?: boolean;
  /** No field but the first that failed shows its message. */
  onlyFirst?: boolean;
};

/** What a field that is drawn can do for its form. */
export type Control = {
  path: string;
  reveal(): void;
  focus?(): void;
  /** Why what is typed has not become a value. The form does not pass meanwhile. */
  problem?(): string | undefined;
  /** Puts right what was typed, such as a blank that the keyboard added. */
  tidy?(): void;
};

type Errors = Record<string, string | undefined>;
/** In place of a message: the field is marked, and its text shows elsewhere. */
const MARK = '';
type Values<Held> = ReturnType<typeof observable<Held>>;

/** Where the message is kept that belongs to no field. */
const WHOLE_FORM = '';
const ERROR_TIME = 3000;

/** The messages and controls of a form and of all its rows, by path. */
function createFields() {
  const errors = observable<Errors>({});
  const controls = new Set<Control>();
  const controlsOf = (path: string) => [...controls].filter((control) => control.path === path);
  const timers = new Map<string, ReturnType<typeof setTimeout>>();
  /** By the path of a message, the field with whose edit it goes. */
  const causes = new Map<string, string>();

  /** `cause` is the field that is wrong, where its message shows elsewhere; `rest` stays when a text goes by itself. */
  function setError(path: string, text?: string, { clears }: Clearing = {}, cause = path, rest?: typeof MARK) {
    clearTimeout(timers.get(path));
    if (text && clears === 'soon')
      timers.set(
        path,
        setTimeout(() => setError(path, rest), ERROR_TIME),
      );
    if (text === undefined || clears === 'atNextCheck') causes.delete(path);
    else causes.set(path, cause);
    errors.set({ ...errors.get(), [path]: text });
  }

  // A frame later, when the messages have taken their room.
  const reveal = (path: string) => void requestAnimationFrame(() => controlsOf(path).at(-1)?.reveal());

  return {
    errors,
    controls,
    focus: (path: string) => controlsOf(path).forEach((control) => control.focus?.()),
    setError,
    clearUnder: (prefix: string) =>
      Object.keys(errors.get()).forEach((path) => path.startsWith(prefix) && setError(path)),
    /** Marks these fields, and no others, where they show no message. */
    mark(paths: string[]) {
      for (const [marked, text] of Object.entries(errors.get())) if (text === MARK) setError(marked);
      for (const path of paths) if (path && !errors.get()[path]) setError(path, MARK);
    },
    /** Marks what the user is asked to look at, and scrolls to the first. */
    point(paths: string[]) {
      const shown = paths.flatMap((path) => {
        // A note beside an answer has no place of its own: its row shows it.
        const row = /.*\.\d+\./.exec(path)?.[0];
        const own = controlsOf(path);
        return own.length > 0 || !row ? own : [...controls].filter((control) => control.path.startsWith(row));
      });
      for (const { path } of shown) if (!errors.get()[path]) setError(path, MARK);
      const first = [...controls].find((control) => shown.includes(control));
      if (first) reveal(first.path);
    },
    noteEdit: (edited: string) => causes.forEach((cause, path) => cause === edited && setError(path)),
    reveal,
  };
}

function formOf<Held extends object>(values: Values<Held>, fields: ReturnType<typeof createFields>, prefix: string) {
  const pathOf = (name: FieldPath<Held> = WHOLE_FORM as keyof Held) => prefix + String(name);
  const initial = values.get();
  /** The record as far as this form knows it: as it was loaded, then as it was last sent. */
  let known = [initial];

  function set(change: Partial<Held>) {
    const before = values.get();
    values.set({ ...before, ...change });
    for (const name in change) if (change[name] !== before[name]) fields.noteEdit(prefix + name);
  }

  const ownControls = () => [...fields.controls].filter(({ path }) => path.startsWith(prefix));
  const tidy = () => ownControls().forEach((control) => control.tidy?.());
  const unfinished = () =>
    ownControls().flatMap(({ path, problem }) => {
      const text = problem?.();
      return text ? [{ path, marked: path, text }] : [];
    });

  return {
    values,
    fields,
    pathOf,
    /** The current values, for handlers. What is drawn follows a value with `useField`. */
    read: values.get,
    set,
    /**
     * Takes what was loaded, also late or again. What the user has changed stays; `rules` tell what becomes of that
     * where the record has changed too. True asks for one more look, as it has, since an earlier load: those
     * fields are marked.
     */
    fill(record: Partial<Held>, rules: MergeRules<Held> = {}) {
      const held = values.get();
      const isFirst = known[0] === initial;
      const contested: string[] = [];
      // What was typed before a late first load stays.
      const ownRules: typeof rules = isFirst ? { ...rules, prefers: 'held' } : rules;
      const merged = merge({ known, held, stored: record }, ownRules, (path) => contested.push(prefix + path));
      // What has changed in the record since is no longer on its way.
      const moved = Object.entries(record).filter(([name, value]) => !sameStored(value, known[0][name as keyof Held]));
      known = [
        { ...known[0], ...record },
        ...known.slice(1).map((sent) => ({ ...sent, ...Object.fromEntries(moved) })),
      ];
      const names = (Object.keys(merged) as (keyof Held)[]).filter((name) => merged[name] !== held[name]);
      set(Object.fromEntries(names.map((name) => [name, merged[name]])) as Partial<Held>);
      // Its rows may have moved, and must not inherit a message.
      const changed = names.filter((name) => !sameStored(merged[name], held[name]));
      for (const name of changed) fields.clearUnder(`${pathOf(name)}.`);
      if (isFirst || contested.length === 0) return false;
      fields.point(contested);
      return true;
    },
    /** What is held leaves for the server: in a record that is loaded later, it is no news. */
    noteSent: () => void (known = [known[0], values.get()]),
    /** It has not reached the record. */
    noteRefused: () => void (known = [known[0]]),
    /** The server has taken what is held, or a part of it: what a later load brings of that is newer. */
    noteSaved: (saved: Partial<Held> = values.get()) => void (known = known.map((old) => ({ ...old, ...saved }))),
    /** What the record was when it was loaded last. */
    loaded: () => known[0],
    /** Whether a record was loaded: then it need not be asked for again, and a save knows what it overwrites. */
    isFilled: () => known[0] !== initial,
    setError: (name: keyof Held, error: string, clearing?: Clearing) =>
      fields.setError(pathOf(name), error || undefined, clearing),
    /** Shows a text, such as the server's refusal, in the form's `FormMessage`. */
    setMessage(text: string, clearing?: Clearing) {
      fields.setError(pathOf(), text || undefined, clearing);
      if (text) fields.reveal(pathOf());
    },
    /** Lets the fields put their texts right, as each run of the checks does. */
    tidy,
    clearErrors: () => fields.clearUnder(prefix),
    focus: (name: keyof Held) => fields.focus(pathOf(name)),

    /** Runs the checks, shows what failed, scrolls to the first, and tells whether all passed. */
    passes(checks: Check<Held>[], showing: Showing = {}) {
      const { banner, alert, onlyFirst, fields: inFields = banner === undefined && alert === undefined } = showing;
      tidy();
      const failed = failuresOf(checks, values.get()).map(({ field, marks = field, text }) => ({
        path: pathOf(field),
        marked: pathOf(marks),
        text,
      }));
      const failures = [...failed, ...unfinished()];
      if (inFields) {
        fields.clearUnder(prefix);
        // Backwards, so that each field is left with its first message.
        const shown = failures.slice(0, onlyFirst ? 1 : undefined).reverse();
        for (const { path, marked, text } of shown) fields.setError(path, text, showing, marked, MARK);
      }

      fields.mark(failures.map(({ marked }) => marked));
      const first = failures.at(0);
      if (!first) return true;
      if (banner !== undefined) showMessage('error', banner, first.text);
      if (alert !== undefined) showAlert(alert, first.text);
      // The message may stand apart from its field, and even outside of what scrolls.
      fields.reveal(first.marked);
      fields.reveal(first.path);
      return false;
    },
  };
}

export type Form<Held extends object> = ReturnType<typeof formOf<Held>>;

export const createForm = <Held extends object>(initial: Held): Form<Held> =>
  formOf(observable(initial), createFields(), '');

/** One row of a list as a form of its own. What is set in it lands in the list. */
export function rowOf<Held extends object, Name extends keyof Held>(form: Form<Held>, name: Name, index: number) {
  type Row = RowOf<Held[Name]>;
  const list = () => (form.read()[name] ?? []) as Row[];
  const values: Values<Row> = {
    // The fields of a removed row read once more before they go.
    get: () => list()[index] ?? ({} as Row),
    set: (row) => form.set({ [name]: list().map((old, at) => (at === index ? row : old)) } as Partial<Held>),
    subscribe: form.values.subscribe,
  };
  return formOf(values, form.fields, `${form.pathOf(name)}.${index}.`);
}

/** A record among the values as a form of its own. What is set in it lands in the whole. */
export function groupOf<Held extends object, Name extends keyof Held>(form: Form<Held>, name: Name) {
  const values: Values<Held[Name] & object> = {
    get: () => form.read()[name] as Held[Name] & object,
    set: (group) => form.set({ [name]: group } as unknown as Partial<Held>),
    subscribe: form.values.subscribe,
  };
  return formOf(values, form.fields, `${form.pathOf(name)}.`);
}
