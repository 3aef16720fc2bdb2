import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Hr, IconButton, Label, Ripple, Sheet, SheetHeading } from '@/components/ui';
import { Color, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { useUser } from '@/store';
import { useSignOut } from '@/store/accounts/signOut';

/** The menu panel that `BottomMenu` opens. */
export function Drawer({ onClose }: { onClose: () => void }) {
  const user = useUser();
  const { askToLogOut } = useSignOut();
  const entries = {
    Dashboard() {
      onClose();
      openRoute(Routes.DASHBOARD);
    },
    Logout: askToLogOut,
  };

  return (
    <View style={styles.drawer}>
      <SheetHeading title="Menu" color={Color.WHITE} icon="close" iconLabel="Close" onPress={onClose} />
      <Hr />
      {Object.entries(entries).map(([title, onPress]) => (
        <Ripple key={title} onPress={onPress}>
          <Label style={styles.text}>{title}</Label>
        </Ripple>
      ))}
      <Label bolder style={[styles.text, styles.foot]}>
        {user?.usr_name}
      </Label>
    </View>
  );
}

export function BottomMenu({ hideSetting }: { hideSetting?: boolean }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const look = { color: Color.WHITE, size: size(26, 40) };

  return (
    <View style={styles.bar}>
      <IconButton {...look} name="menu" label="Menu" onPress={() => setOpen(true)} />
      {!hideSetting && (
        <IconButton {...look} name="settings" label="Settings" onPress={() => openRoute(Routes.EDIT_PROFILE)} />
      )}
      <Sheet label="Menu" placement="full" visible={isOpen} onClose={close}>
        <Drawer onClose={close} />
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  drawer: { flex: 1, backgroundColor: Color.PRIMARY },
  text: { padding: size(16, 24), color: Color.WHITE, fontSize: size(16, 26) },
  foot: { marginTop: 'auto' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: size(6, 12), backgroundColor: Color.PRIMARY },
});
