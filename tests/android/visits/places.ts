/*
 * Opens the place search with the callback that its parameters ask for.
 */
import type { Visits } from '../Visit';

export const visits: Visits = { GooglePlacesAutocompleteScreen: { params: { onGoBack() {} } } };
