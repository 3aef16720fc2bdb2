import { EnquiryForm } from '@/components/enquiry';
import { EmailInput, FormInput, PhoneInput, PickOne, useForm } from '@/components/ui';
import { Constants } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, pickListOf } from '@/store';
import { QuestionsHeading, TicksQuestion, YesOrNoQuestion } from './Questions';
import { DAYS, emptyQuote, POLICIES, quoteChecks, quoteRequestOf } from './quote';

export function InsuranceContact() {
  const { elementId } = useParams(Routes.INSURANCE_CONTACT);
  const form = useForm(emptyQuote());

  return (
    <EnquiryForm
      form={form}
      checks={quoteChecks}
      request={Actions.insuranceContactWatcher}
      bodyOf={(quote) => quoteRequestOf(quote, elementId)}
      action="SUBMIT"
    >
      <FormInput form={form} name="title" label="Title" next="name" />
      <FormInput form={form} name="name" label="Full Name" next="profession" />
      <YesOrNoQuestion form={form} name="ownClinic" text="Do you operate your own clinic?" />
      <FormInput form={form} name="profession" label="Profession" next="email" />
      <EmailInput form={form} name="email" label="Email address" next="phone" />
      <PhoneInput form={form} name="phone" countryName="country" label="Phone Number" />

      <QuestionsHeading title="About your cover" />
      <TicksQuestion form={form} name="policies" text="What polices are you interested in?" choices={POLICIES} />
      <YesOrNoQuestion form={form} name="trained" text="Have you completed the relevant training?" />

      <QuestionsHeading title="Request a callback" />
      <TicksQuestion form={form} name="days" text="What days work best for you?" choices={DAYS} />
      <PickOne
        form={form}
        name="callTimeId"
        list={pickListOf(Constants.CALL_METHODS)}
        label="What time shall we call you?"
      />
    </EnquiryForm>
  );
}
