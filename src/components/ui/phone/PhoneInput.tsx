import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { size } from '@/constants';
import { useStore } from '@/store';
import type { FieldOf } from '../form/checks';
import { FormInput, type FormInputProps } from '../form/FormInput';
import { useField } from '../form/useForm';
import { InputText } from '../inputs/InputText';
import { useHasOpened } from '../overlay/useHasOpened';
import { CountryPicker } from './CountryPicker';
import { Flag } from './Flag';
import type { PhoneCountry } from './phoneCountry';
import { phoneNumberOf } from './phoneNumber';

type Props<Values extends object> = FormInputProps<Values> & {
  /** The form's field that holds the number's country. `name` is that of the number itself. */
  countryName: FieldOf<Values, PhoneCountry>;
  onCountryPicked?: (country: PhoneCountry) => void;
  style?: StyleProp<ViewStyle>;
};

/** A `FormInput` for a phone number, with the button for its country before it. */
export function PhoneInput<Values extends object>({
  countryName,
  onCountryPicked,
  style,
  onLayout,
  ...input
}: Props<Values>) {
  const [value, setValue] = useField(input.form, countryName);
  const { callingCode, countryCode } = value as PhoneCountry;
  const ownCountryCode = useStore((state) => state.profileReducer.defaultCountryCode);
  const [isPicking, setPicking] = useState(false);
  const hasPicker = useHasOpened(isPicking);

  function take({ callingCode, countryCode }: PhoneCountry) {
    const country = { callingCode, countryCode };
    setPicking(false);
    setValue(country as typeof value);
    onCountryPicked?.(country);
  }

  function tidied(typed: string) {
    const phone = phoneNumberOf(typed, value as PhoneCountry);
    if (phone.country !== value) take(phone.country);
    return phone.number;
  }

  return (
    <View style={[styles.row, style]} onLayout={onLayout}>
      <InputText
        label="Country"
        value={callingCode}
        prefix={<Flag countryCode={countryCode} />}
        editable={false}
        onPress={input.disabled || input.editable === false ? undefined : () => setPicking(true)}
        fontSize={input.fontSize ?? size(14, 24)}
        inputStyle={styles.country}
      />
      <FormInput keyboardType="phone-pad" tidied={tidied} {...input} inputStyle={[styles.number, input.inputStyle]} />
      {hasPicker && (
        <CountryPicker
          visible={isPicking}
          countryCode={countryCode || ownCountryCode}
          onPick={take}
          onClose={() => setPicking(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: size(8, 14) },
  country: { width: size(100, 156) },
  number: { flex: 1 },
});
