/*
 * Shows the user's e-mail settings as toggles in cards and saves them as one set. The loaded
 * answer goes to two places: `settings` keeps labels and locked names for drawing, and the form
 * keeps a boolean for each e-mail, which the toggles change. A save names the e-mails that are on,
 * then notes the form as saved and loads the settings again.
 */
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardStyles, EmptyText, FormButton, Screen, SettingsCard, Toggle, useForm, useStored } from '@/components/ui';
import { CommonStyle, showMessage, size, USER_TYPE } from '@/constants';
import { Actions, useSave, useUser } from '@/store';
import type { EmailSettingsAnswer, UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';

/** The cards that hold any e-mail. Non-prescribers find theirs under the prescribers' heading. */
function groupsOf(fields: EmailSettingsAnswer['fields'] | undefined, user: UserRecord | null) {
  // The prescriber role wins when a user has both, so only one of the two lists reaches the second
  // card.
  const ofNonPrescriber = hasRole(user, USER_TYPE.NON_PRESCRIBER) ? fields?.non_prescriber : undefined;
  const ofRole = hasRole(user, USER_TYPE.PRESCRIBER) ? fields?.prescriber : ofNonPrescriber;
  return [
    { title: 'General Emails', emails: Object.entries(fields?.user ?? {}) },
    { title: 'Prescriber Emails', emails: Object.entries(ofRole ?? {}) },
  ].filter(({ emails }) => emails.length > 0);
}

/** Whether each e-mail is on, those of other roles included: the server switches off every one that is not named. */
const switchesOf = ({ fields, enabled_fields = [] }: Partial<EmailSettingsAnswer> = {}): Record<string, boolean> =>
  Object.fromEntries(
    [...Object.values(fields ?? {}).flatMap((emails) => Object.keys(emails ?? {})), ...enabled_fields].map((name) => [
      name,
      enabled_fields.includes(name),
    ]),
  );

export function EmailSettings() {
  const user = useUser();
  const [settings, setSettings] = useState<EmailSettingsAnswer>();
  const form = useForm<Record<string, boolean>>({});
  // Subscribes the component to the form's values, so a toggle's `form.set` draws the switches
  // again.
  const switches = useSyncExternalStore(form.values.subscribe, form.values.get);
  const saveOnServer = useSave(Actions.saveEmailSettingsWatcher);
  const stored = useStored(form, {
    request: Actions.getEmailSettingsWatcher,
    payload: {},
    // Keeps the whole answer on the way, because the returned switches carry no labels or locks.
    // With the fields a and b and only a in `enabled_fields`, the form gets a as true and b as
    // false.
    valuesOf({ data }) {
      setSettings(data);
      return switchesOf(data);
    },
  });
  const groups = groupsOf(settings?.fields, user);
  // These names show as on and cannot be switched, whatever the form holds for them.
  const locked = settings?.disabled_fileds ?? [];

  const save = () => {
    // Before a load the form is empty, and saving it would name no e-mail, which the server takes
    // as switching them off.
    if (groups.length === 0) return showMessage('warn', 'INFO', 'There are no email settings to save.');
    stored.saveCurrent(() => {
      // Reads the form when the callback runs, not `switches`, which belongs to the render that
      // made `save`. With a on and b off, the body gets `a: 1` and no b.
      const selected = Object.entries(form.read()).filter(([, isOn]) => isOn);
      const body = {
        'request-from': 'app',
        ...Object.fromEntries(selected.map(([name]) => [name, 1] as const)),
      } as const;
      saveOnServer(body, () => {
        // The values are noted as saved before the load asks the server for them again.
        form.noteSaved();
        void stored.load();
      });
    });
  };

  const footer = (
    <View style={[CommonStyle.column, styles.footer]}>
      <FormButton click={save}>Save</FormButton>
    </View>
  );

  return (
    <Screen scrolls load={stored.load} hasFailed={stored.hasFailed} footer={footer} style={cardStyles.page}>
      {groups.map(({ title, emails }) => (
        <SettingsCard key={title} title={title}>
          {emails.map(([name, label]) => (
            <Toggle
              key={name}
              label={label}
              value={switches[name] || locked.includes(name)}
              disabled={locked.includes(name)}
              onValueChange={(isOn) => form.set({ [name]: isOn })}
              style={cardStyles.row}
            />
          ))}
        </SettingsCard>
      ))}
      {stored.isLoaded && groups.length === 0 && <EmptyText text="No data available!" />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: size(10, 16), paddingBottom: size(15, 30) },
});
