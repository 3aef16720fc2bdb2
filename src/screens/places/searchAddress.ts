import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { ADDRESS_FIELDS, type PlaceDetails } from '@/services/places';

/** Opens the place search as every form needs it: in the user's country, for the address and its position. */
export const searchAddress = (onPicked: (place: PlaceDetails) => void) =>
  openRoute(Routes.GOOGLE_PLACES_AUTOCOMPLETE_SCREEN, {
    onGoBack: (details) => details && onPicked(details),
    passedFieldsList: ADDRESS_FIELDS,
    onlyCurrentCountry: true,
  });
