import { useForm } from '@/components/ui';
import { useUser } from '@/store';
import type { ChangeCreator } from '@/store/creators';
import { contactKeys, messageChecks, prefilledEnquiry } from './enquiry';
import { ContactFields, EnquiryForm, MessageField } from './EnquiryForm';

type Common = ReturnType<typeof contactKeys> & { message: string };

type Props<Addressee, Answer> = {
  request: ChangeCreator<Common & NoInfer<Addressee>, Answer>;
  /** The id of whoever is written to, under the key of their kind. */
  to: Addressee;
};

/** The plainest enquiry: who is writing, and a message. */
export function MessageEnquiry<Addressee extends object, Answer>({ request, to }: Props<Addressee, Answer>) {
  const form = useForm(prefilledEnquiry(useUser()));
  return (
    <EnquiryForm
      form={form}
      checks={messageChecks}
      request={request}
      bodyOf={(values) => ({ ...contactKeys(values), message: values.message, ...to })}
      action="Submit"
    >
      <ContactFields form={form} phoneLabel="Phone Number" />
      <MessageField form={form} label="Your Message" submitBehavior="blurAndSubmit" />
    </EnquiryForm>
  );
}
