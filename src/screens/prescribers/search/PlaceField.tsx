import { StyleSheet } from 'react-native';
import { InputText } from '@/components/ui';
import { size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

export const NO_PLACE = { address: '', lat: 0, lng: 0 };

type Place = typeof NO_PLACE;

export function PlaceField({ place, onChange }: { place: Place; onChange: (place: Place) => void }) {
  const pick = () =>
    openRoute(Routes.GOOGLE_PLACES_AUTOCOMPLETE_SCREEN, {
      onGoBack: (details) => details && onChange({ address: details.formatted_address, ...details.geometry.location }),
      passedFieldsList: 'address_component,formatted_address,geometry',
      onlyCurrentCountry: true,
    });

  return (
    <InputText
      label="Select Location"
      value={place.address}
      editable={false}
      onPress={pick}
      {...(place.address
        ? { iconName: 'close', iconLabel: 'Clear location', onIconPress: () => onChange(NO_PLACE) }
        : { iconName: 'place' })}
      fontSize={size(14, 24)}
      iconSize={size(25, 40)}
      inputStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: size(12, 20), marginTop: size(14, 22) } });
