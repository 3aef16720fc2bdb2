import {
  EmailInput,
  FormButton,
  FormInput,
  FormPage,
  phoneCountryOf,
  PhoneInput,
  Screen,
  useForm,
} from '@/components/ui';
import { size, textOf } from '@/constants';
import { SitePage } from '@/constants/config';
import { goBack } from '@/navigation/openRoute';
import { openOutside } from '@/services/links';
import { Actions, useSave, useUser } from '@/store';
import { inquiryChecks, type InquiryForm } from '../accountChecks';

export function ContactInquiry() {
  const user = useUser();
  const form = useForm<InquiryForm>({
    name: user?.usr_fname ?? '',
    email: user?.usr_email ?? '',
    phone_no: textOf(user?.usr_phone_no),
    message: '',
    country: phoneCountryOf(),
  });
  const send = useSave(Actions.contactInquiryWatcher);

  const submitInquiry = () => {
    if (!form.passes(inquiryChecks)) return;
    // The server takes no calling code.
    const { country, ...inquiry } = form.read();
    send(inquiry, goBack);
  };

  const openSupportGuide = () => void openOutside(SitePage.SUPPORT_GUIDE);

  const guideButton = (
    <FormButton outlined click={openSupportGuide}>
      Download Support Guide
    </FormButton>
  );

  return (
    <Screen scrolls>
      <FormPage action="Submit" onSubmit={submitInquiry} below={guideButton}>
        <FormInput form={form} name="name" label="Full Name" next="email" />
        <EmailInput form={form} name="email" label="Email address" next="phone_no" />
        <PhoneInput form={form} name="phone_no" countryName="country" label="Phone No" next="message" />
        <FormInput form={form} name="message" label="Message" multiline height={size(120, 200)} returnKeyType="next" />
      </FormPage>
    </Screen>
  );
}
