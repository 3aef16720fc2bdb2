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
  expect(afterCorrection(NAMES, before, { ...before, ...edit })).toEqual({ latitude: '', ...(whole && { whole }) });
});
