// The fields that the record card and the medical form both show.
import { StyleSheet, View } from 'react-native';
import {
  EmailInput,
  type Form,
  FormInput,
  Heading,
  InlineDateField,
  partOf,
  type PhoneCountry,
  PhoneInput,
  PickOne,
  useField,
} from '@/components/ui';
import { size } from '@/constants';
import { pickListOf } from '@/store';
import { type Basics, PREFIXES } from './basics';

/** From the name prefix to the mobile number. */
export function PersonFields<Values extends Basics>({
  hasAddress,
  onAddressEdited: onEdited,
  onWholeAddressEdited,
  ...props
}: {
  form: Form<Values>;
  /** The whole address has a field of its own. */
  hasAddress?: boolean;
  /** Follows each edit of a part of the address, with the values before it. */
  onAddressEdited?(before: Values): void;
  onWholeAddressEdited?(): void;
}) {
  const form: Form<Basics> = partOf(props.form);
  const [title] = useField(form, 'client_title');
  const stored = title ? [{ id: String(title), title: String(title) }] : [];
  return (
    <>
      <PickOne form={form} name="client_title" list={pickListOf(PREFIXES)} stored={stored} label="Select Name Prefix" />
      <FormInput form={form} name="fname" label="First name" autoCapitalize="words" next="lname" />
      <FormInput form={form} name="lname" label="Last name" autoCapitalize="words" />
      <InlineDateField form={form} name="dob" label="Select Date of Birth" onlyOldDates />
      <FormInput
        form={form}
        name="house_no"
        label="Enter House name or number"
        next="street_name"
        onEdited={onEdited}
      />
      <FormInput
        form={form}
        name="street_name"
        label="Enter Street Name"
        next={hasAddress ? 'address' : 'city'}
        onEdited={onEdited}
      />
      {hasAddress && (
        <FormInput
          form={form}
          name="address"
          label="Enter Address"
          multiline
          noReturnKey
          onEdited={onWholeAddressEdited}
        />
      )}
      <FormInput form={form} name="city" label="Enter City" next="post_code" onEdited={onEdited} />
      <FormInput
        form={form}
        name="post_code"
        label="Enter Full Postcode"
        autoCapitalize="characters"
        next="email"
        onEdited={onEdited}
      />
      <EmailInput form={form} name="email" label="Enter Email" next="mobile" />
      <PhoneInput form={form} name="mobile" countryName="country" label="Enter Mobile" />
    </>
  );
}

const CONTACTS = { kin: 'Next of Kin details', gp: 'General Practitioners (GP / Doctors)' };

type Who = keyof typeof CONTACTS;
type Contact<Of extends Who> = Record<`${Of}_${'name' | 'address' | 'email' | 'mobile'}`, string> &
  Record<`${Of}_country`, PhoneCountry>;
type ContactProps<Of extends Who, Values extends object> = { form: Form<Values>; who: Of };

export function ContactFields<Of extends Who, Values extends Contact<Of>>({ who, ...props }: ContactProps<Of, Values>) {
  // The form has the fields of `who`, and no other is touched. TypeScript can't follow names put together from it.
  const form = props.form as unknown as Form<Contact<Who>>;
  return (
    <View role="group" aria-label={CONTACTS[who]} style={styles.section}>
      <Heading>{CONTACTS[who]}</Heading>
      <FormInput
        form={form}
        name={`${who}_name`}
        label="Name (optional)"
        autoCapitalize="words"
        next={`${who}_address`}
      />
      <FormInput form={form} name={`${who}_address`} label="Enter Address (optional)" multiline noReturnKey />
      <EmailInput form={form} name={`${who}_email`} label="Enter Email (optional)" next={`${who}_mobile`} />
      <PhoneInput form={form} name={`${who}_mobile`} countryName={`${who}_country`} label="Enter Mobile (optional)" />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: size(14, 24), marginVertical: size(10, 18) } });
