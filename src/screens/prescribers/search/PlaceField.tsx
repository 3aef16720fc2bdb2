import { StyleSheet } from 'react-native';
import { findPlace } from '@/components/address/place';
import { InputText } from '@/components/ui';
import { size } from '@/constants';

export const NO_PLACE = { address: '', lat: 0, lng: 0 };

type Place = typeof NO_PLACE;

export function PlaceField({ place, onChange }: { place: Place; onChange: (place: Place) => void }) {
  const pick = () =>
    findPlace(({ full, latitude, longitude }) => onChange({ address: full, lat: latitude, lng: longitude }));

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
