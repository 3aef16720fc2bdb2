import type { ReactNode } from 'react';
import type { TextInputProps } from 'react-native';
import { type Check, EmailInput, type Form, FormInput, FormPage, partOf, PhoneInput, Screen } from '@/components/ui';
import { size } from '@/constants';
import { goBack } from '@/navigation/openRoute';
import { useSave } from '@/store';
import type { ChangeCreator } from '@/store/creators';
import type { Enquiry } from './enquiry';

type Props<Values extends Enquiry, Body, Answer> = {
  form: Form<Values>;
  checks: Check<Values>[];
  request: ChangeCreator<Body, Answer>;
  bodyOf: (values: Values) => NoInfer<Body>;
  /** The text of the button. */
  action: string;
  /** The fields: mostly `ContactFields`, the form's own, and `MessageField`. */
  children: ReactNode;
};

/** A whole screen that writes to someone: it checks in order, sends without asking, and goes back. */
export function EnquiryForm<Values extends Enquiry, Body, Answer>(props: Props<Values, Body, Answer>) {
  const { form, checks, request, bodyOf, action, children } = props;
  const send = useSave(request);

  function submit() {
    if (form.passes(checks, { banner: 'Validation' })) send(bodyOf(form.read()), goBack);
  }

  return (
    <Screen scrolls>
      <FormPage action={action} onSubmit={submit}>
        {children}
      </FormPage>
    </Screen>
  );
}

type FieldProps<Values extends Enquiry> = { form: Form<Values> };

export function ContactFields<Values extends Enquiry>({
  form,
  phoneLabel,
}: FieldProps<Values> & { phoneLabel: string }) {
  const common = partOf<Enquiry, Values>(form);
  return (
    <>
      <FormInput form={common} name="name" label="Full Name" next="email" />
      <EmailInput form={common} name="email" label="Email address" next="phone" />
      <PhoneInput form={common} name="phone" countryName="country" label={phoneLabel} />
    </>
  );
}

type MessageProps = Pick<TextInputProps, 'submitBehavior'> & { label?: string };

export const MessageField = <Values extends Enquiry>({ form, ...field }: FieldProps<Values> & MessageProps) => (
  <FormInput
    form={partOf<Enquiry, Values>(form)}
    name="message"
    label="Message"
    multiline
    height={size(120, 200)}
    {...field}
  />
);
