import { addressOfPlace } from './place';

const placeOf = (parts: Record<string, string[]>) => ({
  address_components: Object.entries(parts).map(([long_name, types]) => ({ long_name, short_name: '', types })),
  formatted_address: 'Somewhere',
  geometry: { location: { lat: 53.3, lng: -6.2 } },
});

test.each([
  [
    'number and street go to their own fields',
    { '12a': ['street_number'], 'High Street': ['route'], Dublin: ['locality', 'political'], D08: ['postal_code'] },
    { houseNo: '12a', street: 'High Street', line: '12a High Street', city: 'Dublin', postcode: 'D08', state: '' },
  ],
  [
    'a street without a number',
    { 'High Street': ['route'] },
    { houseNo: '', street: 'High Street', line: 'High Street' },
  ],
  ['a post town stands in for the city', { London: ['postal_town'] }, { city: 'London' }],
  ['but not before a locality', { Bath: ['postal_town'], Box: ['locality'] }, { city: 'Box' }],
  ['the first of a type wins', { Soho: ['neighborhood'], Mayfair: ['neighborhood'] }, { district: 'Soho' }],
  ['a part of two types fills nothing', { Bath: ['locality', 'neighborhood'] }, { city: '', district: '' }],
])('%s', (_, parts, address) => expect(addressOfPlace(placeOf(parts))).toMatchObject(address));
