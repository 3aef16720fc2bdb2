import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Label, PagedList, Screen, SearchField } from '@/components/ui';
import { Color, sameId, size } from '@/constants';
import { Actions, dispatch, store, usePagedList } from '@/store';
import type { ConnectionStatus, ConnectRequestRecord } from '@/store/prescribers/types';
import { type Control, PartyCard } from '../PartyCard';
import { openProfile } from '../standing';

/** Each leaves a user who is far down the list at that place. */
export type RowChanges = { remove: () => void; reload: () => void };

type Props = {
  status: ConnectionStatus;
  searchLabel: string;
  emptyText: string;
  controlsOf: (row: ConnectRequestRecord, list: RowChanges) => (Control | false)[];
  /** What else is loaded at each focus. */
  load?: () => void;
  showsTotal?: boolean;
  showsHoliday?: boolean;
  /** Stands above the search field. */
  children?: ReactNode;
};

/** The screen of the two directories and the three request lists. */
export function ConnectionList({
  status,
  searchLabel,
  emptyText,
  controlsOf,
  load,
  showsTotal,
  showsHoliday,
  children,
}: Props) {
  const isDirectory = status === 'accepted';
  const [search, setSearch] = useState('');
  const [letter, setLetter] = useState('');
  const list = usePagedList({
    request: Actions.prescriberConnectListWatcher,
    query: { status, search, alpha_search: letter },
    pageOf: (reply) => reply.data,
    idOf: (row) => row.id,
  });

  function loadAll() {
    load?.();
    list.reload();
  }

  const narrowWith = (set: (text: string) => void) => (text: string) => {
    // The request lists search at every key, so the keyboard must stay there.
    if (isDirectory) Keyboard.dismiss();
    set(text);
  };

  return (
    <Screen load={loadAll} showsLoader={list.showsLoader}>
      {children}
      <SearchField label={searchLabel} waits={isDirectory} onSearch={narrowWith(setSearch)} />
      {showsTotal && (
        <Label
          align="right"
          color={Color.GREY}
          fontSize={size(13, 20)}
          mr={size(14, 22)}
        >{`Total: ${list.total}`}</Label>
      )}
      <PagedList
        list={list}
        emptyText={emptyText}
        endSpace={size(12, 20)}
        letters={{
          nameOf: (row) => row.name,
          chosen: letter,
          onChoose: narrowWith(setLetter),
          color: Color.PRIMARY_SHOP,
        }}
        renderRow={(row) => (
          <PartyCard
            name={row.name ?? ''}
            picture={row.profile_image}
            lines={showsHoliday && row.holiday_readable_date ? [`Holiday: ${row.holiday_readable_date}`] : []}
            onOpen={() => openProfile(row.connect_other_prescriber_id)}
            controls={controlsOf(row, {
              remove: () => list.remove(({ id }) => sameId(id, row.id)),
              reload: () => list.reloadRow(row.id),
            })}
            style={styles.card}
          />
        )}
      />
    </Screen>
  );
}

/** For the lists that a notification can open before the user record has come. */
export function loadUserIfMissing() {
  if (!store.getState().profileReducer.data) dispatch(Actions.getProfileWatcher({}));
}

const styles = StyleSheet.create({ card: { marginRight: size(4, 8) } });
