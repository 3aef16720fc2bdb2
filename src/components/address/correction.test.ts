import { type AddressNames, afterCorrection } from './correction';

const FOUND = { whole: '1 High St, Leeds LS1 1AA, UK', no: '1', street: 'High Street', city: 'Leeds', code: 'LS1 1AA' };
const EMPTY = { whole: '', no: '', street: '', city: '', code: '' };
const NAMES: AddressNames<typeof FOUND & { latitude: string }> = {
  whole: 'whole',
  houseNo: 'no',
  street: 'street',
  city: 'city',
  postcode: 'code',
  ofPlace: ['latitude'],
};

test.each<[string, typeof FOUND, Partial<typeof FOUND>, string | undefined]>([
  ['a corrected number', FOUND, { no: '12 ' }, '12 High Street, Leeds, LS1 1AA'],
  ['a street taken away', FOUND, { street: '' }, '1, Leeds, LS1 1AA'],
  ['the first letter of a new address', EMPTY, { code: 'L' }, 'L'],
  ['and its second', { ...EMPTY, whole: 'L', code: 'L' }, { code: 'LS' }, 'LS'],
  ['a postcode beside a text that tells more', { ...EMPTY, whole: '1 High St' }, { code: 'LS1' }, undefined],
])('%s', (_, held, edit, whole) => {
  const before = { ...held, latitude: '53.8' };
  expect(afterCorrection(NAMES, before, before, { ...before, ...edit })).toEqual({
    latitude: '',
    ...(whole && { whole }),
  });
});

const PLACED = { ...FOUND, no: '', latitude: '53.8' };

test.each<[string, Partial<typeof PLACED>, Partial<typeof PLACED>, string]>([
  ['a number that the place lacked', { no: '1' }, { no: '12' }, '53.8'],
  ['a street that it had', {}, { street: 'Low Street' }, ''],
  ['a street for a place that had none', { street: '' }, { street: 'Low Street' }, ''],
])('%s', (_, held, edit, latitude) => {
  const before = { ...PLACED, ...held };
  const placed = { ...before, no: '' };
  expect({ latitude: '53.8', ...afterCorrection(NAMES, placed, before, { ...before, ...edit }) }).toMatchObject({
    latitude,
  });
});
