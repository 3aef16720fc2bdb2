import { previewOf } from './preview';

const text = (length: number) => 'a'.repeat(length);

test.each([
  [null, ''],
  [text(34), text(34)],
  [text(35), `${text(35)}...`],
  [text(150), `${text(100)}...`],
])('preview %#', (description, shown) => expect(previewOf(description)).toBe(shown));
