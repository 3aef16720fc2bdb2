import { clientValuesOf, splitName } from './clientValues';

test.each([
  ['Olivia Bennett', 'Olivia', 'Bennett'],
  [' Ana  Maria de la Cruz ', 'Ana', 'Maria de la Cruz'],
  ['Cher', 'Cher', ''],
  [null, '', ''],
])('the name %j is cut after its first word', (name, firstName, surname) => {
  expect(splitName(name)).toEqual({ firstName, surname });
});

test("what a record lacks is empty, its country the user's own, and numbers are texts", () => {
  expect(clientValuesOf({ cl_dt_id: 3, cl_dt_email: null, cl_dt_latitude: 0 })).toMatchObject({
    clientId: 3,
    clientEmail: '',
    clientCountry: { callingCode: '+44', countryCode: 'GB' },
    clientLatitude: '0',
    clientLongitude: '',
  });
});
