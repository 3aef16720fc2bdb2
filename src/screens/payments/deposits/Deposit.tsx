import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountryGate } from '@/components/accounts/CountryGate';
import { BottomSheet, IconButton, Label, Screen, SearchSheet, useSearchSheet } from '@/components/ui';
import { Color, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useUser } from '@/store';
import type { DepositListAnswer } from '@/store/payments/types';
import { DepositList, useDeposits } from './DepositList';
import { DepositSummary } from './DepositSummary';
import { StripeGate } from './StripeGate';

const SHOWN_LETTERS = 15;

function headingOf(search: string, isArchive: boolean) {
  if (!search) return isArchive ? 'Archived Deposits' : 'Latest Deposits';
  return `Search With\n- ${search.slice(0, SHOWN_LETTERS)}${search.length > SHOWN_LETTERS ? '...' : ''}`;
}

const requestDeposit = () => openRoute(Routes.ADD_DEPOSIT);

/** The deposit book. */
export function Deposit() {
  const { refreshList } = useParams(Routes.DEPOSIT);
  const user = useUser();
  const [isArchive, setArchive] = useState(false);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [totals, setTotals] = useState<DepositListAnswer['payouts']>();
  const search = useSearchSheet();
  const list = useDeposits({ search: search.text, status: isArchive ? 'archived' : 'active' }, (data) =>
    setTotals(data?.payouts ?? {}),
  );

  function load() {
    if (!user) dispatch(Actions.getProfileWatcher({}));
    if (!list.isFresh || refreshList) list.reload();
  }

  // The heading shows what is typed, so the rows must follow it however the sheet is closed.
  function closeSearch() {
    search.close();
    search.setText(search.typed);
  }

  return (
    <Screen load={load} showsLoader={list.showsLoader}>
      <CountryGate feature="strip_connect">
        <StripeGate>
          <DepositSummary totals={totals} onRequest={requestDeposit} />
          <View style={styles.panel}>
            <View style={styles.heading}>
              <Label role="heading" bolder color={Color.DARK_GREY} fontSize={size(17, 28)} style={styles.title}>
                {headingOf(search.typed, isArchive)}
              </Label>
              <IconButton name="search" label="Search" size={size(24, 36)} onPress={search.open} />
              <IconButton name="more-vert" label="Menu" size={size(24, 36)} onPress={() => setMenuOpen(true)} />
            </View>
            <DepositList list={list} isArchive={isArchive} showsExpiry />
          </View>
        </StripeGate>
      </CountryGate>
      <SearchSheet search={{ ...search, close: closeSearch }} label="Search Deposit" reload={list.reload} />
      <BottomSheet
        visible={isMenuOpen}
        onDismiss={() => setMenuOpen(false)}
        options={[
          { title: 'Request Client Deposit', onPress: requestDeposit },
          {
            title: isArchive ? 'Show Active Deposits' : 'Show Archived Deposits',
            onPress: () => setArchive(!isArchive),
          },
        ]}
      />
    </Screen>
  );
}

const RADIUS = size(28, 44);

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(0, 24),
    paddingTop: size(8, 20),
    paddingLeft: size(22, 40),
    paddingRight: size(14, 42),
  },
  title: { flex: 1 },
});
