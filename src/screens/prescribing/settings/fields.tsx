// What both settings screens show a prescriber.
import { FormInput } from '@/components/ui';
import { size } from '@/constants';
import { Switch } from '../profile/controls';
import type { ProfileForm } from '../profile/values';

/**
 * Both screens label their PIN fields with this.
 */
export const REGISTRATION_NO = 'GMC/GDC/NMC or GHCPC or HCP number';

/**
 * An amount field; the practitioner screen shows it to prescribers only.
 */
export const FeeField = ({ form }: { form: ProfileForm }) => (
  <FormInput form={form} name="prescriptionFees" isAmount label="Prescription Fees" />
);

/**
 * The switch and the description are independent: turning the listing off neither hides nor clears
 * the text.
 */
export const DirectoryFields = ({ form }: { form: ProfileForm }) => (
  <>
    <Switch form={form} name="showOnDirectory" label="List me as a prescriber on the directory" />
    <FormInput form={form} name="prescriberAboutBio" label="Profile Description" multiline height={size(90, 140)} />
  </>
);
