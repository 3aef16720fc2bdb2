import { fieldsOf } from '../../backend/multipart';
import { toFormData } from './multipart';

test('lists, records, files and none go out in order, and the local back end reads them', async () => {
  const parts: [string, unknown][] = [];
  jest.spyOn(FormData.prototype, 'append').mockImplementation((name, value) => void parts.push([name, value]));
  const file = { uri: 'file:///a.pdf', name: 'a.pdf', type: 'application/pdf' };
  await toFormData({
    holiday: null,
    unsent: undefined,
    vendor: [3, 0],
    removed: [],
    uploads: [file],
    roles: { nurse: 1 },
    products: [{ id: 7, quantity: 2 }, { id: 8 }],
    notes: '',
  });
  expect(parts).toEqual([
    ['holiday', 'null'],
    ['vendor[]', '3'],
    ['vendor[]', '0'],
    ['uploads[]', file],
    ['roles[nurse]', '1'],
    ['products[0][id]', '7'],
    ['products[0][quantity]', '2'],
    ['products[1][id]', '8'],
    ['notes', ''],
  ]);
  expect(fieldsOf(parts)).toEqual({
    holiday: 'null',
    vendor: ['3', '0'],
    uploads: [file],
    roles: { nurse: '1' },
    products: [{ id: '7', quantity: '2' }, { id: '8' }],
    notes: '',
  });
});
