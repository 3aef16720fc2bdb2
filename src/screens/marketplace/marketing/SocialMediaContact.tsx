import { EnquiryForm, MessageField, prefilledEnquiry } from '@/components/enquiry';
import { EmailInput, FormInput, PhoneInput, useForm } from '@/components/ui';
import { Actions, useUser } from '@/store';
import { marketingChecks } from '../enquiryChecks';
import { asName, asPhone } from './typing';

export function SocialMediaContact() {
  const form = useForm({ ...prefilledEnquiry(useUser()), handle: '' });

  return (
    <EnquiryForm
      form={form}
      checks={marketingChecks}
      request={Actions.socialMediaContactWatcher}
      // Alone among the enquiries, this one takes no country.
      bodyOf={({ name, email, phone, handle, message }) => ({
        full_name: name,
        email,
        phone,
        social_media_handle: handle,
        additional_info: message,
      })}
      action="Submit"
    >
      <FormInput
        form={form}
        name="name"
        label="Full Name"
        next="email"
        onEdited={() => form.set({ name: asName(form.read().name) })}
      />
      <EmailInput form={form} name="email" label="Email address" next="phone" />
      <PhoneInput
        form={form}
        name="phone"
        countryName="country"
        label="Phone No"
        onEdited={() => form.set({ phone: asPhone(form.read().phone) })}
      />
      <FormInput form={form} name="handle" label="Social media handle" autoCapitalize="none" next="message" />
      <MessageField form={form} label="Additional information" />
    </EnquiryForm>
  );
}
