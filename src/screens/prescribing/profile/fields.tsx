// The blocks of which the four forms of the profile are made.
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCorrecting } from '@/components/address/correction';
import { findPlace } from '@/components/address/place';
import { needsPin } from '@/components/prescribers/needsPin';
import {
  base64Uri,
  Caption,
  CodeBoxes,
  DateField,
  DocumentField,
  EditablePicture,
  FormField,
  FormInput,
  PhoneInput,
  PickOne,
  useField,
} from '@/components/ui';
import { size } from '@/constants';
import { type Choice, pickListOf } from '@/store';
import {
  ADDRESS,
  ADDRESS_WITH_LINE,
  CODE_LENGTH,
  type ProfileForm,
  TITLES,
  type Values,
  valuesOfPlace,
} from './values';

type Props = { form: ProfileForm };

/** "Remove" drops the picture that was picked. With `onRemove` it does more, also after that one has been saved. */
export function PictureField({ form, onRemove }: Props & { onRemove?: () => void }) {
  const [picked, setPicked] = useField(form, 'profilePicture');
  const [stored] = useField(form, 'profilePictureUrl');
  const [hasPicked, setHasPicked] = useState(false);
  const uri = picked ? base64Uri(picked) : stored;
  const drop = picked ? () => setPicked('') : undefined;

  function take(base64: string) {
    setPicked(base64);
    setHasPicked(true);
  }

  return (
    <EditablePicture
      title="Select Profile Picture"
      uri={uri}
      onPicked={({ base64 }) => take(base64)}
      onRemove={onRemove && hasPicked && uri ? onRemove : drop}
    />
  );
}

export const TitleField = ({ form }: Props) => (
  <PickOne form={form} name="namePrefix" label="Select Title" list={pickListOf(TITLES)} />
);

type OccupationProps = Props & {
  items: Choice[];
  stored?: Choice[];
  onChosen?: (item: Choice) => void;
  onEmptyTap?: () => void;
};

export const OccupationField = ({ items, ...props }: OccupationProps) => (
  <PickOne {...props} name="occupation" label="Select Occupation" list={pickListOf(items)} />
);

type PinProps = Props & { label: string; showsAlways?: boolean };

/** The professional registration number and its renewal, for the occupations that have them. */
export function PinFields({ form, label, showsAlways }: PinProps) {
  const [occupation] = useField(form, 'occupation');
  if (!showsAlways && !needsPin(occupation)) return null;
  return (
    <>
      <FormInput form={form} name="registrationNo" label={label} autoCorrect={false} next="pinExpiry" />
      <DateField
        form={form}
        name="pinExpiry"
        label="Pin Renewal Date"
        title="Select Pin Renewal Date"
        onlyFutureDates
      />
    </>
  );
}

type AddressProps = Props & {
  hasCounty?: boolean;
  /** A picked place also fills the address line, which has no field. */
  fillsLine?: boolean;
  next?: keyof Values;
};

export function AddressFields({ form, hasCounty, fillsLine, next }: AddressProps) {
  const find = () =>
    findPlace((place) => form.set({ ...valuesOfPlace(place), ...(fillsLine && { address: place.line }) }));
  const onEdited = useCorrecting(form, fillsLine ? ADDRESS_WITH_LINE : ADDRESS);

  return (
    <>
      <FormInput
        form={form}
        name="address_full"
        label="Find address"
        iconName="place"
        multiline
        editable={false}
        onPress={find}
      />
      <FormInput form={form} name="house_no" label="Enter House No" next="street_name" onEdited={onEdited} />
      <FormInput form={form} name="street_name" label="Enter Street Name" next="city" onEdited={onEdited} />
      <FormInput
        form={form}
        name="city"
        label="Enter City"
        next={hasCounty ? 'county' : 'postcode'}
        onEdited={onEdited}
      />
      {hasCounty && <FormInput form={form} name="county" label="Enter County" next="postcode" onEdited={onEdited} />}
      <FormInput
        form={form}
        name="postcode"
        label="Enter Full Postcode"
        autoCapitalize="characters"
        next={next}
        onEdited={onEdited}
      />
    </>
  );
}

const TRAINER_PHONE = 'Training provider phone number (optional)';

export function TrainerFields({ form }: Props) {
  const [isTyping, setTyping] = useState(false);
  return (
    <>
      <FormInput form={form} name="trainingProvider" label="Training provider" next="trainerPhone" />
      <PhoneInput
        form={form}
        name="trainerPhone"
        countryName="trainerCountry"
        label={isTyping ? `${TRAINER_PHONE.slice(0, 17)}...` : TRAINER_PHONE}
        aria-label={TRAINER_PHONE}
        next="insuranceCompany"
        onFocus={() => setTyping(true)}
        onBlur={() => setTyping(false)}
      />
    </>
  );
}

export const InsuranceFields = ({ form, onlyFutureDates }: Props & { onlyFutureDates?: boolean }) => (
  <>
    <FormInput form={form} name="insuranceCompany" label="Insurance Company" next="insuranceExpiry" />
    <DateField
      form={form}
      name="insuranceExpiry"
      label="Insurance expire"
      title="Select Insurance Expiry Date"
      onlyFutureDates={onlyFutureDates}
    />
  </>
);

export const DocumentSlots = ({ form }: Props) => (
  <>
    <DocumentField form={form} name="insuranceDocument" label="Insurance document" />
    <DocumentField form={form} name="idDocument" label="Photo ID Driving Licence or passport" />
    <DocumentField form={form} name="trainingCerti" label="Training certificate" />
  </>
);

const CODE_LABEL = 'E-sign prescription PIN';

/** The boxes for a new e-sign code. The one on record never shows. */
export function CodeField({ form }: Props) {
  const [code, setCode] = useField(form, 'newCode');
  return (
    <FormField form={form} name="newCode" label={CODE_LABEL}>
      <Caption>{CODE_LABEL}</Caption>
      <CodeBoxes length={CODE_LENGTH} masked digitsOnly value={code} onChange={setCode} style={styles.boxes} />
    </FormField>
  );
}

const styles = StyleSheet.create({
  boxes: { alignSelf: 'flex-start', maxWidth: size(224, 368) },
});
