import { StyleSheet, View } from 'react-native';
import {
  Blink,
  DropDownSelect,
  type Form,
  FormInput,
  Label,
  PhoneInput,
  useField,
  useFieldPlace,
} from '@/components/ui';
import { BannerColor, size } from '@/constants';
import { useIsLoading } from '@/store';
import type { AddressValues, County } from './addressValues';

type Props = { form: Form<AddressValues>; counties: County[]; cityLabel?: string; postcodeLabel?: string };

export function AddressFields({ form, counties, cityLabel = 'City or town', postcodeLabel = 'Full Postcode' }: Props) {
  const [county, setCounty, error] = useField(form, 'county');
  const place = useFieldPlace(form, 'county');
  return (
    <>
      <FormInput form={form} name="name" label="Address name" next="house" />
      <FormInput form={form} name="house" label="House no or name" next="street" />
      <FormInput form={form} name="street" label="Street name" next="city" />
      <FormInput form={form} name="city" label={cityLabel} />
      <View ref={place} collapsable={false}>
        <NewMark />
        <DropDownSelect
          title="Select County"
          label="Select County"
          error={error}
          items={counties}
          titleKey="title"
          truncateSelectedText={false}
          selectedItem={county}
          onDoneSelect={setCounty}
        />
      </View>
      <FormInput form={form} name="postcode" label={postcodeLabel} autoCapitalize="characters" next="phone" />
      <PhoneInput form={form} name="phone" countryName="country" label="Phone No" />
    </>
  );
}

function NewMark() {
  const isLoading = useIsLoading();
  return (
    <View style={styles.mark}>
      {!isLoading && (
        <Blink duration={1000}>
          <Label bolder color={BannerColor.success} fontSize={size(12, 18)}>
            New
          </Label>
        </Blink>
      )}
    </View>
  );
}

// It lies in the gap above the field, so that nothing moves as it comes and goes.
const styles = StyleSheet.create({ mark: { position: 'absolute', top: -size(9, 14), right: size(4, 8) } });
