// The maps service's place search. It is not our web service: it takes its own key, and never our token.
import axios from 'axios';
import { PLACES_URL } from '@/constants/config';

export type PlaceSuggestion = { place_id: string; description: string };

type AddressComponent = { long_name: string; short_name: string; types: string[] };

/** What the fields "address_component,formatted_address,geometry" bring. */
export type PlaceDetails = {
  address_components: AddressComponent[];
  formatted_address: string;
  geometry: { location: { lat: number; lng: number } };
};

async function ask<Answer>(path: string, params: object, signal?: AbortSignal) {
  const { data } = await axios.get<Answer & { status: string }>(PLACES_URL + path, { params, signal, timeout: 20_000 });
  // It refuses with HTTP status 200.
  if (data.status !== 'OK' && data.status !== 'ZERO_RESULTS') throw new Error(data.status);
  return data;
}

export async function suggestPlaces(key: string, input: string, country: string | undefined, signal: AbortSignal) {
  const params = { input, key, components: country ? `country:${country}` : undefined };
  return (await ask<{ predictions: PlaceSuggestion[] }>('autocomplete/json', params, signal)).predictions;
}

export async function fetchPlaceDetails(key: string, place_id: string, fields: string) {
  const { result } = await ask<{ result?: PlaceDetails }>('details/json', { place_id, key, fields });
  if (!result) throw new Error('The place is gone');
  return result;
}
