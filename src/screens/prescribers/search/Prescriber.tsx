import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CountryGate } from '@/components/accounts/CountryGate';
import { BottomSheet, FormButton, PagedList, Screen, SearchField } from '@/components/ui';
import { CommonStyle, sameId, size, USER_TYPE } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute, tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList, useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';
import type { PrescriberListItem } from '@/store/prescribers/types';
import { openProfile, openRegistration, outsiderOf, requestPrescription } from '../standing';
import { usePractitionerActions } from '../usePractitionerActions';
import { InviteSheet } from './InviteSheet';
import { NO_PLACE, PlaceField } from './PlaceField';
import { PrescriberCard } from './PrescriberCard';
import { outsiderMenu, rowMenu, tellToWait } from './rowMenu';

export const Prescriber = () => (
  <CountryGate feature="prescriber">
    <Search />
  </CountryGate>
);

function Search() {
  const { changedId } = useParams(Routes.PRESCRIBER);
  const user = useUser();
  const outsider = outsiderOf(user);
  const [place, setPlace] = useState(NO_PLACE);
  const [keyword, setKeyword] = useState('');
  const [menu, setMenu] = useState<{ row: PrescriberListItem; isOpen: boolean }>();
  const list = usePagedList({
    request: Actions.prescriberSearchWatcher,
    query: {
      latitude: place.lat,
      longitude: place.lng,
      'search-keyword': keyword,
      sortBy: 'prescriber_distance',
      sortOrder: 'ASC',
    },
    searchKeys: ['latitude', 'longitude', 'search-keyword'],
    pageOf: (reply) => reply.data,
    idOf: (row) => row.prr_id,
  });
  const actions = usePractitionerActions({
    reload: list.reloadRow,
    patch: (recordId, change) => list.patch((row) => (sameId(row.prr_id, recordId) ? { ...row, ...change } : row)),
  });

  /** Leaves a user who is far down at that place. */
  function load() {
    if (changedId && list.isFresh) list.reloadRow(changedId);
    else list.reload();
    tellRoute(Routes.PRESCRIBER, { changedId: undefined });
  }

  const outsiderTap = outsider && (outsider === 'applied' ? tellToWait : openRegistration);
  const optionsOf = (row: PrescriberListItem) =>
    outsider ? outsiderMenu(outsider === 'applied') : rowMenu(row, user, actions);

  return (
    <Screen load={load} isFresh={list.isFresh && !changedId} showsLoader={list.showsLoader}>
      <PlaceField place={place} onChange={setPlace} />
      <SearchField label="Search Prescriber" onSearch={setKeyword} />
      <PagedList
        list={list}
        emptyText="No prescriber available!"
        renderRow={(row) => (
          <PrescriberCard
            row={row}
            isBlurred={!!outsider}
            onOpen={outsiderTap ?? (() => openProfile(row.prr_id))}
            onStars={outsiderTap ?? (() => openRoute(Routes.PRESCRIBER_REVIEW, { elementId: row.prr_id }))}
            onMenu={() => setMenu({ row, isOpen: true })}
          />
        )}
      />
      {outsider === 'unregistered' && (
        <FormButton click={openRegistration} style={[CommonStyle.column, styles.bar]}>
          Register
        </FormButton>
      )}
      {!outsider && hasRole(user, USER_TYPE.NON_PRESCRIBER) && (
        <FormButton click={requestPrescription} style={[CommonStyle.column, styles.bar]}>
          Create a Prescription
        </FormButton>
      )}
      {menu && (
        <BottomSheet
          visible={menu.isOpen}
          onDismiss={() => setMenu({ ...menu, isOpen: false })}
          options={optionsOf(menu.row)}
        />
      )}
      {actions.ratingSheet}
      <InviteSheet />
    </Screen>
  );
}

const styles = StyleSheet.create({ bar: { paddingVertical: size(12, 20) } });
