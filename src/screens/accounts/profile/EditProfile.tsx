/*
 * Lets users edit their profile details and their picture. One request loads both the stored
 * profile and the choices for the two drop-downs, and the form is then filled from the answer. The
 * details are saved together with UPDATE, while picking or removing a picture sends its own
 * request straight away. The answers to these changes carry the user again and refill the form
 * through the same function, so the fields follow what the server holds.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DateField,
  DropDownSelect,
  EditablePicture,
  EmailInput,
  type Form,
  FormInput,
  FormPage,
  Label,
  PhoneInput,
  Screen,
  useField,
  useFieldPlace,
  useForm,
  useStored,
} from '@/components/ui';
import { Color, sameId, size } from '@/constants';
import { Actions, useSave, useUser } from '@/store';
import type { UserAnswer } from '@/store/accounts/types';
import {
  type Choice,
  choicesOf,
  choosesInstitute,
  occupationChecks,
  profileChecks,
  type ProfileForm,
  profileFormOf,
  profileRequestOf,
} from './profileForm';

export function EditProfile() {
  // Turns `null` into `undefined`, so that the code below has one kind of absence to deal with.
  const user = useUser() ?? undefined;
  const form = useForm(profileFormOf());
  // Stays undefined until the profile has loaded; the drop-downs then have no items to offer.
  const [choices, setChoices] = useState<ReturnType<typeof choicesOf>>();
  const update = useSave(Actions.updateProfileWatcher);
  const savePicture = useSave(Actions.updateProfilePictureWatcher);
  const removeStored = useSave(Actions.removeProfilePictureWatcher);
  const stored = useStored(form, {
    request: Actions.getProfileWatcher,
    payload: { 'training-institutes-list': 1 },
    valuesOf({ data }) {
      // The local `loaded` is used from here on, since the state set on the next line can be read
      // only after another render.
      const loaded = choicesOf(data);
      setChoices(loaded);
      const occupation = loaded.occupations.find(({ id }) => sameId(id, data.user.usr_occupation));
      // The profile stores just an id, while the drop-down needs the whole choice. If no
      // occupation has that id, `find` gives undefined and the field starts empty.
      return { ...profileFormOf(data.user, loaded.institutes), occupation };
    },
    // The second check runs only once the first has passed, so the banner about the occupation
    // does not appear while other fields still have errors.
    passes: () => form.passes(profileChecks) && form.passes(occupationChecks, { banner: 'Validation' }),
  });

  // `choices` is optional here because a picture can be changed before the lists have arrived.
  const onChanged = ({ data }: { data: UserAnswer }) => void form.fill(profileFormOf(data.user, choices?.institutes));
  const removePicture = () => removeStored({}, onChanged);

  // The update is handed to `saveCurrent` as a function, which leaves it to `useStored` to decide
  // when it runs. The form is read inside that function, so the request takes the values of that
  // moment.
  const save = () =>
    stored.saveCurrent(() =>
      update(profileRequestOf(form.read(), user), (answer) => {
        // The server may have stored a text otherwise than it was typed.
        form.noteSaved();
        onChanged(answer);
      }),
    );

  return (
    <Screen scrolls load={stored.load} hasFailed={stored.hasFailed}>
      <View style={styles.band} />
      <EditablePicture
        title="Select Profile Picture"
        uri={user?.usr_profile_img}
        onPicked={({ base64 }) => savePicture({ profile: base64 }, onChanged)}
        onRemove={user?.usr_profile ? removePicture : undefined}
        style={styles.picture}
      />
      <Label align="center" color={Color.GREY} fontSize={size(14, 22)} mt={size(8, 12)}>
        Profile Image
      </Label>
      <FormPage action="UPDATE" onSubmit={save}>
        <FormInput form={form} name="fname" label="First Name" next="lname" />
        <FormInput form={form} name="lname" label="Last Name" next="companyName" />
        <FormInput form={form} name="companyName" label="BusinessName" next="email" />
        <EmailInput form={form} name="email" label="Email" />
        <DateField form={form} name="dob" label="D.O.B (optional)" title="Select Date of Birth" onlyOldDates />
        {choosesInstitute(user) && <Select form={form} name="institute" items={choices?.institutes} />}
        <PhoneInput form={form} name="phoneNo" countryName="country" label="Phone No" />
        <Select form={form} name="occupation" items={choices?.occupations} />
      </FormPage>
    </Screen>
  );
}

/**
 * Keyed by the names of the form fields, so `Select` finds its texts by the same name with which
 * it reads the value. The label serves as the title of the list too.
 */
const SELECTS = {
  institute: { label: 'Select Training Institute', noItemsMessage: 'There are no training institutes at the moment!' },
  occupation: { label: 'Select Occupation', noItemsMessage: 'Loading occupations' },
};

/**
 * `items` falls back to an empty array while the choices are still loading, which is why the
 * message for an empty occupation list speaks of loading.
 */
function Select({ form, name, items = [] }: { form: Form<ProfileForm>; name: keyof typeof SELECTS; items?: Choice[] }) {
  const [choice, setChoice, error] = useField(form, name);
  const place = useFieldPlace(form, name);
  return (
    <DropDownSelect
      {...SELECTS[name]}
      ref={place}
      error={error}
      title={SELECTS[name].label}
      items={items}
      titleKey="title"
      truncateSelectedText={false}
      selectedItem={choice}
      onDoneSelect={setChoice}
    />
  );
}

/**
 * The negative margin pulls the picture up over the coloured band. With the first values of each
 * pair, a band of 76 and a shift of 60 leave 16 of the band above the picture; with the second,
 * 114 less 90 leaves 24. Change both sizes together to keep that overlap.
 */
const styles = StyleSheet.create({
  band: { height: size(76, 114), backgroundColor: Color.PRIMARY },
  picture: { marginTop: -size(60, 90), backgroundColor: Color.WHITE },
});
