// The sections that the registration shows view by view, and the one-page application all at once.
import { DateField, EmailInput, FormInput, Heading, PhoneInput, useField } from '@/components/ui';
import type { Id } from '@/constants';
import { useCurrency } from '@/store';
import { OneOf } from '../profile/controls';
import { AddressFields, CodeField, OccupationField, PinFields, TitleField } from '../profile/fields';
import type { Occupations } from '../profile/occupations';
import { PRESCRIBES_FOR, type ProfileForm } from '../profile/values';
import { answersOf } from './applicationValues';

type Props = { form: ProfileForm };

/**
 * Each `next` has to be the name of another field of the form. The chain runs firstName, lastName,
 * email, mobileNo, dob, so a field put in between needs both its neighbours adjusted.
 */
export const BasicSection = ({ form, onlyOldDates }: Props & { onlyOldDates?: boolean }) => (
  <>
    <Heading>Basic</Heading>
    <TitleField form={form} />
    <FormInput form={form} name="firstName" label="First name" next="lastName" />
    <FormInput form={form} name="lastName" label="Last name" next="email" />
    <EmailInput form={form} name="email" label="Enter Email" next="mobileNo" />
    <PhoneInput form={form} name="mobileNo" countryName="mobileCountry" label="Enter Mobile" next="dob" />
    <DateField form={form} name="dob" label="D.O.B" title="Select Date of Birth" onlyOldDates={onlyOldDates} />
  </>
);

type BusinessProps = Props & {
  occupations: Occupations;
  onOccupationChosen?: () => void;
  /** Loads the occupations when a tap finds none. */
  load: () => void;
};

/**
 * Choosing an occupation here also decides what PrescribingSection shows, since both sections work
 * on the same form and answersOf sets prescribeForOthers.
 */
export function BusinessSection({ form, occupations, onOccupationChosen, load }: BusinessProps) {
  function choose({ id }: { id: Id }) {
    // Sets what follows from the choice, not the occupation itself. The registration number is
    // emptied, so one typed for the earlier occupation does not go out with the new one. An
    // earlier answer about prescribing for others is overwritten too.
    form.set({ ...answersOf(id, occupations), registrationNo: '' });
    // Called after the form is set, so the callback finds the new answers there.
    onOccupationChosen?.();
  }

  return (
    <>
      <Heading>Business Details</Heading>
      <OccupationField form={form} items={occupations.all} onChosen={choose} onEmptyTap={load} />
      <PinFields form={form} label="Enter PIN / Registration No: HCP Only" />
      <AddressFields form={form} hasCounty next="businessName" />
      <FormInput form={form} name="businessName" label="Enter Business / Brand Name" next="vatNo" />
      <FormInput form={form} name="vatNo" label="Enter Vat No (if applicable)" />
    </>
  );
}

const YES_OR_NO = { Yes: true, No: false };
/**
 * NOBODY is not among these answers, so a form that holds it, as valuesOfRegistration gives for a
 * record without a type, matches neither of them.
 */
const WHOM = {
  'All professionals': PRESCRIBES_FOR.ALL,
  'Registered Healthcare Professional': PRESCRIBES_FOR.REGISTERED,
};

type PrescribingProps = Props & { asks: boolean };

/** Without `asks` the first question is left out, and its answer stands as it is. */
export function PrescribingSection({ form, asks }: PrescribingProps) {
  const currency = useCurrency();
  // Read through useField so that the section opens and closes as the answer changes. Closing it
  // clears nothing: the values stay in the form, and prescribingPartsOf still sends
  // prescribe_for_type.
  const [prescribeForOthers] = useField(form, 'prescribeForOthers');

  return (
    <>
      {asks && (
        <OneOf
          form={form}
          name="prescribeForOthers"
          label="Would you like to prescribe for others?"
          answers={YES_OR_NO}
        />
      )}
      {prescribeForOthers && (
        <>
          <OneOf form={form} name="prescribe_for_type" label="Whom do you provide prescriptions to?" answers={WHOM} />
          <FormInput form={form} name="displayName" label="Display Name" />
          <FormInput
            form={form}
            name="prescriptionFees"
            isAmount
            label={`Prescription fees per script (${currency})`}
          />
          <CodeField form={form} />
        </>
      )}
    </>
  );
}
