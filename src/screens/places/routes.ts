import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import type { PlaceDetails, PlaceSuggestion } from '@/services/places';
import { GooglePlacesAutocompleteScreen } from './GooglePlacesAutocompleteScreen';

declare module '@/navigation/types' {
  interface RouteParams {
    GooglePlacesAutocompleteScreen: {
      /** `details` is null only without `passedFieldsList`. */
      onGoBack: (details: PlaceDetails | null, data: PlaceSuggestion) => void;
      passedFieldsList?: string;
      onlyCurrentCountry?: boolean;
    };
  }
}

export const placesRoutes: RouteTable = {
  GooglePlacesAutocompleteScreen: {
    screen: () => GooglePlacesAutocompleteScreen,
    header: backHeader('Search Location'),
  },
};
