import { type ConsentValues, newValuesOf } from './consentValues';
import { newsOf } from './news';

const valuesOf = (change: Partial<ConsentValues>) => ({ ...newValuesOf({}, true), ...change });
const answered = (answer: 0 | 1) => [{ question: 'Allergies?', answer, comment: '' }];

test('only what has changed in the record replaces what is held, together with the fields that belong to it', () => {
  const loaded = valuesOf({ formIds: [1], qas: answered(0), notes: 'old', price: '100', deposit: '20' });
  const held = { ...loaded, formIds: [1, 2], notes: 'own', price: '120' };
  const stored = { ...loaded, qas: answered(1) };
  expect(newsOf(stored, { loaded, held })).toEqual({ formIds: [1], wordings: [], qas: answered(1) });
  expect(newsOf(loaded, { loaded, held })).toEqual({});
  // After a save of the form itself, only what its client has answered since.
  const sent = { ...held, qas: answered(1) };
  expect(newsOf({ ...sent, price: '120.00' }, { loaded, held, sent })).toEqual({});
  expect(newsOf({ ...sent, qas: answered(0) }, { loaded: stored, held, sent })).toMatchObject({ qas: answered(0) });
});

test('new pictures and a drawn signature stay beside what was stored; a newly signed address is no change', () => {
  const own = { uri: 'file:own', base64: 'AAAA' };
  const loaded = valuesOf({
    beforePictures: [{ uri: 'https://a/1.png?key=1' }],
    afterPictures: [{ uri: 'https://a/2.png' }],
    clientSignature: { stored: '' },
  });
  const held = { ...loaded, afterPictures: [...loaded.afterPictures, own], practitionerSignature: { drawn: 'BBBB' } };
  const stored = {
    ...loaded,
    beforePictures: [{ uri: 'https://a/1.png?key=2' }],
    afterPictures: [{ uri: 'https://a/3.png' }],
    clientSignature: { stored: 'https://a/sign.png' },
  };
  expect(newsOf(stored, { loaded, held })).toEqual({
    afterPictures: [{ uri: 'https://a/3.png' }, own],
    clientSignature: { stored: 'https://a/sign.png' },
  });
});
