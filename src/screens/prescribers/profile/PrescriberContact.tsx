import {
  ContactFields,
  countryKeys,
  type Enquiry,
  EnquiryForm,
  MessageField,
  prefilledEnquiry,
} from '@/components/enquiry';
import { phoneCountryOf, useForm } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import type { ParamsOf } from '@/navigation/types';
import { Actions, useUser } from '@/store';
import type { PrescriberContactRequest } from '@/store/prescribers/types';
import { contactChecks } from './contactChecks';

export function PrescriberContact() {
  const { elementId } = useParams(Routes.PRESCRIBER_CONTACT);
  // The route can be opened again for another prescriber, who must not get this one's message.
  return <Contact key={elementId} elementId={elementId} />;
}

function Contact({ elementId }: ParamsOf<'PrescriberContact'>) {
  const user = useUser();
  const form = useForm({
    ...prefilledEnquiry(user),
    country: phoneCountryOf(user?.usr_phone_country, user?.usr_country_code),
  });

  function bodyOf(values: Enquiry): PrescriberContactRequest {
    const { name, email, phone, message } = values;
    return { name, email, phone, message, prescriber: elementId, ...countryKeys(values), is_prescriber: 1 };
  }

  return (
    <EnquiryForm
      form={form}
      checks={contactChecks}
      request={Actions.prescriberContactWatcher}
      bodyOf={bodyOf}
      action="Send"
    >
      <ContactFields form={form} phoneLabel="Phone Number" />
      <MessageField form={form} />
    </EnquiryForm>
  );
}
