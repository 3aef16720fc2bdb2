import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

export const placesRoutes: RouteTable = {
  GooglePlacesAutocompleteScreen: { header: backHeader('Search Location') },
};
