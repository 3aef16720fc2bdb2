/*
 * Shows one settings form to two kinds of user: practitioners who do not prescribe, and those who
 * are prescribers as well. The role picks the occupation list, the checks and the extra fields.
 * useSettings supplies the form with its loading and saving, and the fields read and write that
 * form by name, so the page itself holds no values.
 */
import { View } from 'react-native';
import { Caption, FormPage, Screen, Toggle, useField } from '@/components/ui';
import { type Id, sameId, USER_TYPE } from '@/constants';
import { type Choice, useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';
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
import type { ProfileForm } from '../profile/values';
import { DirectoryFields, FeeField, REGISTRATION_NO } from './fields';
import { practitionerChecks } from './settingsChecks';
import { practitionerBodyOf } from './settingsValues';
import { useSettings } from './useSettings';

/** "My Rx Account": the profile that pharmacies verify before a practitioner may order. */
export function NonPrescriberSettings() {
  // The checks and the fields both hang on this flag and have to agree: a check for a field that
  // is not shown would refuse a form that the user cannot correct.
  const alsoPrescribes = hasRole(useUser(), USER_TYPE.PRESCRIBER);
  const { form, occupations, load, hasFailed, save, removePicture } = useSettings({
    ownList: alsoPrescribes ? 'all' : 'nonPresOccupations',
    checks: practitionerChecks(alsoPrescribes),
    bodyOf: practitionerBodyOf,
  });
  // A prescriber picks an occupation from presOccupations, but Roles below gets the
  // non-prescribing ones, since those are the people prescribed for.
  const { all, presOccupations, nonPresOccupations } = occupations;

  return (
    <Screen scrolls load={load} hasFailed={hasFailed}>
      <FormPage top={<PictureField form={form} onRemove={removePicture} />} action="SAVE" onSubmit={save}>
        {alsoPrescribes && <FeeField form={form} />}
        <TitleField form={form} />
        <OccupationField form={form} items={alsoPrescribes ? presOccupations : nonPresOccupations} stored={all} />
        <AddressFields form={form} />
        <PinFields form={form} label={REGISTRATION_NO} />
        {alsoPrescribes && (
          <>
            <DirectoryFields form={form} />
            <Roles form={form} occupations={nonPresOccupations} />
            <CodeField form={form} />
          </>
        )}
        <TrainerFields form={form} />
        <InsuranceFields form={form} />
        <DocumentSlots form={form} />
      </FormPage>
    </Screen>
  );
}

function Roles({ form, occupations }: { form: ProfileForm; occupations: Choice[] }) {
  const [roles, setRoles] = useField(form, 'prescriberForRoles');
  // Builds a new list instead of changing the one in the form. Ids are compared with sameId
  // because they come as numbers and as text. Turning 1 off in ['other', 1] leaves ['other'], and
  // a role that has no toggle here stays in the list.
  const turn = (id: Id, isOn: boolean) => setRoles(isOn ? [...roles, id] : roles.filter((role) => !sameId(role, id)));
  return (
    <View>
      <Caption aboveInput>I prescriber for</Caption>
      {occupations.map(({ id, title }) => (
        <Toggle
          key={id}
          label={title}
          value={roles.some((role) => sameId(role, id))}
          onValueChange={(isOn) => turn(id, isOn)}
        />
      ))}
    </View>
  );
}
