/*
 * Shows a menu of three tiles that lead to the client directory, the client groups and the deleted
 * clients. The tiles depend on no props or state, so one array outside the component serves every
 * render.
 */
import { Label, type MenuTile, Screen, TileMenu } from '@/components/ui';
import { size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

const MENU: MenuTile[] = [
  { label: 'Directory', icon: 'contacts', onPress: () => openRoute(Routes.CLIENT_DIRECTORY) },
  { label: 'Groups', icon: 'groups', onPress: () => openRoute(Routes.CLIENT_GROUP) },
  { label: 'Deleted Clients', icon: 'delete-outline', onPress: () => openRoute(Routes.DELETED_CLIENT_DIRECTORY) },
];

export function CDDashboard() {
  return (
    <Screen scrolls>
      <Label bolder fontSize={size(18, 28)} mt={size(20, 32)} ml={size(16, 26)}>
        Client Directory
      </Label>
      <TileMenu wide tiles={MENU} />
    </Screen>
  );
}
