import { useState } from 'react';
import { useForm, useStored } from '@/components/ui';
import { Actions, useSave } from '@/store';
import type { PrescriberSettingsSavePayload } from '@/store/prescribing/types';
import { type Occupations, occupationsOf } from '../profile/occupations';
import { blankValues, PROFILE_RULES, type Values } from '../profile/values';
import { passesSettings, type SettingsChecks } from './settingsChecks';
import { settingsValuesOf } from './settingsValues';

type Settings = {
  /** The list in which the record's occupation is looked up. */
  ownList: keyof Occupations;
  checks: SettingsChecks;
  bodyOf: (values: Values) => PrescriberSettingsSavePayload;
};

/** The user's prescribing profile in a form, which stays open after each save. */
export function useSettings({ ownList, checks, bodyOf }: Settings) {
  const form = useForm<Values>({ ...blankValues(), prescriptionFees: '', prescribe_for_type: null });
  const [occupations, setOccupations] = useState(occupationsOf());
  const send = useSave(Actions.prescriberSaveSettingsWatcher);
  const removeStoredPicture = useSave(Actions.removeProfilePictureWatcher);

  const stored = useStored(form, {
    request: Actions.prescriberDetailsWatcher,
    payload: {},
    valuesOf({ data }) {
      const lists = occupationsOf(data);
      setOccupations(lists);
      return data?.element && settingsValuesOf(data.element, lists[ownList]);
    },
    rules: PROFILE_RULES,
    passes: () => passesSettings(form, checks),
  });

  function reload() {
    form.noteSaved();
    stored.load();
  }

  return {
    form,
    occupations,
    load: stored.load,
    hasFailed: stored.hasFailed,
    /** The body replaces the whole record, with the e-sign code and all else that the form does not show. */
    save: () => stored.saveCurrent(() => send(bodyOf(form.read()), reload)),
    removePicture: () =>
      removeStoredPicture({}, () => {
        form.set({ profilePicture: '' });
        form.fill({ profilePictureUrl: '' });
      }),
  };
}
