import { StyleSheet } from 'react-native';
import { EmailInput, FormButton, FormInput, phoneCountryOf, PhoneInput, Screen, useForm } from '@/components/ui';
import { size } from '@/constants';
import { SitePage } from '@/constants/config';
import { useWhileOnTop } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { openOutside } from '@/services/links';
import { Actions, useSave, useUser } from '@/store';
import { inquiryChecks, type InquiryForm } from '../accountChecks';

export function ContactInquiry() {
  const user = useUser();
  const form = useForm<InquiryForm>({
    name: user?.usr_fname ?? '',
    email: user?.usr_email ?? '',
    phone_no: user?.usr_phone_no ?? '',
    message: '',
    country: phoneCountryOf(),
  });
  const send = useSave(Actions.contactInquiryWatcher);
  const whileOnTop = useWhileOnTop();

  const submitInquiry = () => {
    if (!form.passes(inquiryChecks)) return;
    // The server takes no calling code.
    const { country, ...inquiry } = form.read();
    send(inquiry, whileOnTop(goBack));
  };

  const openSupportGuide = () => void openOutside(SitePage.SUPPORT_GUIDE);

  return (
    <Screen scrolls cancels={false} style={styles.fields}>
      <FormInput form={form} name="name" label="Full Name" next="email" />
      <EmailInput form={form} name="email" label="Email address" next="phone_no" />
      <PhoneInput form={form} name="phone_no" countryName="country" label="Phone No" next="message" />
      <FormInput form={form} name="message" label="Message" multiline height={size(120, 200)} returnKeyType="next" />
      <FormButton mt={size(12, 20)} click={submitInquiry}>
        Submit
      </FormButton>
      <FormButton outlined click={openSupportGuide}>
        Download Support Guide
      </FormButton>
    </Screen>
  );
}

const styles = StyleSheet.create({ fields: { gap: size(12, 22), padding: size(15, 30), paddingBottom: size(24, 40) } });
