import { useState } from 'react';
import { View } from 'react-native';
import { phoneCountryOf, phoneCountryOnWire, PhoneInput, RoundButton, rule, Sheet, useForm } from '@/components/ui';
import { CommonStyle } from '@/constants';
import { Example, LONG_TEXT, useReports } from './Example';

export function Phones() {
  const form = useForm({
    mobile: '',
    country: phoneCountryOf(),
    kinMobile: '4641234',
    kinCountry: phoneCountryOf('1268', 'ag'),
    trainerPhone: '',
    trainerCountry: { callingCode: '', countryCode: '' },
  });
  const [isAsking, setAsking] = useState(false);
  const [reported, report] = useReports();

  function save() {
    if (!form.passes([rule('mobile', 'phone_no')])) return;
    const { code, country } = phoneCountryOnWire(form.read().country);
    report(`${code} ${country} ${form.read().mobile}`);
  }

  return (
    <>
      <Example title="The user's own country, a record's, and none" reported={reported}>
        <PhoneInput form={form} name="mobile" countryName="country" label="Enter Mobile" />
        <PhoneInput form={form} name="kinMobile" countryName="kinCountry" label="Next of kin" />
        <PhoneInput form={form} name="trainerPhone" countryName="trainerCountry" label={LONG_TEXT} />
        <RoundButton click={save}>Save</RoundButton>
      </Example>
      <Example title="Inside a sheet">
        <RoundButton click={() => setAsking(true)}>Ask in a sheet</RoundButton>
        <Sheet label="Your number" visible={isAsking} onClose={() => setAsking(false)}>
          <View style={CommonStyle.padder}>
            <PhoneInput form={form} name="mobile" countryName="country" label="Enter Phone Number" />
          </View>
        </Sheet>
      </Example>
    </>
  );
}
