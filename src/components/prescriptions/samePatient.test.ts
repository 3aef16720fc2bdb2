import { clientOfRequest, newClient } from './client';
import { isAsKnown, otherPatient } from './samePatient';

const EVE = clientOfRequest({
  id: 9,
  client_id: 4,
  client_name: 'Eve Stone',
  client_email: 'eve@example.com',
  client_dob: '01-02-1990',
  client_address: '1 High Street, Leeds',
  client_city: 'Leeds',
});

test.each([
  ['a new client', { ...newClient(), clientFirstName: 'Ann' }, true],
  ['another spelling', { ...EVE, clientFirstName: 'eve ' }, true],
  ['another address', { ...EVE, clientCity: 'York' }, true],
  ['a sister', { ...EVE, clientFirstName: 'Ann' }, false],
  ['a namesake', { ...EVE, clientDob: '01-02-1960' }, false],
  ['a birthday that was unknown', { ...clientOfRequest({ id: 9 }), clientDob: '01-02-1960' }, true],
])('%s is the known client: %s', (_, client, isKnown) => expect(isAsKnown(client)).toBe(isKnown));

test('another patient takes over only what was typed', () => {
  const ann = otherPatient({ ...EVE, clientFirstName: 'Ann', clientEmail: 'ann@example.com', clientLatitude: '53.8' });
  expect(ann).toEqual({
    ...newClient(),
    clientFirstName: 'Ann',
    clientSurname: 'Stone',
    clientEmail: 'ann@example.com',
  });
});
