import type { Stored } from '../record/basics';
import { medicalValuesOf } from './medicalValues';
import { newerDetails } from './newerDetails';

const address = (name: string, key: number) => `https://example.com/${name}.png?key=${key}`;
const clientWith = (change: Stored, key: number, ...pictures: string[]) =>
  medicalValuesOf({
    cl_dt_name: 'Ann Lee',
    client_file: pictures.map((name) => ({ cl_fl_file_type: 'medical', client_file_img: address(name, key) })),
    ...change,
  });

test('where both have changed a detail the client has the last word, and no picture is lost', () => {
  const own = { uri: 'file:own', base64: 'AAAA' };
  const loaded = clientWith({ cl_dt_city: 'York' }, 1, 'kept', 'deleted');
  const held = { ...loaded, city: 'Leeds', gp_name: 'Dr Own', pictures: [loaded.pictures[0], own] };
  const stored = clientWith({ cl_dt_city: 'Bath', cl_dt_postcode: 'BA1' }, 2, 'kept', 'deleted', 'added');
  expect(newerDetails(stored, { held, loaded })).toEqual({
    city: 'Bath',
    pictures: [{ uri: address('kept', 1) }, own, { uri: address('added', 2) }],
  });
  expect(newerDetails(clientWith({ cl_dt_city: 'York' }, 2, 'kept', 'deleted'), { held, loaded })).toEqual({});
});
