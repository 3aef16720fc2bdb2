/*
 * Tests a form without React: how messages come and go with checks and edits, and how records that
 * are loaded late or again merge with what the user typed. Messages are read straight from
 * `form.fields.errors`, by path, where an empty text means a field that is marked without a
 * message. The later tests depend on the order of `fill`, `set` and the `note…` calls, as each of
 * them moves either the held values or the record they are compared with.
 */
import { alerts } from '@/services/alerts';
import { type Check, eachRow } from './checks';
import { createForm, rowOf } from './form';

const questions = [
  { text: 'Allergies', subs: [{ text: 'Nuts' }] },
  { text: 'Medicines', subs: [{ text: 'Aspirin' }, { text: '' }] },
];

test('a row within a row gets its own message, and its edit changes that row alone', () => {
  const form = createForm({ questions });
  // The inner checks name their field `subs.1.text`, and the outer call puts `questions.1.` before
  // it.
  const checks = eachRow(form.read(), 'questions', (question) =>
    eachRow(question, 'subs', () => [{ field: 'text', when: ({ text }) => !text, message: 'Empty' }]),
  );
  const sub = rowOf(rowOf(form, 'questions', 1), 'subs', 1);
  const message = () => form.fields.errors.get()[sub.pathOf('text')];

  expect(form.passes(checks)).toBe(false);
  expect(message()).toBe('Empty');
  sub.set({ text: 'Warfarin' });
  expect(message()).toBeUndefined();
  expect(form.read().questions[1].subs).toEqual([{ text: 'Aspirin' }, { text: 'Warfarin' }]);
  // `toBe` asks for the same object: a row's `set` replaces the rows on its own path and hands on
  // the others as they are.
  expect(form.read().questions[0]).toBe(questions[0]);
});

test('no row inherits the message of another when a load has changed their list', () => {
  const form = createForm({ questions });
  const show = () => form.setError('questions.1.text' as 'questions', 'Empty');
  const message = () => form.fields.errors.get()['questions.1.text'];
  form.fill({ questions });
  show();
  // A clone has other objects but equal content, so the list does not count as changed.
  form.fill({ questions: structuredClone(questions) });
  expect(message()).toBe('Empty');
  // "Medicines" moves from index 1 to 0, so a message kept at `questions.1.` would no longer
  // belong to it.
  form.fill({ questions: questions.slice(1) });
  expect(message()).toBeUndefined();
});

test('an alert tells the first failure, and each field that failed is marked until it is edited', () => {
  const form = createForm({ name: '', city: '' });
  const checks: Check<{ name: string; city: string }>[] = [
    { field: 'name', when: ({ name }) => !name, message: 'No name' },
    { field: 'city', when: ({ city }) => !city, message: 'No city' },
  ];
  // A cleared message leaves its key behind with the value undefined, hence the filter.
  const marked = () => Object.entries(form.fields.errors.get()).filter(([, text]) => text !== undefined);
  form.passes(checks, { alert: 'Error' });
  expect(alerts.get()).toMatchObject([{ title: 'Error', message: 'No name' }]);
  expect(marked()).toEqual([
    ['name', ''],
    ['city', ''],
  ]);
  form.set({ name: 'Harley Street' });
  expect(marked()).toEqual([['city', '']]);
  form.set({ city: 'Leeds' });
  expect(form.passes(checks, { alert: 'Error' })).toBe(true);
});

test('the message of the whole form goes as the field that caused it is edited, unless it stays until a check', () => {
  const form = createForm({ name: '', city: '' });
  const checks: Check<{ name: string; city: string }>[] = [
    { marks: 'name', when: ({ name }) => !name, message: 'No name' },
  ];
  const message = () => form.fields.errors.get()[form.pathOf()];
  form.passes(checks);
  // `name` is part of the change but keeps its value, so this is no edit of it, and `city` is not
  // the cause of the message.
  form.set({ name: '', city: 'Leeds' });
  expect(message()).toBe('No name');
  form.set({ name: 'Harley Street' });
  expect(message()).toBeUndefined();

  form.set({ name: '' });
  // With `atNextCheck` no cause is noted for the message, so an edit cannot clear it.
  form.passes(checks, { clears: 'atNextCheck' });
  form.set({ name: 'Harley Street' });
  expect(message()).toBe('No name');
  // The order in the array counts: `passes` must clear the message before it is read.
  expect([form.passes(checks), message()]).toEqual([true, undefined]);
});

