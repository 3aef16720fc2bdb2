/*
 * Keeps the state of the client hub in one place and hands it to the tiles, the title, the list
 * and the sheets. The typed search and the chosen groups become the filters of `useClientList`,
 * and its total and rows come back to the title and the list. A tapped row goes to `opened`, which
 * decides on the sheet in `ClientSheets`, and the sheets send through `messages`, whose
 * `isSending` in turn changes how the list is shown.
 */
import { useState } from 'react';
import { PagedList, Screen, SearchSheet, useSearchSheet } from '@/components/ui';
import { size, USER_TYPE } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { usePickList, useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';
import { type ClientGroupChoice, clientGroupSource } from '@/store/clients/pickSources';
import { connectedPrescriberSource } from '@/store/prescribers/pickSources';
import { ClientRow } from '../directory/ClientRow';
import { ListGround } from '../directory/ListGround';
import { groupFilterOf, useClientList } from '../directory/useClientList';
import { GroupSelectionView } from '../groups/GroupSelectionView';
import { ClientSheets } from './ClientSheets';
import { DirectoryTitle } from './DirectoryTitle';
import { HubTiles } from './HubTiles';
import { useClientMessages } from './useClientMessages';
import { useOpenedClient } from './useOpenedClient';

/** The practitioner's clients, and the door to consent forms. */
export function Dashboard() {
  const { refreshList } = useParams(Routes.DASHBOARD);
  // Decides only whether the prescribers are fetched. For other roles the list is passed on as it
  // is, and an empty one makes the card's `hasPrescribers` false.
  const isPractitioner = hasRole(useUser(), USER_TYPE.NON_PRESCRIBER);
  const groups = usePickList(clientGroupSource);
  const prescribers = usePickList(connectedPrescriberSource);
  const search = useSearchSheet();
  const [chosenGroups, setChosenGroups] = useState<ClientGroupChoice[]>([]);
  const list = useClientList('active', { search: search.typed, filter_group: groupFilterOf(chosenGroups) });
  const opened = useOpenedClient();
  const messages = useClientMessages();

  // Groups and prescribers are fetched only while they are not loaded. The clients are fetched
  // again when they are no longer fresh, or when the route asks for it with `refreshList`, even if
  // they are.
  function load() {
    if (!groups.isLoaded) groups.load();
    if (isPractitioner && !prescribers.isLoaded) prescribers.load();
    if (refreshList || !list.isFresh) list.reload();
  }

  // The empty filters are passed outright, because `setChosenGroups` takes effect only in the next
  // render and `list` still belongs to this one, with the old groups.
  function resetSearch() {
    setChosenGroups([]);
    list.narrow({ search: '', filter_group: '' });
  }

  // While a message is on its way the loader is held back and the list gets the status
  // `refreshing` instead, through a copy that leaves `list` itself untouched.
  return (
    <Screen load={load} showsLoader={list.showsLoader && !messages.isSending}>
      <HubTiles />
      <ListGround>
        <DirectoryTitle total={list.total} search={search.typed} groups={chosenGroups} onSearch={search.open} />
        <PagedList
          list={messages.isSending ? { ...list, status: 'refreshing' } : list}
          letters={{ ...list.letters, nameOf: (client) => client.name }}
          renderRow={(client) => (
            <ClientRow
              client={client}
              onOpen={() => opened.open(client)}
              move="Trash"
              onMove={() => list.askToMove(client)}
            />
          )}
          emptyText="No client available!"
          endSpace={size(12, 20)}
        />
      </ListGround>
      <SearchSheet search={search} label="Search Client" onApply={list.reload} onReset={resetSearch}>
        <GroupSelectionView
          label="Select Client Group"
          groups={groups}
          selectedItems={chosenGroups}
          onDoneSelect={setChosenGroups}
        />
      </SearchSheet>
      <ClientSheets opened={opened} messages={messages} prescribers={prescribers.items} />
    </Screen>
  );
}
