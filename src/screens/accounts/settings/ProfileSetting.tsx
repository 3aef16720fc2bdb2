/*
 * Draws the settings hub: a card that leads to the profile, the menu sections for this user, and
 * buttons for feedback, dashboard reset and logout. Deleting the account and resetting the
 * dashboard share one `PasswordSheet`: the request is stored in `awaitingPassword`, which opens
 * the sheet, and passing it runs the stored action. `onFocus` asks for a missing user record and
 * may show the payment notice.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PasswordSheet } from '@/components/accounts/PasswordSheet';
import { cardStyles, CircleImageView, Icon, Label, Ripple, Screen, SettingsCard, SettingsLink } from '@/components/ui';
import { Color, isOn, joined, size, USER_TYPE } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { Actions, dispatch, useSave, useStore, useUser } from '@/store';
import { useSignOut } from '@/store/accounts/signOut';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import { menuFor, openEntry } from './menu';
import { SocialLinks } from './SocialLinks';

/**
 * The blank lines between the parts make three paragraphs in the alert.
 */
const RYFT_NOTICE = [
  'Nuvela has teamed up with Ryft payments to allow you to quickly take payments via nuvela. Please create your Ryft account from here.',
  'All your payments will be stored within your Ryft account.',
  'Ryft charge a flat fee of 1.4% which is added into your Nuvela fees.',
].join('\n\n');

export function ProfileSetting() {
  const user = useUser();
  const version = useStore((state) => state.generalReducer.currentVersionName);
  // Names the action that waits for the password. Undefined keeps the sheet closed, so one value
  // holds both whether it is open and what it is for.
  const [awaitingPassword, setAwaitingPassword] = useState<'deleteAccount' | 'resetDashboard'>();
  // A ref, because changing it needs no new render and it lasts as long as the screen stays
  // mounted.
  const firstFocusPerformed = useRef(false);
  const { askToLogOut, deleteAccount } = useSignOut();
  const resetDashboard = useSave(Actions.resetDashboardDataWatcher);

  const onFocus = () => {
    // After a start without connection the record is still missing, and the menu depends on it.
    if (!user) dispatch(Actions.getProfileWatcher({}));
    // Concerns only prescribers whose Ryft account is not linked yet.
    const needsRyft = hasRole(user, USER_TYPE.PRESCRIBER) && !isOn(user?.linked_ryft_account_id);
    // Shows at most once per mount. The flag below is set on the first focus whether or not the
    // notice was due, so a record that arrives later brings no notice on the next focus.
    if (needsRyft && !firstFocusPerformed.current) showAlert('Info', RYFT_NOTICE);
    firstFocusPerformed.current = true;
  };

  // A yes does not delete anything yet: it opens the password sheet, and the deletion waits for
  // `onPasswordPassed`. The menu entries live outside this component, so they get this function
  // through the context of `openEntry`.
  const askToDeleteAccount = () =>
    askYesOrNo('Delete Account', 'Are you sure you want to delete your account?', () =>
      setAwaitingPassword('deleteAccount'),
    );

  // Uses the action held by the current render and leaves clearing it to the sheet's `onClose`. A
  // new action behind the password needs a value in `awaitingPassword` and a branch here, or
  // passing the sheet does nothing.
  const onPasswordPassed = () => {
    if (awaitingPassword === 'deleteAccount') deleteAccount();
    if (awaitingPassword === 'resetDashboard') resetDashboard({});
  };

  return (
    <Screen scrolls load={onFocus} style={cardStyles.page}>
      <ProfileCard user={user} />
      {menuFor(user).map(({ title, entries }) => (
        <SettingsCard key={title} title={title}>
          {entries.map((entry) => (
            <SettingsLink
              key={entry.title}
              title={entry.title}
              isDestructive={entry.isDestructive}
              onPress={() => openEntry(entry, { user, askToDeleteAccount })}
            />
          ))}
        </SettingsCard>
      ))}
      <Action title="Feedback" color={Color.DARK_GREY} onPress={() => openRoute(Routes.CONTACT_INQUIRY)} />
      <Action title="Reset dashboard" color={Color.PRIMARY} onPress={() => setAwaitingPassword('resetDashboard')} />
      <Action title="Logout" color={Color.RED} onPress={askToLogOut} />
      <SocialLinks />
      <Label align="center" color={Color.GREY} fontSize={size(13, 20)}>
        Version {version}
      </Label>
      <PasswordSheet
        visible={!!awaitingPassword}
        onClose={() => setAwaitingPassword(undefined)}
        onPassed={onPasswordPassed}
      />
    </Screen>
  );
}

/**
 * The whole card is one button. It also draws without a user: the optional chaining leaves the
 * texts empty, and a press still opens the profile.
 */
function ProfileCard({ user }: { user: UserRecord | null }) {
  // With `||` instead of `??`, an empty company name also gives way to the user's name.
  const name = user?.usr_company_name || user?.usr_name;
  return (
    <Ripple
      aria-label={joined(', ', 'Edit profile', name, user?.usr_email)}
      onPress={() => openRoute(Routes.EDIT_PROFILE)}
      style={[cardStyles.card, styles.line, styles.profile]}
    >
      <CircleImageView uri={user?.usr_company_logo_img} size={size(50, 100)} borderWidth={2} bordered />
      <View style={styles.fill}>
        <Label bolder doubleLine color={Color.DARK_GREY} fontSize={size(17, 28)}>
          {name}
        </Label>
        <Label singleLine color={Color.GREY} fontSize={size(14, 22)} mt={2}>
          {user?.usr_email}
        </Label>
      </View>
      <Icon name="chevron-right" color={Color.LIGHT_GREY} size={size(24, 36)} />
    </Ripple>
  );
}

/**
 * The shared look of the feedback, reset and logout buttons; the caller decides what a press does.
 */
const Action = ({ title, color, onPress }: { title: string; color: string; onPress: () => void }) => (
  <Ripple onPress={onPress} style={[cardStyles.card, styles.action]}>
    <Label bolder align="center" color={color} fontSize={size(16, 26)}>
      {title}
    </Label>
  </Ripple>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: size(12, 22) },
  fill: { flex: 1 },
  profile: { padding: size(16, 26) },
  action: { padding: size(15, 22) },
});
