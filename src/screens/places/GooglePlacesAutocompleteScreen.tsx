import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ApiLoader, Icon, InputText, Label, Ripple, RoundButton, Screen, ScrollArea } from '@/components/ui';
import { Color, CommonStyle, showMessage, size } from '@/constants';
import { useIsOnTop, useParams, useWhileOnTop } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { fetchPlaceDetails, type PlaceDetails, type PlaceSuggestion } from '@/services/places';
import { useStore, useUser } from '@/store';
import { useSuggestions } from './useSuggestions';

export function GooglePlacesAutocompleteScreen() {
  const { onGoBack, passedFieldsList, onlyCurrentCountry } = useParams(Routes.GOOGLE_PLACES_AUTOCOMPLETE_SCREEN);
  const key = useStore((state) => state.generalReducer.googleApiKey);
  const country = useUser()?.user_country_options?.code;
  const whileOnTop = useWhileOnTop();
  const [text, setText] = useState('');
  /** The place whose details are on their way. */
  const [picked, setPicked] = useState<PlaceSuggestion>();
  const isOnTop = useIsOnTop();
  const search = useSuggestions(key, text.trim(), onlyCurrentCountry ? country : undefined);

  const handBack = (details: PlaceDetails | null, place: PlaceSuggestion) =>
    whileOnTop(() => {
      onGoBack(details, place);
      goBack();
    })();

  const reportFailure = () => {
    setPicked(undefined);
    showMessage('error', 'ERROR', 'This place could not be loaded. Please try again.');
  };

  // Asked again at the return, where another screen has covered this one meanwhile.
  const fetchPicked = useEffectEvent((place: PlaceSuggestion) =>
    fetchPlaceDetails(key, place.place_id, passedFieldsList!).then(
      (details) => handBack(details, place),
      whileOnTop(reportFailure),
    ),
  );
  useEffect(() => {
    if (picked && isOnTop) void fetchPicked(picked);
  }, [picked, isOnTop]);

  return (
    <Screen showsLoader={false}>
      <InputText
        aria-label="Search"
        placeholder="Search"
        autoFocus
        autoCorrect={false}
        returnKeyType="search"
        value={text}
        onChangeText={setText}
        fontSize={size(15, 24)}
        iconName="search"
        iconAlign="left"
        iconSize={size(24, 36)}
        inputStyle={styles.field}
      />
      <ScrollArea>
        {search.places.map((place) => (
          <Ripple
            key={place.place_id}
            style={styles.row}
            onPress={() => (passedFieldsList ? setPicked(place) : handBack(null, place))}
          >
            <Icon name="place" size={size(22, 34)} />
            <Label color={Color.DARK_GREY} fontSize={size(15, 24)} style={styles.description}>
              {place.description}
            </Label>
          </Ripple>
        ))}
        {search.isSearching && (
          <ActivityIndicator aria-label="Searching" color={Color.PRIMARY} style={CommonStyle.padder} />
        )}
        {search.hasFoundNothing && <Notice text="No results found!" />}
        {search.hasFailed && (
          <>
            <Notice text="Places could not be searched. Please check your connection." />
            <RoundButton btn_sm click={search.retry} labelStyle={styles.retry}>
              Try again
            </RoundButton>
          </>
        )}
      </ScrollArea>
      {picked && <ApiLoader />}
    </Screen>
  );
}

const Notice = ({ text }: { text: string }) => (
  <Label
    role="alert"
    aria-live="polite"
    align="center"
    color={Color.GREY}
    fontSize={size(15, 24)}
    style={styles.notice}
  >
    {text}
  </Label>
);

const MARGIN = size(15, 24);

const styles = StyleSheet.create({
  field: { margin: MARGIN, marginTop: size(8, 12), marginBottom: 6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 18),
    padding: MARGIN,
    paddingLeft: MARGIN + size(10, 6),
    borderBottomWidth: 1,
    borderColor: Color.DISABLE_COLOR,
  },
  description: { flex: 1 },
  notice: { padding: size(24, 36) },
  retry: { fontSize: size(14, 22) },
});
