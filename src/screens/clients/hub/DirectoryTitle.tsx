/*
 * Renders the title row over the client list and holds no more state than whether its menu is
 * open. Total, search text and groups come from the parent, so the heading follows the list's
 * filters, and the search button only calls back. The menu's options lead to other routes, and the
 * one for creating a client depends on the user's role.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, IconButton, Label } from '@/components/ui';
import { size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { useUser } from '@/store';
import { isPartner } from '@/store/accounts/user';
import type { ClientGroupRecord } from '@/store/clients/types';
import { FilterLine } from '../directory/ListGround';

type Props = { total: number; search: string; groups: ClientGroupRecord[]; onSearch: () => void };

/** The line above the clients: what they are narrowed by, the search button and the menu. */
export function DirectoryTitle({ total, search, groups, onSearch }: Props) {
  const [isMenuOpen, setMenuOpen] = useState(false);
  // For a partner this is false, and so is the first entry of `options` below: the menu's list may
  // hold `false` in place of an option.
  const canCreate = !isPartner(useUser());
  // The condition is the whole of `search || groups.length > 0`, so one filter is enough. With no
  // filter and a total of 12 the heading reads "Client Directory (12)", with "Ann" typed and 3
  // found "Search With (3)". A total of 0 shows no number.
  const title = search || groups.length > 0 ? 'Search With' : 'Client Directory';

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Label role="heading" bolder fontSize={size(18, 28)}>
          {total > 0 ? `${title} (${total})` : title}
        </Label>
        <FilterLine text={search} />
        <FilterLine text={groups.map((group) => group.cl_grp_name).join(', ')} />
      </View>
      <IconButton name="search" label="Search" size={size(26, 40)} onPress={onSearch} />
      <IconButton name="more-vert" label="Menu" size={size(26, 40)} onPress={() => setMenuOpen(true)} />
      <BottomSheet
        visible={isMenuOpen}
        onDismiss={() => setMenuOpen(false)}
        options={[
          canCreate && {
            title: 'Create New Client',
            // The id is named and left undefined, so that the route gets no client to edit.
            onPress: () => openRoute(Routes.CREATE_CLIENT, { elementId: undefined }),
          },
          { title: 'Sent Consent Forms', onPress: () => openRoute(Routes.FORWARDED_CONSENT_FORMS) },
          { title: 'Groups', onPress: () => openRoute(Routes.CLIENT_GROUP) },
          { title: 'Deleted Clients', onPress: () => openRoute(Routes.DELETED_CLIENT_DIRECTORY) },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(0, 16),
    paddingTop: size(6, 14),
    paddingLeft: size(16, 28),
    paddingRight: size(0, 6),
  },
  texts: { flex: 1, gap: 2 },
});
