// Plays the maps service's place search, for a few addresses.
import { z } from 'zod';
import type { PlaceDetails } from '@/services/places';
import type { Area } from './area';
import { MAPS_KEY } from './home';

export const PLACE_SUGGESTIONS = 'places/autocomplete/json';
export const PLACE_DETAILS = 'places/details/json';

const COUNTRIES = { GB: 'United Kingdom', IE: 'Ireland' };

/**
 * The literal types kept by "as const" let country index COUNTRIES below. A row's position also
 * decides its place id.
 */
const ADDRESSES = [
  ['12', 'Harley Street', 'Marylebone', 'London', 'England', 'W1G 9PG', 'GB', 51.5178, -0.1463],
  ['48', 'High Street', 'Wimbledon', 'London', 'England', 'SW19 5AX', 'GB', 51.4246, -0.2185],
  ['27', 'King Street', 'Deansgate', 'Manchester', 'England', 'M2 6AW', 'GB', 53.4812, -2.2463],
  ['5', 'Park Square', 'City Centre', 'Leeds', 'England', 'LS1 2NE', 'GB', 53.7989, -1.5516],
  ['90', 'High Street', 'Harborne', 'Birmingham', 'England', 'B17 9NJ', 'GB', 52.4597, -1.9468],
  ['16', 'Queen Square', 'Old City', 'Bristol', 'England', 'BS1 4NT', 'GB', 51.4503, -2.5946],
  ['33', 'George Street', 'New Town', 'Edinburgh', 'Scotland', 'EH2 2HN', 'GB', 55.9536, -3.1972],
  ['8', 'Cathedral Road', 'Pontcanna', 'Cardiff', 'Wales', 'CF11 9LJ', 'GB', 51.4829, -3.1897],
  ['3', 'High Street', 'The Liberties', 'Dublin', 'County Dublin', 'D08 K09Y', 'IE', 53.3431, -6.2733],
] as const;

const part = (type: string, long_name: string, short_name = long_name) => ({ long_name, short_name, types: [type] });

const places = ADDRESSES.map(([number, street, district, town, region, postcode, country, lat, lng], index) => {
  // The first row gives "12 Harley Street, London W1G 9PG, United Kingdom". District and region
  // stay out of this text, so typing "Marylebone" finds nothing.
  const description = `${number} ${street}, ${town} ${postcode}, ${COUNTRIES[country]}`;
  const details: PlaceDetails = {
    address_components: [
      part('street_number', number),
      part('route', street),
      part('neighborhood', district),
      part(country === 'GB' ? 'postal_town' : 'locality', town),
      part('administrative_area_level_1', region),
      part('country', COUNTRIES[country], country),
      part('postal_code', postcode),
    ],
    formatted_address: description,
    geometry: { location: { lat, lng } },
  };
  return { place_id: `place-${index + 1}`, description, country, details };
});

/**
 * A comma or space at the end of the text leaves an empty last word. As a typed word it is a
 * prefix of everything, so "high " finds the same places as "high".
 */
const wordsOf = (text: string) => text.toLowerCase().split(/[\s,]+/);

/**
 * Each typed word must begin some word of the description, in whatever order. "high lon" finds
 * only "48 High Street, London SW19 5AX, United Kingdom", because the other High Streets are in
 * Birmingham and Dublin. Blank input matches every place, and the first five are returned.
 */
function suggest({ input, components }: { input: string; components?: string }) {
  const predictions = places
    .filter(({ country }) => !components || components.toUpperCase() === `COUNTRY:${country}`)
    .filter(({ description }) =>
      wordsOf(input).every((typed) => wordsOf(description).some((it) => it.startsWith(typed))),
    )
    .slice(0, 5)
    .map(({ place_id, description }) => ({ place_id, description }));
  return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
}

function describe({ place_id, fields }: { place_id: string; fields: string }) {
  const place = places.find((it) => it.place_id === place_id);
  if (!place) return { status: 'NOT_FOUND' };
  // The field that is asked for as "address_component" comes as "address_components".
  const isAsked = (name: string) => fields.split(',').some((field) => name === field || name === `${field}s`);
  // Works on the top-level names of the details, so "geometry" brings the whole location. A field
  // name that the details lack is passed over without an error.
  return { status: 'OK', result: Object.fromEntries(Object.entries(place.details).filter(([name]) => isAsked(name))) };
}

export const placeSearch: Area = {
  endpoints: [],
  pages(site, backend) {
    function serve<Query extends { key: string }>(path: string, shape: z.ZodType<Query>, answer: (q: Query) => object) {
      site.get(`/${path}`, (request, response) => {
        // Recorded before the checks, so that refused and malformed requests are in the list too.
        backend.requests.push({ path, body: { ...request.query } });
        if (request.get('Authorization')) backend.fault(`GET ${path}: the token went to the maps service`);
        const { data: query, error } = shape.safeParse(request.query);
        if (error) backend.fault(`GET ${path}: ${z.prettifyError(error)}`);
        // A query that fails its shape has no data, so the key is compared only for well-formed
        // queries, and the search runs only when the key matches.
        if (!query) response.json({ status: 'INVALID_REQUEST' });
        else response.json(query.key === MAPS_KEY ? answer(query) : { status: 'REQUEST_DENIED' });
      });
    }

    const key = z.string();
    // Takes one country in either case, which is why suggest compares in capitals: "country:gb"
    // becomes "COUNTRY:GB".
    const country = z.string().regex(/^country:[a-z]{2}$/i);
    // Strict shapes turn an unexpected parameter into a fault instead of ignoring it.
    serve(PLACE_SUGGESTIONS, z.strictObject({ key, input: z.string(), components: country.optional() }), suggest);
    serve(PLACE_DETAILS, z.strictObject({ key, place_id: z.string(), fields: z.string() }), describe);
  },
};
