import { ContactFields, contactKeys, EnquiryForm, MessageField, prefilledEnquiry } from '@/components/enquiry';
import { FormInput, useForm } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, useUser } from '@/store';
import { sharpsChecks } from '../enquiryChecks';

export function SharpServiceContact() {
  const { elementId } = useParams(Routes.SHARP_SERVICE_CONTACT);
  const form = useForm({ ...prefilledEnquiry(useUser()), postcode: '' });

  return (
    <EnquiryForm
      form={form}
      checks={sharpsChecks}
      request={Actions.sharpServiceContactWatcher}
      bodyOf={(values) => ({
        ...contactKeys(values),
        postcode: values.postcode,
        message: values.message,
        sc_id: elementId,
      })}
      action="Send"
    >
      <ContactFields form={form} phoneLabel="Phone Number" />
      <FormInput form={form} name="postcode" label="Postcode" next="message" />
      <MessageField form={form} />
    </EnquiryForm>
  );
}
