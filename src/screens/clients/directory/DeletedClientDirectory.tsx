/*
 * Lists the inactive clients and lets each be restored, with the search in a sheet that a header
 * action opens. The typed text reaches `useClientList` as a draft, so typing alone does not change
 * the query; applying calls `reload`, which takes the draft in.
 */
import { View } from 'react-native';
import { outdateHub } from '@/components/clients/outdateHub';
import { PagedList, Screen, SearchSheet, useSearchSheet } from '@/components/ui';
import { CommonStyle, size } from '@/constants';
import { useHeaderAction } from '@/navigation/hooks';
import { ClientRow } from './ClientRow';
import { FilterLine } from './ListGround';
import { useClientList } from './useClientList';

export function DeletedClientDirectory() {
  const search = useSearchSheet();
  // A reset has to pass the empty search itself: `narrow` lays its change over the draft, which
  // may still hold the old text.
  const list = useClientList('inactive', { search: search.typed });
  useHeaderAction('showFiltersModal', search.open);

  return (
    <Screen load={list.reload} showsLoader={false}>
      {!!search.typed && (
        <View style={CommonStyle.padder}>
          <FilterLine text={search.typed} />
        </View>
      )}
      <PagedList
        list={list}
        letters={list.letters}
        renderRow={(client) => (
          <ClientRow client={client} move="Restore" onMove={() => list.askToMove(client, outdateHub)} />
        )}
        emptyText="No client available!"
        contentStyle={{ paddingTop: size(6, 10) }}
      />
      <SearchSheet
        search={search}
        label="Search Client"
        onApply={list.reload}
        onReset={() => list.narrow({ search: '' })}
      />
    </Screen>
  );
}
