import { useState } from 'react';
import { useForm } from '@/components/ui';
import { Actions, dispatch, useSave } from '@/store';
import type { PrescriberSettingsSavePayload } from '@/store/prescribing/types';
import { type Occupations, occupationsOf } from '../profile/occupations';
import { blankValues, type Values } from '../profile/values';
import { passesSettings, type SettingsChecks } from './settingsChecks';
import { settingsValuesOf } from './settingsValues';

type Settings = {
  /** The list in which the record's occupation is looked up. */
  ownList: keyof Occupations;
  checks: SettingsChecks;
  bodyOf: (values: Values) => PrescriberSettingsSavePayload;
};

/** The user's prescribing profile in a form: loaded once, saved, and read again after each save. */
export function useSettings({ ownList, checks, bodyOf }: Settings) {
  const form = useForm<Values>({ ...blankValues(), prescriptionFees: '', prescribe_for_type: null });
  const [occupations, setOccupations] = useState<Occupations>();
  const send = useSave(Actions.prescriberSaveSettingsWatcher);
  const removeStoredPicture = useSave(Actions.removeProfilePictureWatcher);

  const load = () =>
    dispatch(
      Actions.prescriberDetailsWatcher({}, ({ data }) => {
        const lists = occupations ?? occupationsOf(data);
        const values = settingsValuesOf(data.element ?? {}, lists[ownList], form.read());
        setOccupations(lists);
        form.fill(values);
      }),
    );

  // What the server has made of it counts.
  function reload() {
    form.noteSaved();
    load();
  }

  function save() {
    // The body replaces the whole record, with the e-sign code and all else that the form does not show.
    if (!occupations) load();
    else if (passesSettings(form, checks)) send(bodyOf(form.read()), reload);
  }

  return {
    form,
    occupations: occupations ?? occupationsOf(),
    isLoaded: !!occupations,
    load,
    save,
    removePicture: () => removeStoredPicture({}, () => form.set({ profilePicture: '', profilePictureUrl: '' })),
  };
}
