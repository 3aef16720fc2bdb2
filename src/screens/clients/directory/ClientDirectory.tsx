/*
 * Shows the active clients with a search, a group filter and a letter index, and opens a card of
 * actions for the tapped row. The filters all go through `list.narrow`, which merges the change
 * into the query held by `useClientList`. The chosen groups are kept here too, because the
 * selection view needs the records while the query needs just their ids. Trashing a client is left
 * to `list.askToMove`, which runs `outdateHub` once the new status has been saved.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { outdateHub } from '@/components/clients/outdateHub';
import { IconButton, Label, PagedList, Screen, SearchField } from '@/components/ui';
import { Color, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePickList, useSave } from '@/store';
import { type ClientGroupChoice, clientGroupSource } from '@/store/clients/pickSources';
import type { ClientDirectoryItem } from '@/store/clients/types';
import { GroupSelectionView } from '../groups/GroupSelectionView';
import { askToForwardMedicalForm } from '../medical/askToForward';
import { directoryCardOf } from './cardEntries';
import { ClientCard } from './ClientCard';
import { ClientRow } from './ClientRow';
import { ListGround } from './ListGround';
import { groupFilterOf, useClientList } from './useClientList';

export function ClientDirectory() {
  const list = useClientList('active');
  const groups = usePickList(clientGroupSource);
  const forwardMedical = useSave(Actions.clientForwardMedicalWatcher);
  const [chosenGroups, setChosenGroups] = useState<ClientGroupChoice[]>([]);
  // The client and the open flag are kept apart so that closing flips just the flag: the card
  // stays mounted with its name and entries while the sheet goes away. It is undefined until a row
  // is first opened.
  const [card, setCard] = useState<{ client: ClientDirectoryItem; isOpen: boolean }>();
  const closeCard = () => setCard((old) => old && { ...old, isOpen: false });

  function load() {
    list.reload();
    // Groups that have been loaded are not fetched again when the screen reloads its clients.
    if (!groups.isLoaded) groups.load();
  }

  function chooseGroups(chosen: ClientGroupChoice[]) {
    setChosenGroups(chosen);
    // Groups 4 and 9 become the filter "4,9", and no groups become an empty text. The view also
    // reports an unchanged choice, and `narrow` then reloads the list because the filter is equal.
    list.narrow({ filter_group: groupFilterOf(chosen) });
  }

  const askToForward = ({ id }: ClientDirectoryItem) =>
    askToForwardMedicalForm(() => {
      // This entry is marked `asksFirst`, so the card is still open at this point and has to be
      // closed here, before the request is sent.
      closeCard();
      forwardMedical({ elementId: id });
    });

  return (
    <Screen load={load} showsLoader={list.showsLoader}>
      <View style={styles.top}>
        <View style={styles.total}>
          <Label bolder fontSize={size(17, 28)}>{`Total Clients: ${list.total}`}</Label>
          <IconButton
            name="add"
            label="Add client"
            color={Color.WHITE}
            size={size(26, 44)}
            onPress={() => openRoute(Routes.CREATE_CLIENT, { elementId: undefined })}
            style={styles.add}
          />
        </View>
        <GroupSelectionView
          label="Select Client Group"
          groups={groups}
          selectedItems={chosenGroups}
          onDoneSelect={chooseGroups}
        />
      </View>
      <SearchField label="Search Client" onSearch={(search) => list.narrow({ search })} />
      <ListGround>
        <PagedList
          list={list}
          letters={list.letters}
          renderRow={(client) => (
            <ClientRow
              client={client}
              onOpen={() => setCard({ client, isOpen: true })}
              move="Trash"
              onMove={() => list.askToMove(client, outdateHub)}
            />
          )}
          emptyText="No client available!"
          contentStyle={{ paddingTop: size(6, 10) }}
        />
      </ListGround>
      {card && (
        <ClientCard
          visible={card.isOpen}
          name={card.client.name ?? ''}
          entries={directoryCardOf(card.client, () => askToForward(card.client))}
          onClose={closeCard}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  top: { gap: size(4, 8), paddingTop: size(12, 20), paddingHorizontal: size(12, 20) },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  add: { padding: size(6, 10), borderRadius: 100, backgroundColor: Color.PRIMARY },
});
