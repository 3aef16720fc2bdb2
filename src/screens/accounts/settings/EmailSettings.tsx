import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardStyles, EmptyText, FormButton, Screen, Toggle, SettingsCard } from '@/components/ui';
import { CommonStyle, showMessage, size, USER_TYPE } from '@/constants';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, useSave, useUser } from '@/store';
import type { EmailSettingsAnswer, UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';

/** The cards that hold any e-mail. Non-prescribers find theirs under the prescribers' heading. */
function groupsOf(fields: EmailSettingsAnswer['fields'] | undefined, user: UserRecord | null) {
  const ofNonPrescriber = hasRole(user, USER_TYPE.NON_PRESCRIBER) ? fields?.non_prescriber : undefined;
  const ofRole = hasRole(user, USER_TYPE.PRESCRIBER) ? fields?.prescriber : ofNonPrescriber;
  return [
    { title: 'General Emails', emails: Object.entries(fields?.user ?? {}) },
    { title: 'Prescriber Emails', emails: Object.entries(ofRole ?? {}) },
  ].filter(({ emails }) => emails.length > 0);
}

export function EmailSettings() {
  const user = useUser();
  const [settings, setSettings] = useState<EmailSettingsAnswer>();
  const [selected, setSelected] = useState<string[]>([]);
  const [status, setStatus] = useState<'loaded' | 'failed'>();
  const saveOnServer = useSave(Actions.saveEmailSettingsWatcher);
  const groups = groupsOf(settings?.fields, user);
  const locked = settings?.disabled_fileds ?? [];

  const onLoaded = ({ data }: { data?: EmailSettingsAnswer }) => {
    setSettings(data);
    setSelected(data?.enabled_fields ?? []);
    setStatus('loaded');
  };
  const load = () =>
    dispatch(Actions.getEmailSettingsWatcher({}, onLoaded, (failure) => wasAbandoned(failure) || setStatus('failed')));

  const toggle = (name: string, isOn: boolean) =>
    setSelected((names) => (isOn ? [...names, name] : names.filter((other) => other !== name)));

  const save = () => {
    // The server switches off every e-mail that is not named.
    if (groups.length === 0) return showMessage('warn', 'INFO', 'There are no email settings to save.');
    saveOnServer({ 'request-from': 'app', ...Object.fromEntries(selected.map((name) => [name, 1] as const)) });
  };

  const footer = (
    <View style={[CommonStyle.column, styles.footer]}>
      <FormButton click={save}>Save</FormButton>
    </View>
  );

  return (
    <Screen
      scrolls
      load={load}
      isFresh={!!settings}
      hasFailed={status === 'failed'}
      footer={footer}
      style={cardStyles.page}
    >
      {groups.map(({ title, emails }) => (
        <SettingsCard key={title} title={title}>
          {emails.map(([name, label]) => (
            <Toggle
              key={name}
              label={label}
              value={selected.includes(name) || locked.includes(name)}
              disabled={locked.includes(name)}
              onValueChange={(isOn) => toggle(name, isOn)}
              style={cardStyles.row}
            />
          ))}
        </SettingsCard>
      ))}
      {status === 'loaded' && groups.length === 0 && <EmptyText text="No data available!" />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: size(10, 16), paddingBottom: size(15, 30) },
});