test('a text that goes by itself leaves its field marked', () => {
  jest.useFakeTimers();
  const form = createForm({ name: '' });
  form.passes([{ field: 'name', when: ({ name }) => !name, message: 'No name' }], { clears: 'soon' });
  expect(form.fields.errors.get().name).toBe('No name');
  // The timer puts the empty mark in place of the text and keeps the field as its cause, so that
  // the next edit can still remove it.
  jest.advanceTimersByTime(3000);
  expect(form.fields.errors.get().name).toBe('');
  form.set({ name: 'Harley Street' });
  expect(form.fields.errors.get().name).toBeUndefined();
  jest.useRealTimers();
});

test('a record that comes late or again fills only what the user has left alone', () => {
  const form = createForm({ name: '', city: '', price: '0' });
  form.set({ city: 'Leeds' });
  expect(form.isFilled()).toBe(false);
  // On the first load what is held wins: "Leeds" was typed before it and stays, and `price` is not
  // in the record.
  form.fill({ name: 'Harley Street', city: 'London' });
  expect([form.read(), form.isFilled()]).toEqual([{ name: 'Harley Street', city: 'Leeds', price: '0' }, true]);

  form.set({ name: 'Marylebone' });
  form.fill({ name: 'Harley Street', price: '50' });
  expect(form.read()).toEqual({ name: 'Marylebone', city: 'Leeds', price: '50' });

  // Typed back to what it was before a save, it is the user's again.
  form.noteSaved();
  // The save made "Marylebone" and "Leeds" the known record, so "LEEDS" is a change on the stored
  // side alone and is taken.
  form.fill({ name: 'Marylebone', city: 'LEEDS' });
  form.set({ name: 'Harley Street' });
  form.fill({ name: 'Marylebone', city: 'LEEDS' });
  expect(form.read()).toEqual({ name: 'Harley Street', city: 'LEEDS', price: '50' });
});

test('what was sent is no news when it comes back, and hides no later change', () => {
  const form = createForm({ heart: '', city: '' });
  // Gives whether `fill` asks for another look, then the value after it; the array is evaluated in
  // that order.
  const load = (heart: string) => [form.fill({ heart, city: 'Leeds' }, { prefers: 'stored' }), form.read().heart];
  load('');
  form.set({ heart: 'Yes' });
  form.noteSent();
  form.set({ heart: 'No' });
  expect(load('Yes')).toEqual([false, 'No']);
  form.set({ heart: 'Yes' });
  // The last load made "Yes" the known value and it is held unchanged, so "No" is news and no
  // conflict.
  expect(load('No')).toEqual([false, 'No']);
  // The load of "No" also overwrote the copy that was sent. With "Yes" still in it, this "Yes"
  // would pass for the form's own.
  expect(load('Yes')).toEqual([false, 'Yes']);

  // After a refusal, the same words come from somebody else.
  form.set({ heart: 'Murmur' });
  form.noteSent();
  form.noteRefused();
  form.set({ heart: 'No' });
  // The refusal dropped "Murmur" from the known records. It now differs from the known "Yes", as
  // does the held "No", so both sides have changed.
  expect(load('Murmur')).toEqual([true, 'Murmur']);
});

test('what was changed on both sides is marked: a note by its row, wherever that stands now', () => {
  // The first letter of a note serves as the id of its row.
  const rows = (...notes: string[]) => notes.map((note) => ({ id: note[0], note }));
  const form = createForm({ city: '', rows: rows() });
  const load = (record: object) => form.fill(record, { rows: { rows: { idOf: ({ id }) => id, notes: ['note'] } } });
  // No control stands at a `note` path, so a contested note is marked at the other controls of its
  // row.
  for (const path of ['city', 'rows.0.answer', 'rows.1.answer']) form.fields.controls.add({ path, reveal: jest.fn() });
  load({ city: 'Leeds', rows: rows('a', 'b', 'c') });
  form.set({ city: 'York', rows: rows('a', 'b', 'c, mild') });
  expect(load({ city: 'Leeds', rows: rows('b, new', 'c, severe') })).toBe(true);
  expect(form.read().rows.at(-1)!.note).toBe('c, severe\nc, mild');
  // Row "c" was at index 2 and stands at 1 now that "a" is gone. `city` changed only here, so it
  // is not marked.
  expect(form.fields.errors.get()).toEqual({ 'rows.1.answer': '' });
});
