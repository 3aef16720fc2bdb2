import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { PlaceDetails } from '@/services/places';

const TYPES = [
  'street_number',
  'route',
  'neighborhood',
  'locality',
  'administrative_area_level_1',
  'postal_code',
] as const;

export type PlaceAddress = ReturnType<typeof addressOfPlace>;

/** The parts of a place's address; those that it lacks are empty. */
export function addressOfPlace({ address_components = [], formatted_address, geometry }: PlaceDetails) {
  // A component of several of these types cannot be told apart, and fills nothing.
  const parts = address_components.flatMap(({ types, long_name }) => {
    const known = TYPES.filter((type) => types.includes(type));
    return known.length === 1 ? [{ type: known[0], name: long_name }] : [];
  });
  const namesOf = (...wanted: (typeof TYPES)[number][]) =>
    parts.filter(({ type }) => wanted.includes(type)).map(({ name }) => name);
  const first = (type: (typeof TYPES)[number]) => namesOf(type).at(0) ?? '';
  // Most British places have no locality, only the town of their post.
  const postalTown = address_components.find(({ types }) => types.includes('postal_town'))?.long_name ?? '';

  return {
    full: formatted_address,
    /** Number and street, in the order of the place's country. */
    line: namesOf('street_number', 'route').join(' '),
    houseNo: first('street_number'),
    street: first('route'),
    district: first('neighborhood'),
    city: first('locality') || postalTown,
    state: first('administrative_area_level_1'),
    postcode: first('postal_code'),
    latitude: geometry.location.lat,
    longitude: geometry.location.lng,
  };
}

/** Opens the place search in the user's country. Leaving it without a pick calls nothing. */
export const findPlace = (onPicked: (address: PlaceAddress) => void) =>
  openRoute(Routes.GOOGLE_PLACES_AUTOCOMPLETE_SCREEN, {
    onGoBack: (details) => details && onPicked(addressOfPlace(details)),
    passedFieldsList: 'address_component,formatted_address,geometry',
    onlyCurrentCountry: true,
  });
