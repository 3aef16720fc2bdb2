/*
 * Holds a small form with the phone number and its country, filled from the user record. Typing is
 * watched so that the keyboard can close by itself. Saving runs the checks, sends the whole
 * profile and then tells the parent, which decides whether the sheet stays visible.
 */
import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Label, phoneCountryOf, phoneCountryOnWire, PhoneInput, RoundButton, Sheet, useForm } from '@/components/ui';
import { size, textOf } from '@/constants';
import { Actions, useSave } from '@/store';
import type { UserRecord } from '@/store/accounts/types';
import { looksComplete, phoneChecks } from './phoneChecks';

/**
 * `user` may not be null here: the parent mounts the prompt only once there is a record.
 */
type Props = { user: UserRecord; visible: boolean; onSent: () => void };

const TITLE = 'Enter mobile number to complete your profile';

/** Asks for the missing phone number. Only saving one closes it. */
export function PhonePrompt({ user, visible, onSent }: Props) {
  const updateProfile = useSave(Actions.updateProfileWatcher);
  const form = useForm({
    phone_no: textOf(user.usr_phone_no),
    country: phoneCountryOf(user.usr_phone_country, user.usr_country_code),
    user_country: user.usr_country ?? '',
  });
  // A British number looks complete at 11 digits, any other at 10 or 15. The arrow function
  // returns what `subscribe` gives back, which React runs as the clean-up.
  useEffect(() => form.values.subscribe(() => looksComplete(form.read()) && Keyboard.dismiss()), [form]);

  function save() {
    // A failed check shows an alert and ends here, so nothing is sent and the sheet stays.
    if (!form.passes(phoneChecks, { alert: 'Error' })) return;
    const values = form.read();
    const { code, country } = phoneCountryOnWire(values.country);
    // The untouched fields go along from the record, with an empty text for a missing company name
    // or date of birth. The country is sent in lower case: picking "GB" sends "gb".
    updateProfile({
      fname: user.usr_fname,
      lname: user.usr_lname,
      company_name: user.usr_company_name ?? '',
      email: user.usr_email,
      phone_no: values.phone_no,
      dob: user.usr_readable_dob ?? '',
      phone_no_country: code,
      user_country_code: country,
      user_country: values.user_country.toLowerCase(),
      'request-from-section': 'update-country',
    });
    // Called straight after the save is started, without waiting for its result.
    onSent();
  }

  return (
    <Sheet label={TITLE} visible={visible}>
      <View style={styles.content}>
        <Label role="heading" align="center" fontFamily="ProductSans-Bold" fontSize={size(19, 28)}>
          {TITLE}
        </Label>
        <PhoneInput
          form={form}
          name="phone_no"
          countryName="country"
          label="Enter Phone Number"
          keyboardType="number-pad"
          accepts={/^[\d\s().+-]*$/}
          onCountryPicked={({ countryCode }) => form.set({ user_country: countryCode })}
        />
        <RoundButton click={save} labelStyle={styles.buttonText}>
          SAVE
        </RoundButton>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: size(18, 28), paddingVertical: size(24, 44), paddingHorizontal: size(20, 80) },
  buttonText: { fontSize: size(16, 24) },
});
