/*
 * Shows the settings of a prescriber as one long form with a single SAVE. useSettings loads the
 * values, runs prescriberChecks and builds the body with prescriberBodyOf; the fields in between
 * share its form and refer to values by name. Holiday and verification documents are parts of that
 * same form, so they are saved along with the rest. Removing the picture, copying the profile link
 * and connecting Stripe have actions of their own.
 */
import { FormButton, FormInput, FormPage, Screen } from '@/components/ui';
import { isOn } from '@/constants';
import { copyLink } from '@/services/copyLink';
import { useUser } from '@/store';
import { connectStripe } from '@/store/accounts/onboarding';
import { OneOf, Switch } from '../profile/controls';
import {
  AddressFields,
  CodeField,
  DocumentSlots,
  InsuranceFields,
  OccupationField,
  PictureField,
  PinFields,
  TitleField,
  TrainerFields,
} from '../profile/fields';
import { PRESCRIBES_FOR } from '../profile/values';
import { DirectoryFields, FeeField, REGISTRATION_NO } from './fields';
import { HolidayFields } from './HolidayFields';
import { prescriberChecks } from './settingsChecks';
import { prescriberBodyOf } from './settingsValues';
import { useSettings } from './useSettings';
import { VerificationDocuments } from './VerificationDocuments';

/**
 * The keys are the labels that the user sees, the values what the form stores. Unlike the
 * registration, this screen offers NOBODY, so a prescriber can stop prescribing for others here.
 */
const WHOM = {
  'All Professionals': PRESCRIBES_FOR.ALL,
  'Registered Healthcare Professional': PRESCRIBES_FOR.REGISTERED,
  'Only me': PRESCRIBES_FOR.NOBODY,
};

export function PrescriberSettings() {
  // Needed just for the Stripe button, whose state comes from the account and not from the form.
  const user = useUser();
  const { form, occupations, load, hasFailed, save, removePicture } = useSettings({
    ownList: 'presOccupations',
    checks: prescriberChecks,
    bodyOf: prescriberBodyOf,
  });

  // The profile link cannot be edited, and its icon reads the form at the moment of the tap, so it
  // copies the current value. The Stripe button goes away once linked_stripe_account is on.
  return (
    <Screen scrolls load={load} hasFailed={hasFailed}>
      <FormPage top={<PictureField form={form} onRemove={removePicture} />} action="SAVE" onSubmit={save}>
        <FormInput form={form} name="displayName" label="Display Name" next="prescriptionFees" />
        <FeeField form={form} />
        <TitleField form={form} />
        <OccupationField form={form} items={occupations.presOccupations} />
        <AddressFields form={form} fillsLine next="registrationNo" />
        <PinFields form={form} label={REGISTRATION_NO} showsAlways />
        <DirectoryFields form={form} />
        <OneOf form={form} name="prescribe_for_type" label="I prescribe for" answers={WHOM} />
        <CodeField form={form} />
        <Switch form={form} name="autoConnectPrescriber" label="Auto connect me to a Practitioner Request" />
        <FormInput
          form={form}
          name="publicProfileUrl"
          label="Profile Link"
          multiline
          editable={false}
          iconName="content-copy"
          iconLabel="Copy link"
          onIconPress={() => void copyLink(form.read().publicProfileUrl)}
        />
        <Switch
          form={form}
          name="prescriptionMedicalFormMandatory"
          label="Medical form for prescription is mandatory"
        />
        {!isOn(user?.linked_stripe_account) && (
          <FormButton outlined click={connectStripe}>
            Connect Stripe
          </FormButton>
        )}
        <TrainerFields form={form} />
        <InsuranceFields form={form} onlyFutureDates />
        <DocumentSlots form={form} />
        <VerificationDocuments form={form} />
        <HolidayFields form={form} />
      </FormPage>
    </Screen>
  );
}
